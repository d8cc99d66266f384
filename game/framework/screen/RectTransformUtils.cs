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

    public static Vector2 MultiplyV2(params ReadOnlySpan<Vector2> factors)
    {
        Vector2 product = Vector2.One;
        foreach (Vector2 factor in factors)
            product *= factor;
        return product;
    }
}
