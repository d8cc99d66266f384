/*
 * Fills and moves the column of clothes and keeps track of the tile that is worn.
 * ShowClothElementsPanel starts IeShowColumn, which slides the column out, refills it for
 * currentType, slides it in again and, the first time, runs the scrolling hint. The tiles in
 * _clothElementButtons are used again for each filling. currentCharacter and currentType must be
 * set before that, as the offer is looked up by them.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>The column with clothes of one kind.</summary>
public abstract partial class DressingUpBase
{
    internal readonly List<ClothElementButton> _clothElementButtons = [];
    internal SceneObject _clothElementsPanel = null!, elementsPanelShowPoint = null!, elementsPanelHidePoint = null!;
    internal ITemplate<ClothElementButton> _elementButton = null!;
    internal SceneObject contentHolder = null!;
    internal ScrollList _elementsScroller = null!;
    internal ClothElementButton? curButton;
    private Routine? _arrival;

    /// <summary>The column glides on again.</summary>
    public virtual void CompleteScroll() => _elementsScroller.Glides = true;

    public void SetContentInteraction(bool value)
    {
        foreach (ClothElementButton button in _clothElementButtons)
            button.Interactible = value;
    }

    /// <summary>It goes out and comes back with what belongs into it now.</summary>
    public void ShowClothElementsPanel()
    {
        AudioController.PlaySound(_clothPanelsSound);
        SetContentInteraction(false);
        // An arrival still under way is given up, or two routines would fill and slide the same
        // column.
        Stop(_arrival);
        _arrival = Run(IeShowColumn());
    }

    /// <summary>Runs through the whole column, so that everybody sees that it goes on below.</summary>
    public void HintScrollElements()
    {
        // Off while the tween writes the position itself; CompleteScroll turns it on again after
        // 0.3 s of waiting and 1 s of scrolling.
        _elementsScroller.Glides = false;
        this.Wait(scrollDelay, () =>
        {
            UpdateScrollPosition(0);
            Owner.Value(() => _elementsScroller.Position.Y, UpdateScrollPosition, 1, panelStartScrollTime).Eased(Ease.QuadOut).OnComplete(CompleteScroll);
        });
    }

    /// <summary>
    /// A hero without an offer gets an empty column.
    /// </summary>
    public void ChangeClothElementsContent(ClothTypes type) =>
        UpdateElementsContent([.. (GetClothData(currentCharacter.GetCharacterKey) ?? []).Where(data => data.GetClothElement.GetClothType == type)]);

    public void UpdateElementsContent(ClothElementData[] elements)
    {
        // Tiles are added but not removed. With 3 there and 5 elements, two are spawned; with 2
        // elements after that, the last three are switched off and lose their data.
        while (_clothElementButtons.Count < elements.Length)
        {
            ClothElementButton made = _elementButton.Spawn(contentHolder);
            made.OnTap += ElementButtonPressHandler;
            _clothElementButtons.Add(made);
        }

        for (int i = 0; i < _clothElementButtons.Count; i++)
        {
            _clothElementButtons[i].Owner.Active = i < elements.Length;
            _clothElementButtons[i].ClothData = i < elements.Length ? elements[i] : null;
        }

        // The garment comes from charactersSwitcher and the offer from currentCharacter, so both
        // must mean the same hero. ChangeCharacterHandler sees to that before it refills the
        // column.
        ClothElementData? worn = GetCurCloth(currentType) is { } cloth ? GetClothDataElement(cloth, currentCharacter.GetCharacterKey) : null;
        SelectElementButton(worn is null ? null : GetButton(worn));
    }

    public ClothElementData[]? GetClothData(DressingUp.Character key) => Array.Find(clothInfo, info => info.GetCharacterKey == key)?.GetClothData;

    public ClothElement? GetCurCloth(ClothTypes type) => charactersSwitcher.GetCurrentCharacter.GetClothElement(type);

    /// <summary>
    /// Compared by skins, because DressCharacter puts on a new ClothElement and not the one on
    /// offer.
    /// </summary>
    public ClothElementData? GetClothDataElement(ClothElement element, DressingUp.Character key) =>
        Array.Find(GetClothData(key) ?? [], data => IsClothElementsEqual(data.GetClothElement, element));

    /// <summary>The same skins in the same order.</summary>
    public static bool IsClothElementsEqual(ClothElement one, ClothElement other) =>
        one.GetSkins.Select(static skin => skin.skinName).SequenceEqual(other.GetSkins.Select(static skin => skin.skinName));

    public ClothElementButton? GetButton(ClothElementData data) => _clothElementButtons.Find(button => button.ClothData == data);

    /// <param name="button">None when nothing of the column is worn.</param>
    public void SelectElementButton(ClothElementButton? button)
    {
        // The old tile is redrawn before the new one is marked, so choosing the worn tile again
        // still leaves it marked.
        curButton?.UpdateButton();
        curButton = button;
        button?.UseButton();
    }

    /// <param name="value">1 is the top.</param>
    public void UpdateScrollPosition(float value) => _elementsScroller.Position = new Vector2(0, value);

    public void HideElementPanel()
    {
        // Otherwise an arrival still under way would slide the column back in.
        Stop(_arrival);
        Slide(_clothElementsPanel, elementsPanelHidePoint, panelHideTime).OnComplete(() => _clothElementsPanel.Active = false);
    }

    /// <summary>Sideways only; a new move ends the one before.</summary>
    private protected static Tween Slide(SceneObject panel, SceneObject to, float seconds)
    {
        panel.KillTweens();
        return panel.MoveXTo(to.Place.X, seconds);
    }

    protected override void OnEnabled()
    {
        // Takes up again the tiles that are already there; new ones are subscribed where they are
        // spawned.
        foreach (ClothElementButton button in _clothElementButtons)
            button.OnTap += ElementButtonPressHandler;
    }

    protected override void OnDisabled()
    {
        foreach (ClothElementButton button in _clothElementButtons)
            button.OnTap -= ElementButtonPressHandler;
    }

    private IEnumerator IeShowColumn()
    {
        yield return Slide(_clothElementsPanel, elementsPanelHidePoint, panelHideTime);
        ChangeClothElementsContent(currentType);
        // The filling may have spawned tiles that the lock in ShowClothElementsPanel didn't reach.
        SetContentInteraction(false);
        // Before the hint the column comes in at its lower end, from where the hint runs up to 1;
        // later it starts at the top.
        UpdateScrollPosition(_hintComplete ? 1 : 0);
        yield return Slide(_clothElementsPanel, elementsPanelShowPoint, panelShowTime);
        SetContentInteraction(true);
        if (_hintComplete)
            yield break;

        // Set only after a full arrival, so one that is stopped earlier leaves the hint to the
        // next.
        _hintComplete = true;
        HintScrollElements();
    }
}
