namespace Leaflock.Host;

/// <summary>Makes sources heard. There is one in the window; tests and machines without a sound card have none.</summary>
public interface ISoundDevice
{
    /// <summary>Once a frame with every source that is going, paused ones too. A source no longer in the list falls silent.</summary>
    void Update(IReadOnlyList<SoundSource> going);
}
