/*
 * Draws the furniture shop: floor, walls, doors shut and open, awnings, platform and counter. All
 * calls the methods and passes ShopPlan.Long or 14 as wall length, the same measures that
 * ShopFloor uses, so walls and floor meet. The two door pieces share frame, lintel and star, so
 * one can take the place of the other without a jump. Details on a front are painted .01 before
 * the box they belong to.
 */
using Leaflock.Content;
using static Art.Forms;
using static Art.Pal;

namespace Art;

/// <summary>The furniture shop.</summary>
public static partial class Places
{
    private static Piece ShopFloor()
    {
        int length = ShopPlan.Long;
        return Rooms.Slab(new Piece("floor-shop", length, 14)).OnTop(0, f =>
        {
            f.Rect(0, 0, length, 14, Sand);
            // Tiles are two cells wide and the division drops a remainder, so the length should be
            // even: 25 would give 12 columns and leave the last cell as bare sand. Seven rows fill
            // the depth of 14.
            for (int i = 0; i < length / 2; i++)
                for (int j = 0; j < 7; j++)
                    f.Rect(i * 2 + .03, j * 2 + .03, 1.94, 1.94, (i + j) % 2 == 0 ? Cream : Apricot.Mix(Cream, .62), .1);
            // The walkway covers 6 to 8 across the depth, and its two stripes keep .1 from either
            // edge.
            f.Rect(0, 6, length, 2, Coral, 0, .16);
            f.Rect(0, 6.1, length, .08, Coral, 0, .5);
            f.Rect(0, 7.82, length, .08, Coral, 0, .5);
            f.Light(0, 0, length, 14, 16, 6, 18, .4);
            f.Fade(0, 1.5, 0, 14, .14);
            f.Foot(0, 0, length, 1.5, .14);
        });
    }

    private static Piece ShopWall(string name, double length)
    {
        Col wall = Apricot.Mix(Cream, .62);
        // As with the flat's walls, a name ending in left drops the .3 that otherwise fills the
        // corner.
        return new Piece(name, length, 0)
            .Box(name.EndsWith("left") ? 0 : -.3, -.3, 0, length, 0, Walls.Height, wall, .02, .02, 0, Milk)
            .OnLeft(0, f =>
            {
                f.Rect(0, 0, length, 4.7, wall);
                f.Rect(0, 0, length, 1.1, Cream);
                f.Rect(0, 1.06, length, .1, Coral.Mix(Milk, .2));
                f.Rect(0, 0, length, .26, Milk);
                f.Rect(0, 4.5, length, .2, Milk);
                f.Foot(0, 0, length, 1.4, .1);
                // Stars stand at 1, 3, 5 and so on, one in the middle of each two cells; a wall of
                // 14 gets seven.
                for (double u = 1; u < length; u += 2)
                    f.Shape(u, 2.1, Star, Milk, .8, "opacity=\".8\"");
            });
    }

    /// <summary>
    /// u is the left edge of the leaf. ShopDoors passes .08 and 2.02, so the leaves of 1.9 end at
    /// 1.98 and 3.92, with a slit of .04 between them and an even border in the frame of 4.
    /// </summary>
    private static void ShopDoorLeaf(Face f, double u)
    {
        f.Rect(u, .06, 1.9, 3.5, Lagoon, .05);
        f.Rect(u + .14, .2, 1.62, 3.22, Sky.Mix(Milk, .5), .04);
        f.Path(
            Cells($"M{u + .3} 60L{u + 1.1} 320H{u + 1.5}L{u + .7} 60Z"),
            Milk, "opacity=\".5\"");
    }

    private static Piece ShopDoors() =>
        new Piece("shop-doors", 4, 0)
            .Stand(0, 0, 4, 0, 4.2)
            .OnLeft(0, f =>
            {
                f.Rect(0, 0, 4, 3.9, Milk, .06);
                ShopDoorLeaf(f, .08);
                ShopDoorLeaf(f, 2.02);
                f.Rect(0, 3.6, 4, .4, Coral, .06);
                f.Shape(2, 3.8, Star, Cream, .6);
            })
            .ForLeftWall("shop-doors");

    private static Piece ShopDoorsOpen() =>
        new Piece("shop-doors-open", 4, 0)
            .Stand(0, 0, 4, 0, 4.2)
            .OnLeft(0, f =>
            {
                f.Rect(0, 0, 4, 3.9, Milk, .06);
                // The view fills the opening from .08 to 3.92 that the closed leaves take up. The
                // leaves, now .5 wide, are drawn after it and leave .58 to 3.42 free.
                f.Rect(.08, .06, 3.84, 3.5, Sky.Mix(Milk, .35));
                f.Rect(.08, .06, 3.84, .9, Leaf.Mix(Milk, .2));
                f.Disc(1.4, 1.1, .4, Leaf);
                f.Disc(2.5, 1.05, .5, Pine.Mix(Leaf, .5));
                f.Shape(2, 2.9, Cloud, Milk, 1.4);
                f.Rect(.08, .06, .5, 3.5, Lagoon, .04);
                f.Rect(3.42, .06, .5, 3.5, Lagoon, .04);
                f.Rect(0, 3.6, 4, .4, Coral, .06);
                f.Shape(2, 3.8, Star, Cream, .6);
            })
            .ForLeftWall("shop-doors-open");

    private static Piece Awning(string name, Col c)
    {
        var p = new Piece(name, 4, 0).Stand(0, 0, 4, 0, 3.9);
        // Eight strips of .5 make up the width of 4, colour and cream in turn. Each has a sloping
        // piece and a hanging flap.
        for (int i = 0; i < 8; i++)
        {
            Col cloth = i % 2 == 0 ? c : Cream;
            double a = i * .5, b = a + .5;
            p.Flat(Top(cloth), (a, 0, 3.95), (b, 0, 3.95), (b, 1.1, 3.3), (a, 1.1, 3.3));
            p.OnLeft(1.1, f =>
                f.Path(Cells($"M{a} 331H{b}V312A25 20 0 0 0 {a} 312Z"), cloth));
        }
        return p.Bar((0, 0, 3.97), (4, 0, 3.97), .06, Wood);
    }

    /// <summary>
    /// The corner radius of 1.35 is almost half the depth of 2.84, so the short ends come out
    /// nearly round. The upper step and the mat use smaller radii to follow that curve.
    /// </summary>
    private static Piece Platform() =>
        new Piece("shop-platform", 4, 3)
            .Shadow(.1, .1, 3.9, 2.9, 1.2)
            .Box(.08, .08, 0, 3.92, 2.92, .26, Coral.Mix(Milk, .2), 1.35, .06, 2)
            .Box(.2, .2, .2, 3.8, 2.8, .36, Cream, 1.25, .06)
            .OnTop(.36, f => f.Rect(.5, .5, 3.0, 2.0, Honey.Mix(Cream, .6), .95));

    private static Piece Counter()
    {
        var p = new Piece("shop-counter", 3, 1)
            .Shadow(0, 0, 3, 1)
            .Box(0, 0, 0, 3, .94, 1.6, Lagoon, .12, .05)
            .Box(0, 0, 1.55, 3, 1, 1.72, Cream, .12, .05);
        p.OnLeft(.95, f =>
        {
            // Panels start at .2, .86, 1.52 and 2.18; the next would be 2.84, past the limit. The
            // last one ends at 2.76, within the counter.
            for (double u = .2; u < 2.8; u += .66)
                f.Panel(u, .3, .58, 1.0, Lagoon.Mix(Milk, .35), .08);
        });
        p.Box(.4, .2, 1.72, 1.3, .75, 2.2, Coral, .1, .06);
        p.OnLeft(.76, f =>
        {
            for (int i = 0; i < 3; i++)
                f.Rect(.52 + i * .24, 1.82, .17, .14, Cream, .03);
            f.Rect(.5, 2.02, .7, .1, Honey, .03);
        });
        // The middle is .08 above the counter and the radius .12, so the ball sinks in a little
        // and looks like a dome.
        return p.Ball(2.3, .5, 1.8, .12, Honey);
    }
}
