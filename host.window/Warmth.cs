using System.Runtime;
using SkiaSharp;
using Svg.Skia;

namespace Leaflock.Host.Window;

/// <summary>What would cost time when it is first needed, and is done before on other threads.</summary>
public static class Warmth
{
    private const string Small = """
        <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8" width="8" height="8"><style>.a{fill:#fff}</style>
        <defs><linearGradient id="g" gradientUnits="userSpaceOnUse" x1="0" x2="8"><stop offset="0" stop-color="#fff"/></linearGradient></defs>
        <g transform="translate(1 1)"><path class="a" d="M0 0L4 4Z"/><ellipse cx="2" cy="2" rx="2" ry="1" fill="url(#g)"/></g></svg>
        """;

    /// <summary>
    /// The runtime notes which code a game needs, and from the next start on makes it ready beside the game, in that order.
    /// Else a scene's first frame waits while a thousand methods are compiled.
    /// To be called once the content is there: begun before it, the notes lack the later scenes.
    /// </summary>
    /// <param name="folder">Where the notes are kept.</param>
    public static void RememberCode(string folder)
    {
        ProfileOptimization.SetProfileRoot(folder);
        ProfileOptimization.StartProfile(AppDomain.CurrentDomain.FriendlyName + ".code");
    }

    /// <summary>The first drawing costs a quarter of a second: one is made while the window opens.</summary>
    internal static void Begin()
    {
        ThreadPool.UnsafeQueueUserWorkItem(static _ => Pictures.BeginToRead(), null);
        ThreadPool.UnsafeQueueUserWorkItem(static _ => Sounds.Get(""), null); // reads the list of all
        ThreadPool.UnsafeQueueUserWorkItem(static _ => Draw(), null);
    }

    private static void Draw()
    {
        new GlyphPainter().Paint(new Glyph('a', 20, outline: false), 1)?.Dispose();
        using SKSvg drawing = new();
        using SKBitmap pixels = new(8, 8);
        using SKCanvas canvas = new(pixels);
        canvas.DrawPicture(drawing.FromSvg(Small));
    }
}
