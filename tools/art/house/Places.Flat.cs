/*
 * Draws the flat's floor and walls and the things that crowd it: the washing, the chairs on a
 * table and a shelf hung askew. The methods stand apart from one another and are called by All,
 * which also gives the walls their lengths, 12 and 9, to match the floor. On the faces, shapes are
 * layered from the ground up, with shade and light put on last.
 */
using static Art.Forms;
using static Art.Pal;

namespace Art;

/// <summary>The small flat where the family used to live, much too full.</summary>
public static partial class Places
{
    private static Piece FlatFloor() =>
        Rooms.Slab(new Piece("floor-flat", 12, 9)).OnTop(0, f =>
        {
            f.Rect(0, 0, 12, 9, Bark);
            // Each cell holds three planks, lying one way where i + j is even and the other way
            // where it is odd. They are .315 wide at steps of .333, so the dark ground shows as
            // joints. The three planks of a cell get the three different shades, .08, .14 and .20
            // of cream.
            for (int i = 0; i < 12; i++)
                for (int j = 0; j < 9; j++)
                    for (int k = 0; k < 3; k++)
                        f.Rect(
                            (i + j) % 2 == 0 ? i + .01 : i + .01 + k * .333, (i + j) % 2 == 0 ? j + .01 + k * .333 : j + .01,
                            (i + j) % 2 == 0 ? .98 : .315, (i + j) % 2 == 0 ? .315 : .98,
                            Wood.Mix(Cream, .08 + (i + j + k) % 3 * .06), .02);
            f.Light(0, 0, 12, 9, 6, 4, 7, .4);
            f.Fade(0, 1.3, 0, 9, .16);
            f.Foot(0, 0, 12, 1.3, .16);
        });

    private static Piece FlatWall(string name, double length)
    {
        Col wall = Honey.Mix(Cream, .6);
        // The end of the name decides the shape: a wall ending in left starts at 0, another starts
        // .3 earlier and fills the corner. Renaming a wall can therefore change its outline.
        return new Piece(name, length, 0)
            .Box(name.EndsWith("left") ? 0 : -.3, -.3, 0, length, 0, Walls.Height, Cream, .02, .02, 0, Milk)
            .OnLeft(0, f =>
            {
                f.Rect(0, 0, length, 4.7, wall);
                for (int row = 0; row < 5; row++)
                {
                    // Odd rows begin .45 later, half a step, so the flowers stand in a brick
                    // pattern: .4, 1.3 and so on, then .85, 1.75.
                    for (double u = .4 + row % 2 * .45; u < length; u += .9)
                    {
                        f.Disc(u, 1.2 + row * .75, .1, Coral.Mix(Cream, .35));
                        f.Disc(u - .12, 1.14 + row * .75, .07, Leaf.Mix(Cream, .4));
                        f.Disc(u + .12, 1.14 + row * .75, .07, Leaf.Mix(Cream, .4));
                    }
                }
                f.Rect(0, 0, length, .3, Wood);
                f.Rect(0, .27, length, .04, Glint(Wood));
                f.Rect(0, 4.54, length, .16, Milk);
                f.Fade(0, 1.5, 0, 4.7, .15);
                f.Foot(0, 0, length, 1.4, .1);
            });
    }

    private static Piece LaundryLine()
    {
        var p = new Piece("laundry-line", 5, 0).Stand(0, 0, 5, 0, 4.2);
        return p.OnLeft(0, f =>
        {
            // The curve starts and ends at 410 and sags to 391 in the middle, close to the collars
            // at 392.
            f.Line("M0 410Q250 372 500 410", Bark, .04);
            foreach (var (u, c, w) in new[]
            {
                (.5, Coral, .62), (1.3, Sky, .5), (2.0, Honey, .7), (2.95, Lilac, .5), (3.65, Mint, .66),
            })
            {
                // In text given to Cells the inserted values are in cells and the written numbers
                // in hundredths. The first shirt, with u .5 and w .62, has its collar from 50 to
                // 112 and its sleeves out to 34 and 128.
                f.Path(
                    Cells($"M{u} 392H{u + w}L{u + w + .16} 358L{u + w} 350V300Q{u + w / 2} 292 {u} 300V350L{u - .16} 358Z"),
                    c);
                f.Rect(u + w * .65, 3.02, .06, .8, Plum, .02, .1);
                f.Rect(u + .06, 3.84, .07, .14, Wood, .02);
                f.Rect(u + w - .12, 3.84, .07, .14, Wood, .02);
            }
        });
    }

    private static Piece ChairsOnTable()
    {
        var p = new Piece("chairs-on-table", 3, 2).Shadow(.1, .1, 2.9, 1.9, .4);
        foreach (var (x, y) in new[] { (.35, .35), (2.65, .35), (.35, 1.65), (2.65, 1.65) })
            p.Turned(x, y, Wood, false, (0, .09), (1.3, .15));
        p.Box(0, 0, 1.3, 3, 2, 1.48, Wood, .4, .06);
        int i = 0;
        // The corners are ordered so that the foremost chair is drawn last and overlaps the two
        // behind it.
        foreach (var (x, y) in new[] { (.3, .3), (1.6, .2), (1.0, .95) })
        {
            // Arguments are worked out from left to right, so the test for 1 sees i before i++
            // raises it. Chair 1 thus gets lagoon wood and a honey seat; swapping the two
            // arguments would shift the wood colour.
            Piece chair = Kitchen.Chair("c", i == 1 ? Lagoon : Wood, new[] { Coral, Honey, Leaf }[i++]);
            // Adding .5 goes from the chair's corner to its middle, and 1.48 is the table's top.
            // At turns that into a point of the drawing, which Grow and Take then work with.
            var at = p.At(x + .5, y + .5, 1.48);
            p.Grow(at.X - 50, at.Y - 130);
            p.Take(chair, $"translate({Piece.N(at.X)} {Piece.N(at.Y)})");
        }
        return p;
    }

    /// <summary>
    /// The left bracket ends at 2.7, right under the board, while the right one runs from 2.5 to
    /// 3.0. The board comes after the face, so it crosses the right bracket.
    /// </summary>
    private static Piece ShelfHalfUp() =>
        new Piece("shelf-half-up", 2, 0)
            .Stand(0, 0, 2, 0, 3.6)
            .OnLeft(0, f =>
            {
                f.Rect(.1, 2.2, .12, .5, Slate, .03);
                f.Rect(1.7, 2.5, .12, .5, Slate, .03);
                f.Disc(1.1, 3.1, .05, Ink);
                f.Disc(.9, 3.2, .04, Ink);
            })
            .Box(.02, 0, 2.7, 1.95, .55, 2.82, Wood, .05, .03);
}
