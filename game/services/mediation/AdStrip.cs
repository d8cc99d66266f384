/*
 * Places a banner strip at one of nine spots on the screen and reports the pixels it covers.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A strip of paper at the edge of the screen.</summary>
public sealed class AdStrip : Component
{
    internal Area _area = null!;

    public Rect RectInPixels
    {
        get
        {
            Rect shown = _area.ScreenBounds;

            // Who asks takes a strip at 0 for a hidden one.
            return shown with { Min = shown.Min with { Y = Math.Max(1, shown.Min.Y) } };
        }
    }

    public void Stand(BannerPosition position)
    {
        // Anchors and pivot share one point and the offset is zero, so the strip's own corner or
        // edge meets the screen's: TopRight gives (1, 1). A position not listed falls to the
        // bottom centre.
        Vector2 edge = position switch
        {
            BannerPosition.TopCenter => new(0.5f, 1),
            BannerPosition.TopLeft => new(0, 1),
            BannerPosition.TopRight => new(1, 1),
            BannerPosition.BottomLeft => new(0, 0),
            BannerPosition.BottomRight => new(1, 0),
            BannerPosition.MiddleCenter => new(0.5f, 0.5f),
            BannerPosition.MiddleLeft => new(0, 0.5f),
            BannerPosition.MiddleRight => new(1, 0.5f),
            _ => new(0.5f, 0),
        };
        (_area.AnchorMin, _area.AnchorMax, _area.Pivot, _area.Spot) = (edge, edge, edge, Vector2.Zero);
    }
}
