using System.Numerics;

namespace Leaflock.Host;

/// <summary>
/// A picture whose pixels the game writes and reads: finger painting, photos, loaded files. The pivot counts from 0 to 1
/// and is the middle unless told otherwise.
/// </summary>
public sealed class PixelPicture(int width, int height, Vector2? pivot = null)
    : Picture("", new Rect(-(pivot ?? new Vector2(0.5f)) * new Vector2(width, height) / 100, new Vector2(width, height) / 100))
{
    public int Width { get; } = width;
    public int Height { get; } = height;

    /// <summary>Rows from the top; red, green, blue, alpha, not premultiplied.</summary>
    public uint[] Pixels { get; } = new uint[width * height];

    /// <summary>Raised by <see cref="Apply"/>, so that the window sends the pixels anew.</summary>
    internal int Version { get; private set; } = 1;

    public void Apply() => Version++;
}
