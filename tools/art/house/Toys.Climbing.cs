/*
 * Builds slides and swings that run along x, sized by the caller in cells. Each public method
 * first yields the complete toy and then parts of it, made by the same private helpers with the
 * same numbers, so that a part lies exactly over its place in the whole. Helpers add to the piece
 * they are given and paint from far to near, meaning from small to large x or y. The slide's parts
 * let its near rim and rail cover whoever slides; the swing's let the seat move while the frame
 * stands still.
 */
using static Art.Pal;

namespace Art;

/// <summary>Slides and swings of every size.</summary>
public static partial class Toys
{
    /// <summary>How far the slide stays from the edges of its cells, and where its level start ends.</summary>
    private const double Aside = .15, Flat = 1.0;

    /// <summary>Of a swing: its legs from the edges, and each rope from the middle, so that hands find it beside the head.</summary>
    private const double Side = .02, Apart = .62;

    private static IEnumerable<Piece> RoomSlide() => SlideAlongX("room-slide", 3, 2, 1.75, Honey, Lagoon);

    /// <summary>Somebody climbs up at the left end and slides along x.</summary>
    public static IEnumerable<Piece> SlideAlongX(string name, double w, double d, double top, Col chute, Col frame)
    {
        // For the room's slide, 2 cells deep, this gives .15, 1.85 and 1.73: the near poles and
        // rail stand .12 inside the near rim.
        double far = Aside, near = d - Aside, nearPole = near - .12;
        var p = new Piece(name, w, d).Shadow(0, 0, w, d);
        Ladder(p, far, nearPole, top, frame);
        p.Box(.3, far, top - .12, Flat + .05, near, top, frame, .06, .04);
        HandRail(p, far, top, frame);
        // Far rim, then chute, then near rim: each covers the edge of the one before it.
        SlideRim(p, far, w, top, chute);
        Chute(p, far, near, w, top, chute);
        SlideRim(p, near, w, top, chute);
        yield return HandRail(p, nearPole, top, frame);
        // Repeats just the near rim and near rail, to be painted over somebody on the slide.
        yield return HandRail(SlideRim(p.Part("front"), near, w, top, chute), nearPole, top, frame);
    }

    private static void Ladder(Piece p, double far, double near, double top, Col frame)
    {
        foreach (double y in new[] { far, near })
        {
            p.Bar((Flat, y, 0), (Flat, y, top), .06, frame);
            // The slanted pole ends at x .1 + .35 = .45 and height top + .75, exactly where
            // HandRail begins. HandRail has the .45 as a plain number, so a change to Flat or to
            // this slope must be made there too.
            p.Bar((.1, y, 0), (.1 + Flat * .35, y, top + .75), .06, frame);
        }

        for (double z = .35; z < top; z += .42)
        {
            // Moves the rung along with the slanted pole. With top 1.75 the rungs are at .35, .77,
            // 1.19 and 1.61; the last gets x .33, while the pole is at about .325 there.
            double x = .1 + z / top * Flat * .25;
            p.Bar((x, far, z), (x, near, z), .055, Honey);
        }
    }

    private static Piece HandRail(Piece on, double y, double top, Col frame) =>
        on.Bar((.45, y, top + .75), (Flat, y, top + .6), .05, frame).Bar((Flat, y, top + .6), (Flat, y, top), .05, frame);

    private static void Chute(Piece p, double far, double near, double w, double top, Col chute)
    {
        // The steep stretch lies between start and end. The width must exceed 2.05 for end to come
        // after start, and 2.35 for the gleam below to run forwards; with width 3 they are 1.35
        // and 2.3.
        double start = Flat + .35, end = w - .7;
        p.Flat(chute.Mix(Milk, .25), (Flat, far, top), (start, far, top - .05), (start, near, top - .05), (Flat, near, top));
        // The steep stretch gets less Milk than the level ones above and below it, which makes it
        // look turned away from the light.
        p.Flat(chute.Mix(Milk, .12), (start, far, top - .05), (end, far, .38), (end, near, .38), (start, near, top - .05));
        p.Flat(chute.Mix(Milk, .35), (end, far, .38), (w, far, .26), (w, near, .26), (end, near, .38));

        // a gleam all the way down
        double left = far + .2, right = far + .36;
        p.Flat(
            Milk.Mix(chute, .35), (Flat + .45, left, top - .14), (w - .9, left, .5), (w - .9, right, .5), (Flat + .45, right, top - .14));
    }

    private static Piece SlideRim(Piece on, double y, double w, double top, Col chute)
    {
        // The corners run down the upper edge and back along the lower one. This dark band reaches
        // up to .05 into the bright band, which is painted next and hides the overlap, so no gap
        // opens between them.
        on.Flat(
            Deep(chute), (Flat, y, top + .05), (Flat + .35, y, top), (w - .7, y, .42), (w, y, .28),
            (w, y, .1), (w - .75, y, .2), (Flat + .2, y, top - .2), (Flat, y, top - .2));
        return on.Flat(
            Glint(chute), (Flat - .05, y, top + .22), (Flat + .4, y, top + .2), (w - .68, y, .62), (w, y, .48),
            (w, y, .28), (w - .7, y, .4), (Flat + .35, y, top), (Flat - .05, y, top));
    }

    private static IEnumerable<Piece> RoomSwing() => SwingAlongX("room-swing", 2, 2, 3.9, .9, Lilac, Coral);

    /// <summary>The whole at rest; frame, the seat that swings round the bar's middle, the rope before whoever sits there, and the near legs.</summary>
    /// <param name="fork">Where the legs of each end meet; a post goes on from there.</param>
    public static IEnumerable<Piece> SwingAlongX(string name, double w, double d, double top, double fork, Col frame, Col seat)
    {
        // The same piece passes through SwingFrame and SwingSeat, which makes the whole; the four
        // parts after it start empty from Part and repeat single stages.
        var p = new Piece(name, w, d);
        yield return SwingSeat(SwingFrame(p, top, fork, frame), top, seat);
        yield return SwingFrame(p.Part("frame"), top, fork, frame);
        yield return SwingSeat(p.Part("seat"), top, seat);
        yield return NearRope(p.Part("rope"), top);
        yield return SwingLegs(p.Part("front"), w - Side, d, top, fork, frame);
    }

    private static Piece SwingFrame(Piece on, double top, double fork, Col frame)
    {
        // Width and depth come from the piece itself, so a part has to have the same size as the
        // whole for the two to line up.
        double left = Side, right = on.W - Side, middle = on.D / 2;
        on.Shadow(.05, .1, on.W - .05, on.D - .1);
        SwingLegs(on, left, on.D, top, fork, frame);
        on.Bar((left, middle, top), (right, middle, top), .085, Honey);
        SwingLegs(on, right, on.D, top, fork, frame);
        // The balls come last, because they cover the joints of bar and legs.
        return on.Ball(left, middle, top, .12, Coral).Ball(right, middle, top, .12, Coral);
    }

    private static Piece SwingSeat(Piece on, double top, Col seat)
    {
        double x = on.W / 2, y = on.D / 2;
        // The ropes end at .95, the top of the seat. In a swing 2 wide they hang at x .38 and
        // 1.62, and the seat reaches .08 beyond them, from .30 to 1.70.
        on.Bar((x - Apart, y, top), (x - Apart, y, .95), .025, Sand);
        on.Box(x - Apart - .08, y - .3, .8, x + Apart + .08, y + .3, .95, seat, .1, .05);
        return NearRope(on, top);
    }

    /// <summary>
    /// Separate from SwingSeat because this rope also forms the part "rope" by itself, in front of
    /// the sitter.
    /// </summary>
    private static Piece NearRope(Piece on, double top) =>
        on.Bar(((on.W / 2) + Apart, on.D / 2, top), ((on.W / 2) + Apart, on.D / 2, .95), .025, Sand);

    private static Piece SwingLegs(Piece on, double x, double d, double top, double fork, Col frame)
    {
        on.Bar((x, .1, 0), (x, d / 2, fork), .07, frame);
        on.Bar((x, d - .1, 0), (x, d / 2, fork), .07, frame);
        on.Bar((x, d * .3, fork * .45), (x, d * .7, fork * .45), .045, frame);
        // With fork .9 and top 3.9 a post fills the gap between them. Where fork equals top, the
        // legs already meet at the bar and no post is needed.
        return fork < top ? on.Bar((x, d / 2, fork), (x, d / 2, top), .07, frame) : on;
    }
}
