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

    /// <summary>Grows whenever pixels are applied, so that the window sends them anew.</summary>
    internal int Version { get; private set; } = 1;

    /// <summary>Whoever knows the picture as it was then lacks no more than <see cref="Changed"/>.</summary>
    internal int ChangedSince { get; private set; } = 1;

    /// <summary>Rows from the top.</summary>
    internal (int Left, int Top, int Right, int Bottom) Changed { get; private set; }

    /// <summary>Shows what was written.</summary>
    public void Apply() => Apply(0, 0, Width, Height);

    /// <summary>The same when only a part was written, counted in pixels from the upper left: much less to send.</summary>
    public void Apply(int left, int top, int width, int height)
    {
        int right = Math.Min(left + width, Width), bottom = Math.Min(top + height, Height);
        (left, top) = (Math.Max(left, 0), Math.Max(top, 0));
        if (left >= right || top >= bottom)
            return;

        Changed = ChangedSince == Version
            ? (left, top, right, bottom)
            : (Math.Min(left, Changed.Left), Math.Min(top, Changed.Top), Math.Max(right, Changed.Right), Math.Max(bottom, Changed.Bottom));
        Version++;
    }

    internal void NoteSent() => ChangedSince = Version;
}
