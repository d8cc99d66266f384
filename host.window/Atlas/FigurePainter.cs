/*
 * Paints one part of a person, taken by its symbol from a sheet that all parts share. Paint asks
 * the RasterCache first, and only a miss has Draw render from the parsed sheet.
 */
using System.Numerics;
using System.Security.Cryptography;
using SkiaSharp;

namespace Leaflock.Host.Window;

/// <summary>Draws the pieces of people from their sheet.</summary>
internal sealed class FigurePainter(RasterCache? drawn) : IPainter
{
    private const float SheetUnit = 0.01f;

    private const string SheetFile = "art/people/person-parts.svg";

    /// <summary>
    /// Lazy lets just one of several workers parse the sheet. The hash is kept apart from it, so
    /// parts found on the disk need no parsing.
    /// </summary>
    private readonly Lazy<PartSheet> _sheet = new(static () => new PartSheet(ContentFiles.ReadText(SheetFile)));
    private readonly Lazy<byte[]> _sheetHash = new(static () => SHA256.HashData(File.ReadAllBytes(ContentFiles.Find(SheetFile))));

    public bool Scales => true;

    public object KeyOf(Picture picture)
    {
        FigurePart part = (FigurePart)picture;
        return (part.Symbol, part.Colours, part.Outline);
    }

    public Raster? Paint(Picture picture, float pixelsPerUnit)
    {
        FigurePart part = (FigurePart)picture;
        string key = RasterCache.KeyOf(_sheetHash.Value, $"{part.Symbol} {part.Colours.Key} {part.Outline} {BitConverter.SingleToInt32Bits(pixelsPerUnit)}");
        return RasterCache.Get(drawn, key, () => Draw(part, pixelsPerUnit));
    }

    private Raster? Draw(FigurePart part, float pixelsPerUnit)
    {
        float scale = pixelsPerUnit * SheetUnit;
        using SKBitmap? pixels = _sheet.Value.Draw(part.Symbol, part.Colours, scale, part.Outline, out SKPoint pivot);
        if (pixels is null)
            return null;

        // The pivot is measured in pixels from the top, bounds with y up: 40 by 100 pixels with
        // pivot (20, 90) at 100 per unit start at (-0.2, -0.1).
        Rect bounds = new(new Vector2(-pivot.X, pivot.Y - pixels.Height) / pixelsPerUnit, new Vector2(pixels.Width, pixels.Height) / pixelsPerUnit);
        return Raster.Draw(pixels.Width, pixels.Height, bounds, canvas => canvas.DrawBitmap(pixels, 0, 0, SKSamplingOptions.Default));
    }
}
