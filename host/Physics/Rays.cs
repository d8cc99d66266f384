/*
 * Finds where a ray first enters a collider, and the normal there. Meet settles a start inside and
 * a miss of the bounds, then leaves the rest to MeetCircle or MeetOutline. Both answer with a
 * fraction of the way, float.MaxValue for a miss, which Meet turns into a point and a distance.
 */
using System.Numerics;

namespace Leaflock.Host;

/// <summary>Where a ray meets a collider.</summary>
internal static class Rays
{
    /// <param name="way">Direction times length.</param>
    public static bool Meet(Collider collider, Vector2 from, Vector2 way, out Hit hit)
    {
        // What the start lies in counts, at no distance.
        if (collider.Contains(from))
        {
            // The normal looks back along the ray; a way of no length has none, as normalizing it
            // would give NaN.
            hit = new Hit(collider, from, way == default ? default : -Vector2.Normalize(way), 0);
            return true;
        }

        hit = default;
        // Growing both boxes gives a level or upright ray's flat box some thickness and leaves
        // room for rounding.
        if (way == default || !collider.Bounds.Grow(1e-4f).Overlaps(Rect.Between(from, from + way).Grow(1e-4f)))
            return false;

        float along = collider.Reach > 0 ? MeetCircle(collider, from, way, out Vector2 normal) : MeetOutline(collider.Corners, from, way, out normal);
        // Beyond 1 lies past the ray's end; a miss is caught here too.
        if (along > 1)
            return false;

        hit = new Hit(collider, from + way * along, normal, way.Length() * along);
        return true;
    }

    private static float MeetCircle(Collider circle, Vector2 from, Vector2 way, out Vector2 normal)
    {
        normal = default;
        Vector2 start = from - circle.Corners[0];
        // Solves a·t² + 2b·t + c = 0. With radius 1 at (5,0) and a way of (10,0) from the origin:
        // a = 100, b = -50, c = 24, root = 100, so along is 0.4 and the hit is at x = 4.
        float a = way.LengthSquared(), b = Vector2.Dot(start, way), c = start.LengthSquared() - circle.Reach * circle.Reach;
        float root = b * b - a * c;
        // Either the line passes the circle by, or the ray doesn't head towards its middle.
        if (root < 0 || b >= 0)
            return float.MaxValue;

        float along = (-b - MathF.Sqrt(root)) / a;
        normal = Vector2.Normalize(start + way * along);
        return along;
    }

    private static float MeetOutline(ReadOnlySpan<Vector2> outline, Vector2 from, Vector2 way, out Vector2 normal)
    {
        float nearest = float.MaxValue;
        normal = default;
        for (int i = 0, last = outline.Length - 1; i < outline.Length; last = i++)
        {
            float along = Outlines.Meet(from, way, outline[last], outline[i]);
            if (along >= nearest)
                continue;

            nearest = along;
            Vector2 line = Vector2.Normalize(outline[i] - outline[last]);
            normal = new Vector2(line.Y, -line.X);
            // Turned against the ray, so the outline may run either way round.
            if (Vector2.Dot(normal, way) > 0)
                normal = -normal;
        }

        return nearest;
    }
}
