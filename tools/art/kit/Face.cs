using System.Text;

namespace Art;

/// <summary>
/// Flat shapes on one face of a solid: u runs right, v runs up, w and h are width and height, r rounds the corners, o is the
/// opacity. Lengths in cells; the face's light is applied to every colour.
/// </summary>
public sealed class Face(Func<Col, Col> tone, bool flip, string ids)
{
    private static readonly Col Sunlight = "#fff3c9";

    private readonly StringBuilder _shapes = new();
    private int _fades;
    private double _left = 1e9, _low = 1e9, _right = -1e9, _high = -1e9;

    /// <summary>
    /// The rectangle that the drawing covers, so that the picture has room for it; paths must stay inside their neighbours.
    /// </summary>
    public (double U, double V)[] Corners() =>
        _left > _right ? [] : [(_left, _low), (_right, _low), (_left, _high), (_right, _high)];

    public override string ToString() => _shapes.ToString();

    public Face Rect(double u, double v, double w, double h, Col c, double r = 0, double o = 1)
    {
        Cover(U(u, w), v, w, h);
        return Add($"""
            <rect x="{N(U(u, w))}" y="{N(v)}" width="{N(w)}" height="{N(h)}" rx="{N(r)}" fill="{tone(c)}"{Opacity(o)}/>
            """);
    }

    public Face Disc(double u, double v, double r, Col c, double o = 1)
    {
        Cover(U(u) - r, v - r, 2 * r, 2 * r);
        return Add($"""<circle cx="{N(U(u))}" cy="{N(v)}" r="{N(r)}" fill="{tone(c)}"{Opacity(o)}/>""");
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
        double start = U(from), end = U(to), width = Math.Abs(end - start);
        return Gradient("linear", $"x1=\"{N(start)}\" x2=\"{N(end)}\"", Pal.Plum, o, Math.Min(start, end), v, width, h);
    }

    /// <summary>A shade that rises from v and fades away after h.</summary>
    public Face Foot(double u, double v, double w, double h, double o = .16) => Gradient(
        "linear", $"x1=\"0\" x2=\"0\" y1=\"{N(v)}\" y2=\"{N(v + h)}\"", Pal.Plum, o, U(u, w), Math.Min(v, v + h), w, Math.Abs(h));

    /// <summary>Warm light that lies on a whole rectangle and is strongest at (x, y).</summary>
    public Face Light(double u, double v, double w, double h, double x, double y, double r, double o) =>
        Gradient("radial", $"cx=\"{N(U(x))}\" cy=\"{N(y)}\" r=\"{N(r)}\"", Sunlight, o, U(u, w), v, w, h);

    /// <summary>
    /// A small shape around its own origin, in hundredths of a cell, y up; on the right face it reads the same way round.
    /// </summary>
    public Face Shape(double u, double v, string d, Col c, double size = 1, string more = "") => Add($"""
        <path transform="translate({N(U(u))} {N(v)}) scale({Piece.N(size, 2)})" d="{d}" fill="{tone(c)}" {more}/>
        """);

    /// <summary>The same on a floor, a blanket or a lid: its foot points to the viewer, also where the piece is mirrored.</summary>
    public Face Lying(double u, double v, string d, Col c, double size = 1)
    {
        // Longer than wide, or what lies so flat would read as a blob.
        string across = Piece.N(size * .68, 2), along = Piece.N(size * -.92, 2);
        return Add($"""
            <path transform="matrix({across} -{across} {along} {along} {N(u)} {N(v)})" d="{d}" fill="{tone(c)}"/>
            """);
    }

    /// <summary>Path in hundredths of a cell, y up.</summary>
    public Face Path(string d, Col c, string more = "") => Add($"""<path d="{d}" fill="{tone(c)}" {more}/>""");

    public Face Line(string d, Col c, double w) => Add($"""
        <path d="{d}" fill="none" stroke="{tone(c)}" stroke-width="{N(w)}" stroke-linecap="round" stroke-linejoin="round"/>
        """);

    private static string N(double v) => Piece.N(v * 100);

    private static string Opacity(double o) => o < 1 ? $" opacity=\"{Piece.N(o, 2)}\"" : "";

    // On the right face u is given as y, which runs to the left.
    private double U(double u, double w = 0) => flip ? -u - w : u;

    private void Cover(double u, double v, double w, double h) =>
        (_left, _right, _low, _high) = (Math.Min(_left, u), Math.Max(_right, u + w), Math.Min(_low, v), Math.Max(_high, v + h));

    /// <summary>A rectangle with a colour that fades away.</summary>
    private Face Gradient(string kind, string course, Col c, double o, double left, double low, double w, double h)
    {
        string id = $"{ids}{++_fades}";
        return Add($"""
            <{kind}Gradient id="{id}" gradientUnits="userSpaceOnUse" {course}>
                <stop stop-color="{c}" stop-opacity="{Piece.N(o, 2)}"/>
                <stop offset="1" stop-color="{c}" stop-opacity="0"/></{kind}Gradient>
              <rect x="{N(left)}" y="{N(low)}" width="{N(w)}" height="{N(h)}" fill="url(#{id})"/>
            """);
    }

    private Face Add(string shape)
    {
        _shapes.Append(shape).Append('\n');
        return this;
    }
}
