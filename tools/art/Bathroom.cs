/*
 * Draws bathroom furniture as Piece objects, which All() gathers in one list, running the
 * iterators to their end. A method starts a Piece with its width and depth, then adds solids,
 * faces and SVG sketches to that same object, mostly from the back and bottom to the front, so
 * that later calls cover earlier ones. Larger x and y lie nearer to the viewer: OnLeft draws on a
 * plane of fixed y, OnRight on one of fixed x, OnTop at a height. Part starts a further drawing
 * for the same furniture, such as its water, its open state or a mask.
 */
using static Art.Pal;

namespace Art;

public static class Bathroom
{
    private static readonly Col Enamel = Milk.Mix(Sky, .22);

    public static IEnumerable<Piece> All() =>
    [
        .. Bath("bath-white", Enamel, Honey), .. Bath("bath-berry", Berry.Mix(Milk, .35), Honey), .. ShowerCabin(),
        .. Washbasin(), ToothCorner(), .. Toilet(), TowelRail(), .. StepMirror(), Plant(),
    ];

    private static IEnumerable<Piece> Bath(string name, Col c, Col metal)
    {
        var p = new Piece(name, 4, 2).Shadow(0, .1, 4, 1.95, .5);
        p.Box(.12, .2, 0, 3.88, 1.84, .3, metal, .6, .03);
        p.Box(0, .08, .16, 4, 1.96, 1.22, c, .74, .12, 3, Milk);
        p.Basin(.26, .34, 3.74, 1.7, 1.22, .2, Sky.Mix(Milk, .5), .56, Sky.Mix(Milk, .35));
        // The foam keeps to x = 2 and below, which leaves the water round the duck at 2.8 free.
        // Its centres lie at 1.14, under the rim at 1.22, so only the tops of the balls rise above
        // it.
        foreach (var (x, y, r) in new[]
        {
            (.8, .6, .2), (1.1, .5, .26), (1.5, .6, .2), (.65, 1.0, .26), (1.0, .95, .3), (1.4, 1.0, .24), (1.75, .85, .16),
            (2.0, 1.15, .12), (1.3, 1.3, .15), (.85, 1.28, .16),
        })
            p.Ball(x, y + .1, 1.14, r, Milk.Mix(Sky, .12));
        p.Sketch(2.8, 1.05, 1.12, Duck, 24, 26);
        p.Tap(3.74, 1.0, 1.2, metal);
        yield return p;
        // The front part takes the same rectangle, rim height and corner radius as the Basin
        // above, so the two have to be changed together.
        yield return p.FrontPart(name + "-front", .26, .34, 3.74, 1.7, 1.22, .56);
        // whoever sits in the middle is under water inside this shape
        // The water lies round a body, so its edge is level and dips in front, whichever way the bath stands.
        yield return p.Part("mask").Sketch(2, 1, 1.02, $"""<path d="M-92-4Q0 14 92-4V96H-92Z" fill="{Milk}"/>""");
    }

    /// <summary>
    /// A sketch is SVG around the point where it is placed: y runs downwards, so negative values
    /// stand above that point. What comes later in the text is painted over what comes before, so
    /// the ring on the water is first.
    /// </summary>
    private static readonly string Duck = $"""
        <ellipse rx="17" ry="5" fill="{Lagoon}" opacity=".35"/>
          <path d="M-17-7Q-14 2 1 2T17-13Q10-9 6-12Q7-24-4-25T-14-15L-21-13Z" fill="{Honey}"/>
        <path d="M-14-15L-22-14Q-20-9-13-10Z" fill="{Coral}"/>
          <circle cx="-6" cy="-18" r="2" fill="{Ink}"/>
          <path d="M-2-7Q5-3 10-9" stroke="{Apricot}" stroke-width="2.5" fill="none" stroke-linecap="round"/>
        """;

    private static IEnumerable<Piece> ShowerCabin()
    {
        // Low enough to see everybody's face over it; the corner has no post that would stand before them.
        const double Pane = 1.95;
        // Hands the piece back so that Glass can wrap it; the argument is evaluated first, so the
        // left pane is drawn before the right one. The rail starts at .16 + 1.95 = 2.11 and covers
        // the top edge of the pane, which ends at .24 + 1.95 = 2.19.
        Piece Right(Piece on) =>
            on.OnRight(1.94, f =>
            {
                f.Rect(.06, .24, 1.88, Pane, Sky.Mix(Milk, .3), .04, .4);
                f.Rect(.04, .16 + Pane, 1.92, .1, Lagoon, .04);
                f.Rect(.04, .24, .07, Pane, Lagoon, .03);
            });
        Piece Glass(Piece on) =>
            Right(
                on.OnLeft(1.94, f =>
                {
                    f.Rect(.06, .24, 1.88, Pane, Sky.Mix(Milk, .4), .04, .4);
                    // Paths count in hundredths of a unit, unlike Rect, Disc and Handle: M30 40 is
                    // the point .3, .4.
                    f.Path("M30 40L92 210H122L62 40Z", Milk, "opacity=\".45\"");
                    f.Rect(.04, .24, .07, Pane, Lagoon, .03);
                    f.Rect(1.9, .24, .05, Pane - .05, Milk, .02, .5);
                    f.Rect(.04, .16 + Pane, 1.92, .1, Lagoon, .04);
                    f.Handle(1.62, 1.0, .08, .6, Milk);
                }));

        var p = new Piece("shower-cabin", 2, 2)
            .Shadow(0, 0, 2, 2)
            .Box(0, 0, 0, 2, 2, .26, Enamel, .14, .06);
        p.Stand(0, 0, 2, 2, 3.66);
        p.OnTop(.26, f =>
        {
            f.Rect(.14, .14, 1.72, 1.72, Sky.Mix(Milk, .4), .12);
            f.Disc(1, 1, .13, Stone);
            f.Disc(1, 1, .07, Slate);
        });
        void Tiles(Face f)
        {
            f.Rect(.06, .26, 1.88, 3.38, Lagoon.Mix(Milk, .45));
            // Steps of .47 and .48 leave joints of .03 round tiles of .44 by .45. (i * 3 + j * 5)
            // % 4 gives 0 to 3 and so a mix of .5 to .8; a step along i changes it by 3 and one
            // along j by 1, modulo 4, so tiles side by side or one above the other never share a
            // shade.
            for (int i = 0; i < 4; i++)
                for (int j = 0; j < 7; j++)
                    f.Rect(.08 + i * .47, .28 + j * .48, .44, .45, Sky.Mix(Milk, .5 + (i * 3 + j * 5) % 4 * .1), .04);
            f.Rect(.04, 3.58, 1.92, .1, Lagoon, .04);
        }
        p.OnRight(.06, Tiles);
        p.OnLeft(.06, Tiles);
        p.Bar((1, .1, 1.2), (1, .1, 3.2), .03, Steel);
        p.Bar((1, .1, 3.2), (1, .75, 3.3), .03, Steel);
        // Each pair is a height and a radius: the shower head narrows from .24 at 3.1 to .05 at
        // 3.3, the height where the slanting pipe ends.
        p.Turned(1, .8, Steel, false, (3.1, .24), (3.2, .2), (3.3, .05));
        p.OnLeft(.12, f =>
        {
            f.Disc(1, 1.5, .12, Coral);
            f.Disc(1, 1.5, .06, Milk);
        });
        // The panes come after walls, pipe and head because they stand before them. The part
        // "front" repeats them alone, for whatever has to be seen through the glass.
        yield return Glass(p);
        yield return Glass(p.Part("front").Stand(0, 0, 2, 2, 3.66));
        // The right pane stays as it is, and a narrow leaf takes the place of the left one: its
        // second post ends at .52 + .07 = .59, just where the rail of .04 + .55 does.
        yield return Right(
            p.Part("front-open")
                .Stand(0, 0, 2, 2, 3.66)
                .OnLeft(1.94, f =>
                {
                    f.Rect(.06, .24, .5, Pane, Sky.Mix(Milk, .4), .04, .55);
                    f.Rect(.04, .24, .07, Pane, Lagoon, .03);
                    f.Rect(.52, .24, .07, Pane, Lagoon, .03);
                    f.Rect(.04, .16 + Pane, .55, .1, Lagoon, .04);
                }));
        // Placed at 1, .8 like the shower head, so that the drops fall straight below it.
        yield return p.Part("water").Sketch(1, .8, .3, $"""
            <g stroke="{Sky.Mix(Lagoon, .2)}" stroke-width="4.5" stroke-linecap="round" opacity=".85">
              <path d="M-12-158L-17-134M-4-150L-6-122M5-158L7-132M13-150L19-124M-20-116L-25-92M-8-106L-11-78M9-114L12-88M22-108
                  L27-84M-27-74L-31-54M-13-62L-16-38M1-84L1-58M14-70L17-44M29-66L33-46"/></g>
            <g stroke="{Milk}" stroke-width="1.6" stroke-linecap="round">
              <path d="M-13-154L-16-140M4-154L6-138M-9-102L-11-86M9-110L11-96M0-80V-66"/></g>
            <g fill="{Sky.Mix(Milk, .6)}">
                <circle cx="-24" cy="-7" r="8"/>
                <circle cx="8" cy="-3" r="9"/>
                <circle cx="25" cy="-8" r="7"/></g>
              <g fill="{Milk}">
                <circle cx="-11" cy="-4" r="10"/>
                <circle cx="-26" cy="-10" r="5"/>
                <circle cx="17" cy="-5" r="7"/></g>
            """, 34, 164);
        yield return Broken(p.Part("broken"), 1.95, 1.7);
    }

    private static readonly Col Steel = Stone.Mix(Milk, .35);

    /// <summary>Boards nailed crosswise over something that waits for its repair.</summary>
    public static Piece Broken(Piece part, double y, double z)
    {
        // The plane y has to lie just before what is boarded up, for the cabin 1.95 against glass
        // at 1.94. The boards reach from z - .95 to z + .75, here .75 to 2.45, and Stand gets .05
        // more than that.
        Col board = Wood.Mix(Sand, .3);
        string N(double v) => Piece.N(v * 100);
        double w = part.W;
        part.Stand(0, y, w, y, z + .8);
        return part.OnLeft(y, f =>
        {
            f.Path($"M{N(.1)} {N(z - .75)}L{N(.25)} {N(z - .95)}L{N(w - .1)} {N(z + .55)}L{N(w - .25)} {N(z + .75)}Z", board);
            f.Path(
                $"M{N(.1)} {N(z + .55)}L{N(.25)} {N(z + .75)}L{N(w - .1)} {N(z - .75)}L{N(w - .25)} {N(z - .95)}Z",
                board.Mix(Milk, .25));
            // At a width of 2 the middle line of the first board passes u = .28 at about z - .755,
            // so the nail at z - .75 sits on it. Another width changes the slope and shifts the
            // nails off the middle.
            foreach (var (u, v) in new[] { (.28, z - .75), (w - .28, z + .55), (.28, z + .55), (w - .28, z - .75) })
                f.Disc(u, v, .05, Slate);
        });
    }

    private static IEnumerable<Piece> Washbasin()
    {
        Col c = Sky.Mix(Lagoon, .25);
        var p = new Piece("washbasin", 2, 1)
            .Shadow(0, 0, 2, 1)
            .Box(.06, .04, 0, 1.94, .84, .16, Slate, .04)
            .Box(.02, 0, .12, 1.98, .9, 1.42, c, .08, .05);
        // The cupboard ends at y = .9, so a face at .91 lies just before it. Doors and knobs
        // mirror each other around u = 1.
        p.OnLeft(.91, f =>
        {
            f.Panel(.12, .24, .84, 1.02, c.Mix(Milk, .4), .08);
            f.Panel(1.04, .24, .84, 1.02, c.Mix(Milk, .4), .08);
            f.Knob(.84, .84, Honey);
            f.Knob(1.16, .84, Honey);
        });
        p.Box(0, 0, 1.4, 2, 1, 1.6, Enamel, .2, .07, 2);
        p.Basin(.4, .2, 1.6, .86, 1.6, .18, Enamel, .3);
        p.Tap(1, .14, 1.62, Honey);
        p.Turned(1.78, .5, Coral, true, (1.6, .08), (1.82, .09));
        p.Sketch(.2, .55, 1.62, $"""
            <rect x="-9" y="-9" width="19" height="10" rx="4" fill="{Berry.Mix(Milk, .4)}"/>
              <path d="M-5-7H5" stroke="{Milk}" stroke-width="2" stroke-linecap="round"/>
            """);
        yield return p;

        // The water lies .06 inside the basin's opening on all four sides and .06 under its rim.
        // The jet further down is placed at the same point as the tap.
        var water = p.Part("water").Basin(.46, .26, 1.54, .8, 1.54, .05, Sky, .26, Sky.Mix(Milk, .35));
        water.Ball(.7, .6, 1.6, .12, Milk.Mix(Sky, .12));
        water.Ball(.9, .68, 1.6, .15, Milk.Mix(Sky, .12));
        water.Ball(1.1, .68, 1.58, .1, Milk.Mix(Sky, .12));
        yield return water.Sketch(1, .14, 1.62, $"""
            <path d="M-22-20Q-23-8-22 6" stroke="{Sky}" stroke-width="6" stroke-linecap="round" fill="none"/>
              <path d="M-23-19Q-24-8-23 3" stroke="{Milk}" stroke-width="2" stroke-linecap="round" fill="none"/>
            """, 26, 24);
    }

    private static Piece ToothCorner()
    {
        var p = new Piece("tooth-corner", 1, 1).Shadow(.1, .1, .9, .9, .3);
        p.Turned(.5, .5, Enamel, false, (0, .28), (.2, .16), (1.1, .16), (1.3, .3));
        p.Box(.02, .02, 1.3, .98, .98, 1.54, Enamel, .36, .08, 3);
        p.Basin(.2, .24, .8, .86, 1.54, .14, Enamel, .28);
        p.Turned(.22, .2, Lagoon, true, (1.54, .1), (1.78, .12));
        p.Sketch(.22, .2, 1.76, $"""
            <path d="M-2 0L-8-24M3 0L7-26" stroke-width="4" stroke-linecap="round" stroke="{Coral}"/>
              <path d="M-10-20L-7-29M5-24L9-32" stroke="{Milk}" stroke-width="6" stroke-linecap="round"/>
            """, 14, 34);
        return p.Tap(.7, .14, 1.55, Honey);
    }

    private static IEnumerable<Piece> Toilet()
    {
        var p = new Piece("toilet", 1, 2)
            .Shadow(.08, 0, .92, 1.75, .3)
            .Box(.05, 0, .9, .95, .48, 2.0, Enamel, .14, .08, 3)
            .OnTop(2, f =>
            {
                f.Disc(.5, .24, .12, Honey);
                f.Disc(.48, .22, .05, Cream);
            });
        p.Box(.24, .2, 0, .76, 1.4, .6, Enamel, .24, .05);
        p.Box(.08, .42, .5, .92, 1.72, .98, Enamel, .4, .12, 3);
        var lid = Coral.Mix(Milk, .15);
        p.Box(.08, .46, .96, .92, 1.72, 1.08, lid, .4, .05);
        yield return p.OnTop(1.08, f => f.Shape(.5, 1.1, Forms.Heart, Cream, .9));
        // The open lid is an upright slab at the back, from .98 to 1.9, and a hollow seat shows
        // where the closed lid had its heart.
        var open = p.Part("open")
            .Box(.08, .44, .98, .92, .56, 1.9, lid, .1, .05)
            .Box(.08, .56, .96, .92, 1.72, 1.04, lid.Mix(Milk, .3), .4, .04);
        yield return open.Basin(.24, .72, .76, 1.56, 1.04, .2, Sky.Mix(Milk, .4), .26);
    }

    private static Piece TowelRail() =>
        new Piece("towel-rail", 1, 0)
            .Stand(0, 0, 1, 0, 3.4)
            .OnLeft(0, f =>
            {
                f.Rect(.09, 1.5, .5, 1.5, Plum, .05, .15);
                // The rail spans 3.0 to 3.1 and both towels end at 3.08, so they have to come
                // after it to hang over it.
                f.Handle(.02, 3.0, .96, .1, Honey);
                f.Rect(.06, 1.6, .5, 1.48, Coral, .05);
                f.Rect(.06, 1.78, .5, .1, Cream);
                f.Rect(.06, 1.94, .5, .05, Cream);
                f.Rect(.08, 2.98, .46, .06, Glint(Coral), .03);
                f.Rect(.44, 1.62, .1, 1.4, Plum, .03, .12);
                f.Rect(.6, 2.0, .34, 1.08, Sky, .05);
                f.Rect(.6, 2.16, .34, .08, Milk);
                f.Rect(.62, 2.98, .3, .06, Glint(Sky), .03);
            })
            .ForLeftWall("towel-rail");

    private static IEnumerable<Piece> StepMirror()
    {
        var p = new Piece("step-mirror", 1, 0)
            .Stand(0, 0, 1, .5, 3.7)
            .OnLeft(0, f =>
            {
                f.Disc(.54, 2.84, .5, Plum, .18);
                f.Disc(.5, 2.9, .5, Honey);
                f.Disc(.5, 2.9, .42, Sky.Mix(Milk, .5));
                f.Path("M22 276L60 322L72 312L32 264Z", Milk, "opacity=\".7\"");
            });
        p.Box(.1, .02, 0, .9, .55, .42, Lagoon, .08, .05);
        p.OnLeft(.56, f => f.Shape(.5, .2, Forms.Star, Cream, .5));
        yield return p.ForLeftWall("step-mirror");
        // Centre .5, 2.9 and radius .42 are those of the glass in the frame above; the mask fits
        // only while they agree.
        yield return new Piece("m", 1, 0)
            .Stand(0, 0, 1, 0, 3.7)
            .OnLeft(0, f => f.Disc(.5, 2.9, .42, Milk))
            .ForLeftWall("step-mirror-mask");
    }

    private static Piece Plant()
    {
        var p = new Piece("bath-plant", 1, 1)
            .Shadow(.15, .15, .85, .85, .35)
            .Turned(.5, .5, Lagoon, true, (0, .2), (.3, .32), (.55, .28));
        string leaves = "";
        // The leaves that lean out furthest come first and the straight one last, over the others.
        foreach (var (angle, length, c) in new[]
        {
            (-75.0, 44.0, Pine), (75, 44, Pine), (-45, 54, Leaf), (45, 56, Pine), (-18, 60, Leaf), (20, 58, Leaf),
            (0, 48, Leaf.Mix(Honey, .25)),
        })
            leaves += Forms.Blade(angle, length, 13, c);
        return p.Sketch(.5, .5, .52, leaves, 46, 62);
    }
}
