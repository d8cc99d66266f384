using System.Numerics;

namespace Leaflock.Host;

/// <summary>
/// The rectangle of an interface element, in pixels of its canvas, y up. Its edges hang on anchors of the parent's
/// rectangle (0 to 1), and its object's place follows from that.
/// </summary>
public sealed class Area : Component
{
    public Vector2 AnchorMin { get; set; } = new(0.5f);
    public Vector2 AnchorMax { get; set; } = new(0.5f);
    public Vector2 Pivot { get; set; } = new(0.5f);

    /// <summary>The pivot's distance from its anchors. This is what moves when a panel slides.</summary>
    public Vector2 Spot { get; set; }

    /// <summary>Added to the distance of the anchors; with both anchors on one point it is the size itself.</summary>
    public Vector2 Size { get; set; } = new(100);

    /// <summary>The rectangle around the pivot, laid out when asked.</summary>
    public Rect Bounds => throw new NotImplementedException();

    /// <summary>In pixels of the window.</summary>
    public Rect ScreenBounds => throw new NotImplementedException();

    public Canvas? Canvas => Owner.GetAbove<Canvas>();

    /// <summary>Fills the parent, less a border.</summary>
    public static Area Filling(float border = 0) => new()
    {
        AnchorMin = default, AnchorMax = Vector2.One, Size = new Vector2(-2 * border),
    };

    /// <summary>A fixed size, its pivot at the anchor point unless told otherwise.</summary>
    public static Area At(float anchorX, float anchorY, float x, float y, float width, float height, Vector2? pivot = null) => new()
    {
        AnchorMin = new Vector2(anchorX, anchorY), AnchorMax = new Vector2(anchorX, anchorY),
        Pivot = pivot ?? new Vector2(0.5f), Spot = new Vector2(x, y), Size = new Vector2(width, height),
    };

    public bool Contains(Vector2 screen) => ScreenBounds.Contains(screen);
}
