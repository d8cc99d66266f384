/*
 * Animates one card and reports through three events that it was tapped, turned up or collected.
 * Initialize gives it a type and picture and SaveSpawnedPosition its resting place, from which
 * turns and reset are measured, so both come before the first Show. Show, HideBack and
 * MoveToCollected each run a coroutine and call onComplete at its end. AnimatedResetCard stops
 * what is running and brings the card back for another game.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game.MemoryCards;

/// <summary>A card that turns up, turns back, or flies to the basket of whoever has won it.</summary>
public sealed class MemoryCard : BlockerMonoBase, IClickAsButtonOnMe, IEndedOnMe
{
    private const float TurnTime = 0.15f, TurnBackTime = 0.3f, Rest = 0.1f, FlightTime = 0.5f;
    private const float BeforeJoy = 0.05f, JoyScale = 1.2f, JoyTime = 0.25f, CalmTime = 0.1f;

    internal Sprite _cardSpriteRenderer = null!;
    internal Sprite _mainSpriteRenderer = null!;
    internal Picture? _cardFront;
    internal Picture? _cardBack;

    internal SortingGroup? _sorting;
    private Vector3 _savedPosition;
    private Quaternion _savedRotation = Quaternion.Identity;
    /// <summary>
    /// Kept so that a reset can stop a flight that is under way.
    /// </summary>
    private Sequence? _flight;
    private int _typeId;
    private bool _collected;
    private int _restingOrder;

    public event Action<MemoryCard>? OnClickAsButtonOnMe;
    public event Action<MemoryCard>? OnCollected;
    public event Action<MemoryCard>? OnShown;

    /// <summary>The same for both cards of a pair.</summary>
    public int TypeID => _typeId;

    /// <summary>Somebody has won it.</summary>
    public bool Collected => _collected;

    private Vector3 SavedTurn => Rotations.ToDegrees(_savedRotation);

    public void ClickAsButtonOnMe(FingerData fingerData)
    {
        // A blocked card swallows the tap here, whichever of the two finger events brought it.
        if (!Blocked)
            OnClickAsButtonOnMe?.Invoke(this);
    }

    /// <summary>Small fingers slip while they tap.</summary>
    public void EndedOnMe(FingerData fingerData) => ClickAsButtonOnMe(fingerData);

    public void Initialize(int type, Picture picture)
    {
        _typeId = type;
        _cardSpriteRenderer.Picture = picture;
        ShowFace(false);
        _collected = false;
        Owner.Name = $"[Memory Card]{type}";
    }

    /// <param name="point">Its place on the blanket; where it is now when there is none.</param>
    public void SaveSpawnedPosition(SceneObject? point)
    {
        point ??= Owner;
        (_savedPosition, _savedRotation) = (point.Position, point.Rotation());
    }

    public void Show(Action? onComplete = null) => Run(IeShow(onComplete));

    public void HideBack(Action? onComplete = null) => Run(IeHideBack(onComplete));

    public void MoveToCollected(SceneObject pilePoint, Action? onComplete = null) => Run(IeCollect(pilePoint, onComplete));

    public void SetCollected()
    {
        // Listeners run while Collected is still false; the flag is set straight after them.
        OnCollected?.Invoke(this);
        _collected = true;
    }

    public Sequence PlayCollectedSequence(SceneObject pilePoint) => new Sequence(Owner)
        .Then(Owner.MoveTo(pilePoint.Place, FlightTime))
        .With(Owner.ScaleTo(0, FlightTime))
        .With(Owner.TurnTo(new Vector3(0, 0, 180), FlightTime));

    /// <summary>Back to its place for another game.</summary>
    public void AnimatedResetCard()
    {
        // Whoever starts again quickly still sees the last pair fly.
        StopAll();
        // All old motion ends before the new tweens start: KillTweens further down would stop
        // those too, and a flight left running would pull against the way back.
        _flight.KillIfValid();
        Owner.KillTweens();
        Owner.SpaceTo(() => Owner.Position, place => Owner.Position = place, _savedPosition, FlightTime);
        Owner.TurnTo(SavedTurn, FlightTime);
        Owner.ScaleTo(1, FlightTime);
        ShowFace(false);
        Lift(false);
        _collected = false;
    }

    /// <summary>
    /// Lift counts from this order: a card resting at 3 goes to 4 and comes back to 3.
    /// </summary>
    protected override void OnInitialized() => _restingOrder = _sorting?.Order ?? 0;

    private IEnumerator IeShow(Action? onComplete)
    {
        // At 90 degrees the card stands edge-on, so the picture changes unseen. From a saved turn
        // of 0 it goes to 90, then to 180.
        yield return Owner.TurnTo(SavedTurn + new Vector3(0, 90, 0), TurnTime);
        ShowFace(true);
        yield return Owner.TurnTo(SavedTurn + new Vector3(0, 180, 0), TurnTime);
        // Raised as soon as the turn is done, 0.1 s before onComplete.
        OnShown?.Invoke(this);
        yield return Wait.Seconds(Rest);
        onComplete?.Invoke();
    }

    private IEnumerator IeHideBack(Action? onComplete)
    {
        // This turn lives for one frame and is killed before the way back starts, so that two
        // tweens don't turn the card at once.
        Tween away = Owner.TurnTo(Owner.LocalTurn + new Vector3(0, 90, 0), TurnBackTime);
        yield return null;
        ShowFace(false);
        away.KillIfValid();
        Owner.TurnTo(SavedTurn, TurnBackTime);
        yield return null;
        // The turn of 0.3 s isn't waited for, so onComplete comes while the card is still turning.
        yield return Wait.Seconds(Rest);
        onComplete?.Invoke();
    }

    private IEnumerator IeCollect(SceneObject pilePoint, Action? onComplete)
    {
        // Marked before the animation, so IsAllCardsCollected and GetFreeRandomCard already count
        // it as gone while it flies.
        SetCollected();
        Lift(true);
        yield return Wait.Seconds(BeforeJoy);
        yield return Owner.ScaleTo(JoyScale, JoyTime).Eased(Ease.ElasticOut);
        yield return Owner.ScaleTo(1, CalmTime).Eased(Ease.ElasticOut);
        yield return _flight = PlayCollectedSequence(pilePoint);
        onComplete?.Invoke();
    }

    private void ShowFace(bool show)
    {
        _cardSpriteRenderer.Enabled = show;
        _mainSpriteRenderer.Picture = show ? _cardFront : _cardBack;
    }

    /// <summary>It flies over the others.</summary>
    private void Lift(bool up)
    {
        if (_sorting is not null)
            _sorting.Order = _restingOrder + (up ? 1 : 0);
    }
}
