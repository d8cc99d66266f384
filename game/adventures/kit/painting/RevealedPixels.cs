using System.Numerics;

namespace Leaflock.Game;

/// <summary>A picture that appears where a brush has been. Only what the brush touches is looked at and counted.</summary>
internal sealed class RevealedPixels
{
    private readonly uint[] _picture;
    private readonly byte[] _mask;
    private readonly bool _isBlank;
    private int _shown;

    public RevealedPixels(PixelPicture picture)
    {
        (_picture, Shown, _mask) = (picture.Pixels, new PixelPicture(picture.Width, picture.Height), new byte[picture.Pixels.Length]);
        Count = _picture.Count(IsSolid);

        // Without a window a drawing has no pixels: then all of its area is to be rubbed.
        _isBlank = Count == 0;
        if (_isBlank)
            Count = _picture.Length;
    }

    public PixelPicture Shown { get; }

    public int Count { get; }

    public float Share => (float)_shown / Count;

    public void Clear()
    {
        Array.Clear(_mask);
        Array.Clear(Shown.Pixels);
        _shown = 0;
        Shown.Apply();
    }

    /// <param name="middle">In pixels from the lower left.</param>
    public void Stamp(PixelPicture brush, Vector2 middle)
    {
        int left = (int)middle.X - brush.Width / 2, top = Shown.Height - (int)middle.Y - brush.Height / 2;
        for (int y = Math.Max(0, -top); y < Math.Min(brush.Height, Shown.Height - top); y++)
            for (int x = Math.Max(0, -left); x < Math.Min(brush.Width, Shown.Width - left); x++)
                Reveal(left + x + (top + y) * Shown.Width, (byte)(brush.Pixels[x + y * brush.Width] >> 24));
        Shown.Apply(left, top, brush.Width, brush.Height);
    }

    private void Reveal(int at, byte strength)
    {
        byte before = _mask[at];
        if (strength <= before)
            return;

        _mask[at] = strength;
        uint pixel = _picture[at];
        Shown.Pixels[at] = pixel & 0xffffff | (pixel >> 24) * strength / 255 << 24;
        if (before < 128 && strength >= 128 && (_isBlank || IsSolid(pixel)))
            _shown++;
    }

    private static bool IsSolid(uint pixel) => pixel >> 24 >= 128;
}
