/*
 * Draws the toys as recipes: chains of calls on a Piece that add solids, flat faces and SVG
 * sketches. A toy in one picture is a method that returns a Piece; one with separate parts is an
 * iterator that hands out the whole first and the parts after it, repeating the same measures so
 * that they line up. The slide and the swing take size and colours as arguments, which RoomSlide
 * and RoomSwing fill in. Among solids y grows towards the lower left and z upwards; in sketches y
 * is SVG's, so heights above the anchor are negative.
 */
using static Art.Pal;

namespace Art;

/// <summary>Toys of all rooms. Where somebody climbs in, the part "front" is drawn before them.</summary>
public static class Toys
{
    /// <summary>
    /// The list is filled at once, so every call builds all toys anew and runs the iterators behind
    /// the two dots to their end. The program looks pieces up by the name given in the recipe, so
    /// names have to stay distinct.
    /// </summary>
    public static IEnumerable<Piece> All() =>
    [
        Frog("hop-frog", Leaf, ""), Frog("hat-frog", Leaf.Mix(Honey, .25), Hat), BathDuck(), .. BigBear(), .. RoomSlide(),
        .. RoomSwing(), .. PedalCar(), RaceCar(), FireEngine(), .. TrafficLight(), PaperPlane(), .. ShelfPlane(),
    ];

    /// <summary>
    /// Shares the frog's coordinates: the brim's lower edge at -43 lies on the top of the head. The
    /// hat is put in last, so the brim also hides the upper half of the eyes, which reach from -33
    /// to -51.
    /// </summary>
    private static readonly string Hat = $"""
        <path d="M-17-43H17L13-49H-13Z" fill="{Deep(Berry)}"/>
          <path d="M-11-47V-66Q0-71 11-66V-47Q0-43-11-47Z" fill="{Berry}"/>
          <path d="M-11-53Q0-49 11-53V-47Q0-43-11-47Z" fill="{Honey}"/>
          <path d="M-7-63V-55" stroke="{Milk}" stroke-width="3" stroke-linecap="round" opacity=".5"/>
        """;

    /// <summary>
    /// The numbers after the sketch follow its reach: the feet go 19 + 12 = 31 to each side, the
    /// eyes end at 42 + 9 = 51, and the hat's curve peaks near 68.5. Hence 52 without a hat and 70
    /// with one; a bigger drawing needs bigger numbers.
    /// </summary>
    private static Piece Frog(string name, Col c, string hat) => new Piece(name, 1, 1)
        .Shadow(.22, .25, .78, .78, .25)
        .Sketch(.5, .58, 0, $"""
            <ellipse cx="-19" cy="-5" rx="12" ry="7" fill="{Deep(c)}"/>
              <ellipse cx="19" cy="-5" rx="12" ry="7" fill="{Deep(c)}"/>
            <path d="M-24-19Q-24-43 0-43T24-19Q24 1 0 1T-24-19Z" fill="{c}"/>
              <path d="M10-41Q24-34 24-19Q24 1 0 1Q22-8 10-41Z" fill="{Deep(c)}" opacity=".5"/>
            <ellipse cy="-9" rx="14" ry="9" fill="{Cream.Mix(Honey, .15)}"/>
              <circle cx="-12" cy="-42" r="9" fill="{c}"/>
              <circle cx="12" cy="-42" r="9" fill="{c}"/>
            <circle cx="-12" cy="-43" r="6" fill="{Milk}"/>
              <circle cx="12" cy="-43" r="6" fill="{Milk}"/>
              <circle cx="-11" cy="-42" r="3.4" fill="{Ink}"/>
              <circle cx="11" cy="-42" r="3.4" fill="{Ink}"/>
              <circle cx="-12" cy="-44" r="1.2" fill="{Milk}"/>
              <circle cx="10" cy="-44" r="1.2" fill="{Milk}"/>
            <path d="M-12-24Q0-14 12-24" fill="none" stroke="{Ink}" stroke-width="2.4" stroke-linecap="round"/>
              <circle cx="-17" cy="-24" r="3.5" fill="{Coral}" opacity=".55"/>
              <circle cx="17" cy="-24" r="3.5" fill="{Coral}" opacity=".55"/>
            <path d="M-20-24Q-19-33-12-35" fill="none" stroke="{Glint(c)}" stroke-width="3" stroke-linecap="round"/>{hat}
            """, 31, hat == "" ? 52 : 70);

    /// <summary>
    /// As with the frog, 38 and 57 enclose the drawing: the beak reaches 37 to the left and the
    /// head ends at 38 + 17 = 55 above the anchor.
    /// </summary>
    private static Piece BathDuck() => new Piece("bath-duck", 1, 1)
        .Shadow(.22, .25, .78, .78, .25)
        .Sketch(.5, .6, 0, $"""
            <path d="M-26-22Q-26 1 0 1T28-26Q17-18 10-24L-22-30Z" fill="{Honey}"/>
              <path d="M4 1Q28 0 28-26Q22-4-10-1Z" fill="{Deep(Honey)}" opacity=".45"/>
              <circle cx="-8" cy="-38" r="17" fill="{Honey}"/>
            <path d="M-23-40L-37-37Q-34-29-21-32Z" fill="{Coral}"/>
              <circle cx="-13" cy="-43" r="3.6" fill="{Ink}"/>
              <circle cx="-14" cy="-44.5" r="1.3" fill="{Milk}"/>
              <circle cx="-8" cy="-34" r="3.5" fill="{Coral}" opacity=".45"/>
            <path d="M-4-16Q8-8 17-18" fill="none" stroke="{Apricot}" stroke-width="4" stroke-linecap="round"/>
              <path d="M-18-50A15 15 0 0 1-6-53" fill="none" stroke="{Milk}" stroke-width="3.5" stroke-linecap="round"
                opacity=".7"/>
            """, 38, 57);

    // A plush bear is matt: it takes its light from one soft gradient, where wooden toys shine.
    private static IEnumerable<Piece> BigBear()
    {
        Col fur = Wood.Mix(Bark, .2), light = Sand.Mix(Cream, .3);
        // The gradient has no units of its own, so SVG measures it against the box of each shape
        // it fills. That gives every limb its own light spot at the upper left, instead of one
        // spread over the whole bear.
        string plush = $"""
            <radialGradient id="plush" cx=".36" cy=".26" r=".85">
              <stop stop-color="{fur.Mix(Honey, .2).Mix(Cream, .3)}"/>
              <stop offset=".5" stop-color="{fur}"/>
              <stop offset="1" stop-color="{fur.Mix(Plum, .3)}"/></radialGradient>
            """;
        // Side is -1 or 1 and mirrors both place and turn. A negative turn spreads the paws, a
        // positive one closes them: with x = 29 and turn = 40 the paw's middle, 17 below the
        // arm's, moves inwards by 17 * sin 40 = 10.9 and ends about 18 from the bear's middle.
        string Arm(int side, int x, int y, int turn) => $"""
            <g transform="translate({side * x} {y}) rotate({side * turn})">
              <ellipse rx="14" ry="27" fill="url(#plush)"/>
              <ellipse cy="17" rx="8" ry="7" fill="{light}" opacity=".8"/></g>
            """;
        // Writes a detail for the left and then for the right. Only what the detail multiplies by
        // side is mirrored: the glints in the eyes subtract 1.5 on both sides, to 17.5 and -20.5,
        // because the light comes from one direction.
        string Pair(Func<int, string> part) => part(-1) + part(1);

        var p = new Piece("big-bear", 2, 2).Shadow(.15, .15, 1.85, 1.85, .8);
        p.Define("plush", plush);
        // SVG paints in the order of the text, so belly, legs, arms, ears, head and face follow
        // each other from back to front. The heart's second scale is negative and turns its path
        // upside down.
        yield return p.Sketch(1.12, 1.12, 0, $"""
            <ellipse cy="-47" rx="43" ry="45" fill="url(#plush)"/>
              <ellipse cy="-42" rx="27" ry="30" fill="{light}"/>
              <path transform="translate(0 -40) scale(.62 -.62)" d="{Forms.Heart}" fill="{Coral}"/>
            {Pair(side => $"<ellipse cx=\"{side * 31}\" cy=\"-11\" rx=\"20\" ry=\"18\" fill=\"url(#plush)\"/><ellipse cx=\"{side * 31}\" cy=\"-10\" rx=\"11\" ry=\"10\" fill=\"{light}\"/>")}
            {Arm(-1, 42, -58, -24)}{Arm(1, 42, -58, -24)}
            {Pair(side => $"<circle cx=\"{side * 31}\" cy=\"-141\" r=\"15\" fill=\"url(#plush)\"/><circle cx=\"{side * 31}\" cy=\"-140\" r=\"8\" fill=\"{light}\"/>")}
            <ellipse cy="-113" rx="43" ry="36" fill="url(#plush)"/>
              <path d="M-7-148Q-4-157 1-149Q6-156 9-147" fill="{fur.Mix(Cream, .15)}"/>
            <ellipse cy="-101" rx="20" ry="15" fill="{light}"/>
              <ellipse cy="-108" rx="7" ry="5" fill="{Ink}"/>
              <circle cx="-2" cy="-109.500" r="1.6" fill="{Milk}"/>
              <path d="M0-103V-99M-8-98Q0-90 8-98" fill="none" stroke="{Ink}" stroke-width="2.6" stroke-linecap="round"/>
            {Pair(side => $"<ellipse cx=\"{side * 19}\" cy=\"-117\" rx=\"4.6\" ry=\"5.6\" fill=\"{Ink}\"/><circle cx=\"{side * 19 - 1.5}\" cy=\"-119.500\" r=\"1.8\" fill=\"{Milk}\"/><circle cx=\"{side * 29}\" cy=\"-105\" r=\"5.5\" fill=\"{Coral}\" opacity=\".4\"/>")}
            <path d="M0-77L-19-86Q-23-77-19-68ZM0-77L19-86Q23-77 19-68Z" fill="{Berry}"/>
              <circle cy="-77" r="5.5" fill="{Honey}"/>
            """);

        // closed around whoever sits on its lap
        var hug = p.Part("front").Stand(.5, .5, 1.5, 1.5, 1);
        // The arms of this part also refer to url(#plush), so the part needs the definition as
        // well as the whole bear.
        hug.Define("plush", plush);
        // Same anchor as the whole bear, so the closed arms land on its body. They sit closer in
        // and turn the other way than the resting ones.
        yield return hug.Sketch(1.12, 1.12, 0, Arm(-1, 29, -52, 40) + Arm(1, 29, -52, 40));
    }

    // Somebody climbs up at the left end and slides along x.
    public static IEnumerable<Piece> SlideAlongX(string name, double w, double d, double top, Col chute, Col frame)
    {
        // The far and near edges of the slide are a and b, and flat is the x where the platform
        // ends and the chute starts. As flat is fixed, w has to exceed 2.35, or the light streak
        // from flat + .45 to w - .9 would run backwards; w = 3 gives 1.45 to 2.1.
        double a = .15, b = d - .15, flat = 1.0, near = b;
        // One side wall at depth y: a dark band below and a light one above it, both bending at
        // the same places as the chute. It returns the piece so that the front part can go on with
        // the handrail.
        Piece Rim(Piece on, double y)
        {
            on.Flat(
                Deep(chute), (flat, y, top + .05), (flat + .35, y, top), (w - .7, y, .42), (w, y, .28), (w, y, .1),
                (w - .75, y, .2), (flat + .2, y, top - .2), (flat, y, top - .2));
            return on.Flat(
                Glint(chute), (flat - .05, y, top + .22), (flat + .4, y, top + .2), (w - .68, y, .62), (w, y, .48), (w, y, .28),
                (w - .7, y, .4), (flat + .35, y, top), (flat - .05, y, top));
        }

        var p = new Piece(name, w, d).Shadow(0, 0, w, d);
        // Far side first, then near. At each depth stand an upright under the platform's end and a
        // leaning ladder post, which runs on .75 above the platform as a handle.
        foreach (double y in new[] { a, b - .12 })
        {
            p.Bar((flat, y, 0), (flat, y, top), .06, frame);
            p.Bar((.1, y, 0), (.1 + flat * .35, y, top + .75), .06, frame);
        }
        // Rungs lean along with the posts. A post has moved .35 * top / (top + .75) when it
        // reaches the platform, which is .245 for a top of 1.75; the .25 here comes close to that,
        // but drifts from the posts when top is very different. That top gives four rungs, at .35,
        // .77, 1.19 and 1.61.
        for (double z = .35; z < top; z += .42)
            p.Bar((.1 + z / top * flat * .25, a, z), (.1 + z / top * flat * .25, b - .12, z), .055, Honey);
        p.Box(.3, a, top - .12, flat + .05, b, top, frame, .06, .04);
        p.Bar((.45, a, top + .75), (flat, a, top + .6), .05, frame);
        p.Bar((flat, a, top + .6), (flat, a, top), .05, frame);
        // The far wall comes before the chute's three surfaces and the near wall after them. Keep
        // this order when adding to the slide: it runs from the back to the front.
        Rim(p, a);
        p.Flat(chute.Mix(Milk, .25), (flat, a, top), (flat + .35, a, top - .05), (flat + .35, b, top - .05), (flat, b, top));
        p.Flat(chute.Mix(Milk, .12), (flat + .35, a, top - .05), (w - .7, a, .38), (w - .7, b, .38), (flat + .35, b, top - .05));
        p.Flat(chute.Mix(Milk, .35), (w - .7, a, .38), (w, a, .26), (w, b, .26), (w - .7, b, .38));
        p.Flat(
            Milk.Mix(chute, .35), (flat + .45, a + .2, top - .14), (w - .9, a + .2, .5), (w - .9, a + .36, .5),
            (flat + .45, a + .36, top - .14));
        Rim(p, near);
        p.Bar((.45, b - .12, top + .75), (flat, b - .12, top + .6), .05, frame);
        yield return p.Bar((flat, b - .12, top + .6), (flat, b - .12, top), .05, frame);
        // Only what lies between the viewer and the rider is repeated here: the near wall and the
        // near handrail. Their numbers have to match the calls above, or the rail would jump where
        // the part covers the whole.
        yield return Rim(p.Part("front"), near)
            .Bar((.45, b - .12, top + .75), (flat, b - .12, top + .6), .05, frame)
            .Bar((flat, b - .12, top + .6), (flat, b - .12, top), .05, frame);
    }

    private static IEnumerable<Piece> RoomSlide() => SlideAlongX("room-slide", 3, 2, 1.75, Honey, Lagoon);

    /// <summary>The whole at rest; frame, the seat that swings round the bar's middle, and the near legs.</summary>
    public static IEnumerable<Piece> SwingAlongX(string name, double w, double d, double top, Col frame, Col seat)
    {
        // An A-shaped pair of legs across the depth, meeting under the bar at d / 2, with a brace
        // at 45 hundredths of the height.
        Piece Legs(Piece on, double x)
        {
            on.Bar((x, .1, 0), (x, d / 2, top), .07, frame);
            on.Bar((x, d - .1, 0), (x, d / 2, top), .07, frame);
            return on.Bar((x, d * .3, top * .45), (x, d * .7, top * .45), .045, frame);
        }

        // Shadow, far legs and bar come first, then the near legs and the balls that cap both
        // joints. The shadow belongs here and not in Legs, so the front part, which calls Legs
        // alone, doesn't darken the floor twice.
        Piece Frame(Piece on)
        {
            Legs(on.Shadow(.05, .1, w - .05, d - .1), .15).Bar((.15, d / 2, top), (w - .15, d / 2, top), .085, Honey);
            return Legs(on, w - .15).Ball(.15, d / 2, top, .12, Coral).Ball(w - .15, d / 2, top, .12, Coral);
        }

        // The seat keeps its size whatever w is: it reaches s + .08 = .5 to each side of the
        // middle. With w = 2 it spans .5 to 1.5, between the legs at .15 and 1.85; a much narrower
        // frame would cut into it.
        double m = w / 2, s = .42;
        Piece Seat(Piece on) => on
            .Bar((m - s, d / 2, top), (m - s, d / 2, .95), .025, Sand)
            .Box(m - s - .08, d / 2 - .3, .8, m + s + .08, d / 2 + .3, .95, seat, .1, .05)
            .Bar((m + s, d / 2, top), (m + s, d / 2, .95), .025, Sand);

        var p = new Piece(name, w, d);
        // The whole holds frame and seat in one picture. For movement they come apart again, and
        // the near legs are given once more as front, so that the seat can pass between the two
        // pairs of legs.
        yield return Seat(Frame(p));
        yield return Frame(p.Part("frame"));
        yield return Seat(p.Part("seat"));
        yield return Legs(p.Part("front"), w - .15);
    }

    private static IEnumerable<Piece> RoomSwing() => SwingAlongX("room-swing", 2, 2, 2.9, Lilac, Coral);

    /// <summary>
    /// The disc's middle lies at height r, so a wheel of any size touches the floor at z = 0. Tyre
    /// and hub are shares of r: .3 gives rings of .3, .186 and .084.
    /// </summary>
    private static void Wheels(Piece p, double x, double near, double far, double r)
    {
        foreach (double y in new[] { far, near })
            p.OnRight(x, f =>
            {
                f.Disc(y, r, r, Ink);
                f.Disc(y, r, r * .62, Stone.Mix(Milk, .3));
                f.Disc(y, r, r * .28, Honey);
            });
    }

    // The nose points to the lower left, the driver looks out of the opening.
    private static IEnumerable<Piece> PedalCar()
    {
        var p = new Piece("pedal-car", 2, 2).Shadow(.15, 0, 1.85, 2, .3);
        // Stands for the front wheel on the side turned away: it begins at x = .12 while the body
        // begins at .3, so just a strip of it shows.
        p.Box(.12, 1.3, 0, .34, 1.75, .5, Ink, .1, .05);
        p.Box(.3, .05, .22, 1.7, 1.92, .85, Coral, .3, .12, 3);
        p.Box(.34, .05, .8, 1.66, .4, 1.35, Coral, .2, .12, 3);
        // The opening for the driver. FrontPart below repeats the same four edges and the rim's
        // height of .85, so a change here has to be made there too.
        p.Basin(.46, .42, 1.54, 1.15, .85, .3, Coral, .2, Bark);
        p.Box(.4, 1.15, .8, 1.6, 1.9, 1.02, Coral.Mix(Milk, .08), .3, .12, 3);
        p.Flat(Sky.Mix(Milk, .3), (.5, 1.2, .98), (1.5, 1.2, .98), (1.42, 1.12, 1.35), (.58, 1.12, 1.35));
        p.Bar((.58, 1.12, 1.36), (1.42, 1.12, 1.36), .03, Honey);
        p.OnTop(1.02, f => f.Rect(.88, 1.25, .24, .6, Cream, .08));
        // The body's front ends at y = 1.92; the drawing lies .01 before it so that it doesn't
        // fall into the same plane. Lamps and plate are placed evenly about x = 1, the middle of
        // the car.
        p.OnLeft(1.93, f =>
        {
            f.Disc(.55, .62, .13, Honey);
            f.Disc(1.45, .62, .13, Honey);
            f.Disc(.53, .65, .05, Milk);
            f.Disc(1.43, .65, .05, Milk);
            f.Rect(.78, .5, .44, .2, Cream, .06);
            f.Rect(.84, .54, .05, .12, Slate);
            f.Rect(.98, .54, .05, .12, Slate);
            f.Rect(1.12, .54, .05, .12, Slate);
            f.Rect(.32, .26, 1.36, .12, Honey, .05);
        });
        Wheels(p, 1.72, 1.5, .5, .3);
        yield return p;
        yield return p.FrontPart("pedal-car-front", .46, .42, 1.54, 1.15, .85, .2);
    }

    private static void Tyre(Piece p, double x, double y, double r)
    {
        // A darker disc .1 further in gives the tyre its thickness, which Wheels leaves out.
        p.OnRight(x - .1, f => f.Disc(y, r, r, Deep(Ink)));
        p.OnRight(x, f =>
        {
            f.Disc(y, r, r, Ink);
            f.Disc(y, r, r * .58, Stone.Mix(Milk, .4));
            f.Disc(y, r, r * .26, Honey);
        });
    }

    // Both toy cars drive to the lower left.
    private static Piece RaceCar()
    {
        Col c = Coral;
        var p = new Piece("race-car", 1, 1).Shadow(.08, .02, .9, 1, .2);
        // Tyres on the far side come before the body and those on the near side after it. The near
        // rear one spans x = .78 to .88, just clear of the body's side at .76.
        Tyre(p, .24, .22, .15);
        Tyre(p, .24, .8, .13);
        p.Box(.3, .56, .1, .68, 1.02, .28, c, .14, .08, 3);
        p.Box(.22, .06, .1, .76, .66, .4, c, .12, .09, 3);
        // The stripe runs from y = .1 to .6, right across the place of the cockpit at .3 to .56,
        // so the basin has to follow it.
        p.OnTop(.4, f => f.Rect(.43, .1, .12, .5, Cream, .03));
        p.OnTop(.285, f => f.Rect(.44, .7, .1, .26, Cream, .03));
        p.Basin(.32, .3, .66, .56, .4, .12, c, .1, Bark);
        p.Ball(.49, .4, .5, .13, Honey);
        p.Sketch(.49, .44, .5, $"""<path d="M-8 1Q-2 6 7 3L6-2Q-1 1-8-3Z" fill="{Ink}"/>""");
        p.Box(.14, .02, .56, .84, .16, .62, Lagoon, .04, .02);
        p.Box(.26, .06, .36, .3, .12, .57, Slate, .01, .01);
        p.Box(.7, .06, .36, .74, .12, .57, Slate, .01, .01);
        p.OnRight(.77, f =>
        {
            f.Disc(.42, .25, .1, Cream);
            f.Shape(.42, .25, Forms.Star, Lagoon, .28);
        });
        Tyre(p, .88, .22, .15);
        Tyre(p, .86, .8, .13);
        return p;
    }

    private static Piece FireEngine()
    {
        Col c = Berry.Mix(Coral, .6);
        var p = new Piece("fire-engine", 1, 1)
            .Shadow(.08, 0, .92, 1.02, .2)
            .Box(.2, 0, .12, .82, .64, .56, c, .05, .04)
            .Box(.2, .62, .12, .82, 1.04, .7, c, .1, .07, 3);
        p.OnLeft(1.05, f =>
        {
            f.Rect(.27, .42, .48, .2, Sky.Mix(Milk, .45), .05);
            f.Disc(.3, .25, .05, Honey);
            f.Disc(.72, .25, .05, Honey);
            f.Rect(.4, .21, .22, .07, Cream, .02);
        });
        p.OnRight(.83, f =>
        {
            f.Rect(.72, .42, .24, .19, Sky.Mix(Milk, .35), .04);
            f.Rect(.02, .3, .98, .06, Cream, .02);
            f.Rect(.06, .39, .22, .13, Stone.Mix(Milk, .3), .02);
            f.Rect(.32, .39, .22, .13, Stone.Mix(Milk, .3), .02);
        });
        // The rails rise by .22 over a length of .88. Over the cab's rear edge at y = .62 they are
        // at about .77, clear of its roof at .7.
        foreach (double x in new[] { .4, .62 })
            p.Bar((x, .02, .62), (x, .9, .84), .022, Milk.Mix(Sand, .15));
        // Steps along the same line as the rails, with t as the share of the way: t = .48 puts a
        // rung at y = .44 and z = .73. Five rungs result, from .08 to .88; changed rails need the
        // same .88 and .22 here.
        for (double t = .08; t < 1; t += .2)
            p.Bar((.4, .02 + t * .88, .62 + t * .22), (.62, .02 + t * .88, .62 + t * .22), .016, Honey);
        p.Turned(.51, .95, Sky.Mix(Lagoon, .3), false, (.69, .07), (.78, .05));
        Tyre(p, .86, .2, .14);
        Tyre(p, .86, .8, .14);
        return p;
    }

    /// <summary>
    /// The whole shows all three lamps dimmed, and each lamp has a lit part under its own name. The
    /// heights are .38 apart, which leaves room between the dark rings of radius .17.
    /// </summary>
    private static IEnumerable<Piece> TrafficLight()
    {
        (string Name, double Z, Col C)[] lamps = [("red", 2.1, Coral), ("amber", 1.72, Honey), ("green", 1.34, Leaf)];
        var p = new Piece("traffic-light", 1, 1)
            .Shadow(.2, .2, .8, .8, .3)
            .Turned(.5, .5, Honey, false, (0, .3), (.12, .26))
            .Post(.5, .5, .1, 1.1, .06, Slate)
            .Box(.26, .36, 1.08, .74, .68, 2.4, Slate, .1, .06);
        yield return p.OnLeft(.69, f =>
        {
            foreach (var (_, z, c) in lamps)
            {
                f.Disc(.5, z, .17, Ink);
                f.Disc(.5, z, .13, c.Mix(Ink, .45));
            }
        });
        // The lit disc of .14 covers the dimmed one of .13 completely, at the same height and on
        // the same plane of y = .69. The wide disc behind it is the glow.
        foreach (var (name, z, c) in lamps)
            yield return p.Part(name)
                .Stand(.2, .69, .8, .69, 2.5)
                .OnLeft(.69, f =>
                {
                    f.Disc(.5, z, .25, c, .3);
                    f.Disc(.5, z, .14, c);
                    f.Disc(.45, z + .05, .05, Milk, .9);
                });
    }

    /// <summary>
    /// Its anchor is .2 above the floor while the shadow stays on it, which makes the plane float.
    /// </summary>
    private static Piece PaperPlane() =>
        new Piece("paper-plane", 1, 1)
            .Shadow(.25, .25, .75, .75, .2)
            .Sketch(.5, .5, .2, $"""
                <path d="M-38 4L36-26L4 10Z" fill="{Milk}"/>
                  <path d="M36-26L4 10L-6 22L-12 7Z" fill="{Stone.Mix(Sky, .3)}"/>
                  <path d="M36-26L20 22L2 9Z" fill="{Milk.Mix(Sky, .3)}"/>
                  <path d="M-14 5L8-4" stroke="{Coral}" stroke-width="3" stroke-linecap="round"/>
                """, 40, 30);

    private static IEnumerable<Piece> ShelfPlane()
    {
        // Called for the whole and for the frame, so foot, post and shadow agree in both.
        Piece Stand(Piece on) => on.Shadow(.2, .2, .8, .8, .3).Turned(.5, .5, Wood, false, (0, .28), (.1, .24)).Post(.5, .5, .1, .8, .035, Wood);

        var p = Stand(new Piece("shelf-plane", 1, 1));
        yield return Plane(p);
        yield return Stand(p.Part("frame"));
        // Has no shadow of its own, as the frame already brings one; it uses the same anchor as in
        // the whole.
        yield return Plane(p.Part("plane"));
    }

    /// <summary>
    /// Far wing, body and near wing follow in that order, so the body hides the root of the one and
    /// lies under the other.
    /// </summary>
    private static Piece Plane(Piece on) => on
        .Sketch(.5, .5, 1.0, $"""
            <path d="M-6-6L14-30L26-28L10-2Z" fill="{Deep(Honey)}"/>
              <path d="M-34 0Q-30-14-10-13L28-20Q38-16 32-6L-8 10Q-30 14-34 0Z" fill="{Coral}"/>
              <path d="M-34 0Q-30 14-8 10L32-6Q34-10 34-13L-8 3Q-26 8-34 0Z" fill="{Deep(Coral)}" opacity=".55"/>
            <path d="M24-16L32-38L41-36L36-13Z" fill="{Honey}"/>
              <path d="M-10 2L8 30L22 26L12-3Z" fill="{Honey}"/>
              <path d="M-14-10Q-8-20 2-14L0-9Z" fill="{Sky.Mix(Milk, .3)}"/>
              <ellipse cx="-36" cy="2" rx="3.5" ry="16" fill="{Cream}" opacity=".85"/>
              <circle cx="-36" cy="1" r="4" fill="{Lagoon}"/>
            """, 42, 42);
}
