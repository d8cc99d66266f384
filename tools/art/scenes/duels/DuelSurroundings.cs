/*
 * Draws the scenery that lies above and below the duels' playing field, as separate pieces in one
 * shared coordinate system. All yields the fixed pieces lazily, while Lawn is called by scenes
 * that bring their own name, ground, grass colour and definitions. Tuft and Bed are the building
 * blocks that the grassy pieces share. Positions come from Chance or from remainders of the index,
 * not from stored lists, so changing a count or a factor rearranges the picture.
 */
using static Art.Cardboard;
using static Art.Pal;
using static Art.Shapes;

namespace Art;

/// <summary>What high windows show above and below the duels.</summary>
public static class DuelSurroundings
{
    /// <summary>
    /// The strip below the duels runs from x -1180 to 1180 and from y 838 to 2038. Lawn, Beach and
    /// the hedge foot take their width from here, and Tuft measures its growth from Top.
    /// </summary>
    private const double Left = -1180, Wide = 2360, Top = 838, High = 1200;

    public static IEnumerable<UiPiece> All()
    {
        yield return Cardboard.Of("duel-sky", Left, -1900, Wide, 1060, UiNature.LongCloud(-640, -1015, 1.5, .78) + UiNature.Cloud(330, -1010, 1.2, .78)
            + UiNature.LongCloud(60, -1250, 2.1, .78) + UiNature.Cloud(-860, -1430, 2, .78) + UiNature.LongCloud(820, -1490, 1.9, .78)
            + UiNature.Cloud(-200, -1690, 1.7, .78), UiNature.Defs).Seamless();
        yield return Cardboard.Of("duel-balloon", -110, -130, 220, 290, AdventureWaterFight.HotAirBalloon());
        yield return Cardboard.Of("duel-pool", -220, -100, 440, 220, AdventureWaterFight.Pool());
        yield return Kite();
        yield return Beach();
        yield return Pond();
        yield return HedgeFoot();
        yield return UiPiece.Of("duel-flowers", -210, -160, 420, 260, Bed(0, 0, 0));
        yield return UiPiece.Centred("golf-duckling", 170, 130, DuelGolf.Duckling(0, 10, 1.1));
    }

    /// <summary>The lawn comes nearer: larger tufts and flowers, and a bed where it ends.</summary>
    public static UiPiece Lawn(string name, string ground, Col grass, string defs)
    {
        // The numbers added to i keep the ranges given to Chance apart: 40 to 73, 90 to 123, 130
        // to 163 and so on. With more than 40 tufts or daisies they would overlap, and places and
        // sizes would begin to share values. Tufts are drawn from the top down, so nearer ones
        // cover farther ones.
        string tufts = Repeat(34, i => Tuft(-1130 + Chance(i + 40) * 2260, 900 + i * 33, grass)),
            daisies = Repeat(34, i => UiNature.Blossom(-1130 + Chance(i + 90) * 2260, 880 + Chance(i + 130) * 900, 1.6 + Chance(i + 170), new[] { Milk, Honey, Berry.Mix(Milk, .3) }[i % 3])),
            border = Repeat(24, i => UiNature.Flower(-1150 + i * 100 + Chance(i + 210) * 40, 1815 + Chance(i + 250) * 50, 1.9 + Chance(i + 290) * .8, new[] { Coral, Honey, Lilac, Milk }[i % 4], Chance(i + 330) * 16 - 8));
        return UiPiece.Of(name + "-below", Left, Top, Wide, High, ground + tufts + daisies + Bed(-900, 1030, 0) + Bed(930, 1080, 1) + Bed(-940, 1500, 2) + Bed(900, 1580, 3) + border,
            defs + UiNature.Defs).Seamless();
    }

    /// <summary>
    /// Size grows with y: 1.67 at y 900 and 2.88 at y 1989. At the hedge foot y is about 30, far
    /// above Top, which gives about .70.
    /// </summary>
    private static string Tuft(double x, double y, Col grass) =>
        At(x, y, Fill("M-16 2Q-18 -12 -26 -20Q-10 -16 -8 -4Q-8 -20 -2 -30Q4 -18 3 -4Q8 -16 20 -20Q12 -10 13 2Z", grass, .7), 1.6 + (y - Top) / 900);

    /// <summary>
    /// Five flowers 65 apart, the second and fourth 40 lower, fanned from -14 to 14 degrees. The
    /// kind shifts both the colours and the chances, so kind 2 begins with Lilac and neighbouring
    /// beds differ.
    /// </summary>
    private static string Bed(double x, double y, int kind) => Repeat(5, i =>
        UiNature.Flower(x - 130 + i * 65, y + i % 2 * 40 + Chance(i + kind * 7) * 26, 1.9 + Chance(i + kind * 9) * .8, new[] { Coral, Honey, Lilac, Milk }[(i + kind) % 4], (i - 2) * 7));

    /// <summary>Its string leaves the window at the side.</summary>
    private static UiPiece Kite()
    {
        // One DuelLight serves one picture: it paints the shapes, and its Defs, evaluated after
        // them, go into the same piece.
        var l = new DuelLight();
        string Bow(double x, double y, Col c, double turn) => At(x, y, Fill("M0 0L-30 -17V17ZM0 0L30 -17V17Z", c) + Dot(0, 0, 7, Milk), 1, turn);
        // The frame reaches 670 to the right, though the kite ends at 100, to hold the string up
        // to x 660. String and tail come first so that the bows and the kite cover them.
        return UiPiece.Of("duel-kite", -130, -150, 800, 580, Line("M0 0C110 130 330 240 660 270", Milk, 5, .85) + Line("M0 130C-40 190 30 220 -10 280S-50 350 -20 400", Milk, 6)
            + Bow(-1, 205, Honey, 14) + Bow(-6, 272, Lagoon, -12) + Bow(-32, 345, Coral, 16)
            + l.Shape(Coral, "M0 -130L100 -20L0 130L-100 -20Z", 6) + Fill("M0 -130L100 -20H0Z", Honey) + Fill("M0 -20V130L-100 -20Z", Lagoon)
            + Line("M0 -126V126M-96 -20H96", Milk, 6) + Fill("M0 -130L-100 -20L-78 -20L0 -106Z", "#ffffff", .35), l.Defs);
    }

    /// <summary>The grass in front of the mittens' hedge.</summary>
    private static UiPiece HedgeFoot() => UiPiece.Of("mitten-hedge-foot", Left, -130, Wide, 230, Box(Left, -3, Wide, 90, 0, "url(#shade)")
        + Repeat(27, i => Oval(Left + i * 92, -10 + i * 7 % 4 * 5, 66, 34, Leaf.Mix(Pine, .75)))
        + Repeat(46, i => Tuft(Left + 10 + i * 52, 30 + Chance(i) * 16, Leaf.Mix(Pine, .3)))
        + Repeat(22, i => UiNature.Flower(-1130 + i * 107 + Chance(i + 20) * 50, 38 + Chance(i + 50) * 24, 1 + Chance(i + 80) * .4, new[] { Milk, Coral, Honey, Lilac }[i * 3 % 4], Chance(i + 110) * 16 - 8)),
        UiPiece.Down("shade", -3, 87, (0, Pine, .5), (1, Pine, 0))).Seamless();

    private static UiPiece Beach()
    {
        var l = new DuelLight();
        // Remainders scatter the marks without chance: i = 7 lands at x -747, y 1237. As 379 and
        // 2250 share no factor, no two of the 36 marks have the same x.
        string ripples = Repeat(36, i => $"M{-1150 + i * 379 % 2250} {880 + i * 211 % 1120}q34 -16 68 0t68 0");
        string Shell(double x, double y, Col c) => At(x, y, DuelSports.Shell(c), 2);
        string Towel(double x, double y, Col c, double turn) => At(x, y, Box(-150, -84, 316, 186, 14, "#b9854a", .3) + l.Box(Milk, -160, -95, 320, 186, 14)
            + Repeat(4, i => Box(-136 + i * 76, -92, 38, 178, 0, c)), 1, turn);
        return UiPiece.Of("beach-below", Left, Top, Wide, High, Box(Left, Top, Wide, High, 0, "url(#near)") + Line(ripples, "#d2955a", 8, .32)
            + Towel(-560, 1330, Lagoon, -9) + At(-850, 1300, DuelSports.Parasol(l, Coral), 1.7) + At(470, 1330, DuelSports.Castle(l), 2.1)
            + At(880, 1130, AdventureBeachRace.SwimmingRing(), 1.8) + Shell(-120, 1120, Coral) + Shell(130, 1560, Lilac) + Shell(760, 1500, Honey) + Shell(-380, 1640, Coral) + Shell(-940, 1010, Lilac)
            + Towel(850, 1700, Berry, 8), UiPiece.Down("near", Top, Top + High, (0, "#efbb78", 1), (1, "#e6aa66", 1)) + l.Defs).Seamless();
    }

    /// <summary>The golf course's creek ends here.</summary>
    private static UiPiece Pond()
    {
        // The outline begins and ends at y 830, above the picture's top of 838, so the ends of its
        // strokes stay out of sight. It is used three times: a dark stroke of 66, a sand stroke of
        // 52 and the water, which covers the inner half and leaves 26 of sand.
        const string shore = "M-231 830V838C-226 1060 -750 1000 -750 1270C-750 1430 -540 1530 -320 1530S110 1430 110 1270C110 1120 236 1050 236 838V830";
        string waves = Repeat(15, i => $"M{-620 + i * 197 % 560} {1130 + i * 89 % 330}q22 -13 44 0t44 0") + "M-150 900q22 -13 44 0t44 0M40 980q22 -13 44 0t44 0M-240 1040q22 -13 44 0t44 0";
        // The long arc stops short of its beginning, which leaves the notch in the leaf. Without a
        // flower just the leaf and its shadow are drawn.
        string Pad(double x, double y, double size, Col? flower = null) => At(x, y, Oval(4, 8, 62, 36, "#2f7fae", .35) + Fill("M0 0L52 -18A62 36 0 1 1 30 -31Z", Leaf)
            + (flower is { } c ? UiNature.Blossom(-10, -8, 3, c) : ""), size);
        return UiPiece.Of("golf-pond", -820, 838, 1120, 740, Line(shore, "#2b5d5a", 66, .18) + Line(shore, Sand.Mix(Milk, .3), 52) + Fill(shore, "#3fa6d0") + Line(waves, "#ffffff", 6, .55)
            + Pad(-600, 1230, 1.3, Berry.Mix(Milk, .3)) + Pad(-520, 1380, 1) + Pad(-30, 1350, 1.2, Milk)).Seamless();
    }
}
