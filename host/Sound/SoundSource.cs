namespace Leaflock.Host;

/// <summary>
/// Plays one clip. Runs by the host's clock with or without a device, so that waits last the same everywhere.
/// </summary>
public sealed class SoundSource : Component, IWaitable
{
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
    public bool IsPlaying => throw new NotImplementedException();

    /// <summary>Seconds into the clip; 0 when it has ended.</summary>
    public float Time { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }

    /// <summary>The same in samples of 44,100 a second.</summary>
    public int Sample => (int)(Time * 44100);

    /// <summary>Playing or paused.</summary>
    public bool IsGoing => throw new NotImplementedException();

    public void Play() => throw new NotImplementedException();

    public void Pause() => throw new NotImplementedException();

    public void Resume() => throw new NotImplementedException();

    public void Stop() => throw new NotImplementedException();
}
