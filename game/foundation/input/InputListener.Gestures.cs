/*
 * Passes a gesture on to those who listen at this object, in three forms: on it, elsewhere, and in
 * any case. Notify looks the phase up in _tellings and calls two of the Notify methods, which hand
 * an event, a list of receivers and the finger to Tell. Subscribers in code use the events;
 * components that implement a matching interface are put into the lists by Fill when OnConfigure
 * runs. A new gesture needs a row in the table, three events, three lists, three Notify methods
 * and three Fill calls.
 */
namespace Leaflock.Game;

/// <summary>The seven gestures, each as told everywhere, elsewhere and on the listener's own object.</summary>
public sealed partial class InputListener
{
    /// <summary>
    /// One row for each value of CustomTouchPhase. The order in a row is on me, not on me, always;
    /// all three have the same type, so the compiler doesn't notice a swap. The lambdas get the
    /// listener as an argument and capture nothing, which lets all listeners share one table.
    /// </summary>
    private static readonly Dictionary<CustomTouchPhase, Telling> _tellings = new()
    {
        [CustomTouchPhase.Began] = new(
            static (x, f) => x.NotifyBeganOnMe(f), static (x, f) => x.NotifyBeganNotOnMe(f), static (x, f) => x.NotifyBegan(f)),
        [CustomTouchPhase.Moved] = new(
            static (x, f) => x.NotifyMovedOnMe(f), static (x, f) => x.NotifyMovedNotOnMe(f), static (x, f) => x.NotifyMoved(f)),
        [CustomTouchPhase.Ended] = new(
            static (x, f) => x.NotifyEndedOnMe(f), static (x, f) => x.NotifyEndedNotOnMe(f), static (x, f) => x.NotifyEnded(f)),
        [CustomTouchPhase.Stationary] = new(
            static (x, f) => x.NotifyStationaryOnMe(f), static (x, f) => x.NotifyStationaryNotOnMe(f), static (x, f) => x.NotifyStationary(f)),
        [CustomTouchPhase.ClickAsButton] = new(
            static (x, f) => x.NotifyClickAsButtonOnMe(f), static (x, f) => x.NotifyClickAsButtonNotOnMe(f), static (x, f) => x.NotifyClickAsButton(f)),
        [CustomTouchPhase.OnHoldOnMoreThanHalfSec] = new(
            static (x, f) => x.NotifyHoldOnMoreThanHalfSecOnMe(f), static (x, f) => x.NotifyHoldOnMoreThanHalfSecNotOnMe(f), static (x, f) => x.NotifyHoldOnMoreThanHalfSec(f)),
        [CustomTouchPhase.MovedAfterHoldOnMoreThanHalfSec] = new(
            static (x, f) => x.NotifyMovedAfterHoldOnMoreThanHalfSecOnMe(f), static (x, f) => x.NotifyMovedAfterHoldOnMoreThanHalfSecNotOnMe(f), static (x, f) => x.NotifyMovedAfterHoldOnMoreThanHalfSec(f)),
    };

    /// <summary>
    /// On me means here that the object found at the finger's place is the listener's owner; the
    /// handler decides that in Dispatch.
    /// </summary>
    public event DelInput? OnBegan;
    public event DelInput? OnBeganNotOnMe;
    public event DelInput? OnBeganOnMe;
    internal List<Component> _begans = [];
    internal List<Component> _beganNotOnMes = [];
    internal List<Component> _beganOnMes = [];

    /// <summary>
    /// With EditorInput this marks the start of a move, not each step of it. Whoever wants to
    /// follow the finger needs the stationary gesture or the record it was given.
    /// </summary>
    public event DelInput? OnMoved;
    public event DelInput? OnMovedNotOnMe;
    public event DelInput? OnMovedOnMe;
    internal List<Component> _moveds = [];
    internal List<Component> _movedNotOnMes = [];
    internal List<Component> _movedOnMes = [];

    /// <summary>
    /// Judged by where the finger is let go, not by where it came down: pressed on A and released
    /// over B, it is told on B as on me and on A as elsewhere.
    /// </summary>
    public event DelInput? OnEnded;
    public event DelInput? OnEndedNotOnMe;
    public event DelInput? OnEndedOnMe;
    internal List<Component> _endeds = [];
    internal List<Component> _endedNotOnMes = [];
    internal List<Component> _endedOnMes = [];

    /// <summary>
    /// Despite its name it doesn't mean a resting finger: EditorInput raises it in each frame in
    /// which the pointer is held.
    /// </summary>
    public event DelInput? OnStationary;
    public event DelInput? OnStationaryNotOnMe;
    public event DelInput? OnStationaryOnMe;
    internal List<Component> _stationaries = [];
    internal List<Component> _stationaryNotOnMes = [];
    internal List<Component> _stationaryOnMes = [];

    /// <summary>
    /// Judged by who was pressed while that object is active, so the owner may hear it as on me
    /// though it has walked away from under the finger.
    /// </summary>
    public event DelInput? OnClickAsButton;
    public event DelInput? OnClickAsButtonNotOnMe;
    public event DelInput? OnClickAsButtonOnMe;
    internal List<Component> _clickAsButtons = [];
    internal List<Component> _clickAsButtonNotOnMes = [];
    internal List<Component> _clickAsButtonOnMes = [];

    /// <summary>
    /// From here on the on-me member stands before the not-on-me one, the other way round than in
    /// the groups above; mind this when copying a group. Like a click, the hold belongs to the
    /// object that was pressed.
    /// </summary>
    public event DelInput? OnHoldOnMoreThanHalfSec;
    public event DelInput? OnHoldOnMoreThanHalfSecOnMe;
    public event DelInput? OnHoldOnMoreThanHalfSecNotOnMe;
    internal List<Component> _holdOnMoreThanHalfSec = [];
    internal List<Component> _holdOnMoreThanHalfSecOnMe = [];
    internal List<Component> _holdOnMoreThanHalfSecNotOnMe = [];

    /// <summary>
    /// Comes right after Moved for the same step in EditorInput, so a listener to both hears of
    /// that step twice. Unlike the hold itself, it is judged by what lies under the finger now.
    /// </summary>
    public event DelInput? OnMovedAfterHoldOnMoreThanHalfSec;
    public event DelInput? OnMovedAfterHoldOnMoreThanHalfSecOnMe;
    public event DelInput? OnMovedAfterHoldOnMoreThanHalfSecNotOnMe;
    internal List<Component> _movedAfterHoldOnMoreThanHalfSec = [];
    internal List<Component> _movedAfterHoldOnMoreThanHalfSecOnMe = [];
    internal List<Component> _movedAfterHoldOnMoreThanHalfSecNotOnMe = [];

    /// <summary>
    /// In these methods the event, the list, the interface and the lambda must belong to the same
    /// form of the gesture. An event without subscribers is passed as null. Calling one directly
    /// tells only that form and leaves out the choice made in Notify.
    /// </summary>
    public void NotifyBegan(FingerData finger) => Tell<IBegan>(OnBegan, _begans, finger, static (x, f) => x.Began(f));
    public void NotifyBeganOnMe(FingerData finger) => Tell<IBeganOnMe>(OnBeganOnMe, _beganOnMes, finger, static (x, f) => x.BeganOnMe(f));
    public void NotifyBeganNotOnMe(FingerData finger) => Tell<IBeganNotOnMe>(OnBeganNotOnMe, _beganNotOnMes, finger, static (x, f) => x.BeganNotOnMe(f));

    /// <summary>
    /// The interface given to Tell is the one its list was filled for in OnConfigure.
    /// </summary>
    public void NotifyMoved(FingerData finger) => Tell<IMoved>(OnMoved, _moveds, finger, static (x, f) => x.Moved(f));
    public void NotifyMovedOnMe(FingerData finger) => Tell<IMovedOnMe>(OnMovedOnMe, _movedOnMes, finger, static (x, f) => x.MovedOnMe(f));
    public void NotifyMovedNotOnMe(FingerData finger) => Tell<IMovedNotOnMe>(OnMovedNotOnMe, _movedNotOnMes, finger, static (x, f) => x.MovedNotOnMe(f));

    public void NotifyEnded(FingerData finger) => Tell<IEnded>(OnEnded, _endeds, finger, static (x, f) => x.Ended(f));
    public void NotifyEndedOnMe(FingerData finger) => Tell<IEndedOnMe>(OnEndedOnMe, _endedOnMes, finger, static (x, f) => x.EndedOnMe(f));
    public void NotifyEndedNotOnMe(FingerData finger) => Tell<IEndedNotOnMe>(OnEndedNotOnMe, _endedNotOnMes, finger, static (x, f) => x.EndedNotOnMe(f));

    /// <summary>
    /// Runs in each held frame for each listener that isn't passed over, so receivers should do
    /// little here.
    /// </summary>
    public void NotifyStationary(FingerData finger) => Tell<IStationary>(OnStationary, _stationaries, finger, static (x, f) => x.Stationary(f));
    public void NotifyStationaryOnMe(FingerData finger) => Tell<IStationaryOnMe>(OnStationaryOnMe, _stationaryOnMes, finger, static (x, f) => x.StationaryOnMe(f));
    public void NotifyStationaryNotOnMe(FingerData finger) => Tell<IStationaryNotOnMe>(OnStationaryNotOnMe, _stationaryNotOnMes, finger, static (x, f) => x.StationaryNotOnMe(f));

    /// <summary>
    /// Reaches its receivers wherever the click fell, after the on-me or not-on-me form.
    /// </summary>
    public void NotifyClickAsButton(FingerData finger) => Tell<IClickAsButton>(OnClickAsButton, _clickAsButtons, finger, static (x, f) => x.ClickAsButton(f));
    public void NotifyClickAsButtonOnMe(FingerData finger) => Tell<IClickAsButtonOnMe>(OnClickAsButtonOnMe, _clickAsButtonOnMes, finger, static (x, f) => x.ClickAsButtonOnMe(f));
    public void NotifyClickAsButtonNotOnMe(FingerData finger) => Tell<IClickAsButtonNotOnMe>(OnClickAsButtonNotOnMe, _clickAsButtonNotOnMes, finger, static (x, f) => x.ClickAsButtonNotOnMe(f));

    /// <summary>
    /// The lists of this gesture and the next have names in the singular, close to those of the
    /// events; only the underscore and the first letters tell them apart.
    /// </summary>
    public void NotifyHoldOnMoreThanHalfSec(FingerData finger) => Tell<IHoldOnMoreThanHalfSec>(OnHoldOnMoreThanHalfSec, _holdOnMoreThanHalfSec, finger, static (x, f) => x.HoldOnMoreThanHalfSec(f));
    public void NotifyHoldOnMoreThanHalfSecOnMe(FingerData finger) => Tell<IHoldOnMoreThanHalfSecOnMe>(OnHoldOnMoreThanHalfSecOnMe, _holdOnMoreThanHalfSecOnMe, finger, static (x, f) => x.HoldOnMoreThanHalfSecOnMe(f));
    public void NotifyHoldOnMoreThanHalfSecNotOnMe(FingerData finger) => Tell<IHoldOnMoreThanHalfSecNotOnMe>(OnHoldOnMoreThanHalfSecNotOnMe, _holdOnMoreThanHalfSecNotOnMe, finger, static (x, f) => x.HoldOnMoreThanHalfSecNotOnMe(f));

    public void NotifyMovedAfterHoldOnMoreThanHalfSec(FingerData finger) => Tell<IMovedAfterHoldOnMoreThanHalfSec>(OnMovedAfterHoldOnMoreThanHalfSec, _movedAfterHoldOnMoreThanHalfSec, finger, static (x, f) => x.MovedAfterHoldOnMoreThanHalfSec(f));
    public void NotifyMovedAfterHoldOnMoreThanHalfSecOnMe(FingerData finger) => Tell<IMovedAfterHoldOnMoreThanHalfSecOnMe>(OnMovedAfterHoldOnMoreThanHalfSecOnMe, _movedAfterHoldOnMoreThanHalfSecOnMe, finger, static (x, f) => x.MovedAfterHoldOnMoreThanHalfSecOnMe(f));
    public void NotifyMovedAfterHoldOnMoreThanHalfSecNotOnMe(FingerData finger) => Tell<IMovedAfterHoldOnMoreThanHalfSecNotOnMe>(OnMovedAfterHoldOnMoreThanHalfSecNotOnMe, _movedAfterHoldOnMoreThanHalfSecNotOnMe, finger, static (x, f) => x.MovedAfterHoldOnMoreThanHalfSecNotOnMe(f));

    /// <summary>First whether it is on the object or elsewhere, then the gesture as such.</summary>
    internal void Notify(CustomTouchPhase phase, bool onMe, FingerData finger)
    {
        // A phase without a row throws here, before anyone is told; the handler's Dispatch catches
        // and logs it.
        Telling telling = _tellings[phase];
        (onMe ? telling.OnMe : telling.NotOnMe)(this, finger);
        // Comes second, so receivers of the general form can build on what the specific one has
        // done. An exception that leaves the first call skips this one for this listener.
        telling.Always(this, finger);
    }

    /// <summary>An author only puts the receivers beside the listener.</summary>
    protected override void OnConfigure()
    {
        // Each list is passed by ref, so Fill can put another list in its place. The lists all
        // hold plain components, so the compiler doesn't notice an interface paired with the wrong
        // list: it must be the one that the matching Notify method names.
        Fill<IBegan>(ref _begans);
        Fill<IBeganNotOnMe>(ref _beganNotOnMes);
        Fill<IBeganOnMe>(ref _beganOnMes);
        Fill<IMoved>(ref _moveds);
        Fill<IMovedNotOnMe>(ref _movedNotOnMes);
        Fill<IMovedOnMe>(ref _movedOnMes);
        Fill<IEnded>(ref _endeds);
        Fill<IEndedNotOnMe>(ref _endedNotOnMes);
        Fill<IEndedOnMe>(ref _endedOnMes);
        Fill<IStationary>(ref _stationaries);
        Fill<IStationaryNotOnMe>(ref _stationaryNotOnMes);
        Fill<IStationaryOnMe>(ref _stationaryOnMes);
        Fill<IClickAsButton>(ref _clickAsButtons);
        Fill<IClickAsButtonNotOnMe>(ref _clickAsButtonNotOnMes);
        Fill<IClickAsButtonOnMe>(ref _clickAsButtonOnMes);
        // These two gestures are filled in the order general, on me, not on me, as their fields
        // are declared.
        Fill<IHoldOnMoreThanHalfSec>(ref _holdOnMoreThanHalfSec);
        Fill<IHoldOnMoreThanHalfSecOnMe>(ref _holdOnMoreThanHalfSecOnMe);
        Fill<IHoldOnMoreThanHalfSecNotOnMe>(ref _holdOnMoreThanHalfSecNotOnMe);
        Fill<IMovedAfterHoldOnMoreThanHalfSec>(ref _movedAfterHoldOnMoreThanHalfSec);
        Fill<IMovedAfterHoldOnMoreThanHalfSecOnMe>(ref _movedAfterHoldOnMoreThanHalfSecOnMe);
        Fill<IMovedAfterHoldOnMoreThanHalfSecNotOnMe>(ref _movedAfterHoldOnMoreThanHalfSecNotOnMe);
    }

    /// <summary>
    /// Its positions are what the rows of _tellings rely on; reordering them would silently swap
    /// the forms.
    /// </summary>
    private sealed record Telling(Action<InputListener, FingerData> OnMe, Action<InputListener, FingerData> NotOnMe, Action<InputListener, FingerData> Always);
}
