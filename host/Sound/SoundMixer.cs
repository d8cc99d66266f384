namespace Leaflock.Host;

/// <summary>Turns the clocks of all sources, and hands them to the device when there is one.</summary>
public sealed class SoundMixer
{
    // After a long sleep the sounds go on where they were, like the game.
    private const float LongestFrame = 0.5f;
    private readonly List<SoundSource> _going = new(32);

    public ISoundDevice? Device { get; set; }

    internal float MasterVolume { get; set; } = 1;
    internal bool IsPaused { get; set; }

    internal void Add(SoundSource source)
    {
        if (!_going.Contains(source))
            _going.Add(source);
    }

    /// <summary>One that began the same a moment ago.</summary>
    internal SoundSource? FindTwin(SoundSource source)
    {
        foreach (SoundSource other in _going)
            if (other.IsTwinOf(source))
                return other;
        return null;
    }

    /// <param name="alone">What hangs here is heard alone, while there is such a canvas.</param>
    internal void Step(Clock clock, Canvas? alone = null)
    {
        float seconds = Math.Min(clock.RealDelta, LongestFrame);
        int kept = 0;
        for (int i = 0; i < _going.Count; i++)
        {
            SoundSource source = _going[i];
            source.Turn(seconds, this, isHeld: alone is not null && !source.Owner.IsBelow(alone.Owner));
            if (source.IsGoing)
                _going[kept++] = source;
        }

        _going.RemoveRange(kept, _going.Count - kept);
        Device?.Update(_going);
    }
}
