/*
 * Lists the bedroom's pieces and draws the smaller ones: nightstands, dressing table, rugs and
 * moon lamp. All also spreads in the beds, cots and dust sheets from the other halves of the
 * class. Furniture that can change comes as a base piece followed by parts for its other state,
 * such as an open drawer, a light or the mirror's mask. Such a part draws only what differs, at
 * the base's coordinates, so it fits when laid over it. The rugs have one state and are single
 * pieces.
 */
using static Art.Pal;

namespace Art;

/// <summary>Beds are drawn with their blanket; the part "front" is the blanket again, for somebody who sleeps under it.</summary>
public static partial class Bedrooms
{
    /// <summary>
    /// Each pattern is handed over as a function because the bed draws it twice, on the blanket and
    /// on its raised copy. It starts at 2.45, clear of the turned-down sheet that ends at 2.1.
    /// </summary>
    public static IEnumerable<Piece> All() =>
    [
        .. Bed("bed-moon", Wood, Sand, Lilac, f => Pattern(f, 2, 2.45, 3.6, Forms.Moon, Honey)),
        .. Bed("bed-rocket", Lagoon, Sky.Mix(Milk, .3), Coral, f => Pattern(f, 2, 2.45, 3.6, Forms.Star, Cream)),
        .. BigBed("big-bed-sky", Wood, Sky), .. BigBed("big-bed-berry", Milk.Mix(Sand, .35), Berry), .. LittleBed(),
        .. Cot("cot-mint", Mint, Honey), .. Cot("cot-lilac", Lilac, Berry), .. Nightstand("nightstand-wood", Wood, Cream),
        .. Nightstand("nightstand-red", Coral, Cream), .. DressingTable(),
        Rug("rug-heart", Berry, f => f.Lying(2, 1.5, Forms.Heart, Berry.Mix(Milk, .2), 3)), RoadRug(), .. MoonLamp(),
        .. Covers(),
    ];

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
        // The lit shade repeats the profile of the lampshade above, 1.44 to 1.8, so it covers the
        // dark one. The glow is centred at 1.62, halfway between the two.
        yield return Hall.Glow(p.Part("light"), .4, .4, 1.62, 62)
            .Turned(.4, .4, Honey.Mix("#fff6b0", .7), true, (1.44, .24), (1.8, .14));
        // The upper drawer pulled out: its top at 1.08 is the top of the upper panel, and its knob
        // keeps the place .5, .9 but moves from .93 to 1.31. The front board is drawn a second
        // time, after the hollow and the two balls, so that it stands before them.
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
            // Paths count in hundredths of a cell. The frame's sides go up to 2.5 and its arch
            // adds .74, so it ends at 3.24, below the 3.35 of the Stand. The glass is the same
            // shape, .1 narrower on each side and at the top.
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
        // Follows the left-hand drawer only, with the same order as the nightstand's: box, hollow,
        // contents, then the front board and its knob again.
        yield return p.Part("open")
            .Box(.14, 1, 1.02, .94, 1.4, 1.34, Berry.Mix(Milk, .55), .05, .03)
            .Basin(.2, 1.04, .88, 1.33, 1.34, .16, Berry, .03)
            .Ball(.38, 1.16, 1.34, .08, Honey)
            .Ball(.66, 1.18, 1.34, .08, Lagoon)
            .Box(.14, 1.32, 1.02, .94, 1.4, 1.34, Berry.Mix(Milk, .55), .03, .03)
            .OnLeft(1.41, f => f.Knob(.54, 1.18, Honey, .06));
        // The path is that of the glass above, in the same plane at .16. A change to the mirror
        // has to be made in both.
        yield return p.Part("mask")
            .Stand(0, .2, 2, .2, 3.35)
            .OnLeft(.16, f => f.Path("M40 150V250A60 64 0 0 0 160 250V150Z", Milk));
    }

    private static Piece Rug(string name, Col c, Action<Face> middle) =>
        new Piece(name, 4, 3)
            .Box(.05, .05, 0, 3.95, 2.95, .06, c.Mix(Cream, .35), .9, .03)
            .OnTop(.06, f =>
            {
                f.Rect(.2, .2, 3.6, 2.6, Cream, .78);
                f.Rect(.34, .34, 3.32, 2.32, c.Mix(Cream, .55), .68);
                f.Rect(.5, .5, 3.0, 2.0, c.Mix(Cream, .72), .55);
                // The middle is painted over the three nested fields but before the four small
                // hearts, so a large motif cannot cover them. The centre of the rug is 2, 1.5.
                middle(f);
                foreach (var (u, v) in new[] { (.95, 1.0), (.95, 2.0), (3.05, 1.0), (3.05, 2.0) })
                    f.Lying(u, v, Forms.Heart, Cream, .75);
            });

    private static Piece RoadRug() =>
        new Piece("rug-road", 4, 3)
            .Box(.05, .05, 0, 3.95, 2.95, .06, Leaf.Mix(Cream, .25), .3, .03)
            .OnTop(.06, f =>
            {
                // The green field laid on the dark one leaves a ring road .5 wide, from .45 to
                // .95. Its dashes therefore run at .7, written as 70 in the path. The strip at
                // 1.75 joins both long sides across the green.
                f.Rect(.45, .45, 3.1, 2.1, Slate.Mix(Milk, .1), .7);
                f.Rect(.95, .95, 2.1, 1.1, Leaf.Mix(Cream, .35), .35);
                f.Line("M70 100V200M330 100V200M120 70H280M120 230H280", Cream, .05);
                f.Rect(1.75, .95, .5, 1.1, Slate.Mix(Milk, .1));
                f.Disc(1.35, 1.3, .18, Pine);
                f.Disc(1.4, 1.7, .14, Pine.Mix(Leaf, .5));
                f.Rect(2.5, 1.25, .35, .35, Coral, .04);
                f.Path("M244 160L267 186L291 160Z", Honey);
                f.Disc(.28, .28, .1, Lagoon);
                f.Disc(3.72, 2.72, .1, Lagoon);
                // Three stripes from 1.8 to 2.18 lie on the ring road in line with the strip that
                // crosses the green.
                for (int i = 0; i < 3; i++)
                    f.Rect(1.8 + i * .15, .5, .08, .38, Cream);
            });

    private static IEnumerable<Piece> MoonLamp()
    {
        var p = new Piece("moon-lamp", 1, 1)
            .Shadow(.2, .2, .8, .8, .3)
            .Turned(.5, .5, Lilac, false, (0, .32), (.14, .28), (.4, .1), (.85, .1));
        SmilingMoon(p, Honey.Mix(Cream, .35));
        yield return p;
        // The glow and the lit moon share the centre .5, .5, 1.3 with the unlit moon, so the
        // bright face covers the dull one. The foot is not drawn again.
        var lit = Hall.Glow(p.Part("on"), .5, .5, 1.3, 74);
        SmilingMoon(lit, "#fff3b4");
        yield return lit;
    }

    /// <summary>
    /// Adds the face to the given piece, for the lamp both off and on, so only the colour differs.
    /// The lighter disc is 1 smaller and shifted up and left by 1.5, which leaves a dark rim at the
    /// lower right.
    /// </summary>
    private static void SmilingMoon(Piece on, Col c) =>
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
}
