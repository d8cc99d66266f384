/*
 * Paints a picture from the art folder, as an SVG if one exists and otherwise from a PNG of the
 * same name. SVG results go through the RasterCache; a PNG is decoded and scaled again at each
 * call. Both ways end in Raster.Draw, which adds the border that the atlas expects.
 */
using System.Security.Cryptography;
using SkiaSharp;
using Svg.Skia;

namespace Leaflock.Host.Window;

/// <summary>Draws the files of content/art.</summary>
internal sealed class ArtPainter(RasterCache? drawn) : IPainter
{
    private const float LargestSide = 4096;

    public bool Scales => true;

    /// <summary>
    /// Repeats belongs to the key because the atlas puts repeating pictures on a page of their own,
    /// so the two kinds can't share an entry.
    /// </summary>
    public object KeyOf(Picture picture) => (picture.Path, picture.Repeats);

    public Raster? Paint(Picture picture, float pixelsPerUnit)
    {
        // Beyond this some graphics cards refuse; a sky may be a little soft.
        pixelsPerUnit = Math.Min(pixelsPerUnit, LargestSide / Math.Max(picture.Bounds.Width, picture.Bounds.Height));
        int width = Math.Max(1, (int)MathF.Round(picture.Bounds.Width * pixelsPerUnit));
        int height = Math.Max(1, (int)MathF.Round(picture.Bounds.Height * pixelsPerUnit));
        string file = ContentFiles.Find($"art/{picture.Path}.svg");
        if (!File.Exists(file))
            return PaintBitmap(picture, width, height, Path.ChangeExtension(file, ".png"));

        byte[] text = File.ReadAllBytes(file);
        // Hashing the bytes gives an edited file a new key. Scales that round to the same width
        // and height share one.
        string key = RasterCache.KeyOf(SHA256.HashData(text), $"{width} {height}");
        return RasterCache.Get(drawn, key, () => PaintDrawing(picture, width, height, text));
    }

    private static Raster? PaintDrawing(Picture picture, int width, int height, byte[] text)
    {
        using SKSvg drawing = new();
        using MemoryStream stream = new(text);
        if (drawing.Load(stream) is not { } shapes)
            return null;

        SKRect box = shapes.CullRect;
        return Raster.Draw(width, height, picture.Bounds, canvas =>
        {
            // The translation reaches the points first, then the scale: with a box from 10 to 110
            // and a width of 200, x = 60 becomes 50, then 100.
            canvas.Scale(width / box.Width, height / box.Height);
            canvas.Translate(-box.Left, -box.Top);
            canvas.DrawPicture(shapes);
        });
    }

    private static Raster PaintBitmap(Picture picture, int width, int height, string file)
    {
        using SKImage bitmap = SKImage.FromEncodedData(file) ?? throw new InvalidDataException($"{file} is no picture");
        return Raster.Draw(width, height, picture.Bounds, canvas =>
            canvas.DrawImage(bitmap, SKRect.Create(width, height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), null));
    }
}
