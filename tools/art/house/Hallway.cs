/*
 * Builds the hallway furniture as drawn pieces measured in cells: x runs across, y towards the
 * front, z upwards. All gathers what the builders give; a builder lays down boxes and paints flat
 * detail on a plane a hair in front of them. Furniture that changes yields its resting piece first
 * and then parts such as "half" or "open", made with Part, which repeat its measurements so that
 * they land on the same spot. Calls on a piece change it in place and also return it, so
 * statements and chains can be mixed. Within a face, later shapes cover earlier ones.
 */
using static Art.Forms;
using static Art.Pal;

namespace Art;

/// <summary>Wardrobes, chests, the mirror and the pictures on the wall.</summary>
public static class Hallway
{
    /// <summary>
    /// The spreads run each builder to its end, so the parts of an item follow directly after its
    /// resting piece. The Sun drawing goes in twice, once as it is and once through ForLeftWall.
    /// </summary>
    public static IEnumerable<Piece> All() =>
    [
        .. Wardrobe("coat-wardrobe", Apricot, Star), .. Wardrobe("wardrobe-sky", Sky, Heart),
        .. Wardrobe("wardrobe-rocket", Lagoon, Moon), .. BigMirror(), ShoeBench(), .. Chest("shoe-chest", Lagoon, Cream),
        .. Chest("drawer-clown", Honey, Coral, clown: true), Picture("sea-picture", Sea), Picture("sun-picture-right", Sun),
        Picture("sun-picture", Sun).ForLeftWall("sun-picture"),
    ];

    /// <summary>
    /// Yields the closed wardrobe, then "half", then "open". The open part is begun before "half"
    /// is yielded and gets its doors only afterwards, so it is whole at the last yield and not
    /// before.
    /// </summary>
    private static IEnumerable<Piece> Wardrobe(string name, Col c, string motif)
    {
        Col door = c.Mix(Milk, .42);
        var p = new Piece(name, 3, 1)
            .Shadow(0, 0, 3, 1)
            .Legs(.25, Bark, .22, .1);
        p.Box(.05, .04, .2, 2.95, .96, 3.85, c.Mix(Milk, .15), .1, .05);
        p.Box(0, 0, 3.8, 3, 1.02, 4.0, Wood, .12, .07);
        // On this face the first number runs along x and the second is the height. The plane .97
        // lies just in front of the body, which ends at y .96; further back, the doors would sink
        // into the box.
        yield return p.OnLeft(.97, f =>
        {
            f.Panel(.18, 1.05, 1.28, 2.65, door, .12);
            f.Panel(1.54, 1.05, 1.28, 2.65, door, .12);
            f.Panel(.18, .34, 2.64, .6, door, .12);
            f.Handle(1.26, 2.05, .1, .5, Honey);
            f.Handle(1.64, 2.05, .1, .5, Honey);
            f.Knob(1.0, .66, Honey);
            f.Knob(2.0, .66, Honey);
            f.Shape(.82, 3.2, motif, Coral);
            f.Shape(2.18, 3.2, motif, Coral);
        });

        var open = p.Part("open").Stand(0, 0, 3, 1, 4);
        open.OnLeft(.98, f => ClothesOnTheRail(f, c));
        // The doors keep the edges of the closed panels: .18 to .18 + 1.28 = 1.46, and 1.54 to
        // 2.82, from 1.05 up to 1.05 + 2.65 = 3.7. The outer edge is given first, so the right
        // door runs backwards from 2.82 to 1.54.
        yield return p.Part("half").Stand(0, 0, 3, 1, 4)
            .OnLeft(.98, f => ClothesOnTheRail(f, c))
            .Ajar(.18, 1.46, 1.05, 3.7, 35, door)
            .Ajar(2.82, 1.54, 1.05, 3.7, 50, door);
        // Fully open, a door is a thin box standing straight out from the front, y .96 to 2.2.
        // Both are added after the clothes, because they stand nearer to the viewer.
        open.Box(.1, .96, 1.05, .18, 2.2, 3.7, door, .03, .03);
        yield return open.Box(2.82, .96, 1.05, 2.9, 2.2, 3.7, door, .03, .03);
    }

    private static void ClothesOnTheRail(Face f, Col c)
    {
        f.Rect(.16, 1.0, 2.68, 2.72, Deep(c), .08);
        f.Rect(.2, 1.04, 2.6, 2.62, Bark.Mix(Plum, .25), .06);
        f.Foot(.2, 3.66, 2.6, -.9, .3);
        f.Rect(.2, 3.34, 2.6, .07, Honey);
        // Six garments start at .34 and step by .4, so the last covers 2.34 to 2.68 and stays
        // inside the back wall, which ends at 2.8. A seventh would reach 3.08.
        double u = .34;
        foreach (Col cloth in new[] { Coral, Lagoon, Honey, Lilac, Leaf, Berry })
        {
            // The cast takes u * 50 first, then come % 30 and * .01, so a hem lies between 1.70
            // and 1.99. At u = .34 this gives 17 and a hem at 1.87. The lengths look uneven but
            // are the same on every run.
            double hem = 1.7 + (int)(u * 50) % 30 * .01;
            // The text mixes cells (u, hem) with hundredths of a cell (336, 318), so it has to
            // pass through Cells before Path gets it.
            f.Path(Cells($"M{u + .18} 336L{u + .02} 318V{hem}H{u + .34}V318Z"), cloth);
            f.Rect(u + .22, 2.1, .06, 1, Plum, .03, .14);
            f.Rect(u + .06, 2.4, .04, .7, Milk, .02, .35);
            u += .4;
        }
        f.Rect(.3, 1.08, .7, .3, Wood, .05);
        f.Rect(1.2, 1.08, .36, .18, Coral, .08);
        f.Rect(1.62, 1.08, .36, .18, Coral, .08);
        f.Disc(2.4, 1.25, .2, Honey);
    }

    // Drawn in this order: mirror, the reflected person inside the shape of the glass, the shine over both.
    private static IEnumerable<Piece> BigMirror()
    {
        // Outline of the glass in hundredths of a cell. The mirror and its mask share it, so their
        // shapes can't drift apart; the plane .66 is written at each use and has to stay equal
        // too.
        const string Glass = "M12 40Q12 22 26 22H74Q88 22 88 40V300Q88 338 50 338T12 300Z";

        var p = new Piece("big-mirror", 1, 1).Shadow(.02, .3, .98, .9, .2);
        p.Box(.04, .35, 0, .22, .9, .16, Wood, .06, .04);
        p.Box(.78, .35, 0, .96, .9, .16, Wood, .06, .04);
        p.Stand(0, .6, 1, .6, 3.6);
        p.OnRight(.99, f => f.Rect(.54, .1, .12, 2.95, Bark, .05));
        yield return p.OnLeft(.66, f =>
        {
            f.Path("M0 40Q0 10 26 10H74Q100 10 100 40V300Q100 352 50 352T0 300Z", Wood);
            f.Path("M4 40Q4 14 26 14H74V12H26Q2 12 2 40V300Q2 350 50 350L50 346Q4 344 4 300Z", Glint(Wood));
            f.Path(Glass, Sky.Mix(Milk, .5));
            f.Path("M12 120Q50 150 88 110V40Q88 22 74 22H26Q12 22 12 40Z", Sky, "opacity=\".35\"");
            f.Shape(.5, 3.45, Heart, Coral, .7);
        });
        yield return Hall.Glow(p.Part("light"), .5, .66, 3.5, 62).Ball(.5, .66, 3.5, .1, "#fff3b4");
        yield return p.Part("mask")
            .Stand(0, .6, 1, .6, 3.6)
            .OnLeft(.66, f => f.Path(Glass, Milk));
        yield return p.Part("front")
            .Stand(0, .6, 1, .6, 3.6)
            .OnLeft(.66, f =>
            {
                f.Path("M20 180L64 322L78 306L26 130Z", Milk, "opacity=\".5\"");
                f.Path("M30 60L76 210L82 196L38 52Z", Milk, "opacity=\".35\"");
            });
    }

    /// <summary>
    /// Stacked from the floor up: the shoes start at .38, the top of the shelf, and the cushion
    /// starts at .88, .02 below the top of the seat, so no gap shows.
    /// </summary>
    private static Piece ShoeBench()
    {
        var p = new Piece("shoe-bench", 2, 1)
            .Shadow(0, 0, 2, 1)
            .Legs(.85, Wood, .14, .08)
            .Box(.08, .1, .3, 1.92, .9, .38, Wood, .05, .03);
        p.Box(.3, .4, .38, .5, .85, .52, Coral, .08, .05, 2);
        p.Box(.56, .4, .38, .76, .85, .52, Coral, .08, .05, 2);
        p.Box(1.2, .4, .38, 1.4, .85, .6, Honey, .08, .05, 2);
        p.Box(1.46, .4, .38, 1.66, .85, .6, Honey, .08, .05, 2);
        p.Box(0, 0, .75, 2, 1, .9, Wood, .1, .05);
        return p.Box(.06, .06, .88, 1.94, .94, 1.02, Berry.Mix(Milk, .15), .2, .1, 4);
    }

    /// <summary>
    /// Here c colours the body and front the drawers. The clown flag changes the closed front
    /// alone: the pulled-out drawer has a plain handle either way.
    /// </summary>
    private static IEnumerable<Piece> Chest(string name, Col c, Col front, bool clown = false)
    {
        var p = new Piece(name, 2, 1)
            .Shadow(0, 0, 2, 1)
            .Legs(.2, Bark, .18)
            .Box(.02, .02, .16, 1.98, .92, 1.6, c, .08, .05)
            .Box(0, 0, 1.55, 2, 1, 1.7, Wood, .1, .05);
        yield return p.OnLeft(.93, f => ChestFront(f, front, clown));

        var open = p.Part("open");
        // The upper drawer is built from back to front: body, hollow, toys, front board, handle.
        // The board at y 1.38 has to follow the balls, since it hides their lower halves.
        open.Box(.12, .9, .94, 1.88, 1.45, 1.5, front, .05, .04);
        open.Basin(.18, .96, 1.82, 1.38, 1.5, .25, front, .04);
        open.Ball(.5, 1.15, 1.48, .15, Coral);
        open.Ball(.95, 1.15, 1.46, .15, Sky);
        open.Ball(1.4, 1.15, 1.48, .15, Honey);
        open.Box(.12, 1.38, .94, 1.88, 1.46, 1.5, front, .03, .03);
        yield return open.OnLeft(1.47, f => f.Handle(.8, 1.2, .4, .08, Honey));
    }

    private static void ChestFront(Face f, Col front, bool clown)
    {
        f.Panel(.12, .24, 1.76, .6, front, .08);
        f.Panel(.12, .92, 1.76, .6, front, .08);
        if (!clown)
        {
            f.Handle(.8, .56, .4, .08, Honey);
            f.Handle(.8, 1.24, .4, .08, Honey);
        }
        else
        {
            // The face spreads over both drawers, eyes and nose on the upper one and the mouth on
            // the lower. Each pupil sits .02 further in and .02 lower than its white.
            f.Disc(.62, 1.3, .12, Milk);
            f.Disc(1.38, 1.3, .12, Milk);
            f.Disc(.64, 1.28, .05, Ink);
            f.Disc(1.36, 1.28, .05, Ink);
            f.Knob(1, 1.08, Coral.Mix(Berry, .6), .13);
            // Heights grow upwards, so the control point at 34 pulls the middle of the line down
            // from 62 to 48 and makes a smile. A control point above 62 would turn it into a
            // frown.
            f.Line("M62 62Q100 34 138 62", Milk, .08);
        }
    }

    /// <summary>
    /// Depth 0 and plane 0 lay the picture flat on the wall. The draw callback runs last, over the
    /// pale ground from .24 to 1.76 and 2.48 to 3.54. Nothing here clips it, so a drawing has to
    /// keep inside those bounds itself.
    /// </summary>
    private static Piece Picture(string name, Action<Face> draw) =>
        new Piece(name, 2, 0)
            .OnLeft(0, f =>
            {
                f.Rect(.16, 2.3, 1.74, 1.3, Plum, .08, .2);
                f.Rect(.12, 2.36, 1.76, 1.3, Wood, .08);
                f.Rect(.14, 3.58, 1.72, .05, Glint(Wood), .02);
                f.Rect(.24, 2.48, 1.52, 1.06, Sky.Mix(Cream, .6), .04);
                draw(f);
            });

    private static void Sea(Face f)
    {
        f.Path("M24 250Q24 248 28 248H172Q176 248 176 252V284Q130 304 90 284T24 290Z", Lagoon);
        f.Path("M74 284H126L116 268H82Z", Coral);
        f.Path("M98 288V344L130 294Z", Milk);
        f.Path("M94 290V330L76 294Z", Cream);
        f.Disc(.5, 3.3, .12, Honey);
        f.Shape(1.46, 3.36, Cloud, Milk, .7);
    }

    private static void Sun(Face f)
    {
        f.Path("M24 252Q24 248 28 248H172Q176 248 176 252V270Q120 300 24 276Z", Leaf.Mix(Milk, .1));
        f.Disc(1, 3.0, .24, Honey);
        f.Disc(.94, 3.06, .1, Cream, .7);
        // Ten dots with a step of .628, about a tenth of a full turn (6.283), go once round the
        // sun at a distance of .36; i = 0 lands at 1.36, 3.0. Another number of dots needs another
        // step.
        for (int i = 0; i < 10; i++)
            f.Disc(1 + Math.Cos(i * .628) * .36, 3 + Math.Sin(i * .628) * .36, .045, Apricot);
    }
}
