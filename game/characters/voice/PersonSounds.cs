namespace Leaflock.Game;

/// <summary>
/// Makes heard what a person does. The motions call ("sip", "page", "step"), and the tables say with which sound they are
/// answered; some motions have a sound as long as they last. What the person uses has a say too.
/// </summary>
public sealed class PersonSounds : Component
{
    private const int Body = 0, Arms = 1;
    private const string Step = "step";

    /// <summary>Seconds between two sounds of somebody whom nobody watches in particular.</summary>
    private const double BackgroundPause = 7;

    /// <summary>Of small feet that hurry only every other step is heard.</summary>
    private const double ShortestStep = 0.22;

    internal SoundTable _calls = null!;

    /// <summary>What comes out of the mouth, higher or deeper by person.</summary>
    internal SoundTable _voice = null!;

    internal float _pitch = 1;

    /// <summary>By motion.</summary>
    internal SoundTable _loops = null!;

    /// <summary>By kind of floor.</summary>
    internal SoundTable _steps = null!;

    internal Figure _figure = null!;
    internal LocationPerson? _person;
    private readonly string?[] _motions = new string?[2];
    private Rig? _rig;
    private WishBase? _wish;
    private ThingSounds? _thing;
    private bool _isUsing;
    private float _nextMeanwhile;
    private double _silentUntil;

    /// <summary>Six busy people are a noise, so one is heard in full: whom the player chose or sent. Of the others only a little.</summary>
    private bool IsPlayers => _person is null or { ActiveSelected: true } || _wish?.WishCustomParam is { wishStartType: WishStartType.Regular };

    /// <summary>It may belong to another thing than what the person does: a chair at somebody's desk.</summary>
    private ThingSounds? Seat => Owner.Parent?.GetAbove<ThingSounds>();

    protected override void OnConfigure()
    {
        _figure ??= Owner.GetBelow<Figure>(alsoInactive: true)!;
        _person ??= Owner.Get<LocationPerson>();
    }

    // There before the first sound, so that this one costs no more than the next.
    protected override void OnInitialized() => _ = RoomSounds.Instance;

    protected override void OnEnabled()
    {
        if (_person is not null)
        {
            _person.OnDragStarted += HandleLifted;
            _person.OnClickAsButtonOnMe += HandleTapped;
        }

        if (Owner.Get<CharacterLanding>() is { } landing)
            landing.OnLanded += HandleLanded;
    }

    protected override void OnLateFrame()
    {
        if (_rig != _figure.Rig)
            Hear(_figure.Rig);
        if (_rig is null)
            return;

        Follow(Body, _rig.Playing(Body));
        Follow(Arms, _rig.Ended(Arms) ? null : _rig.Playing(Arms));
        FollowWish();
    }

    protected override void OnDisabled()
    {
        if (_person is not null)
        {
            _person.OnDragStarted -= HandleLifted;
            _person.OnClickAsButtonOnMe -= HandleTapped;
        }

        if (Owner.Get<CharacterLanding>() is { } landing)
            landing.OnLanded -= HandleLanded;
        Hear(null);
        StopUsing();
        (_wish, _thing) = (null, null);
    }

    /// <summary>Lets a call be heard, whoever it is that does it.</summary>
    public void Call(string call, string? motion = null)
    {
        // Nobody wants to hear pages turn in a room out of sight.
        if (!Owner.IsVisible())
            return;

        if (call == Step)
            RoomSounds.Instance.Play(_steps.Find(FloorKind.At(Owner.Place) ?? ""));
        else if (_voice.Find(call, motion) is { } voice)
            RoomSounds.Instance.Play(voice, _pitch);
        else
            RoomSounds.Instance.Play((Seat ?? _thing)?.Find(call) ?? _calls.Find(call, motion));
    }

    private void HandleTimeLine(string call)
    {
        bool isStep = call == Step, isPlayers = IsPlayers;
        if (isPlayers ? isStep && Clock.Now < _silentUntil : isStep || Clock.Now < _silentUntil)
            return;

        _silentUntil = Clock.Now + (isPlayers ? ShortestStep : BackgroundPause);
        Call(call, _rig!.Caller);
    }

    private static bool IsActivity(string? motion) =>
        motion is not (null or "idle" or "waiting" or "walk" or "hello" or "hop-off" or "sit-ready");

    private void Hear(Rig? rig)
    {
        if (_rig is not null)
            _rig.OnEvent -= HandleTimeLine;
        _rig = rig;
        if (_rig is not null)
            _rig.OnEvent += HandleTimeLine;
        Follow(Body, null);
        Follow(Arms, null);
    }

    private void Follow(int track, string? motion)
    {
        if (_motions[track] == motion)
            return;

        if (_motions[track] is { } last)
            RoomSounds.Instance.End(_loops.Find(last));
        if (motion is not null)
            RoomSounds.Instance.Begin(_loops.Find(motion));
        _motions[track] = motion;
    }

    private void FollowWish()
    {
        WishBase? wish = _person?.CurrentWish.Alive() is { IsInUseNow: true } current ? current : null;
        if (wish != _wish)
        {
            StopUsing();
            _wish = wish;
            _thing = wish?.Owner.GetAbove<ThingSounds>();
        }

        if (_thing is null)
            return;

        // On the way there the thing is still silent.
        if (!_isUsing && IsActivity(_motions[Arms] ?? _motions[Body]))
            StartUsing();
        else if (_isUsing && (_nextMeanwhile -= Clock.Delta) < 0)
            CallMeanwhile();
    }

    private void StartUsing()
    {
        _isUsing = true;
        _thing!.Call("begin");
        WaitForMeanwhile();
    }

    private void CallMeanwhile()
    {
        _thing!.Call("meanwhile");
        WaitForMeanwhile();
    }

    private void WaitForMeanwhile() => _nextMeanwhile = Dice.Range(4f, 9f);

    private void StopUsing()
    {
        if (_isUsing && _thing.IsAlive())
            _thing.Call("end");
        _isUsing = false;
    }

    private void HandleLifted(LocationPerson person) => Call("lift");

    private void HandleTapped(LocationPerson person) => Call("tapped");

    private void HandleLanded() => Call("put-down");
}
