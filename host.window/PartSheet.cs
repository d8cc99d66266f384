using System.Globalization;
using System.Xml.Linq;
using SkiaSharp;
using Svg.Skia;

namespace Leaflock.Host.Window;

/// <summary>
/// A sheet of symbols whose colours are classes: one drawing serves every skin, hair and cloth.
/// Draws them into bitmaps for the renderer to keep. Any thread may ask.
/// </summary>
public sealed class PartSheet
{
    private const string Svg = "http://www.w3.org/2000/svg";
    private const float Line = 1.3f;

    private static readonly SKColor Milk = SKColor.Parse("#fffaf0"), Plum = SKColor.Parse("#6a3f7a"), Blue = SKColor.Parse("#3d5a9c"), Flush = SKColor.Parse("#cd6164");

    /// <summary>Colours of things held in the hand, and those a person wears when nothing else is said.</summary>
    private static readonly (string Name, string Colour)[] Usual =
    [
        ("skin", "#f6c39c"), ("hair", "#553042"), ("cloth", "#35a7b5"), ("trim", "#f7b845"), ("iris", "#c98b3f"), ("blush", "#ee6c5d"), ("milk", "#fffaf0"),
        ("cream", "#fff3dc"), ("sand", "#f0d3a4"), ("honey", "#f7b845"), ("apricot", "#f79a5b"), ("coral", "#ee6c5d"), ("berry", "#d9527a"), ("lilac", "#a78bd4"),
        ("sky", "#7cc6e8"), ("lagoon", "#35a7b5"), ("mint", "#8fd6b4"), ("leaf", "#6fb554"), ("wood", "#d69a5e"), ("bark", "#9c6341"), ("stone", "#b9bccb"), ("slate", "#6b7391"),
    ];

    private readonly Dictionary<string, Symbol> _symbols = [];

    /// <param name="svg">The sheet's text, with one "symbol" element for each part.</param>
    public PartSheet(string svg)
    {
        foreach (XElement symbol in XDocument.Parse(svg).Descendants(XName.Get("symbol", Svg)))
        {
            float[] box = [.. ((string)symbol.Attribute("viewBox")!).Split(' ').Select(side => float.Parse(side, CultureInfo.InvariantCulture))];
            string inner = string.Concat(symbol.Nodes()).Replace($" xmlns=\"{Svg}\"", "");
            _symbols.Add((string)symbol.Attribute("id")!, new Symbol(inner, SKRect.Create(box[0], box[1], box[2], box[3])));
        }
    }

    public IReadOnlyCollection<string> Names => _symbols.Keys;

    /// <summary>What a symbol is drawn with, as text; its colours are classes of <see cref="Style"/>.</summary>
    public string Inner(string symbol) => _symbols[symbol].Inner;

    /// <param name="inner">What it is for. Each rule that nothing in there needs takes longer than drawing it.</param>
    public static string Style(RigColours colours, bool outline, string? inner = null) =>
        string.Concat(outline ? OutlineRules(colours, inner) : FillRules(colours, inner));

    /// <summary>One part as a premultiplied bitmap, cut to what is drawn.</summary>
    /// <param name="scale">Pixels for one unit of the drawing.</param>
    /// <param name="outline">Instead of the part, the same part grown by a line of its own dark tone, to lie below it.</param>
    /// <param name="pivot">The pixel (from the bitmap's upper left) where the symbol's origin is.</param>
    /// <returns>None when the sheet lacks the symbol.</returns>
    public SKBitmap? Draw(string symbol, RigColours colours, float scale, bool outline, out SKPoint pivot)
    {
        pivot = default;
        if (!_symbols.TryGetValue(symbol, out Symbol? found))
            return null;

        using SKSvg drawing = new();
        string style = Style(colours, outline, found.Inner);
        SKRect box = found.Box;
        box.Inflate(2, 2);
        SKPicture picture = drawing.FromSvg(string.Create(CultureInfo.InvariantCulture,
            $"<svg xmlns=\"{Svg}\" viewBox=\"{box.Left} {box.Top} {box.Width} {box.Height}\" width=\"{box.Width}\" height=\"{box.Height}\"><style>{style}</style>{found.Inner}</svg>"))!;

        using SKBitmap whole = new((int)MathF.Ceiling(box.Width * scale), (int)MathF.Ceiling(box.Height * scale), SKColorType.Rgba8888, SKAlphaType.Premul);
        using (SKCanvas canvas = new(whole))
        {
            canvas.Clear(SKColors.Transparent);
            canvas.Scale(scale);
            canvas.DrawPicture(picture);
        }

        SKRectI used = Used(whole);
        pivot = new SKPoint((-box.Left * scale) - used.Left, (-box.Top * scale) - used.Top);
        SKBitmap cut = new(used.Width, used.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using (SKCanvas canvas = new(cut))
        {
            canvas.Clear(SKColors.Transparent);
            canvas.DrawBitmap(whole, -used.Left, -used.Top, SKSamplingOptions.Default);
        }

        return cut;
    }

    /// <summary>The drawn part with one empty pixel around it, so that a smoothed edge isn't cut.</summary>
    private static SKRectI Used(SKBitmap bitmap)
    {
        ReadOnlySpan<byte> pixels = bitmap.GetPixelSpan();
        int left = bitmap.Width, top = bitmap.Height, right = 0, bottom = 0;
        for (int y = 0; y < bitmap.Height; y++)
        {
            for (int x = 0; x < bitmap.Width; x++)
            {
                if (pixels[(y * bitmap.RowBytes) + (x * 4) + 3] == 0)
                    continue;

                (left, top, right, bottom) = (Math.Min(left, x), Math.Min(top, y), Math.Max(right, x + 1), Math.Max(bottom, y + 1));
            }
        }

        return right == 0 ? new SKRectI(0, 0, 1, 1) : new SKRectI(left - 1, top - 1, right + 1, bottom + 1);
    }

    private static bool IsUsed(string name, string? inner) => inner?.Contains(name, StringComparison.Ordinal) != false;

    private static IEnumerable<(string Name, SKColor Colour)> ColoursOf(RigColours colours, string? inner) =>
        Usual.Where(colour => colours[colour.Name] == null).Select(static colour => KeyValuePair.Create(colour.Name, colour.Colour)).Concat(colours.All)
            .Where(colour => IsUsed(colour.Key, inner)).Select(static colour => (colour.Key, SKColor.Parse(colour.Value)));

    private static IEnumerable<string> FillRules(RigColours colours, string? inner)
    {
        if (IsUsed("ink", inner))
            yield return ".ink{fill:#4a3358}";
        if (IsUsed("pen", inner))
            yield return ".pen{fill:none;stroke:#fffaf0;stroke-width:7;stroke-linecap:round;stroke-linejoin:round}";
        if (IsUsed("line", inner))
            yield return ".line{fill:none;stroke:#4a3358;stroke-width:3.4;stroke-linecap:round;stroke-linejoin:round}";
        if (IsUsed("brow", inner))
            yield return $".brow{{fill:none;stroke:{Hex(Mix(SKColor.Parse(colours["hair"] ?? "#553042"), Plum, .3f))};stroke-width:3.6;stroke-linecap:round}}";
        foreach ((string name, SKColor colour) in ColoursOf(colours, inner))
            yield return $".{name}{{fill:{Hex(colour)}}}.{name}-lit{{fill:{Hex(Mix(colour, Milk, .38f))}}}.{name}-shade{{fill:{Hex(Shade(name, colour, .26f))}}}";
    }

    private static IEnumerable<string> OutlineRules(RigColours colours, string? inner)
    {
        foreach ((string name, SKColor colour) in ColoursOf(colours, inner))
        {
            string dark = Hex(Shade(name, colour, .46f));
            yield return string.Create(CultureInfo.InvariantCulture,
                $".{name},.{name}-lit,.{name}-shade{{fill:{dark};stroke:{dark};stroke-width:{Line * 2};stroke-linejoin:round;opacity:1}}");
        }
    }

    /// <summary>Shade leans to plum for warm colours, to a blue dusk for green and blue ones, to a blush for skin; never to grey.</summary>
    private static SKColor Shade(string name, SKColor colour, float share)
    {
        SKColor dusk = colour.Red >= Math.Max(colour.Green, colour.Blue) - 12 ? Plum : Blue;
        return Mix(colour, name == "skin" ? Flush : dusk, share);
    }

    private static SKColor Mix(SKColor one, SKColor other, float share) => new(
        (byte)MathF.Round(one.Red + ((other.Red - one.Red) * share)),
        (byte)MathF.Round(one.Green + ((other.Green - one.Green) * share)),
        (byte)MathF.Round(one.Blue + ((other.Blue - one.Blue) * share)));

    private static string Hex(SKColor colour) => $"#{colour.Red:x2}{colour.Green:x2}{colour.Blue:x2}";

    private sealed record Symbol(string Inner, SKRect Box);
}
