using System.Numerics;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Where a finger feels a piece of furniture: as it is drawn, without the empty corners of its picture.</summary>
internal static class TouchShape
{
    /// <summary>Small fingers need more than a small toy.</summary>
    private const float LeastCells = 1.3f;

    private const float LeastHeight = 0.3f;
    private const float LeastOnWall = 1.1f;

    /// <param name="bounds">Of the picture, around the product's origin.</param>
    public static Vector2[] Of(Rect bounds, int columns, int rows, Rests rests) => rests switch
    {
        Rests.AsCarpet => Footprint.Base(columns, rows),
        Rests.OnWall or Rests.InWall => Slanted(bounds),
        _ => Standing(bounds.Max.Y, Math.Max(columns, LeastCells), Math.Max(rows, LeastCells)),
    };

    private static Vector2[] Standing(float top, float columns, float rows)
    {
        Vector2[] ground = Footprint.Base(columns, rows);
        Vector2 up = new(0, Math.Max(LeastHeight, top - ground[3].Y));
        return [ground[0], ground[1], ground[2], ground[2] + up, ground[3] + up, ground[0] + up];
    }

    /// <summary>A right-hand wall sinks to the right.</summary>
    private static Vector2[] Slanted(Rect bounds)
    {
        Vector2 more = Vector2.Max(default, new Vector2(LeastOnWall) - bounds.Size) / 2;
        (Vector2 low, Vector2 high) = (bounds.Min - more, bounds.Max + more);
        float slant = Math.Min(high.Y - low.Y, (high.X - low.X) * HousePlan.CellHeight / HousePlan.CellWidth);
        return [new(low.X, low.Y + slant), new(high.X, low.Y), new(high.X, high.Y - slant), new(low.X, high.Y)];
    }
}
