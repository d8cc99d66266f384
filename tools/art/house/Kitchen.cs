/*
 * Gathers the kitchen's pieces in All and draws the tables, chairs, bins and kettle. The drawing
 * methods start a piece, add shapes from back to front because later ones cover earlier ones, and
 * return it. Pieces with several states come as a sequence of a whole and its named parts, built
 * with shared helpers such as BinBody and HighChairTray so that the parts fit the whole.
 */
using static Art.Pal;

namespace Art;

/// <summary>Kitchen units fill their width exactly, so that neighbours touch.</summary>
public static partial class Kitchen
{
    /// <summary>
    /// The list is filled when All is called, not while it is read, so each call draws the pieces
    /// anew. A new piece has to be entered here to be among them.
    /// </summary>
    public static IEnumerable<Piece> All() =>
    [
        .. Fridge("fridge-mint", Mint), .. Fridge("fridge-sky", Sky), .. Sink(), .. Stove(), Table("table-oak", Wood, Mint),
        Table("table-mint", Mint, Coral), Table("table-coral", Coral, Honey), .. Food(), .. Dirt(),
        Chair("chair-oak", Wood, Coral), Chair("chair-mint", Mint, Honey), .. HighChair(), .. WallCupboard(), .. JuiceBar(),
        .. CoffeeBar(), FruitStand(), PopcornCart(), .. Bin("kitchen-bin", Leaf), .. Bin("bath-bin", Sky), .. Kettle().Liftable(),
        .. IceCreamFridge(), .. PlayStove(),
    ];

    /// <summary>
    /// The top ends at 1.48, where the grain and the mat are painted. The mat is three rectangles,
    /// each .05 further in on every side, and the fruit bowl stands near its middle.
    /// </summary>
    private static Piece Table(string name, Col wood, Col mat)
    {
        var p = new Piece(name, 3, 2).Shadow(.1, .1, 2.9, 1.9, .4);
        foreach (var (x, y) in new[] { (.35, .35), (2.65, .35), (.35, 1.65), (2.65, 1.65) })
            p.Turned(x, y, wood, false, (0, .09), (.7, .12), (1.3, .15));
        p.Box(.2, .2, 1.12, 2.8, 1.8, 1.32, wood.Mix(Bark, .5), .2, .02);
        p.Box(0, 0, 1.3, 3, 2, 1.48, wood, .4, .06);
        p.OnTop(1.48, f =>
        {
            f.Line("M40 60H180M210 60H255M35 105H120M150 105H268M45 150H200", wood.Mix(Bark, .3), .025);
            f.Rect(1.08, .8, 1.1, .9, mat, .16);
            f.Rect(1.13, .85, 1.0, .8, mat.Mix(Milk, .5), .12);
            f.Rect(1.18, .9, .9, .7, mat, .1);
        });
        return Fruit(p, 1.65, 1.28, 1.5);
    }

    /// <summary>
    /// Back posts rise to 1.9 to carry the backrest, front ones stop at .8, inside the seat board
    /// that spans .72 to .86. Board and cushion come last and cover the post tops. ChairsOnTable
    /// uses this method too.
    /// </summary>
    public static Piece Chair(string name, Col wood, Col seat)
    {
        var p = new Piece(name, 1, 1).Shadow(.05, .05, .95, .95, .2);
        p.Post(.14, .14, 0, 1.9, .075, wood);
        p.Post(.14, .86, 0, .8, .075, wood);
        p.Post(.86, .14, 0, 1.9, .075, wood);
        p.Box(.1, .06, 1.5, .9, .2, 1.9, wood, .06, .05);
        p.Box(.1, .08, 1.12, .9, .18, 1.3, wood, .04, .03);
        p.Post(.86, .86, 0, .8, .075, wood);
        p.Box(.02, .04, .72, .98, .98, .86, wood, .16, .04);
        return p.Box(.08, .12, .84, .92, .94, 1.0, seat, .2, .1, 4);
    }

    /// <summary>
    /// Gives the whole chair and then a part with what stands before the seat, so a sitter can be
    /// drawn between the two.
    /// </summary>
    private static IEnumerable<Piece> HighChair()
    {
        var p = new Piece("high-chair", 1, 1).Shadow(.05, .05, .95, .95, .2);
        p.Post(.12, .12, 0, 2.2, .07, Wood);
        p.Post(.88, .12, 0, 2.2, .07, Wood);
        p.Post(.1, .9, 0, 1.25, .07, Wood);
        p.Box(.04, .04, 1.4, .96, .2, 2.45, Lagoon, .14, .08);
        p.OnLeft(.21, f => f.Shape(.5, 2.12, Forms.Star, Cream, .6));
        p.Bar((.05, .16, 1.74), (.05, .8, 1.74), .05, Wood);
        p.Box(.06, .06, 1.16, .94, .92, 1.28, Wood, .12, .04);
        p.Box(.12, .14, 1.26, .88, .86, 1.4, Lagoon.Mix(Milk, .2), .16, .08, 4);
        p.Box(.1, .7, .5, .9, .95, .58, Wood, .05, .03);
        yield return HighChairTray(p);
        yield return HighChairTray(p.Part("front"));
    }

    /// <summary>
    /// Run for the chair and for its front part with the same numbers, so the two coincide. The
    /// cloth lies at 1.845, a touch above the tray's top at 1.84, and cup and ball rest on 1.84.
    /// </summary>
    private static Piece HighChairTray(Piece on)
    {
        on.Post(.9, .9, 0, 1.25, .07, Wood);
        on.Bar((.95, .16, 1.74), (.95, .8, 1.74), .05, Wood);
        on.Box(-.04, .68, 1.7, 1.04, 1.12, 1.84, Honey, .18, .05);
        on.OnTop(1.845, f => f.Rect(.04, .75, .92, .3, Cream, .12));
        on.Turned(.32, .9, Coral, true, (1.84, .08), (1.96, .12));
        return on.Ball(.7, .9, 1.9, .06, Leaf);
    }

    /// <summary>
    /// Gives the closed bin, the hollow body without a lid, and the lid by itself. The lid starts
    /// at .8, where the body ends, and is wider there, .35 against .32, so it overlaps the rim.
    /// </summary>
    private static IEnumerable<Piece> Bin(string name, Col c)
    {
        var p = new Piece(name, 1, 1);
        yield return BinLid(BinBody(p, c, isHollow: false), c);
        yield return BinBody(p.Part("frame"), c, isHollow: true);
        yield return BinLid(p.Part("lid"), c);
    }

    /// <summary>
    /// The scale of -.6 flips the heart, as a sketch counts y downwards and the shape is made for
    /// faces that count upwards.
    /// </summary>
    private static Piece BinBody(Piece p, Col c, bool isHollow) => p
        .Shadow(.2, .2, .8, .8, .3)
        .Turned(.5, .5, c, isHollow, (0, .25), (.8, .32))
        .Sketch(.5, .5, .42, $"""<path transform="translate(-4 6) scale(.6 -.6)" d="{Forms.Heart}" fill="{Cream}"/>""");

    private static Piece BinLid(Piece p, Col c) => p
        .Turned(.5, .5, c.Mix(Milk, .35), false, (.8, .35), (.88, .34), (1.0, .18))
        .Ball(.5, .5, 1.04, .06, Honey);

    private static Piece Kettle()
    {
        var p = new Piece("kettle", 1, 1).Shadow(.22, .22, .78, .78, .28);
        // The spout goes before the body, which then covers its root.
        p.Sketch(.5, .5, .3, $"""<path d="M16 2L35-17L39-13L24 12Z" fill="{Deep(Berry)}"/>""", 40, 20);
        p.Turned(.5, .5, Berry, false, (.02, .3), (.2, .36), (.45, .31), (.62, .16));
        p.Ball(.5, .5, .7, .07, Honey);
        return p.Sketch(.5, .5, .5, $"""
            <path d="M-17-4C-18-34 18-34 17-4" fill="none" stroke="{Bark}" stroke-width="6" stroke-linecap="round"/>
              <path d="M-15-8C-14-28 8-31 13-18" fill="none" stroke="{Glint(Bark)}" stroke-width="2" stroke-linecap="round"
                opacity=".6"/>
            """, 20, 34);
    }
}
