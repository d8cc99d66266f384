/*
 * Draws the floor of each room, and single tiles in the same patterns. Floor first builds the
 * raised slab with its edges and its shade on the ground, then paints pattern, light and sunbeams
 * on top in that order, as the later layers tint the earlier ones. Checks and Planks serve both
 * rooms and tiles, so a relaid tile matches its kind of floor. Nothing here is random: all
 * variation is computed from positions and counters, so every run gives the same drawing.
 */
using static Art.Forms;
using static Art.Pal;

namespace Art;

/// <summary>Floors of the rooms, and single floor tiles for a room that is being relaid.</summary>
public static class Rooms
{
    public static IEnumerable<Piece> All() =>
    [
        Floor("kitchen", 13, 9, f => Checks(f, 13, 9, Apricot), [2, 8], [4]),
        Floor("boys", 10, 9, f => Planks(f, 10, 9, Wood.Mix(Sand, .25)), [2, 7]),
        Floor("hallway", 7, 9, f => Checks(f, 7, 9, Honey), front: new(3, GoesOn: true)),
        Floor("hobby", 9, 9, f => Planks(f, 9, 9, Wood.Mix(Honey, .15)), [4], front: new(0, GoesOn: true), side: new()),
        Floor("bathroom", 9, 9, f => Checks(f, 9, 9, Sky), [], [1]),
        Floor("parents", 9, 10, f => Planks(f, 9, 10, Wood.Mix(Coral, .14)), [], [4], side: new(3, GoesOn: true)),
        Floor("little", 9, 9, f => Planks(f, 9, 9, Wood.Mix(Sand, .3)), [], [4], front: new(), side: new(0, GoesOn: true)),
        Floor("hall", 17, 12, f => Planks(f, 17, 12, Wood.Mix(Honey, .1)), dappled: true, front: new(0, GoesOn: true), side: new(0, GoesOn: true)), .. Tiles(),
    ];

    /// <param name="right">Where the windows of the right-hand wall begin.</param>
    /// <param name="left">The same for the left-hand wall.</param>
    /// <param name="front">None when other rooms hide it.</param>
    /// <param name="side">The same for the right-hand edge.</param>
    private static Piece Floor(
        string room, double w, double d, Action<Face> pattern, double[]? right = null, double[]? left = null, bool dappled = false,
        OpenEdge? front = null, OpenEdge? side = null)
    {
        // A null edge casts no shade, while new() is an open edge with From 0 that tapers off, as
        // a struct made so has zero and false in its fields.
        var p = Slab(new Piece("floor-" + room, w, d), front, side, Pine);
        return p.OnTop(0, f =>
        {
            pattern(f);
            f.Light(0, 0, w, d, w * .45, d * .45, Math.Max(w, d) * .62, .34);
            f.Fade(0, 1.3, 0, d, .13);
            f.Foot(0, 0, w, 1.3, .13);
            // The beam is 4 long in a room at least 7 deep and shorter in a shallower one: a depth
            // of 6 gives 3. As it starts at 1.4, it then ends at 4.4, still on the floor.
            foreach (double x in right ?? [])
                Sunbeam(f, x, 2, Math.Min(4, d - 3));
            foreach (double y in left ?? [])
                Sunbeam(f, y, 2, 3.2, fromLeft: true);
            if (dappled)
                Dapples(f, w, d);
        });
    }

    /// <summary>The visible edge of a floor that lies higher than the ground, with its shade.</summary>
    public static Piece Slab(Piece p) => Slab(p, new OpenEdge(), new OpenEdge(), Plum);

    private static Piece Slab(Piece p, OpenEdge? front, OpenEdge? side, Col shade)
    {
        Col edge = Sand.Mix(Bark, .3);
        double w = p.W, d = p.D;
        p.Stand(0, 0, w, d, -.45);
        // The house's own shade on the ground. Its ends meet those of the next floor, so it never lies there twice.
        foreach (double far in new[] { .35, .7 })
            p.OnTop(-.45, f =>
            {
                // Two strips, .35 and .7 wide, start at the same edge, so the inner half is shaded
                // twice and the shade fades outwards. With From 3 and Slant 1 the wide strip
                // starts at 3 by the wall and at 3.7 outside, parallel to its other end; with
                // Slant 5 it would start at 6.5 there.
                if (front is { } x)
                    f.Path(Cells($"M{x.From} {d}H{w}l{far} {far}H{x.From + far * x.Slant}Z"), shade, "opacity=\".16\"");
                // The same strip with the axes exchanged, for the right-hand edge. Both end in the
                // same diagonal at the corner, so they meet there without overlapping.
                if (side is { } y)
                    f.Path(Cells($"M{w} {y.From}V{d}l{far} {far}V{y.From + far * y.Slant}Z"), shade, "opacity=\".16\"");
            });
        // The side hangs from the floor at 0 down to the ground at -.45: the plain edge first,
        // then a lighter strip along its top and a shade at its foot.
        p.OnLeft(d, f =>
        {
            f.Rect(0, -.45, w, .45, edge);
            f.Rect(0, -.07, w, .07, Glint(edge));
            f.Foot(0, -.45, w, .3, .22);
        });
        p.OnRight(w, f =>
        {
            f.Rect(0, -.45, d, .45, edge);
            f.Rect(0, -.07, d, .07, edge.Mix(Milk, .35));
            f.Foot(0, -.45, d, .3, .22);
        });
        return p;
    }

    /// <summary>The open side lies under the garden's trees: light between their leaves.</summary>
    private static void Dapples(Face f, double w, double d)
    {
        const string Spot = "M-60 0Q-30-44 20-34Q62-20 58 6Q40 42-4 38Q-48 34-60 0Z";
        // Two patches, placed as shares of the room's size, so they move with it.
        foreach (var (u, v) in new[] { (.2, .7), (.62, .78) })
        {
            f.Light(w * u - 3.2, d * v - 2.2, 6.4, 4.4, w * u, d * v, 2.2, .4);
            for (int i = 0; i < 16; i++)
            {
                // A turn of 2.4 radians per spot and a distance that grows with the root of i
                // spread the spots evenly, without rows. Stretched by 1.3 and .8, they stay within
                // 3 and 1.9 of the centre, inside the light drawn before them.
                double angle = i * 2.4, far = Math.Sqrt(i / 16.0) * 2.3, size = .95 - i % 4 * .17;
                string at = Cells($"{w * u + Math.Cos(angle) * far * 1.3} {d * v + Math.Sin(angle) * far * .8}");
                string transform = $"translate({at}) rotate({i * 47 % 180}) scale({Piece.N(size, 2)})";
                f.Path(Spot, Milk, $"transform=\"{transform}\" opacity=\".15\"");
            }
        }
    }

    /// <summary>Afternoon light that falls through a window, with the shade of its bars.</summary>
    private static void Sunbeam(Face f, double x, double w, double reach, bool fromLeft = false)
    {
        // The beam starts just beyond the shade along the wall, which Floor makes 1.3 deep. The
        // far end is shifted sideways by .35 of the length: 1.4 for a reach of 4.
        double from = 1.4, to = from + reach, lean = reach * .35;
        // Draws one slanted strip from a to b along the wall. For a window on the left the two
        // axes change places, and the lean goes along with them.
        void Beam(double a, double b, double o) =>
            f.Path(
                fromLeft
                    ? Cells($"M{from} {x + a}V{x + b}L{to} {x + b + lean}V{x + a + lean}Z")
                    : Cells($"M{x + a} {from}H{x + b}L{x + b + lean} {to}H{x + a + lean}Z"),
                Milk, $"opacity=\"{Piece.N(o, 2)}\"");

        // A faint strip a little wider than the window makes the soft border. The two bright panes
        // on it leave .12 between them for the bar: with w = 2 they run from .05 to .94 and from
        // 1.06 to 1.95.
        Beam(-.1, w + .1, .13);
        Beam(.05, w / 2 - .06, .26);
        Beam(w / 2 + .06, w - .05, .26);
    }

    private static void Checks(Face f, double w, double d, Col c)
    {
        f.Rect(0, 0, w, d, Sand.Mix(c, .15));
        // One tile for each whole cell, so w and d should be whole numbers, as they are for the
        // rooms above; a fraction would push the last tiles over the edge. The ground laid before
        // shows as joints.
        for (int i = 0; i < w; i++)
            for (int j = 0; j < d; j++)
                Tile(f, i, j, (i + j) % 2 == 0 ? Cream : c.Mix(Cream, .55));
    }

    private static void Tile(Face f, double u, double v, Col c)
    {
        // Each tile is inset by .025, so two neighbours leave a joint of .05. The pale strip near
        // its far edge is the shine.
        f.Rect(u + .025, v + .025, .95, .95, c, .07);
        f.Rect(u + .07, v + .05, .84, .035, Milk, .02, .6);
    }

    private static void Planks(Face f, double w, double d, Col wood)
    {
        Col[] tones = [wood.Mix(Cream, .2), wood.Mix(Cream, .3), wood.Mix(Honey, .25).Mix(Cream, .24), wood.Mix(Cream, .25)];
        f.Rect(0, 0, w, d, wood.Mix(Bark, .22));
        for (int row = 0; row < d * 2; row++)
        {
            // Rows are half a cell deep and boards 3 long. Starting each row at another point left
            // of the wall staggers the joints: row 1 starts at -1.7, so its first board shows from
            // 0 to 1.3 and the next from 1.3 to 4.3.
            for (double u = -(row * 1.7 % 3); u < w; u += 3)
            {
                double a = Math.Max(0, u), b = Math.Min(w, u + 3), v = row * .5;
                // Slivers are skipped; the inset below takes .024 off the length, which the limit
                // keeps well above zero.
                if (b - a < .1)
                    continue;

                // A number that looks random but depends only on the board's place. As u stays
                // above -3, adding 12 keeps it positive, which the index into tones needs. Row 1
                // at u = -1.7 gives 11.9, cut to 11, and so tone 3.
                int chance = (int)(row * 5 + u * 3 + 12);
                f.Rect(a + .012, v + .012, b - a - .024, .476, tones[chance % 4], .03);
                // Only longer boards get a line of grain. It starts at most .7 from the board's
                // end and takes .42 of its length, so it fits even on the shortest: .7 + .63 is
                // less than 1.5.
                if (b - a > 1.5)
                    f.Rect(
                        a + .3 + chance % 5 * .1, v + .14 + chance % 3 * .09, (b - a) * .42, .022, wood.Mix(Bark, .3), .01, .35);
            }
        }

        // Keeps the border off the single tiles, which are 1 by 1 and have no room for it.
        if (Math.Min(w, d) > 3)
            Inlay(f, w, d, wood);
    }

    /// <summary>A strip of darker wood that runs round the room, with a diamond in each corner.</summary>
    private static void Inlay(Face f, double w, double d, Col wood)
    {
        const double In = .62, Wide = .11;
        Col dark = wood.Mix(Bark, .42);
        f.Rect(In, In, w - 2 * In, Wide, dark, 0, .55);
        f.Rect(In, d - In - Wide, w - 2 * In, Wide, dark, 0, .55);
        // The side strips start and stop where the other two end, so no corner is painted twice.
        // In a room 9 deep they are 9 - 2 * .73 = 7.54 long.
        f.Rect(In, In + Wide, Wide, d - 2 * (In + Wide), dark, 0, .55);
        f.Rect(w - In - Wide, In + Wide, Wide, d - 2 * (In + Wide), dark, 0, .55);
        // The diamonds are centred on the crossings of the strips, .675 from the walls, and cover
        // the corners.
        foreach (double u in new[] { In + Wide / 2, w - In - Wide / 2 })
        {
            foreach (double v in new[] { In + Wide / 2, d - In - Wide / 2 })
            {
                f.Shape(u, v, "M0-24L24 0L0 24L-24 0Z", dark.Mix(Cream, .25));
                f.Shape(u, v, "M0-13L13 0L0 13L-13 0Z", wood.Mix(Cream, .45));
            }
        }
    }

    private static IEnumerable<Piece> Tiles()
    {
        // Puts every tile on a one-cell piece, with the pattern left to the caller. Tile leaves
        // its joints open, so its callers lay sand first; Planks lays its own ground.
        Piece One(string name, Action<Face> draw) =>
            new Piece("tile-" + name, 1, 1)
                .Stand(0, 0, 1, 1, 0)
                .OnTop(0, draw);

        foreach (var (name, c) in new[]
        {
            ("cream", Cream), ("apricot", Apricot.Mix(Cream, .55)), ("sky", Sky.Mix(Cream, .55)),
            ("honey", Honey.Mix(Cream, .55)), ("mint", Mint.Mix(Cream, .4)), ("lilac", Lilac.Mix(Cream, .5)),
        })
            yield return One(name, f => Tile(f.Rect(0, 0, 1, 1, Sand), 0, 0, c));

        foreach (var (name, c) in new[] { ("oak", Wood), ("walnut", Bark.Mix(Wood, .4)), ("ash", Sand.Mix(Wood, .25)) })
            yield return One(name, f => Planks(f, 1, 1, c));

        yield return One("stars", f =>
        {
            Tile(f.Rect(0, 0, 1, 1, Sand), 0, 0, Sky.Mix(Cream, .4));
            f.Shape(.5, .5, Star, Honey.Mix(Cream, .2), .9);
        });
        yield return One("flowers", f =>
        {
            Tile(f.Rect(0, 0, 1, 1, Sand), 0, 0, Mint.Mix(Cream, .5));
            // Five petals, a fifth of a turn (1.257) apart. The heart goes on last, to cover the
            // place where they meet.
            for (int i = 0; i < 5; i++)
                f.Disc(.5 + Math.Cos(i * 1.257) * .15, .5 + Math.Sin(i * 1.257) * .15, .11, Berry.Mix(Cream, .4));
            f.Disc(.5, .5, .09, Honey);
        });
    }

    /// <summary>An edge of a floor that lies open to the lawn from a cell on.</summary>
    /// <param name="GoesOn">Its shade begins where that of another floor ends; else it tapers off.</param>
    private readonly record struct OpenEdge(double From, bool GoesOn)
    {
        /// <summary>
        /// How far the outer end of the shade moves along the edge for each step away from the
        /// house: 1 runs parallel to the neighbour's end, 5 cuts it off at a flat angle.
        /// </summary>
        public double Slant => GoesOn ? 1 : 5;
    }
}
