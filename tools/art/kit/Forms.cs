using static Art.Pal;

namespace Art;

/// <summary>Small things that many recipes share. Shapes are paths around their own middle in hundredths of a cell, y up.</summary>
public static class Forms
{
    public const string Heart = "M0 -16L-14 -1Q-24 11-12 18Q-4 21 0 12Q4 21 12 18Q24 11 14 -1Z";
    public const string Star = "M0 27L8 10L27 8L13-5L17-24L0-15L-17-24L-13-5L-27 8L-8 10Z";
    public const string Cloud = "M-26-9H24Q34-7 31 3Q28 10 20 9Q15 21 3 18Q-6 16-9 8Q-21 12-27 4Q-34-7-26-9Z";
    public const string Moon = "M8 20Q-20 18-20-4T10-22Q-4-14-4 0T8 20Z";
    public const string Drop = "M0 16Q-11 1-11-5A11 11 0 0 0 11-5Q11 1 0 16Z";

    /// <summary>A path in hundredths of a cell, as faces want it; what stands in braces is given in cells.</summary>
    public static string Cells(FormattableString path) =>
        string.Format(path.Format, [.. path.GetArguments().Select(cells => Piece.N(Convert.ToDouble(cells) * 100))]);

    /// <summary>A part that is drawn over (or, as "front", before somebody in) its piece: the same cells, so the same origin.</summary>
    public static Piece Part(this Piece of, string part) => new($"{of.Name}-{part}", of.W, of.D);

    /// <summary>The same drawing for the left-hand wall.</summary>
    public static Piece ForLeftWall(this Piece piece, string name)
    {
        var mirrored = new Piece(name, piece.D, piece.W);
        var (x, y, width, height) = piece.Frame(0);
        mirrored.Grow(-x, y);
        mirrored.Grow(-x - width, y + height);
        return mirrored.Take(piece, "scale(-1 1)");
    }

    public static Piece Legs(this Piece p, double height, Col wood, double inset = .2, double r = .09)
    {
        foreach (var (x, y) in new[] { (inset, inset), (p.W - inset, inset), (inset, p.D - inset), (p.W - inset, p.D - inset) })
            p.Turned(x, y, wood, false, (0, r * .75), (height, r));
        return p;
    }

    /// <summary>A door in the front of a piece one cell deep, on its way open.</summary>
    /// <param name="hinge">Along the front; the door's other edge lies at <paramref name="end"/> when it is closed.</param>
    public static Piece Ajar(this Piece p, double hinge, double end, double from, double to, double degrees, Col c)
    {
        const double Front = .98, Thick = .07;
        double angle = degrees * Math.PI / 180, x = hinge + (end - hinge) * Math.Cos(angle), y = Front + Math.Abs(end - hinge) * Math.Sin(angle);
        double side = end > hinge ? Thick : -Thick;
        p.Flat(end > hinge ? Left(c) : Left(c).Mix(Milk, .12), (hinge, Front, from), (x, y, from), (x, y, to), (hinge, Front, to));
        p.Flat(Glint(c), (hinge, Front, to), (x, y, to), (x - side, y, to + .03), (hinge, Front - Thick, to + .03));
        return p.Bar((x - (x - hinge) * .12, y - (y - Front) * .12 + .04, (from + to) / 2 - .2), (x - (x - hinge) * .12, y - (y - Front) * .12 + .04, (from + to) / 2 + .2), .035, Honey);
    }

    public static Face Books(this Face f, double u, double v, double width, double height, int seed)
    {
        Col[] colours = [Coral, Honey, Lagoon, Lilac, Leaf, Berry, Sky, Apricot];
        double end = u + width;
        for (int i = 0; ; i++)
        {
            double w = .15 + (i * 7 + seed * 3) % 4 * .025, h = height * (.72 + (i * 5 + seed) % 4 * .08);
            if (u + w > end)
                return f;

            f.Rect(u, v, w, h, colours[(i * 3 + seed * 2) % 8], .03);
            f.Rect(u + .03, v + h - .16, w - .06, .05, Cream, .02, .8);
            u += w + .015;
        }
    }

    /// <summary>A bent tap for sinks and baths.</summary>
    public static Piece Tap(this Piece p, double x, double y, double z, Col c) => p.Sketch(x, y, z, $"""
        <ellipse rx="9" ry="4.5" fill="{Deep(c)}" opacity=".5" cx="2" cy="1"/>
          <ellipse rx="8" ry="4" fill="{c}"/>
        <path d="M0 0V-24Q0-36-11-36T-22-27V-21" fill="none" stroke="{Deep(c)}" stroke-width="8" stroke-linecap="round"/>
        <path d="M-1 0V-24Q-1-35-11-35T-21-27V-22" fill="none" stroke="{Glint(c)}" stroke-width="3.5" stroke-linecap="round"/>
        """, 27, 42);

    public static Piece Steam(this Piece p, double x, double y, double z) => p.Sketch(x, y, z, $"""
        <g fill="none" stroke="{Milk}" stroke-linecap="round" opacity=".85">
          <path d="M-9-4Q-16-14-8-22T-10-40" stroke-width="6"/>
          <path d="M4-8Q-3-18 5-28T3-50" stroke-width="7"/>
          <path d="M16-3Q11-12 18-20T17-34" stroke-width="5"/></g>
        """, 22, 54);

    public static string Blade(double angle, double length, double wide, Col c)
    {
        string N(double v) => Piece.N(v);
        return $"""
            <g transform="rotate({N(angle)})">
              <path d="M0 0C{N(-wide)} {N(-length * .35)} {N(-wide * .8)} {N(-length * .8)} 0 {N(-length)}
                  C{N(wide * .8)} {N(-length * .8)} {N(wide)} {N(-length * .35)} 0 0Z" fill="{c}"/>
            <path d="M0 0C{N(wide)} {N(-length * .35)} {N(wide * .8)} {N(-length * .8)} 0 {N(-length)}Z" fill="{Dusk(c)}"
                opacity=".16"/>
              <path d="M0-6V{N(-length * .82)}" stroke="{Glint(c)}" stroke-width="1.4" stroke-linecap="round" opacity=".5"/></g>
            """;
    }
}
