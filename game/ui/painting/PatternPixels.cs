/*
 * Keeps the pixels of the last picture asked for, so that a stroke doesn't copy it for each pixel.
 */
namespace Leaflock.Game;

/// <summary>Reads a picture pixel by pixel, and begins again beyond its edge.</summary>
internal sealed class PatternPixels
{
    private Picture? _picture;
    private PixelPicture? _pixels;

    public Color At(Picture? picture, int x, int y)
    {
        if (picture is null)
            return Color.White;

        if (_picture != picture)
            (_picture, _pixels) = (picture, picture as PixelPicture ?? Stage.Current.World.CopyOf(picture));
        // Rows are stored from the top: with a height of 4, y = 5 wraps to 1 and reads row 2.
        int row = _pixels!.Height - 1 - Wrap(y, _pixels.Height);
        uint pixel = _pixels.Pixels[row * _pixels.Width + Wrap(x, _pixels.Width)];
        return new Color((pixel & 255) / 255f, (pixel >> 8 & 255) / 255f, (pixel >> 16 & 255) / 255f, (pixel >> 24) / 255f);
    }

    /// <summary>
    /// In C# -1 % 4 is -1; adding 4 makes it 3.
    /// </summary>
    private static int Wrap(int at, int length) => (at % length + length) % length;
}
