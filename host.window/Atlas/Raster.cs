using SkiaSharp;

namespace Leaflock.Host.Window;

/// <summary>Drawn pixels on their way to the atlas, premultiplied, with their outermost pixels repeated once around them.</summary>
internal sealed class Raster(SKBitmap pixels, Rect bounds) : IDisposable
{
    /// <summary>The repeated pixels keep a neighbour on the page from shining in where a picture is stretched.</summary>
    public const int Border = 1;

    public SKBitmap Pixels { get; } = pixels;

    /// <summary>What the inner pixels fill around the pivot, y up.</summary>
    public Rect Bounds { get; } = bounds;

    public int Width => Pixels.Width;
    public int Height => Pixels.Height;

    /// <param name="draw">Draws onto a canvas of this size whose upper left corner is 0,0.</param>
    public static Raster Draw(int width, int height, Rect bounds, Action<SKCanvas> draw)
    {
        SKBitmap pixels = new(width + (2 * Border), height + (2 * Border), SKColorType.Rgba8888, SKAlphaType.Premul);
        using (SKCanvas canvas = new(pixels))
        {
            canvas.Clear(SKColors.Transparent);
            canvas.ClipRect(SKRect.Create(Border, Border, width, height));
            canvas.Translate(Border, Border);
            draw(canvas);
        }

        RepeatEdge(pixels);
        return new Raster(pixels, bounds);
    }

    public void Dispose() => Pixels.Dispose();

    private static unsafe void RepeatEdge(SKBitmap pixels)
    {
        int width = pixels.Width, height = pixels.Height;
        Span<uint> all = new((void*)pixels.GetPixels(), width * height);
        for (int y = 1; y < height - 1; y++)
        {
            Span<uint> row = all.Slice(y * width, width);
            row[0] = row[1];
            row[^1] = row[^2];
        }

        all.Slice(width, width).CopyTo(all);
        all.Slice((height - 2) * width, width).CopyTo(all[((height - 1) * width)..]);
    }
}
