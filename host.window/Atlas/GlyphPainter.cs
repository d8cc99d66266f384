/*
 * Paints a single letter in white as a stroked and filled path, at the pixel size that the glyph
 * itself names. The scale passed to Paint is ignored, and Scales is false so that an entry's one
 * raster fits whatever scale is asked.
 */
using SkiaSharp;

namespace Leaflock.Host.Window;

/// <summary>Draws letters with softened corners, which turns a sober face into a child's.</summary>
internal sealed class GlyphPainter : IPainter
{
    private static readonly SKTypeface Face = SKTypeface.FromStream(typeof(Glyph).Assembly.GetManifestResourceStream("ui.ttf"));

    public bool Scales => false;

    public object KeyOf(Picture picture)
    {
        Glyph glyph = (Glyph)picture;
        return (glyph.Letter, glyph.Pixels, glyph.Outline);
    }

    public Raster? Paint(Picture picture, float pixelsPerUnit)
    {
        Glyph glyph = (Glyph)picture;
        float size = glyph.Pixels;
        using SKFont font = new(Face, size) { Subpixel = true, Hinting = SKFontHinting.None };
        using SKPath path = font.GetTextPath(glyph.Letter.ToString(), SKPoint.Empty);
        // A space has no path; null makes the atlas mark the entry as empty.
        if (path.IsEmpty)
            return null;

        using SKPathEffect round = SKPathEffect.CreateCorner(size * 0.09f);
        using SKPaint paint = new()
        {
            Color = SKColors.White, IsAntialias = true, PathEffect = round, StrokeJoin = SKStrokeJoin.Round,
            Style = SKPaintStyle.StrokeAndFill, StrokeWidth = size * (glyph.Outline ? 0.24f : 0.035f),
        };
        // Half the stroke lies outside the path, and one pixel more leaves room for smoothing:
        // size 50 with outline gives a stroke of 12 and a margin of 7.
        SKRect around = path.Bounds;
        around.Inflate((paint.StrokeWidth / 2) + 1, (paint.StrokeWidth / 2) + 1);
        SKRectI box = SKRectI.Ceiling(around, outwards: true);
        return Raster.Draw(box.Width, box.Height, new Rect(box.Left, -box.Bottom, box.Width, box.Height), canvas =>
        {
            canvas.Translate(-box.Left, -box.Top);
            canvas.DrawPath(path, paint);
        });
    }
}
