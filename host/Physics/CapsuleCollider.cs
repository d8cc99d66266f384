/*
 * Outlines the bar with 18 points: nine on a half circle about one end, the same nine negated for
 * the other.
 */
using System.Numerics;

namespace Leaflock.Host;

/// <summary>A bar with round ends, upright or lying as its size says.</summary>
public sealed class CapsuleCollider : Collider
{
    private const int PointsOfEnd = 9;
    private readonly Vector2[] _corners = new Vector2[2 * PointsOfEnd];

    public Vector2 Size { get; set => Change(ref field, value); } = new(1, 2);

    private protected override ReadOnlySpan<Vector2> OwnCorners()
    {
        float radius = Math.Min(Size.X, Size.Y) / 2;
        Vector2 end = Size / 2 - new Vector2(radius);
        // Size (1, 2) gives radius 0.5 and end (0, 0.5): the arc runs from 0 to 180 degrees. A
        // lying bar starts at -90.
        float begin = end.X > 0 ? -MathF.PI / 2 : 0;
        for (int i = 0; i < PointsOfEnd; i++)
        {
            (float y, float x) = MathF.SinCos(begin + MathF.PI * i / (PointsOfEnd - 1));
            _corners[i] = end + radius * new Vector2(x, y);
            _corners[i + PointsOfEnd] = -_corners[i];
        }

        return _corners;
    }
}
