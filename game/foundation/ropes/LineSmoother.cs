using System.Numerics;

namespace Leaflock.Game;

/// <summary>Rounds the corners of a line: a curve through all of its points.</summary>
public static class LineSmoother
{
    /// <param name="spacing">Of the points to be added between the given ones.</param>
    public static void Smooth(IReadOnlyList<Vector3> points, float spacing, List<Vector2> into)
    {
        into.Clear();
        for (int i = 0; i < points.Count; i++)
        {
            into.Add(Flat(points[i]));
            if (i == points.Count - 1 || spacing <= 0)
                continue;

            int pieces = (int)(Vector3.Distance(points[i], points[i + 1]) / spacing);
            for (int piece = 1; piece < pieces; piece++)
                into.Add(Between(points, i, (float)piece / pieces));
        }
    }

    private static Vector2 Between(IReadOnlyList<Vector3> points, int at, float share)
    {
        Vector2 from = Flat(points[at]), to = Flat(points[at + 1]);
        Vector2 leave = Slope(points, at), arrive = Slope(points, at + 1);
        float xx = share * share, xxx = xx * share;
        return (2 * xxx - 3 * xx + 1) * from + (xxx - 2 * xx + share) * leave + (3 * xx - 2 * xxx) * to + (xxx - xx) * arrive;
    }

    /// <summary>The mean of the ways to both neighbours; at an end there is only one.</summary>
    private static Vector2 Slope(IReadOnlyList<Vector3> points, int at)
    {
        int before = Math.Max(at - 1, 0), after = Math.Min(at + 1, points.Count - 1);
        return (Flat(points[after]) - Flat(points[before])) / (after - before);
    }

    private static Vector2 Flat(Vector3 point) => new(point.X, point.Y);
}
