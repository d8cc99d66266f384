/*
 * Draws the big stove cold, at work and with its oven open, and the play stove with and without
 * steam. The parts on and open add only what changes, painted at 1.72 where the cold front is at
 * 1.71, so they lie just before it. Stove and StoveAtWork share _plates, OvenDoor, Ring and Pot,
 * which keeps the two states in line.
 */
using static Art.Pal;

namespace Art;

/// <summary>The stove with its oven, and the children's own.</summary>
public static partial class Kitchen
{
    /// <summary>
    /// Middles of the hot plates, back row first, left before right. StoveAtWork picks by index, 1
    /// for back right and 2 for front left. Pot, flames and steam repeat the numbers of plate 1, so
    /// a change here has to be carried over to them.
    /// </summary>
    private static readonly (double U, double V)[] _plates = [(.55, .52), (1.45, .52), (.55, 1.28), (1.45, 1.28)];

    private static IEnumerable<Piece> Stove()
    {
        var p = new Piece("stove", 2, 2).Shadow(0, 0, 2, 1.8);
        p.Box(.06, .06, 0, 1.94, 1.62, .2, Slate, .04);
        p.Box(0, 0, .16, 2, 1.7, 1.7, Cream.Mix(Sand, .35), .06, .05);
        p.Box(0, 0, 1.68, 2, 1.8, 1.8, Slate, .06, .04);
        p.OnLeft(1.71, f =>
        {
            OvenDoor(f, Ink);
            f.Path("M44 50L72 92H92L64 50Z", Sky, "opacity=\".35\"");
            f.Rect(.44, .52, 1.12, .06, Honey, .03, .8);
            f.Handle(.36, 1.06, 1.28, .09, Coral);
            foreach (double u in new[] { .3, .6, 1.4, 1.7 })
                f.Knob(u, 1.46, Coral, .09);
        });
        p.OnTop(1.8, f =>
        {
            foreach (var (u, v) in _plates)
                Ring(f, u, v, .31, Ink, .23, Plum.Mix(Coral, .35), .12);
        });
        yield return Pot(p);
        yield return StoveAtWork(p.Part("on"));
        yield return OpenOven(p.Part("open"));
    }

    private static Piece StoveAtWork(Piece on)
    {
        on.OnLeft(1.72, f =>
        {
            OvenDoor(f, Apricot.Mix(Honey, .4));
            f.Rect(.44, .52, 1.12, .06, Bark, .03);
            f.Path("M70 58H130V72Q100 92 70 72Z", Bark.Mix(Wood, .5));
            f.Path("M70 68Q100 92 130 68V74Q100 96 70 74Z", Honey);
            f.Handle(.36, 1.06, 1.28, .09, Coral);
        });
        on.OnTop(1.8, f =>
        {
            // A radius of .34 covers the cold ring of .31 that Stove painted.
            foreach (var (u, v) in new[] { _plates[1], _plates[2] })
                Ring(f, u, v, .34, Coral, .25, Honey, .14);
        });
        // Five flames in an arc: their y is 10 in the middle, 7.25 at 11 aside and 4.5 at 22. A
        // sketch counts y downwards, so the middle flame sits lowest, like the near edge of the
        // round plate.
        foreach (double aside in new[] { -22.0, -11, 0, 11, 22 })
            on.Sketch(1.45, .52, 1.82, $"""
                <path transform="translate({Piece.N(aside)} {Piece.N(10 - Math.Abs(aside) * .25)})" d="M0 0Q-7-5 0-15Q7-5 0 0Z"
                    fill="{Sky.Mix(Lagoon, .3)}"/>
                """);
        // The pot is drawn again after the flames, so that it covers what reaches up behind it.
        return Pot(on).Steam(1.45, .52, 2.42);
    }

    /// <summary>The oven's door lies open, a cake waits inside.</summary>
    private static Piece OpenOven(Piece open)
    {
        open.OnLeft(1.72, f =>
        {
            f.Rect(.12, .3, 1.76, .98, Deep(Cream), .12);
            f.Rect(.24, .36, 1.52, .84, Ink, .08);
            f.Rect(.3, .62, 1.4, .04, Stone);
            f.Path("M62 66H138V88Q100 112 62 88Z", Bark.Mix(Wood, .5));
            f.Path("M62 84Q100 112 138 84V92Q100 118 62 92Z", Berry.Mix(Cream, .4));
            f.Disc(1, 1.08, .06, Coral);
        });
        // The lowered door reaches to y 2.5, half a cell beyond the stove's footprint. Its span
        // from .14 to 1.86 is that of the panel in OvenDoor, so both must change together.
        open.Box(.14, 1.72, .28, 1.86, 2.5, .36, Cream, .08, .03);
        return open.OnTop(.37, f =>
        {
            f.Rect(.34, 1.86, 1.32, .46, Slate, .08);
            f.Handle(.5, 2.38, 1.0, .07, Coral);
        });
    }

    /// <summary>
    /// The colour inside is what the window shows: ink on the cold stove, a warm mix at work.
    /// </summary>
    private static void OvenDoor(Face f, Col inside)
    {
        f.Panel(.14, .32, 1.72, .95, Cream, .12);
        f.Sunk(.32, .42, 1.36, .55, inside, .12);
    }

    /// <summary>
    /// Three discs lie on one another, so the radii must fall from outer over inner to middle. With
    /// .31, .23 and .12 a ring .08 wide surrounds a glowing band of .11.
    /// </summary>
    private static void Ring(Face f, double u, double v, double outer, Col c, double inner, Col glow, double middle)
    {
        f.Disc(u, v, outer, c);
        f.Disc(u, v, inner, glow);
        f.Disc(u, v, middle, c);
    }

    /// <summary>
    /// The foot at 1.82 is just clear of the stove's top at 1.8. The handle begins at x 1.78,
    /// slightly inside the pot's wall at about 1.79, so no gap opens between them.
    /// </summary>
    private static Piece Pot(Piece on)
    {
        on.Turned(1.45, .52, Coral, false, (1.82, .3), (2.02, .34), (2.24, .33));
        on.Ball(1.45, .52, 2.35, .08, Cream);
        return on.Box(1.78, .46, 2.1, 2.1, .57, 2.17, Ink, .04, .02);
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
        p.OnLeft(.13, ToyTools);
        // The top of this shelf is 1.86, and what stands on it is set from there: the first ball
        // has its middle at 1.94, which is 1.86 plus its radius of .08.
        p.Box(0, 0, 1.78, 1, .3, 1.86, Lilac, .05, .03);
        p.Turned(.25, .15, Lagoon, true, (1.86, .07), (1.98, .09));
        p.Ball(.62, .15, 1.94, .08, Coral);
        p.Ball(.8, .15, 1.93, .07, Leaf);
        p.Turned(.7, .4, Honey, false, (1.22, .15), (1.42, .17));
        p.Ball(.7, .4, 1.48, .04, Coral);
        yield return p;
        // This part gets nothing but steam, placed over the pot at (.7, .4).
        yield return p.Part("on").Steam(.7, .4, 1.5);
    }

    /// <summary>What hangs above the play stove.</summary>
    private static void ToyTools(Face f)
    {
        f.Rect(.1, 1.68, .8, .04, Honey, .02);
        f.Rect(.24, 1.44, .04, .24, Wood, .02);
        f.Disc(.26, 1.42, .07, Wood);
        f.Rect(.48, 1.46, .04, .22, Coral, .02);
        f.Rect(.43, 1.36, .14, .13, Coral, .04);
        f.Shape(.76, 1.5, Forms.Heart, Cream, .5);
    }
}
