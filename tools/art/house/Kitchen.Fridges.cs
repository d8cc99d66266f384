/*
 * Draws the fridge and the ice cream chest, first closed and then as a part named open. Both
 * states run through shared helpers, UpperFridgeDoor and IceCreamBody, so what does not move keeps
 * its place. For the open fridge only the inside, the upper door and the swung lower door are
 * added, while the open chest builds its body again. The food in the fridge is painted flat on a
 * plane just in front of the cabinet.
 */
using static Art.Pal;

namespace Art;

/// <summary>Fridges and the ice cream chest; an open door never hides the food.</summary>
public static partial class Kitchen
{
    private static IEnumerable<Piece> Fridge(string name, Col c)
    {
        Col door = c.Mix(Milk, .2);
        var p = new Piece(name, 2, 2).Shadow(.05, 0, 1.95, 1.85);
        p.Box(.14, .08, 0, 1.86, 1.7, .2, Slate, .05);
        p.Box(.06, 0, .14, 1.94, 1.7, 3.8, c, .16, .1, 3);
        p.Box(.09, 1.6, .24, 1.91, 1.85, 2.35, door, .1, .05);
        UpperFridgeDoor(p, door);
        yield return p.OnLeft(1.86, ChildsDrawing);

        // The door swings round its left edge, so it never hides the food.
        var open = p.Part("open").Stand(0, 0, 2, 2, 3.8);
        // The inside goes first, so that the swung door added below can cover its left edge.
        open.OnLeft(1.86, f => FridgeInside(f, c));
        UpperFridgeDoor(open, door);
        open.Box(.06, 1.85, .24, .2, 3.1, 2.35, door, .05, .04);
        yield return open.OnRight(.21, FridgeDoorShelves);
    }

    /// <summary>
    /// Drawn for both states, so the upper door looks the same in each. Its front is at 1.85 and
    /// the handle and magnets are painted at 1.86, just clear of it.
    /// </summary>
    private static void UpperFridgeDoor(Piece p, Col door)
    {
        p.Box(.09, 1.6, 2.41, 1.91, 1.85, 3.65, door, .1, .05);
        p.OnLeft(1.86, f =>
        {
            f.Handle(1.55, 2.6, .12, .45, Milk);
            f.Disc(.44, 3.1, .07, Honey);
            f.Disc(.7, 3.2, .07, Coral);
            f.Disc(.94, 3.06, .07, Berry);
        });
    }

    private static void ChildsDrawing(Face f)
    {
        f.Handle(1.55, 1.5, .12, .6, Milk);
        f.Rect(.38, 1.1, .66, .7, Plum, .03, .15);
        f.Rect(.35, 1.12, .66, .7, Milk, .03);
        f.Line("M46 134Q56 164 66 138T88 142", Coral, .05);
        f.Disc(.84, 1.64, .08, Honey);
        f.Disc(.68, 1.82, .06, Berry);
    }

    private static void FridgeInside(Face f, Col c)
    {
        // Heights on which the food stands. A board begins .06 lower and is .06 thick, so board
        // and food move together with Middle or High. Fixed heights must be moved by hand: the 174
        // in the cake's path is High plus the .1 of its plate.
        const double Low = .34, Middle = 1.01, High = 1.64;
        f.Rect(.09, .24, 1.82, 2.11, Deep(c), .1);
        f.Rect(.17, .32, 1.66, 1.95, Milk.Mix(Sky, .2), .08);
        f.Foot(.17, 2.27, 1.66, -.7, .12);
        foreach (double board in new[] { Middle - .06, High - .06 })
        {
            f.Rect(.17, board, 1.66, .06, Sky.Mix(Milk, .3));
            f.Rect(.17, board + .05, 1.66, .015, Milk);
        }

        // milk and three apples
        f.Rect(.3, Low, .3, .48, Milk, .05);
        f.Rect(.3, .66, .3, .16, Sky, .04);
        f.Disc(.9, .53, .18, Coral);
        f.Disc(1.25, .51, .16, Leaf);
        f.Disc(1.55, .5, .15, Honey);

        // cheese and two jars
        f.Rect(.28, Middle, .62, .26, Honey, .04);
        f.Disc(.42, 1.12, .04, Apricot);
        f.Disc(.66, 1.17, .05, Apricot);
        f.Rect(1.06, Middle, .24, .4, Berry, .05);
        f.Rect(1.08, 1.38, .2, .07, Milk, .02);
        f.Rect(1.42, Middle, .24, .36, Lagoon, .05);

        // a cake, and something to drink
        f.Rect(.3, High, .9, .1, Milk);
        f.Path("M40 174H112V196Q76 208 40 196Z", Berry.Mix(Cream, .4));
        f.Disc(.76, 2.05, .07, Coral);
        f.Rect(1.4, High, .2, .44, Leaf, .08);
    }

    /// <summary>
    /// On this face u runs along the depth of the piece. The open door reaches from 1.85 to 3.1,
    /// and the lining from 1.92 to 3.0 keeps within it.
    /// </summary>
    private static void FridgeDoorShelves(Face f)
    {
        f.Rect(1.92, .34, 1.08, 1.9, Milk, .06);
        foreach (double v in new[] { .4, 1.05, 1.7 })
        {
            f.Rect(2.1, v, .18, .36, v > 1 ? Honey : Coral, .04);
            f.Rect(2.4, v, .2, .42, v > 1 ? Sky : Leaf, .05);
            f.Rect(2.72, v, .16, .32, Lilac, .04);
            // The rail comes last in each round, so it hides the feet of the bottles, from v up to
            // v + .13.
            f.Rect(1.96, v - .04, 1, .17, Sky.Mix(Milk, .45), .03);
        }
    }

    private static IEnumerable<Piece> IceCreamFridge()
    {
        var p = IceCreamBody(new Piece("ice-cream-fridge", 1, 1).Shadow(.03, .03, .97, .97, .1));
        yield return p.OnTop(1.5, f =>
        {
            f.Rect(.1, .1, .8, .8, Sky.Mix(Milk, .5), .08, .85);
            f.Path("M20 60L60 16H74L20 76Z", Milk, "opacity=\".8\"");
            f.Handle(.3, .78, .4, .08, Coral);
        });
        var open = IceCreamBody(p.Part("open"));
        // Centres at 1.38 and a radius of .17 bring the scoops up to 1.55, just over the rim at
        // 1.5.
        foreach (var (x, y, c) in new[]
        {
            (.3, .3, Mint), (.66, .3, Berry.Mix(Milk, .35)), (.34, .64, Honey.Mix(Milk, .3)), (.68, .66, Lilac),
        })
            open.Ball(x, y, 1.38, .17, c);
        // The lid stands upright along the back edge, its foot on the rim.
        yield return open.Box(.06, .02, 1.5, .94, .08, 2.3, Sky.Mix(Milk, .55), .03, .03);
    }

    /// <summary>
    /// Adds the chest to the given piece and returns it for chaining. The basin must follow the
    /// boxes, since it is set into the top at 1.5 that the last box makes.
    /// </summary>
    private static Piece IceCreamBody(Piece on)
    {
        on.Box(.08, .08, 0, .92, .92, .14, Slate, .08, .03);
        on.Box(.02, .02, .1, .98, .98, 1.34, Sky.Mix(Milk, .3), .12, .05);
        on.Box(0, 0, 1.3, 1, 1, 1.5, Coral.Mix(Milk, .12), .12, .05);
        on.OnLeft(.99, IceCreamSign);
        on.OnRight(.99, f =>
        {
            for (double u = .12; u < .9; u += .26)
                f.Rect(u, .2, .12, 1.04, Milk, .05, .5);
        });
        return on.Basin(.12, .12, .88, .88, 1.5, .3, Sky, .08);
    }

    /// <summary>A cone with three scoops.</summary>
    private static void IceCreamSign(Face f)
    {
        f.Disc(.5, .72, .38, Milk, .75);
        // Upright faces count upwards in hundredths of a cell: the tip of the cone is at 34, its
        // wide edge at 68. The scoops come later and reach down to .62, which covers that edge.
        f.Path("M33 68L50 34L67 68Z", Wood);
        f.Line("M42 66L55 48M58 66L45 48", Sand, .02);
        f.Disc(.4, .74, .12, Berry.Mix(Milk, .25));
        f.Disc(.6, .74, .12, Mint);
        f.Disc(.5, .88, .12, Honey.Mix(Milk, .25));
        f.Disc(.46, .93, .03, Milk, .8);
        f.Disc(.5, 1.01, .035, Coral);
    }
}
