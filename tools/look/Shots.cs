using Leaflock.Host;
using Leaflock.Host.Window;
using SkiaSharp;

namespace Leaflock.Look;

/// <summary>Takes pictures of the window and writes them: one file each, or all side by side.</summary>
/// <param name="part">What is kept of each picture, in pixels from the upper left; empty keeps all.</param>
internal sealed class Shots(GameWindow window, Stage stage, string file, bool asStrip, SKRectI part) : IDisposable
{
    private const int WidestStrip = 2000;
    private const int FilmRate = 10, FilmQuality = 60;
    private readonly List<SKBitmap> _taken = [];

    public void Take() => _taken.Add(Snap());

    /// <summary>Writes a short film of what happens now.</summary>
    public void Film(string name, float seconds, TestPlayer player)
    {
        FilmWriter? film = null;
        for (int i = 0; i < seconds * FilmRate; i++)
        {
            player.Wait(1f / FilmRate);
            using SKBitmap shot = Snap();
            film ??= new FilmWriter(shot.Width, shot.Height, FilmRate);
            using SKData picture = shot.Encode(SKEncodedImageFormat.Jpeg, FilmQuality);
            film.Add(picture.ToArray());
        }

        if (film is null)
            return;
        File.WriteAllBytes(name, film.Finish());
        Console.WriteLine(name);
    }

    /// <summary>The last picture, and then the files.</summary>
    public void Finish()
    {
        Take();
        if (asStrip)
        {
            WriteStrip();
            return;
        }

        for (int i = 0; i < _taken.Count; i++)
            Write(_taken[i], i == _taken.Count - 1 ? file : $"{Path.ChangeExtension(file, null)}-{i + 1}.png");
    }

    public void Dispose() => _taken.ForEach(static shot => shot.Dispose());

    private SKBitmap Snap()
    {
        stage.Screen = window;
        stage.Frame(0);
        stage.Screen = null;
        return Cut(window.Snapshot());
    }

    private SKBitmap Cut(SKBitmap whole)
    {
        if (part.IsEmpty)
            return whole;

        SKBitmap cut = new();
        whole.ExtractSubset(cut, part);
        return cut;
    }

    private static void Write(SKBitmap shot, string file)
    {
        using FileStream stream = File.Create(file);
        shot.Encode(stream, SKEncodedImageFormat.Png, 100);
        Console.WriteLine(file);
    }

    private void WriteStrip()
    {
        int columns = (int)Math.Ceiling(Math.Sqrt(_taken.Count)), rows = (_taken.Count + columns - 1) / columns;
        float scale = Math.Min(1, WidestStrip / (float)(columns * _taken[0].Width));
        int width = (int)(_taken[0].Width * scale), height = (int)(_taken[0].Height * scale);
        using SKBitmap sheet = new(columns * width, rows * height);
        using (SKCanvas canvas = new(sheet))
            for (int i = 0; i < _taken.Count; i++)
                canvas.DrawImage(SKImage.FromBitmap(_taken[i]), SKRect.Create(i % columns * width, i / columns * height, width, height),
                    new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), null);
        Write(sheet, file);
    }
}
