/*
 * Computes pictures from formulas: each method hands Paint a function from pixel position to
 * colour, and Paint fills and applies the picture.
 */
using System.Numerics;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Pictures that only galleries need, painted pixel by pixel.</summary>
internal static class PaintedPictures
{
    /// <summary>Two strands, turned round each other; begins again at its ends.</summary>
    public static PixelPicture Rope() => Paint(24, 24, repeats: true, static (x, y) =>
    {
        // Goes from 0 to 1 twice across the width, once per strand, and the sine makes each dark
        // at its edges and light in the middle. In row 0, x = 6 gives 0.5, the lightest spot, and
        // x = 12 is dark again.
        float strand = (x + y * 0.7f) / 24 % 0.5f * 2;
        return Color.Mix(Color.Hex("#b98552"), Color.Hex("#f0cf9b"), MathF.Sin(strand * MathF.PI));
    });

    /// <summary>A film of dust with darker clouds in it.</summary>
    public static PixelPicture Dust(int width, int height) => Paint(width, height, repeats: false, static (x, y) =>
    {
        // Two sines add up to between -2 and 2; the line below shifts and divides that into 0 to 1
        // for the mix.
        float clouds = MathF.Sin(x * 0.013f + MathF.Sin(y * 0.021f) * 2) + MathF.Sin(y * 0.017f + MathF.Sin(x * 0.009f) * 3);
        return Color.Mix(Color.Hex("#b9a78e"), Color.Hex("#94806f"), (clouds + 2) / 4).Fade(0.94f);
    });

    public static PixelPicture Paper(int width, int height) => Paint(width, height, repeats: false, static (_, _) => Color.Hex("#fffaf0"));

    /// <summary>
    /// The cast comes before the division; whole numbers would give 0 in each row.
    /// </summary>
    public static PixelPicture Sky(int width, int height) =>
        Paint(width, height, repeats: false, (_, y) => Color.Mix(Color.Hex("#8fcbe8"), Color.Hex("#e3f3f2"), (float)y / height));

    private static PixelPicture Paint(int width, int height, bool repeats, Func<int, int, Color> colorAt)
    {
        PixelPicture picture = new(width, height) { Repeats = repeats };
        for (int i = 0; i < picture.Pixels.Length; i++)
        {
            Vector4 color = colorAt(i % width, i / width).ToVector() * 255;
            // One byte per channel, X lowest and W highest. Fractions are cut off, so 0.5 becomes
            // 127; a channel above 1 would not fit its byte.
            picture.Pixels[i] = (uint)color.X | (uint)color.Y << 8 | (uint)color.Z << 16 | (uint)color.W << 24;
        }

        picture.Apply();
        return picture;
    }
}
