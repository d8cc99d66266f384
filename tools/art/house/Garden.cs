/*
 * Builds the garden drawings and lists them in All. A method starts a Piece with a name and a size
 * in grid cells, then adds solids, flat faces and SVG sketches through chained calls. Later calls
 * paint over earlier ones, so the order inside a method is part of the picture. Numbers passed to
 * a face count cells, while its path strings count hundredths of a cell. The methods share no
 * state, and repeated shapes vary by arithmetic on the loop index, so the result is the same on
 * every run.
 */
using static Art.Forms;
using static Art.Pal;

namespace Art;

/// <summary>All that stands and lies outside the house.</summary>
public static partial class Garden
{
    public static IEnumerable<Piece> All() =>
    [
        Lawn(), Path(), Steps(), Fence(), Tree("tree", Leaf, Coral),
        Tree("tree-blossom", Leaf.Mix(Mint, .3), Berry.Mix(Milk, .55)), Bush("bush-berry", Berry), Bush("bush-honey", Honey),
        Tuft(), Daisies(), Mailbox(), Box("box", .72, .68), Box("box-small", .6, .5), Box("box-large", .86, 1.0), BoxOpen(),
    ];

    /// <summary>Mown stripes along the grid; the right and lower edge continue on the opposite side.</summary>
    private static Piece Lawn()
    {
        const int Width = 1536, Height = 768, Stripe = 192;
        var p = new Piece("lawn", 0, 0) { Seamless = true };
        // The piece is 0 by 0 cells, so its extent comes from these two corners in drawing units:
        // -768, -384 and 768, 384.
        p.Grow(-Width / 2, -Height / 2);
        p.Grow(Width / 2, Height / 2);
        Col dark = "#a6d488", light = "#b3dc95";
        // The clip reaches 4 units past the tile (772 against 768, 388 against 384), so colour
        // runs on beyond the edge. Its id must match url(#lawn) in the group below.
        p.Define("lawn", """<clipPath id="lawn"><path d="M-772-388H772V388H-772Z"/></clipPath>""");
        // Opens a group that the last Raw call closes; stripes and grass have to be added in
        // between to be clipped.
        p.Raw($"""<g clip-path="url(#lawn)"><rect x="-772" y="-388" width="1544" height="776" fill="{dark}"/>""");
        // A band rises 1 unit for every 2 across. One tile to the right therefore shifts it by
        // 768, exactly 4 stripes of 192, and one tile down does the same, so the edges meet; keep
        // Height and half of Width multiples of Stripe. y runs from -1344 to 960, further than the
        // tile, so that slanted bands also fill the corners.
        for (int y = -Height / 2 - Width / 2 - Stripe / 2 * 2; y < Height / 2 + Width / 2; y += Stripe)
            p.Raw($"""
                <path fill="{light}" d="M-772 {y + 386}L772 {y - 386}V{y - 386 + Stripe / 2}L-772 {y + 386 + Stripe / 2}Z"/>
                """);
        for (int i = 0; i < 26; i++)
        {
            // Scatters the tufts without random numbers. The remainders keep x within -720 to 719
            // and y within -345 to 344, so no blade is cut at the tile edge; i = 1 gives x = -367,
            // y = -134.
            int x = i * 353 % 1440 - 720, y = i * 211 % 690 - 345;
            p.Raw($"""
                <path d="M{x} {y}l-3-8M{x + 3} {y}l1-10M{x + 6} {y}l4-7" stroke="{(i % 2 == 0 ? "#96c879" : "#c2e6a6")}"
                    stroke-width="2" stroke-linecap="round"/>
                """);
        }
        return p.Raw("</g>");
    }

    private static Piece Path() =>
        new Piece("path", 2, 21)
            .Stand(0, 0, 2, 21, 0)
            .OnTop(0, f =>
            {
                f.Rect(-.08, 0, 2.16, 21, Leaf, 0, .35);

                // Reaches a little below the next one, which continues it.
                f.Rect(0, 0, 2, 21.05, Sand);
                for (int i = 0; i < 21; i++)
                {
                    // Moves the joint from row to row: i * 7 % 5 runs 0, 2, 4, 1, 3, so split is
                    // .7, 1.0, 1.3, .85, 1.15 and then repeats. The slab widths are derived from
                    // it to keep a gap of .08 and outer edges at .08 and 1.92.
                    double split = .7 + i * 7 % 5 * .15;
                    Col stone = Sand.Mix(Milk, .35 + i % 3 * .1);
                    f.Rect(.08, i + .06, split - .12, .88, stone, .2);
                    f.Rect(split + .04, i + .06, 1.88 - split, .88, stone.Mix(Apricot, .1), .2);
                }
            });

    private static Piece Steps()
    {
        var p = new Piece("garden-steps", 3, 3).Shadow(0, 0, 3, 3, .1);
        Col c = Sand.Mix(Apricot, .14);
        for (int i = 0; i < 3; i++)
        {
            // Gives .42, .27 and .12: the highest step lies at y = 0 and is painted first, the
            // lower ones in front of it follow.
            double up = .42 - i * .15;
            p.Box(0, i, 0, 3, i + 1, up, c, .1, .05);
            // The lambda reads i, which a for loop shares between its rounds, so it has to run
            // before OnTop returns; run later, it would see 3.
            p.OnTop(up + .001, f =>
            {
                double split = 1.1 + i * .4;
                f.Rect(.1, i + .1, split - .14, .8, c.Mix(Milk, .22), .1);
                f.Rect(split + .04, i + .1, 2.86 - split, .8, c.Mix(Milk, .12), .1);
            });
        }

        return p;
    }

    private static Piece Fence()
    {
        var p = new Piece("fence", 3, 0);
        p.Box(0, -.06, .05, 3, 0, .17, Milk, .02, .02);
        p.Box(0, -.06, .5, 3, 0, .62, Milk, .02, .02);
        for (int i = 0; i < 7; i++)
        {
            // Dividing by 7.0 keeps the fraction. Pickets are .26 wide and 3/7 apart, so the last
            // ends at 2.91 and an adjoining fence starts at 3.08, leaving the usual gap of .17.
            double x = .08 + i * 3 / 7.0;
            p.OnLeft(.08, f =>
            {
                // The inserted x values are in cells but 82 and 96 are hundredths, so this mixed
                // string has to pass through Cells first.
                f.Path(Cells($"M{x} 0V82L{x + .13} 96L{x + .26} 82V0Z"), Milk);
                f.Rect(x + .19, 0, .07, .82, Plum, 0, .1);
                f.Foot(x, 0, .26, .7, .16);
            });
        }
        return p.Stand(0, 0, 3, 0, 1);
    }

    /// <summary>
    /// The order of both arrays shapes the crown: clumps darkened with Pine come first, those
    /// tinted with Honey last, and the fruit goes over them. Position and size are fixed, so trees
    /// differ in name and colours alone.
    /// </summary>
    public static Piece Tree(string name, Col leaves, Col fruit)
    {
        var p = new Piece(name, 2, 2)
            .Shadow(.2, .2, 1.8, 1.8, .8)
            .Turned(1, 1, Bark, false, (0, .28), (.45, .18), (2.1, .15));
        Col dark = leaves.Mix(Pine, .7);
        foreach (var (x, y, z, r, c) in new[]
        {
            (1.4, .45, 2.45, .6, dark), (.4, 1.15, 2.35, .6, dark), (1.62, 1.05, 2.35, .56, leaves.Mix(Pine, .45)),
            (.95, .6, 3.35, .66, leaves.Mix(Pine, .35)), (.6, .9, 3.05, .56, leaves.Mix(Pine, .2)),
            (1.35, 1.0, 3.0, .6, leaves.Mix(Pine, .15)), (1.1, 1.5, 2.5, .62, leaves.Mix(Pine, .1)),
            (.62, 1.45, 2.65, .5, leaves.Mix(Honey, .06)), (.95, 1.05, 3.5, .56, leaves.Mix(Honey, .12)),
        })
            p.Leaves(x, y, z, r, c);
        foreach (var (x, y, z) in new[]
        {
            (.7, 1.75, 2.9), (1.75, 1.3, 2.35), (1.5, 1.1, 3.35), (.75, 1.3, 3.85), (.1, 1.3, 2.45), (1.15, 1.75, 2.3),
            (1.3, 1.5, 3.05),
        })
            p.Ball(x, y, z, .1, fruit);
        return p;
    }

    private static Piece Bush(string name, Col flower)
    {
        var p = new Piece(name, 2, 1).Shadow(.1, .1, 1.8, .9, .4);
        // Clumps go from dark to light, ending with plain Leaf in front; the flowers must follow
        // them to stay visible.
        p.Leaves(1.45, .4, .36, .42, Pine.Mix(Leaf, .45));
        p.Leaves(.4, .5, .36, .42, Pine.Mix(Leaf, .55));
        p.Leaves(.95, .35, .62, .44, Pine.Mix(Leaf, .8));
        p.Leaves(.95, .72, .42, .44, Leaf);
        foreach (var (x, y, z) in new[] { (.5, .9, .5), (.9, 1.0, .62), (1.25, .8, .5), (.8, .8, .95), (1.5, .6, .6) })
            p.Ball(x, y, z, .08, flower);
        return p;
    }

    /// <summary>
    /// The post ends at 1.1, inside the box that begins at 1.05, so no gap opens between them. The
    /// face drawings sit .01 outside the box sides at y = .9 and x = .72, hence .91 and .73.
    /// </summary>
    private static Piece Mailbox() =>
        new Piece("mailbox", 1, 1)
            .Shadow(.25, .25, .75, .75, .2)
            .Post(.5, .5, 0, 1.1, .07, Wood)
            .Box(.28, .1, 1.05, .72, .9, 1.6, Coral, .12, .12, 3)
            .OnLeft(.91, f =>
            {
                f.Rect(.34, 1.12, .32, .34, Coral.Mix(Milk, .25), .08);
                f.Rect(.4, 1.34, .2, .04, Ink, .02);
            })
            .OnRight(.73, f => f.Shape(.5, 1.3, Heart, Cream, .7))
            .Box(.74, .2, 1.45, .78, .26, 1.9, Honey, .02, .02);

    /// <summary>
    /// The closing 16 and 28 are the reach from the foot of the sketch, half the width and the
    /// height; the longest blade is 28.
    /// </summary>
    private static Piece Tuft() =>
        new Piece("grass-tuft", 1, 1)
            .Sketch(
                .5, .5, 0,
                Blade(-28, 22, 5, "#86bd69") + Blade(4, 28, 5, "#93c975") + Blade(32, 20, 5, "#7db262"), 16,
                28);

    private static Piece Daisies()
    {
        var p = new Piece("daisies", 1, 1);
        // A flower stands on the point 0 0 and grows towards negative y. Its top petal reaches 15
        // + 3.4 = 18.4, within the 20 given as height.
        foreach (var (x, y, c) in new[] { (.3, .3, Milk), (.75, .45, Honey), (.4, .8, Milk) })
            p.Sketch(x, y, 0, $"""
                <path d="M0 0V-9" stroke="{Leaf}" stroke-width="2"/>
                  <g fill="{c}">
                    <circle cx="-4" cy="-11" r="3.4"/>
                    <circle cx="4" cy="-11" r="3.4"/>
                    <circle cy="-15" r="3.4"/>
                    <circle cy="-8" r="3.4"/></g>
                  <circle cy="-11.5" r="3" fill="{Apricot}"/>
                """, 9, 20);
        return p;
    }
}
