/*
 * Draws the playthings that move, each as a whole and then again as loose parts, so that something
 * can be shown between the parts or one of them moved alone. Helpers such as TrampolineRing or
 * Plane draw on whatever piece they are given and return it, and the same helper serves the whole
 * and the part, which keeps the two in line. Larger x and y lie nearer the viewer, so helpers are
 * called from far to near.
 */
using static Art.Pal;

namespace Art;

/// <summary>What swings, slides and bounces.</summary>
public static partial class Playground
{
    private static IEnumerable<Piece> Trampoline()
    {
        // The ring must come first: the mat and its star lie inside it and would otherwise be
        // painted over.
        var p = TrampolineMat(TrampolineRing(new Piece("trampoline", 4, 4)), 1.55);
        yield return p;
        yield return Mask(p, "trampoline-front", .96, 1.55);

        // The mat gives way within its ring.
        yield return TrampolineRing(p.Part("frame")).Turned(2, 2, Slate.Mix(Ink, .3), false, (.95, 1.55), (.96, 1.55));
        // The loose mat has radius 1.45 and the dark disc in the frame 1.55, so a dark rim of .1
        // shows round the mat.
        yield return TrampolineMat(p.Part("mat"), 1.45);
    }

    private static Piece TrampolineRing(Piece on)
    {
        on.Shadow(.1, .1, 3.9, 3.9, 1.8);
        // Eight steps of .785, an eighth of a turn each, close the circle. The posts end at .8,
        // inside the ring that starts at .75, so no gap shows between them.
        for (int i = 0; i < 8; i++)
            on.Post(2 + Math.Cos(i * .785 + .4) * 1.7, 2 + Math.Sin(i * .785 + .4) * 1.7, 0, .8, .07, Slate);
        return on.Turned(2, 2, Lagoon, false, (.75, 1.93), (.95, 1.95));
    }

    private static Piece TrampolineMat(Piece on, double r)
    {
        on.Turned(2, 2, Slate, false, (.95, r), (.96, r));
        on.OnTop(.97, f => f.Shape(2, 2, Forms.Star, Honey, 2.6));
        // Twelve steps of .5236 make a full turn. The lambda reads the loop variable i, which all
        // rounds share, so the dots land apart only because OnTop runs it before the next round.
        for (int i = 0; i < 12; i++)
            on.OnTop(.96, f => f.Disc(2 + Math.Cos(i * .5236) * 1.22, 2 + Math.Sin(i * .5236) * 1.22, .07, Coral));
        return on;
    }

    /// <summary>The near half of a round rim.</summary>
    private static Piece Mask(Piece whole, string name, double z, double r)
    {
        // Takes over the frame of the whole by growing to two opposite corners of it, so that the
        // cut-out covers the same area as the piece it lies on.
        var p = new Piece(name, whole.W, whole.D);
        var (x, y, width, height) = whole.Frame(0);
        p.Grow(x, 0);
        p.Grow(x + width, y + height);
        // Seen at a slant the round rim is an ellipse half as high as it is wide. The minus lifts
        // it, as y runs downwards in SVG.
        string rx = Piece.N(r * Piece.U), ry = Piece.N(r * Piece.U / 2), top = Piece.N(-z * Piece.HZ);
        // The arc runs from left to right through the lower, near side of the ellipse, and the
        // clip keeps what lies below it, out to 999 units. It is drawn about x = 0, so the rim
        // must be centred there. The name "near" has to agree with the one given to TakeClipped.
        p.Define("near", $"""
            <clipPath id="near">
              <path d="M-{rx} {top}A{rx} {ry} 0 0 0 {rx} {top}H999V999H-999V{top}Z"/></clipPath>
            """);
        return p.TakeClipped(whole, "near");
    }

    private static IEnumerable<Piece> SpringPlane()
    {
        var p = SpringFoot(new Piece("spring-plane", 2, 1));
        yield return Plane(p);
        yield return SpringFoot(p.Part("frame"));
        yield return Plane(p.Part("seat"));

        // hides the legs of whoever sits in it
        yield return p.Part("mask")
            .Box(.1, .44, .68, 1.9, .7, 1.02, Coral, .18, .1, 3)
            .Box(.72, .62, .78, 1.15, 1, .86, Honey, .05, .04);
    }

    /// <summary>
    /// The foot is apart from the plane so that the frame can stand still while the seat rocks.
    /// </summary>
    private static Piece SpringFoot(Piece on) =>
        on.Shadow(.3, .1, 1.7, .9, .4).Turned(1, .5, Slate, false, (0, .3), (.1, .28));

    private static Piece Plane(Piece p)
    {
        // Five coils at heights .16 to .60 stack up to just under the hull, which starts at .68.
        for (int i = 0; i < 5; i++)
            p.Sketch(1, .5, .16 + i * .11, $"""
                <ellipse rx="11" ry="5" fill="none" stroke="{(i % 2 == 0 ? Stone : Slate)}" stroke-width="4"/>
                """, 13, 6);
        // Far wing, hull, then near wing: the hull has to cover the root of the one and be covered
        // by the other. The mask of SpringPlane repeats the near wing and the near side of the
        // hull with the same numbers, so change them together.
        p.Box(.72, .02, .78, 1.15, .3, .86, Honey, .05, .04);
        p.Box(.1, .3, .68, 1.9, .7, 1.02, Coral, .18, .1, 3);
        p.Box(.12, .42, .98, .3, .58, 1.45, Honey, .05, .04);
        p.Box(.72, .62, .78, 1.15, 1, .86, Honey, .05, .04);
        p.Box(.6, .36, 1.0, .95, .64, 1.08, Bark, .08, .04);
        p.Post(1.3, .5, 1.0, 1.4, .04, Milk);
        p.Bar((1.3, .3, 1.4), (1.3, .7, 1.4), .04, Milk);
        // The face lies at 1.91, a hair beyond the hull's end at 1.9. The path counts in
        // hundredths: its middle, -50 85, meets the hub at (.5, .85), and the small disc then
        // covers the joint.
        return p.OnRight(1.91, f =>
        {
            f.Disc(.5, .85, .12, Honey);
            f.Path("M-50 50Q-62 85-50 120Q-38 85-50 50Z", Cream);
            f.Disc(.5, .85, .06, Lagoon);
        });
    }

    private static IEnumerable<Piece> SwingSofa()
    {
        // Read from the inside out: far posts, seat, then the roof, which brings the near posts
        // along. The seat thus hangs between the posts.
        var p = SwingSofaRoof(SwingSofaSeat(FarPosts(new Piece("swing-sofa", 4, 2))));
        yield return p;
        yield return NearPosts(p.Part("front"));
        yield return FarPosts(p.Part("frame"));
        yield return SwingSofaSeat(p.Part("seat"));
        yield return SwingSofaRoof(p.Part("roof"));
    }

    private static Piece FarPosts(Piece on) => on
        .Shadow(0, 0, 4, 2)
        .Bar((.15, .25, 0), (.15, 1, 3.3), .07, Wood)
        .Bar((.15, 1.75, 0), (.15, 1, 3.3), .07, Wood);

    private static Piece NearPosts(Piece on) => on
        .Bar((3.85, 1.75, 0), (3.85, 1.0, 3.3), .07, Wood)
        .Bar((3.85, .25, 0), (3.85, 1.0, 3.3), .07, Wood);

    private static Piece SwingSofaSeat(Piece on)
    {
        // The rope at the far end comes before the seat and the one at the near end after it, so
        // the cushions hide only the first.
        on.Bar((.5, .5, 1), (.5, .9, 3.3), .025, Sand);
        on.Box(.4, .35, .7, 3.6, .7, 2.0, Leaf, .2, .16, 4);
        on.Box(.4, .5, .7, 3.6, 1.6, 1.05, Leaf.Mix(Milk, .2), .2, .14, 4);
        foreach (double x in new[] { .8, 2.6 })
            on.Box(x, .62, 1.02, x + .65, .9, 1.6, x < 1 ? Honey : Coral, .12, .1, 3);
        return on.Bar((3.5, .6, 1), (3.5, .9, 3.3), .025, Sand);
    }

    private static Piece SwingSofaRoof(Piece on)
    {
        Col stripe = Coral.Mix(Milk, .15);
        NearPosts(on).Box(-.05, .1, 3.25, 4.05, 1.95, 3.42, Cream, .14, .06);
        on.OnTop(3.42, f =>
        {
            // Gives five stripes, from .1 to 3.3; the next would start at 4.1, past the end.
            for (double u = .1; u < 4; u += .8)
                f.Rect(u, .14, .4, 1.76, stripe);
        });
        return on.OnLeft(1.96, f =>
        {
            // Ten scallops of radius .2 reach from -.05 to 4.04, which fits the roof's own span of
            // -.05 to 4.05.
            for (int i = 0; i < 10; i++)
                f.Disc(.15 + i * .41, 3.24, .2, i % 2 == 0 ? stripe : Cream);
        });
    }


    private static IEnumerable<Piece> TubeSlide()
    {
        Col tube = Lilac;
        var p = new Piece("tube-slide", 4, 2).Shadow(0, 0, 4, 2);
        foreach (var (x, y) in new[] { (.15, .15), (1.35, .15), (.15, 1.85), (1.35, 1.85) })
            p.Post(x, y, 0, 3.3, .08, Wood);
        p.Box(.05, .05, 1.5, 1.5, 1.95, 1.64, Wood, .06, .04);
        p.OnLeft(1.96, f =>
        {
            f.Panel(.1, 1.64, 1.3, .75, Lagoon.Mix(Milk, .2), .06);
            f.Shape(.76, 2.02, Forms.Star, Honey, .9);
        });
        // Four rungs, at .3, .65, 1.0 and 1.35; the next, at 1.7, would be above the platform.
        for (double z = .3; z < 1.5; z += .35)
            p.Bar((.45, 1.95, z), (1.1, 1.95, z), .05, Honey);
        Tube(p, tube);
        // Only the two roof faces turned to the viewer are drawn. They share the apex and the
        // corner (1.6, 2.02, 3.25), so that no slit opens.
        p.Flat(Right(Coral), (1.6, -.02, 3.25), (1.6, 2.02, 3.25), (.75, 1.0, 4.1));
        p.Flat(Left(Coral), (-.1, 2.02, 3.25), (1.6, 2.02, 3.25), (.75, 1.0, 4.1));
        yield return p;
        yield return Tube(p.Part("front"), tube);
    }

    private static Piece Tube(Piece on, Col tube)
    {
        for (int i = 0; i <= 14; i++)
        {
            // The balls overlap into a tube that falls steeply and then levels out: z is 2.27 at t
            // = 0, about .96 halfway and .52 at the end. With radius .5 the last one just clears
            // the ground. Balls 2, 7 and 12 become honey bands.
            double t = i / 14.0, x = 1.5 + t * 1.95, z = .52 + (1 - t) * (1 - t) * 1.75;
            on.Ball(x, 1, z, .5, i % 5 == 2 ? Honey : tube);
        }
        return on.OnRight(3.85, f =>
        {
            // The mouth is centred on y 1 and height .52, where the last ball sits; move both
            // together.
            f.Disc(1, .52, .5, Glint(tube));
            f.Disc(1, .52, .41, Deep(Deep(tube)));
        });
    }

    private static IEnumerable<Piece> BasketHoop()
    {
        var p = new Piece("basket-hoop", 2, 1)
            .Shadow(.5, .1, 1.5, .9, .3)
            .Box(.6, .15, 0, 1.4, .85, .25, Lagoon, .2, .08, 2)
            .Post(1, .4, .2, 3.2, .07, Slate);
        yield return HoopBoard(p);
        yield return HoopBoard(p.Part("board"));
        yield return new Piece("basketball", 1, 1)
            .Ball(.5, .5, .34, .3, Apricot)
            .Sketch(.5, .5, .34, $"""
                <path d="M-20 0Q0 9 20 0M0-20Q8 0 0 20M-14-14Q0-4 15-13" fill="none" stroke="{Bark}" stroke-width="2"/>
                """);
    }

    /// <summary>
    /// Each smaller rectangle leaves a border of the one before, .06 wide outside and .05 inside.
    /// The net is drawn before the ring, so that the ring covers its upper ends.
    /// </summary>
    private static Piece HoopBoard(Piece on) => on
        .Box(.35, .4, 2.7, 1.65, .5, 3.8, Milk, .05, .04)
        .OnLeft(.51, f =>
        {
            f.Rect(.4, 2.76, 1.2, .98, Coral, .04);
            f.Rect(.46, 2.82, 1.08, .86, Milk, .03);
            f.Rect(.76, 2.92, .48, .4, Coral, .02);
            f.Rect(.81, 2.97, .38, .3, Milk);
        })
        .Sketch(1, .82, 2.85, $"""
            <path d="M-18 0L-10 26M-9 5L-4 28M0 7V29M9 5L4 28M18 0L10 26M-15 11Q0 19 15 11M-12 20Q0 27 12 20" stroke="{Cream}"
                stroke-width="2.2" fill="none"/>
              <ellipse rx="19" ry="8" fill="none" stroke="{Apricot}" stroke-width="5"/>
            """, 22, 10);
}
