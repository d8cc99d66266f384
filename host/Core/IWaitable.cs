namespace Leaflock.Host;

/// <summary>Something that ends by itself and that routines can wait for: a tween, a sound, a download.</summary>
public interface IWaitable
{
    /// <summary>Asked once a frame. False when it has ended in whatever way, also when it was killed.</summary>
    bool IsGoing { get; }
}
