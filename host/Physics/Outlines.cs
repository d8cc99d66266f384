/*
 * Answers questions about closed outlines, given as corners of which the last joins the first, and
 * decides whether two colliders touch. The Touch overloads sort out round colliders, whose Reach
 * is above 0 and whose Corners[0] is the middle, and bring the rest down to Contains, Closest and
 * Cut. Nothing is kept between calls.
 */
using System.Numerics;

namespace Leaflock.Host;

/// <summary>Questions about closed outlines, convex or not.</summary>
internal static class Outlines
{
    /// <summary>
    /// Counts the edges that a level line to the right of the point crosses; an odd count means
    /// inside. From (1,1) in the square (0,0) (2,0) (2,2) (0,2) it crosses only the edge at x = 2.
    /// </summary>
    public static bool Contains(ReadOnlySpan<Vector2> outline, Vector2 point)
    {
        bool inside = false;
        for (int i = 0, last = outline.Length - 1; i < outline.Length; last = i++)
        {
            Vector2 a = outline[i], b = outline[last];
            // The height test must come first: it keeps level edges, where b.Y - a.Y is 0, away
            // from the division.
            if (a.Y > point.Y != b.Y > point.Y && point.X < (b.X - a.X) * (point.Y - a.Y) / (b.Y - a.Y) + a.X)
                inside = !inside;
        }

        return inside;
    }

    /// <summary>
    /// Gives the nearest spot on the border even for a point inside; without corners the point
    /// itself comes back.
    /// </summary>
    public static Vector2 Closest(ReadOnlySpan<Vector2> outline, Vector2 point)
    {
        Vector2 closest = point;
        float shortest = float.MaxValue;
        for (int i = 0, last = outline.Length - 1; i < outline.Length; last = i++)
        {
            Vector2 candidate = ClosestOnLine(outline[last], outline[i], point);
            float distance = Vector2.DistanceSquared(candidate, point);
            if (distance >= shortest)
                continue;

            shortest = distance;
            closest = candidate;
        }

        return closest;
    }

    public static Vector2 ClosestOnLine(Vector2 a, Vector2 b, Vector2 point)
    {
        Vector2 way = b - a;
        // Clamping keeps the result between the ends: for (0,0) to (4,0) and the point (6,3), 24 /
        // 16 = 1.5 becomes 1, hence (4,0). The tiny floor lets a line without length yield a.
        return a + way * Math.Clamp(Vector2.Dot(point - a, way) / Math.Max(1e-12f, way.LengthSquared()), 0, 1);
    }

    public static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    /// <summary>
    /// Signed: positive when the corners run counterclockwise with y up, negative when clockwise.
    /// </summary>
    public static float Area(ReadOnlySpan<Vector2> outline)
    {
        float area = 0;
        for (int i = 0, last = outline.Length - 1; i < outline.Length; last = i++)
            area += Cross(outline[last], outline[i]) / 2;
        return area;
    }

    /// <summary>Whether two colliders share a point.</summary>
    public static bool Touch(Collider a, Collider b)
    {
        if (!a.Bounds.Overlaps(b.Bounds))
            return false;
        if (a.Reach > 0 && b.Reach > 0)
            return Vector2.DistanceSquared(a.Corners[0], b.Corners[0]) <= (a.Reach + b.Reach) * (a.Reach + b.Reach);
        if (a.Reach > 0)
            return Vector2.DistanceSquared(b.Closest(a.Corners[0]), a.Corners[0]) <= a.Reach * a.Reach;
        // Swapped, the round one comes first, so this recurs only once.
        if (b.Reach > 0)
            return Touch(b, a);

        return Touch(a.Corners, b.Corners);
    }

    /// <summary>The same for an outline that belongs to no collider.</summary>
    public static bool Touch(ReadOnlySpan<Vector2> outline, Collider collider)
    {
        if (collider.Reach <= 0)
            return Touch(outline, collider.Corners);

        Vector2 middle = collider.Corners[0];
        // Closest knows only the border, so a circle well inside the outline is found by Contains
        // alone.
        return Contains(outline, middle) || Vector2.DistanceSquared(Closest(outline, middle), middle) <= collider.Reach * collider.Reach;
    }

    /// <summary>
    /// Where no edges cross, the outlines are apart or one lies wholly in the other, so one corner
    /// of each is enough.
    /// </summary>
    public static bool Touch(ReadOnlySpan<Vector2> a, ReadOnlySpan<Vector2> b) =>
        a.Length > 0 && b.Length > 0 && (Contains(a, b[0]) || Contains(b, a[0]) || Cut(a, b));

    /// <summary>How far along a ray it first meets a line: 0 to 1 of <paramref name="way"/>, or more when it doesn't.</summary>
    public static float Meet(Vector2 from, Vector2 way, Vector2 a, Vector2 b)
    {
        Vector2 line = b - a;
        float slope = Cross(way, line);
        // Parallel lines never meet here, even when they lie on each other; a way of no length
        // ends here too.
        if (slope == 0)
            return float.MaxValue;

        // From (0,0) along (4,0) to the line (2,-1)-(2,1): slope is 8, along 4 / 8 = 0.5 and
        // across 0.5, so they meet halfway.
        float along = Cross(a - from, line) / slope, across = Cross(a - from, way) / slope;
        return along >= 0 && across is >= 0 and <= 1 ? along : float.MaxValue;
    }

    private static bool Cut(ReadOnlySpan<Vector2> a, ReadOnlySpan<Vector2> b)
    {
        for (int i = 0, lastA = a.Length - 1; i < a.Length; lastA = i++)
            for (int j = 0, lastB = b.Length - 1; j < b.Length; lastB = j++)
                if (Meet(a[lastA], a[i] - a[lastA], b[lastB], b[j]) <= 1)
                    return true;
        return false;
    }
}
