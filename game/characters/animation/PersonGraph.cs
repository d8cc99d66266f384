using System.Numerics;

namespace Leaflock.Game;

/// <summary>
/// Turns the numbers and switches that commands set into motion, the same way for all people: standing and walking or a
/// looped activity below, a single action over it, the talking mouth on top.
/// </summary>
public sealed class PersonGraph(
    Figure figure,
    IReadOnlyDictionary<int, string> loops,
    IReadOnlyDictionary<int, string> actions,
    float walkRate = 1) : IAnimatorGraph
{
    /// <summary>The state in which people stand and walk.</summary>
    public const string Movement = "Movement";

    /// <summary>The trigger for "no": over whatever else the person does.</summary>
    public const string ShakeHead = "ShakeHead";

    private const string Idle = "idle", Waiting = "waiting", Walk = "walk", Talk = "talk", Swim = "swim", Mirror = "mirror", Sled = "slide-indoors";
    private const string LeapIntoWater = "pool", Float = "swim-idle";

    /// <summary>Never plays: it is held at 1 + sway seconds.</summary>
    private const string Lean = "carried-lean";
    private const int Body = 0, Arms = 1, Mood = 2, Mouth = 3;
    private const int Dragged = 28, Sit = 10, Bounce = 24, FirstDance = 3, LastDance = 6;

    /// <summary>Whoever nobody has asked for anything so long waves at the player.</summary>
    private const float Patience = 6;

    private const float HopTime = 0.2f, HopHeight = 0.3f, LongestStep = 0.25f, LongestHop = 3, Readiness = 0.6f;

    /// <summary>From the last push until the swing has slowed down.</summary>
    private const float LongestRise = 1.4f;

    /// <summary>Down a slide and through the tube: they begin where the ladder is, away from the person's place.</summary>
    private static readonly int[] _fromAfar = [33, 34];

    /// <summary>Actions from here on go on until the loop below them ends.</summary>
    private const int FirstSustained = 100;

    /// <summary>Asked for, it ends the last one.</summary>
    private const int NoAction = -1;

    private static readonly int[] _seats = [Sit, 17, 18, 19, 23, 25, 26, 200, 201, 202];
    private static readonly int _action = Animator.Hash("Action"), _shakeHead = Animator.Hash(ShakeHead);

    private Rig? _rig;
    private string? _instead;
    private int _insteadOf = NoAction;
    private Animator? _animator;
    private Vector2 _lastPlace;
    private float _lastInput;
    private int _sustainedOver = -1, _lastAction;
    private float _patience, _ready, _rising;
    private bool _looksAway, _isOnSeat;
    private Vector2 _lastHome, _hopFrom;
    private float _hop = HopTime;

    public string State => _rig is null || IsMoving ? Movement : Shown;

    public float Progress => _rig is { } rig && Length > 0 ? rig.Time(ShownTrack) / Length : 0;

    /// <summary>Seconds that one round of the shown motion takes.</summary>
    public float Length => _rig?.Duration(Shown) ?? 0;

    /// <summary>What it does when nothing is asked of it, and how it gets along: with a child on the arm both are others.</summary>
    public string Rest { get; set; } = Idle;

    public string Gait { get; set; } = Walk;

    private bool IsMoving => ShownTrack == Body && (Shown is Waiting || Shown == Rest || Shown == Gait);

    private int ShownTrack => _rig is { } rig && rig.Playing(Arms) is not null && !rig.Ended(Arms) ? Arms : Body;

    private string Shown => _rig?.Playing(ShownTrack) ?? Idle;

    public void Start(Animator animator)
    {
        if (_rig == figure.Rig && _animator == animator || figure.Rig is null)
            return;

        if (_rig is not null)
            _rig.OnEvent -= Tell;
        (_rig, _animator) = (figure.Rig, animator);
        _rig.OnEvent += Tell;
        _lastPlace = _lastHome = figure.Owner.Place;
        if (_rig.Playing(Body) is null)
            _rig.Play(Body, Rest, loop: true, fade: 0);
    }

    /// <summary>The loop that is asked for next looks like this, until it ends: what brushes teeth at a basin rummages in a drawer.</summary>
    public void ShowInstead(string motion) => (_instead, _insteadOf) = (motion, NoAction);

    /// <summary>So that a family that appears together doesn't breathe like one.</summary>
    public void StartMovementAt(float share)
    {
        if (figure.Rig is not { } rig)
            return;

        rig.Play(Body, Idle, loop: true, fade: 0);
        rig.Seek(Body, share * rig.Duration(Idle));
    }

    public void Play(Animator animator, string state)
    {
        Start(animator);
        if (state != Movement || _rig is null)
            return;

        _rig.Clear(Arms, fade: 0);
        _rig.Clear(Mouth, fade: 0);
        _rig.Play(Body, Idle, loop: true, fade: 0);
        _instead = null;
        _sustainedOver = -1;
    }

    public void Step(Animator animator, float seconds)
    {
        Start(animator);
        if (_rig is null)
            return;

        figure.Speed = animator.Speed;
        bool isLooping = animator.GetBool("ActionLoop");
        int index = animator.GetInt("ActionLoopIndex");
        int action = animator.GetInt("ActionTriggerIndex");
        bool isTakenBack = action == NoAction && _lastAction != NoAction;
        _lastAction = action;
        if (isTakenBack)
            _rig.Clear(Arms);
        if (animator.TakeTrigger(_action))
            StartAction(action, isLooping, index);
        else
            EndAction(isLooping, index);

        Vector2 home = figure.Owner.Parent!.Place, way = _lastHome - home;
        bool wasSeated = IsSeat(_rig.Playing(Body)), isPlaced = way.Length() is > LongestStep and < LongestHop;
        _lastHome = home;
        MoveBody(animator, isLooping, index, isPlaced, seconds);
        if (isPlaced && !(isLooping && index == Dragged) && (wasSeated || IsSeat(_rig.Playing(Body)) || IsBouncing(_rig.Playing(Body))))
            BeginHop(way);
        Hop(home, seconds);
        MoveMouth(animator.GetBool("Talking"));
        MoveHead(animator.TakeTrigger(_shakeHead));
        Face();
    }

    private void StartAction(int action, bool isLooping, int index)
    {
        if (!actions.TryGetValue(action, out string? motion))
            return;

        bool isSustained = action >= FirstSustained && isLooping;
        _sustainedOver = isSustained ? index : -1;

        // Asked for again and again while somebody sits: the page is turned once, not every three seconds.
        if (Array.IndexOf(_fromAfar, action) >= 0)
            _rig!.Play(Arms, motion, loop: false, fade: 0);
        else if (!isSustained || _rig!.Playing(Arms) != motion)
            _rig!.Play(Arms, motion, loop: isSustained);
    }

    private void EndAction(bool isLooping, int index)
    {
        bool isDragged = isLooping && index == Dragged;
        bool isOver = _sustainedOver >= 0 ? !isLooping || index != _sustainedOver : _rig!.Ended(Arms);
        if (_rig!.Playing(Arms) is not { } playing || isDragged || !isOver && playing != Lean)
            return;

        _rig.Clear(Arms);
        _sustainedOver = -1;
    }

    private void MoveBody(Animator animator, bool isLooping, int index, bool isPlaced, float seconds)
    {
        // Whoever plays, eats or reads in the middle of a loop does it on a seat.
        if (_sustainedOver >= 0 && Array.IndexOf(_seats, index) < 0)
            index = Sit;

        string motion = isLooping && loops.TryGetValue(index, out string? loop) ? Instead(index) ?? loop : Stride(animator);
        if (!isLooping && _insteadOf != NoAction)
            _instead = null;
        if (motion is LeapIntoWater or Float)
            motion = FirstComeUp(motion);
        _patience = motion == Idle && _rig!.Playing(Arms) is null ? _patience + seconds : 0;
        if (_patience > Patience)
            motion = Waiting;

        // Some stand before their seat for a moment until they are put on it.
        _ready = IsSeat(motion) ? _ready + seconds : 0;
        if (IsSeat(motion) && !isPlaced && _ready < Readiness && !IsSeat(_rig!.Playing(Body)))
            motion = "sit-ready";

        // And stay on it until they are put down again.
        _rising = motion == Idle ? _rising + seconds : 0;
        if (motion == Idle && _isOnSeat && !isPlaced && _rising < LongestRise && _rig!.Playing(Body) is { } seat && IsSeat(seat))
            motion = seat;
        if (_rig!.Playing(Body) != motion)
        {
            _rig.Play(Body, motion, loop: motion != LeapIntoWater);
            _looksAway = false;

            // Nobody glides along on the legs of a dance. What begins right now is done on arrival, after half a step.
            if (motion == Gait && _rig.Time(Arms) > 0 && _rig.Playing(Arms) is { } action && _rig.Data.Moves(action, "footF"))
                _rig.Clear(Arms);
        }

        if (motion == Gait)
            _rig.SetSpeed(Body, walkRate * Rate(animator));
        else if (motion == Idle)
            _rig.SetSpeed(Body, 0.9f + 0.2f * animator.GetFloat("RandomOffset"));
        if (isLooping && index == Dragged)
            LeanBack(animator.GetFloat("Drag"));
    }

    private string? Instead(int loop)
    {
        if (_instead is null || loop == Dragged)
            return null;

        // Another dance every two seconds is still the same.
        loop = Math.Clamp(loop, FirstDance, LastDance) == loop ? FirstDance : loop;
        if (_insteadOf == NoAction)
            _insteadOf = loop;
        return loop == _insteadOf ? _instead : _instead = null;
    }

    /// <summary>One leap, however long the bath: from then on the person floats. And nobody floats before coming up from it.</summary>
    private string FirstComeUp(string motion) => _rig!.Playing(Body) switch
    {
        LeapIntoWater => _rig.Ended(Body) ? Float : LeapIntoWater,
        Float => Float,
        _ => motion,
    };

    private string Stride(Animator animator)
    {
        if (animator.GetBool("SubStateBool") && animator.GetInt("SubStateIndex") == (int)AnimSubState.InWater)
            return Swim;

        // The input sinks softly; feet that already stand mustn't march on, not even in a frame in which no time passes.
        float input = animator.GetFloat("MovementInput");
        bool walks = input > (input <= _lastInput ? 0.6f : 0.1f);
        _lastInput = input;
        return walks ? Gait : Rest;
    }

    private static float Rate(Animator animator) => animator.GetFloat("MovementSpeedMultiplyer") is > 0 and var rate ? rate : 1;

    /// <summary>The carried body trails behind the finger.</summary>
    private void LeanBack(float sway)
    {
        if (_rig!.Playing(Arms) != Lean)
            _rig.Play(Arms, Lean, loop: true, speed: 0);
        _rig.Seek(Arms, 1 + Math.Clamp(sway, -1, 1));
    }

    private bool IsSeat(string? motion)
    {
        if (motion == Sled)
            return true;

        foreach (int seat in _seats)
            if (loops[seat] == motion)
                return true;
        return false;
    }

    private bool IsBouncing(string? motion) => loops[Bounce] == motion;

    /// <summary>The person is on the seat at once; the eye sees a hop there, and one down again.</summary>
    private void BeginHop(Vector2 way)
    {
        (_hopFrom, _hop) = (way, 0);
        _isOnSeat = IsSeat(_rig!.Playing(Body));
        if (!IsBouncing(_rig.Playing(Body)))
            _rig.Play(Arms, _isOnSeat ? "hop-on" : "hop-off", loop: false, fade: 0.05f);
    }

    private void Hop(Vector2 home, float seconds)
    {
        if (_hop >= HopTime)
            return;

        _hop += seconds;
        float left = Math.Max(0, 1 - _hop / HopTime);
        figure.Owner.Place = home + _hopFrom * left + new Vector2(0, 4 * HopHeight * left * (1 - left));
    }

    private void MoveMouth(bool talks)
    {
        if (talks == (_rig!.Playing(Mouth) is not null))
            return;

        if (talks)
            _rig.Play(Mouth, Talk, loop: true);
        else
            _rig.Clear(Mouth);
    }

    private void MoveHead(bool refuses)
    {
        if (refuses)
            _rig!.Play(Mood, "not-now", loop: false);
        else if (_rig!.Playing(Mood) is not null && _rig.Ended(Mood))
            _rig.Clear(Mood);
    }

    /// <summary>Whoever walks away or looks into a mirror shows the back; everybody else is seen from the side, where the face is.</summary>
    private void Face()
    {
        Vector2 place = figure.Owner.Place, way = place - _lastPlace;
        _lastPlace = place;
        if (_rig!.Playing(Body) != Gait)
            _rig.View = _looksAway || _rig.Playing(Body) == Mirror ? RigView.Back : RigView.Side;
        else if (way.LengthSquared() > 1e-8f)
            _rig.View = way.Y > (_rig.View == RigView.Back ? 0.15f : 0.3f) * way.Length() ? RigView.Back : RigView.Side;
    }

    private void Tell(string timeLineEvent)
    {
        if (timeLineEvent is "turn_away" or "turn_back")
            _looksAway = timeLineEvent == "turn_away";
        _animator?.Tell(timeLineEvent);
    }
}
