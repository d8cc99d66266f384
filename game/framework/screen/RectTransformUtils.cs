using System.Numerics;

namespace Leaflock.Game;

/// <summary>Small help with rectangles of the interface.</summary>
public static class RectTransformUtils
{
    /// <summary>The rectangle stays where it was.</summary>
    public static void CenterPivot(Area rect)
    {
        Vector3 scale = rect.Owner.LocalScale;
        Vector2 way = new Vector2(0.5f) - rect.Pivot;
        rect.Pivot = new Vector2(0.5f);
        rect.Spot += MultiplyV2(way, rect.Size, new Vector2(scale.X, scale.Y));
    }

    /// <summary>The lower left corner's distance from its anchor.</summary>
    public static Vector2 LowerOffset(this Area rect) => rect.Spot - rect.Size * rect.Pivot;

    /// <summary>The upper right corner's distance from its anchor.</summary>
    public static Vector2 UpperOffset(this Area rect) => rect.Spot + rect.Size * (Vector2.One - rect.Pivot);

    public static void SetOffsets(this Area rect, Vector2 lower, Vector2 upper)
    {
        rect.Size = upper - lower;
        rect.Spot = lower + rect.Size * rect.Pivot;
    }

    public static Vector2 MultiplyV2(params ReadOnlySpan<Vector2> factors)
    {
        Vector2 product = Vector2.One;
        foreach (Vector2 factor in factors)
            product *= factor;
        return product;
    }
}
