/*
 * Holds four edges that can be changed in place, for testing whether things overlap.
 */
namespace Leaflock.Game;

/// <summary>An upright rectangle in the world. What only touches counts as overlapping.</summary>
public struct Bounds2D(float minX, float minY, float maxX, float maxY)
{
    public float minX = minX;
    public float minY = minY;
    public float maxX = maxX;
    public float maxY = maxY;

    public Bounds2D(Rect bounds) : this(bounds.Min.X, bounds.Min.Y, bounds.Max.X, bounds.Max.Y) { }

    /// <summary>
    /// Changes the struct it is called on; called on a copy, it leaves the source as it was.
    /// </summary>
    public void Encapsulate(Bounds2D other)
    {
        minX = Math.Min(minX, other.minX);
        minY = Math.Min(minY, other.minY);
        maxX = Math.Max(maxX, other.maxX);
        maxY = Math.Max(maxY, other.maxY);
    }

    /// <summary>
    /// Strict comparisons let a shared edge count: 0 to 1 meets 1 to 2, but not 1.1 to 2.
    /// </summary>
    public readonly bool Intersects(in Bounds2D other) =>
        !(other.maxX < minX || other.minX > maxX || maxY < other.minY || other.maxY < minY);

    public override readonly string ToString() => $"Min: ({minX}, {minY})  Max: ({maxX}, {maxY})";
}
