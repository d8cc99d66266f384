/*
 * Gives a rectangle around the object's own origin; the base class adds offset and place.
 */
using System.Numerics;

namespace Leaflock.Host;

public sealed class BoxCollider : Collider
{
    /// <summary>
    /// Refilled on each call; the base class copies the transformed points out.
    /// </summary>
    private readonly Vector2[] _corners = new Vector2[4];

    public Vector2 Size { get; set => Change(ref field, value); } = Vector2.One;

    private protected override ReadOnlySpan<Vector2> OwnCorners()
    {
        Vector2 half = Size / 2;
        _corners[0] = -half;
        _corners[1] = new Vector2(half.X, -half.Y);
        _corners[2] = half;
        _corners[3] = new Vector2(-half.X, half.Y);
        return _corners;
    }
}
