/*
 * Builds the washing machine, the computer desk and the cabinet that the game consoles share. The
 * washing machine yields its resting piece and then a part for each state: DrumDoor paints the
 * closed window around whatever its callback draws, while Drum paints the bare opening for both
 * states with the door open. The desk yields itself and then its lit screen. GameConsole gets its
 * screen picture as a callback. Layers on a front lie about .01 apart, so their planes have to
 * keep their order.
 */
using static Art.Pal;

namespace Art;

/// <summary>What hums and beeps in the hobby room.</summary>
public static partial class Hobby
{
    private static IEnumerable<Piece> WashingMachine()
    {
        Col c = Milk.Mix(Sky, .25);
        var p = new Piece("washing-machine", 2, 2)
            .Shadow(.05, 0, 1.95, 1.8)
            .Box(.12, .1, 0, 1.88, 1.6, .16, Slate, .04)
            .Box(.04, .02, .12, 1.96, 1.72, 2.1, c, .14, .07, 2);
        // The body ends at y 1.72, the resting front is painted at 1.73 and the parts at 1.74. A
        // part on a lower plane than the front would end up behind it.
        p.OnLeft(1.73, f =>
        {
            f.Rect(.14, 1.72, 1.72, .28, Sky.Mix(Milk, .4), .06);
            f.Knob(.36, 1.86, Coral, .1);
            // The lamp part puts a disc of radius .075 at this same point, .64, 1.86, just enough
            // to cover this knob of .07. Move both together.
            f.Knob(.64, 1.86, Honey, .07);
            f.Rect(1.1, 1.78, .62, .16, Ink, .04);
            f.Rect(1.16, 1.82, .3, .07, Leaf, .03);
            // At rest the window shows a plain dim disc. The running machine passes TurningClothes
            // instead, so both get the same ring, glare and handle.
            DrumDoor(f, g => g.Disc(1, .96, .42, Sky.Mix(Slate, .3)), c);
        });
        p.Box(.4, .4, 2.1, 1.3, 1.1, 2.3, Lagoon.Mix(Milk, .3), .12, .05);
        p.Box(.5, .46, 2.28, 1.2, 1.04, 2.42, Coral.Mix(Milk, .2), .2, .1, 3);
        yield return p;

        yield return Washing(p.Part("on"), c);
        // Drum paints the opening first and DoorAjar sets the door before it. Its matrix turns one
        // unit sideways into 20 across and 31 down, and one unit up into 58 up, so the circle of
        // .58 becomes a slanted oval reaching about 12 to each side and 38 up and down, within the
        // 14 and 40 given to Sketch.
        yield return DoorAjar(Drum(p.Part("half"), c));
        yield return OpenDrum(p.Part("open"), c);

        // White, so that it takes any colour.
        yield return p.Part("lamp").Stand(0, 1.74, 2, 1.74, 2.1).OnLeft(1.74, f => f.Disc(.64, 1.86, .075, "#ffffff"));
        yield return Bathroom.Broken(p.Part("broken"), 1.76, 1.05);
    }

    /// <summary>
    /// Paints the closed door again with clothes behind it, then adds foam at y 1.9, well in front
    /// of the door plane 1.74, so that the bubbles float before the machine.
    /// </summary>
    private static Piece Washing(Piece on, Col c)
    {
        Col foam = Milk.Mix(Sky, .15);
        on.Stand(0, 1.74, 2, 1.74, 2.1);
        on.OnLeft(1.74, f => DrumDoor(f, TurningClothes, c));
        on.Ball(.5, 1.9, 1.9, .1, foam);
        on.Ball(.3, 1.9, 2.2, .07, foam);
        return on.Ball(1.6, 1.9, 2.3, .09, foam);
    }

    /// <summary>
    /// Drawn around the window's centre at 1, .96. The water has radius .42 and DrumDoor's dark
    /// pane .45, which leaves a rim of .03; anything wider would spill over the frame.
    /// </summary>
    private static void TurningClothes(Face f)
    {
        f.Disc(1, .96, .42, Sky);
        f.Path("M62 90Q84 112 104 96T140 100Q138 58 100 54T62 90Z", Lagoon);
        f.Path("M80 84Q94 66 112 78T118 100Q98 108 80 84Z", Coral);
        f.Path("M74 108Q92 122 116 112L110 128Q88 132 74 108Z", Honey);
        f.Disc(.86, 1.18, .05, Milk);
        f.Disc(1.2, 1.14, .07, Milk);
        f.Disc(1.1, 1.26, .04, Milk);
    }

    /// <summary>
    /// The rings shrink from .6 over .52 to .44 around the same centre as DrumDoor, so the hole
    /// appears exactly where the closed door was, and the laundry comes last, over the dark.
    /// </summary>
    private static Piece Drum(Piece open, Col c) =>
        open.OnLeft(1.74, f =>
        {
            f.Disc(1, .96, .6, Deep(c));
            f.Disc(1, .96, .52, Stone);
            f.Disc(1, .96, .44, Ink.Mix(Slate, .4));
            f.Path("M66 78Q84 100 100 88T136 80Q126 56 100 52T66 78Z", Coral);
            f.Path("M74 66Q92 84 110 72L104 54Q86 52 74 66Z", Honey);
        });

    private static Piece OpenDrum(Piece open, Col c) =>
        Drum(open, c).OnRight(.42, f =>
        {
            // On this side plane the first number runs along y. The centre 2.3 less the radius .56
            // gives 1.74, so the door's edge touches the front of the machine. The plane x = .42
            // lies by the drum's left rim (1 - .6 = .4), across from the handle.
            f.Disc(2.3, .96, .56, Stone.Mix(Milk, .5));
            f.Disc(2.3, .96, .44, Sky.Mix(Milk, .3));
            f.Disc(2.2, 1.1, .1, Milk, .8);
        });

    /// <summary>A third of the way, where one doesn't see it edge-on yet.</summary>
    private static Piece DoorAjar(Piece open) => open.Sketch(.91, 2.02, .96, $"""
        <g transform="matrix(20 31 0 -58 0 0)">
          <circle r=".58" fill="{Stone.Mix(Slate, .2)}"/>
          <circle cx="-.06" r=".54" fill="{Stone.Mix(Milk, .5)}"/>
          <circle cx="-.04" r=".42" fill="{Sky.Mix(Milk, .3)}"/>
          <circle cx="-.14" cy=".16" r=".1" fill="{Milk}" opacity=".8"/></g>
        """, 14, 40);

    /// <summary>The round window of the washing machine.</summary>
    private static void DrumDoor(Face f, Action<Face> inside, Col c)
    {
        // Largest disc first: each smaller one leaves a ring of the one before it showing. In the
        // other order the big disc would hide the rest.
        f.Disc(1, .96, .6, Deep(c));
        f.Disc(.98, .98, .58, Stone.Mix(Milk, .4));
        f.Disc(1, .96, .45, Slate);
        // The callback runs after the pane and before glare and handle, so its drawing seems to
        // lie behind glass. It should stay within the pane's radius of .45.
        inside(f);
        f.Path("M72 96A30 30 0 0 1 100 126L96 134A40 40 0 0 1 62 98Z", Milk, "opacity=\".6\"");
        f.Handle(1.48, .86, .1, .26, Lagoon);
    }

    private static IEnumerable<Piece> ComputerDesk()
    {
        var p = new Piece("computer-desk", 3, 2)
            .Shadow(0, 0, 3, 1.6)
            .Box(.06, .06, 0, 1.0, 1.5, 1.45, Wood, .06, .04)
            .Box(2.0, .06, 0, 2.94, 1.5, 1.45, Wood, .06, .04);
        p.OnLeft(1.51, DeskDrawers);
        // The top starts at 1.42, a little below the cabinets' upper edge at 1.45, so they join
        // without a gap. Everything standing on the desk counts from its surface at 1.58.
        p.Box(0, 0, 1.42, 3, 1.6, 1.58, Wood, .12, .05);
        p.Box(1.2, .35, 1.58, 1.8, .7, 1.66, Slate, .1, .03);
        p.Box(.85, .4, 1.74, 2.15, .56, 2.75, Slate.Mix(Milk, .2), .08, .04);
        p.OnLeft(.57, f =>
        {
            // PaintedPicture fills the same rectangle one plane further forward, .58 against .57,
            // so the "on" part covers both the dark glass and its glare. Resize the two together.
            f.Rect(.95, 1.85, 1.1, .8, Ink, .05);
            f.Path("M100 190L138 262H156L118 190Z", Sky, "opacity=\".3\"");
        });
        p.OnTop(1.59, KeyboardAndMouse);
        PencilCup(p, 2.6, .5);
        yield return DeskLamp(p);
        yield return p.Part("on").Stand(0, .58, 3, .58, 2.75).OnLeft(.58, PaintedPicture);
    }

    private static void DeskDrawers(Face f)
    {
        for (int i = 0; i < 3; i++)
        {
            // The drawers start at .12, .55 and .98 and are .36 high. That leaves .07 between
            // them, and the top one ends at 1.34, level with the door on the right (.12 + 1.22).
            f.Panel(.14, .12 + i * .43, .78, .36, i == 1 ? Honey : Cream, .05);
            f.Knob(.53, .3 + i * .43, Coral, .05);
        }

        f.Panel(2.08, .12, .78, 1.22, Honey, .06);
        f.Knob(2.22, .75, Coral, .06);
    }

    private static void KeyboardAndMouse(Face f)
    {
        f.Rect(.95, .95, 1.05, .38, Milk, .06);
        // On the desk top the second number is the depth: three rows at 1.0, 1.1 and 1.2, each .06
        // deep, stay inside the keyboard, which ends at 1.33.
        for (int i = 0; i < 3; i++)
            f.Rect(1.0, 1.0 + i * .1, .95, .06, Stone, .02);
        f.Rect(2.15, 1.02, .2, .26, Coral, .1);
    }

    /// <summary>
    /// The x and y move the cup, but its foot is fixed at 1.58, the desk's surface. Each pair is a
    /// height and a radius, so the cup widens from .12 to .14.
    /// </summary>
    private static void PencilCup(Piece p, double x, double y) =>
        p.Turned(x, y, Coral, true, (1.58, .12), (1.85, .14)).Sketch(x, y, 1.84, $"""
            <path d="M-4 0L-9-20M0 0V-24M4 0L9-19" stroke="{Honey}" stroke-width="3.5" stroke-linecap="round"/>
              <path d="M-8-17L-9-20M8-16L9-19" stroke="{Lagoon}" stroke-width="3.5" stroke-linecap="round"/>
            """, 12, 26);

    /// <summary>
    /// Foot, arm, shade, in that order. The arm starts on the foot at 1.64 and ends at 2.3, inside
    /// the height of the shade (2.15 to 2.45), which is drawn later and hides the joint.
    /// </summary>
    private static Piece DeskLamp(Piece p) => p
        .Turned(.4, .6, Lagoon, false, (1.58, .2), (1.64, .2))
        .Bar((.4, .6, 1.64), (.4, .4, 2.3), .03, Lagoon)
        .Turned(.46, .6, Lagoon, false, (2.15, .24), (2.45, .1));

    /// <summary>What a child is painting on the screen.</summary>
    private static void PaintedPicture(Face f)
    {
        f.Rect(.95, 1.85, 1.1, .8, Sky.Mix(Milk, .3), .05);
        f.Rect(1.0, 1.9, 1.0, .2, Leaf, .03);
        f.Disc(1.25, 2.25, .14, Coral);
        f.Shape(1.5, 2.3, Forms.Star, Honey, .55);
        f.Rect(1.66, 2.15, .22, .22, Lilac, .04);
    }

    private static Piece GameConsole(string name, Col c, Action<Face> picture)
    {
        var p = new Piece(name, 2, 1)
            .Shadow(0, 0, 2, 1)
            .Box(.04, .04, 0, 1.96, .94, 1.2, c, .12, .06)
            .Box(.1, .1, 1.2, 1.9, .62, 2.7, c, .14, .08);
        p.OnLeft(.63, f =>
        {
            f.Rect(.24, 1.4, 1.52, 1.14, Ink, .1);
            f.Rect(.34, 1.5, 1.32, .94, Sky.Mix(Milk, .3), .04);
            // The picture comes between the pale ground and the glare. It has to keep to .34 to
            // 1.66 across and 1.5 to 2.44 up, for nothing here cuts off what sticks out.
            picture(f);
            f.Path("M40 236L72 244L46 176Z", Milk, "opacity=\".4\"");
        });
        p.OnLeft(.95, f =>
        {
            f.Shape(1, .55, Forms.Star, Cream, 1.1);
            f.Disc(.35, .55, .1, c.Mix(Milk, .5));
            f.Disc(1.65, .55, .1, c.Mix(Milk, .5));
        });
        // Stick and buttons stand on the ledge at height 1.2, between the upper cabinet's front at
        // y .62 and the lower one's at .94. The ball at 1.48 caps the stick, which ends at 1.42.
        p.Post(.5, .78, 1.2, 1.42, .04, Slate);
        p.Ball(.5, .78, 1.48, .1, Coral);
        p.Ball(1.2, .78, 1.22, .08, Honey);
        return p.Ball(1.5, .74, 1.22, .08, Berry);
    }
}
