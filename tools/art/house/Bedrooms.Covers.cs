/*
 * Draws furniture hidden under cloth, without using the drawings of that furniture. Sheet does the
 * common work: it makes the piece with its legs, computes points along the two visible sides, cuts
 * a box to a wavy lower edge through a clip path and paints folds at those points. CoverBed and
 * CoverNightstand then add the bulges and a heart. These come after the clipped group is closed,
 * so they may rise above the sheet.
 */
using static Art.Pal;

namespace Art;

/// <summary>Dust sheets over furniture that nobody has used yet.</summary>
public static partial class Bedrooms
{
    /// <summary>How high the sheet ends, so that the feet of the furniture show.</summary>
    private const double Hem = .24;
    /// <summary>
    /// Rounds the box and also keeps the first and last fold of a side this far from its ends, so
    /// the folds begin where the side is straight.
    /// </summary>
    private const double Corner = .3;
    /// <summary>
    /// Makes a gradient run from the bottom to the top, so shade and gleam are strongest at the
    /// foot and vanish upwards.
    /// </summary>
    private const string Up = "x2=\"0\" y1=\"1\"";
    private static readonly Col Cloth = Cream.Mix(Stone, .22);

    private static IEnumerable<Piece> Covers() => [CoverBed("cover-big-bed", 4, 5, 1.5), CoverBed("cover-cot", 2, 3, 1.7), CoverNightstand()];

    /// <summary>One sees the pillows under it.</summary>
    private static Piece CoverBed(string name, double w, double d, double h)
    {
        Piece p = Sheet(name, w, d, h);
        int pillows = w > 3 ? 2 : 1;
        // For a width of 4 the pillows span .28 to 1.72 and 2.28 to 3.72; for 2 there is only the
        // first. They start .12 inside the sheet, so no seam shows.
        for (int i = 0; i < pillows; i++)
            p.Box(w * (i + .14) / pillows, d * .1, h - .12, w * (i + .86) / pillows, d * .34, h + .24, Cloth, .3, .28, 4);
        return p.OnTop(h, f => f.Lying(w * .5, d * .66, Forms.Heart, Coral.Mix(Cream, .35), w > 3 ? 2.6 : 1.7));
    }

    /// <summary>One sees the lamp under it.</summary>
    private static Piece CoverNightstand()
    {
        Piece p = Sheet("cover-nightstand", 1, 1, 1.3);
        p.Define("side", Fading("side", "x1=\"1\" x2=\"0\"", Stone.Mix(Plum, .35), .6));
        return p
            .Sketch(.45, .45, 1.3, $"""
                <path d="M-25 5C-18 0-19-8-24-14Q-25-17-23-20L-14-41Q0-49 14-41L23-20Q25-17 24-14C19-8 18 0 25 5Q0 18-25 5Z" fill="{Top(Cloth)}"/>
                  <path d="M14-41L23-20Q25-17 24-14C19-8 18 0 25 5C16 2 12-6 11-14Q9-27 4-37Z" fill="url(#side)"/>
                  <ellipse cy="-41" rx="13.500" ry="4.500" fill="{Cloth.Mix(Milk, .6)}"/>
                """, 30, 44)
            .Sketch(.9, .9, .72, $"""<path transform="scale(.9 -.9)" d="{Forms.Heart}" fill="{Coral.Mix(Cream, .45)}"/>""");
    }

    /// <summary>The cloth falls down to a wavy hem; its folds begin where that is highest.</summary>
    private static Piece Sheet(string name, double w, double d, double h)
    {
        var p = new Piece(name, w, d).Shadow(0, 0, w, d).Legs(Hem + .2, Bark, .2, .1);
        (double X, double Y)[] folds =
        [
            (-.1, d), .. Between(w).Select(x => (x, d)), .. Between(d).Reverse().Select(y => (w, y)), (w, -.1),
        ];
        string At(double x, double y, double z)
        {
            (double left, double top) = p.At(x, y, z);
            return $"{Piece.N(left)} {Piece.N(top)}";
        }

        string hem = "M" + At(-.1, d, h) + "L" + At(folds[0].X, folds[0].Y, Hem);
        // Neighbouring points are paired, and each pair gets one arc. The ends lie at .24 and the
        // control point at -.02, so the cloth hangs to .11 halfway.
        foreach (var (from, to) in folds.Zip(folds.Skip(1)))
            hem += "Q" + At((from.X + to.X) / 2, (from.Y + to.Y) / 2, Hem - .26) + " " + At(to.X, to.Y, Hem);
        p.Define("hem", $"""<clipPath id="hem"><path d="{hem}L{At(w, -.1, h)}L{At(0, 0, h)}Z"/></clipPath>""");
        p.Define("shade", Fading("shade", Up, Stone.Mix(Plum, .35), .5));
        p.Define("gleam", Fading("gleam", Up, Milk, .5));

        // The group opened here is closed by the last Raw. What lies between is cut at the hem.
        p.Raw("<g clip-path=\"url(#hem)\">").Box(0, 0, 0, w, d, h, Cloth, Corner, .24, 4);
        foreach (var (i, (x, y)) in folds[2..^2].Index())
        {
            // The factor cycles through .62, .83, .76 and .69, so neighbouring folds differ in
            // height.
            double up = h * (.62 + i * 3 % 4 * .07);
            (double X, double Y) along = y == d ? (1, 0) : (0, -1);
            // Feet lie on the floor, below the hem, and the clip cuts them off.
            string Foot(double aside) => At(x + aside * along.X, y + aside * along.Y, 0);
            string Fold(double from, double to) => $"M{Foot(from)}Q{At(x, y, up * .5)} {At(x, y, up)}Q{At(x, y, up * .5)} {Foot(to)}Z";
            p.Raw($"""<path fill="url(#shade)" d="{Fold(-.1, .06)}"/><path fill="url(#gleam)" d="{Fold(.06, .19)}"/>""");
        }

        return p.Raw("</g>");
    }

    /// <summary>Where the folds of a side lie, from one round corner to the other.</summary>
    private static IEnumerable<double> Between(double length)
    {
        // A length of 2 gives 1.4 / .55, rounded to 3 waves and 4 points. Lengths under about .88
        // would give no waves and a division of zero by zero.
        int waves = (int)Math.Round((length - 2 * Corner) / .55);
        return Enumerable.Range(0, waves + 1).Select(i => Corner + i * (length - 2 * Corner) / waves);
    }

    private static string Fading(string id, string course, Col c, double opacity) => $"""
        <linearGradient id="{id}" {course}>
          <stop stop-color="{c}" stop-opacity="{Piece.N(opacity, 2)}"/><stop offset="1" stop-color="{c}" stop-opacity="0"/></linearGradient>
        """;
}
