/*
 * Runs the column with kinds of clothes and the tutorial of the first visit. A press on a
 * ClothTypeButton changes currentType and the icons and has the other column refilled if that is
 * in use. StartTutorial hands a fixed row of steps to DressingUpTutorial, and
 * TutorialCompleteHandler gives the room back to the player and notes it in Prefs.
 */
namespace Leaflock.Game;

/// <summary>The column with kinds of clothes, and the hand that leads through it the first time.</summary>
public sealed partial class DressingUpSceneController
{
    /// <summary>
    /// 0.3 + 1 + 0.3 = 1.6 s, which is also what the column needs for sliding out (0.1) and in
    /// (0.2), the hint's wait (0.3) and its scrolling (1). A change to one of those times must be
    /// matched here.
    /// </summary>
    private const float GuideDelay = scrollDelay + panelStartScrollTime + scrollDelay, AfterType = 0.3f;

    internal SceneObject _clothTypesPanel = null!, typesPanelShowPoint = null!, typesPanelHidePoint = null!;
    internal ClothTypeButton[] _clothTypeButtons = [];
    internal TypeButtonInfo[] _typeButtonsInfo = [];
    internal DressingUpTutorial _tutorial = null!;
    internal bool _showTutorial;

    public void StartTutorial(DressingUpTutorial tutorial)
    {
        SetContentInteraction(false);
        SetTypesInteraction(false);
        _elementsScroller.Vertical = false;
        this.Wait(GuideDelay, () =>
        {
            // Read only after the wait, since OnFirstFrame calls StartTutorial before the column
            // is filled. There must be at least one tile by now, and four type buttons for the
            // steps below.
            Button first = _clothElementButtons[0].GetButton;
            DressingUpTutorial.HintObject element = new(first, first.Owner, 0);
            DressingUpTutorial.HintObject Type(int i) => new(_clothTypeButtons[i].GetButton, _clothTypeButtons[i].Owner, AfterType);
            // The same element serves four times: the first tile stays the same object while its
            // clothes change with the kind.
            tutorial.InitTutorials([element, Type(1), element, Type(2), element, Type(3), element]);
            tutorial.StartTutorial();
        });
    }

    /// <summary>The first is left for the player.</summary>
    public void TutorialRandomDress()
    {
        foreach (AppereanceCharacter one in charactersSwitcher.GetAllCharacters.Skip(1))
            one.SetSetup(GetRandomSetup(one.GetCharacterKey), dress: true);
    }

    public void TutorialCompleteHandler()
    {
        _elementsScroller.Vertical = true;
        // IsTutorialCompleteBefore reads this 1, so the next visit dresses everybody and goes
        // without the guide.
        Prefs.SetInt(TUTORIAL_COMPLETE_KEY, 1);
        SetContentInteraction(true);
        SetTypesInteraction(true);
        ApplyButtonActivation(true);
    }

    public void TypeButtonPressHandler(ClothTypeButton button)
    {
        if (button.GetClothType == currentType)
            return;

        AudioController.PlaySound(_clothTypePressSound);
        // All are set, so the one chosen before loses its mark; a kind without a TypeButtonInfo
        // gets no picture.
        foreach (ClothTypeButton one in _clothTypeButtons)
            one.SetIcon(GetTypeButtonInfo(one.GetClothType)?.GetSprite(one == button));
        // Must come before the column is shown, which is refilled by currentType.
        currentType = button.GetClothType;
        if (_clothElementsPanel.IsActive)
            ShowClothElementsPanel();
    }

    /// <summary>
    /// The second slide waits for the first to end, because Slide kills the panel's running tweens.
    /// </summary>
    public void ShowClothTypesPanel() =>
        Slide(_clothTypesPanel, typesPanelHidePoint, panelHideTime).OnComplete(() => Slide(_clothTypesPanel, typesPanelShowPoint, panelShowTime));

    /// <summary>From then on there are only ties.</summary>
    public void HideTypePanel() => Slide(_clothTypesPanel, typesPanelHidePoint, panelHideTime).OnComplete(() =>
    {
        // Set before the refill, which also looks up by currentType what is worn.
        currentType = ClothTypes.tie;
        ChangeClothElementsContent(currentType);
    });

    public TypeButtonInfo? GetTypeButtonInfo(ClothTypes type) => Array.Find(_typeButtonsInfo, info => info.GetClothType == type);

    private void SetTypesInteraction(bool value)
    {
        foreach (ClothTypeButton button in _clothTypeButtons)
            button.Interactible = value;
    }

    /// <summary>How the button of a kind looks, chosen and not.</summary>
    public sealed class TypeButtonInfo(ClothTypes type, Picture iconEnable, Picture iconDisable)
    {
        internal ClothTypes type = type;
        internal Picture iconEnable = iconEnable, iconDisable = iconDisable;

        public ClothTypes GetClothType => type;

        public Picture GetSprite(bool isChosen) => isChosen ? iconEnable : iconDisable;
    }
}
