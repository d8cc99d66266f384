/*
 * Builds the beds and cots, each as a whole piece and as a "front" part that repeats what lies
 * over a sleeper. The builder stacks headboard, frame, mattress and pillow on one piece, and a
 * blanket helper then finishes it. The same helper runs again on the front part with the blanket
 * raised, so both versions share one drawing. Cots also repeat their near rails, and they hand out
 * the mobile's parts before the cot itself.
 */
using static Art.Pal;

namespace Art;

/// <summary>Beds for two, for one and for the smallest.</summary>
public static partial class Bedrooms
{
    /// <summary>
    /// Fills the area from one v to the other with shapes, every second row shifted by .3. For a
    /// bed 2 wide, from 2.45 to 3.6, the rows lie at 2.45, 2.93 and 3.41 and hold three, two and
    /// three shapes. The last must start before w - .25, which keeps it off the edge. If from
    /// exceeds to, nothing is drawn.
    /// </summary>
    private static void Pattern(Face f, double w, double from, double to, string shape, Col c)
    {
        int row = 0;
        for (double v = from; v <= to; v += .48, row++)
            for (double u = .45 + row % 2 * .3; u < w - .25; u += .62)
                f.Lying(u, v, shape, c, .6);
    }

    private static IEnumerable<Piece> Bed(string name, Col wood, Col board, Col blanket, Action<Face> pattern)
    {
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
        // The blanket is added to p itself, so the whole bed is ready only here. The front part
        // gets it .18 higher, to leave room for a body.
        yield return BedBlanket(p, 0, blanket, pattern, wood);
        yield return BedBlanket(p.Part("front"), .18, blanket, pattern, wood);
    }

    private static Piece BedBlanket(Piece on, double up, Col blanket, Action<Face> pattern, Col wood)
    {
        on.Box(.04, 1.5, .5, 1.96, 3.82, 1.14 + up, blanket, .26, .2, 4);
        // The height must equal the top of the box above, or the turned-down sheet and the pattern
        // would float or sink.
        on.OnTop(1.14 + up, f =>
        {
            f.Rect(.24, 1.68, 1.52, .42, Cream, .1);
            pattern(f);
        });
        // The footboard comes last because it starts at 3.78, before the blanket ends at 3.82, and
        // has to cover that end.
        return on.Box(0, 3.78, 0, 2, 4, 1.0, wood, .1, .06);
    }

    private static IEnumerable<Piece> BigBed(string name, Col wood, Col blanket)
    {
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
        // The small cushion runs from 1.55 to 2.45 and so lies over the inner ends of both
        // pillows, which is why it follows them.
        p.Box(1.55, .95, 1.0, 2.45, 1.45, 1.36, blanket.Mix(Milk, .4), .2, .16, 4);
        yield return BigBlanket(p, 0, blanket);
        yield return BigBlanket(p.Part("front"), .2, blanket);
    }

    private static Piece BigBlanket(Piece on, double up, Col blanket)
    {
        on.Box(.06, 1.55, .45, 3.94, 3.9, 1.14 + up, blanket, .34, .24, 4);
        on.OnTop(1.14 + up, f =>
        {
            f.Rect(.3, 1.74, 3.4, .44, Cream, .12);
            // Five stripes, from .75 to 3.23; the next would be at 3.85, past the limit.
            for (double u = .75; u < 3.6; u += .62)
                f.Rect(u, 2.35, .05, 1.3, Cream, .02, .5);
        });
        return on;
    }

    private static IEnumerable<Piece> LittleBed()
    {
        var p = new Piece("little-bed", 2, 3)
            .Shadow(0, 0, 2, 3)
            .Box(0, 0, 0, 2, .24, 1.75, Honey, .3, .08)
            .OnLeft(.25, f => f.Shape(1, 1.32, Forms.Heart, Cream, 1.2));
        p.Box(.06, .2, .16, 1.94, 2.86, .5, Honey, .1, .04);
        p.Box(.12, .24, .48, 1.88, 2.78, .9, Milk, .22, .14, 4);
        p.Box(.35, .32, .86, 1.65, .95, 1.18, Cream, .28, .16, 4);
        yield return LittleBlanket(p, 0);
        yield return LittleBlanket(p.Part("front"), .16);
    }

    private static Piece LittleBlanket(Piece on, double up)
    {
        on.Box(.04, 1.15, .4, 1.96, 2.84, 1.0 + up, Lilac, .24, .18, 4);
        on.OnTop(1 + up, f =>
        {
            f.Rect(.24, 1.32, 1.52, .32, Cream, .1);
            Pattern(f, 2, 2.0, 2.6, Forms.Heart, Honey);
        });
        return on.Box(0, 2.8, 0, 2, 3, .9, Honey, .1, .06);
    }

    private static IEnumerable<Piece> Cot(string name, Col c, Col blanket)
    {
        var p = new Piece(name, 2, 3)
            .Shadow(0, 0, 2, 3)
            .Box(0, 0, .2, 2, .2, 2.2, c, .14, .08)
            .OnLeft(.21, f =>
            {
                f.Panel(.3, 1.1, 1.4, .9, c.Mix(Milk, .4), .2);
                f.Shape(1, 1.6, Forms.Moon, Honey, .9);
            });
        // Only the far side gets its bars here, before the mattress and blanket. The near bars
        // have to wait for CotRails.
        for (double y = .4; y < 2.8; y += .35)
            p.Post(.1, y, .5, 1.6, .04, c.Mix(Milk, .4));
        p.Box(.02, .1, 1.5, .18, 2.9, 1.66, c, .06, .04);
        p.Box(.12, .2, .35, 1.88, 2.85, .95, Milk, .14, .1, 3);
        p.Box(.45, .3, .92, 1.55, .85, 1.14, Cream, .24, .14, 4);
        p.Box(.2, 1.4, .6, 1.8, 2.8, 1.06, blanket.Mix(Milk, .25), .2, .14, 4);
        p.OnTop(1.06, f => f.Lying(1, 2.1, Forms.Star, Cream, 1.2));
        // Mobile derives its parts from the cot while this loop runs, so arm and toy come out
        // before the cot, which still lacks its near rails.
        foreach (Piece part in Mobile(p, c, blanket.Mix(Milk, .5)))
            yield return part;
        yield return CotRails(p, c);
        // The blanket is repeated at 1.2 instead of 1.06, and the rails once more after it, since
        // they stand nearer than the sleeper.
        yield return CotRails(
            p.Part("front")
                .Box(.2, 1.4, .6, 1.8, 2.8, 1.2, blanket.Mix(Milk, .25), .2, .14, 4)
                .OnTop(1.2, f => f.Lying(1, 2.1, Forms.Star, Cream, 1.2)), c);
    }

    /// <summary>The near sides, drawn before whoever sleeps there.</summary>
    private static Piece CotRails(Piece on, Col c)
    {
        for (double x = .25; x < 1.85; x += .3)
            on.Post(x, 2.88, .5, 1.6, .04, c.Mix(Milk, .4));
        on.Box(0, 2.8, 1.5, 2, 2.96, 1.66, c, .06, .04);
        on.Box(0, 2.8, .35, 2, 2.96, .55, c, .04, .03);
        for (double y = .35; y < 2.8; y += .35)
            on.Post(1.9, y, .5, 1.6, .04, c.Mix(Milk, .4));
        on.Box(1.82, .1, 1.5, 1.98, 2.96, 1.66, c, .06, .04);
        on.Box(1.82, .1, .35, 1.98, 2.96, .55, c, .04, .03);
        // The corner posts follow the rails to cover their ends. Each ball reaches down to 1.75
        // and so hides the top of its post at 1.8.
        on.Post(1.9, 2.88, 0, 1.8, .09, c);
        on.Ball(1.9, 2.88, 1.86, .11, Honey);
        on.Post(.1, 2.88, 0, 1.8, .09, c);
        return on.Ball(.1, 2.88, 1.86, .11, Honey);
    }
}
