namespace Leaflock.Host;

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
