using System.Numerics;

namespace Leaflock.Host;

/// <summary>A picture in the world.</summary>
public sealed class Sprite : Visual
{
    public Sprite() { }

    public Sprite(string picture) => Picture = Pictures.Get(picture);

    public Picture? Picture { get; set; }
    public bool FlipX { get; set; }
    public bool FlipY { get; set; }

    /// <summary>Stretches (nine-slice) or tiles the picture over this size in units instead of its own.</summary>
    public Vector2? Size { get; set; }

    public bool Tiled { get; set; }

    /// <summary>A bright stripe that crosses the picture.</summary>
    public Shine Shine { get; set; }

    public override Rect LocalBounds
    {
        get
        {
            if (Size is { } size)
                return Rect.Around(default, size);
            if (Picture is null)
                return default;

            Rect own = Picture.Bounds;
            return FlipX || FlipY
                ? new Rect(new Vector2(FlipX ? -own.Max.X : own.Min.X, FlipY ? -own.Max.Y : own.Min.Y), own.Size)
                : own;
        }
    }

    protected internal override void Draw(DrawList list) => list.Picture(this);
}
