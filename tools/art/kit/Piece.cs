using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Art;

/// <summary>
/// A drawing made of solids that stand on the cell grid: x runs to the lower right, y to the lower left, z up; 1 = one cell.
/// Draw from back to front. The origin of the written SVG is the middle of the covered cells on the floor.
/// </summary>
public sealed partial class Piece(string name, double w, double d)
{
    /// <summary>Pixels per cell: along x and y, up, and the true length.</summary>
    public const double HX = 48, HY = 24, HZ = 58, U = 67.9;

    public readonly string Name = name;
    public readonly double W = w, D = d;
    private readonly StringBuilder _ground = new(), _body = new();
    private readonly Dictionary<string, string> _defs = [];
    private int _faces;

    public static string N(double value, int digits = 1)
    {
        string text = Math.Round(value, digits).ToString(CultureInfo.InvariantCulture);
        if (text == "-0")
            return "0";

        return text.StartsWith("0.") ? text[1..] : text.StartsWith("-0.") ? "-" + text[2..] : text;
    }

    /// <summary>Where a point of space lies in the picture, which makes room for it.</summary>
    public (double X, double Y) At(double x, double y, double z = 0)
    {
        (double X, double Y) spot = Spot(x, y, z);
        Grow(spot.X, spot.Y);
        return spot;
    }

    public Piece Raw(string svg)
    {
        _body.Append(svg).Append('\n');
        return this;
    }

    /// <summary>A gradient or clip written by hand.</summary>
    public void Define(string id, string text) => _defs[id] = text;

    /// <summary>Contact shadow on the floor: three flat layers, pushed to the right.</summary>
    public Piece Shadow(double x0, double y0, double x1, double y1, double r = .25, double z = 0)
    {
        const double Aside = .1;
        foreach (var (wider, opacity) in new[] { (.18, .06), (.09, .07), (.0, .10) })
        {
            Plot layer = new(x0 - wider + Aside, y0 - wider, x1 + wider + Aside, y1 + wider, r + wider);
            _ground.Append($"<path fill=\"{Pal.Plum}\" opacity=\"{N(opacity, 2)}\" d=\"{Outline(layer, z)}\"/>\n");
        }

        return this;
    }

    /// <summary>Hand-drawn SVG placed at a point of space, in pixels.</summary>
    public Piece Sketch(double x, double y, double z, string svg, double halfWidth = 0, double up = 0)
    {
        (double X, double Y) foot = At(x, y, z);
        Grow(foot.X - halfWidth, foot.Y - up);
        Grow(foot.X + halfWidth, foot.Y);
        return Raw($"""<g transform="translate({N(foot.X)} {N(foot.Y)})">{svg}</g>""");
    }

    /// <summary>Flat drawing on a face; u runs right, v runs up, in cells.</summary>
    public Piece OnLeft(double y, Action<Face> draw) =>
        On((HX, HY, 0, -HZ), (u, v) => Spot(u, y, v), new Face(Pal.Left, flip: false, NextIds()), draw);

    public Piece OnRight(double x, Action<Face> draw) =>
        On((HX, -HY, 0, -HZ), (u, v) => Spot(x, -u, v), new Face(Pal.Right, flip: true, NextIds()), draw);

    public Piece OnTop(double z, Action<Face> draw) =>
        On((HX, HY, -HX, HY), (u, v) => Spot(u, v, z), new Face(Pal.Top, flip: false, NextIds()), draw);

    public string Svg(double pad = 4)
    {
        (double x, double y, double width, double height) = Frame(pad);
        return Svg(x, y, width, height);
    }

    private Piece On(
        (double A, double B, double C, double D) slant, Func<double, double, (double X, double Y)> spot, Face face, Action<Face> draw)
    {
        draw(face);
        foreach ((double u, double v) in face.Corners())
        {
            (double x, double y) = spot(u, v);
            Grow(x, y);
        }

        (double X, double Y) origin = spot(0, 0);
        return Raw($"""
            <g transform="matrix({slant.A / 100} {slant.B / 100} {slant.C / 100} {slant.D / 100} {N(origin.X)} {N(origin.Y)})">
            {face}</g>
            """);
    }

    private string NextIds() => $"s{++_faces}-";

    private (double X, double Y) Spot(double x, double y, double z) =>
        ((x - y - (W - D) / 2) * HX, (x + y - (W + D) / 2) * HY - z * HZ);

    private string Point(double x, double y, double z)
    {
        (double X, double Y) spot = At(x, y, z);
        return N(spot.X) + " " + N(spot.Y);
    }

    private string Svg(double x, double y, double width, double height)
    {
        string body = PointWrittenTwice().Replace(SvgText.Join(_body.ToString()), "$1");
        return SvgText.Join($"""
            <svg xmlns="http://www.w3.org/2000/svg"{(Seamless ? UiPiece.SeamlessMark : "")}
                viewBox="{x} {y} {width} {height}" width="{width}" height="{height}">
            <defs>{string.Join("\n", _defs.Values)}</defs>
            {_ground}{body}</svg>

            """);
    }

    [GeneratedRegex(@"(?<=[ CLM])(-?[\d.]+ -?[\d.]+)L\1(?=[CLZ])")]
    private static partial Regex PointWrittenTwice();
}
