/*
 * Draws the pools, sunbeds and parasols, with the loose layers that let swimmers and waves come
 * between. A pool is yielded whole first, then its near rim, then a still copy without the painted
 * waves, and last what stands or floats in it. Basin, Paddling, Ladder and Stars draw on the piece
 * they are given, so whole and parts agree. The parasol exists open and in two folded shapes,
 * which share a stand but not the way their cloth is computed.
 */
using static Art.Pal;

namespace Art;

/// <summary>Pools, sunbeds and the parasol between them.</summary>
public static partial class Playground
{
    private static IEnumerable<Piece> Pool(string name, double w, double d, Col water)
    {
        // Both pieces get the same basin here, before any waves are drawn, and only p receives
        // them below.
        Piece p = Basin(new Piece(name, w, d).Shadow(0, 0, w, d, .5), water), still = Basin(p.Part("still"), water);
        p.OnTop(.02, f =>
        {
            for (int i = 0; i < 16; i++)
            {
                // Sixteen waves in four rows of four; i / 4 is a whole-number division and gives
                // the row. Odd rows shift by .6 and i % 3 unsettles the lines. In the pool of 8 by
                // 6, i = 5 gives u = .8 + 1.5 + .6 = 2.9 and v = 1 + 1.05 + .4 = 2.45.
                double u = .8 + i % 4 * (w - 2) / 4 + i / 4 % 2 * .6, v = 1 + i / 4 * (d - 1.8) / 4 + i % 3 * .2;
                f.Line(Forms.Cells($"M{u} {v}q14-12 28 0t28 0"), Milk, .05);
            }
        });
        yield return Ladder(p);
        // Corners, height and the last number repeat those of the Basin call below; if one changes
        // without the other, the near rim no longer lies on the pool's edge.
        yield return p.FrontPart(name + "-front", .45, .45, w - .45, d - .45, .22, .4);

        // In the garden its waves move: this hides those that are drawn on it.
        yield return still;
        yield return Ladder(p.Part("ladder"));

        // Drifts there while nobody swims.
        yield return p.Part("ring").Sketch(w * .35, d * .45, .05, $"""
            <ellipse rx="34" ry="17" fill="{Lagoon}" opacity=".3" cy="4"/>
              <ellipse rx="25" ry="12" fill="none" stroke="{Coral}" stroke-width="13" cy="-4"/>
              <path d="M-25-4A25 12 0 0 1-12-15M14-14A25 12 0 0 1 25-3M-10 7A25 12 0 0 0 10 7" fill="none" stroke="{Cream}"
                stroke-width="13"/>
              <path d="M-24-9A25 12 0 0 1 0-19" fill="none" stroke="{Milk}" stroke-width="3" stroke-linecap="round" opacity=".7"/>
            """, 34, 24);
    }

    /// <summary>
    /// The water is sunk .2 into a rim of .22, so its surface is at .02, the height at which Pool
    /// draws its waves.
    /// </summary>
    private static Piece Basin(Piece p, Col water) => p
        .Box(0, 0, 0, p.W, p.D, .22, Cream.Mix(Sand, .4), .5, .06)
        .Basin(.45, .45, p.W - .45, p.D - .45, .22, .2, Lagoon.Mix(Sky, .3), .4, water.Mix(Milk, .15));

    private static Piece Ladder(Piece p)
    {
        // Two rails .6 apart, at y .5 and so just inside the far edge of the water at .45. Each is
        // a dark stroke with a thin light one over it.
        foreach (double x in new[] { p.W - 2.2, p.W - 1.6 })
            p.Sketch(x, .5, .22, $"""
                <path d="M0 2V-22Q2-34 12-30T16-8V12" fill="none" stroke="{Slate}" stroke-width="6" stroke-linecap="round"/>
                  <path d="M-1 0V-22Q1-32 11-29" fill="none" stroke="{Milk}" stroke-width="2.5" stroke-linecap="round"/>
                """, 20, 36);
        return p;
    }

    private static IEnumerable<Piece> PaddlingPool()
    {
        Piece p = Paddling(new Piece("paddling-pool", 4, 4).Shadow(.05, .05, 3.95, 3.95, 1.2)), still = Paddling(p.Part("still"));
        // The surface is at .8 - .2 = .6, and the waves go a little above it.
        p.OnTop(.62, f =>
        {
            foreach (var (u, v) in new[] { (1.2, 1.3), (2.2, 1.1), (1.5, 2.4), (2.5, 2.3) })
                f.Line(Forms.Cells($"M{u} {v}q12-10 24 0t24 0"), Milk, .05);
        });
        // The ball is on the whole but not on the still copy. The loose one below repeats these
        // numbers so that it appears in the same place.
        p.Ball(2.7, 1.5, .72, .28, Berry);
        yield return Stars(p);
        yield return p.FrontPart("paddling-pool-front", .5, .5, 3.5, 3.5, .8, .95);
        yield return Stars(still);
        yield return p.Part("ball").Ball(2.7, 1.5, .72, .28, Berry);
    }

    /// <summary>
    /// The upper ring starts at .36, below the lower one's top at .45, so they overlap without a
    /// gap. FrontPart above repeats the basin's edges, its height .8 and its .95.
    /// </summary>
    private static Piece Paddling(Piece p) => p
        .Box(.05, .05, 0, 3.95, 3.95, .45, Coral, 1.3, .16, 4)
        .Box(.1, .1, .36, 3.9, 3.9, .8, Honey, 1.25, .18, 4, Honey.Mix(Milk, .4))
        .Basin(.5, .5, 3.5, 3.5, .8, .2, Sky, .95, Sky.Mix(Milk, .3));

    /// <summary>
    /// Drawn at 3.96, just outside the lower ring's side at 3.95. Both the whole and the still copy
    /// need the stars, since the copy is laid over the whole.
    /// </summary>
    private static Piece Stars(Piece p) => p.OnLeft(3.96, f =>
    {
        foreach (double u in new[] { 1.4, 2.0, 2.6 })
            f.Shape(u, .22, Forms.Star, Cream, .6);
    });

    private static IEnumerable<Piece> Sunbeds()
    {
        yield return Sunbed("sunbed", Sky);
        var cocktail = Sunbed("cocktail-bed", Apricot);
        // Foot, stem and top of the little table in one profile of height and radius. It ends at
        // .86, and the glass stands at .88.
        cocktail.Turned(1.78, 2.6, Wood, false, (0, .1), (.75, .06), (.8, .24), (.86, .24));
        yield return cocktail.Sketch(1.78, 2.6, .88, $"""
            <path d="M-7-20L-5 0H5L7-20Z" fill="{Coral}"/>
              <path d="M-7-20L-6.200-12H6.200L7-20Z" fill="{Honey}"/>
              <path d="M2-18L9-32" stroke="{Lagoon}" stroke-width="2.6" stroke-linecap="round"/>
              <circle cx="-7" cy="-20" r="5" fill="{Leaf}"/>
            """, 12, 33);
    }

    private static Piece Sunbed(string name, Col c)
    {
        var p = new Piece(name, 2, 4).Shadow(.1, .1, 1.9, 3.9);
        foreach (var (x, y) in new[] { (.3, 1.05), (1.7, 1.05), (.3, 3.7), (1.7, 3.7) })
            p.Post(x, y, 0, .5, .07, Wood);
        p.Box(.15, .9, .45, 1.85, 3.9, .6, Wood, .08, .04);
        // The underside of the raised back comes first, then the mattress, then the upper side,
        // whose lower edge meets the mattress's top at .82.
        p.Flat(Deep(c), (.2, .15, 1.5), (1.8, .15, 1.5), (1.8, 1.15, .6), (.2, 1.15, .6));
        p.Box(.2, 1.1, .58, 1.8, 3.85, .82, c, .14, .12, 4);
        p.Flat(Top(c), (.2, .15, 1.62), (1.8, .15, 1.62), (1.8, 1.2, .82), (.2, 1.2, .82));
        // The side of the back shares two corners with its upper face; the other two lie .16
        // lower, which gives the cushion its thickness.
        p.Flat(Right(c), (1.8, .15, 1.62), (1.8, 1.2, .82), (1.8, 1.2, .66), (1.8, .15, 1.46));
        p.OnTop(.82, f =>
        {
            // Four stripes, from 1.4 to 3.2; the next, at 3.8, would run off the mattress.
            for (double v = 1.4; v < 3.7; v += .6)
                f.Rect(.24, v, 1.5, .26, Cream, .04);
        });
        return p.Box(.5, .35, 1.25, 1.5, .75, 1.6, Cream, .16, .14, 4);
    }

    private static Piece Parasol()
    {
        var p = new Piece("parasol", 1, 1)
            .Shadow(0, 0, 1, 1, .5)
            .Turned(.5, .5, Stone, false, (0, .35), (.16, .3))
            .Post(.5, .5, .1, 3.6, .05, Wood);
        // The sketch of the cloth passes no bounds, so the piece is grown by hand around the
        // cloth's origin. The height 3.2 must be the one given to Sketch below.
        var (x, y) = p.At(.5, .5, 3.2);
        p.Grow(x - 92, y - 62);
        p.Grow(x + 92, y + 20);
        string sectors = "";
        // Height of the rim at v on an ellipse 90 wide and 22 high to each side, as 8100 is 90
        // squared: 22 at v = 0, about 15.5 at 64 and 0 at 90. Max keeps the root from a negative
        // number beyond the rim.
        static double Y(double v) => Math.Sqrt(Math.Max(0, 1 - v * v / 8100)) * 22;
        // The sectors narrow from 48 in the middle to 26 at the sides, as equal ones do on a round
        // canopy seen from the side.
        double[] rim = [-90, -64, -24, 24, 64, 90];
        for (int i = 0; i < 5; i++)
        {
            double a = rim[i], b = rim[i + 1];
            // Each sector runs from the tip to a, sags by a control point 9 below the middle of
            // the rim, and returns from b. Neighbours share a rim point, so no gap opens. More
            // plum with each i darkens the cloth towards the right.
            sectors += $"""
                <path d="M0-58Q{Piece.N(a * .75)}-46 {Piece.N(a)} {Piece.N(Y(a))}
                      Q{Piece.N((a + b) / 2)} {Piece.N((Y(a) + Y(b)) / 2 + 9)} {Piece.N(b)} {Piece.N(Y(b))}
                      Q{Piece.N(b * .75)}-46 0-58Z" fill="{(i % 2 == 0 ? Coral : Cream).Mix(Plum, i * .03)}"/>
                """;
        }
        return p.Sketch(.5, .5, 3.2, $"""
            <ellipse cy="3" rx="88" ry="20" fill="{Deep(Coral)}"/>
              {sectors}
              <circle cy="-60" r="5" fill="{Honey}"/>
              <path d="M-60-14Q-48-40-18-50" fill="none" stroke="{Milk}" stroke-width="4" stroke-linecap="round" opacity=".5"/>
            """);
    }

    /// <summary>On its way shut: narrower and longer.</summary>
    private static Piece Folded(string part, double wide, double high)
    {
        var p = new Piece("parasol-" + part, 1, 1)
            .Shadow(.1, .1, .9, .9, .4)
            .Turned(.5, .5, Stone, false, (0, .35), (.16, .3))
            .Post(.5, .5, .1, 3.6, .05, Wood);
        // Five folds side by side fill the full width from -wide to wide.
        string folds = SvgText.Each(5, i => FoldedCloth(i, wide, high));
        return p.Sketch(.5, .5, 3.2, folds + $"""<circle cy="-60" r="5" fill="{Honey}"/>""", wide + 4, 66);
    }

    private static string FoldedCloth(int number, double wide, double high)
    {
        // high counts from the tip at -58, and the outer folds hang shorter. With 46 and 66 the
        // middle fold runs from -9.2 to 9.2 and ends at 8, while the first starts at -46 and ends
        // at .64.
        double left = wide * (number * .4 - 1), right = left + wide * .4, foot = high - 58 - Math.Abs(number - 2) * wide * .08;
        string hem = Piece.N(foot);
        return $"""
            <path d="M0-58Q{Piece.N(left * .8)}-40 {Piece.N(left)} {hem}
                Q{Piece.N((left + right) / 2)} {Piece.N(foot + 8)} {Piece.N(right)} {hem}
                Q{Piece.N(right * .8)}-40 0-58Z" fill="{(number % 2 == 0 ? Coral : Cream).Mix(Plum, number * .03)}"/>
            """;
    }
}
