using System.Numerics;

namespace Leaflock.Host;

/// <summary>What can be seen in the world. Drawn by sorting layer, order, depth and creation; groups sort as one.</summary>
public abstract class Visual : Component
{
    /// <summary>A name of <see cref="SortingLayers"/>.</summary>
    public string SortingLayer { get; set; } = SortingLayers.Default;

    public int Order { get; set; }

    public Color Tint { get; set; } = Color.White;

    /// <summary>Whether sprite masks cut it.</summary>
    public MaskUse Masking { get; set; }

    /// <summary>In the object's own space.</summary>
    public abstract Rect LocalBounds { get; }

    /// <summary>The upright rectangle around it in the world.</summary>
    public Rect Bounds => Owner.ToWorld(LocalBounds);

    /// <summary>Whether a camera showed it in the last drawn frame.</summary>
    public bool IsVisible { get; internal set; }

    /// <summary>Writes its triangles.</summary>
    protected internal abstract void Draw(DrawList list);
}

public enum MaskUse { None, Inside, Outside }

/// <summary>The layers of the picture from back to front. The content sets the game's own list once.</summary>
public static class SortingLayers
{
    public const string Default = "Default";

    public static string[] Names { get; set; } = [Default];

    /// <summary>Unknown names count as the default layer.</summary>
    public static int IndexOf(string name)
    {
        int at = Array.IndexOf(Names, name);
        return at >= 0 ? at : Math.Max(0, Array.IndexOf(Names, Default));
    }
}

/// <summary>Everything below it is sorted as one thing at the group's own place.</summary>
public sealed class SortingGroup : Component
{
    public string SortingLayer { get; set; } = SortingLayers.Default;
    public int Order { get; set; }
}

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

    /// <summary>Strength 0 to 1 and place 0 to 1 of a bright stripe that crosses the picture.</summary>
    public Vector2 Shine { get; set; }

    public override Rect LocalBounds => Size is { } size ? Rect.Around(default, size) : Picture?.Bounds ?? default;

    protected internal override void Draw(DrawList list) => list.Picture(this);
}

/// <summary>Cuts the visuals that ask for it to (or around) the opaque part of its picture.</summary>
public sealed class SpriteMask : Component
{
    public Picture? Picture { get; set; }

    /// <summary>Cuts only below the nearest sorting group above it, when there is one.</summary>
    public bool OnlyOwnGroup { get; set; } = true;
}
