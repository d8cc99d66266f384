/*
 * Draws a bowl of fruit, the dishes and the spots on the floor. Food and Dirt hand finished pieces
 * to All, while Fruit adds to a piece that a caller such as Table has begun, and returns it.
 * Crumbs and Puddle paint flat on the ground of a one by one piece from fixed formulas and shapes,
 * so the same arguments give the same picture.
 */
using static Art.Pal;

namespace Art;

/// <summary>Meals on their plates, and what is left of them on the floor.</summary>
public static partial class Kitchen
{
    /// <summary>
    /// z is the foot of the bowl, and the profile pairs are height and radius. Table passes 1.5 for
    /// its top at 1.48, so the bowl runs from 1.5 to 1.74.
    /// </summary>
    private static Piece Fruit(Piece p, double x, double y, double z) =>
        p.Turned(x, y, Coral.Mix(Berry, .3), true, (z, .12), (z + .08, .3), (z + .24, .4))
            .Ball(x - .14, y - .1, z + .34, .15, Honey)
            .Ball(x + .12, y - .14, z + .34, .15, Leaf)
            .Ball(x + .04, y + .1, z + .36, .16, Apricot);

    // Stands on the table, so its origin is the middle of the plate. The plate stays there when a hand takes the food.
    private static IEnumerable<Piece> Food()
    {
        yield return new Piece("food-apple", 1, 1)
            .Ball(.5, .5, .26, .22, Coral)
            .Sketch(.5, .5, .42, $"""
                <path d="M0 0Q1-6 4-9" stroke="{Bark}" stroke-width="2.5" fill="none" stroke-linecap="round"/>
                  {Forms.Blade(70, 12, 5, Leaf)}
                """, 12, 12);
        yield return new Piece("food-soup", 1, 1)
            .Turned(.5, .5, Lagoon, true, (0, .16), (.1, .3), (.24, .36))
            .Sketch(.5, .5, .24, $"""
                <ellipse rx="20" ry="9.5" fill="{Apricot}"/>
                  <circle cx="-7" cy="-2" r="3" fill="{Leaf}"/>
                  <circle cx="6" cy="2" r="3.5" fill="{Honey}"/>
                  <circle cx="2" cy="-4" r="2.4" fill="{Coral}"/>
                """)
            .Steam(.5, .5, .3);
        yield return new Piece("food-cake", 1, 1)
            .Turned(.5, .5, Sand, false, (.05, .24), (.2, .24))
            .Turned(.5, .5, Berry.Mix(Cream, .45), false, (.19, .25), (.36, .24))
            .Ball(.5, .5, .44, .08, Coral);
        yield return new Piece("food-empty", 1, 1).Turned(.5, .5, Milk.Mix(Sky, .18), true, (0, .2), (.06, .34));
    }

    /// <summary>What a child hoovers up or wipes away, each spot for itself.</summary>
    private static IEnumerable<Piece> Dirt() =>
    [
        Crumbs(1), Crumbs(2), Crumbs(3),
        Puddle("puddle-1", "M18 50Q10 22 40 24Q62 8 78 30Q98 46 78 66Q66 90 42 78Q20 80 18 50Z"),
        Puddle("puddle-2", "M12 44Q20 20 44 30Q70 14 84 36Q94 60 70 68Q48 92 32 70Q10 66 12 44Z"),
    ];

    private static Piece Crumbs(int number) => new Piece("crumbs-" + number, 1, 1).Stand(0, 0, 1, 1, 0).OnTop(0, f =>
    {
        for (int i = 0; i < 13; i++)
        {
            // Steps of 2.4 radians wind the crumbs outwards in a spiral, and number turns the
            // whole of it. The reach grows from .06 to .384; with size and shadow added it stays
            // below .47 from the middle, inside the tile.
            double angle = i * 2.4 + number * 1.3, far = .06 + i * .027, size = .045 + i % 3 * .015;
            double u = .5 + Math.Cos(angle) * far, v = .5 + Math.Sin(angle) * far;
            f.Disc(u + .02, v + .02, size, Plum, .25);
            f.Disc(u, v, size, i % 4 == 0 ? Honey : Bark.Mix(Wood, i % 3 * .4));
        }

        // what is left of the biscuit tells what the crumbs are
        const string Bitten = "M-22-6A22 22 0 1 1 14 16Q10 6 1 8Q-2-2-11 1Q-13-8-22-6Z";
        // The transform attribute stays open here, so that a further move can be added; whoever
        // uses it must close the quote. Crumbs(2) gives translate(52 46) rotate(230).
        string turned = $"transform=\"translate({46 + number * 3} {54 - number * 4}) rotate({number * 115})";
        f.Path(Bitten, Bark, $"{turned} translate(2.5 2.5)\"");
        f.Path(Bitten, Wood.Mix(Honey, .35).Mix(Cream, .15), turned + "\"");
        // Lines of no length with round caps come out as dots.
        f.Path("M-8-14h0M4-10h0M10 2h0M-1-17h0", Bark, $"{turned}\" stroke=\"{Bark}\" stroke-width=\"5.5\" stroke-linecap=\"round\"");
    });

    private static Piece Puddle(string name, string shape) => new Piece(name, 1, 1).Stand(0, 0, 1, 1, 0).OnTop(0, f =>
    {
        f.Path(shape, Lagoon.Mix(Milk, .1), "opacity=\".4\"");
        // Scaling by .92 and moving by 3 takes 50 to 49, so the middle hardly shifts and a rim of
        // the first shape stays visible.
        f.Path(shape, Sky.Mix(Milk, .12), "opacity=\".9\" transform=\"translate(3 3) scale(.92)\"");
        f.Shape(.44, .42, "M-20 4Q-14-14 6-14Q-8-6-12 6Z", Milk, 1, "opacity=\".9\"");
        f.Disc(.64, .62, .05, Milk, .8);
    });
}
