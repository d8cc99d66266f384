using System.Numerics;

namespace Leaflock.Game;

/// <summary>Where parts of a sprite's picture lie, seen from its pivot.</summary>
public static class SpriteRendererExtensions
{
    public static Vector2 CalculateCenterOffset(this Sprite sprite) =>
        sprite.Picture is { Bounds: var bounds } ? bounds.Center - Pivot(bounds) : default;

    /// <summary>The right edge, at the pivot's height.</summary>
    public static Vector2 CalculateRightCenterOffset(this Sprite sprite) =>
        sprite.Picture is { Bounds: var bounds } ? new Vector2(bounds.Width - Pivot(bounds).X, 0) : default;

    /// <summary>From the picture's lower left corner.</summary>
    private static Vector2 Pivot(Rect bounds) => -bounds.Min;
}
