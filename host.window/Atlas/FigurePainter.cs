using System.Numerics;
using SkiaSharp;

namespace Leaflock.Host.Window;

/// <summary>Draws the pieces of people from their sheet.</summary>
internal sealed class FigurePainter : IPainter
{
    private const float SheetUnit = 0.01f;

    private readonly Lazy<PartSheet> _sheet = new(static () => new PartSheet(ContentFiles.ReadText("art/people/person-parts.svg")));

    public bool Scales => true;

    public object KeyOf(Picture picture)
    {
        FigurePart part = (FigurePart)picture;
        return (part.Symbol, part.Colours, part.Outline);
    }

    public Raster? Paint(Picture picture, float pixelsPerUnit)
    {
        FigurePart part = (FigurePart)picture;
        float scale = pixelsPerUnit * SheetUnit;
        using SKBitmap? drawn = _sheet.Value.Draw(part.Symbol, part.Colours, scale, part.Outline, out SKPoint pivot);
        if (drawn is null)
            return null;

        Rect bounds = new(new Vector2(-pivot.X, pivot.Y - drawn.Height) / pixelsPerUnit, new Vector2(drawn.Width, drawn.Height) / pixelsPerUnit);
        return Raster.Draw(drawn.Width, drawn.Height, bounds, canvas => canvas.DrawBitmap(drawn, 0, 0, SKSamplingOptions.Default));
    }
}
