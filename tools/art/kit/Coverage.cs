using SkiaSharp;
using Svg.Skia;

namespace Art;

/// <summary>Which pixels a drawing really covers: recipes guess, pixels don't.</summary>
public static class Coverage
{
    /// <summary>Fainter pixels are the last breath of a soft edge; nobody sees where they end.</summary>
    private const byte Visible = 20;

    /// <summary>The covered pixels, counted from the upper left corner of the drawing's viewBox. Empty when nothing is drawn.</summary>
    public static SKRectI Bounds(string svg)
    {
        using SKBitmap bitmap = Paint(svg);
        return Bounds(bitmap);
    }

    /// <summary>The sides at which a drawing touches the border of its viewBox, so that most likely a part of it is missing.</summary>
    public static string CutSides(string svg)
    {
        using SKBitmap bitmap = Paint(svg);
        SKRectI covered = Bounds(bitmap);
        if (covered.IsEmpty)
            return "";

        (string Name, bool IsCut)[] sides =
        [
            ("left", covered.Left == 0), ("top", covered.Top == 0),
            ("right", covered.Right == bitmap.Width), ("bottom", covered.Bottom == bitmap.Height),
        ];
        return string.Join(", ", sides.Where(side => side.IsCut).Select(side => side.Name));
    }

    private static SKRectI Bounds(SKBitmap bitmap)
    {
        ReadOnlySpan<byte> pixels = bitmap.GetPixelSpan();
        int left = bitmap.Width, top = bitmap.Height, right = 0, bottom = 0;
        for (int y = 0; y < bitmap.Height; y++)
        {
            for (int x = 0; x < bitmap.Width; x++)
            {
                byte opacity = pixels[(y * bitmap.RowBytes) + (x * 4) + 3];
                if (opacity < Visible)
                    continue;

                (left, right) = (Math.Min(left, x), Math.Max(right, x + 1));
                (top, bottom) = (Math.Min(top, y), y + 1);
            }
        }

        return left > right ? SKRectI.Empty : new SKRectI(left, top, right, bottom);
    }

    private static SKBitmap Paint(string svg)
    {
        using SKSvg drawing = new();
        SKPicture picture = drawing.FromSvg(svg) ?? throw new InvalidDataException("This drawing can't be read.");
        SKRect size = picture.CullRect;
        SKBitmap bitmap = new((int)size.Width, (int)size.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using SKCanvas canvas = new(bitmap);
        canvas.Clear();
        canvas.DrawPicture(picture);
        return bitmap;
    }
}
