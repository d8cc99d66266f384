using System.Text;

namespace Art;

/// <summary>Flat shapes on one face of a solid. Lengths in cells; the face's light is applied to every colour.</summary>
public sealed class Face(Func<Col, Col> tone, bool flip, string ids)
{
    private readonly StringBuilder _sb = new();
    private int _fades;
    private double _left = 1e9, _low = 1e9, _right = -1e9, _high = -1e9;

    /// <summary>The rectangle that the drawing covers, so that the picture has room for it; paths must stay inside their neighbours.</summary>
    public (double U, double V)[] Corners() => _left > _right ? [] : [(_left, _low), (_right, _low), (_left, _high), (_right, _high)];

    private void Cover(double u, double v, double w, double h) => (_left, _right, _low, _high) = (Math.Min(_left, u), Math.Max(_right, u + w), Math.Min(_low, v), Math.Max(_high, v + h));

    private static string N(double v) => Piece.N(v * 100);

    // On the right face u is given as y, which runs to the left.
    private double U(double u, double w = 0) => flip ? -u - w : u;

    public Face Rect(double u, double v, double w, double h, Col c, double r = 0, double o = 1)
    {
        Cover(U(u, w), v, w, h);
        _sb.Append($"<rect x=\"{N(U(u, w))}\" y=\"{N(v)}\" width=\"{N(w)}\" height=\"{N(h)}\" rx=\"{N(r)}\" fill=\"{tone(c)}\"{(o < 1 ? $" opacity=\"{Piece.N(o, 2)}\"" : "")}/>\n");
        return this;
    }

    public Face Disc(double u, double v, double r, Col c, double o = 1)
    {
        Cover(U(u) - r, v - r, 2 * r, 2 * r);
        _sb.Append($"<circle cx=\"{N(U(u))}\" cy=\"{N(v)}\" r=\"{N(r)}\" fill=\"{tone(c)}\"{(o < 1 ? $" opacity=\"{Piece.N(o, 2)}\"" : "")}/>\n");
        return this;
    }

    /// <summary>Raised door or drawer front: dark gap below, lit upper edge.</summary>
    public Face Panel(double u, double v, double w, double h, Col c, double r = .08)
    {
        Rect(u - .02, v - .045, w + .04, h + .05, Pal.Deep(c), r + .02);
        Rect(u, v, w, h, Pal.Glint(c), r);
        return Rect(u, v, w, h - .035, c, r);
    }

    /// <summary>Sunken field (glass, niche, screen).</summary>
    public Face Sunk(double u, double v, double w, double h, Col c, double r = .08)
    {
        Rect(u, v, w, h, Pal.Deep(c), r);
        return Rect(u + .03, v, w - .03, h - .05, c, r);
    }

    public Face Knob(double u, double v, Col c, double r = .07)
    {
        Disc(u + .02, v - .04, r, Pal.Plum, .35);
        Disc(u, v, r, c);
        return Disc(u - r * .25, v + r * .3, r * .4, Pal.Milk, .8);
    }

    public Face Handle(double u, double v, double w, double h, Col c)
    {
        double r = Math.Min(w, h) / 2;
        Rect(u + .03, v - .05, w, h, Pal.Plum, r, .3);
        Rect(u, v, w, h, c, r);
        return Rect(u + r * .4, v + h - r * 1.1, Math.Max(w - r * .8, .02), r * .5, Pal.Milk, r * .3, .7);
    }

    /// <summary>A shade that fades away along u (from = the dark end).</summary>
    public Face Fade(double from, double to, double v, double h, double o = .16)
    {
        double a = U(from), b = U(to);
        var id = $"{ids}{++_fades}";
        _sb.Append($"<linearGradient id=\"{id}\" gradientUnits=\"userSpaceOnUse\" x1=\"{N(a)}\" x2=\"{N(b)}\"><stop stop-color=\"{Pal.Plum}\" stop-opacity=\"{Piece.N(o, 2)}\"/><stop offset=\"1\" stop-color=\"{Pal.Plum}\" stop-opacity=\"0\"/></linearGradient><rect x=\"{N(Math.Min(a, b))}\" y=\"{N(v)}\" width=\"{N(Math.Abs(b - a))}\" height=\"{N(h)}\" fill=\"url(#{id})\"/>\n");
        return this;
    }

    /// <summary>A shade that rises from v and fades away after h.</summary>
    public Face Foot(double u, double v, double w, double h, double o = .16)
    {
        var id = $"{ids}{++_fades}";
        _sb.Append($"<linearGradient id=\"{id}\" gradientUnits=\"userSpaceOnUse\" x1=\"0\" x2=\"0\" y1=\"{N(v)}\" y2=\"{N(v + h)}\"><stop stop-color=\"{Pal.Plum}\" stop-opacity=\"{Piece.N(o, 2)}\"/><stop offset=\"1\" stop-color=\"{Pal.Plum}\" stop-opacity=\"0\"/></linearGradient><rect x=\"{N(U(u, w))}\" y=\"{N(Math.Min(v, v + h))}\" width=\"{N(w)}\" height=\"{N(Math.Abs(h))}\" fill=\"url(#{id})\"/>\n");
        return this;
    }

    /// <summary>Warm light that lies on a whole rectangle and is strongest at (x, y).</summary>
    public Face Light(double u, double v, double w, double h, double x, double y, double r, double o)
    {
        var id = $"{ids}{++_fades}";
        _sb.Append($"<radialGradient id=\"{id}\" gradientUnits=\"userSpaceOnUse\" cx=\"{N(U(x))}\" cy=\"{N(y)}\" r=\"{N(r)}\"><stop stop-color=\"#fff3c9\" stop-opacity=\"{Piece.N(o, 2)}\"/><stop offset=\"1\" stop-color=\"#fff3c9\" stop-opacity=\"0\"/></radialGradient><rect x=\"{N(U(u, w))}\" y=\"{N(v)}\" width=\"{N(w)}\" height=\"{N(h)}\" fill=\"url(#{id})\"/>\n");
        return this;
    }

    /// <summary>A small shape around its own origin, in hundredths of a cell, y up; on the right face it reads the same way round.</summary>
    public Face Shape(double u, double v, string d, Col c, double size = 1, string more = "")
    {
        _sb.Append($"<path transform=\"translate({N(U(u))} {N(v)}) scale({Piece.N(size, 2)})\" d=\"{d}\" fill=\"{tone(c)}\" {more}/>\n");
        return this;
    }

    /// <summary>Path in hundredths of a cell, y up.</summary>
    public Face Path(string d, Col c, string more = "")
    {
        _sb.Append($"<path d=\"{d}\" fill=\"{tone(c)}\" {more}/>\n");
        return this;
    }

    public Face Line(string d, Col c, double w)
    {
        _sb.Append($"<path d=\"{d}\" fill=\"none\" stroke=\"{tone(c)}\" stroke-width=\"{N(w)}\" stroke-linecap=\"round\" stroke-linejoin=\"round\"/>\n");
        return this;
    }

    public override string ToString() => _sb.ToString();
}
