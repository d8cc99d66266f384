namespace Leaflock.Host;

/// <summary>Turns the clocks of all sources, and hands them to the device when there is one.</summary>
public sealed class SoundMixer
{
    public ISoundDevice? Device { get; set; }

    internal void Step(Clock clock) { }
}
