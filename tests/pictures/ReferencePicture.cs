using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Leaflock.Tests;

/// <summary>A picture that was once looked at and found right, at half its size.</summary>
internal static class ReferencePicture
{
    /// <summary>What differs less is the edge of a shape on another graphics card.</summary>
    private const int Noticeable = 40;

    /// <summary>Pixels along the sides of the fields that are judged one by one: a wrong word is small in a whole picture.</summary>
    private const int Field = 20;

    /// <summary>Share of a field.</summary>
    private const float MostDifferent = 0.12f;

    private static readonly SKSamplingOptions _smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    /// <param name="part">What matters of the whole shot.</param>
    public static void Compare(string name, SKBitmap shot, SKRectI part)
    {
        string file = Path.Combine(Folder(), "references", name + ".png");
        using SKBitmap now = Half(shot, part);
        if (Environment.GetEnvironmentVariable("RENEW_PICTURES") is not null)
        {
            Save(now, file);
            return;
        }

        using SKBitmap before = SKBitmap.Decode(file) ?? throw new FileNotFoundException("There is no reference picture yet", file);
        if (Difference(before, now) is not { } place)
            return;

        string seen = Path.Combine(AppContext.BaseDirectory, $"{name}.png");
        Save(now, seen);
        Assert.Fail($"\"{name}\" looks different around {place.X}, {place.Y}: compare {seen} with {file}");
    }

    /// <summary>The first field in which too much is different.</summary>
    private static SKPointI? Difference(SKBitmap before, SKBitmap now)
    {
        if (before.Info.Size != now.Info.Size)
            return new SKPointI();

        for (int top = 0; top < now.Height; top += Field)
        {
            for (int left = 0; left < now.Width; left += Field)
            {
                SKRectI field = SKRectI.Intersect(SKRectI.Create(left, top, Field, Field), now.Info.Rect);
                if (Changed(before, now, field) > MostDifferent * Field * Field)
                    return new SKPointI(field.MidX, field.MidY);
            }
        }

        return null;
    }

    private static int Changed(SKBitmap before, SKBitmap now, SKRectI field)
    {
        int changed = 0;
        for (int y = field.Top; y < field.Bottom; y++)
        {
            for (int x = field.Left; x < field.Right; x++)
            {
                SKColor a = before.GetPixel(x, y), b = now.GetPixel(x, y);
                int most = Math.Max(Math.Abs(a.Red - b.Red), Math.Max(Math.Abs(a.Green - b.Green), Math.Abs(a.Blue - b.Blue)));
                changed += most > Noticeable ? 1 : 0;
            }
        }

        return changed;
    }

    private static SKBitmap Half(SKBitmap shot, SKRectI part)
    {
        SKBitmap half = new(part.Width / 2, part.Height / 2, SKColorType.Rgba8888, SKAlphaType.Opaque);
        using SKCanvas canvas = new(half);
        using SKImage image = SKImage.FromBitmap(shot);
        canvas.DrawImage(image, part, half.Info.Rect, _smooth);
        return half;
    }

    private static void Save(SKBitmap picture, string file)
    {
        using FileStream stream = File.Create(file);
        picture.Encode(stream, SKEncodedImageFormat.Png, 100);
    }

    private static string Folder([CallerFilePath] string here = "") => Path.GetDirectoryName(here)!;
}
