/*
 * Draws the front door shut and open, and the door used between rooms, as flat shapes on a wall 2
 * cells wide. Shapes stack in the order of the calls. Both states of the front door share
 * DoorFrame, so the frame stays put when one replaces the other.
 */
using static Art.Forms;
using static Art.Pal;

namespace Art;

/// <summary>The front door, which people walk behind, and the doors of rooms.</summary>
public static partial class Walls
{
    // People walk behind the front door, so all but its frame is glass.
    private static Piece FrontDoor()
    {
        var p = new Piece("front-door", 2, 0).Stand(0, 0, 2, 0, 3.9);
        p.OnLeft(0, f =>
        {
            DoorFrame(f);
            // The leaf is see-through at .42 and runs from .14 to 1.86, which leaves .01 to the
            // frame on either side.
            f.Rect(.14, .06, 1.72, 3.62, Sky.Mix(Milk, .3), .06, .42);
            f.Rect(.3, .3, 1.4, 1.1, Milk, .1, .24);
            f.Rect(.3, 1.6, 1.4, 1.85, Milk, .1, .24);
            f.Rect(.3, .3, 1.4, .05, Milk, .02, .6);
            f.Rect(.3, 1.6, 1.4, .05, Milk, .02, .6);
            f.Rect(.14, .06, 1.72, .16, Lagoon, .04, .8);
            // Path numbers are hundredths of a cell: this streak climbs from height 1.70 to 3.38,
            // inside the upper pane, which spans 1.6 to 3.45.
            f.Path("M48 170L110 338L140 338L78 170Z", Milk, "opacity=\".35\"");
            f.Shape(1, 2.5, Heart, Coral, 1.1, "opacity=\".75\"");
            f.Knob(1.66, 1.5, Honey, .09);
        });
        return p;
    }

    private static Piece FrontDoorOpen()
    {
        var p = new Piece("front-door-open", 2, 0).Stand(0, 0, 2, 0, 3.9);
        p.OnLeft(0, DoorFrame);
        return p.OnRight(.1, f =>
        {
            // On this plane the first number runs along y, and the negative start takes the leaf
            // back behind the wall from the left post. Heights match the shut door.
            f.Rect(-1.7, .06, 1.7, 3.62, Lagoon, .06, .35);
            f.Rect(-1.5, 1.6, 1.3, 1.85, Sky, .1, .3);
        });
    }

    /// <summary>
    /// The right post starts at 2 - .13 = 1.87, and the lintel ends at 3.9, the height both pieces
    /// stand to.
    /// </summary>
    private static void DoorFrame(Face f)
    {
        f.Rect(0, 0, .13, 3.9, Lagoon, .05);
        f.Rect(1.87, 0, .13, 3.9, Lagoon, .05);
        f.Rect(0, 3.72, 2, .18, Lagoon, .05);
        f.Rect(.04, 3.83, 1.92, .04, Milk, .02, .6);
        f.Rect(.03, .1, .035, 3.6, Milk, .02, .45);
    }

    private static Piece RoomDoor() =>
        new Piece("door", 2, 0)
            .Stand(0, 0, 2, 0, 4)
            .OnLeft(0, f =>
            {
                // Layers shrink from shadow to frame to leaf. The first two reach past the 2
                // cells, by .08 and .04 on each side.
                f.Rect(-.08, 0, 2.16, 3.95, Plum, .1, .14);
                f.Rect(-.04, 0, 2.08, 3.86, Milk, .1);
                f.Rect(.12, 0, 1.76, 3.7, Deep(Lagoon), .05);
                f.Rect(.16, 0, 1.7, 3.66, Lagoon, .05);
                f.Panel(.36, .4, 1.3, 1.2, Lagoon.Mix(Milk, .18), .1);
                f.Panel(.36, 1.85, 1.3, .5, Lagoon.Mix(Milk, .18), .1);
                // The dark disc is larger and .02 higher than the glass, so its rim looks thicker
                // above. Both centre on 1.01, the middle of the leaf.
                f.Disc(1.01, 3.0, .44, Deep(Lagoon));
                f.Disc(1.01, 2.98, .4, Sky.Mix(Milk, .5));
                f.Path("M70 285L110 338L128 330L84 270Z", Milk, "opacity=\".6\"");
                f.Knob(1.66, 1.72, Honey, .1);
            });
}
