/*
 * Draws the bathroom's furniture as pieces, along with the extra parts for its other states, such
 * as an open cupboard, running water or the shape of a mirror's glass. All gathers everything,
 * including the shower cabin from the other half of the class. Most builders make a base piece,
 * add shapes to it from back to front and derive further parts from it. The calls change the piece
 * itself, so their result may be dropped. Parts repeat coordinates of their base by hand, which is
 * why a changed number often has a twin further down.
 */
using static Art.Forms;
using static Art.Pal;

namespace Art;

/// <summary>Baths, basins and what hangs beside them.</summary>
public static partial class Bathroom
{
    private static readonly Col Enamel = Milk.Mix(Sky, .22);

    /// <summary>
    /// The list is filled at once, so the iterators behind the spreads run to their end on each
    /// call, and a second call builds new pieces.
    /// </summary>
    public static IEnumerable<Piece> All() =>
    [
        .. Bath("bath-white", Enamel, Honey), .. Bath("bath-berry", Berry.Mix(Milk, .35), Honey), .. ShowerCabin(),
        .. Washbasin(), .. ToothCorner(), .. Toilet(), TowelRail(), .. StepMirror(), Plant(), .. Footstools(),
    ];

    private static IEnumerable<Piece> Bath(string name, Col c, Col metal)
    {
        var p = new Piece(name, 4, 2).Shadow(0, .1, 4, 1.95, .5);
        p.Box(.12, .2, 0, 3.88, 1.84, .3, metal, .6, .03);
        p.Box(0, .08, .16, 4, 1.96, 1.22, c, .74, .12, 3, Milk);
        p.Basin(.26, .34, 3.74, 1.7, 1.22, .2, Sky.Mix(Milk, .5), .56, Sky.Mix(Milk, .35));
        // The foam lies at 1.14, a little under the rim at 1.22, and reaches no further than x =
        // 2.12, which keeps it clear of the duck at 2.8.
        foreach (var (x, y, r) in new[]
        {
            (.8, .6, .2), (1.1, .5, .26), (1.5, .6, .2), (.65, 1.0, .26), (1.0, .95, .3), (1.4, 1.0, .24), (1.75, .85, .16),
            (2.0, 1.15, .12), (1.3, 1.3, .15), (.85, 1.28, .16),
        })
            p.Ball(x, y + .1, 1.14, r, Milk.Mix(Sky, .12));
        p.Sketch(2.8, 1.05, 1.12, Duck, 24, 26);
        p.Tap(3.74, 1.0, 1.2, metal);
        yield return p;
        // Repeats the rectangle, the rim height 1.22 and the .56 of the Basin call above. If the
        // tub changes its shape, these have to follow.
        yield return p.FrontPart(name + "-front", .26, .34, 3.74, 1.7, 1.22, .56);

        // Whoever sits in the middle is under water inside this shape. It lies round a body, so its edge is level and dips in
        // front, whichever way the bath stands.
        yield return p.Part("mask").Sketch(2, 1, 1.02, $"""<path d="M-92-4Q0 14 92-4V96H-92Z" fill="{Milk}"/>""");
    }

    /// <summary>
    /// Drawn about its own origin: the ripple lies at 0 and the body rises into negative y, up to
    /// -25. That lets the bath set it on the water with a single point.
    /// </summary>
    private static readonly string Duck = $"""
        <ellipse rx="17" ry="5" fill="{Lagoon}" opacity=".35"/>
          <path d="M-17-7Q-14 2 1 2T17-13Q10-9 6-12Q7-24-4-25T-14-15L-21-13Z" fill="{Honey}"/>
        <path d="M-14-15L-22-14Q-20-9-13-10Z" fill="{Coral}"/>
          <circle cx="-6" cy="-18" r="2" fill="{Ink}"/>
          <path d="M-2-7Q5-3 10-9" stroke="{Apricot}" stroke-width="2.5" fill="none" stroke-linecap="round"/>
        """;

    private static readonly Col Steel = Stone.Mix(Milk, .35);

    /// <summary>Boards nailed crosswise over something that waits for its repair.</summary>
    public static Piece Broken(Piece part, double y, double z)
    {
        // Here y is the plane the boards lie in and z the height at which they cross. They take
        // their length from the part's own width. They reach from z - .95 to z + .75, so z should
        // be at least .95 to stay off the floor, and the Stand ends just above them at z + .8. The
        // shower passes 1.7, which gives .75 to 2.45.
        Col board = Wood.Mix(Sand, .3);
        double w = part.W;
        part.Stand(0, y, w, y, z + .8);
        return part.OnLeft(y, f =>
        {
            f.Path(Cells($"M10 {z - .75}L25 {z - .95}L{w - .1} {z + .55}L{w - .25} {z + .75}Z"), board);
            f.Path(
                Cells($"M10 {z + .55}L25 {z + .75}L{w - .1} {z - .75}L{w - .25} {z - .95}Z"),
                board.Mix(Milk, .25));
            // The first two nails belong to the rising board, the other two to the one that falls.
            foreach (var (u, v) in new[] { (.28, z - .75), (w - .28, z + .55), (.28, z + .55), (w - .28, z - .75) })
                f.Disc(u, v, .05, Slate);
        });
    }

    private static IEnumerable<Piece> Washbasin()
    {
        Col c = Sky.Mix(Lagoon, .25);
        var p = new Piece("washbasin", 2, 1)
            .Shadow(0, 0, 2, 1)
            .Box(.06, .04, 0, 1.94, .84, .16, Slate, .04)
            .Box(.02, 0, .12, 1.98, .9, 1.42, c, .08, .05);
        // The front is drawn at .91, a hundredth before the body that ends at .9. The same small
        // gap recurs wherever something is painted on a box.
        p.OnLeft(.91, f =>
        {
            f.Panel(.12, .24, .84, 1.02, c.Mix(Milk, .4), .08);
            f.Panel(1.04, .24, .84, 1.02, c.Mix(Milk, .4), .08);
            f.Knob(.84, .84, Honey);
            f.Knob(1.16, .84, Honey);
        });
        p.Box(0, 0, 1.4, 2, 1, 1.6, Enamel, .2, .07, 2);
        p.Basin(.4, .2, 1.6, .86, 1.6, .18, Enamel, .3);
        p.Tap(1, .14, 1.62, Honey);
        p.Turned(1.78, .5, Coral, true, (1.6, .08), (1.82, .09));
        p.Sketch(.2, .55, 1.62, $"""
            <rect x="-9" y="-9" width="19" height="10" rx="4" fill="{Berry.Mix(Milk, .4)}"/>
              <path d="M-5-7H5" stroke="{Milk}" stroke-width="2" stroke-linecap="round"/>
            """);
        yield return p;
        // The half-open door is a slanted sketch that starts at x = .12, the left edge of the
        // opening.
        yield return BasinCupboard(p.Part("half"), c).Sketch(.12, .92, 0, $"""
            <path d="M0-14L15 14V-45L0-73Z" fill="{c.Mix(Milk, .25)}" stroke="{c.Mix(Ink, .1)}" stroke-linejoin="round"/>
              <path d="M3-16L12 4V-42L3-62Z" fill="{c.Mix(Milk, .45)}"/>
            """, 16, 73);
        // Fully open, the door stands at a right angle to the front. It starts at .92, where the
        // cupboard's face lies, and keeps the closed door's width of .84.
        yield return BasinCupboard(p.Part("open"), c).OnRight(.14, f =>
        {
            f.Rect(.92, .24, .84, 1.02, c.Mix(Milk, .25), .06);
            f.Rect(1.0, .32, .68, .86, c.Mix(Milk, .45), .06);
        });
        yield return p.Part("stool").Box(0, 1.2, 0, 1, 1.85, .42, Coral.Mix(Milk, .1), .1, .06).OnLeft(1.86, f => f.Shape(.5, .2, Star, Cream, .5));

        // The water is the bowl drawn again, .06 smaller on each side and .06 lower: .4 becomes
        // .46, 1.6 becomes 1.54. The jet below uses the tap's own point 1, .14, 1.62. A moved bowl
        // or tap needs both changed.
        var water = p.Part("water").Basin(.46, .26, 1.54, .8, 1.54, .05, Sky, .26, Sky.Mix(Milk, .35));
        water.Ball(.7, .6, 1.6, .12, Milk.Mix(Sky, .12));
        water.Ball(.9, .68, 1.6, .15, Milk.Mix(Sky, .12));
        water.Ball(1.1, .68, 1.58, .1, Milk.Mix(Sky, .12));
        yield return water.Sketch(1, .14, 1.62, $"""
            <path d="M-22-20Q-23-8-22 6" stroke="{Sky}" stroke-width="6" stroke-linecap="round" fill="none"/>
              <path d="M-23-19Q-24-8-23 3" stroke="{Milk}" stroke-width="2" stroke-linecap="round" fill="none"/>
            """, 26, 24);
    }

    /// <summary>One, two or three steps up to a basin that is too high. Whoever stands on the uppermost stands in the middle.</summary>
    private static IEnumerable<Piece> Footstools()
    {
        const double Rise = .38, Tread = .36;
        Col c = Coral.Mix(Milk, .1);
        for (int steps = 1; steps <= 3; steps++)
        {
            var p = new Piece($"footstool-{steps}", 1, 2).Shadow(.02, .66, .98, 1.32 + (steps - 1) * Tread, .3);
            p.Box(.04, .66, 0, .96, 1.32, steps * Rise, c, .1, .06);
            // The uppermost step is already drawn at the back and stays at .66 to 1.32 whatever
            // the count, so further steps are added towards the front, each one Rise lower. With
            // three steps the top is 1.14 high; then come 1.3 to 1.68 at .76, and 1.66 to 2.04 at
            // .38. Each starts .02 behind the front edge of the one before, so no gap opens.
            // Counting down keeps the nearest for last.
            for (int below = steps - 1; below > 0; below--)
            {
                double y = 1.3 + (steps - 1 - below) * Tread;
                p.Box(.04, y, 0, .96, y + Tread + .02, below * Rise, below % 2 == 0 ? c : Honey.Mix(Milk, .2), .08, .05);
            }

            yield return p.OnLeft(1.33 + (steps - 1) * Tread, f => f.Shape(.5, .18, Star, Cream, .5));
        }
    }

    /// <summary>Towels and bottles behind the left-hand door.</summary>
    private static Piece BasinCupboard(Piece open, Col c) => open.Stand(0, .92, 2, .92, 1.4).OnLeft(.92, f =>
    {
        // The dark inside has exactly the measures of the left-hand door panel in Washbasin, so it
        // covers the closed door. The shelf and its contents are painted on it afterwards.
        f.Rect(.12, .24, .84, 1.02, c.Mix(Ink, .45), .08);
        f.Rect(.16, .74, .76, .05, Wood);
        f.Rect(.22, .28, .5, .13, Berry, .05);
        f.Rect(.22, .42, .5, .13, Cream, .05);
        f.Rect(.22, .56, .5, .12, Honey, .05);
        f.Rect(.24, .79, .16, .3, Leaf, .05);
        f.Rect(.28, 1.08, .08, .08, Milk, .02);
        f.Rect(.48, .79, .2, .22, Coral, .05);
        f.Rect(.74, .79, .13, .32, Lilac, .04);
    });

    private static IEnumerable<Piece> ToothCorner()
    {
        var p = new Piece("tooth-corner", 1, 1).Shadow(.1, .1, .9, .9, .3);
        p.Turned(.5, .5, Enamel, false, (0, .28), (.2, .16), (1.1, .16), (1.3, .3));
        p.Box(.02, .02, 1.3, .98, .98, 1.54, Enamel, .36, .08, 3);
        p.Basin(.2, .24, .8, .86, 1.54, .14, Enamel, .28);
        p.Turned(.22, .2, Lagoon, true, (1.54, .1), (1.78, .12));
        p.Sketch(.22, .2, 1.76, $"""
            <path d="M-2 0L-8-24M3 0L7-26" stroke-width="4" stroke-linecap="round" stroke="{Coral}"/>
              <path d="M-10-20L-7-29M5-24L9-32" stroke="{Milk}" stroke-width="6" stroke-linecap="round"/>
            """, 14, 34);
        yield return p.Tap(.7, .14, 1.55, Honey);
        // Inset and lowered by .06 against the bowl, as at the washbasin, with the jet at this
        // tap's point.
        yield return p.Part("water").Basin(.26, .3, .74, .8, 1.48, .05, Sky, .24, Sky.Mix(Milk, .35)).Sketch(.7, .14, 1.55, $"""
            <path d="M-22-20Q-23-8-22 4" stroke="{Sky}" stroke-width="6" stroke-linecap="round" fill="none"/>
              <path d="M-23-19Q-24-8-23 1" stroke="{Milk}" stroke-width="2" stroke-linecap="round" fill="none"/>
            """, 26, 24);
    }

    private static IEnumerable<Piece> Toilet()
    {
        var p = new Piece("toilet", 1, 2)
            .Shadow(.08, 0, .92, 1.75, .3)
            .Box(.05, 0, .9, .95, .48, 2.0, Enamel, .14, .08, 3)
            .OnTop(2, f =>
            {
                f.Disc(.5, .24, .12, Honey);
                f.Disc(.48, .22, .05, Cream);
            });
        p.Box(.24, .2, 0, .76, 1.4, .6, Enamel, .24, .05);
        p.Box(.08, .42, .5, .92, 1.72, .98, Enamel, .4, .12, 3);
        var lid = Coral.Mix(Milk, .15);
        p.Box(.08, .46, .96, .92, 1.72, 1.08, lid, .4, .05);
        yield return p.OnTop(1.08, f => f.Lying(.5, 1.1, Heart, Cream, .9));
        // The lid now stands upright behind the seat, from .44 to .56 and up to 1.9. The seat ends
        // at 1.04 instead of the closed lid's 1.08, and the bowl is sunk into it at that same
        // height.
        var open = p.Part("open")
            .Box(.08, .44, .98, .92, .56, 1.9, lid, .1, .05)
            .Box(.08, .56, .96, .92, 1.72, 1.04, lid.Mix(Milk, .3), .4, .04);
        yield return open.Basin(.24, .72, .76, 1.56, 1.04, .2, Sky.Mix(Milk, .4), .26);
    }

    private static Piece TowelRail() =>
        new Piece("towel-rail", 1, 0)
            .OnLeft(0, f =>
            {
                // A faint shadow, shifted to the right of the big towel and below it, has to come
                // first. The rail follows and then the towels, whose upper ends at 3.08 cover most
                // of the rail, so they seem to hang over it.
                f.Rect(.09, 1.5, .5, 1.5, Plum, .05, .15);
                f.Handle(.02, 3.0, .96, .1, Honey);
                f.Rect(.06, 1.6, .5, 1.48, Coral, .05);
                f.Rect(.06, 1.78, .5, .1, Cream);
                f.Rect(.06, 1.94, .5, .05, Cream);
                f.Rect(.08, 2.98, .46, .06, Glint(Coral), .03);
                f.Rect(.44, 1.62, .1, 1.4, Plum, .03, .12);
                f.Rect(.6, 2.0, .34, 1.08, Sky, .05);
                f.Rect(.6, 2.16, .34, .08, Milk);
                f.Rect(.62, 2.98, .3, .06, Glint(Sky), .03);
            })
            .ForLeftWall("towel-rail");

    private static IEnumerable<Piece> StepMirror()
    {
        var p = new Piece("step-mirror", 1, 0)
            .Stand(0, 0, 1, .5, 3.7)
            .OnLeft(0, f =>
            {
                f.Disc(.54, 2.84, .5, Plum, .18);
                f.Disc(.5, 2.9, .5, Honey);
                f.Disc(.5, 2.9, .42, Sky.Mix(Milk, .5));
                f.Path("M22 276L60 322L72 312L32 264Z", Milk, "opacity=\".7\"");
            });
        p.Box(.1, .02, 0, .9, .55, .42, Lagoon, .08, .05);
        p.OnLeft(.56, f => f.Shape(.5, .2, Star, Cream, .5));
        yield return p.ForLeftWall("step-mirror");
        // The mask is the circle of the glass itself, centre .5, 2.9 and radius .42, without the
        // frame of .5. Change both circles together.
        yield return new Piece("m", 1, 0)
            .Stand(0, 0, 1, 0, 3.7)
            .OnLeft(0, f => f.Disc(.5, 2.9, .42, Milk))
            .ForLeftWall("step-mirror-mask");
    }

    private static Piece Plant()
    {
        var p = new Piece("bath-plant", 1, 1)
            .Shadow(.15, .15, .85, .85, .35)
            .Turned(.5, .5, Lagoon, true, (0, .2), (.3, .32), (.55, .28));
        string leaves = "";
        // The outer blades come first and the upright one last, because later shapes in the
        // drawing cover earlier ones. The longest is 60, within the 62 given to Sketch. The leaves
        // start at .52, just under the pot's rim at .55.
        foreach (var (angle, length, c) in new[]
        {
            (-75.0, 44.0, Pine), (75, 44, Pine), (-45, 54, Leaf), (45, 56, Pine), (-18, 60, Leaf), (20, 58, Leaf),
            (0, 48, Leaf.Mix(Honey, .25)),
        })
            leaves += Blade(angle, length, 13, c);
        return p.Sketch(.5, .5, .52, leaves, 46, 62);
    }
}
