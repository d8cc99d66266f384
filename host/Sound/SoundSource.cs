namespace Leaflock.Host;

/// <summary>
/// Plays one clip. Runs by the host's real time with or without a device, so that waits last the same everywhere. It
/// falls silent when it is switched off.
/// </summary>
public sealed class SoundSource : Component, IWaitable
{
    /// <summary>Sounds that begin nearer to one another are heard as one.</summary>
    private const float Together = 0.06f;

    private SoundClip? _clip;
    private double _time;
    private bool _isPaused;
    private bool _isGoing;
    private bool _isHeld;
    private bool _isNew;
    private (SoundSource Source, int Jumps)? _twin;

    /// <summary>Another clip ends the one that plays.</summary>
    public SoundClip? Clip
    {
        get => _clip;
        set
        {
            if (_clip == value)
                return;
            Stop();
            _clip = value;
        }
    }

    public float Volume { get; set; } = 1;
    public float Pitch { get; set; } = 1;
    public bool Loop { get; set; }
    public bool Mute { get; set; }

    /// <summary>Plays on while all sound is paused, and unscaled by the master volume: menus and music.</summary>
    public bool IgnoresPause { get; set; }
    public bool IgnoresMasterVolume { get; set; }

    /// <summary>Playing, and not paused.</summary>
    public bool IsPlaying => IsGoing && !_isPaused;

    /// <summary>Playing or paused.</summary>
    public bool IsGoing => _isGoing && IsRunning && !IsDestroyed;

    /// <summary>Seconds into the clip; 0 when it has ended. Only a sound that is going can be sent to another place.</summary>
    public float Time
    {
        get => IsGoing ? (float)_time : 0;
        set
        {
            if (!IsGoing)
                return;
            _time = Math.Clamp(value, 0, _clip!.Seconds);
            _twin = null;
            Jumps++;
        }
    }

    /// <summary>The same in samples of 44,100 a second.</summary>
    public int Sample => (int)(Time * 44100);

    // What the device goes by; the mixer and the methods below keep them right.

    /// <summary>Volume after mute and master volume. None while a twin is heard in its place: both would add up and distort.</summary>
    internal float HeardVolume { get; private set; }

    private float OwnVolume => Mute ? 0 : Math.Clamp(Volume, 0, 1);

    /// <summary>Moves on this frame: neither paused itself nor held by the pause of all sound.</summary>
    internal bool IsMoving { get; private set; }

    /// <summary>Grows with each start and each jump to another place, so that the device follows.</summary>
    internal int Jumps { get; private set; }

    /// <summary>Came to the clip's end by itself. The loudspeaker is a little behind and may finish it.</summary>
    internal bool RanOut { get; private set; }

    protected internal override void OnDisabled() => Stop();

    /// <summary>From the beginning, also when it is playing or paused.</summary>
    public void Play()
    {
        if (_clip is null || !IsRunning)
            return;

        _isGoing = _isNew = true;
        _isPaused = _isHeld = RanOut = false;
        _time = 0;
        Jumps++;
        SoundMixer mixer = Owner.Stage!.Mixer;
        _twin = mixer.FindTwin(this) is { } twin ? (twin, twin.Jumps) : null;
        mixer.Add(this);
    }

    public void Pause() => _isPaused = true;

    public void Resume() => _isPaused = false;

    public void Stop()
    {
        _isGoing = _isPaused = RanOut = false;
        _time = 0;
        _twin = null;
    }

    internal void Turn(float seconds, SoundMixer mixer, bool isHeld)
    {
        _isHeld = isHeld;
        HeardVolume = IsHeardInTwin() ? 0 : OwnVolume * (IgnoresMasterVolume ? 1 : mixer.MasterVolume);
        IsMoving = IsPlaying && !isHeld && (IgnoresPause || !mixer.IsPaused);
        if (!IsMoving)
            return;

        // Nobody has heard it yet. One that began while a scene opened would lose all the time that this took.
        if (_isNew)
        {
            _isNew = false;
            return;
        }

        _time += seconds * Math.Abs(Pitch);
        if (_time < _clip!.Seconds - 1e-6)
            return;

        if (Loop && _clip.Seconds > 0)
        {
            _time %= _clip.Seconds;
            return;
        }

        Stop();
        RanOut = true;
    }

    internal bool IsTwinOf(SoundSource later) => later != this && IsPlaying && !_isHeld && _time < Together && _twin is null
        && (_clip, Pitch, Loop, IgnoresPause, IgnoresMasterVolume) == (later._clip, later.Pitch, later.Loop, later.IgnoresPause, later.IgnoresMasterVolume);

    private bool IsHeardInTwin()
    {
        if (_twin is not { } twin)
            return false;
        if (twin.Source is { IsPlaying: true, _isHeld: false } && twin.Source.Jumps == twin.Jumps)
            return twin.Source.OwnVolume >= OwnVolume;

        // At their common end there is nothing left to hear; before it the twin was cut off.
        if (_clip!.Seconds - _time > Together * 2)
            _twin = null;
        return _twin is not null;
    }
}
