using System.Numerics;

namespace Leaflock.Game;

/// <summary>Whoever walks out at the open side of a room fades on the threshold, and appears there when he comes.</summary>
public sealed class EdgeOfSight : Component
{
    /// <summary>Where the last of a person is seen.</summary>
    internal Vector2 _edge;

    /// <summary>How much more can be seen with each unit into the room, both ways.</summary>
    internal Vector2 _inwards;

    internal Figure _figure = null!;

    protected override void OnConfigure() => _figure ??= Owner.GetBelow<Figure>(alsoInactive: true)!;

    protected override void OnLateFrame()
    {
        _figure.Tint = Color.White.Fade(Math.Clamp(Vector2.Dot(Owner.Place - _edge, _inwards), 0, 1));
    }
}
