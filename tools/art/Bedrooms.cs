/*
 * Builds bedroom furniture, rugs and dust sheets, and All() collects them in one list. Where the
 * base drawing and a part must show the same thing, a local function such as Blanket, Rails or
 * Moon draws it on whichever piece it is given, and runs once for each. Pieces are changed in
 * place and painted in the order of the calls, from far to near. Faces repeat the height or depth
 * of the box they lie on as a number of their own, often .01 in front of it, so whoever moves a
 * box has to move its OnTop or OnLeft as well.
 */
using static Art.Pal;

namespace Art;

/// <summary>Beds are drawn with their blanket; the part "front" is the blanket again, for somebody who sleeps under it.</summary>
public static class Bedrooms
{
    public static IEnumerable<Piece> All() =>
    [
        .. Bed("bed-moon", Wood, Sand, Lilac, f => Pattern(f, 2, 2.45, 3.6, Forms.Moon, Honey)),
        .. Bed("bed-rocket", Lagoon, Sky.Mix(Milk, .3), Coral, f => Pattern(f, 2, 2.45, 3.6, Forms.Star, Cream)),
        .. BigBed("big-bed-sky", Wood, Sky), .. BigBed("big-bed-berry", Milk.Mix(Sand, .35), Berry), .. LittleBed(),
        .. Cot("cot-mint", Mint, Honey), .. Cot("cot-lilac", Lilac, Berry), .. Nightstand("nightstand-wood", Wood, Cream),
        .. Nightstand("nightstand-red", Coral, Cream), .. DressingTable(),
        Rug("rug-heart", Berry, f => f.Shape(2, 1.5, Forms.Heart, Berry.Mix(Milk, .2), 3.4)), RoadRug(), .. MoonLamp(),
        Cover("cover-big-bed", 4, 5, 1.5), Cover("cover-cot", 2, 3, 1.7), Cover("cover-nightstand", 1, 1, 1.55),
    ];

    /// <summary>
    /// Sets shapes in staggered rows, .48 apart upwards and .62 sideways, with every second row
    /// moved by .3. For w = 2 and 2.45 to 3.6 the rows lie at 2.45, 2.93 and 3.41; the first has
    /// shapes at .45, 1.07 and 1.69, the second at .75 and 1.37, since u stays under w - .25.
    /// </summary>
    private static void Pattern(Face f, double w, double from, double to, string shape, Col c)
    {
        int row = 0;
        for (double v = from; v <= to; v += .48, row++)
            for (double u = .45 + row % 2 * .3; u < w - .25; u += .62)
                f.Shape(u, v, shape, c, .62);
    }

    private static IEnumerable<Piece> Bed(string name, Col wood, Col board, Col blanket, Action<Face> pattern)
    {
        // The blanket's top and its pattern rise together by up: 0 on the empty bed, .18 in the
        // front part, which leaves room for a body. The footboard follows each time because it
        // stands nearer than the blanket, which would otherwise cover it.
        Piece Blanket(Piece on, double up)
        {
            on.Box(.04, 1.5, .5, 1.96, 3.82, 1.14 + up, blanket, .26, .2, 4);
            on.OnTop(1.14 + up, f =>
            {
                f.Rect(.24, 1.68, 1.52, .42, Cream, .1);
                pattern(f);
            });
            return on.Box(0, 3.78, 0, 2, 4, 1.0, wood, .1, .06);
        }

        var p = new Piece(name, 2, 4).Shadow(0, 0, 2, 4);
        p.Box(0, 0, 0, 2, .26, 2.1, wood, .12, .08);
        p.OnLeft(.27, f =>
        {
            f.Panel(.22, 1.1, 1.56, .8, board, .2);
            f.Shape(1, 1.62, Forms.Star, Honey, .7);
        });
        p.Box(.06, .2, .2, 1.94, 3.85, .62, wood, .1, .04);
        p.Box(.12, .26, .6, 1.88, 3.76, 1.02, Milk, .24, .16, 4);
        p.Box(.3, .42, .98, 1.7, 1.15, 1.32, Cream, .3, .18, 4);
        yield return Blanket(p, 0);
        yield return Blanket(p.Part("front"), .18);
    }

    private static IEnumerable<Piece> BigBed(string name, Col wood, Col blanket)
    {
        // No footboard follows the blanket here. The stripes start at .75 and go on in steps of
        // .62, which makes five, the last at 3.23.
        Piece Blanket(Piece on, double up)
        {
            on.Box(.06, 1.55, .45, 3.94, 3.9, 1.14 + up, blanket, .34, .24, 4);
            on.OnTop(1.14 + up, f =>
            {
                f.Rect(.3, 1.74, 3.4, .44, Cream, .12);
                for (double u = .75; u < 3.6; u += .62)
                    f.Rect(u, 2.35, .05, 1.3, Cream, .02, .5);
            });
            return on;
        }

        var p = new Piece(name, 4, 4).Shadow(0, 0, 4, 4);
        p.Box(0, 0, 0, 4, .3, 2.3, wood, .16, .1);
        p.OnLeft(.31, f =>
        {
            f.Panel(.25, 1.1, 1.66, 1.0, wood.Mix(Milk, .4), .2);
            f.Panel(2.09, 1.1, 1.66, 1.0, wood.Mix(Milk, .4), .2);
        });
        p.Box(.08, .2, .16, 3.92, 3.9, .6, wood, .12, .04);
        p.Box(.12, .26, .56, 3.88, 3.86, 1.02, Milk, .26, .16, 4);
        foreach (double x in new[] { .35, 2.1 })
            p.Box(x, .42, .98, x + 1.55, 1.2, 1.34, Cream, .3, .18, 4);
        // The cushion reaches from 1.55 to 2.45, over the gap of the pillows between 1.9 and 2.1,
        // and comes after them because it lies nearer.
        p.Box(1.55, .95, 1.0, 2.45, 1.45, 1.36, blanket.Mix(Milk, .4), .2, .16, 4);
        yield return Blanket(p, 0);
        yield return Blanket(p.Part("front"), .2);
    }

    private static IEnumerable<Piece> LittleBed()
    {
        Piece Blanket(Piece on, double up)
        {
            on.Box(.04, 1.15, .4, 1.96, 2.84, 1.0 + up, Lilac, .24, .18, 4);
            on.OnTop(1 + up, f =>
            {
                f.Rect(.24, 1.32, 1.52, .32, Cream, .1);
                Pattern(f, 2, 2.0, 2.6, Forms.Heart, Honey);
            });
            return on.Box(0, 2.8, 0, 2, 3, .9, Honey, .1, .06);
        }

        var p = new Piece("little-bed", 2, 3)
            .Shadow(0, 0, 2, 3)
            .Box(0, 0, 0, 2, .24, 1.75, Honey, .3, .08)
            .OnLeft(.25, f => f.Shape(1, 1.32, Forms.Heart, Cream, 1.2));
        p.Box(.06, .2, .16, 1.94, 2.86, .5, Honey, .1, .04);
        p.Box(.12, .24, .48, 1.88, 2.78, .9, Milk, .22, .14, 4);
        p.Box(.35, .32, .86, 1.65, .95, 1.18, Cream, .28, .16, 4);
        yield return Blanket(p, 0);
        yield return Blanket(p.Part("front"), .16);
    }

    private static IEnumerable<Piece> Cot(string name, Col c, Col blanket)
    {
        // Draws the two near sides of the cot, at y = 2.88 and x = 1.9, and the posts at the foot.
        // They stand before mattress and blanket, so they come last in the base and again in the
        // front part, where the raised blanket would otherwise hide the bars.
        Piece Rails(Piece on)
        {
            for (double x = .25; x < 1.85; x += .3)
                on.Post(x, 2.88, .5, 1.6, .04, c.Mix(Milk, .4));
            on.Box(0, 2.8, 1.5, 2, 2.96, 1.66, c, .06, .04);
            on.Box(0, 2.8, .35, 2, 2.96, .55, c, .04, .03);
            for (double y = .35; y < 2.8; y += .35)
                on.Post(1.9, y, .5, 1.6, .04, c.Mix(Milk, .4));
            on.Box(1.82, .1, 1.5, 1.98, 2.96, 1.66, c, .06, .04);
            on.Box(1.82, .1, .35, 1.98, 2.96, .55, c, .04, .03);
            on.Post(1.9, 2.88, 0, 1.8, .09, c);
            on.Ball(1.9, 2.88, 1.86, .11, Honey);
            on.Post(.1, 2.88, 0, 1.8, .09, c);
            return on.Ball(.1, 2.88, 1.86, .11, Honey);
        }

        var p = new Piece(name, 2, 3)
            .Shadow(0, 0, 2, 3)
            .Box(0, 0, .2, 2, .2, 2.2, c, .14, .08)
            .OnLeft(.21, f =>
            {
                f.Panel(.3, 1.1, 1.4, .9, c.Mix(Milk, .4), .2);
                f.Shape(1, 1.6, Forms.Moon, Honey, .9);
            });
        // The far side at x = .1 is not in Rails: it stands behind the mattress and has to be
        // drawn before it.
        for (double y = .4; y < 2.8; y += .35)
            p.Post(.1, y, .5, 1.6, .04, c.Mix(Milk, .4));
        p.Box(.02, .1, 1.5, .18, 2.9, 1.66, c, .06, .04);
        p.Box(.12, .2, .35, 1.88, 2.85, .95, Milk, .14, .1, 3);
        p.Box(.45, .3, .92, 1.55, .85, 1.14, Cream, .24, .14, 4);
        p.Box(.2, 1.4, .6, 1.8, 2.8, 1.06, blanket.Mix(Milk, .25), .2, .14, 4);
        p.OnTop(1.06, f => f.Shape(1, 2.1, Forms.Star, Cream, 1.2));
        yield return Rails(p);
        yield return Rails(
            p.Part("front")
                .Box(.2, 1.4, .6, 1.8, 2.8, 1.2, blanket.Mix(Milk, .25), .2, .14, 4)
                .OnTop(1.2, f => f.Shape(1, 2.1, Forms.Star, Cream, 1.2)));
    }

    private static IEnumerable<Piece> Nightstand(string name, Col c, Col front)
    {
        var p = new Piece(name, 1, 1)
            .Shadow(0, 0, 1, 1)
            .Legs(.25, Bark, .16, .07)
            .Box(.02, .02, .2, .98, .92, 1.2, c, .1, .05);
        p.OnLeft(.93, f =>
        {
            f.Panel(.12, .28, .76, .36, front, .06);
            f.Panel(.12, .72, .76, .36, front, .06);
            f.Knob(.5, .46, Honey, .06);
            f.Knob(.5, .9, Honey, .06);
        });
        p.Turned(.4, .4, Lagoon, false, (1.2, .12), (1.34, .14), (1.46, .06));
        p.Turned(.4, .4, Honey.Mix(Cream, .2), true, (1.44, .24), (1.8, .14));
        yield return p.Sketch(.74, .62, 1.22, $"""
            <path d="M-11 0L3 6L12 1L-2-5Z" fill="{Berry}"/>
              <path d="M-11-3L3 3L12-2L-2-8Z" fill="{Milk}"/>
              <path d="M-11-5L3 1L12-4L-2-10Z" fill="{Coral}"/>
            """, 13, 10);
        // The upper drawer keeps the edges of its closed panel, .12 to .88 and .72 to 1.08, and
        // comes out from y = .9, inside the cupboard, to 1.3. Hollow, contents and front board
        // follow in this order, so that the board stands before the balls; the knob moves with it
        // from .93 to 1.31.
        yield return p.Part("open")
            .Box(.12, .9, .7, .88, 1.3, 1.08, front, .04, .03)
            .Basin(.17, .94, .83, 1.24, 1.08, .18, front, .03)
            .Ball(.36, 1.1, 1.08, .09, Coral)
            .Ball(.62, 1.1, 1.08, .09, Sky)
            .Box(.12, 1.23, .7, .88, 1.3, 1.08, front, .03, .03)
            .OnLeft(1.31, f => f.Knob(.5, .9, Honey, .06));
    }

    private static IEnumerable<Piece> DressingTable()
    {
        Col c = Milk.Mix(Berry, .18);
        var p = new Piece("dressing-table", 2, 1)
            .Shadow(0, 0, 2, 1)
            .Legs(1.2, c, .14, .08)
            .Stand(0, .2, 2, .2, 3.35);
        p.OnLeft(.16, f =>
        {
            // Frame and glass are the same arch, the frame .1 wider on each side, as 30 and 40 in
            // a path are .3 and .4. The mask at the end repeats the path of the glass on the same
            // plane and has to change with it.
            f.Path("M30 150V250A70 74 0 0 0 170 250V150Z", Honey);
            f.Path("M40 150V250A60 64 0 0 0 160 250V150Z", Sky.Mix(Milk, .5));
            f.Path("M56 200L108 296L122 286L72 190Z", Milk, "opacity=\".6\"");
        });
        p.Box(0, .1, .95, 2, 1, 1.45, c, .12, .06);
        p.OnLeft(1.01, f =>
        {
            f.Panel(.14, 1.02, .8, .32, Berry.Mix(Milk, .55), .06);
            f.Panel(1.06, 1.02, .8, .32, Berry.Mix(Milk, .55), .06);
            f.Knob(.54, 1.18, Honey, .06);
            f.Knob(1.46, 1.18, Honey, .06);
        });
        p.Turned(.3, .5, Lilac, false, (1.45, .1), (1.6, .12), (1.7, .05));
        p.Ball(.3, .5, 1.76, .06, Honey);
        p.Turned(.62, .6, Coral, false, (1.45, .07), (1.7, .06));
        p.Box(1.3, .4, 1.45, 1.75, .75, 1.6, Lagoon, .06, .04);
        p.Ball(1.52, .56, 1.66, .07, Honey);
        yield return p;
        // Only the left drawer opens; its box has the edges of the closed panel, .14 to .94 and
        // 1.02 to 1.34.
        yield return p.Part("open")
            .Box(.14, 1, 1.02, .94, 1.4, 1.34, Berry.Mix(Milk, .55), .05, .03)
            .Basin(.2, 1.04, .88, 1.33, 1.34, .16, Berry, .03)
            .Ball(.38, 1.16, 1.34, .08, Honey)
            .Ball(.66, 1.18, 1.34, .08, Lagoon)
            .Box(.14, 1.32, 1.02, .94, 1.4, 1.34, Berry.Mix(Milk, .55), .03, .03)
            .OnLeft(1.41, f => f.Knob(.54, 1.18, Honey, .06));
        yield return p.Part("mask")
            .Stand(0, .2, 2, .2, 3.35)
            .OnLeft(.16, f => f.Path("M40 150V250A60 64 0 0 0 160 250V150Z", Milk));
    }

    /// <summary>
    /// The size is fixed at 4 by 3, so middle has to draw around 2, 1.5. It runs after the three
    /// nested fields, which would cover it, and before the four hearts near the corners.
    /// </summary>
    private static Piece Rug(string name, Col c, Action<Face> middle) =>
        new Piece(name, 4, 3)
            .Box(.05, .05, 0, 3.95, 2.95, .06, c.Mix(Cream, .35), .9, .03)
            .OnTop(.06, f =>
            {
                f.Rect(.2, .2, 3.6, 2.6, Cream, .78);
                f.Rect(.34, .34, 3.32, 2.32, c.Mix(Cream, .55), .68);
                f.Rect(.5, .5, 3.0, 2.0, c.Mix(Cream, .72), .55);
                middle(f);
                foreach (var (u, v) in new[] { (.95, 1.0), (.95, 2.0), (3.05, 1.0), (3.05, 2.0) })
                    f.Shape(u, v, Forms.Heart, Cream, .8);
            });

    private static Piece RoadRug() =>
        new Piece("rug-road", 4, 3)
            .Box(.05, .05, 0, 3.95, 2.95, .06, Leaf.Mix(Cream, .25), .3, .03)
            .OnTop(.06, f =>
            {
                // The road is what the green field leaves of the dark one: .45 to .95, so .5 wide,
                // with the line at .7 in its middle.
                f.Rect(.45, .45, 3.1, 2.1, Slate.Mix(Milk, .1), .7);
                f.Rect(.95, .95, 2.1, 1.1, Leaf.Mix(Cream, .35), .35);
                f.Line("M70 100V200M330 100V200M120 70H280M120 230H280", Cream, .05);
                // The cross road has to follow the green field that it cuts in two. It spans 1.75
                // to 2.25, and the three bars of the crossing, from 1.8 to 2.18, keep within that
                // width.
                f.Rect(1.75, .95, .5, 1.1, Slate.Mix(Milk, .1));
                f.Disc(1.35, 1.3, .18, Pine);
                f.Disc(1.4, 1.7, .14, Pine.Mix(Leaf, .5));
                f.Rect(2.5, 1.25, .35, .35, Coral, .04);
                f.Path("M244 160L267 186L291 160Z", Honey);
                f.Disc(.28, .28, .1, Lagoon);
                f.Disc(3.72, 2.72, .1, Lagoon);
                for (int i = 0; i < 3; i++)
                    f.Rect(1.8 + i * .15, .5, .08, .38, Cream);
            });

    private static IEnumerable<Piece> MoonLamp()
    {
        void Moon(Piece on, Col c) =>
            on.Sketch(.5, .5, 1.3, $"""
                <circle r="27" fill="{Deep(c)}"/>
                  <circle cx="-1.5" cy="-1.5" r="26" fill="{c}"/>
                  <circle cx="9" cy="-10" r="4" fill="{Deep(c)}" opacity=".25"/>
                  <circle cx="13" cy="5" r="5" fill="{Deep(c)}" opacity=".25"/>
                  <path d="M-13 1Q-9-4-5 1M3 1Q7-4 11 1M-7 9Q-1 15 5 9" fill="none" stroke="{Ink}" stroke-width="2.4"
                    stroke-linecap="round"/>
                  <circle cx="-13" cy="8" r="3.5" fill="{Coral}" opacity=".5"/>
                  <circle cx="11" cy="8" r="3.5" fill="{Coral}" opacity=".5"/>
                  <path d="M-19-8A20 20 0 0 1-3-21" fill="none" stroke="{Milk}" stroke-width="4" stroke-linecap="round"
                    opacity=".8"/>
                """, 28, 28);

        var p = new Piece("moon-lamp", 1, 1)
            .Shadow(.2, .2, .8, .8, .3)
            .Turned(.5, .5, Lilac, false, (0, .32), (.14, .28), (.4, .1), (.85, .1));
        Moon(p, Honey.Mix(Cream, .35));
        yield return p;
        // The glow has to be there before the moon is drawn, or it would lie over the face.
        var lit = Hall.Glow(p.Part("on"), .5, .5, 1.3, 74);
        Moon(lit, "#fff3b4");
        yield return lit;
    }

    /// <summary>A dust sheet over furniture that nobody has used yet: its feet show, and the pillows under it.</summary>
    private static Piece Cover(string name, double w, double d, double h)
    {
        // The cloth starts at this height, and the legs reach .1 further up into it, so that the
        // feet show below without a gap.
        const double Hem = .3;
        Col cloth = Cream.Mix(Stone, .22);
        var p = new Piece(name, w, d)
            .Shadow(0, 0, w, d)
            .Legs(Hem + .1, Bark, .2, .1)
            .Box(0, 0, Hem, w, d, h, cloth, .3, .24, 4);
        void Folds(Face f, double length, int side)
        {
            // Folds come about every .55, fitted to the length less .25 at both ends: a length of
            // 4 gives 3.5 / .55 = 6.4, so 6 waves of .583. The length has to be over .775, so that
            // count is at least 1 and wide is finite.
            int count = (int)Math.Round((length - .5) / .55);
            double wide = (length - .5) / count;
            string N(double v) => Piece.N(v * 100);
            // Paths on the right face need u negated, which side = -1 does.
            string At(double u) => Piece.N(u * side * 100);
            // The curves are pulled towards height 0 and, with ends at about .32, come down to
            // about .16, so the hem hangs in waves below the straight edge of the box.
            string hem = $"M{At(.25)} {N(Hem + .08)}";
            for (int i = 0; i < count; i++)
                hem += $"Q{At(.25 + (i + .5) * wide)} {N(Hem - .3)} {At(.25 + (i + 1) * wide)} {N(Hem + .02)}";
            f.Path(hem + $"V{N(Hem + .08)}Z", cloth);
            for (int i = 0; i <= count; i++)
            {
                // i * 3 % 4 runs through 0, 3, 2, 1 and starts again, so neighbouring folds reach
                // different heights: .62, .83, .76 and .69 of h. There is one fold more than there
                // are waves, as both ends get one.
                double u = .25 + i * wide, up = h * (.62 + i * 3 % 4 * .07);
                f.Path(
                    $"M{At(u - .07)} {N(Hem)}Q{At(u)} {N(up * .6)} {At(u + .01)} {N(up)}Q{At(u + .06)} {N(up * .6)} {At(u + .07)} {N(Hem)}Z",
                    Stone.Mix(Plum, .12), "opacity=\".45\"");
                f.Path(
                    $"M{At(u + .1)} {N(Hem)}Q{At(u + .09)} {N(up * .5)} {At(u + .04)} {N(up * .9)}Q{At(u + .17)} {N(up * .5)} {At(u + .18)} {N(Hem)}Z",
                    Milk, "opacity=\".7\"");
            }
        }

        p.OnLeft(d, f => Folds(f, w, 1));
        p.OnRight(w, f => Folds(f, d, -1));
        // A sheet 4 wide gets two pillows, at .28 to 1.72 and 2.28 to 3.72. They start .12 below
        // the top, so that they seem to bulge out of the cloth.
        int pillows = w > 3 ? 2 : 1;
        for (int i = 0; i < pillows; i++)
            p.Box(w * (i + .14) / pillows, d * .1, h - .12, w * (i + .86) / pillows, d * .34, h + .24, cloth, .3, .28, 4);
        return p.OnTop(h, f =>
        {
            f.Shape(w * .68, d * .72, Forms.Heart, Coral.Mix(Cream, .35), 1.5);
            // Only the starting points scale with the sheet: w * 18 is .18 of the width in
            // hundredths. The curves after them are relative and keep their size.
            f.Line(
                $"M{Piece.N(w * 18)} {Piece.N(d * 55)}q24 16 60 6M{Piece.N(w * 26)} {Piece.N(d * 82)}q30-12 52 4",
                Stone.Mix(Plum, .1), .035);
        });
    }
}
