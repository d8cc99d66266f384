using System.Numerics;

namespace Leaflock.Game;

/// <summary>A finger as the zoom sees it, in pixels of the window.</summary>
public sealed class WrappedTouch
{
    public Vector3 Position { get; set; }
    public int FingerId { get; set; } = -1;

    public static WrappedTouch FromTouch(Touch touch) => new() { Position = new Vector3(touch.Place, 0), FingerId = touch.Finger };
}
