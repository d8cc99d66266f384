using System.Numerics;

namespace Leaflock.Game;

/// <summary>Whether two round things touch between one frame and the next. A finger moves in leaps, and a fast ball too.</summary>
public static class Meeting
{
    /// <param name="from">Where the one was, seen from the other.</param>
    /// <param name="to">Where it is now, seen from where the other one is now.</param>
    /// <param name="reach">Both radii together.</param>
    /// <param name="at">Where it was when they touched.</param>
    /// <returns>False also when they touched before.</returns>
    public static bool Begins(Vector2 from, Vector2 to, float reach, out Vector2 at)
    {
        at = to;
        Vector2 way = to - from;
        float a = way.LengthSquared(), b = Vector2.Dot(from, way), c = from.LengthSquared() - reach * reach;
        float root = b * b - a * c;

        // Apart, and on a way that leads closer and close enough.
        if (c <= 0 || b >= 0 || root < 0)
            return false;

        float share = (-b - MathF.Sqrt(root)) / a;
        at = from + way * share;
        return share <= 1;
    }
}
