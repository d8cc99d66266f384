/*
 * Builds the kitchen's furniture together with its food and the spots of dirt. All runs the
 * builders in a fixed order and joins their pieces into one sequence. A builder with several looks
 * yields the resting piece, then derives parts such as on or open from it and paints on them what
 * differs or has to be painted again. Local functions like Upper, Pot and Body hold what two looks
 * share, so it stays in the same place in both. With x across, y towards the viewer and z up,
 * later calls paint over earlier ones, and details usually lie .01 in front of the box they belong
 * to. Apart from one mixed colour the class keeps no state.
 */
using static Art.Pal;

namespace Art;

/// <summary>Kitchen units fill their width exactly, so that neighbours touch.</summary>
public static class Kitchen
{
    /// <summary>
    /// The sink's basin and tap share this tone.
    /// </summary>
    private static readonly Col Steel = Stone.Mix(Milk, .4);

    public static IEnumerable<Piece> All() =>
    [
        .. Fridge("fridge-mint", Mint), .. Fridge("fridge-sky", Sky), .. Sink(), .. Stove(), Table("table-oak", Wood, Mint),
        Table("table-mint", Mint, Coral), Table("table-coral", Coral, Honey), .. Food(), .. Dirt(),
        Chair("chair-oak", Wood, Coral), Chair("chair-mint", Mint, Honey), .. HighChair(), .. WallCupboard(), .. JuiceBar(),
        .. CoffeeBar(), FruitStand(), PopcornCart(), Bin("kitchen-bin", Leaf), Bin("bath-bin", Sky), Kettle(),
        .. IceCreamFridge(), .. PlayStove(),
    ];

    private static IEnumerable<Piece> Fridge(string name, Col c)
    {
        Col door = c.Mix(Milk, .2);
        // Draws the upper door, which stays shut in both looks. The closed and the open piece call
        // it with the same numbers, so it does not move when the lower door opens.
        Piece Upper(Piece on)
        {
            on.Box(.09, 1.6, 2.41, 1.91, 1.85, 3.65, door, .1, .05);
            return on.OnLeft(1.86, f =>
            {
                f.Handle(1.55, 2.6, .12, .45, Milk);
                f.Disc(.44, 3.1, .07, Honey);
                f.Disc(.7, 3.2, .07, Coral);
                f.Disc(.94, 3.06, .07, Berry);
            });
        }

        var p = new Piece(name, 2, 2)
            .Shadow(.05, 0, 1.95, 1.85)
            .Box(.14, .08, 0, 1.86, 1.7, .2, Slate, .05);
        p.Box(.06, 0, .14, 1.94, 1.7, 3.8, c, .16, .1, 3);
        // Ends at 2.35 while the upper door starts at 2.41, so the body shows between them as a
        // seam.
        p.Box(.09, 1.6, .24, 1.91, 1.85, 2.35, door, .1, .05);
        Upper(p).OnLeft(1.86, f =>
        {
            f.Handle(1.55, 1.5, .12, .6, Milk);
            // A faint Plum copy, .03 to the right and .02 lower, painted first, makes the note's
            // shadow.
            f.Rect(.38, 1.1, .66, .7, Plum, .03, .15);
            f.Rect(.35, 1.12, .66, .7, Milk, .03);
            f.Line("M46 134Q56 164 66 138T88 142", Coral, .05);
            f.Disc(.84, 1.64, .08, Honey);
            f.Disc(.68, 1.82, .06, Berry);
        });
        yield return p;

        // The door swings round its left edge, so it never hides the food.
        var open = p.Part("open");
        open.Stand(0, 0, 2, 2, 3.8);
        open.OnLeft(1.86, f =>
        {
            // Covers the closed lower door exactly, .09 to 1.91 across and .24 to 2.35 up, so a
            // change to the door's size belongs here too.
            f.Rect(.09, .24, 1.82, 2.11, Deep(c), .1);
            f.Rect(.17, .32, 1.66, 1.95, Milk.Mix(Sky, .2), .08);
            // 2.27 is the top of the lining, .32 + 1.95, and the negative height takes the band
            // down from there.
            f.Foot(.17, 2.27, 1.66, -.7, .12);
            foreach (double v in new[] { .95, 1.58 })
            {
                // A shelf is .06 thick, so what stands on it starts at 1.01 or 1.64. Moving a
                // shelf means moving its food.
                f.Rect(.17, v, 1.66, .06, Sky.Mix(Milk, .3));
                f.Rect(.17, v + .05, 1.66, .015, Milk);
            }
            f.Rect(.3, .34, .3, .48, Milk, .05);
            f.Rect(.3, .66, .3, .16, Sky, .04);
            f.Disc(.9, .53, .18, Coral);
            f.Disc(1.25, .51, .16, Leaf);
            f.Disc(1.55, .5, .15, Honey);
            f.Rect(.28, 1.01, .62, .26, Honey, .04);
            f.Disc(.42, 1.12, .04, Apricot);
            f.Disc(.66, 1.17, .05, Apricot);
            f.Rect(1.06, 1.01, .24, .4, Berry, .05);
            f.Rect(1.08, 1.38, .2, .07, Milk, .02);
            f.Rect(1.42, 1.01, .24, .36, Lagoon, .05);
            f.Rect(.3, 1.64, .9, .1, Milk);
            f.Path("M40 174H112V196Q76 208 40 196Z", Berry.Mix(Cream, .4));
            f.Disc(.76, 2.05, .07, Coral);
            f.Rect(1.4, 1.64, .2, .44, Leaf, .08);
        });
        Upper(open);
        // The opened door, .14 thick, reaches out along y to 3.1, past the piece's own depth of 2.
        // Its inner side faces right, so the racks are drawn with OnRight at x .21, where the
        // first coordinate is y.
        open.Box(.06, 1.85, .24, .2, 3.1, 2.35, door, .05, .04);
        open.OnRight(.21, f =>
        {
            f.Rect(1.92, .34, 1.08, 1.9, Milk, .06);
            foreach (double v in new[] { .4, 1.05, 1.7 })
            {
                // The test on v gives the lowest rack, at .4, Coral and Leaf, and the racks at
                // 1.05 and 1.7 Honey and Sky.
                f.Rect(2.1, v, .18, .36, v > 1 ? Honey : Coral, .04);
                f.Rect(2.4, v, .2, .42, v > 1 ? Sky : Leaf, .05);
                f.Rect(2.72, v, .16, .32, Lilac, .04);
                // The rack's bar comes after the bottles and runs from .04 below their feet to .13
                // above, so they seem to stand behind it.
                f.Rect(1.96, v - .04, 1, .17, Sky.Mix(Milk, .45), .03);
            }
        });
        yield return open;
    }

    private static IEnumerable<Piece> Sink()
    {
        var p = new Piece("sink", 3, 2)
            .Shadow(0, 0, 3, 1.8)
            .Box(.06, .06, 0, 2.94, 1.62, .2, Plum, .04);
        p.Box(0, 0, .16, 3, 1.7, 1.68, Lagoon.Mix(Mint, .25), .05, .04);
        p.Box(0, 0, 1.66, 3, 1.8, 1.8, Sand, .06, .05);
        p.OnLeft(1.71, f =>
        {
            // Doors start at .1, 1.05 and 2.0; a step of .95 for a width of .88 leaves .07 between
            // them.
            for (int i = 0; i < 3; i++)
                f.Panel(.1 + i * .95, .3, .88, 1.26, Lagoon.Mix(Mint, .45), .1);
            // The first two knobs sit at the edges where their doors meet, so these read as a
            // pair; the third is at the left of its own door.
            f.Knob(.86, 1.2, Honey);
            f.Knob(1.17, 1.2, Honey);
            f.Knob(2.12, 1.2, Honey);
            f.Rect(2.2, .95, .56, .55, Milk, .03);
            f.Rect(2.2, 1.05, .56, .07, Coral);
            f.Rect(2.2, .97, .56, .03, Coral);
        });
        p.Basin(.4, .45, 1.8, 1.45, 1.8, .3, Steel, .2);
        p.Tap(1.1, .28, 1.82, Steel);
        p.Turned(2.5, .5, Coral, true, (1.82, .14), (2.05, .17), (2.2, .16));
        p.Sketch(2.5, .5, 2.2, $"""
            <path d="M-4 0L-9-26M3 0L10-24M0 0V-30" stroke="{Wood}" stroke-width="3.5" stroke-linecap="round"/>
              <ellipse cx="-10" cy="-29" rx="5" ry="8" fill="{Wood}"/>
              <circle cx="11" cy="-26" r="6" fill="{Bark}"/>
              <rect x="-5" y="-42" width="10" height="14" rx="3" fill="{Honey}"/>
            """, 18, 42);
        yield return p;

        var water = p.Part("water");
        // The water is inset by .06 on all four sides of the basin and lies at 1.72, between the
        // rim at 1.8 and the bottom at 1.5, so steel stays visible round it.
        water.Basin(.46, .51, 1.74, 1.39, 1.72, .06, Sky, .18, Sky.Mix(Milk, .35));
        // Bubbles are centred .06 above the water, so even the smallest, with radius .1, dips into
        // it.
        foreach (var (x, y, r) in new[] { (.75, 1.0, .15), (.95, 1.15, .19), (1.25, 1.2, .13), (.7, 1.2, .1), (1.5, .95, .1) })
            water.Ball(x, y, 1.78, r, Milk.Mix(Sky, .15));
        // Uses the same anchor as the tap, 1.1, .28 and 1.82, so the stream meets the spout only
        // while the two agree.
        yield return water.Sketch(1.1, .28, 1.82, $"""
            <path d="M-22-20Q-23-4-22 12" stroke="{Sky}" stroke-width="6" stroke-linecap="round" fill="none"/>
              <path d="M-23-19Q-24-4-23 9" stroke="{Milk}" stroke-width="2" stroke-linecap="round" fill="none"/>
              <ellipse cx="-22" cy="13" rx="9" ry="3.5" fill="{Milk}" opacity=".8"/>
            """, 26, 24);
    }

    private static IEnumerable<Piece> Stove()
    {
        (double U, double V)[] plates = [(.55, .52), (1.45, .52), (.55, 1.28), (1.45, 1.28)];
        // The pot stands on plates[1], whose centre is repeated here as plain numbers. The on look
        // paints it again after the flames, so that it stands in front of them.
        Piece Pot(Piece on)
        {
            // The pairs are height and radius from the bottom up: the pot widens from .3 at 1.82
            // to .34 at 2.02.
            on.Turned(1.45, .52, Coral, false, (1.82, .3), (2.02, .34), (2.24, .33));
            on.Ball(1.45, .52, 2.35, .08, Cream);
            return on.Box(1.78, .46, 2.1, 2.1, .57, 2.17, Ink, .04, .02);
        }
        // Paints the oven's front with the window in the given colour, dark when cold and orange
        // when hot. The panel covers the place of the handle, so both callers draw the handle
        // afterwards.
        void Oven(Face f, Col inside)
        {
            f.Panel(.14, .32, 1.72, .95, Cream, .12);
            f.Sunk(.32, .42, 1.36, .55, inside, .12);
        }

        var p = new Piece("stove", 2, 2)
            .Shadow(0, 0, 2, 1.8)
            .Box(.06, .06, 0, 1.94, 1.62, .2, Slate, .04);
        p.Box(0, 0, .16, 2, 1.7, 1.7, Cream.Mix(Sand, .35), .06, .05);
        p.Box(0, 0, 1.68, 2, 1.8, 1.8, Slate, .06, .04);
        p.OnLeft(1.71, f =>
        {
            Oven(f, Ink);
            f.Path("M44 50L72 92H92L64 50Z", Sky, "opacity=\".35\"");
            f.Rect(.44, .52, 1.12, .06, Honey, .03, .8);
            f.Handle(.36, 1.06, 1.28, .09, Coral);
            foreach (double u in new[] { .3, .6, 1.4, 1.7 })
                f.Knob(u, 1.46, Coral, .09);
        });
        p.OnTop(1.8, f =>
        {
            foreach (var (u, v) in plates)
            {
                f.Disc(u, v, .31, Ink);
                f.Disc(u, v, .23, Plum.Mix(Coral, .35));
                f.Disc(u, v, .12, Ink);
            }
        });
        yield return Pot(p);

        var on = p.Part("on");
        on.OnLeft(1.72, f =>
        {
            Oven(f, Apricot.Mix(Honey, .4));
            f.Rect(.44, .52, 1.12, .06, Bark, .03);
            f.Path("M70 58H130V72Q100 92 70 72Z", Bark.Mix(Wood, .5));
            f.Path("M70 68Q100 92 130 68V74Q100 96 70 74Z", Honey);
            f.Handle(.36, 1.06, 1.28, .09, Coral);
        });
        on.OnTop(1.8, f =>
        {
            // Lights the plate under the pot and the front left one. The radius of .34 covers the
            // cold plate's .31.
            foreach (var (u, v) in new[] { plates[1], plates[2] })
            {
                f.Disc(u, v, .34, Coral);
                f.Disc(u, v, .25, Honey);
                f.Disc(u, v, .14, Coral);
            }
        });
        // Five flames spread from -22 to 22. Their offset 10 - |a| * .25 is 4.5 at the ends and 10
        // in the middle, and since a sketch counts downwards, the middle flame sits lowest and the
        // row bends round the near side of the pot.
        foreach (double a in new[] { -22.0, -11, 0, 11, 22 })
            on.Sketch(1.45, .52, 1.82, $"""
                <path transform="translate({Piece.N(a)} {Piece.N(10 - Math.Abs(a) * .25)})" d="M0 0Q-7-5 0-15Q7-5 0 0Z"
                    fill="{Sky.Mix(Lagoon, .3)}"/>
                """);
        Pot(on);
        yield return on.Steam(1.45, .52, 2.42);

        // the oven's door lies open, a cake waits inside
        var open = p.Part("open").OnLeft(1.72, f =>
        {
            // A little larger than the front panel, which spans .14 to 1.86 across and .32 to 1.27
            // up, so the closed door and its handle vanish under the opening.
            f.Rect(.12, .3, 1.76, .98, Deep(Cream), .12);
            f.Rect(.24, .36, 1.52, .84, Ink, .08);
            f.Rect(.3, .62, 1.4, .04, Stone);
            f.Path("M62 66H138V88Q100 112 62 88Z", Bark.Mix(Wood, .5));
            f.Path("M62 84Q100 112 138 84V92Q100 118 62 92Z", Berry.Mix(Cream, .4));
            f.Disc(1, 1.08, .06, Coral);
        });
        // The door lies flat, with its length along y from the oven's front to 2.5. Window and
        // handle are therefore drawn with OnTop, whose second coordinate is y, and the handle at
        // 2.38 ends up at the edge away from the oven.
        open.Box(.14, 1.72, .28, 1.86, 2.5, .36, Cream, .08, .03);
        yield return open.OnTop(.37, f =>
        {
            f.Rect(.34, 1.86, 1.32, .46, Slate, .08);
            f.Handle(.5, 2.38, 1.0, .07, Coral);
        });
    }

    private static Piece Table(string name, Col wood, Col mat)
    {
        var p = new Piece(name, 3, 2).Shadow(.1, .1, 2.9, 1.9, .4);
        // The back legs come first so that the front ones can cover them, and the frame and top
        // follow to hide the upper ends at 1.3.
        foreach (var (x, y) in new[] { (.35, .35), (2.65, .35), (.35, 1.65), (2.65, 1.65) })
            p.Turned(x, y, wood, false, (0, .09), (.7, .12), (1.3, .15));
        p.Box(.2, .2, 1.12, 2.8, 1.8, 1.32, wood.Mix(Bark, .5), .2, .02);
        p.Box(0, 0, 1.3, 3, 2, 1.48, wood, .4, .06);
        p.OnTop(1.48, f =>
        {
            f.Line("M40 60H180M210 60H255M35 105H120M150 105H268M45 150H200", wood.Mix(Bark, .3), .025);
            // Three rectangles, the next one .05 further in, leave the pale middle one showing as
            // a thin ring.
            f.Rect(.95, .55, 1.1, .9, mat, .16);
            f.Rect(1.0, .6, 1.0, .8, mat.Mix(Milk, .5), .12);
            f.Rect(1.05, .65, .9, .7, mat, .1);
        });
        return Fruit(p, 1.5, 1, 1.5);
    }

    /// <summary>
    /// Places count from x, y and z, the bottom centre of the bowl, so it can stand at another
    /// height without new numbers. The rim is at z + .24, and the fruit centres at z + .34 and z +
    /// .36 lift the balls above it.
    /// </summary>
    private static Piece Fruit(Piece p, double x, double y, double z) =>
        p.Turned(x, y, Coral.Mix(Berry, .3), true, (z, .12), (z + .08, .3), (z + .24, .4))
            .Ball(x - .14, y - .1, z + .34, .15, Honey)
            .Ball(x + .12, y - .14, z + .34, .15, Leaf)
            .Ball(x + .04, y + .1, z + .36, .16, Apricot);

    // Stands on the table, so its origin is the middle of the plate.
    private static IEnumerable<Piece> Food()
    {
        // Starts a dish with a plate whose rim is at .06, and the caller chains the food on.
        // Called with nothing added it gives the bare plate; the soup has its own bowl and does
        // without.
        Piece Plate(string name) => new Piece("food-" + name, 1, 1).Turned(.5, .5, Milk.Mix(Sky, .18), true, (0, .2), (.06, .34));

        // The apple's lowest point, .26 - .22 = .04, lies below the plate's rim, so it rests in
        // the plate.
        yield return Plate("apple")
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
        // The layers overlap by .01, from .19 to .2, so no gap shows. The ball's lowest point, .44
        // - .08, meets the cake's top at .36.
        yield return Plate("cake")
            .Turned(.5, .5, Sand, false, (.05, .24), (.2, .24))
            .Turned(.5, .5, Berry.Mix(Cream, .45), false, (.19, .25), (.36, .24))
            .Ball(.5, .5, .44, .08, Coral);
        yield return Plate("empty");
    }

    /// <summary>What a child hoovers up or wipes away, each spot for itself.</summary>
    private static IEnumerable<Piece> Dirt()
    {
        for (int n = 1; n <= 3; n++)
            yield return new Piece("crumbs-" + n, 1, 1)
                .Stand(0, 0, 1, 1, 0)
                .OnTop(0, f =>
                {
                    for (int i = 0; i < 13; i++)
                    {
                        // Crumbs run outwards in a spiral. A turn of 2.4 radians, about 137
                        // degrees, keeps neighbours from lining up, and the radius grows from .06
                        // to .06 + 12 * .027 = .384. With sizes cycling through .045, .06 and
                        // .075, the farthest edge is about .43 from the middle, inside the 1 by 1
                        // piece. n only turns the pattern.
                        double a = i * 2.4 + n * 1.3, r = .06 + i * .027;
                        // The same crumb in faint Plum, .02 further along both axes, is its
                        // shadow. Painted in the same round, it can also fall on earlier crumbs.
                        f.Disc(.5 + Math.Cos(a) * r + .02, .5 + Math.Sin(a) * r + .02, .045 + i % 3 * .015, Plum, .25);
                        f.Disc(
                            .5 + Math.Cos(a) * r, .5 + Math.Sin(a) * r, .045 + i % 3 * .015,
                            i % 4 == 0 ? Honey : Bark.Mix(Wood, i % 3 * .4));
                    }

                    // what is left of the biscuit tells what the crumbs are
                    const string Bitten = "M-22-6A22 22 0 1 1 14 16Q10 6 1 8Q-2-2-11 1Q-13-8-22-6Z";
                    // The attribute's closing quote is left to the three uses below, because one
                    // adds a further transform first and another adds stroke attributes after it.
                    // For n = 1 the text gives translate(49 50) rotate(115).
                    string turned = $"transform=\"translate({46 + n * 3} {54 - n * 4}) rotate({n * 115})";
                    // The extra shift stands after the rotation and so works in the turned frame:
                    // the shadow's direction turns with the biscuit.
                    f.Path(Bitten, Bark, $"{turned} translate(2.5 2.5)\"");
                    f.Path(Bitten, Wood.Mix(Honey, .35).Mix(Cream, .15), turned + "\"");
                    // Strokes of no length with round caps leave dots as wide as the stroke, 5.5.
                    f.Path("M-8-14h0M4-10h0M10 2h0M-1-17h0", Bark, $"{turned}\" stroke=\"{Bark}\" stroke-width=\"5.5\" stroke-linecap=\"round\"");
                });

        string[] shapes =
        [
            "M18 50Q10 22 40 24Q62 8 78 30Q98 46 78 66Q66 90 42 78Q20 80 18 50Z",
            "M12 44Q20 20 44 30Q70 14 84 36Q94 60 70 68Q48 92 32 70Q10 66 12 44Z",
        ];
        // n - 1 picks the outline, so the limit must equal the number of shapes. As with the
        // crumbs, the callback reads the loop's one shared n and has to run before the next round
        // begins.
        for (int n = 1; n <= 2; n++)
            yield return new Piece("puddle-" + n, 1, 1)
                .Stand(0, 0, 1, 1, 0)
                .OnTop(0, f =>
                {
                    f.Path(shapes[n - 1], Lagoon.Mix(Milk, .1), "opacity=\".4\"");
                    // Scaled to .92 and shifted by 3, the outline stays nearly centred, with 50
                    // going to 49, so the darker one beneath shows as a rim.
                    f.Path(shapes[n - 1], Sky.Mix(Milk, .12), "opacity=\".9\" transform=\"translate(3 3) scale(.92)\"");
                    f.Shape(.44, .42, "M-20 4Q-14-14 6-14Q-8-6-12 6Z", Milk, 1, "opacity=\".9\"");
                    f.Disc(.64, .62, .05, Milk, .8);
                });
    }

    /// <summary>
    /// Hobby builds its desk chair with this method as well. The near right leg is added after the
    /// back rest, which it may cover, and before the seat, which hides its top.
    /// </summary>
    public static Piece Chair(string name, Col wood, Col seat)
    {
        var p = new Piece(name, 1, 1).Shadow(.05, .05, .95, .95, .2);
        // Posts at y .14 run up to 1.9 and carry the back rest; those at y .86 stop at .8, inside
        // the seat board's .72 to .86.
        p.Post(.14, .14, 0, 1.9, .075, wood);
        p.Post(.14, .86, 0, .8, .075, wood);
        p.Post(.86, .14, 0, 1.9, .075, wood);
        p.Box(.1, .06, 1.5, .9, .2, 1.9, wood, .06, .05);
        p.Box(.1, .08, 1.12, .9, .18, 1.3, wood, .04, .03);
        p.Post(.86, .86, 0, .8, .075, wood);
        p.Box(.02, .04, .72, .98, .98, .86, wood, .16, .04);
        return p.Box(.08, .12, .84, .92, .94, 1.0, seat, .2, .1, 4);
    }

    private static IEnumerable<Piece> HighChair()
    {
        // Holds what lies in front of a sitter: the near right post, the right arm bar, the tray
        // and the things on it. It is painted on the whole chair and again as the part front,
        // which can be laid over a figure on the seat and still match the chair.
        Piece Tray(Piece on)
        {
            on.Post(.9, .9, 0, 1.25, .07, Wood);
            on.Bar((.95, .16, 1.74), (.95, .8, 1.74), .05, Wood);
            // Wider than the chair, from -.04 to 1.04, and thick enough to take in the arm bars at
            // 1.74.
            on.Box(-.04, .68, 1.7, 1.04, 1.12, 1.84, Honey, .18, .05);
            on.OnTop(1.845, f => f.Rect(.04, .75, .92, .3, Cream, .12));
            on.Turned(.32, .9, Coral, true, (1.84, .08), (1.96, .12));
            return on.Ball(.7, .9, 1.9, .06, Leaf);
        }

        var p = new Piece("high-chair", 1, 1).Shadow(.05, .05, .95, .95, .2);
        p.Post(.12, .12, 0, 2.2, .07, Wood);
        p.Post(.88, .12, 0, 2.2, .07, Wood);
        p.Post(.1, .9, 0, 1.25, .07, Wood);
        p.Box(.04, .04, 1.4, .96, .2, 2.45, Lagoon, .14, .08);
        p.OnLeft(.21, f => f.Shape(.5, 2.12, Forms.Star, Cream, .6));
        p.Bar((.05, .16, 1.74), (.05, .8, 1.74), .05, Wood);
        p.Box(.06, .06, 1.16, .94, .92, 1.28, Wood, .12, .04);
        p.Box(.12, .14, 1.26, .88, .86, 1.4, Lagoon.Mix(Milk, .2), .16, .08, 4);
        p.Box(.1, .7, .5, .9, .95, .58, Wood, .05, .03);
        yield return Tray(p);
        yield return Tray(p.Part("front"));
    }

    private static IEnumerable<Piece> WallCupboard()
    {
        Col c = Lagoon.Mix(Mint, .25);
        // The footprint has no depth and the box starts at 2.35, well above the units' tops at
        // 1.8, so the cupboard hangs and gets no shadow.
        var p = new Piece("wall-cupboard", 2, 0).Box(.04, 0, 2.35, 1.96, .62, 3.75, c, .06, .05);
        p.OnLeft(.63, f =>
        {
            f.Panel(.12, 2.45, .82, 1.16, c.Mix(Milk, .3), .08);
            f.Panel(1.04, 2.45, .84, 1.16, c.Mix(Milk, .3), .08);
            f.Knob(.82, 2.66, Honey);
            f.Knob(1.16, 2.66, Honey);
            f.Shape(.53, 3.15, Forms.Heart, Cream, .8);
            f.Shape(1.46, 3.15, Forms.Heart, Cream, .8);
        });
        yield return p;

        var open = p.Part("open").Stand(0, 0, 2, .7, 3.75);
        open.OnLeft(.64, f =>
        {
            // Covers both closed panels with a small margin, .1 to 1.9 across against .12 to 1.88
            // and 2.43 to 3.63 up against 2.45 to 3.61.
            f.Rect(.1, 2.43, 1.8, 1.2, Deep(c), .06);
            f.Rect(.14, 2.46, 1.72, 1.12, Sand.Mix(Milk, .3), .05);
            f.Rect(.14, 2.98, 1.72, .06, Wood);
            f.Rect(.3, 2.47, .24, .34, Coral, .05);
            f.Rect(.62, 2.47, .24, .4, Honey, .05);
            f.Disc(1.2, 2.63, .16, Sky);
            f.Rect(1.5, 2.47, .24, .3, Leaf, .05);
            // Four plates, .06 thick in steps of .07, stand on the board, whose top is 2.98 + .06
            // = 3.04; the stack ends at 3.32.
            for (int i = 0; i < 4; i++)
                f.Rect(.3, 3.05 + i * .07, .6, .06, i % 2 == 0 ? Milk : Sky, .03);
            f.Rect(1.1, 3.05, .2, .24, Berry, .04);
            f.Rect(1.42, 3.05, .2, .24, Apricot, .04);
        });
        open.Box(.02, .62, 2.42, .1, 1.25, 3.64, c.Mix(Milk, .25), .03, .03);
        yield return open.Box(1.88, .62, 2.42, 1.96, 1.25, 3.64, c.Mix(Milk, .25), .03, .03);
    }

    /// <summary>
    /// The bare counter under the juice bar and the coffee bar. It returns the piece so that the
    /// caller can go on adding; the top is at 1.74, and goods have to start about there.
    /// </summary>
    private static Piece Bar(string name, Col c)
    {
        var p = new Piece(name, 2, 1)
            .Shadow(0, 0, 2, 1)
            .Box(.05, .05, 0, 1.95, .86, .16, Plum, .04);
        p.Box(0, 0, .12, 2, .92, 1.62, c, .06, .04);
        p.Box(0, 0, 1.6, 2, 1, 1.74, Sand, .08, .05);
        return p.OnLeft(.93, f =>
        {
            f.Panel(.1, .26, .85, 1.22, c.Mix(Milk, .35), .08);
            f.Panel(1.05, .26, .85, 1.22, c.Mix(Milk, .35), .08);
            f.Knob(.82, 1.0, Honey);
            f.Knob(1.18, 1.0, Honey);
        });
    }

    /// <summary>
    /// With null for juice the glass stays empty; a colour adds a filling between the glass and its
    /// rim. The filling reaches 15 of the glass's 22, about two thirds, and its half width there,
    /// 6.2, stays inside the wall at 5 + 2 * 15 / 22, about 6.4.
    /// </summary>
    private static void Glass(Piece p, double x, double y, double z, Col? juice) => p.Sketch(x, y, z, $"""
        <path d="M-7-22L-5 0Q0 3 5 0L7-22Z" fill="{Sky.Mix(Milk, .5)}" opacity=".75"/>
          {(juice is { } c ? $"<path d=\"M-6.2-15L-5 0Q0 3 5 0L6.2-15Q0-12-6.2-15Z\" fill=\"{c}\"/>" : "")}
        <ellipse cy="-22" rx="7" ry="2.6" fill="{Milk}" opacity=".8"/>
          <path d="M-3-18L-2-4" stroke="{Milk}" stroke-width="2" stroke-linecap="round" opacity=".8"/>
        """, 8, 25);

    private static IEnumerable<Piece> JuiceBar()
    {
        var p = Bar("juice-bar", Leaf.Mix(Mint, .35));
        // a glass barrel with a tap, oranges waiting beside it
        void Barrel(Piece on, double full)
        {
            on.Turned(.6, .42, Coral, false, (1.74, .26), (1.86, .24));
            on.Turned(.6, .42, Sky.Mix(Milk, .45), false, (1.86, .25), (2.6, .27));
            // Painted after the glass although it is inside, and a little thinner, so that an edge
            // of glass stays visible on both sides.
            on.Turned(.6, .42, Apricot.Mix(Honey, .35), false, (1.88, .225), (1.88 + full, .235));
            on.Turned(.6, .42, Coral, false, (2.6, .29), (2.7, .22));
            on.Ball(.6, .42, 2.77, .07, Honey);
            on.Sketch(.6, .42, 2.0, $"""
                <path d="M-9-26V4" stroke="{Milk}" stroke-width="3.5" stroke-linecap="round" opacity=".7"/>
                  <path d="M0 12V19" stroke="{Slate}" stroke-width="6" stroke-linecap="round"/>
                """);
        }
        Barrel(p, .55);
        p.Ball(1.4, .3, 1.9, .15, Apricot);
        p.Ball(1.66, .36, 1.9, .15, Apricot);
        p.Ball(1.54, .3, 2.1, .14, Apricot.Mix(Honey, .3));
        Glass(p, 1.2, .75, 1.76, null);
        Glass(p, 1.52, .78, 1.76, null);
        yield return p;

        var on = p.Part("on");
        // The barrel is painted anew with its glass, because the old juice would otherwise still
        // show above the lower level.
        Barrel(on, .38);
        // Two filled glasses take the exact places of the empty ones and cover them; the third
        // stands in front of the barrel, under the tap.
        Glass(on, 1.2, .75, 1.76, Apricot);
        Glass(on, 1.52, .78, 1.76, Apricot);
        Glass(on, .6, .85, 1.76, Apricot);
        // Shares the barrel sketch's anchor, so the juice at 20 carries on from the spout, which
        // ends at 19.
        yield return on.Sketch(.6, .42, 2.0, $"""
            <path d="M0 20V30" stroke="{Apricot}" stroke-width="3.5" stroke-linecap="round"/>
            """);
    }

    private static IEnumerable<Piece> CoffeeBar()
    {
        var p = Bar("coffee-bar", Coral);
        p.Box(.3, .14, 1.74, 1.1, .62, 2.7, Slate.Mix(Milk, .15), .1, .06);
        p.OnLeft(.63, f =>
        {
            f.Sunk(.42, 1.82, .56, .46, Ink, .05);
            f.Knob(.52, 2.48, Coral, .07);
            f.Knob(.74, 2.48, Leaf, .07);
            f.Rect(.62, 2.2, .16, .1, Stone, .03);
        });
        p.Turned(1.45, .5, Honey, true, (1.74, .12), (1.9, .16));
        p.Turned(1.72, .62, Lagoon, true, (1.74, .12), (1.9, .16));
        yield return p;

        // The machine pours step by step: cup, stream, level in the window, and a white lamp that takes any colour.
        yield return p.Part("cup").Turned(.7, .78, Milk.Mix(Sand, .2), true, (1.76, .08), (1.92, .12));
        yield return p.Part("stream")
            .Sketch(.7, .64, 2.2, $"""<path d="M0 0V14" stroke="{Bark}" stroke-width="4" stroke-linecap="round"/>""", 3, 0)
            .Sketch(.7, .64, 1.95, "", 3)
            .Steam(.7, .78, 1.96);
        yield return p.Part("level").OnLeft(.64, f => f.Rect(.94, 1.86, .05, .32, Sky, .02));
        // Has the Coral knob's centre and is slightly larger, .075 against .07, so the knob
        // disappears under it.
        yield return p.Part("lamp").OnLeft(.64, f => f.Disc(.52, 2.48, .075, "#ffffff"));
    }

    private static Piece FruitStand()
    {
        var p = new Piece("fruit-stand", 1, 1)
            .Shadow(.05, .05, .95, .95, .1)
            .Legs(.7, Wood, .14, .07)
            .Box(.12, .12, .3, .88, .88, .36, Wood, .04, .02);
        p.Box(.02, .02, .65, .98, .98, 1.1, Honey, .08, .05);
        p.Basin(.08, .08, .92, .92, 1.1, .15, Honey, .05, Bark);
        Col[] rows = [Leaf.Mix(Honey, .25), Coral, Honey, Apricot];
        // Rows run from back to front, y .2 to .8, while z falls from 1.3 to 1.12, so the fruit
        // slopes towards the viewer and nearer rows cover farther ones. The colours above must
        // number as many as the rows.
        for (int row = 0; row < 4; row++)
            for (int i = 0; i < 4; i++)
                p.Ball(.19 + i * .205, .2 + row * .2, 1.3 - row * .06, .115, rows[row]);
        return p.OnLeft(.99, f =>
        {
            f.Rect(.06, .86, .88, .03, Deep(Honey), .01, .4);
            f.Shape(.5, .88, Forms.Heart, Cream, .8);
        });
    }

    private static Piece PopcornCart()
    {
        var p = new Piece("popcorn-cart", 1, 1)
            .Shadow(.05, .05, .95, .95, .1)
            .Box(.06, .1, .3, .94, .9, 1.3, Coral, .08, .05);
        p.OnLeft(.91, f =>
        {
            for (double u = .14; u < .9; u += .25)
                f.Rect(u, .34, .12, .9, Cream);
            // The wheel is centred on the box's lower edge at .3 and reaches down to .03, so it
            // fills the space beneath the cart.
            f.Disc(.5, .3, .27, Ink);
            f.Disc(.5, .3, .2, Honey);
            f.Disc(.5, .3, .06, Ink);
        });
        p.Box(.1, .14, 1.3, .9, .86, 2.2, Sky.Mix(Milk, .55), .06, .03);
        // The popcorn is painted after the case although it lies inside. Its centres keep close to
        // the two sides in view, y about .85 in front and x .86 at the right.
        foreach (var (x, y, z) in new[]
        {
            (.3, .84, 1.42), (.5, .86, 1.46), (.7, .84, 1.42), (.4, .86, 1.6), (.62, .86, 1.6), (.86, .6, 1.45), (.86, .35, 1.45),
            (.86, .5, 1.62),
        })
            p.Ball(x, y, z, .12, Cream.Mix(Honey, .22));
        // Posts stand at three corners; at the fourth, back left, the case would hide one. They
        // come after the popcorn and before the roof, which covers their tops.
        p.Post(.08, .92, 1.3, 2.2, .04, Honey);
        p.Post(.92, .92, 1.3, 2.2, .04, Honey);
        p.Post(.92, .1, 1.3, 2.2, .04, Honey);
        p.Box(0, 0, 2.2, 1, 1, 2.36, Coral, .12, .05);
        return p.Box(.2, .2, 2.36, .8, .8, 2.54, Cream, .14, .08, 3);
    }

    /// <summary>
    /// The lid starts at .8 with radius .35 against the body's .32, so it overhangs, then narrows
    /// to .18 at 1.0. The heart needs a scale of -.6 in height because outlines in Forms count
    /// upwards and a sketch counts downwards.
    /// </summary>
    private static Piece Bin(string name, Col c) =>
        new Piece(name, 1, 1)
            .Shadow(.2, .2, .8, .8, .3)
            .Turned(.5, .5, c, false, (0, .25), (.8, .32))
            .Turned(.5, .5, c.Mix(Milk, .35), false, (.8, .35), (.88, .34), (1.0, .18))
            .Ball(.5, .5, 1.04, .06, Honey)
            .Sketch(.5, .5, .42, $"""<path transform="translate(-4 6) scale(.6 -.6)" d="{Forms.Heart}" fill="{Cream}"/>""");

    private static Piece Kettle()
    {
        var p = new Piece("kettle", 1, 1).Shadow(.22, .22, .78, .78, .28);
        // The spout comes before the body, which then covers its root; the handle is added last
        // and passes over the lid.
        p.Sketch(.5, .5, .3, $"""<path d="M16 2L35-17L39-13L24 12Z" fill="{Deep(Berry)}"/>""", 40, 20);
        p.Turned(.5, .5, Berry, false, (.02, .3), (.2, .36), (.45, .31), (.62, .16));
        p.Ball(.5, .5, .7, .07, Honey);
        return p.Sketch(.5, .5, .5, $"""
            <path d="M-17-4C-18-34 18-34 17-4" fill="none" stroke="{Bark}" stroke-width="6" stroke-linecap="round"/>
              <path d="M-15-8C-14-28 8-31 13-18" fill="none" stroke="{Glint(Bark)}" stroke-width="2" stroke-linecap="round"
                opacity=".6"/>
            """, 20, 34);
    }

    private static IEnumerable<Piece> IceCreamFridge()
    {
        // Paints the complete fridge for both looks. The open one needs the body again because the
        // new basin has to cover the closed glass lid. The caller passes the piece in, so the
        // shadow belongs to the resting look alone.
        Piece Body(Piece on)
        {
            on.Box(.08, .08, 0, .92, .92, .14, Slate, .08, .03);
            on.Box(.02, .02, .1, .98, .98, 1.34, Sky.Mix(Milk, .3), .12, .05);
            on.Box(0, 0, 1.3, 1, 1, 1.5, Coral.Mix(Milk, .12), .12, .05);
            on.OnLeft(.99, f =>
            {
                f.Disc(.5, .72, .38, Milk, .75);
                f.Path("M33 68L50 34L67 68Z", Wood);
                f.Line("M42 66L55 48M58 66L45 48", Sand, .02);
                f.Disc(.4, .74, .12, Berry.Mix(Milk, .25));
                f.Disc(.6, .74, .12, Mint);
                f.Disc(.5, .88, .12, Honey.Mix(Milk, .25));
                f.Disc(.46, .93, .03, Milk, .8);
                f.Disc(.5, 1.01, .035, Coral);
            });
            on.OnRight(.99, f =>
            {
                for (double u = .12; u < .9; u += .26)
                    f.Rect(u, .2, .12, 1.04, Milk, .05, .5);
            });
            return on.Basin(.12, .12, .88, .88, 1.5, .3, Sky, .08);
        }

        var p = Body(new Piece("ice-cream-fridge", 1, 1).Shadow(.03, .03, .97, .97, .1));
        yield return p.OnTop(1.5, f =>
        {
            f.Rect(.1, .1, .8, .8, Sky.Mix(Milk, .5), .08, .85);
            f.Path("M20 60L60 16H74L20 76Z", Milk, "opacity=\".8\"");
            f.Handle(.3, .78, .4, .08, Coral);
        });
        var open = Body(p.Part("open"));
        // The ice runs from 1.38 - .17 = 1.21, just above the basin's floor at 1.5 - .3, up to
        // 1.55, slightly over the rim.
        foreach (var (x, y, c) in new[]
        {
            (.3, .3, Mint), (.66, .3, Berry.Mix(Milk, .35)), (.34, .64, Honey.Mix(Milk, .3)), (.68, .66, Lilac),
        })
            open.Ball(x, y, 1.38, .17, c);
        // The lid now stands upright at the back, only .06 deep, and rises from the rim at 1.5 to
        // 2.3.
        yield return open.Box(.06, .02, 1.5, .94, .08, 2.3, Sky.Mix(Milk, .55), .03, .03);
    }

    private static IEnumerable<Piece> PlayStove()
    {
        var p = new Piece("play-stove", 1, 1)
            .Shadow(.02, .02, .98, .98, .1)
            .Box(.02, .02, 0, .98, .9, 1.2, Lilac, .08, .05);
        p.OnLeft(.91, f =>
        {
            f.Panel(.14, .16, .72, .56, Lilac.Mix(Milk, .45), .08);
            f.Disc(.5, .43, .18, Ink);
            f.Disc(.5, .43, .14, Honey);
            f.Knob(.25, .94, Coral, .07);
            f.Knob(.5, .94, Honey, .07);
            f.Knob(.75, .94, Leaf, .07);
        });
        p.OnTop(1.2, f =>
        {
            f.Disc(.3, .34, .17, Ink);
            f.Disc(.7, .34, .17, Ink);
            f.Disc(.3, .34, .1, Coral);
            f.Disc(.7, .34, .1, Coral);
        });
        p.Box(.02, .02, 1.2, .98, .12, 1.8, Lilac.Mix(Milk, .3), .06, .04);
        // Lies just in front of the back panel, which ends at y .12. Both stems end at 1.68, the
        // rail's lower edge, as 1.44 + .24 and 1.46 + .22, so the tools hang from it.
        p.OnLeft(.13, f =>
        {
            f.Rect(.1, 1.68, .8, .04, Honey, .02);
            f.Rect(.24, 1.44, .04, .24, Wood, .02);
            f.Disc(.26, 1.42, .07, Wood);
            f.Rect(.48, 1.46, .04, .22, Coral, .02);
            f.Rect(.43, 1.36, .14, .13, Coral, .04);
            f.Shape(.76, 1.5, Forms.Heart, Cream, .5);
        });
        // The shelf's top is 1.86, where the bowl and both balls begin: 1.94 - .08 and 1.93 - .07.
        p.Box(0, 0, 1.78, 1, .3, 1.86, Lilac, .05, .03);
        p.Turned(.25, .15, Lagoon, true, (1.86, .07), (1.98, .09));
        p.Ball(.62, .15, 1.94, .08, Coral);
        p.Ball(.8, .15, 1.93, .07, Leaf);
        p.Turned(.7, .4, Honey, false, (1.22, .15), (1.42, .17));
        p.Ball(.7, .4, 1.48, .04, Coral);
        yield return p;
        // Adds nothing but steam, at the pot's own place, .7 and .4, so it only makes sense laid
        // over the resting stove.
        yield return p.Part("on").Steam(.7, .4, 1.5);
    }
}
