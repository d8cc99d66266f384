using static Art.Forms;
using static Art.Pal;

namespace Art;

/// <summary>Tall walls with their patterns, low partitions in pieces of one cell, doors and windows.</summary>
public static partial class Walls
{
    public const double Height = 4.7, Low = 1.0;

    public static IEnumerable<Piece> All() =>
    [
        Right("kitchen", 13, Kitchen, corner: true), Left("kitchen-left", 9, Kitchen, corner: true),
        Right("boys", 10, (f, len) => Striped(f, len, Sky, Star)),
        Right("hallway", 7, (f, len) => Striped(f, len, Apricot)), Right("hobby", 9, (f, len) => Striped(f, len, Honey)),
        Left("bathroom", 9, Bathroom), Left("parents", 10, (f, len) => Striped(f, len, Berry)),
        Left("little", 9, (f, len) => Striped(f, len, Lilac)), Left("parents-faded", 10, (f, len) => Faded(f, len, Berry)),
        Left("little-faded", 9, (f, len) => Faded(f, len, Lilac)),
        Left("parents-hearts", 10, (f, len) => Motifs(f, len, Berry, Heart)),
        Left("little-clouds", 9, (f, len) => Motifs(f, len, Sky, Cloud)),
        Left("little-moons", 9, (f, len) => Motifs(f, len, Lilac, Moon)),
        Right("boys-stars", 10, (f, len) => Motifs(f, len, Sky, Star)), PartitionX(), PartitionY(), FrontDoor(),
        FrontDoorOpen(), RoomDoor(), .. Windows(),
    ];

    private static Piece Right(string room, double length, Action<Face, double> pattern, bool corner = false) =>
        new Piece("wall-" + room, length, 0)
            .Box(corner ? -.3 : 0, -.3, 0, length, 0, Height, Cream, .02, .02, 0, Milk)
            .OnLeft(0, f => Papered(f, length, pattern, corner));

    private static Piece Left(string room, double length, Action<Face, double> pattern, bool corner = false) =>
        new Piece("wall-" + room, 0, length)
            .Box(-.3, 0, 0, 0, length, Height, Cream, .02, .02, 0, Milk)
            .OnRight(0, f => Papered(f, length, pattern, corner));

    private static void Papered(Face f, double length, Action<Face, double> pattern, bool corner)
    {
        pattern(f, length);
        Trim(f, length);
        if (corner)
            f.Fade(0, 1.6, 0, Height, .15);
    }

    private static void Trim(Face f, double len)
    {
        f.Rect(0, 0, len, .32, Plum, 0, .12);
        f.Rect(0, 0, len, .26, Milk.Mix(Sand, .12));
        f.Rect(0, .21, len, .05, Milk);
        f.Rect(0, Height - .2, len, .05, Plum, 0, .1);
        f.Rect(0, Height - .16, len, .16, Milk);
        f.Foot(0, 0, len, 1.5, .09);
    }

    private static void Kitchen(Face f, double len) => Tiled(f, len, Mint, Lagoon, 1.7, 2);

    private static void Bathroom(Face f, double len) => Tiled(f, len, Lagoon.Mix(Sky, .45), Lagoon, 1.1, 3);

    private static void Tiled(Face f, double len, Col wall, Col grout, double from, int rows)
    {
        Col paint = wall.Mix(Milk, .5);
        f.Rect(0, 0, len, Height, paint);
        f.Rect(0, 0, len, from, paint.Mix(wall, .18));
        f.Rect(0, from, len, .04 + rows * .56, grout.Mix(Milk, .5));
        for (int r = 0; r < rows; r++)
        {
            for (double u = r % 2 * -.25; u < len; u += .5)
            {
                double a = Math.Max(u, 0) + .02, b = Math.Min(u + .5, len) - .02, v = from + .03 + r * .56;
                Col tile = Milk.Mix(wall, (int)(u * 2 + r * 3 + 9) % 4 * .09);
                f.Rect(a, v, b - a, .52, tile, .05);
                f.Rect(a + .05, v + .42, Math.Max(b - a - .1, .02), .05, Milk, .02, .9);
            }
        }

        f.Rect(0, from + rows * .56 + .02, len, .1, Honey);
        f.Rect(0, from + rows * .56 + .08, len, .04, Honey.Mix(Milk, .5));
    }

    private static void Striped(Face f, double len, Col c, string? motif = null)
    {
        Col paint = c.Mix(Cream, .62), stripe = c.Mix(Cream, .78);
        f.Rect(0, 0, len, Height, paint);
        for (double u = .25; u < len; u += 1)
            f.Rect(u, 1.3, .5, Height - 1.3, stripe);

        if (motif != null)
            for (int i = 0; i + 1 <= len; i++)
                f.Shape(i + .5, 2.2 + i % 2 * .95, motif, Milk, .5, "opacity=\".9\"");
        Wainscot(f, len, c);
    }

    private static void Wainscot(Face f, double len, Col c)
    {
        Col board = Cream.Mix(c, .1);
        f.Rect(0, 0, len, 1.3, board);
        for (double u = .12; u < len - .5; u += 1)
        {
            f.Rect(u, .42, .76, .7, board.Mix(c, .3).Mix(Plum, .06), .08);
            f.Rect(u + .03, .42, .73, .66, board.Mix(c, .1), .07);
        }
        f.Rect(0, 1.23, len, .06, Plum, 0, .16);
        f.Rect(0, 1.27, len, .1, Milk);
    }

    private static void Motifs(Face f, double len, Col c, string motif)
    {
        f.Rect(0, 0, len, Height, c.Mix(Cream, .68));
        for (int row = 0; row < 4; row++)
            for (double u = .5 + row % 2 * .6; u < len - .2; u += 1.2)
                f.Shape(u, 1.75 + row * .78, motif, row % 2 == 0 ? c.Mix(Cream, .3) : Milk, .8);
        Wainscot(f, len, c);
    }

    private static void Faded(Face f, double len, Col c)
    {
        Col old = c.Mix(Sand, .72).Mix(Stone, .25);
        f.Rect(0, 0, len, Height, old);
        for (double u = .25; u < len; u += 1)
            f.Rect(u, 1.3, .5, Height - 1.3, old.Mix(Cream, .25));

        // patches where the paint has come off, and one where a picture used to hang
        for (double u = .9; u < len - .6; u += 2.3)
        {
            double high = 2.1 + (int)(u * 37) % 120 * .01;
            f.Path(Cells($"M{-u - .3} {high}q12 22 30 12t34 8q14-14 2-26t-30-14q-34-6-36 20Z"), Sand.Mix(Milk, .5), "opacity=\".8\"");
        }

        f.Rect(len * .55, 2.5, 1.2, 1, old.Mix(Milk, .4), .04);
        Wainscot(f, len, Stone);
    }

    /// <summary>Half of how thick a low wall is.</summary>
    private const double Half = .14;

    // One cell of a low wall, and beyond it as far as a wall across reaches: at a corner both end in one line, and along a
    // wall the next piece covers it.
    private static Piece PartitionX() => Block(new Piece("partition-x", 1, 0), 0, -Half, 1 + Half, Half);
    private static Piece PartitionY() => Block(new Piece("partition-y", 0, 1), -Half, 0, Half, 1 + Half);

    private static Piece Block(Piece p, double x0, double y0, double x1, double y1)
    {
        const double Shade = .22;
        double w = x1 - x0, d = y1 - y0;
        p.OnTop(0, f => f.Rect(Half, Half, w > d ? 1 : Shade, w > d ? Shade : 1, Plum, 0, .1));
        p.Stand(x0, y0, x1, y1, Low);
        p.OnLeft(y1, f => PartitionSide(f, x0, w));
        p.OnRight(x1, f => PartitionSide(f, y0, d));
        return p.OnTop(Low, f => f.Rect(x0, y0, w, d, Milk));
    }

    private static void PartitionSide(Face f, double from, double length)
    {
        Col c = Milk.Mix(Sand, .28);
        f.Rect(from, 0, length, Low, c);
        f.Foot(from, 0, length, .75, .17);
        if (length > 1)
        {
            f.Rect(from + .225, .26, .69, .46, c.Mix(Plum, .1), .07);
            f.Rect(from + .25, .26, .665, .43, c.Mix(Milk, .25), .06);
        }

        f.Rect(from, 0, length, .12, Milk.Mix(Sand, .1));
        f.Rect(from, Low - .16, length, .05, Plum, 0, .12);
        f.Rect(from, Low - .12, length, .12, Milk);
    }
}
