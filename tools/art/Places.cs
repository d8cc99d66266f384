using static Art.Pal;

namespace Art;

/// <summary>Garden behind the house, the furniture shop, and the small flat where the family used to live.</summary>
public static class Places
{
    public static IEnumerable<Piece> All() =>
    [
        HouseFront(), PorchRoof(), Doormat(), Terrace(), SoftGround(), ShopFloor(), ShopWall("shop-wall", 36),
        ShopWall("shop-wall-left", 14).ForLeftWall("shop-wall-left"), ShopDoors(), ShopDoorsOpen(), Awning("awning-coral", Coral),
        Awning("awning-lagoon", Lagoon), Platform(), Counter(), FlatFloor(), FlatWall("flat-wall", 12),
        FlatWall("flat-wall-left", 9).ForLeftWall("flat-wall-left"), LaundryLine(), ChairsOnTable(), ShelfHalfUp(),
    ];

    private static Piece HouseFront()
    {
        Col wall = Cream.Mix(Honey, .12), roof = Coral.Mix(Apricot, .35);
        var p = new Piece("house-front", 16, 0).Shadow(0, -.2, 15.9, .06, .05);
        p.Box(0, -.3, 0, 16, 0, 4.4, wall, .02, .02, 0, Milk);
        p.OnLeft(0, f =>
        {
            for (double v = .5; v < 4.3; v += .42)
                f.Rect(0, v, 16, .03, Plum, 0, .07);
            f.Rect(0, 0, 16, .4, Stone.Mix(Sand, .4));
            f.Rect(0, .36, 16, .05, Milk);
            f.Foot(0, 0, 16, 1.2, .12);
            f.Rect(0, 4.05, 16, .35, Plum, 0, .13);
            foreach (double u in new[] { 1.1, 4.4, 7.7 })
                Window(f, u);
            f.Rect(11.9, 0, 2.2, 3.5, Milk, .06);
            f.Rect(12.06, 0, 1.88, 3.36, Deep(Sky), .05);
            f.Rect(12.1, 0, 1.8, 3.32, Sky.Mix(Lagoon, .45), .05);
            f.Panel(12.32, .35, 1.36, 1.05, Sky.Mix(Lagoon, .25), .1);
            f.Disc(13, 2.4, .52, Milk);
            f.Disc(13, 2.4, .43, Sky.Mix(Milk, .5));
            f.Shape(13, 2.4, Forms.Heart, Coral, .9);
            f.Knob(13.72, 1.55, Honey, .1);
        });

        // the roof leans back, away from the garden
        p.Flat(Left(roof), (-.3, .35, 4.2), (16.3, .35, 4.2), (16.3, -2.6, 5.9), (-.3, -2.6, 5.9));
        static double Y(double t) => .35 - t * 2.95;
        static double Z(double t) => 4.2 + t * 1.7;
        for (int row = 0; row < 6; row++)
        {
            double a = row / 6.0, b = a + .035;
            p.Flat(Deep(roof), (-.3, Y(a), Z(a)), (16.3, Y(a), Z(a)), (16.3, Y(b), Z(b)), (-.3, Y(b), Z(b)));
            for (double x = -.3 + row % 2 * .4; x < 16.3; x += .8)
                p.Flat(
                    Deep(roof), (x, Y(a), Z(a)), (x + .04, Y(a), Z(a)), (x + .04, Y(a + 1 / 6.0), Z(a + 1 / 6.0)),
                    (x, Y(a + 1 / 6.0), Z(a + 1 / 6.0)));
        }
        p.Bar((-.3, -2.6, 5.9), (16.3, -2.6, 5.9), .1, roof);
        p.Bar((-.3, .38, 4.18), (16.3, .38, 4.18), .09, Milk);
        p.Box(3, -1.9, 4.9, 3.9, -1.2, 6.9, Sand.Mix(Coral, .25), .05, .04);
        return p.Box(2.9, -2, 6.9, 4, -1.1, 7.1, Milk, .05, .05);
    }

    private static void Window(Face f, double u)
    {
        f.Rect(u - .14, 1.5, 2.08, 1.95, Milk, .06);
        f.Rect(u, 1.62, 1.8, 1.7, Sky.Mix(Milk, .35), .04);
        f.Rect(u, 1.62, 1.8, .7, Sky.Mix(Lagoon, .2), 0, .35);
        f.Path(
            $"M{Piece.N(u * 100)} 332H{Piece.N(u * 100 + 62)}Q{Piece.N(u * 100 + 50)} 240 {Piece.N(u * 100)} 220Z",
            Coral.Mix(Milk, .35));
        f.Path(
            $"M{Piece.N(u * 100 + 180)} 332H{Piece.N(u * 100 + 118)}Q{Piece.N(u * 100 + 130)} 240 {Piece.N(u * 100 + 180)} 220Z",
            Coral.Mix(Milk, .35));
        f.Rect(u + .86, 1.62, .08, 1.7, Milk);
        f.Rect(u, 2.5, 1.8, .07, Milk);
        foreach (int side in new[] { -1, 1 })
        {
            double shutter = side < 0 ? u - .72 : u + 1.97;
            f.Rect(shutter, 1.52, .55, 1.9, Lagoon, .05);
            for (int i = 0; i < 7; i++)
                f.Rect(shutter + .07, 1.62 + i * .25, .41, .15, Lagoon.Mix(Milk, .28), .03);
        }
        f.Rect(u - .2, 1.16, 2.2, .34, Wood, .05);
        f.Rect(u - .2, 1.44, 2.2, .05, Glint(Wood), .02);
        for (int i = 0; i < 7; i++)
        {
            f.Disc(u + .05 + i * .29, 1.52 + i % 2 * .07, .15, Leaf);
            f.Disc(u + .05 + i * .29, 1.6 + i % 2 * .08, .085, new[] { Coral, Honey, Berry }[i % 3]);
        }
    }

    private static Piece PorchRoof()
    {
        Col roof = Coral.Mix(Apricot, .35);
        var p = new Piece("porch-roof", 6, 2).Stand(0, 0, 6, 2, 3.9);
        p.Post(.2, 1.85, 0, .16, .12, Milk);
        p.Post(.2, 1.85, .14, 3.5, .08, Milk);
        p.Post(5.8, 1.85, 0, .16, .12, Milk);
        p.Post(5.8, 1.85, .14, 3.5, .08, Milk);
        p.Box(0, 0, 3.5, 6, 2, 3.72, Milk, .06, .04);
        p.Box(.08, 0, 3.7, 5.92, 1.92, 3.86, roof, .06, .05);
        return p.OnTop(3.86, f =>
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
                f.Shape(1, .5, Forms.Heart, Coral, .9);
            });

    private static Piece Terrace() =>
        new Piece("terrace", 9, 15)
            .Box(0, 0, 0, 9, 15, .08, Sand.Mix(Wood, .2), .2, .03)
            .OnTop(.08, f =>
            {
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
                for (int i = 0; i < 90; i++)
                    f.Rect(.9 + i * 3.37 % 9.1, .9 + i * 5.13 % 11.1, .2, .07, i % 2 == 0 ? Wood.Mix(Sand, .4) : Milk, .03, .5);
                f.Light(.25, .25, 10.5, 12.5, 5, 6, 8, .35);
            });

    private static Piece ShopFloor()
    {
        return Rooms.Slab(new Piece("floor-shop", 36, 14)).OnTop(0, f =>
        {
            f.Rect(0, 0, 36, 14, Sand);
            for (int i = 0; i < 18; i++)
                for (int j = 0; j < 7; j++)
                    f.Rect(i * 2 + .03, j * 2 + .03, 1.94, 1.94, (i + j) % 2 == 0 ? Cream : Apricot.Mix(Cream, .62), .1);
            f.Rect(0, 6, 36, 2, Coral, 0, .16);
            f.Rect(0, 6.1, 36, .08, Coral, 0, .5);
            f.Rect(0, 7.82, 36, .08, Coral, 0, .5);
            f.Light(0, 0, 36, 14, 16, 6, 18, .4);
            f.Fade(0, 1.5, 0, 14, .14);
            f.Foot(0, 0, 36, 1.5, .14);
        });
    }

    private static Piece ShopWall(string name, double length)
    {
        Col wall = Apricot.Mix(Cream, .62);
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
                for (double u = 1; u < length; u += 2)
                    f.Shape(u, 2.1, Forms.Star, Milk, .8, "opacity=\".8\"");
            });
    }

    private static void ShopDoorLeaf(Face f, double u)
    {
        f.Rect(u, .06, 1.9, 3.5, Lagoon, .05);
        f.Rect(u + .14, .2, 1.62, 3.22, Sky.Mix(Milk, .5), .04);
        f.Path(
            $"M{Piece.N(u * 100 + 30)} 60L{Piece.N(u * 100 + 110)} 320H{Piece.N(u * 100 + 150)}L{Piece.N(u * 100 + 70)} 60Z",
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
                f.Shape(2, 3.8, Forms.Star, Cream, .6);
            })
            .ForLeftWall("shop-doors");

    private static Piece ShopDoorsOpen() =>
        new Piece("shop-doors-open", 4, 0)
            .Stand(0, 0, 4, 0, 4.2)
            .OnLeft(0, f =>
            {
                f.Rect(0, 0, 4, 3.9, Milk, .06);
                f.Rect(.08, .06, 3.84, 3.5, Sky.Mix(Milk, .35));
                f.Rect(.08, .06, 3.84, .9, Leaf.Mix(Milk, .2));
                f.Disc(1.4, 1.1, .4, Leaf);
                f.Disc(2.5, 1.05, .5, Pine.Mix(Leaf, .5));
                f.Shape(2, 2.9, Forms.Cloud, Milk, 1.4);
                f.Rect(.08, .06, .5, 3.5, Lagoon, .04);
                f.Rect(3.42, .06, .5, 3.5, Lagoon, .04);
                f.Rect(0, 3.6, 4, .4, Coral, .06);
                f.Shape(2, 3.8, Forms.Star, Cream, .6);
            })
            .ForLeftWall("shop-doors-open");

    private static Piece Awning(string name, Col c)
    {
        var p = new Piece(name, 4, 0).Stand(0, 0, 4, 0, 3.9);
        for (int i = 0; i < 8; i++)
        {
            Col cloth = i % 2 == 0 ? c : Cream;
            double a = i * .5, b = a + .5;
            p.Flat(Top(cloth), (a, 0, 3.95), (b, 0, 3.95), (b, 1.1, 3.3), (a, 1.1, 3.3));
            p.OnLeft(1.1, f =>
                f.Path($"M{Piece.N(a * 100)} 331H{Piece.N(b * 100)}V312A25 20 0 0 0 {Piece.N(a * 100)} 312Z", cloth));
        }
        return p.Bar((0, 0, 3.97), (4, 0, 3.97), .06, Wood);
    }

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
        return p.Ball(2.3, .5, 1.8, .12, Honey);
    }

    private static Piece FlatFloor() =>
        Rooms.Slab(new Piece("floor-flat", 12, 9)).OnTop(0, f =>
        {
            f.Rect(0, 0, 12, 9, Bark);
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
        return new Piece(name, length, 0)
            .Box(name.EndsWith("left") ? 0 : -.3, -.3, 0, length, 0, Walls.Height, Cream, .02, .02, 0, Milk)
            .OnLeft(0, f =>
            {
                f.Rect(0, 0, length, 4.7, wall);
                for (int row = 0; row < 5; row++)
                {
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
            f.Line("M0 410Q250 372 500 410", Bark, .04);
            foreach (var (u, c, w) in new[]
            {
                (.5, Coral, .62), (1.3, Sky, .5), (2.0, Honey, .7), (2.95, Lilac, .5), (3.65, Mint, .66),
            })
            {
                f.Path(
                    $"M{Piece.N(u * 100)} 392H{Piece.N((u + w) * 100)}L{Piece.N((u + w) * 100 + 16)} 358L{Piece.N((u + w) * 100)} 350V300Q{Piece.N((u + w / 2) * 100)} 292 {Piece.N(u * 100)} 300V350L{Piece.N(u * 100 - 16)} 358Z",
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
        foreach (var (x, y) in new[] { (.3, .3), (1.6, .2), (1.0, .95) })
        {
            Piece chair = Kitchen.Chair("c", i == 1 ? Lagoon : Wood, new[] { Coral, Honey, Leaf }[i++]);
            var at = p.At(x + .5, y + .5, 1.48);
            p.Grow(at.X - 50, at.Y - 130);
            p.Take(chair, $"translate({Piece.N(at.X)} {Piece.N(at.Y)})");
        }
        return p;
    }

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
