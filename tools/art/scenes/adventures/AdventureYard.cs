using static Art.Cardboard;
using static Art.Pal;
using static Art.Shapes;

namespace Art;

/// <summary>The yard behind the shed, and everything from which the boys build their raft there.</summary>
public static class AdventureYard
{
    private static readonly Col[] _ribbons = [Coral, Honey, Lagoon];

    public static IEnumerable<UiPiece> All()
    {
        yield return Cardboard.Of("yard-shed", -194, -330, 388, 376, Shed());
        for (int i = 0; i < _ribbons.Length; i++)
            yield return Cardboard.Of($"yard-log-{i + 1}", -280, -44, 570, 88, Log(i));
        yield return Cardboard.Of("yard-block", -46, -50, 96, 82,
            Shadow(2, 14, 42, 12) + Solid("M-34 12L-26 -34Q0 -44 26 -34L34 12Q0 20 -34 12Z", Stone, 4));
        yield return Cardboard.Of("yard-mast", -24, -470, 48, 480,
            Solid("M-10 4L-7 -440Q0 -448 7 -440L10 4Z", Wood, 4, Line("M-2 -400V-300M3 -240V-120M-3 -80V-30", Wood.Mix(Bark, .5), 3, .5))
                + Solid("M-13 -446Q-13 -462 0 -462T13 -446T0 -432T-13 -446Z", Honey, 3));
        yield return Cardboard.Of("yard-beam", -300, -22, 600, 44,
            Solid("M-280 -9Q0 -14 280 -9Q288 0 280 9Q0 6 -280 9Q-288 0 -280 -9Z", Wood, 3,
                Line("M-220 0H-120M-40 -2H60M130 1H210", Wood.Mix(Bark, .5), 2.5, .5)) + Repeat(7, i => Ring(-246 + i * 82)));
        yield return Cardboard.Of("yard-sail", -286, -356, 572, 372, Sail());
        foreach (int tips in new[] { 5, 7, 8 })
            yield return Cardboard.Of($"yard-star-{tips}", -170, -170, 340, 340, Star(tips));
        yield return Cardboard.Of("yard-point", -30, -30, 60, 60, Button(0, 0, 22, Honey));
        yield return Cardboard.Of("yard-point-glow", -42, -42, 84, 84, Dot(0, 0, 39, "#ffffff", .3) + Dot(0, 0, 31, "#ffffff", .5));
        yield return Cardboard.Of("yard-chalk", -26, -74, 90, 92, At(0, 0,
            Solid("M-9 -4L-11 -70Q0 -78 11 -70L9 -4Q0 4 -9 -4Z", Lagoon, 3, Box(-20, -44, 40, 26, 0, Milk, .85)), 1, 38));
        for (int i = 0; i < 4; i++)
            yield return Cardboard.Of($"yard-pennant-{i + 1}", -22, -6, 44, 50,
                Solid("M-16 0Q0 3 16 0L0 36Z", new[] { Coral, Honey, Lagoon, Leaf }[i], 2, Dot(0, 11, 4, Milk, .9), 2));
        yield return Cardboard.Of("yard-bead", -62, -62, 124, 124, Solid("M0 -46A46 46 0 1 1 -.1 -46Z", Coral, 7, Dot(0, 0, 46, "url(#ball)"), 4)
            + Fill("M0 -26L24 2H10V24H-10V2H-24Z", Milk));
        yield return Cardboard.Of("yard-winch", -60, -30, 120, 190,
            Shadow(0, 140, 58, 14) + Solid("M-20 -14Q0 -24 20 -14L34 140Q0 150 -34 140Z", Wood.Mix(Bark, .3), 5,
                Line("M-8 20V70M8 40V120M-14 90V126", Bark, 3, .5)));
        yield return Cardboard.Of("yard-crank", -112, -112, 224, 224, Crank());
        yield return Cardboard.Of("yard-anchor", -70, -112, 140, 156, Anchor());
        foreach (var (name, colour) in new[] { ("coral", Coral), ("honey", Honey), ("lagoon", Lagoon), ("leaf", Leaf) })
        {
            yield return Cardboard.Of($"yard-pot-{name}", -66, -70, 132, 130, Pot(colour, isChosen: false));
            yield return Cardboard.Of($"yard-pot-{name}-chosen", -66, -136, 150, 208, Pot(colour, isChosen: true));
        }

        yield return Cardboard.Of("yard-name", -200, -66, 400, 132, NameBoard());
        yield return Cardboard.Of("yard-name-muddy", -210, -80, 430, 172, MuddyBoard());
        yield return Cardboard.Of("yard-sponge", -66, -50, 132, 104, Sponge());
        yield return Cardboard.Of("yard-thought", -112, -86, 224, 176, Thought());
        yield return Cardboard.Of("yard-thought-dot", -16, -16, 32, 34, Dot(2, 3, 13, Plum, .2) + Dot(0, 0, 13, Milk));
        yield return Cardboard.Of("yard-think-logs", -70, -54, 140, 108, Repeat(3, i => At(i == 0 ? 0 : i == 1 ? -4 : 4, 28 - i * 26, ShortLog(_ribbons[i]))));
        yield return Cardboard.Of("yard-think-sail", -62, -64, 124, 128,
            Solid("M-4 58V-54H4V58Z", Wood, 2) + Solid("M-46 30Q0 26 46 30Q50 -8 46 -38Q0 -34 -46 -38Q-50 -8 -46 30Z", Milk.Mix(Sky, .2), 3, "", 3)
                + Solid("M-54 -46H54V-38H-54Z", Wood, 2) + Fill("M0 -26L20 -4H9V18H-9V-4H-20Z", Coral));
        yield return Cardboard.Of("yard-splinter", -14, -5, 28, 10, Fill("M-12 -1L8 -4L12 1L-6 4Z", Wood));
        yield return Cardboard.Of("yard-drop", -12, -12, 24, 24, Dot(0, 0, 10, "#ffffff"));
    }

    private static string Thought()
    {
        const string cloud = "M-66 52Q-104 46 -98 8Q-104 -34 -62 -40Q-44 -80 2 -74Q50 -82 66 -42Q106 -34 98 8Q102 48 62 52Q34 74 0 66Q-38 76 -66 52Z";
        return At(3, 5, Fill(cloud, Plum, .2)) + Fill(cloud, Milk);
    }

    private static string ShortLog(Col ribbon) => Solid("M-44 -12H38Q50 -12 50 0T38 12H-44Q-54 12 -54 0T-44 -12Z", Wood, 3, Box(-12, -20, 20, 40, 0, ribbon), 3)
        + Oval(41, 0, 8, 10, Sand) + Oval(41, 0, 3, 4, Wood);

    private static string Ring(double x) => Line($"M{x} -13Q{x + 9} 0 {x} 13", Cream.Mix(Bark, .55), 8) + Line($"M{x} -13Q{x + 9} 0 {x} 13", Cream, 5);

    private static string Shed()
    {
        Col wall = "#7fb7a6";
        string planks = Repeat(8, i => Line($"M{-150 + i * 43} -190V30", wall.Mix(Pine, .4), 3, .45));
        return Shadow(6, 18, 178, 20) + Cut("M-150 20V-190L0 -286L150 -190V20Z", wall, 6, planks)
            + Cut("M-56 20V-120Q-56 -128 -48 -128H48Q56 -128 56 -120V20Z", Sand.Mix(Wood, .35), 4,
                Line("M-18 -124V20M20 -124V20", Bark, 3, .35) + Line("M-50 -96L50 -4", Wood.Mix(Bark, .35), 12, .6))
            + Button(38, -54, 8, Honey)
            + Cut("M-184 -176L-6 -300Q0 -304 6 -300L184 -176L168 -154L0 -268L-168 -154Z", Coral, 5)
            + Stitch("M-168 -172L0 -284L168 -172", null, 3)
            + Dot(0, -196, 27, Milk) + Dot(0, -196, 20, Sky) + Line("M0 -216V-176M-20 -196H20", Milk, 5);
    }

    /// <summary>Each has a ribbon of its own colour, and so has its place on the raft.</summary>
    private static string Log(int number)
    {
        Col bark = (number % 2 == 0 ? Wood : Wood.Mix(Bark, .22)).Mix(Milk, .06);
        string ribbon(double x) => Fill($"M{x - 15} -40Q{x - 8} 0 {x - 15} 40H{x + 15}Q{x + 22} 0 {x + 15} -40Z", _ribbons[number])
            + Stitch($"M{x - 8} -40Q{x - 1} 0 {x - 8} 40M{x + 8} -40Q{x + 15} 0 {x + 8} 40", null, 2.2, "6 6");
        return Solid("M-250 -30H238Q268 -30 268 0T238 30H-250Q-268 30 -268 0T-250 -30Z", bark, 5,
            Line("M-210 -8H-140M-90 10H-10M30 -10H90M120 12H150", bark.Mix(Bark, .5), 3.5, .55) + ribbon(-172) + ribbon(172), 3.5)
            + Oval(245, 0, 19, 25, Dark(Sand)) + Oval(245, 0, 16.5, 22.5, Sand)
            + Line("M245 -12A9 12 0 1 0 253 0M245 -4A4 5 0 1 0 248 1", Wood.Mix(Bark, .4), 3);
    }

    /// <summary>A bed sheet, pale so that any paint shows on it. It is hauled up from its lower edge.</summary>
    private static string Sail() => Solid("M-270 0Q0 -8 270 0Q276 -170 268 -340Q0 -334 -268 -340Q-276 -170 -270 0Z", Milk, 5,
            Repeat(6, i => Fill($"M{-250 + i * 90} -350H{-214 + i * 90}V10H{-250 + i * 90}Z", Sky, .1))
            + Fill("M-110 -350Q-130 -170 -100 10H-80Q-104 -170 -90 -350ZM130 -350Q150 -170 124 10H142Q166 -170 148 -350Z", Lilac, .13), 3.5)
        + Stitch("M-258 -11Q0 -18 258 -11Q264 -170 257 -329Q0 -323 -257 -329Q-264 -170 -258 -11Z", Coral, 3, "10 9");

    private static string Star(int tips)
    {
        string d = "M" + string.Join("L", Enumerable.Range(0, tips * 2).Select(i =>
        {
            double r = i % 2 == 0 ? 146 : tips == 5 ? 68 : 92, turn = Math.PI * i / tips;
            return $"{N(Math.Sin(turn) * r)} {N(-Math.Cos(turn) * r)}";
        })) + "Z";
        return Line(d, Milk, 19) + Line(d, Plum, 11) + Stitch(d, Milk, 2.6, "8 9");
    }

    private static string Crank()
    {
        const string rim = "M0 -88A88 88 0 1 1 -.1 -88ZM0 -62A62 62 0 1 0 .1 -62Z";
        return $"""<path fill="{Dark(Honey)}" stroke="{Dark(Honey)}" stroke-width="8" fill-rule="evenodd" d="{rim}"/>"""
            + Repeat(3, i => At(0, 0, Solid("M-9 -70H9V70H-9Z", Wood, 3), 1, i * 60))
            + $"""<path fill="{Honey}" fill-rule="evenodd" d="{rim}"/><path fill="url(#volume)" fill-rule="evenodd" d="{rim}"/>"""
            + Stitch("M0 -75A75 75 0 1 1 -.1 -75", Milk, 3) + Button(0, 0, 20, Coral)
            + Dot(0, -75, 28, Dark(Coral)) + Dot(0, -75, 24, Coral) + Dot(0, -75, 24, "url(#ball)") + Dot(-7, -84, 5, "#ffffff", .8);
    }

    private static string Anchor()
    {
        const string d = "M-9 -70H-32V-56H-9V8Q-34 4 -40 -20L-28 -18L-48 -46L-62 -14L-52 -16Q-44 34 0 38Q44 34 52 -16L62 -14L48 -46L28 -18L40 -20"
            + "Q34 4 9 8V-56H32V-70H9Z";
        return $"""<circle fill="none" stroke="{Dark(Slate)}" stroke-width="17" cy="-86" r="14"/><circle fill="none" stroke="{Slate}" """
            + """stroke-width="10" cy="-86" r="14"/>""" + Solid(d, Slate, 4) + ButtonEye(-11, 18, 5) + ButtonEye(11, 18, 5) + Line("M-5 28Q0 32 5 28", Ink, 2.5);
    }

    private static string Pot(Col c, bool isChosen)
    {
        return Shadow(2, 46, 60, 12) + (isChosen ? Dot(0, 4, 62, "#ffffff", .5) : "")
            + Solid("M-46 -24L-38 42Q0 54 38 42L46 -24Z", Stone.Mix(Milk, .45), 5, Box(-60, -4, 120, 26, 0, c))
            + Oval(0, -24, 50, 18, Dark(c)) + Oval(0, -25, 46, 14.5, c) + Oval(-10, -29, 20, 4.5, "#ffffff", .45)
            + (isChosen ? At(22, -20, Solid("M-6 -6L-8 -84Q0 -92 8 -84L6 -6Z", Wood, 3), 1, 18) : "")
            + Fill("M-22 -13Q-22 14 -14 16T-6 -11Z", c);
    }

    private const string Plank = "M-186 -50Q0 -58 186 -50Q194 0 186 50Q0 56 -186 50Q-194 0 -186 -50Z";

    /// <summary>A whale is its name: nobody has to read it.</summary>
    private static string NameBoard() => Fill(Plank, Lagoon.Mix(Milk, .12)) + Fill(Plank, "url(#volume)")
        + Stitch("M-172 -38Q0 -45 172 -38Q178 0 172 38Q0 43 -172 38Q-178 0 -172 -38Z", Milk, 3)
        + Line("M-160 22q14 -12 28 0t28 0M104 22q14 -12 28 0t28 0", Milk, 5, .8)
        + At(0, 4, Solid("M-72 2Q-70 -32 -24 -32Q24 -32 40 -4Q56 -4 58 -26Q44 -30 46 -40Q62 -42 66 -32Q72 -42 86 -38Q86 -26 70 -24Q74 22 20 26H-30Q-70 26 -72 2Z",
            Sky, 4, Fill("M-80 8Q-20 22 60 8V40H-80Z", Milk, .85), 3)
            + ButtonEye(-42, -6, 5) + Line("M-62 8Q-54 14 -46 10", Ink, 3) + Line("M-30 -36V-42M-30 -42Q-42 -50 -44 -40M-30 -42Q-18 -50 -16 -40", Milk, 4))
        + At(-126, -10, Fill("M0 -16L5 -5L17 -4L8 4L11 16L0 9L-11 16L-8 4L-17 -4L-5 -5Z", Honey))
        + At(130, -10, Fill("M0 -16L5 -5L17 -4L8 4L11 16L0 9L-11 16L-8 4L-17 -4L-5 -5Z", Honey));

    private static string MuddyBoard()
    {
        Col mud = "#a98363";
        return Line("M-150 -50V-66M150 -50V-66", Cream.Mix(Bark, .5), 8) + Board(Plank, mud, 8,
            Repeat(26, i => Oval(-180 + Chance(i) * 360, -44 + Chance(i + 40) * 88, 12 + Chance(i + 70) * 26, 8 + Chance(i + 90) * 13,
                i % 2 == 0 ? mud.Mix(Bark, .35) : mud.Mix(Sand, .25), .6))
            + Line("M-120 20Q-60 0 0 16T110 6", mud.Mix(Sand, .4), 5, .5));
    }

    private static string Sponge() => Solid("M-52 -18Q-46 -40 -14 -36Q20 -44 48 -30Q60 -6 50 22Q20 42 -14 34Q-48 40 -54 14Q-60 0 -52 -18Z", Honey, 6,
            Repeat(12, i => Oval(-42 + Chance(i) * 84, -26 + Chance(i + 20) * 52, 5 + Chance(i + 50) * 4, 4 + Chance(i + 60) * 3, Honey.Mix(Bark, .35), .6)), 3.5)
        + Dot(-44, 34, 11, "#ffffff", .8) + Dot(-26, 42, 8, "#ffffff", .7) + Dot(36, 36, 9, "#ffffff", .75);
}
