using System.Globalization;
using System.Text;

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
    private double _minX = 1e9, _minY = 1e9, _maxX = -1e9, _maxY = -1e9;
    private int _measured;

    /// <summary>Its neighbours continue it, so its frame is exact and cuts what runs over.</summary>
    public bool Seamless { get; init; }

    public (double X, double Y) At(double x, double y, double z = 0)
    {
        var p = Spot(x, y, z);
        Grow(p.X, p.Y);
        return p;
    }

    /// <summary>Where a point of space lies in the picture, without making room for it.</summary>
    private (double X, double Y) Spot(double x, double y, double z) => ((x - y - (W - D) / 2) * HX, (x + y - (W + D) / 2) * HY - z * HZ);

    /// <summary>Reserves room for a flat drawing.</summary>
    public Piece Stand(double x0, double y0, double x1, double y1, double z)
    {
        At(x0, y0);
        At(x1, y1);
        At(x0, y1);
        At(x1, y0);
        At(x0, y0, z);
        At(x1, y1, z);
        At(x0, y1, z);
        return this;
    }

    public void Grow(double x, double y) => (_minX, _maxX, _minY, _maxY) = (Math.Min(_minX, x), Math.Max(_maxX, x), Math.Min(_minY, y), Math.Max(_maxY, y));

    public static string N(double v, int digits = 1)
    {
        var s = Math.Round(v, digits).ToString(CultureInfo.InvariantCulture);
        return s == "-0" ? "0" : s.StartsWith("0.") ? s[1..] : s.StartsWith("-0.") ? "-" + s[2..] : s;
    }

    private string Pt(double x, double y, double z)
    {
        var p = At(x, y, z);
        return N(p.X) + " " + N(p.Y);
    }

    public Piece Raw(string svg)
    {
        _body.Append(svg).Append('\n');
        return this;
    }

    private string Def(string key, string prefix, Func<string, string> make)
    {
        if (!_defs.TryGetValue(key, out var v))
            _defs[key] = v = make(prefix + (_defs.Count + 1));
        return v[(v.IndexOf("id=\"") + 4)..v.IndexOf('"', v.IndexOf("id=\"") + 4)];
    }

    /// <summary>A gradient or clip written by hand.</summary>
    public void Define(string id, string text) => _defs[id] = text;

    private string Ramp(double x0, double x1, params (double x, Col c)[] stops)
    {
        if (x1 - x0 < .1)
            x1 = x0 + .1;
        // a stop that changes nothing is left out
        var keep = stops.Where((t, i) => i == 0 || i == stops.Length - 1 || !(Near(t, stops[i - 1]) || t.c == stops[i - 1].c && t.c == stops[i + 1].c)).ToArray();
        static bool Near((double x, Col c) a, (double x, Col c) b) => Math.Abs(a.x - b.x) < .3 && a.c == b.c;
        var s = string.Concat(keep.Select(t => $"<stop offset=\"{N(Math.Clamp((t.x - x0) / (x1 - x0), 0, 1), 3)}\" stop-color=\"{t.c}\"/>"));
        return "url(#" + Def($"{N(x0)},{N(x1)}{s}", "g", id => $"<linearGradient id=\"{id}\" gradientUnits=\"userSpaceOnUse\" x1=\"{N(x0)}\" x2=\"{N(x1)}\">{s}</linearGradient>") + ")";
    }

    /// <summary>Contact shadow on the floor: three flat layers, pushed to the right.</summary>
    public Piece Shadow(double x0, double y0, double x1, double y1, double r = .25, double z = 0)
    {
        foreach (var (g, o) in new[] { (.18, .06), (.09, .07), (.0, .10) })
            _ground.Append($"<path fill=\"{Pal.Plum}\" opacity=\"{N(o, 2)}\" d=\"{Outline(x0 - g + .1, y0 - g, x1 + g + .1, y1 + g, r + g, z)}\"/>\n");
        return this;
    }

    /// <summary>The whole drawing of another piece, moved or mirrored.</summary>
    public Piece Take(Piece other, string transform)
    {
        // Two pieces may use the same ids for different things.
        string own = $"t{++_faces}-";
        string Renamed(string svg) => System.Text.RegularExpressions.Regex.Replace(svg, "(id=\"|url\\(#|href=\"#)(?=[a-z][\\w-]*[\")])", "$1" + own);
        foreach (var d in other._defs)
            _defs[own + d.Key] = Renamed(d.Value);
        _ground.Append($"<g transform=\"{transform}\">{other._ground}</g>");
        return Raw($"<g transform=\"{transform}\">\n{Renamed(other._body.ToString())}</g>");
    }

    /// <summary>Another piece's solids, cut by a clip that this piece defines.</summary>
    public Piece TakeClipped(Piece other, string clip)
    {
        foreach (var d in other._defs)
            _defs[d.Key] = d.Value;
        return Raw($"<g clip-path=\"url(#{clip})\">\n{other._body}</g>");
    }

    /// <summary>Hand-drawn SVG placed at a point of space, in pixels.</summary>
    public Piece Sketch(double x, double y, double z, string svg, double halfWidth = 0, double up = 0)
    {
        var p = At(x, y, z);
        Grow(p.X - halfWidth, p.Y - up);
        Grow(p.X + halfWidth, p.Y);
        return Raw($"<g transform=\"translate({N(p.X)} {N(p.Y)})\">{svg}</g>");
    }

    /// <summary>The part of this piece that stands before a person inside it (bath, box, pool): all that lies below the front edge of the opening.</summary>
    public Piece FrontPart(string name, double x0, double y0, double x1, double y1, double z, double r)
    {
        var p = new Piece(name, W, D);
        foreach (var d in _defs)
            p._defs[d.Key] = d.Value;
        (p._minX, p._minY, p._maxX, p._maxY) = (_minX, _minY, _maxX, _maxY);
        double yl = At(x0 + r - r * Q, y1 - r + r * Q, z).Y, yr = At(x1 - r + r * Q, y0 + r - r * Q, z).Y;
        p._body.Append($"<clipPath id=\"front\"><path d=\"M{Front(x0, y0, x1, y1, r, z)}L999 {N(yr)}V999H-999V{N(yl)}Z\"/></clipPath><g clip-path=\"url(#front)\">\n{_body}</g>\n");
        return p;
    }

    /// <summary>Flat drawing on a face; u runs right, v runs up, in cells.</summary>
    public Piece OnLeft(double y, Action<Face> draw) => On($"{HX / 100} {HY / 100} 0 {-HZ / 100}", (u, v) => Spot(u, y, v), Pal.Left, draw);

    public Piece OnRight(double x, Action<Face> draw) => On($"{HX / 100} {-HY / 100} 0 {-HZ / 100}", (u, v) => Spot(x, -u, v), Pal.Right, draw, true);

    public Piece OnTop(double z, Action<Face> draw) => On($"{HX / 100} {HY / 100} {-HX / 100} {HY / 100}", (u, v) => Spot(u, v, z), Pal.Top, draw);

    private Piece On(string m, Func<double, double, (double X, double Y)> place, Func<Col, Col> tone, Action<Face> draw, bool flip = false)
    {
        var f = new Face(tone, flip, $"s{++_faces}-");
        draw(f);
        var o = place(0, 0);
        foreach (var (u, v) in f.Corners())
        {
            var p = place(u, v);
            Grow(p.X, p.Y);
        }
        return Raw($"<g transform=\"matrix({m} {N(o.X)} {N(o.Y)})\">\n{f}</g>");
    }

    public string Svg(double pad = 4)
    {
        var (x, y, w, h) = Frame(pad);
        return Svg(x, y, w, h);
    }

    private string Svg(double x, double y, double w, double h)
    {
        var text = System.Text.RegularExpressions.Regex.Replace(_body.ToString(), @"(?<=[ CLM])(-?[\d.]+ -?[\d.]+)L\1(?=[CLZ])", "$1");
        return $"<svg xmlns=\"http://www.w3.org/2000/svg\"{(Seamless ? UiPiece.SeamlessMark : "")} viewBox=\"{x} {y} {w} {h}\" width=\"{w}\" height=\"{h}\">\n<defs>{string.Join("\n", _defs.Values)}</defs>\n{_ground}{text}</svg>\n";
    }

    /// <summary>The box of the written picture in pixels, seen from its origin.</summary>
    public (double X, double Y, double Width, double Height) Frame(double pad = 4)
    {
        if (!Seamless)
            Measure();
        double x = Math.Floor(_minX - pad), y = Math.Floor(_minY - pad);
        return (x, y, Math.Ceiling(_maxX + pad) - x, Math.Ceiling(_maxY + pad) - y);
    }

    /// <summary>Makes room for all that is really drawn: round rims, thick bars and free paths reach further than the points they are made of.</summary>
    private void Measure()
    {
        const double Around = 150;
        int drawn = _body.Length + _ground.Length;
        if (_measured == drawn || _minX > _maxX)
            return;

        _measured = drawn;
        double x = Math.Floor(_minX - Around), y = Math.Floor(_minY - Around);
        var covered = Coverage.Bounds(Svg(x, y, Math.Ceiling(_maxX + Around) - x, Math.Ceiling(_maxY + Around) - y));
        if (covered.IsEmpty)
            return;

        Grow(x + covered.Left, y + covered.Top);
        Grow(x + covered.Right, y + covered.Bottom);
    }
}
