/*
 * Lists the living room's pieces and draws the rugs, lamp, palm and flower table. All joins single
 * pieces with sequences, which are spread in place so that a piece is directly followed by its
 * parts. Lamp and FlowerTable are iterators whose later items show another state of the same
 * object, built from the same measures. Glow and Flower add to a piece handed in and are public,
 * so other drawings can use them.
 */
using static Art.Pal;
using static Art.SvgText;

namespace Art;

/// <summary>The living room. Backs stand at y = 0 (the right-hand wall), fronts look to the lower left.</summary>
public static partial class Hall
{
    /// <summary>
    /// The two dots spread methods that yield several pieces. The cuddle ball is spread as well,
    /// since Liftable turns its one piece into a sequence.
    /// </summary>
    public static IEnumerable<Piece> All() =>
    [
        .. Sofa("sofa-lagoon", Lagoon, Honey), .. Sofa("sofa-berry", Berry, Cream), .. Sofa("sofa-leaf", Leaf, Apricot),
        .. SofaBed(), .. Armchair("armchair-coral", Coral), .. Armchair("armchair-honey", Honey),
        .. Armchair("armchair-lilac", Lilac), Tv("tv-wood", Wood, Cream, Honey),
        Tv("tv-milk", Milk.Mix(Sky, .22), Sky.Mix(Milk, .35), Coral), .. TvPictures(), RugSun(), StarMat(),
        .. Lamp("lamp-honey", Honey, Wood), .. LowShelf(), .. ToyBox(), Pouf(), Palm(), .. FlowerTable(),
        .. Ball("cuddle-ball", Berry, Honey).Liftable(), Ball("rolling-ball", Sky, Coral),
    ];

    private static Piece RugSun()
    {
        var p = new Piece("rug-sun", 4, 3).Box(.05, .05, 0, 3.95, 2.95, .06, Berry.Mix(Cream, .35), .9, .03);
        return p.OnTop(.06, f =>
        {
            // Fields are laid from large to small, each covering the middle of the one before. The
            // corner radius shrinks with them, .78, .68, .5, .42, to keep the bands even around
            // the corners.
            f.Rect(.2, .2, 3.6, 2.6, Cream, .78);
            f.Rect(.34, .34, 3.32, 2.32, Coral.Mix(Cream, .35), .68);
            f.Rect(.72, .72, 2.56, 1.56, Cream, .5);
            f.Rect(.84, .84, 2.32, 1.32, Honey.Mix(Cream, .3), .42);
            // Ten steps of .628 radians close the circle. The dots sit at .52 with radius .08, so
            // their inner edge at .44 clears the sun's .38.
            for (int i = 0; i < 10; i++)
                f.Disc(2 + Math.Cos(i * .628) * .52, 1.5 + Math.Sin(i * .628) * .52, .08, Apricot);
            f.Disc(2, 1.5, .38, Cream);
            f.Disc(2, 1.5, .3, Honey);
            f.Disc(1.1, 1.5, .11, Lagoon);
            f.Disc(2.9, 1.5, .11, Lagoon);
        });
    }

    private static Piece StarMat() =>
        new Piece("star-mat", 2, 2)
            .Box(.05, .05, 0, 1.95, 1.95, .1, Lilac, .3, .04)
            .OnTop(.1, f =>
            {
                f.Rect(.18, .18, 1.64, 1.64, Lilac.Mix(Milk, .4), .22);
                // The outline has the colour of the star, so it does not show as a line but
                // thickens the shape and rounds its points.
                f.Shape(1, 1, Forms.Star, Honey, 2.6, $"stroke=\"{Honey}\" stroke-width=\"6\" stroke-linejoin=\"round\"");
                foreach (var (u, v, c) in new[] { (.4, .4, Coral), (1.6, .4, Lagoon), (.4, 1.6, Leaf), (1.6, 1.6, Berry) })
                    f.Disc(u, v, .13, c);
            });

    public static IEnumerable<Piece> Lamp(string name, Col shade, Col pole)
    {
        var p = new Piece(name, 1, 1).Shadow(.15, .15, .85, .85, .35);
        p.Box(.2, .2, 0, .8, .8, .12, Bark, .3, .04);
        // The pole reaches 2.6, into the shade that begins at 2.35, and must be painted before it
        // to vanish inside.
        p.Post(.5, .5, .1, 2.6, .045, pole);
        yield return p.Turned(.5, .5, shade, true, (2.35, .48), (2.85, .38), (3.2, .27));

        // The lit part holds glow, shade and bulb but no pole or foot. Glow comes first to stay
        // behind the shade, whose heights and radii must equal those above for the two to
        // coincide.
        var lit = Glow(p.Part("on"), .5, .5, 2.7, 74);
        lit.Turned(.5, .5, shade.Mix("#fff6b0", .62), true, (2.35, .48), (2.85, .38), (3.2, .27));
        yield return lit.Ball(.5, .5, 3.14, .12, "#fffbe0");
    }

    /// <summary>
    /// Draws a round shine of radius r, in drawing units, around the point and returns the piece
    /// for further calls. What is added afterwards lies over the shine.
    /// </summary>
    public static Piece Glow(Piece p, double x, double y, double z, double r)
    {
        p.Define("glow", """
            <radialGradient id="glow">
              <stop stop-color="#fff2a8" stop-opacity=".75"/>
              <stop offset=".5" stop-color="#ffe08a" stop-opacity=".3"/>
              <stop offset="1" stop-color="#ffe08a" stop-opacity="0"/></radialGradient>
            """);
        p.Sketch(x, y, z, $"""<circle r="{Piece.N(r)}" fill="url(#glow)"/>""", r, r);
        // Draws nothing but claims the room below the centre; the call before accounts for the
        // upper half alone.
        return p.Sketch(x, y, z, "", r, -r);
    }

    private static Piece Palm()
    {
        var p = new Piece("palm", 1, 1).Shadow(.1, .1, .9, .9, .4);
        p.Turned(.5, .5, Apricot, true, (0, .24), (.35, .33), (.72, .38));
        string leaves = "";
        // Angles lean from the upright, negative to the left. Dark outer leaves tend to come first
        // and the honey-tinted ones last, so the lightest lie in front.
        foreach (var (angle, length, wide, c) in new[]
        {
            (-62.0, 62.0, 17.0, Pine), (58, 66, 17, Pine), (-28, 92, 18, Pine), (30, 94, 18, Leaf), (-46, 74, 17, Leaf),
            (0, 104, 19, Leaf), (46, 70, 16, Leaf.Mix(Honey, .2)), (-14, 76, 15, Leaf.Mix(Honey, .25)),
            (16, 60, 14, Leaf.Mix(Honey, .35)),
        })
            leaves += Forms.Blade(angle, length, wide, c);
        // Starts at .68, below the pot's rim at .72. The upright leaf of 104 fits the height of
        // 106, and the leaf of 66 at 58 degrees reaches about 56 sideways, within 62.
        return p.Sketch(.5, .5, .68, leaves, 62, 106);
    }

    private static IEnumerable<Piece> FlowerTable()
    {
        (double X, Col Pot, Col Flower)[] pots = [(.45, Lagoon, Coral), (1.05, Honey, Berry), (1.6, Coral, Honey)];
        var p = Pots("flower-table");
        // The flowers stand at 1.3, where the soil in the pots begins. A flower added to the empty
        // table needs the same x, .5 and 1.3 to land in its pot.
        foreach (var (x, _, flower) in pots)
            Flower(p, x, .5, 1.3, flower);
        yield return p;

        // for flowers that grow one by one while they are watered
        yield return Pots("flower-table-empty");

        // A local function that reads pots, so both tables get the same pots in the same places.
        // The shape is built afresh on each call, and flowers added to one do not show on the
        // other.
        Piece Pots(string name)
        {
            var table = new Piece(name, 2, 1)
                .Shadow(0, 0, 2, 1)
                .Legs(.9, Wood, .16, .08)
                .Box(0, 0, .85, 2, 1, 1.0, Wood, .12, .05);
            // The pot goes first and the soil into it: a disc of radius .16 inside the rim of .2,
            // ending at 1.33, a touch above the rim.
            foreach (var (x, pot, _) in pots)
                table.Turned(x, .5, pot, true, (1.0, .15), (1.2, .21), (1.32, .2)).Turned(x, .5, Bark.Mix(Plum, .25), false, (1.3, .16), (1.33, .15));
            return table;
        }
    }

    /// <summary>
    /// Grows upwards from the point given. Head and petals add up to 38 + 9 + 8 = 55, which the
    /// height of 56 allows for; a larger flower needs larger closing numbers.
    /// </summary>
    public static void Flower(Piece p, double x, double y, double z, Col c)
    {
        // Six petals turned by 60 degrees fill the circle around the origin, which the sketch then
        // moves up to the end of the stem.
        string petals = Each(6, i => $"""<ellipse cy="-9" rx="5.5" ry="8" transform="rotate({i * 60})"/>""");
        p.Sketch(x, y, z, $"""
            {Forms.Blade(-48, 24, 7, Pine)}{Forms.Blade(46, 26, 7, Leaf)}
              <path d="M0 0Q-2-20 0-34" stroke="{Pine}" stroke-width="3.5" fill="none"/>
              <g transform="translate(0 -38)">
                <g fill="{c}">{petals}</g>
                <circle r="5.5" fill="{Honey.Mix(Milk, .35)}"/></g>
            """, 20, 56);
    }
}
