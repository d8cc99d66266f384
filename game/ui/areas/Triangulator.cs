/*
 * Turns an outline into triangles, given as places in the array that was passed in. Triangulate
 * works on a shrinking copy: it finds an ear, a corner that turns clockwise and whose triangle
 * holds no other point, writes it out, removes the corner and searches again until three points
 * are left. Without an ear, FindConvexVertex and FindBestVertexToRemove choose the corner instead.
 * Nothing is kept between calls.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Cuts an outline into triangles, ear by ear. It should run clockwise; others come out as well as they can.</summary>
public static class Triangulator
{
    private const float TooShort = 1e-5f, TooFlat = 1e-15f;

    /// <summary>Three numbers of points for each triangle; none for fewer than three points.</summary>
    public static int[] Triangulate(Vector2[] points)
    {
        if (points.Length < 3)
            return [];

        List<Vector2> polygon = [.. points];
        List<int> triangles = [];
        while (polygon.Count > 3)
        {
            int ear = FindEar(polygon);
            if (ear < 0)
                ear = FindBestVertexToRemove(polygon, FindConvexVertex(polygon));
            // No corner could be chosen either: the loop ends early, and of what remains only the
            // first three points still become a triangle.
            if (ear < 0)
                break;

            // Must come before the removal, which shifts the neighbours. The square (0,0), (0,1),
            // (1,1), (1,0) gives 3, 0, 1 here and 1, 2, 3 at the end.
            Emit(polygon[Before(polygon, ear)], polygon[ear], polygon[After(polygon, ear)]);
            polygon.RemoveAt(ear);
        }

        Emit(polygon[0], polygon[1], polygon[2]);
        return [.. triangles];

        // Looks points up by value, as places in the copy no longer match. Equal points all get
        // the number of the first.
        void Emit(Vector2 a, Vector2 b, Vector2 c) =>
            triangles.AddRange([Array.IndexOf(points, a), Array.IndexOf(points, b), Array.IndexOf(points, c)]);
    }

    public static bool IsEar(IReadOnlyList<Vector2> polygon, int index)
    {
        int before = Before(polygon, index), after = After(polygon, index);
        // Three points in a line are not convex, so they never form an ear.
        if (!IsConvex(polygon[before], polygon[index], polygon[after]))
            return false;

        for (int i = 0; i < polygon.Count; i++)
            if (i != before && i != index && i != after && IsPointInsideTriangle(polygon[i], polygon[before], polygon[index], polygon[after]))
                return false;
        return true;
    }

    /// <summary>The first one, or 0.</summary>
    public static int FindConvexVertex(IReadOnlyList<Vector2> polygon)
    {
        for (int i = 0; i < polygon.Count; i++)
            if (IsConvex(polygon[Before(polygon, i)], polygon[i], polygon[After(polygon, i)]))
                return i;
        return 0;
    }

    /// <summary>For outlines without ears: the point that turns least as seen from a convex one, or -1.</summary>
    public static int FindBestVertexToRemove(IReadOnlyList<Vector2> polygon, int convexIndex)
    {
        Vector2 convex = polygon[convexIndex];
        int best = -1;
        float smallest = float.MaxValue;
        for (int i = 0; i < polygon.Count; i++)
        {
            if (i == convexIndex || IsCovered(polygon, convexIndex, i))
                continue;

            // The smallest signed angle wins, so a clockwise turn of -90 degrees goes before a
            // counterclockwise one of 30.
            float angle = SignedAngle(Normalize(convex - polygon[Before(polygon, i)]), Normalize(polygon[After(polygon, i)] - convex));
            if (angle < smallest)
                (best, smallest) = (i, angle);
        }

        return best;
    }

    /// <summary>Also on an edge.</summary>
    public static bool IsPointInsideTriangle(Vector2 p, Vector2 p0, Vector2 p1, Vector2 p2)
    {
        // The area is signed, and dividing by it makes the test work for both directions. With an
        // area of 0 the shares become infinite or NaN, and no point is inside.
        float area = 0.5f * (-p1.Y * p2.X + p0.Y * (p2.X - p1.X) + p0.X * (p1.Y - p2.Y) + p1.X * p2.Y);
        float s = (p0.Y * p2.X - p0.X * p2.Y + (p2.Y - p0.Y) * p.X + (p0.X - p2.X) * p.Y) / (2 * area);
        float t = (p0.X * p1.Y - p0.Y * p1.X + (p0.Y - p1.Y) * p.X + (p1.X - p0.X) * p.Y) / (2 * area);
        return s >= 0 && t >= 0 && 1 - s - t >= 0;
    }

    /// <summary>Whether the outline turns clockwise at the second point.</summary>
    public static bool IsConvex(Vector2 p0, Vector2 p1, Vector2 p2) => (p1.X - p0.X) * (p2.Y - p1.Y) - (p1.Y - p0.Y) * (p2.X - p1.X) < 0;

    private static int FindEar(List<Vector2> polygon)
    {
        for (int i = 0; i < polygon.Count; i++)
            if (IsEar(polygon, i))
                return i;
        return -1;
    }

    private static bool IsCovered(IReadOnlyList<Vector2> polygon, int convexIndex, int index)
    {
        // Tests the triangles from the convex point to each edge of the outline, except edges that
        // begin at either of the two points.
        for (int i = 0; i < polygon.Count; i++)
            if (i != index && i != convexIndex && IsPointInsideTriangle(polygon[index], polygon[convexIndex], polygon[i], polygon[After(polygon, i)]))
                return true;
        return false;
    }

    private static float SignedAngle(Vector2 from, Vector2 to)
    {
        float lengths = MathF.Sqrt(from.LengthSquared() * to.LengthSquared());
        // Rounding can push the cosine just past 1, where Acos would give NaN; a zero vector would
        // divide by 0.
        float angle = lengths < TooFlat ? 0 : float.RadiansToDegrees(MathF.Acos(Math.Clamp(Vector2.Dot(from, to) / lengths, -1, 1)));
        return from.X * to.Y - from.Y * to.X >= 0 ? angle : -angle;
    }

    private static Vector2 Normalize(Vector2 v) => v.Length() > TooShort ? Vector2.Normalize(v) : default;

    /// <summary>
    /// Adding the count keeps the remainder from going negative: before 0 of 4 comes 3.
    /// </summary>
    private static int Before(IReadOnlyList<Vector2> polygon, int index) => (index - 1 + polygon.Count) % polygon.Count;

    private static int After(IReadOnlyList<Vector2> polygon, int index) => (index + 1) % polygon.Count;
}
