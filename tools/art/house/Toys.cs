/*
 * Lists the toys of all rooms and draws the small ones: frogs, a bath duck, a traffic light and
 * two planes. Most are short SVG drawings set on a piece with a shadow, where later shapes cover
 * earlier ones. Toys with changing or moving parts yield the whole first and then named parts that
 * share its numbers, such as one lit lamp per colour. All gathers single pieces and sequences into
 * one list, so a new toy appears only once it is named there.
 */
using static Art.Pal;

namespace Art;

/// <summary>Toys of all rooms. Where somebody climbs in, the part "front" is drawn before them.</summary>
public static partial class Toys
{
    /// <summary>
    /// The collection runs the iterators to their end at once, so each call builds the whole set of
    /// pieces anew.
    /// </summary>
    public static IEnumerable<Piece> All() =>
    [
        Frog("hop-frog", Leaf, ""), Frog("hat-frog", Leaf.Mix(Honey, .25), Hat), BathDuck(), .. BigBear(), .. RoomSlide(),
        .. RoomSwing(), .. PedalCar(), RaceCar(), .. FireEngine(), .. TrafficLight(), .. PaperPlane().Liftable(), .. ShelfPlane(),
    ];

    /// <summary>
    /// Drawn in the frog's own coordinates: the brim lies at y -43 to -49, on top of a head that
    /// ends at -43.
    /// </summary>
    private static readonly string Hat = $"""
        <path d="M-17-43H17L13-49H-13Z" fill="{Deep(Berry)}"/>
          <path d="M-11-47V-66Q0-71 11-66V-47Q0-43-11-47Z" fill="{Berry}"/>
          <path d="M-11-53Q0-49 11-53V-47Q0-43-11-47Z" fill="{Honey}"/>
          <path d="M-7-63V-55" stroke="{Milk}" stroke-width="3" stroke-linecap="round" opacity=".5"/>
        """;

    /// <summary>
    /// The hat goes in after the body but before the eyes, so that the eyes bulge over its brim; an
    /// empty string leaves the frog bareheaded. The last two numbers follow the drawing's reach:
    /// feet to 19 + 12 = 31 sideways, eyes up to 42 + 9 = 51, and the hat to about 68.5, hence 52
    /// or 70.
    /// </summary>
    private static Piece Frog(string name, Col c, string hat) => new Piece(name, 1, 1)
        .Shadow(.22, .25, .78, .78, .25)
        .Sketch(.5, .58, 0, $"""
            <ellipse cx="-19" cy="-5" rx="12" ry="7" fill="{Deep(c)}"/>
              <ellipse cx="19" cy="-5" rx="12" ry="7" fill="{Deep(c)}"/>
            <path d="M-24-19Q-24-43 0-43T24-19Q24 1 0 1T-24-19Z" fill="{c}"/>
              <path d="M10-41Q24-34 24-19Q24 1 0 1Q22-8 10-41Z" fill="{Deep(c)}" opacity=".5"/>
            <ellipse cy="-9" rx="14" ry="9" fill="{Cream.Mix(Honey, .15)}"/>{hat}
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
            <path d="M-20-24Q-19-33-12-35" fill="none" stroke="{Glint(c)}" stroke-width="3" stroke-linecap="round"/>
            """, 31, hat == "" ? 52 : 70);

    /// <summary>
    /// Size 38 by 57 leaves a little room around the drawing: the beak reaches 37 to the left and
    /// the head 38 + 17 = 55 upwards. Raise them if the duck grows.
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

    private static IEnumerable<Piece> TrafficLight()
    {
        (string Name, double Z, Col C)[] lamps = [("red", 2.1, Coral), ("amber", 1.72, Honey), ("green", 1.34, Leaf)];
        // The housing spans heights 1.08 to 2.4, and the lamps' heights are chosen to fit it with
        // their glow: red reaches 2.1 + .25 = 2.35 and green 1.34 - .25 = 1.09.
        var p = new Piece("traffic-light", 1, 1)
            .Shadow(.2, .2, .8, .8, .3)
            .Turned(.5, .5, Honey, false, (0, .3), (.12, .26))
            .Post(.5, .5, .1, 1.1, .06, Slate)
            .Box(.26, .36, 1.08, .74, .68, 2.4, Slate, .1, .06);
        // The whole shows all lamps dark, each mixed with Ink. Plane .69 lies .01 in front of the
        // housing.
        yield return p.OnLeft(.69, f =>
        {
            foreach (var (_, z, c) in lamps)
            {
                f.Disc(.5, z, .17, Ink);
                f.Disc(.5, z, .13, c.Mix(Ink, .45));
            }
        });
        // One part per colour, named after it, to be laid over the dark light. Its height comes
        // from the same array, so a lit lamp cannot drift from its dark one.
        foreach (var (name, z, c) in lamps)
            yield return p.Part(name)
                .Stand(.2, .69, .8, .69, 2.5)
                .OnLeft(.69, f =>
                {
                    f.Disc(.5, z, .25, c, .3);
                    // Radius .14 against .13 of the dark lamp, so that no dark edge shows around
                    // the lit one.
                    f.Disc(.5, z, .14, c);
                    f.Disc(.45, z + .05, .05, Milk, .9);
                });
    }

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
        // Stand and plane go onto one piece for the whole; the parts "frame" and "plane" then
        // repeat them singly, so the plane can move without its stand.
        var p = PlaneStand(new Piece("shelf-plane", 1, 1));
        yield return Plane(p);
        yield return PlaneStand(p.Part("frame"));
        yield return Plane(p.Part("plane"));
    }

    /// <summary>
    /// The foot ends at height .1, and the post starts there.
    /// </summary>
    private static Piece PlaneStand(Piece on) => on
        .Shadow(.2, .2, .8, .8, .3)
        .Turned(.5, .5, Wood, false, (0, .28), (.1, .24))
        .Post(.5, .5, .1, .8, .035, Wood);

    /// <summary>
    /// The nose points left. The far wing comes before the fuselage, which hides its root; the near
    /// wing, window and propeller come after it and lie on top.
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
