using System.Numerics;

namespace Leaflock.Game;

/// <summary>Rounds the corners of a line: a curve through all of its points.</summary>
public static class LineSmoother
{
    /// <param name="segmentSize">Of the pieces into which the ways between the given points are cut, about.</param>
    public static Vector2[] SmoothLine(Vector2[] points, float segmentSize) =>
        [.. SmoothLine([.. points.Select(static point => new Vector3(point, 0))], segmentSize).Select(Flat)];

    public static Vector3[] SmoothLine(Vector3[] points, float segmentSize)
    {
        List<Vector3> line = [];
        for (int i = 0; i < points.Length; i++)
            for (int piece = 0, pieces = PiecesAfter(points, i, segmentSize); piece < pieces; piece++)
                line.Add(Between(points, i, (float)piece / pieces));
        return [.. line];
    }

    /// <summary>The same without new lists, for what is drawn again and again.</summary>
    public static void Smooth(IReadOnlyList<Vector3> points, float spacing, List<Vector2> into)
    {
        into.Clear();
        for (int i = 0; i < points.Count; i++)
            for (int piece = 0, pieces = PiecesAfter(points, i, spacing); piece < pieces; piece++)
                into.Add(Flat(Between(points, i, (float)piece / pieces)));
    }

    /// <summary>At least the point itself.</summary>
    private static int PiecesAfter(IReadOnlyList<Vector3> points, int at, float size) =>
        at == points.Count - 1 || size <= 0 ? 1 : Math.Max(1, (int)(Vector3.Distance(points[at], points[at + 1]) / size));

    private static Vector3 Between(IReadOnlyList<Vector3> points, int at, float share)
    {
        // Exactly: others look for the given points in the line.
        if (share == 0)
            return points[at];

        float xx = share * share, xxx = xx * share;
        return (2 * xxx - 3 * xx + 1) * points[at] + (xxx - 2 * xx + share) * Slope(points, at)
            + (3 * xx - 2 * xxx) * points[at + 1] + (xxx - xx) * Slope(points, at + 1);
    }

    /// <summary>The mean of the ways to both neighbours; at an end there is only one.</summary>
    private static Vector3 Slope(IReadOnlyList<Vector3> points, int at)
    {
        int before = Math.Max(at - 1, 0), after = Math.Min(at + 1, points.Count - 1);
        return (points[after] - points[before]) / (after - before);
    }

    private static Vector2 Flat(Vector3 point) => new(point.X, point.Y);
}
