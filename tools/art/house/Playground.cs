/*
 * Gathers what the garden and roof can hold into one sequence, and draws the barbecue, bench,
 * lamp, weathercock and bird house itself. All calls the drawing methods of the whole class and of
 * Toys, and flattens those that yield several pieces. Things that change state come as a whole
 * plus overlays: the grill and lamp have an "on" part that repeats what must stay visible above
 * the glow. Boxes are added from back to front, so moving a call can change what hides what.
 */
using static Art.Pal;

namespace Art;

/// <summary>What can be bought for the garden and its roof.</summary>
public static partial class Playground
{
    /// <summary>
    /// The list is filled at once, so each call runs every drawing method to its end and makes new
    /// pieces.
    /// </summary>
    public static IEnumerable<Piece> All() =>
    [
        .. Toys.SwingAlongX("swing", 3, 2, 3.4, 3.4, Coral, Lagoon), .. Trampoline(), .. BasketHoop(), .. SpringPlane(), .. SwingSofa(),
        .. TubeSlide(), .. Toys.SlideAlongX("slide", 4, 2, 2.3, Coral, Leaf), .. Pool("big-pool", 8, 6, Sky), .. PaddlingPool(),
        .. Sunbeds(), Parasol(), Folded("half", 46, 66),
        Folded("closed", 17, 84), .. Barbecue(), .. FlowerBed(), BerryBush(), .. Trees(), Bench(), .. GardenLamp(), Weathercock(),
        BirdHouse(),

        // Beside the main menu's button there is less room.
        .. Toys.SwingAlongX("menu-swing", 2.5, 1.3, 3.4, 3.4, Coral, Lagoon),
    ];

    private static IEnumerable<Piece> Barbecue()
    {
        // The open lid stands at the back, up to y .14, and comes before the body, which covers
        // its foot. Its handle lies on a face at .15, just in front of it.
        var p = new Piece("barbecue", 2, 1)
            .Shadow(.1, .05, 1.9, .95, .3)
            .Legs(1.0, Slate, .25, .05)
            .Box(.2, .12, .34, 1.8, .88, .42, Wood, .05, .03)
            .Box(.12, 0, 1.3, 1.38, .14, 2.0, Coral, .26, .06, 2)
            .OnLeft(.15, f => f.Handle(.5, 1.76, .5, .08, Cream))
            .Box(.1, .08, .95, 1.4, .92, 1.35, Coral, .2, .1, 3);
        p.OnLeft(.93, f =>
        {
            foreach (double u in new[] { .45, .75, 1.05 })
                f.Knob(u, 1.14, Honey, .07);
        });
        // The sunken coals have their edge at 1.35, under the bars at 1.36. The cold layer and the
        // glow below both lie at 1.34, between the two.
        p.Basin(.2, .16, 1.3, .84, 1.35, .14, Ink, .14, Plum.Mix(Coral, .3));
        p.Box(1.42, .12, 1.2, 1.98, .88, 1.3, Wood, .06, .03);
        p.Turned(1.7, .5, Milk.Mix(Sky, .2), true, (1.3, .12), (1.36, .2));
        yield return p.OnTop(1.36, Grill);

        // Over the glow lies the cold grill until somebody lights it.
        yield return p.Part("grill").OnTop(1.34, f => f.Rect(.2, .16, 1.1, .68, Ink.Mix(Plum, .45), .14)).OnTop(1.36, Grill);
        // The glow stays .04 inside the basin's edges, which run from .2 to 1.3 and .16 to .84,
        // while the cold layer fills them and so hides it all. The bars are drawn again because
        // the glow would cover those of the whole.
        var on = p.Part("on").OnTop(1.34, f =>
        {
            f.Rect(.24, .2, 1.02, .6, Apricot, .12);
            f.Rect(.34, .3, .82, .4, Honey, .1);
        });
        yield return on.OnTop(1.37, Grill);

        foreach (var (name, c) in new[] { ("meat-raw", Berry.Mix(Milk, .35)), ("meat-done", Bark.Mix(Coral, .2)) })
            yield return Steak(name, c);
    }

    /// <summary>
    /// The name decides about the steam: all but "meat-raw" gets it. Renaming the raw piece in
    /// Barbecue alone would make it steam.
    /// </summary>
    private static Piece Steak(string name, Col c)
    {
        var p = new Piece(name, 1, 1)
            .Box(.2, .28, 0, .8, .74, .1, c, .2, .05, 2)
            .Box(.28, .36, .08, .44, .5, .11, Cream, .05, .02);
        return name == "meat-raw" ? p : p.Steam(.5, .5, .16);
    }

    private static void Grill(Face f)
    {
        // Six bars, from .3 to 1.1; the next, at 1.26, is past the limit.
        for (double u = .3; u < 1.25; u += .16)
            f.Rect(u, .18, .03, .64, Stone);
    }

    private static Piece Bench()
    {
        var p = new Piece("garden-bench", 3, 1)
            .Shadow(0, 0, 3, 1)
            .Box(.2, .1, 0, .36, .9, .8, Slate, .05, .03)
            .Box(.2, .02, .8, .36, .06, 1.9, Slate, .02, .02)
            .Box(2.64, .02, .8, 2.8, .06, 1.9, Slate, .02, .02);
        // Back slats .22 high every .3, which leaves gaps of .08. They come before the near leg
        // and the seat, since both stand in front of them.
        for (int i = 0; i < 3; i++)
            p.Box(0, .05, 1.1 + i * .3, 3, .15, 1.32 + i * .3, Wood, .04, .03);
        p.Box(2.64, .1, 0, 2.8, .9, .8, Slate, .05, .03);
        // Seat slats .24 deep every .28, laid from back to front. They start at .78, just under
        // the legs' top at .8, and so cover it.
        for (int i = 0; i < 3; i++)
            p.Box(0, .16 + i * .28, .78, 3, .4 + i * .28, .9, Wood, .05, .03);
        return p;
    }

    private static IEnumerable<Piece> GardenLamp()
    {
        var p = new Piece("garden-lamp", 1, 1)
            .Shadow(.25, .25, .75, .75, .25)
            .Turned(.5, .5, Slate, false, (0, .22), (.2, .14), (.3, .06))
            .Post(.5, .5, .25, 2.2, .05, Slate)
            .Turned(.5, .5, Slate, false, (2.15, .1), (2.3, .18));
        yield return Lantern(p, Cream.Mix(Sky, .3));
        // The glow goes on the part first, so that the lit lantern lies over it. Its height, 2.5,
        // is the middle of the glass. Foot and post are left out, as the unlit lamp below already
        // shows them.
        yield return Lantern(Hall.Glow(p.Part("on"), .5, .5, 2.5, 78), "#ffe98f");
    }

    private static Piece Lantern(Piece on, Col glass)
    {
        // Glass, cap and knob meet at 2.7 and about 2.98; the cap is wider than the glass, .3
        // against .24, and hides its upper edge.
        on.Turned(.5, .5, glass, false, (2.3, .16), (2.7, .24));
        on.Turned(.5, .5, Slate, false, (2.7, .3), (2.8, .24), (2.98, .05));
        return on.Ball(.5, .5, 3.02, .05, Honey);
    }

    /// <summary>
    /// Two bars cross at the post's middle, one along each axis. The bird is sketched last, so that
    /// it covers the post's upper end, with its light stroke over the body.
    /// </summary>
    private static Piece Weathercock() => new Piece("weathercock", 1, 1)
        .Post(.5, .5, 0, 1.5, .04, Slate)
        .Ball(.5, .5, .2, .1, Honey)
        .Bar((.15, .5, .75), (.85, .5, .75), .025, Slate)
        .Bar((.5, .15, .75), (.5, .85, .75), .025, Slate)
        .Sketch(.5, .5, 1.3, $"""
            <path d="M14-8Q34-2 36-26Q26-34 20-22Q10-16 2-18L-8-36Q-20-36-18-24L-16-6Q-8 8 6 6T14-8Z" fill="{Coral}"/>
              <path d="M22-20Q34-18 36-26Q26-34 20-22Z" fill="{Honey}"/>
              <path d="M-20-36Q-20-46-14-42Q-10-50-7-42Q0-44-4-34Z" fill="{Berry}"/>
            <path d="M-18-28L-29-25L-17-21Z" fill="{Honey}"/>
              <circle cx="-12" cy="-29" r="2.600" fill="{Ink}"/>
              <path d="M-2-10Q6 0 14-8" fill="none" stroke="{Milk}" stroke-width="3" stroke-linecap="round" opacity=".6"/>
            """, 38, 50);

    private static Piece BirdHouse()
    {
        var p = new Piece("bird-house", 1, 1)
            .Shadow(.2, .2, .8, .8, .2)
            .Post(.5, .5, 0, .6, .07, Wood)
            .Box(.2, .2, .55, .8, .8, 1.25, Honey, .05, .03);
        p.OnLeft(.81, f =>
        {
            // The gable counts in hundredths and fills the triangle between the box's top at 1.25
            // and the roof; its point, 1.65, stays under the ridge at 1.72.
            f.Path("M20 125L50 165L80 125Z", Honey);
            f.Disc(.5, 1.05, .13, Deep(Bark));
            f.Handle(.42, .78, .16, .05, Bark);
        });
        // Both slopes share the ridge at x .5 and differ only in the side of their eaves, .1 or
        // .9. The two bars then cover the roof's front edges, at y .9.
        p.Flat(Top(Coral), (.1, .9, 1.18), (.5, .9, 1.72), (.5, .1, 1.72), (.1, .1, 1.18));
        p.Flat(Right(Coral), (.9, .9, 1.18), (.5, .9, 1.72), (.5, .1, 1.72), (.9, .1, 1.18));
        p.Bar((.9, .9, 1.18), (.5, .9, 1.72), .04, Cream);
        return p.Bar((.1, .9, 1.18), (.5, .9, 1.72), .04, Cream);
    }
}
