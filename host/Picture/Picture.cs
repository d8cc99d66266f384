using System.Numerics;

namespace Leaflock.Host;

/// <summary>
/// A drawing that visuals show. Its size and pivot are known at once; its pixels come from the window when first drawn.
/// </summary>
public class Picture(string path, Rect bounds)
{
    public string Path { get; } = path;

    /// <summary>Its rectangle in world units around the pivot. In the interface 0.01 unit is one pixel.</summary>
    public Rect Bounds { get; } = bounds;

    /// <summary>The border in pixels that a stretched image keeps: left, top, right, bottom.</summary>
    public Vector4 Slices { get; init; }

    /// <summary>Where the window keeps the pixels.</summary>
    internal object? Native { get; set; }
}

/// <summary>A picture whose pixels the game writes and reads: finger painting, photos, loaded files.</summary>
public sealed class PixelPicture(int width, int height) : Picture("", new Rect(-width / 200f, -height / 200f, width / 100f, height / 100f))
{
    public int Width { get; } = width;
    public int Height { get; } = height;

    /// <summary>Rows from the top; red, green, blue, alpha, not premultiplied.</summary>
    public uint[] Pixels { get; } = new uint[width * height];

    /// <summary>Raised by <see cref="Apply"/>, so that the window sends the pixels anew.</summary>
    internal int Version { get; private set; } = 1;

    public void Apply() => Version++;
}

/// <summary>Finds the pictures of content/art by name, without their ending: <c>Pictures.Get("ui/coin")</c>.</summary>
public static class Pictures
{
    /// <summary>Logs once and gives none when there is no such drawing.</summary>
    public static Picture? Get(string path) => throw new NotImplementedException();

    public static bool Has(string path) => throw new NotImplementedException();
}
