/*
 * Lists the pieces of the hobby room and builds the bookcase, the craft cupboard, the globe and
 * the planet picture. All spreads the builders that give several pieces and adds those that give
 * one, among them the game consoles, whose screens are lambdas handed to GameConsole. The cupboard
 * and the planet picture yield a resting piece and then parts, and small helpers draw what several
 * of these have in common. The globe has no parts: its looks are four separate pieces.
 */
using static Art.Pal;

namespace Art;

/// <summary>The hobby room, and the consoles that open the adventures.</summary>
public static partial class Hobby
{
    public static IEnumerable<Piece> All() =>
    [
        .. WashingMachine(), .. ComputerDesk(), Bookcase(), .. CraftCupboard(), .. Globe(), .. PlanetLine(),
        Kitchen.Chair("desk-chair", Lagoon, Honey),
        GameConsole("console-golf", Leaf, f =>
        {
            // Both screen pictures begin with a band from the screen's lower left corner, .34,
            // 1.5, over its full width of 1.32, and set the rest on top of it. The glare is added
            // by GameConsole afterwards.
            f.Rect(.34, 1.5, 1.32, .5, Leaf, .04);
            f.Disc(1.25, 1.66, .08, Ink);
            f.Rect(1.23, 1.66, .04, .62, Milk);
            f.Path("M127 228L160 214L127 200Z", Coral);
            f.Disc(.7, 1.68, .08, Milk);
        }),
        GameConsole("console-island", Apricot, f =>
        {
            f.Rect(.34, 1.5, 1.32, .3, Lagoon, .04);
            f.Path("M60 178Q100 214 142 178Z", Sand);
            f.Line("M104 190Q100 214 108 232", Bark, .05);
            f.Shape(1.08, 2.34, Forms.Cloud, Leaf, .8);
            f.Disc(.56, 2.3, .11, Honey);
        }),
    ];

    private static Piece Bookcase() =>
        new Piece("bookcase", 2, 1)
            .Shadow(0, 0, 2, 1)
            .Box(0, 0, 0, 2, .95, 3.5, Wood, .08, .05)
            .OnLeft(.96, f =>
            {
                for (int shelf = 0; shelf < 3; shelf++)
                {
                    // The compartments start at .24, 1.30 and 2.36 and are .94 high, so .12 of
                    // wood stays between them and the highest ends at 3.30, below the top at 3.5.
                    double v = .24 + shelf * 1.06;
                    f.Sunk(.12, v, 1.76, .94, Bark.Mix(Plum, .3), .05);
                    f.Foot(.12, v + .94, 1.76, -.3, .25);
                    // The middle row is cut to .95 and ends at 1.13, which makes room for the
                    // ball, whose left edge is at 1.5 - .25 = 1.25. The other rows reach 1.80. The
                    // last number differs per shelf: 1, 4 and 7.
                    f.Books(.18, v + .01, shelf == 1 ? .95 : 1.62, .84, shelf * 3 + 1);
                    if (shelf == 1)
                    {
                        f.Disc(1.5, v + .28, .25, Coral);
                        f.Disc(1.43, v + .36, .08, Milk, .6);
                        f.Rect(1.34, v, .32, .05, Honey, .02);
                    }
                }
            });

    private static IEnumerable<Piece> CraftCupboard()
    {
        Col c = Honey;
        var p = new Piece("craft-cupboard", 2, 1)
            .Shadow(0, 0, 2, 1)
            .Legs(.2, Bark, .18)
            .Box(.02, .02, .16, 1.98, .94, 3.0, c, .1, .05)
            .Box(0, 0, 2.95, 2, 1, 3.12, Wood, .12, .05);
        p.OnLeft(.95, f => CraftDoors(f, c));
        yield return p;
        // The closed doors lie on plane .95 and the shelves of both opened parts on .96, in front
        // of them. The open part is begun here but gets its doors after "half" has been yielded.
        var open = p.Part("open").Stand(0, 0, 2, 1, 3);
        open.OnLeft(.96, f => CraftShelves(f, c));
        yield return p.Part("half").Stand(0, 0, 2, 1, 3)
            .OnLeft(.96, f => CraftShelves(f, c))
            .Ajar(.1, .98, .28, 2.83, 35, c.Mix(Milk, .3))
            .Ajar(1.9, 1.02, .28, 2.83, 50, c.Mix(Milk, .3));
        // The open doors keep the closed panels' heights, .28 to .28 + 2.55 = 2.83. The left one
        // reaches out to y 1.8, the right one just to 1.4.
        open.Box(.02, .94, .28, .1, 1.8, 2.83, c.Mix(Milk, .3), .03, .03);
        yield return open.Box(1.9, .94, .28, 1.98, 1.4, 2.83, c.Mix(Milk, .3), .03, .03);
    }

    /// <summary>Paints, wool, paper.</summary>
    private static void CraftShelves(Face f, Col c)
    {
        f.Rect(.1, .24, 1.8, 2.62, Deep(c), .06);
        f.Rect(.14, .28, 1.72, 2.54, Sand.Mix(Wood, .3), .05);
        // Two boards make three compartments. A board is .07 thick, so things stand from 1.19 and
        // 2.05 upwards; the paint pots below use exactly 2.05.
        foreach (double v in new[] { 1.12, 1.98 })
            f.Rect(.14, v, 1.72, .07, Wood);
        for (int i = 0; i < 5; i++)
        {
            // The array holds one colour for each of the five passes, so a sixth pot without a
            // sixth colour would throw. The pots run from .24 to .24 + 4 * .32 + .24 = 1.76,
            // inside the back wall.
            f.Rect(.24 + i * .32, 2.05, .24, .34, new[] { Coral, Honey, Leaf, Sky, Lilac }[i], .04);
            // The lid starts at 2.3 and overlaps the pot, which ends at 2.39, so it has to be
            // drawn after it.
            f.Rect(.26 + i * .32, 2.3, .2, .1, Milk, .02);
        }
        f.Disc(.5, 1.42, .22, Berry);
        f.Line("M36 142Q50 158 64 140M38 132Q52 146 64 130", Berry.Mix(Milk, .4), .03);
        f.Disc(1.0, 1.4, .2, Lagoon);
        f.Rect(1.32, 1.2, .42, .5, Milk, .03);
        f.Rect(.24, .3, .7, .5, Lagoon, .05);
        f.Rect(1.06, .3, .66, .64, Coral, .05);
    }

    private static void CraftDoors(Face f, Col c)
    {
        f.Panel(.12, .28, .84, 2.55, c.Mix(Milk, .4), .1);
        f.Panel(1.04, .28, .84, 2.55, c.Mix(Milk, .4), .1);
        f.Handle(.8, 1.4, .08, .44, Coral);
        f.Handle(1.12, 1.4, .08, .44, Coral);
        f.Disc(.5, 2.3, .16, Lagoon);
        f.Disc(1.46, 2.3, .16, Berry);
        f.Rect(.36, 1.9, .28, .1, Leaf, .04);
        f.Path("M132 182L146 208L160 182Z", Lilac);
    }

    /// <summary>At rest, and three looks of a spinning world.</summary>
    private static IEnumerable<Piece> Globe() =>
    [
        Globe("globe", ""), Globe("globe-spin-1", "translate(7 1) scale(.7 1)"), Globe("globe-spin-2", "scale(-1 1)"),
        Globe("globe-spin-3", "translate(-7 -1) scale(-.7 1)"),
    ];

    /// <summary>
    /// Draws one look of the globe. The turned text is an SVG transform for the land alone; stand,
    /// bow, ball and shine stay the same in all four, so just the continents seem to move.
    /// </summary>
    private static Piece Globe(string name, string turned)
    {
        var p = new Piece(name, 1, 1)
            .Shadow(.2, .2, .8, .8, .3)
            .Turned(.5, .5, Wood, false, (0, .34), (.12, .28), (.3, .07), (.7, .06));
        // The bow comes before the ball, which then covers its inner part. Drawn later, it would
        // run across the sea.
        p.Sketch(.5, .5, 1.2, $"""
            <path d="M-8-34A35 35 0 1 0 24 26" fill="none" stroke="{Honey}" stroke-width="5" stroke-linecap="round"/>
            """, 40, 38);
        p.Ball(.5, .5, 1.2, .42, Sky.Mix(Lagoon, .3));
        // An empty text leaves the transform attribute out. Otherwise scale works before
        // translate: with "translate(7 1) scale(.7 1)" the point -19, -12 goes to -13.3, -12 and
        // then to -6.3, -11. A negative scale mirrors the land, which stands for the far side.
        return p.Sketch(.5, .5, 1.2, $"""
            <g fill="{Leaf}"{(turned == "" ? "" : $" transform=\"{turned}\"")}>
                <path d="M-19-12Q-10-25 1-20Q5-12-4-9Q-5 0-12 1T-19-12Z"/>
                <path d="M6-2Q18-8 24 0Q22 15 11 20Q8 8 6-2Z"/>
                <path d="M-12 12Q-4 9 0 17Q-5 25-12 20Z"/></g>
              <path d="M-20-8A22 22 0 0 1-6-22" fill="none" stroke="{Milk}" stroke-width="4" stroke-linecap="round" opacity=".7"/>
            """);
    }

    /// <summary>A night sky in its frame; the planets on their line slide through it.</summary>
    private static IEnumerable<Piece> PlanetLine()
    {
        Piece p = new("planet-line", 2, 0);
        // The resting picture has sky and planets in one piece. The next two parts give them
        // separately through the same helpers, so together they match it.
        yield return Planets(NightSky(p));
        yield return NightSky(p.Part("frame"));
        yield return Planets(p.Part("planets"));
        // The mask repeats the rectangle of the dark sky inside the frame, .09, 2.36, 1.82 by 1.5.
        // If NightSky's opening changes, this has to follow.
        yield return p.Part("mask").OnLeft(0, static f => f.Rect(.09, 2.36, 1.82, 1.5, Milk, .05));
    }

    private static Piece NightSky(Piece on) => on.OnLeft(0, static f =>
    {
        f.Rect(0, 2.27, 2, 1.68, Wood, .1);
        f.Rect(.09, 2.36, 1.82, 1.5, Plum.Mix(Ink, .55), .05);
        foreach (var (u, v, r) in new[] { (.3, 2.6, .03), (.9, 2.5, .02), (1.3, 3.55, .03), (.42, 3.6, .02), (1.75, 2.5, .025), (1.32, 2.85, .02) })
            f.Disc(u, v, r, Cream, .8);
    });

    private static Piece Planets(Piece on) => on.OnLeft(0, static f =>
    {
        // The control point at 366 lets the line sag from 3.78 at its ends to 3.72 in the middle.
        f.Line("M9 378Q100 366 191 378", Sand, .025);
        foreach (var (u, v, r, c) in new[]
        {
            (.27, 3.1, .13, Coral), (.62, 2.8, .19, Lagoon), (1.08, 3.0, .26, Honey), (1.5, 2.72, .16, Lilac),
            (1.74, 3.2, .11, Leaf),
        })
        {
            // A thread runs from the planet's centre up to 3.74, close to the line: at v = 3.1 it
            // is .64 long. A centre has to stay below 3.74, or the height turns negative. The
            // planet is drawn next and hides the lower end.
            f.Rect(u - .01, v, .02, 3.74 - v, Sand, 0, .6);
            f.Disc(u, v, r, c);
            // The highlight scales with the planet: for r = .26 it sits .078 to the left and .091
            // up, with a radius of .091.
            f.Disc(u - r * .3, v + r * .35, r * .35, Milk, .55);
            // The colour picks out the one planet with a ring. The ring's path is written for its
            // place at 1.08, 3.0, so it doesn't follow when the planet is moved.
            if (c == Honey)
                f.Line("M72 288Q110 268 146 318", Apricot, .06);
        }
    });
}
