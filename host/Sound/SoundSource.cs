namespace Leaflock.Host;

/// <summary>
/// Plays one clip. Runs by the host's clock with or without a device, so that waits last the same everywhere.
/// </summary>
public sealed class SoundSource : Component, IWaitable
{
    private const int SamplesPerSecond = 44100;
    private float _time;
    private bool _isPaused;

    public SoundClip? Clip { get; set; }
    public float Volume { get; set; } = 1;
    public float Pitch { get; set; } = 1;
    public bool Loop { get; set; }
    public bool Mute { get; set; }

    /// <summary>Plays on while all sound is paused, and unscaled by the master volume: menus and music.</summary>
    public bool IgnoresPause { get; set; }
    public bool IgnoresMasterVolume { get; set; }

    // What the device goes by; the mixer and the methods below keep them right.

    /// <summary>Volume after mute and master volume.</summary>
    internal float HeardVolume { get; set; }

    /// <summary>Moves on this frame: neither paused itself nor held by the pause of all sound.</summary>
    internal bool IsMoving { get; set; }

    /// <summary>Grows with each start and each jump to another place, so that the device follows.</summary>
    internal int Jumps { get; set; }

    /// <summary>Playing, and not paused.</summary>
    public bool IsPlaying => IsGoing && !_isPaused;

    /// <summary>Seconds into the clip; 0 when it has ended.</summary>
    public float Time
    {
        get => _time;
        set
        {
            _time = Math.Clamp(value, 0, Clip?.Seconds ?? 0);
            Jumps++;
        }
    }

    /// <summary>The same in samples of 44,100 a second.</summary>
    public int Sample => (int)(_time * SamplesPerSecond);

    /// <summary>Playing or paused.</summary>
    public bool IsGoing { get; private set; }

    /// <summary>From the beginning. Silent without a clip, and on an object that is switched off.</summary>
    public void Play()
    {
        Stop();
        if (Clip is null || !IsRunning)
            return;

        IsGoing = true;
        Jumps++;
        Owner.Stage!.Mixer.Add(this);
    }

    public void Pause() => _isPaused = IsGoing;

    public void Resume() => _isPaused = false;

    public void Stop()
    {
        IsGoing = _isPaused = IsMoving = false;
        _time = 0;
    }

    protected internal override void OnDisabled() => Stop();

    internal void Turn(float seconds, SoundMixer mixer)
    {
        if (!IsGoing)
            return;

        HeardVolume = Mute ? 0 : Volume * (IgnoresMasterVolume ? 1 : mixer.MasterVolume);
        IsMoving = !_isPaused && (IgnoresPause || !mixer.IsPaused);
        if (!IsMoving)
            return;

        float length = Clip?.Seconds ?? 0;
        _time += seconds * Pitch;
        if (_time < length)
            return;

        if (Loop && length > 0)
            _time %= length;
        else
            Stop();
    }
}
