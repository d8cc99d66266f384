using System.Numerics;

namespace Leaflock.Host;

/// <summary>The room through which a box passes on a straight way.</summary>
internal readonly struct Sweep
{
    private readonly Vector2 _a, _b, _c, _d, _way;

    public Sweep(Vector2 middle, Vector2 size, float angle, Vector2 way)
    {
        (float sin, float cos) = MathF.SinCos(float.DegreesToRadians(angle));
        Vector2 right = new Vector2(cos, sin) * size.X / 2, up = new Vector2(-sin, cos) * size.Y / 2;
        (_a, _b, _c, _d, _way) = (middle - right - up, middle + right - up, middle + right + up, middle - right + up, way);
    }

    /// <summary>What the box lies in at first, or what one of its sides runs over.</summary>
    public bool Meets(Collider collider) =>
        Outlines.Touch([_a, _b, _c, _d], collider) || Side(_a, _b, collider) || Side(_b, _c, collider) || Side(_c, _d, collider) || Side(_d, _a, collider);

    private bool Side(Vector2 from, Vector2 to, Collider collider) => Outlines.Touch([from, to, to + _way, from + _way], collider);
}
