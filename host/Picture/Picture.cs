using System.Numerics;

namespace Leaflock.Host;

/// <summary>
/// A drawing that visuals show. Its size and pivot are known at once; its pixels come from the window when first drawn.
/// </summary>
public class Picture(string path, Rect bounds)
{
    private Picture? _repeating;

    /// <summary>Its file below content/art without the ending; empty for what comes from elsewhere.</summary>
    public string Path { get; } = path;

    /// <summary>Its rectangle in world units around the pivot. In the interface 0.01 unit is one pixel.</summary>
    public Rect Bounds { get; } = bounds;

    /// <summary>The border in pixels that a stretched image keeps: left, top, right, bottom.</summary>
    public Vector4 Slices { get; init; }

    /// <summary>Whether it begins again beyond its edge, where a texture place lies there.</summary>
    public bool Repeats { get; init; }

    /// <summary>The same drawing, to be laid over an area without end.</summary>
    public Picture Repeating => Repeats || this is PixelPicture ? this : _repeating ??= new Picture(Path, Bounds) { Repeats = true };

    /// <summary>Where the window keeps the pixels.</summary>
    internal object? Native { get; set; }
}
