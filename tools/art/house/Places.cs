/*
 * Lists the pieces of house, garden, shop and flat in All, and draws the house front, porch,
 * doormat and the two grounds. HouseFront builds wall and roof and leaves the painted side to
 * HouseFrontSide, which calls Window for each window. Patterns such as tiles, slats and flowers
 * come from loop counters and not from chance, so a piece looks the same each time it is drawn.
 */
using Leaflock.Content;
using static Art.Forms;
using static Art.Pal;

namespace Art;

/// <summary>The garden behind the house; shop and flat have files of their own.</summary>
public static partial class Places
{
    /// <summary>
    /// The wall lengths given here must agree with the floors: ShopPlan.Long by 14 for the shop, 12
    /// by 9 for the flat. The name of a left wall must end in left, since the wall methods test for
    /// it.
    /// </summary>
    public static IEnumerable<Piece> All() =>
    [
        HouseFront(), PorchRoof(), Doormat(), Terrace(), SoftGround(), ShopFloor(), ShopWall("shop-wall", ShopPlan.Long),
        ShopWall("shop-wall-left", 14).ForLeftWall("shop-wall-left"), ShopDoors(), ShopDoorsOpen(), Awning("awning-coral", Coral),
        Awning("awning-lagoon", Lagoon), Platform(), Counter(), FlatFloor(), FlatWall("flat-wall", 12),
        FlatWall("flat-wall-left", 9).ForLeftWall("flat-wall-left"), LaundryLine(), ChairsOnTable(), ShelfHalfUp(),
    ];

    private static Piece HouseFront()
    {
        Col wall = Cream.Mix(Honey, .12), roof = Coral.Mix(Apricot, .35);
        var p = new Piece("house-front", 16, 0).Shadow(0, -.2, 15.9, .06, .05);
        p.Box(0, -.3, 0, 16, 0, 5.1, wall, .02, .02, 0, Milk);
        p.OnLeft(0, HouseFrontSide);

        // the roof leans back, away from the garden
        p.Flat(Left(roof), (-.3, .35, 4.9), (16.3, .35, 4.9), (16.3, -2.6, 6.6), (-.3, -2.6, 6.6));
        // Y and Z follow the roof's slope, from 0 at the eaves to 1 at the ridge: Y(1) is -2.6 and
        // Z(1) is 6.6, the corners of the surface above. If those corners change, both formulas
        // have to change too.
        static double Y(double t) => .35 - t * 2.95;
        static double Z(double t) => 4.9 + t * 1.7;
        for (int row = 0; row < 6; row++)
        {
            // Each row is a sixth of the slope, and b marks the lower end of a thin dark line
            // across it. Row 3 starts at a = .5, which is y -1.125 and height 5.75.
            double a = row / 6.0, b = a + .035;
            p.Flat(Deep(roof), (-.3, Y(a), Z(a)), (16.3, Y(a), Z(a)), (16.3, Y(b), Z(b)), (-.3, Y(b), Z(b)));
            // Odd rows shift their joints by .4, half a tile, and each joint runs up to the start
            // of the next row.
            for (double x = -.3 + row % 2 * .4; x < 16.3; x += .8)
                p.Flat(
                    Deep(roof), (x, Y(a), Z(a)), (x + .04, Y(a), Z(a)), (x + .04, Y(a + 1 / 6.0), Z(a + 1 / 6.0)),
                    (x, Y(a + 1 / 6.0), Z(a + 1 / 6.0)));
        }
        p.Bar((-.3, -2.6, 6.6), (16.3, -2.6, 6.6), .1, roof);
        // The gutter is drawn after the roof, so that it covers the lower edge.
        p.Bar((-.3, .38, 4.88), (16.3, .38, 4.88), .09, Milk);
        p.Box(3, -1.9, 5.6, 3.9, -1.2, 7.6, Sand.Mix(Coral, .25), .05, .04);
        return p.Box(2.9, -2, 7.6, 4, -1.1, 7.8, Milk, .05, .05);
    }

    private static void HouseFrontSide(Face f)
    {
        for (double v = .5; v < 5; v += .42)
            f.Rect(0, v, 16, .03, Plum, 0, .07);
        f.Rect(0, 0, 16, .4, Stone.Mix(Sand, .4));
        f.Rect(0, .36, 16, .05, Milk);
        f.Foot(0, 0, 16, 1.2, .12);
        f.Rect(0, 4.75, 16, .35, Plum, 0, .13);
        // With its shutters a window reaches from u - .72 to u + 2.52, so these two take .88 to
        // 4.12 and 4.68 to 7.92. Windows closer than 3.24 would overlap.
        foreach (double u in new[] { 1.6, 5.4 })
            Window(f, u);
        // Frame, dark rim and leaf lie on one another and share the middle at 13, which the panel,
        // the round window and the heart use too. Moving the door means moving them all.
        f.Rect(11.9, 0, 2.2, 4.1, Milk, .06);
        f.Rect(12.06, 0, 1.88, 3.96, Deep(Sky), .05);
        f.Rect(12.1, 0, 1.8, 3.92, Sky.Mix(Lagoon, .45), .05);
        f.Panel(12.32, .3, 1.36, .95, Sky.Mix(Lagoon, .25), .1);

        // Low enough to be seen below the porch.
        f.Disc(13, 1.88, .48, Milk);
        f.Disc(13, 1.88, .39, Sky.Mix(Milk, .5));
        f.Shape(13, 1.88, Heart, Coral, .85);
        f.Knob(13.72, 1.5, Honey, .1);
    }

    /// <summary>
    /// u is the left edge of the glass, which is 1.8 wide; everything else is measured from it. The
    /// curtains mirror each other, so .62 on the left becomes 1.8 - .62 = 1.18 on the right.
    /// </summary>
    private static void Window(Face f, double u)
    {
        f.Rect(u - .14, 1.5, 2.08, 1.95, Milk, .06);
        f.Rect(u, 1.62, 1.8, 1.7, Sky.Mix(Milk, .35), .04);
        f.Rect(u, 1.62, 1.8, .7, Sky.Mix(Lagoon, .2), 0, .35);
        f.Path(
            Cells($"M{u} 332H{u + .62}Q{u + .5} 240 {u} 220Z"),
            Coral.Mix(Milk, .35));
        f.Path(
            Cells($"M{u + 1.8} 332H{u + 1.18}Q{u + 1.3} 240 {u + 1.8} 220Z"),
            Coral.Mix(Milk, .35));
        f.Rect(u + .86, 1.62, .08, 1.7, Milk);
        f.Rect(u, 2.5, 1.8, .07, Milk);
        foreach (int side in new[] { -1, 1 })
        {
            // Both shutters are .55 wide and keep .17 from the glass, which leaves .03 between
            // them and the frame.
            double shutter = side < 0 ? u - .72 : u + 1.97;
            f.Rect(shutter, 1.52, .55, 1.9, Lagoon, .05);
            for (int i = 0; i < 7; i++)
                f.Rect(shutter + .07, 1.62 + i * .25, .41, .15, Lagoon.Mix(Milk, .28), .03);
        }
        f.Rect(u - .2, 1.16, 2.2, .34, Wood, .05);
        f.Rect(u - .2, 1.44, 2.2, .05, Glint(Wood), .02);
        // Leaves and blossoms go up and down in turn, and the blossom colours repeat after three.
        // They are drawn after the box, so they hang over its upper edge.
        for (int i = 0; i < 7; i++)
        {
            f.Disc(u + .05 + i * .29, 1.52 + i % 2 * .07, .15, Leaf);
            f.Disc(u + .05 + i * .29, 1.6 + i % 2 * .08, .085, new[] { Coral, Honey, Berry }[i % 3]);
        }
    }

    private static Piece PorchRoof()
    {
        Col roof = Coral.Mix(Apricot, .35);
        var p = new Piece("porch-roof", 6, 2).Stand(0, 0, 6, 2, 4.6);
        // There are posts at the front only; the back edge is y 0. Each shaft begins at .14,
        // inside its foot that ends at .16, and stops at 4.2, where the ceiling begins.
        p.Post(.2, 1.85, 0, .16, .12, Milk);
        p.Post(.2, 1.85, .14, 4.2, .08, Milk);
        p.Post(5.8, 1.85, 0, .16, .12, Milk);
        p.Post(5.8, 1.85, .14, 4.2, .08, Milk);
        p.Box(0, 0, 4.2, 6, 2, 4.42, Milk, .06, .04);
        p.Box(.08, 0, 4.4, 5.92, 1.92, 4.56, roof, .06, .05);
        return p.OnTop(4.56, f =>
        {
            for (int row = 0; row < 4; row++)
                for (double u = .12 + row % 2 * .35; u < 5.6; u += .7)
                    f.Rect(u, .06 + row * .46, Math.Min(.66, 5.86 - u), .42, roof.Mix(Milk, (int)(u * 10 + row) % 3 * .07), .08);
        });
    }

    private static Piece Doormat() =>
        new Piece("doormat", 2, 1)
            .Box(.1, .1, 0, 1.9, .9, .06, Bark.Mix(Wood, .4), .08, .02)
            .OnTop(.06, f =>
            {
                f.Rect(.2, .2, 1.6, .6, Honey, .06);
                f.Lying(1, .5, Heart, Coral, .9);
            });

    private static Piece Terrace() =>
        new Piece("terrace", 9, 15)
            .Box(0, 0, 0, 9, 15, .08, Sand.Mix(Wood, .2), .2, .03)
            .OnTop(.08, f =>
            {
                // Six by ten slabs of 1.44 at steps of about 1.49 leave joints of .05 and end at
                // 8.92 and 14.92, within the terrace. The mix has four steps of milk, and odd
                // slabs get a little apricot: i 1 and j 2 give .35 and .08.
                for (int i = 0; i < 6; i++)
                    for (int j = 0; j < 10; j++)
                        f.Rect(
                            .04 + i * 1.488, .04 + j * 1.493, 1.44, 1.44,
                            Sand.Mix(Milk, .25 + (i * 3 + j * 5) % 4 * .1).Mix(Apricot, (i + j) % 2 * .08), .12);
                f.Light(0, 0, 9, 15, 4, 6, 8, .35);
            });

    private static Piece SoftGround() =>
        new Piece("soft-ground", 11, 13)
            .Box(0, 0, 0, 11, 13, .05, Wood.Mix(Sand, .5), 1.6, .02)
            .OnTop(.05, f =>
            {
                f.Rect(.25, .25, 10.5, 12.5, Sand.Mix(Honey, .12).Mix(Milk, .2), 1.4);
                // The remainders scatter the flecks and keep them inside: they start between .9
                // and 10 one way and between .9 and 12 the other. Fleck 3 lands at 1.91 and 5.19,
                // as 10.11 leaves 1.01 and 15.39 leaves 4.29.
                for (int i = 0; i < 90; i++)
                    f.Rect(.9 + i * 3.37 % 9.1, .9 + i * 5.13 % 11.1, .2, .07, i % 2 == 0 ? Wood.Mix(Sand, .4) : Milk, .03, .5);
                f.Light(.25, .25, 10.5, 12.5, 5, 6, 8, .35);
            });
}
