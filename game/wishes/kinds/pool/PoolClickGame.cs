/*
 * Plays four turns in which a random toy lights up and pays coins at the fifth tap. Once the dive
 * event has set _personIsUnderWater, GameSequence hooks HandleClickOnItems to one toy and waits
 * for the flag that the handler raises at the last tap. The handler also publishes the remaining
 * count, which the lit toy shows as a rising number. ClickGameBase starts and ends the game and
 * passes on the animation events.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Four times one of the floating toys lights up, and gives a coin for five taps.</summary>
public sealed class PoolClickGame : ClickGameBase, IClickGameEventHandler
{
    private const int Turns = 4, ClicksNeeded = 5, CountOfTexts = 5;
    private const float ShortestPause = 2, LongestPause = 4;
    private const float SwimBackTime = 1.45f;

    internal List<FunTouchItem> _items = [];

    /// <summary>Where the person floats meanwhile.</summary>
    internal SceneObject _divePosition = null!;
    internal ITemplate<ClickAmountText> _amountTextPrefab = null!;
    private readonly List<ClickAmountText> _clickAmountTexts = [];
    private Tween? _correctionSwimTween;
    private int _currentClickCount;
    private bool _personIsUnderWater;
    private bool _clickSequenceIsDone;

    public event Action<int>? OnClickCountChanged;

    protected override void OnInitialized()
    {
        EnableItems(false);
        // All toys share these five texts; the lit one borrows a free text for each tap.
        for (int i = 0; i < CountOfTexts; i++)
            _clickAmountTexts.Add(_amountTextPrefab.Spawn(Owner));
    }

    protected override void UponDisable() => StopHearingItems();

    protected override void OnStartGame()
    {
        _currentClickCount = ClicksNeeded;
        _personIsUnderWater = _clickSequenceIsDone = false;
        EnableItems(true);
    }

    protected override void OnEndGame()
    {
        // A swim back still under way would go on moving the person after the game.
        _correctionSwimTween.KillIfValid();
        EnableItems(false);
        StopHearingItems();
    }

    protected override void ProcessAnimEvents(AnimEventType type)
    {
        // The flag stays true for the rest of the game, so only the first dive puts the person at
        // the dive position.
        if (type == AnimEventType.UnderWaterUponDive && !_personIsUnderWater)
        {
            _personIsUnderWater = true;
            Person!.Owner.Place = _divePosition.Place;
            Person.Play(new PoolClickGameEnter());
        }
        else if (type == AnimEventType.SwimEnd)
        {
            _correctionSwimTween = Person!.Owner.MoveTo(_divePosition.Place, SwimBackTime).CacheTween(Person.Owner);
        }
    }

    protected override IEnumerator GameSequence()
    {
        yield return Wait.Until(() => _personIsUnderWater);
        for (int turn = 0; turn < Turns; turn++)
        {
            // The same toy may come up in several turns.
            FunTouchItem item = _items.PickRandom();
            item.OnClick += HandleClickOnItems;
            item.EnableForClick(_clickAmountTexts, this);
            yield return Wait.Until(() => _clickSequenceIsDone);

            _clickSequenceIsDone = false;
            item.OnClick -= HandleClickOnItems;
            item.DisableForClick();
            // The pause of 2 to 4 seconds also follows the last turn.
            yield return Wait.Seconds(Dice.Range(ShortestPause, LongestPause));
        }
    }

    private void HandleClickOnItems(Vector2 position)
    {
        // Between the fifth tap and the next frame small fingers are quick enough for a sixth.
        if (_clickSequenceIsDone)
            return;

        // Starting from 5, the taps publish 4, 3, 2, 1 and 0. The 0 pays, raises the flag and sets
        // the counter back to 5 for the next turn.
        _currentClickCount--;
        OnClickCountChanged?.Invoke(_currentClickCount);
        if (_currentClickCount > 0)
            return;

        SpawnRandomAmountOfCoins(position);
        _clickSequenceIsDone = true;
        _currentClickCount = ClicksNeeded;
    }

    private void EnableItems(bool enable)
    {
        foreach (FunTouchItem item in _items)
            item.EnableForGame(enable);
    }

    private void StopHearingItems()
    {
        // The routine may have been stopped in mid-turn with one toy still hooked. Which one isn't
        // stored, so all are unhooked; removing a handler that isn't there does nothing.
        foreach (FunTouchItem item in _items)
            item.OnClick -= HandleClickOnItems;
    }
}
