using System.Numerics;

namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>
/// Tells hands who plays from who is lost. What the player has thought of himself stays in the picture, and no hand comes between.
/// After a long while one does all the same: whoever had seen none would never learn of the rest.
/// </summary>
public sealed class PlayerWatch : Component
{
    /// <summary>Seconds without a touch or a hand; and since an idea of the player's is over.</summary>
    private const float Patience = 3;

    /// <summary>The same for whoever has just begun, or has done what a hand showed: he waits for the next, and would soon open something else.</summary>
    private const float Eagerness = 1;

    /// <summary>Whoever lets the hands come and go isn't to be pestered: each time the pause between them is longer. But the story waits.</summary>
    private const float LongerPause = 1.5f, LongestPause = 20;

    /// <summary>At how it begins, what he has put somebody to.</summary>
    private const float Watching = 7;

    private const float LookingAround = 10, LongestPeace = 60;

    /// <summary>From the first sight of a hand until a small child has done the same.</summary>
    private const float Memory = 15;

    /// <summary>Of the view. A finger that taps trembles, too.</summary>
    private const float SmallestPush = 0.5f;

    /// <summary>From where the hand points, as a share of the window's shorter side.</summary>
    private const float Near = 0.15f;

    /// <summary>In whatever scene.</summary>
    private static double _lastHand;
    private static bool _goesOwnWay;

    private readonly Dictionary<SceneObject, double> _shown = [];
    private WishDragController? _drags;
    private LocationPerson? _follower;
    private (LocationPerson Who, WishBase What)? _idea;
    private Vector3? _view;
    private float _pause;
    private double _watchedUntil, _peaceUntil;

    /// <summary>That of the present scene.</summary>
    internal static PlayerWatch Instance => Stage.Current.Scene.GetOrAddComponent<PlayerWatch>();

    /// <summary>Seconds without a touch or a hand.</summary>
    internal float Idle { get; set; }

    /// <summary>Nothing in the picture holds him: the view may be turned.</summary>
    internal bool IsLost => Clock.Now >= _peaceUntil && Clock.Now - _lastHand >= _pause;

    /// <summary>A hand may come. Unless he is lost, it has to do with what is in sight.</summary>
    internal bool WantsHand => Idle >= (_goesOwnWay ? Patience : Eagerness) && Clock.Now >= _watchedUntil && (IsLost || Clock.Now - _lastHand >= LongestPeace);

    protected override void OnInitialized()
    {
        _drags = WishDragController.Instance.Alive();
        if (_drags is null)
            return;

        _drags.OnDragStarted += HandleTaken;
        _drags.OnWishStarted += HandleBegun;
    }

    protected override void OnFrame()
    {
        IReadOnlyList<Touch> touches = Stage.Current.Input.Touches;
        bool isShown = FingerManager.IsAnyShown;
        if (isShown)
            _lastHand = Clock.Now;
        Idle = isShown || touches.Count > 0 ? 0 : Idle + Clock.Delta;

        if (_idea is var (who, what) && who.IsAlive() && who.CurrentWish == what && what.IsInUseNow || IsAnybodySent())
            LeaveAlone(Patience);
        WatchView(touches.Count > 0);
        for (int i = 0; i < touches.Count; i++)
            if (touches[i].Phase == TouchPhase.Began)
                HandleTouch(touches[i].Place);
    }

    protected override void OnDestroyed()
    {
        if (_drags is null)
            return;

        _drags.OnDragStarted -= HandleTaken;
        _drags.OnWishStarted -= HandleBegun;
    }

    /// <summary>A hand points at it. A person stays there, and whoever takes him up follows the hand.</summary>
    internal void NoteShown(SceneObject what)
    {
        _shown[what] = Clock.Now;
        _goesOwnWay = true; // until he follows
        if (LeadingHand.IsFreePlay)
            _pause = Math.Min(Math.Max(_pause, Patience) * LongerPause, LongestPause);
        what.GetAbove<LocationPerson>()?.Stay();
    }

    private bool WasJustShown(SceneObject what) => _shown.TryGetValue(what, out double time) && Clock.Now - time < Memory;

    private void LeaveAlone(float seconds) => _peaceUntil = Math.Max(_peaceUntil, Clock.Now + seconds);

    /// <summary>By a tap on the floor or on a circle.</summary>
    private bool IsAnybodySent()
    {
        if (_drags is null)
            return false;

        foreach (LocationPerson person in LocPersonsHolder.GetAll())
            if (person.IsAlive() && (person.IsBusyMoving || person is { SentTo: not null, Movement.NavMeshAgent.HasPath: true }))
                return true;
        return false;
    }

    /// <summary>While somebody is carried the view goes along by itself.</summary>
    private void WatchView(bool isTouched)
    {
        if (CameraObserve.Instance.Alive() is not { } view)
            return;

        Vector3 now = new(view.Owner.Place, view.Camera.Size);
        if (!isTouched || _view is not { } before || view is { Blocked: true } or { Enabled: false })
        {
            _view = now;
        }
        else if (Vector3.Distance(now, before) > SmallestPush)
        {
            _goesOwnWay = true;
            LeaveAlone(LookingAround);
        }
    }

    private void HandleTouch(Vector2 place)
    {
        // Whoever turns to a panel has done with the picture, and may not know how to go on there.
        if (Stage.Current.Input.IsOverInterface(place))
            (_idea, _peaceUntil) = (null, 0);

        Vector2 size = Stage.Current.Device.Screen;
        foreach (SceneObject thing in _shown.Keys)
            if (thing.IsAlive() && WasJustShown(thing) && Vector2.Distance(place, Camera.Main!.ToScreen(thing.PlaceInPicture())) < Near * Math.Min(size.X, size.Y))
                (_pause, _goesOwnWay) = (0, false);
    }

    private void HandleTaken(LocationPerson person) => _follower = WasJustShown(person.Body) ? person : null;

    private void HandleBegun(LocationPerson person, WishDragZone zone, WishBase wish)
    {
        _watchedUntil = Clock.Now + Watching;
        _goesOwnWay = person != _follower;
        (_idea, _peaceUntil) = (_goesOwnWay ? (person, wish) : null, 0);
        _follower = null;
    }
}
