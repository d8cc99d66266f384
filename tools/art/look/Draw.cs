using SkiaSharp;
using Svg.Skia;

namespace Art;

/// <summary>Puts pieces onto a picture and saves it, to look at them.</summary>
public static class Draw
{
    private static readonly Dictionary<Piece, SKPicture> Drawn = [];

    /// <summary>Draws a piece so that its origin lands on (x, y).</summary>
    public static void Put(SKCanvas canvas, Piece piece, double x, double y, double size = 1, bool mirrored = false)
    {
        if (!Drawn.TryGetValue(piece, out SKPicture? picture))
        {
            using var svg = new SKSvg();
            svg.FromSvg(piece.Svg());
            using var recorder = new SKPictureRecorder();
            SKCanvas into = recorder.BeginRecording(svg.Picture!.CullRect);
            into.DrawPicture(svg.Picture);
            Drawn[piece] = picture = recorder.EndRecording();
        }

        var frame = piece.Frame();
        canvas.Save();
        canvas.Translate((float)x, (float)y);
        canvas.Scale((float)(mirrored ? -size : size), (float)size);
        canvas.Translate((float)frame.X, (float)frame.Y);
        canvas.DrawPicture(picture);
        canvas.Restore();
    }

    public static void Save(string path, int width, int height, SKColor background, Action<SKCanvas> draw, double scale = 1)
    {
        using var bitmap = new SKBitmap((int)(width * scale), (int)(height * scale));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(background);
        canvas.Scale((float)scale);
        draw(canvas);
        canvas.Flush();

        using SKData png = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        using FileStream file = File.Create(path);
        png.SaveTo(file);
    }
}
