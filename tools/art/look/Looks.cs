using SkiaSharp;
using Svg.Skia;

namespace Art;

/// <summary>Pictures for the eye of whoever draws: one piece on its cells, or many side by side.</summary>
public static class Looks
{
    private static readonly SKColor Paper = SKColor.Parse("#f3dfc0");

    public static void Single(Piece piece, string path)
    {
        var (x, y, width, height) = piece.Frame(40);
        Draw.Save(path, (int)width, (int)height, Paper, canvas =>
        {
            Cells(canvas, piece, (float)-x, (float)-y);
            Draw.Put(canvas, piece, -x, -y);
        }, Math.Clamp(1000 / width, 1, 3));
    }

    public static void Sheet(Piece[] pieces, string path)
    {
        if (pieces.Length == 0)
            throw new ArgumentException("No piece is called anything like that.");

        const int Tile = 200, Columns = 9;
        int rows = (pieces.Length + Columns - 1) / Columns;
        Draw.Save(path, Tile * Columns, Tile * rows, Paper, canvas =>
        {
            for (int i = 0; i < pieces.Length; i++)
            {
                var (x, y, width, height) = pieces[i].Frame();
                double size = Math.Min(1, (Tile - 12) / Math.Max(width, height));
                double left = (i % Columns + .5) * Tile - (x + width / 2) * size;
                double top = (i / Columns + .5) * Tile - (y + height / 2) * size;
                Draw.Put(canvas, pieces[i], left, top, size);
            }
        });
    }

    /// <summary>The finished files of a folder, as many on a page as one can judge at a glance.</summary>
    public static void Files(string folder, string look)
    {
        const int Tile = 210, Columns = 8, Rows = 5;
        string[] all = [.. Directory.GetFiles(folder, "*.svg").Where(file => Path.GetFileName(file) != "person-parts.svg").Order()];
        foreach (var (page, files) in all.Chunk(Columns * Rows).Index())
        {
            int rows = (files.Length + Columns - 1) / Columns;
            Draw.Save(Path.Combine(look, $"files-{page + 1}.png"), Tile * Columns, Tile * rows, Paper, canvas =>
            {
                foreach (var (i, file) in files.Index())
                    File(canvas, file, (i % Columns + .5f) * Tile, (i / Columns + .5f) * Tile, Tile - 10);
            });
            foreach (string[] row in files.Chunk(Columns))
                Console.WriteLine($"{page + 1}: " + string.Join("  ", row.Select(Path.GetFileNameWithoutExtension)));
        }
    }

    private static void File(SKCanvas canvas, string file, float x, float y, float room)
    {
        using SKSvg svg = new();
        SKPicture picture = svg.FromSvg(System.IO.File.ReadAllText(file))!;
        SKRect frame = picture.CullRect;
        float size = Math.Min(1.4f, room / Math.Max(frame.Width, frame.Height));
        canvas.Save();
        canvas.Translate(x - frame.MidX * size, y - frame.MidY * size);
        canvas.Scale(size);
        canvas.DrawPicture(picture);
        canvas.Restore();
    }

    private static void Cells(SKCanvas canvas, Piece piece, float x, float y)
    {
        using var pen = new SKPaint { Color = SKColor.Parse("#6a3f7a").WithAlpha(70), IsAntialias = true, StrokeWidth = 1 };
        SKPoint At(double a, double b) => new(
            (float)(x + (a - b - (piece.W - piece.D) / 2) * Piece.HX),
            (float)(y + (a + b - (piece.W + piece.D) / 2) * Piece.HY));

        for (double i = 0; i <= piece.W; i++)
            canvas.DrawLine(At(i, 0), At(i, piece.D), pen);
        for (double i = 0; i <= piece.D; i++)
            canvas.DrawLine(At(0, i), At(piece.W, i), pen);
    }
}
