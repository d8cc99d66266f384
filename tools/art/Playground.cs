/*
 * Draws the garden's play equipment, furniture and plants, each as a Piece sized in floor units
 * and filled in with x, y and height z. All gathers what the builders return. Later strokes cover
 * earlier ones, so builders generally work from far and low to near and high. Things that move,
 * light up or hold somebody also yield extra pieces, and local functions such as Frame or Seat
 * repeat the same strokes on the whole and on its part, so the two line up. Drawing calls change
 * the piece they are made on, so they work chained or as plain statements.
 */
using static Art.Pal;

namespace Art;

/// <summary>What can be bought for the garden and its roof.</summary>
public static class Playground
{
    /// <summary>
    /// The collection expression runs each iterator to its end at once, so every call draws the
    /// full set anew, and the order written here is the order of the result.
    /// </summary>
    public static IEnumerable<Piece> All() =>
    [
        .. Toys.SwingAlongX("swing", 3, 2, 3.4, Coral, Lagoon), .. Trampoline(), .. BasketHoop(), .. SpringPlane(), .. SwingSofa(),
        .. TubeSlide(), .. Toys.SlideAlongX("slide", 4, 2, 2.3, Coral, Leaf), .. Pool("big-pool", 8, 6, Sky), .. PaddlingPool(),
        .. Sunbeds(), Parasol(), Folded("half", 46, 66), Folded("closed", 17, 84), .. Barbecue(), .. FlowerBed(), BerryBush(), .. Trees(), Bench(), .. GardenLamp(), Weathercock(),
        BirdHouse(),
    ];

    /// <summary>
    /// Yields the whole, its near rim, then frame and mat apart. All four share the centre (2, 2),
    /// and the height .96 ties the mat to the mask.
    /// </summary>
    private static IEnumerable<Piece> Trampoline()
    {
        Piece Frame(Piece on)
        {
            // The posts stand 1.7 from the centre, .785 radians or about 45 degrees apart. The .4
            // offset turns them off the axes: the first lands near (3.57, 2.66).
            on.Shadow(.1, .1, 3.9, 3.9, 1.8);
            for (int i = 0; i < 8; i++)
                on.Post(2 + Math.Cos(i * .785 + .4) * 1.7, 2 + Math.Sin(i * .785 + .4) * 1.7, 0, .8, .07, Slate);
            return on.Turned(2, 2, Lagoon, false, (.75, 1.93), (.95, 1.95));
        }

        // Only the radius r varies; the star and the twelve dots, .5236 radians or 30 degrees
        // apart at 1.22 from the centre, keep their size. So r must stay above 1.29, the dots'
        // outer edge.
        Piece Mat(Piece on, double r)
        {
            on.Turned(2, 2, Slate, false, (.95, r), (.96, r));
            on.OnTop(.97, f => f.Shape(2, 2, Forms.Star, Honey, 2.6));
            for (int i = 0; i < 12; i++)
                on.OnTop(.96, f => f.Disc(2 + Math.Cos(i * .5236) * 1.22, 2 + Math.Sin(i * .5236) * 1.22, .07, Coral));
            return on;
        }

        var p = Mat(Frame(new Piece("trampoline", 4, 4)), 1.55);
        yield return p;
        // Height and radius repeat those of the mat drawn just above, since the clip has to follow
        // that mat's edge.
        yield return Mask(p, "trampoline-front", .96, 1.55);

        // The mat gives way within its ring.
        yield return Frame(p.Part("frame")).Turned(2, 2, Slate.Mix(Ink, .3), false, (.95, 1.55), (.96, 1.55));
        // A radius of 1.45 inside the frame's 1.55 leaves a .1 gap all round, in which the frame's
        // darker disc shows.
        yield return Mat(p.Part("mat"), 1.45);
    }

    /// <summary>The near half of a round rim.</summary>
    private static Piece Mask(Piece whole, string name, double z, double r)
    {
        // Takes the floor size of the whole and then grows to both corners of its frame, so that
        // the mask covers the same area and can be laid over it.
        var p = new Piece(name, whole.W, whole.D);
        var (x, y, width, height) = whole.Frame(0);
        p.Grow(x, 0);
        p.Grow(x + width, y + height);
        // The rim is a circle seen at a slant: its ellipse is half as high as it is wide, and
        // height counts as negative because SVG's y runs downwards.
        string rx = Piece.N(r * Piece.U), ry = Piece.N(r * Piece.U / 2), top = Piece.N(-z * Piece.HZ);
        // The arc runs from the left end to the right with sweep 0, which takes it through the
        // lower, nearer half of the ellipse. The path then closes far below, so what lies under
        // the near edge stays. The arc is centred on x = 0, so the rim must be too.
        p.Define("near", $"""
            <clipPath id="near">
              <path d="M-{rx} {top}A{rx} {ry} 0 0 0 {rx} {top}H999V999H-999V{top}Z"/></clipPath>
            """);
        // The id must equal the one in the clipPath above.
        return p.TakeClipped(whole, "near");
    }

    private static IEnumerable<Piece> BasketHoop()
    {
        var p = new Piece("basket-hoop", 2, 1)
            .Shadow(.5, .1, 1.5, .9, .3)
            .Box(.6, .15, 0, 1.4, .85, .25, Lagoon, .2, .08, 2)
            .Post(1, .4, .2, 3.2, .07, Slate)
            .Box(.35, .4, 2.7, 1.65, .5, 3.8, Milk, .05, .04);
        // The plane .51 lies just in front of the backboard's face at .5. The rectangles are
        // nested and painted from large to small, so each leaves only a border of the one before.
        p.OnLeft(.51, f =>
        {
            f.Rect(.4, 2.76, 1.2, .98, Coral, .04);
            f.Rect(.46, 2.82, 1.08, .86, Milk, .03);
            f.Rect(.76, 2.92, .48, .4, Coral, .02);
            f.Rect(.81, 2.97, .38, .3, Milk);
        });
        // The net comes first and the ring last, so the ring covers the net's upper ends.
        p.Sketch(1, .82, 2.85, $"""
            <path d="M-18 0L-10 26M-9 5L-4 28M0 7V29M9 5L4 28M18 0L10 26M-15 11Q0 19 15 11M-12 20Q0 27 12 20" stroke="{Cream}"
                stroke-width="2.2" fill="none"/>
              <ellipse rx="19" ry="8" fill="none" stroke="{Apricot}" stroke-width="5"/>
            """, 22, 10);
        yield return p;
        yield return new Piece("basketball", 1, 1)
            .Shadow(.26, .26, .74, .74, .24)
            .Ball(.5, .5, .34, .3, Apricot)
            .Sketch(.5, .5, .34, $"""
                <path d="M-20 0Q0 9 20 0M0-20Q8 0 0 20M-14-14Q0-4 15-13" fill="none" stroke="{Bark}" stroke-width="2"/>
                """);
    }

    /// <summary>
    /// Yields the whole, then foot and plane apart so the plane can move over a still foot, and
    /// last a mask.
    /// </summary>
    private static IEnumerable<Piece> SpringPlane()
    {
        Piece Foot(Piece on) => on.Shadow(.3, .1, 1.7, .9, .4).Turned(1, .5, Slate, false, (0, .3), (.1, .28));

        var p = Foot(new Piece("spring-plane", 2, 1));
        yield return Plane(p);
        yield return Foot(p.Part("frame"));
        yield return Plane(p.Part("seat"));

        // hides the legs of whoever sits in it
        yield return p.Part("mask").Box(.1, .44, .68, 1.9, .7, 1.02, Coral, .18, .1, 3).Box(.72, .62, .78, 1.15, 1, .86, Honey, .05, .04);
    }

    private static Piece Plane(Piece p)
    {
        // Five rings stacked .11 apart, at heights .16 to .60, stay below the body, which starts
        // at .68. Even ones are Stone, odd ones Slate.
        for (int i = 0; i < 5; i++)
            p.Sketch(1, .5, .16 + i * .11, $"""
                <ellipse rx="11" ry="5" fill="none" stroke="{(i % 2 == 0 ? Stone : Slate)}" stroke-width="4"/>
                """, 13, 6);
        // The far wing goes before the body and the near wing after it, so the body hides the root
        // of the one and the other hides the body. The near wing and the body's front are repeated
        // in the mask and have to move with it.
        p.Box(.72, .02, .78, 1.15, .3, .86, Honey, .05, .04);
        p.Box(.1, .3, .68, 1.9, .7, 1.02, Coral, .18, .1, 3);
        p.Box(.12, .42, .98, .3, .58, 1.45, Honey, .05, .04);
        p.Box(.72, .62, .78, 1.15, 1, .86, Honey, .05, .04);
        p.Box(.6, .36, 1.0, .95, .64, 1.08, Bark, .08, .04);
        p.Post(1.3, .5, 1.0, 1.4, .04, Milk);
        p.Bar((1.3, .3, 1.4), (1.3, .7, 1.4), .04, Milk);
        return p.OnRight(1.91, f =>
        {
            f.Disc(.5, .85, .12, Honey);
            // On a right face the path's sideways axis is negative and in hundredths: -50, 85 is
            // the hub that the discs give as .5, .85.
            f.Path("M-50 50Q-62 85-50 120Q-38 85-50 50Z", Cream);
            f.Disc(.5, .85, .06, Lagoon);
        });
    }

    /// <summary>
    /// The whole is drawn as Far, Seat, Roof. Roof calls Near itself, so the near legs come after
    /// the seat and before the canopy.
    /// </summary>
    private static IEnumerable<Piece> SwingSofa()
    {
        Col frame = Wood;
        // Both legs lean to the same top point, y 1.0 at height 3.3, under the canopy that begins
        // at 3.25.
        Piece Near(Piece on)
        {
            on.Bar((3.85, 1.75, 0), (3.85, 1.0, 3.3), .07, frame);
            return on.Bar((3.85, .25, 0), (3.85, 1.0, 3.3), .07, frame);
        }

        Piece Far(Piece on) => on.Shadow(0, 0, 4, 2).Bar((.15, .25, 0), (.15, 1, 3.3), .07, frame).Bar((.15, 1.75, 0), (.15, 1, 3.3), .07, frame);

        // The far hanger comes before the cushions and the near one after them, so that the seat
        // sits between the two. The backrest precedes the seat for the same reason.
        Piece Seat(Piece on)
        {
            on.Bar((.5, .5, 1), (.5, .9, 3.3), .025, Sand);
            on.Box(.4, .35, .7, 3.6, .7, 2.0, Leaf, .2, .16, 4);
            on.Box(.4, .5, .7, 3.6, 1.6, 1.05, Leaf.Mix(Milk, .2), .2, .14, 4);
            // The left edges also pick the colour: .8 is below 1 and gives Honey, 2.6 gives Coral.
            foreach (double x in new[] { .8, 2.6 })
                on.Box(x, .62, 1.02, x + .65, .9, 1.6, x < 1 ? Honey : Coral, .12, .1, 3);
            return on.Bar((3.5, .6, 1), (3.5, .9, 3.3), .025, Sand);
        }

        Piece Roof(Piece on)
        {
            Near(on).Box(-.05, .1, 3.25, 4.05, 1.95, 3.42, Cream, .14, .06);
            on.OnTop(3.42, f =>
            {
                // Five stripes, starting at .1, .9, 1.7, 2.5 and 3.3. The next would start at 4.1,
                // past the limit of 4.
                for (double u = .1; u < 4; u += .8)
                    f.Rect(u, .14, .4, 1.76, Coral.Mix(Milk, .15));
            });
            return on.OnLeft(1.96, f =>
            {
                // Ten discs .41 apart with radius .2 almost touch. Centred at 3.24, by the
                // canopy's lower edge, they show as a scalloped hem.
                for (int i = 0; i < 10; i++)
                    f.Disc(.15 + i * .41, 3.24, .2, i % 2 == 0 ? Coral.Mix(Milk, .15) : Cream);
            });
        }

        var p = Roof(Seat(Far(new Piece("swing-sofa", 4, 2))));
        yield return p;
        // The near legs alone, without the canopy that the roof part below carries as well.
        yield return Near(p.Part("front"));
        yield return Far(p.Part("frame"));
        yield return Seat(p.Part("seat"));
        yield return Roof(p.Part("roof"));
    }

    private static IEnumerable<Piece> TubeSlide()
    {
        Col tube = Lilac;
        // Also drawn alone as the front part, so the tube there matches the one in the whole.
        Piece Tube(Piece on)
        {
            for (int i = 0; i <= 14; i++)
            {
                // Fifteen overlapping balls make the tube. The squared term drops steeply first
                // and then levels out: the height is 2.27 at t = 0, about .96 at t = .5 and .52 at
                // t = 1, while x goes evenly from 1.5 to 3.45.
                double t = i / 14.0, x = 1.5 + t * 1.95, z = .52 + (1 - t) * (1 - t) * 1.75;
                // The remainder 2 puts Honey rings at i = 2, 7 and 12.
                on.Ball(x, 1, z, .5, i % 5 == 2 ? Honey : tube);
            }
            return on.OnRight(3.85, f =>
            {
                // The mouth is centred on the last ball, y 1 and height .52. The smaller dark disc
                // leaves a rim of .09.
                f.Disc(1, .52, .5, Glint(tube));
                f.Disc(1, .52, .41, Deep(Deep(tube)));
            });
        }

        var p = new Piece("tube-slide", 4, 2).Shadow(0, 0, 4, 2);
        foreach (var (x, y) in new[] { (.15, .15), (1.35, .15), (.15, 1.85), (1.35, 1.85) })
            p.Post(x, y, 0, 3.3, .08, Wood);
        p.Box(.05, .05, 1.5, 1.5, 1.95, 1.64, Wood, .06, .04);
        p.OnLeft(1.96, f =>
        {
            f.Panel(.1, 1.64, 1.3, .75, Lagoon.Mix(Milk, .2), .06);
            f.Shape(.76, 2.02, Forms.Star, Honey, .9);
        });
        // Rungs at .3, .65, 1.0 and 1.35, ending below the platform at 1.5.
        for (double z = .3; z < 1.5; z += .35)
            p.Bar((.45, 1.95, z), (1.1, 1.95, z), .05, Honey);
        Tube(p);
        // Two triangles with a common tip at (.75, 1.0, 4.1) are enough for the roof, as only its
        // right and left sides face the viewer. They come after the tube and cover what reaches
        // behind them.
        p.Flat(Right(Coral), (1.6, -.02, 3.25), (1.6, 2.02, 3.25), (.75, 1.0, 4.1));
        p.Flat(Left(Coral), (-.1, 2.02, 3.25), (1.6, 2.02, 3.25), (.75, 1.0, 4.1));
        yield return p;
        yield return Tube(p.Part("front"));
    }

    /// <summary>
    /// Most measures follow w and d, with fixed margins such as the .45 rim, so w and d must stay
    /// well above .9 for any basin to remain.
    /// </summary>
    private static IEnumerable<Piece> Pool(string name, double w, double d, Col water)
    {
        var p = new Piece(name, w, d)
            .Shadow(0, 0, w, d, .5)
            .Box(0, 0, 0, w, d, .22, Cream.Mix(Sand, .4), .5, .06);
        p.Basin(.45, .45, w - .45, d - .45, .22, .2, Lagoon.Mix(Sky, .3), .4, water.Mix(Milk, .15));
        // The height .02 is the rim's .22 less the basin's .2, which puts the ripples on the
        // water.
        p.OnTop(.02, f =>
        {
            for (int i = 0; i < 16; i++)
            {
                // Four rows of four: i % 4 is the column and i / 4, a whole-number division, the
                // row. Odd rows shift by .6, and i % 3 staggers the heights. In the 8 by 6 pool, i
                // = 5 gives u = .8 + 1.5 + .6 = 2.9 and v = 1 + 1.05 + .4 = 2.45.
                double u = .8 + i % 4 * (w - 2) / 4 + i / 4 % 2 * .6, v = 1 + i / 4 * (d - 1.8) / 4 + i % 3 * .2;
                f.Line($"M{Piece.N(u * 100)} {Piece.N(v * 100)}q14-12 28 0t28 0", Milk, .05);
            }
        });
        p.Sketch(w * .35, d * .45, .05, $"""
            <ellipse rx="34" ry="17" fill="{Lagoon}" opacity=".3" cy="4"/>
              <ellipse rx="25" ry="12" fill="none" stroke="{Coral}" stroke-width="13" cy="-4"/>
              <path d="M-25-4A25 12 0 0 1-12-15M14-14A25 12 0 0 1 25-3M-10 7A25 12 0 0 0 10 7" fill="none" stroke="{Cream}"
                stroke-width="13"/>
              <path d="M-24-9A25 12 0 0 1 0-19" fill="none" stroke="{Milk}" stroke-width="3" stroke-linecap="round" opacity=".7"/>
            """);
        // The two ladder rails are placed from the right edge, so they keep to that side in a pool
        // of another width.
        foreach (double x in new[] { w - 2.2, w - 1.6 })
            p.Sketch(x, .5, .22, $"""
                <path d="M0 2V-22Q2-34 12-30T16-8V12" fill="none" stroke="{Slate}" stroke-width="6" stroke-linecap="round"/>
                  <path d="M-1 0V-22Q1-32 11-29" fill="none" stroke="{Milk}" stroke-width="2.5" stroke-linecap="round"/>
                """, 20, 36);
        yield return p;
        // Repeats the rectangle, the height .22 and the corner .4 of the Basin call; change them
        // together.
        yield return p.FrontPart(name + "-front", .45, .45, w - .45, d - .45, .22, .4);
    }

    private static IEnumerable<Piece> PaddlingPool()
    {
        var p = new Piece("paddling-pool", 4, 4).Shadow(.05, .05, 3.95, 3.95, 1.2);
        p.Box(.05, .05, 0, 3.95, 3.95, .45, Coral, 1.3, .16, 4);
        p.Box(.1, .1, .36, 3.9, 3.9, .8, Honey, 1.25, .18, 4, Honey.Mix(Milk, .4));
        p.Basin(.5, .5, 3.5, 3.5, .8, .2, Sky, .95, Sky.Mix(Milk, .3));
        // Just above the water, which lies at .8 - .2 = .6.
        p.OnTop(.62, f =>
        {
            foreach (var (u, v) in new[] { (1.2, 1.3), (2.2, 1.1), (1.5, 2.4), (2.5, 2.3) })
                f.Line($"M{Piece.N(u * 100)} {Piece.N(v * 100)}q12-10 24 0t24 0", Milk, .05);
        });
        p.Ball(2.7, 1.5, .72, .28, Berry);
        p.OnLeft(3.96, f =>
        {
            foreach (double u in new[] { 1.4, 2.0, 2.6 })
                f.Shape(u, .22, Forms.Star, Cream, .6);
        });
        yield return p;
        // Has to agree with the Basin call above in rectangle, height and corner.
        yield return p.FrontPart("paddling-pool-front", .5, .5, 3.5, 3.5, .8, .95);
    }

    private static IEnumerable<Piece> Sunbeds()
    {
        // Legs and frame come first, then the underside of the raised back, the mattress, the
        // back's top and side, and last the pillow that lies on them.
        Piece Bed(string name, Col c)
        {
            var p = new Piece(name, 2, 4).Shadow(.1, .1, 1.9, 3.9);
            foreach (var (x, y) in new[] { (.3, 1.05), (1.7, 1.05), (.3, 3.7), (1.7, 3.7) })
                p.Post(x, y, 0, .5, .07, Wood);
            p.Box(.15, .9, .45, 1.85, 3.9, .6, Wood, .08, .04);
            p.Flat(Deep(c), (.2, .15, 1.5), (1.8, .15, 1.5), (1.8, 1.15, .6), (.2, 1.15, .6));
            p.Box(.2, 1.1, .58, 1.8, 3.85, .82, c, .14, .12, 4);
            p.Flat(Top(c), (.2, .15, 1.62), (1.8, .15, 1.62), (1.8, 1.2, .82), (.2, 1.2, .82));
            // The side of the raised back is .16 thick at both ends: 1.62 to 1.46 at the top, .82
            // to .66 at the hinge. Its upper edge must match the face drawn before it.
            p.Flat(Right(c), (1.8, .15, 1.62), (1.8, 1.2, .82), (1.8, 1.2, .66), (1.8, .15, 1.46));
            p.OnTop(.82, f =>
            {
                // Stripes at 1.4, 2.0, 2.6 and 3.2 stay on the flat part, clear of the hinge at y
                // = 1.2.
                for (double v = 1.4; v < 3.7; v += .6)
                    f.Rect(.24, v, 1.5, .26, Cream, .04);
            });
            return p.Box(.5, .35, 1.25, 1.5, .75, 1.6, Cream, .16, .14, 4);
        }

        yield return Bed("sunbed", Sky);
        var cocktail = Bed("cocktail-bed", Apricot);
        // The table's top ends at .86, and the glass is sketched at .88 on the same spot, after
        // it.
        cocktail.Turned(1.78, 2.6, Wood, false, (0, .1), (.75, .06), (.8, .24), (.86, .24));
        yield return cocktail.Sketch(1.78, 2.6, .88, $"""
            <path d="M-7-20L-5 0H5L7-20Z" fill="{Coral}"/>
              <path d="M-7-20L-6.200-12H6.200L7-20Z" fill="{Honey}"/>
              <path d="M2-18L9-32" stroke="{Lagoon}" stroke-width="2.6" stroke-linecap="round"/>
              <circle cx="-7" cy="-20" r="5" fill="{Leaf}"/>
            """, 12, 33);
    }

    private static Piece Parasol()
    {
        var p = new Piece("parasol", 1, 1)
            .Shadow(0, 0, 1, 1, .5)
            .Turned(.5, .5, Stone, false, (0, .35), (.16, .3))
            .Post(.5, .5, .1, 3.6, .05, Wood);
        // The canopy reaches far beyond the one-unit floor, so the frame is grown by hand around
        // the point at height 3.2 where it is sketched.
        var (x, y) = p.At(.5, .5, 3.2);
        p.Grow(x - 92, y - 62);
        p.Grow(x + 92, y + 20);
        string sectors = "";
        // The near edge of an ellipse 90 wide and 22 high to each side, as 8100 is 90 squared.
        // Y(0) is 22, Y(64) about 15.5 and Y(90) 0. Max keeps the root from a negative number
        // beyond 90.
        static double Y(double v) => Math.Sqrt(Math.Max(0, 1 - v * v / 8100)) * 22;
        // Panel edges from left to right. The widths 26, 40, 48, 40, 26 narrow to the sides, as on
        // a round canopy.
        double[] rim = [-90, -64, -24, 24, 64, 90];
        for (int i = 0; i < 5; i++)
        {
            double a = rim[i], b = rim[i + 1];
            // Each panel starts at the tip, 0, -58, runs down to a, along the hem to b and back.
            // The 9 added to the hem's control point makes it sag 4.5 below the straight line
            // between the ends. Plum rises from 0 to .12, which shades the canopy towards the
            // right.
            sectors += $"""
                <path d="M0-58Q{Piece.N(a * .75)}-46 {Piece.N(a)} {Piece.N(Y(a))}
                      Q{Piece.N((a + b) / 2)} {Piece.N((Y(a) + Y(b)) / 2 + 9)} {Piece.N(b)} {Piece.N(Y(b))}
                      Q{Piece.N(b * .75)}-46 0-58Z" fill="{(i % 2 == 0 ? Coral : Cream).Mix(Plum, i * .03)}"/>
                """;
        }
        // The dark ellipse lies beneath the panels as the canopy's underside.
        return p.Sketch(.5, .5, 3.2, $"""
            <ellipse cy="3" rx="88" ry="20" fill="{Deep(Coral)}"/>
              {sectors}
              <circle cy="-60" r="5" fill="{Honey}"/>
              <path d="M-60-14Q-48-40-18-50" fill="none" stroke="{Milk}" stroke-width="4" stroke-linecap="round" opacity=".5"/>
            """);
    }

    /// <summary>On its way shut: narrower and longer.</summary>
    private static Piece Folded(string part, double wide, double high)
    {
        // The foot and pole repeat those of Parasol, so that the canopy can change over an
        // unchanged stand.
        var p = new Piece("parasol-" + part, 1, 1)
            .Shadow(.1, .1, .9, .9, .4)
            .Turned(.5, .5, Stone, false, (0, .35), (.16, .3))
            .Post(.5, .5, .1, 3.6, .05, Wood);
        string folds = "";
        for (int i = 0; i < 5; i++)
        {
            // Five strips of .4 * wide span -wide to wide. The height counts from the tip at -58,
            // and outer strips end higher. With 46 and 66 the middle foot is at 8 and the
            // outermost at 0.64; with 17 and 84 they are at 26 and 23.28.
            double a = wide * (i * .4 - 1), b = a + wide * .4, foot = high - 58 - Math.Abs(i - 2) * wide * .08;
            folds += $"<path d=\"M0-58Q{Piece.N(a * .8)}-40 {Piece.N(a)} {Piece.N(foot)}Q{Piece.N((a + b) / 2)} {Piece.N(foot + 8)} {Piece.N(b)} {Piece.N(foot)}Q{Piece.N(b * .8)}-40 0-58Z\" fill=\"{(i % 2 == 0 ? Coral : Cream).Mix(Plum, i * .03)}\"/>";
        }

        // The reach given is wide + 4 sideways and 66 up, enough for the knob, whose top is at
        // -65.
        return p.Sketch(.5, .5, 3.2, folds + $"<circle cy=\"-60\" r=\"5\" fill=\"{Honey}\"/>", wide + 4, 66);
    }

    private static IEnumerable<Piece> Barbecue()
    {
        // The open lid stands at the back and is therefore drawn before the body, whose box then
        // covers its foot.
        var p = new Piece("barbecue", 2, 1)
            .Shadow(.1, .05, 1.9, .95, .3)
            .Legs(1.0, Slate, .25, .05)
            .Box(.2, .12, .34, 1.8, .88, .42, Wood, .05, .03)
            .Box(.12, 0, 1.3, 1.38, .14, 2.0, Coral, .26, .06, 2)
            .OnLeft(.15, f => f.Handle(.5, 1.76, .5, .08, Cream))
            .Box(.1, .08, .95, 1.4, .92, 1.35, Coral, .2, .1, 3)
            .OnLeft(.93, f =>
            {
                f.Knob(.45, 1.14, Honey, .07);
                f.Knob(.75, 1.14, Honey, .07);
                f.Knob(1.05, 1.14, Honey, .07);
            })
            .Basin(.2, .16, 1.3, .84, 1.35, .14, Ink, .14, Plum.Mix(Coral, .3));
        p.Box(1.42, .12, 1.2, 1.98, .88, 1.3, Wood, .06, .03);
        p.Turned(1.7, .5, Milk.Mix(Sky, .2), true, (1.3, .12), (1.36, .2));
        p.OnTop(1.36, f =>
        {
            // Bars at .3, .46, .62, .78, .94 and 1.10. The lit piece repeats this loop and must
            // keep the same spacing.
            for (double u = .3; u < 1.25; u += .16)
                f.Rect(u, .18, .03, .64, Stone);
        });
        yield return p;
        // The glow would hide the bars if laid over them, so they are drawn again at 1.37, between
        // the glow at 1.34 and the food at 1.38.
        var on = p.Part("on")
            .OnTop(1.34, f =>
            {
                f.Rect(.24, .2, 1.02, .6, Apricot, .12);
                f.Rect(.34, .3, .82, .4, Honey, .1);
            })
            .OnTop(1.37, f =>
            {
                for (double u = .3; u < 1.25; u += .16)
                    f.Rect(u, .18, .03, .64, Stone);
            });
        on.Box(.35, .3, 1.38, .55, .72, 1.46, Bark.Mix(Coral, .4), .09, .04, 2);
        on.Box(.65, .3, 1.38, .85, .72, 1.46, Bark.Mix(Coral, .4), .09, .04, 2);
        on.Ball(1.08, .5, 1.42, .09, Leaf);
        yield return on.Steam(.75, .5, 1.5);
    }

    private static IEnumerable<Piece> FlowerBed()
    {
        (string Name, Col C)[] flowers = [("coral", Coral), ("honey", Honey), ("berry", Berry), ("lilac", Lilac)];
        // Shared by the planted and the empty bed, so a flower bed looks the same before and after
        // planting.
        Piece Bed(string name) =>
            new Piece(name, 3, 1)
                .Shadow(0, 0, 3, 1)
                .Box(0, 0, 0, 3, 1, .45, Wood, .08, .05)
                .Basin(.1, .1, 2.9, .9, .45, .12, Bark, .06, Bark.Mix(Plum, .25));

        var p = Bed("flower-bed");
        int i = 0;
        // Arguments are evaluated from left to right, so i % 2 sees the old i before i++ moves on.
        // Even flowers stand at y .35, odd ones at .65. The 4 is the number of colours, and the
        // fifth flower is Coral again.
        foreach (double x in new[] { .35, .85, 1.35, 1.85, 2.35, 2.75 })
            Hall.Flower(p, x, i % 2 == 0 ? .35 : .65, .36, flowers[i++ % 4].C);
        yield return p;

        // for flowers that grow one by one while they are watered
        yield return Bed("flower-bed-empty");
        foreach (var (name, c) in flowers)
        {
            var flower = new Piece("flower-" + name, 1, 1);
            // Single flowers start at height 0, while those in the full bed start at .36, near the
            // soil.
            Hall.Flower(flower, .5, .5, 0, c);
            yield return flower;
        }
    }

    private static Piece BerryBush()
    {
        var p = new Piece("berry-bush", 2, 1).Shadow(.1, .1, 1.9, .9, .4);
        // The two side clumps come first, then the high middle one, then the near one at y = .75.
        // The berries follow last, or the leaves would cover them.
        p.Leaves(1.5, .4, .45, .46, Pine.Mix(Leaf, .5));
        p.Leaves(.45, .5, .45, .48, Pine.Mix(Leaf, .6));
        p.Leaves(1, .4, .85, .5, Leaf.Mix(Pine, .15));
        p.Leaves(1, .75, .5, .46, Leaf.Mix(Honey, .08));
        foreach (var (x, y, z) in new[]
        {
            (.4, .9, .5), (.75, 1.0, .75), (1.1, 1.0, .55), (1.45, .85, .6), (.8, .8, 1.15), (1.2, .8, 1.1), (.3, .8, .75),
            (1.7, .6, .75), (1.0, 1.05, .3),
        })
            p.Ball(x, y, z, .085, Berry);
        return p;
    }

    private static IEnumerable<Piece> Trees()
    {
        yield return Garden.Tree("apple-tree", Leaf, Coral);
        var old = Garden.Tree("old-tree", Leaf.Mix(Wood, .5), Apricot);
        // The dark oval is added to the old tree only, before the stump is taken from it as a
        // separate part.
        yield return old.Sketch(1.12, 1.2, 1.0, $"""<ellipse rx="5" ry="7" fill="{Deep(Deep(Bark))}"/>""");
        yield return old.Part("stump")
            .Shadow(.5, .5, 1.5, 1.5, .5)
            .Turned(1, 1, Bark, false, (0, .32), (.2, .25), (.5, .24))
            .OnTop(.5, f =>
            {
                // Discs of .17, .1 and .05 are painted from large to small, so they read as rings
                // on the cut at height .5.
                f.Disc(1, 1, .17, Sand);
                f.Disc(1, 1, .1, Wood);
                f.Disc(1, 1, .05, Sand);
            });
    }

    private static Piece Bench()
    {
        // The back slats must cover their posts and the seat slats the legs, which is why the
        // right leg waits until the back is done.
        var p = new Piece("garden-bench", 3, 1)
            .Shadow(0, 0, 3, 1)
            .Box(.2, .1, 0, .36, .9, .8, Slate, .05, .03)
            .Box(.2, .02, .8, .36, .06, 1.9, Slate, .02, .02)
            .Box(2.64, .02, .8, 2.8, .06, 1.9, Slate, .02, .02);
        // Back slats are .22 high at steps of .3, leaving gaps of .08; the seat slats below are
        // .24 deep at steps of .28, leaving .04.
        for (int i = 0; i < 3; i++)
            p.Box(0, .05, 1.1 + i * .3, 3, .15, 1.32 + i * .3, Wood, .04, .03);
        p.Box(2.64, .1, 0, 2.8, .9, .8, Slate, .05, .03);
        for (int i = 0; i < 3; i++)
            p.Box(0, .16 + i * .28, .78, 3, .4 + i * .28, .9, Wood, .05, .03);
        return p;
    }

    private static IEnumerable<Piece> GardenLamp()
    {
        // Draws glass, cap and knob. Each pair is a height and a radius, so the glass widens from
        // .16 at 2.3 to .24 at 2.7, where the cap begins.
        Piece Lantern(Piece on, Col glass)
        {
            on.Turned(.5, .5, glass, false, (2.3, .16), (2.7, .24));
            on.Turned(.5, .5, Slate, false, (2.7, .3), (2.8, .24), (2.98, .05));
            return on.Ball(.5, .5, 3.02, .05, Honey);
        }

        var p = new Piece("garden-lamp", 1, 1)
            .Shadow(.25, .25, .75, .75, .25)
            .Turned(.5, .5, Slate, false, (0, .22), (.2, .14), (.3, .06))
            .Post(.5, .5, .25, 2.2, .05, Slate)
            .Turned(.5, .5, Slate, false, (2.15, .1), (2.3, .18));
        yield return Lantern(p, Cream.Mix(Sky, .3));
        // Glow is applied before the lantern is drawn, so the glass lies over the light. Only the
        // glass colour differs from the unlit head.
        yield return Lantern(Hall.Glow(p.Part("on"), .5, .5, 2.5, 78), "#ffe98f");
    }

    /// <summary>
    /// Two crossed bars at .75 mark the directions. The bird is sketched last, at 1.3, and so
    /// covers the pole's upper end.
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
            // Left-face paths count in hundredths with height upwards: the gable runs from the
            // wall's top at 1.25 to a peak at 1.65, just under the ridge at 1.72.
            f.Path("M20 125L50 165L80 125Z", Honey);
            f.Disc(.5, 1.05, .13, Deep(Bark));
            f.Handle(.42, .78, .16, .05, Bark);
        });
        // Both slopes share the ridge at x = .5 and reach past the walls, to y = .9. They hide the
        // box's top, and the trim bars then follow their front edges.
        p.Flat(Top(Coral), (.1, .9, 1.18), (.5, .9, 1.72), (.5, .1, 1.72), (.1, .1, 1.18));
        p.Flat(Right(Coral), (.9, .9, 1.18), (.5, .9, 1.72), (.5, .1, 1.72), (.9, .1, 1.18));
        p.Bar((.9, .9, 1.18), (.5, .9, 1.72), .04, Cream);
        return p.Bar((.1, .9, 1.18), (.5, .9, 1.72), .04, Cream);
    }
}
