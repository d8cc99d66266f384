using System.Numerics;

namespace Leaflock.Game;

/// <summary>The pixels of a painted picture, each of which is changed once at most. Counted from the lower left.</summary>
internal sealed class PaintedPixels(PixelPicture picture)
{
    private readonly uint[] _curColors = picture.Pixels;
    private readonly bool[] _marked = new bool[picture.Pixels.Length];
    private int _markedPixelsCount;
    private float _percentage;

    // What a stroke covers in each row.
    private readonly int[] _from = new int[picture.Height];
    private readonly int[] _to = new int[picture.Height];

    /// <summary>0 to 1, of all pixels.</summary>
    public float Percentage => _percentage;

    /// <summary>One round dab after the other, a pixel apart. Each lies so close to the next that only the outline of all counts.</summary>
    public void Stroke(Vector2 start, Vector2 end, int radius, DrawableMarker marker)
    {
        int bottom = Math.Clamp((int)Math.Min(start.Y, end.Y) - radius, 0, picture.Height), top = Math.Clamp((int)Math.Max(start.Y, end.Y) + radius + 1, 0, picture.Height);
        for (int y = bottom; y < top; y++)
            (_from[y], _to[y]) = (int.MaxValue, int.MinValue);

        float distance = Vector2.Distance(start, end), step = distance > 0 ? 1 / distance : 2;
        for (float along = 0; along <= 1; along += step)
            Dab(Vector2.Lerp(start, end, along), radius);
        int before = _markedPixelsCount;
        for (int y = bottom; y < top; y++)
            Fill(y, marker);
        if (_markedPixelsCount == before)
            return;

        _percentage = (float)_markedPixelsCount / _marked.Length;
        int left = (int)Math.Min(start.X, end.X) - radius, right = (int)Math.Max(start.X, end.X) + radius + 1;
        picture.Apply(left, picture.Height - top, right - left, top - bottom);
    }

    private void Dab(Vector2 middle, int radius)
    {
        int x = (int)middle.X, y = (int)middle.Y;
        for (int row = Math.Max(y - radius, 0); row <= Math.Min(y + radius, picture.Height - 1); row++)
        {
            int up = row - y, half = Math.Min(radius, (int)MathF.Sqrt(radius * radius + 1 - up * up));
            (_from[row], _to[row]) = (Math.Min(_from[row], x - half), Math.Max(_to[row], x + half));
        }
    }

    private void Fill(int y, DrawableMarker marker)
    {
        for (int x = Math.Max(_from[y], 0); x <= Math.Min(_to[y], picture.Width - 1); x++)
        {
            int at = x + y * picture.Width;
            if (_marked[at])
                continue;

            _marked[at] = true;
            _markedPixelsCount++;
            _curColors[x + (picture.Height - 1 - y) * picture.Width] = Pack(marker.GetPixel(x, y));
        }
    }

    internal static uint Pack(Color color) => Byte(color.R) | Byte(color.G) << 8 | Byte(color.B) << 16 | Byte(color.A) << 24;

    private static uint Byte(float share) => (uint)MathF.Round(Math.Clamp(share, 0, 1) * 255);
}
