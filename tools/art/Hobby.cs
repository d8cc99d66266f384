/*
 * Builds the hobby room's furniture and the game consoles as pieces made of boxes, turned shapes
 * and flat pictures. All joins what the builders return; a builder with several looks gives the
 * resting piece first, then the looks that go with it. In room units x runs across, y towards the
 * viewer and z up: OnLeft draws on a plane of constant y, OnRight of constant x and OnTop of
 * constant z, and path text on such a face counts in hundredths. Later calls paint over earlier
 * ones, so the order of calls is part of the picture.
 */
using static Art.Pal;

namespace Art;

/// <summary>The hobby room, and the consoles that open the adventures.</summary>
public static class Hobby
{
    public static IEnumerable<Piece> All() =>
    [
        .. WashingMachine(), .. ComputerDesk(), Bookcase(), .. CraftCupboard(), .. Globe(), PlanetLine(),
        Kitchen.Chair("desk-chair", Lagoon, Honey),
        GameConsole("console-golf", Leaf, f =>
        {
            // Spans the screen's full inner width, .34 to 1.66, as set in GameConsole.
            f.Rect(.34, 1.5, 1.32, .5, Leaf, .04);
            f.Disc(1.25, 1.66, .08, Ink);
            f.Rect(1.23, 1.66, .04, .62, Milk);
            // The flag's corner at 228 meets the top of the pole, 1.66 + .62 = 2.28.
            f.Path("M127 228L160 214L127 200Z", Coral);
            f.Disc(.7, 1.68, .08, Milk);
        }),
        GameConsole("console-island", Apricot, f =>
        {
            f.Rect(.34, 1.5, 1.32, .3, Lagoon, .04);
            // Starts at 1.78, just under the water's top at 1.8, so no gap shows. The control
            // point at 2.14 lifts the hill only to 1.96.
            f.Path("M60 178Q100 214 142 178Z", Sand);
            f.Line("M104 190Q100 214 108 232", Bark, .05);
            // A cloud outline in Leaf makes the tree's crown and covers the trunk's end at 2.32.
            f.Shape(1.08, 2.34, Forms.Cloud, Leaf, .8);
            f.Disc(.56, 2.3, .11, Honey);
        }),
    ];

    private static IEnumerable<Piece> WashingMachine()
    {
        Col c = Milk.Mix(Sky, .25);
        // Paints the door in layers and calls inside between the dark glass and the shine, so the
        // contents lie behind the glint and the handle. The resting and the running look share it,
        // which keeps the door in one place.
        void Door(Face f, Action<Face> inside)
        {
            f.Disc(1, .96, .6, Deep(c));
            f.Disc(.98, .98, .58, Stone.Mix(Milk, .4));
            f.Disc(1, .96, .45, Slate);
            inside(f);
            f.Path("M72 96A30 30 0 0 1 100 126L96 134A40 40 0 0 1 62 98Z", Milk, "opacity=\".6\"");
            f.Handle(1.48, .86, .1, .26, Lagoon);
        }

        var p = new Piece("washing-machine", 2, 2)
            .Shadow(.05, 0, 1.95, 1.8)
            .Box(.12, .1, 0, 1.88, 1.6, .16, Slate, .04)
            .Box(.04, .02, .12, 1.96, 1.72, 2.1, c, .14, .07, 2);
        // The body's front is at y 1.72, so .01 keeps these details clear of it. The on and open
        // looks draw at 1.74, in front of this face.
        p.OnLeft(1.73, f =>
        {
            f.Rect(.14, 1.72, 1.72, .28, Sky.Mix(Milk, .4), .06);
            f.Knob(.36, 1.86, Coral, .1);
            f.Knob(.64, 1.86, Honey, .07);
            f.Rect(1.1, 1.78, .62, .16, Ink, .04);
            f.Rect(1.16, 1.82, .3, .07, Leaf, .03);
            Door(f, g => g.Disc(1, .96, .42, Sky.Mix(Slate, .3)));
        });
        p.Box(.4, .4, 2.1, 1.3, 1.1, 2.3, Lagoon.Mix(Milk, .3), .12, .05);
        // Starts at 2.28, below the basket's rim at 2.3, and is inset at the sides, so the laundry
        // seems to rise out of the basket.
        p.Box(.5, .46, 2.28, 1.2, 1.04, 2.42, Coral.Mix(Milk, .2), .2, .1, 3);
        yield return p;

        yield return p.Part("on")
            .Stand(0, 1.74, 2, 1.74, 2.1)
            .OnLeft(1.74, f =>
                Door(f, g =>
                {
                    g.Disc(1, .96, .42, Sky);
                    g.Path("M62 90Q84 112 104 96T140 100Q138 58 100 54T62 90Z", Lagoon);
                    g.Path("M80 84Q94 66 112 78T118 100Q98 108 80 84Z", Coral);
                    g.Path("M74 108Q92 122 116 112L110 128Q88 132 74 108Z", Honey);
                    g.Disc(.86, 1.18, .05, Milk);
                    g.Disc(1.2, 1.14, .07, Milk);
                    g.Disc(1.1, 1.26, .04, Milk);
                }))
            .Ball(.5, 1.9, 1.9, .1, Milk.Mix(Sky, .15))
            .Ball(.3, 1.9, 2.2, .07, Milk.Mix(Sky, .15))
            .Ball(1.6, 1.9, 2.3, .09, Milk.Mix(Sky, .15));
        yield return p.Part("open")
            .OnLeft(1.74, f =>
            {
                // Same centre and outer radius as the closed door, which therefore disappears
                // beneath the open drum.
                f.Disc(1, .96, .6, Deep(c));
                f.Disc(1, .96, .52, Stone);
                f.Disc(1, .96, .44, Ink.Mix(Slate, .4));
                f.Path("M66 78Q84 100 100 88T136 80Q126 56 100 52T66 78Z", Coral);
                f.Path("M74 66Q92 84 110 72L104 54Q86 52 74 66Z", Honey);
            })
            .OnRight(.42, f =>
            {
                // The door swung out, seen on the plane x .42, close to the ring's left edge at 1
                // - .6 = .4. It spans y from 2.3 - .56 = 1.74 to 2.86, so it begins at the
                // machine's front.
                f.Disc(2.3, .96, .56, Stone.Mix(Milk, .5));
                f.Disc(2.3, .96, .44, Sky.Mix(Milk, .3));
                f.Disc(2.2, 1.1, .1, Milk, .8);
            });
        yield return Bathroom.Broken(p.Part("broken"), 1.76, 1.05);
    }

    private static IEnumerable<Piece> ComputerDesk()
    {
        var p = new Piece("computer-desk", 3, 2)
            .Shadow(0, 0, 3, 1.6)
            .Box(.06, .06, 0, 1.0, 1.5, 1.45, Wood, .06, .04)
            .Box(2.0, .06, 0, 2.94, 1.5, 1.45, Wood, .06, .04);
        p.OnLeft(1.51, f =>
        {
            for (int i = 0; i < 3; i++)
            {
                // Drawers start at .12, .55 and .98; a step of .43 for a height of .36 leaves .07
                // between them. The knob sits .18 above a drawer's lower edge, in its middle.
                f.Panel(.14, .12 + i * .43, .78, .36, i == 1 ? Honey : Cream, .05);
                f.Knob(.53, .3 + i * .43, Coral, .05);
            }
            f.Panel(2.08, .12, .78, 1.22, Honey, .06);
            f.Knob(2.22, .75, Coral, .06);
        });
        p.Box(0, 0, 1.42, 3, 1.6, 1.58, Wood, .12, .05);
        p.Box(1.2, .35, 1.58, 1.8, .7, 1.66, Slate, .1, .03);
        p.Box(.85, .4, 1.74, 2.15, .56, 2.75, Slate.Mix(Milk, .2), .08, .04);
        p.OnLeft(.57, f =>
        {
            f.Rect(.95, 1.85, 1.1, .8, Ink, .05);
            f.Path("M100 190L138 262H156L118 190Z", Sky, "opacity=\".3\"");
        });
        p.OnTop(1.59, f =>
        {
            f.Rect(.95, .95, 1.05, .38, Milk, .06);
            for (int i = 0; i < 3; i++)
                f.Rect(1.0, 1.0 + i * .1, .95, .06, Stone, .02);
            f.Rect(2.15, 1.02, .2, .26, Coral, .1);
        });
        p.Turned(2.6, .5, Coral, true, (1.58, .12), (1.85, .14));
        // A sketch has its own small units round the anchor, and negative numbers go up, unlike
        // paths on a face. The closing 12 and 26 lie just past the strokes: the tallest ends at
        // -24 and its round cap adds 1.75.
        p.Sketch(2.6, .5, 1.84, $"""
            <path d="M-4 0L-9-20M0 0V-24M4 0L9-19" stroke="{Honey}" stroke-width="3.5" stroke-linecap="round"/>
              <path d="M-8-17L-9-20M8-16L9-19" stroke="{Lagoon}" stroke-width="3.5" stroke-linecap="round"/>
            """, 12, 26);
        p.Turned(.4, .6, Lagoon, false, (1.58, .2), (1.64, .2));
        // The arm ends at 2.3, inside the shade's 2.15 to 2.45, and comes first so that the shade
        // covers its end.
        p.Bar((.4, .6, 1.64), (.4, .4, 2.3), .03, Lagoon);
        p.Turned(.46, .6, Lagoon, false, (2.15, .24), (2.45, .1));
        yield return p;
        yield return p.Part("on")
            .Stand(0, .58, 3, .58, 2.75)
            .OnLeft(.58, f =>
            {
                // Repeats the dark screen's rectangle to cover it, so the two must be moved
                // together.
                f.Rect(.95, 1.85, 1.1, .8, Sky.Mix(Milk, .3), .05);
                f.Rect(1.0, 1.9, 1.0, .2, Leaf, .03);
                f.Disc(1.25, 2.25, .14, Coral);
                f.Shape(1.5, 2.3, Forms.Star, Honey, .55);
                f.Rect(1.66, 2.15, .22, .22, Lilac, .04);
            });
    }

    private static Piece Bookcase() =>
        new Piece("bookcase", 2, 1)
            .Shadow(0, 0, 2, 1)
            .Box(0, 0, 0, 2, .95, 3.5, Wood, .08, .05)
            .OnLeft(.96, f =>
            {
                for (int shelf = 0; shelf < 3; shelf++)
                {
                    // Shelves start at .24, 1.30 and 2.36; a recess of .94 in a step of 1.06
                    // leaves a .12 board between them.
                    double v = .24 + shelf * 1.06;
                    f.Sunk(.12, v, 1.76, .94, Bark.Mix(Plum, .3), .05);
                    f.Foot(.12, v + .94, 1.76, -.3, .25);
                    // The middle row of books ends at .18 + .95 = 1.13, which leaves room for the
                    // ball, whose left edge is at 1.25. The last argument differs by shelf: 1, 4
                    // and 7.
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
        p.OnLeft(.95, f =>
        {
            f.Panel(.12, .28, .84, 2.55, c.Mix(Milk, .4), .1);
            f.Panel(1.04, .28, .84, 2.55, c.Mix(Milk, .4), .1);
            f.Handle(.8, 1.4, .08, .44, Coral);
            f.Handle(1.12, 1.4, .08, .44, Coral);
            f.Disc(.5, 2.3, .16, Lagoon);
            f.Disc(1.46, 2.3, .16, Berry);
            f.Rect(.36, 1.9, .28, .1, Leaf, .04);
            f.Path("M132 182L146 208L160 182Z", Lilac);
        });
        yield return p;
        var open = p.Part("open").Stand(0, 0, 2, 1, 3);
        open.OnLeft(.96, f =>
        {
            // Reaches a little past the closed panels, .1 to 1.9 across against .12 to 1.88, so
            // nothing of them shows round the inside.
            f.Rect(.1, .24, 1.8, 2.62, Deep(c), .06);
            f.Rect(.14, .28, 1.72, 2.54, Sand.Mix(Wood, .3), .05);
            foreach (double v in new[] { 1.12, 1.98 })
                f.Rect(.14, v, 1.72, .07, Wood);
            // The limit must match the number of colours below, or the index leaves the array.
            // Jars stand at 2.05, the upper board's top, 1.98 + .07.
            for (int i = 0; i < 5; i++)
            {
                f.Rect(.24 + i * .32, 2.05, .24, .34, new[] { Coral, Honey, Leaf, Sky, Lilac }[i], .04);
                f.Rect(.26 + i * .32, 2.3, .2, .1, Milk, .02);
            }
            f.Disc(.5, 1.42, .22, Berry);
            f.Line("M36 142Q50 158 64 140M38 132Q52 146 64 130", Berry.Mix(Milk, .4), .03);
            f.Disc(1.0, 1.4, .2, Lagoon);
            f.Rect(1.32, 1.2, .42, .5, Milk, .03);
            f.Rect(.24, .3, .7, .5, Lagoon, .05);
            f.Rect(1.06, .3, .66, .64, Coral, .05);
        });
        // The opened doors come last because they stand in front of the inside, reaching out from
        // y .94.
        open.Box(.02, .94, .28, .1, 1.8, 2.83, c.Mix(Milk, .3), .03, .03);
        yield return open.Box(1.9, .94, .28, 1.98, 1.4, 2.83, c.Mix(Milk, .3), .03, .03);
    }

    /// <summary>At rest, and three looks of a spinning world.</summary>
    private static IEnumerable<Piece> Globe() =>
    [
        Globe("globe", ""), Globe("globe-spin-1", "translate(7 1) scale(.7 1)"), Globe("globe-spin-2", "scale(-1 1)"),
        Globe("globe-spin-3", "translate(-7 -1) scale(-.7 1)"),
    ];

    /// <summary>
    /// Builds one frame of the turning globe. Only the land takes the transform, while base, ball
    /// and highlight stay the same, so frames can follow one another without a jump. A scale of .7
    /// narrows the land, -1 mirrors it and -.7 does both.
    /// </summary>
    private static Piece Globe(string name, string turned)
    {
        var p = new Piece(name, 1, 1)
            .Shadow(.2, .2, .8, .8, .3)
            .Turned(.5, .5, Wood, false, (0, .34), (.12, .28), (.3, .07), (.7, .06));
        p.Sketch(.5, .5, 1.2, $"""
            <path d="M-8-34A35 35 0 1 0 24 26" fill="none" stroke="{Honey}" stroke-width="5" stroke-linecap="round"/>
            """, 40, 38);
        p.Ball(.5, .5, 1.2, .42, Sky.Mix(Lagoon, .3));
        // Shares its anchor with the ball's centre, so the land is narrowed and mirrored about the
        // middle of the globe.
        return p.Sketch(.5, .5, 1.2, $"""
            <g fill="{Leaf}"{(turned == "" ? "" : $" transform=\"{turned}\"")}>
                <path d="M-19-12Q-10-25 1-20Q5-12-4-9Q-5 0-12 1T-19-12Z"/>
                <path d="M6-2Q18-8 24 0Q22 15 11 20Q8 8 6-2Z"/>
                <path d="M-12 12Q-4 9 0 17Q-5 25-12 20Z"/></g>
              <path d="M-20-8A22 22 0 0 1-6-22" fill="none" stroke="{Milk}" stroke-width="4" stroke-linecap="round" opacity=".7"/>
            """);
    }

    private static Piece PlanetLine() =>
        new Piece("planet-line", 2, 0)
            .Stand(0, 0, 2, 0, 4.2)
            .OnLeft(0, f =>
            {
                // Both ends are at 4.0 and the control point at 3.72, so the cord sags to 3.86 in
                // the middle.
                f.Line("M6 400Q100 372 194 400", Bark, .035);
                foreach (var (u, v, r, c) in new[]
                {
                    (.22, 3.1, .14, Coral), (.62, 2.8, .2, Lagoon), (1.08, 3.0, .27, Honey), (1.52, 2.7, .17, Lilac),
                    (1.82, 3.15, .12, Leaf),
                })
                {
                    // Threads end at 3.9 whatever the planet's height; from 3.1 that makes .8. The
                    // disc painted afterwards hides the lower end.
                    f.Rect(u - .01, v, .02, 3.9 - v, Bark, 0, .6);
                    f.Disc(u + .03, v - .05, r, Plum, .18);
                    f.Disc(u, v, r, c);
                    f.Disc(u - r * .3, v + r * .35, r * .35, Milk, .55);
                    // The ring has fixed coordinates round the Honey planet's centre, 1.08 and
                    // 3.0. Moving that planet means moving the ring, and a second Honey planet
                    // would only paint it again in this place.
                    if (c == Honey)
                        f.Line("M72 288Q110 268 146 318", Apricot, .06);
                }
            });

    /// <summary>
    /// The consoles share this cabinet and differ in colour and picture. The callback runs after
    /// the empty screen and before the glint, and has to keep within 1.5 to 2.44 in height, as
    /// nothing here trims it.
    /// </summary>
    private static Piece GameConsole(string name, Col c, Action<Face> picture)
    {
        var p = new Piece(name, 2, 1)
            .Shadow(0, 0, 2, 1)
            .Box(.04, .04, 0, 1.96, .94, 1.2, c, .12, .06)
            .Box(.1, .1, 1.2, 1.9, .62, 2.7, c, .14, .08);
        p.OnLeft(.63, f =>
        {
            f.Rect(.24, 1.4, 1.52, 1.14, Ink, .1);
            f.Rect(.34, 1.5, 1.32, .94, Sky.Mix(Milk, .3), .04);
            picture(f);
            f.Path("M40 236L72 244L46 176Z", Milk, "opacity=\".4\"");
        });
        p.OnLeft(.95, f =>
        {
            f.Shape(1, .55, Forms.Star, Cream, 1.1);
            f.Disc(.35, .55, .1, c.Mix(Milk, .5));
            f.Disc(1.65, .55, .1, c.Mix(Milk, .5));
        });
        // The stick's ball reaches down to 1.48 - .1 = 1.38 and so covers the post's end at 1.42.
        p.Post(.5, .78, 1.2, 1.42, .04, Slate);
        p.Ball(.5, .78, 1.48, .1, Coral);
        p.Ball(1.2, .78, 1.22, .08, Honey);
        return p.Ball(1.5, .74, 1.22, .08, Berry);
    }
}
