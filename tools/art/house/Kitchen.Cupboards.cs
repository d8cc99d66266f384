/*
 * Builds the kitchen sink and the wall cupboard. Each yields its resting piece and then one part,
 * "water" or "open", that is laid out on the same measurements. Door fronts, shelf contents and
 * the spoon jar have helpers of their own, and these work with fixed heights, so moving a worktop
 * or a cupboard means changing them too.
 */
using static Art.Pal;

namespace Art;

/// <summary>The sink and the cupboard on the wall.</summary>
public static partial class Kitchen
{
    /// <summary>
    /// Shared by the basin and the tap, so that both look like one metal.
    /// </summary>
    private static readonly Col Steel = Stone.Mix(Milk, .4);

    private static IEnumerable<Piece> Sink()
    {
        // Height of the worktop, used for its slab and the basin's rim. Tap, spoons and water
        // carry their own numbers close to it (1.82, 1.72, 1.78) and have to be moved by hand when
        // it changes.
        const double Top = 1.8;
        var p = new Piece("sink", 3, 2).Shadow(0, 0, 3, 1.8);
        p.Box(.06, .06, 0, 2.94, 1.62, .2, Plum, .04);
        p.Box(0, 0, .16, 3, 1.7, 1.68, Lagoon.Mix(Mint, .25), .05, .04);
        p.Box(0, 0, 1.66, 3, 1.8, Top, Sand, .06, .05);
        p.OnLeft(1.71, SinkDoors);
        p.Basin(.4, .45, 1.8, 1.45, Top, .3, Steel, .2);
        p.Tap(1.1, .28, 1.82, Steel);
        yield return CookingSpoons(p, 2.5, .5);

        var water = p.Part("water");
        // The water is the basin drawn in by .06 on each side: .4 becomes .46 and 1.8 becomes
        // 1.74. Its surface at 1.72 lies .08 under the rim, and the foam at 1.78 floats on it.
        water.Basin(.46, .51, 1.74, 1.39, 1.72, .06, Sky, .18, Sky.Mix(Milk, .35));
        foreach (var (x, y, r) in new[] { (.75, 1.0, .15), (.95, 1.15, .19), (1.25, 1.2, .13), (.7, 1.2, .1), (1.5, .95, .1) })
            water.Ball(x, y, 1.78, r, Milk.Mix(Sky, .15));
        // The sketch has the same anchor as the tap, 1.1, .28, 1.82, so the jet, 22 to the left,
        // stays with the spout.
        yield return water.Sketch(1.1, .28, 1.82, $"""
            <path d="M-22-20Q-23-4-22 12" stroke="{Sky}" stroke-width="6" stroke-linecap="round" fill="none"/>
              <path d="M-23-19Q-24-4-23 9" stroke="{Milk}" stroke-width="2" stroke-linecap="round" fill="none"/>
              <ellipse cx="-22" cy="13" rx="9" ry="3.5" fill="{Milk}" opacity=".8"/>
            """, 26, 24);
    }

    private static void SinkDoors(Face f)
    {
        for (int i = 0; i < 3; i++)
            f.Panel(.1 + i * .95, .3, .88, 1.26, Lagoon.Mix(Mint, .45), .1);
        // The doors start at .1, 1.05 and 2.0. The knobs sit at the right edge of the first and
        // the left edge of the other two, so the last one stays clear of the towel at 2.2.
        foreach (double u in new[] { .86, 1.17, 2.12 })
            f.Knob(u, 1.2, Honey);

        // a towel over the last door
        f.Rect(2.2, .95, .56, .55, Milk, .03);
        f.Rect(2.2, 1.05, .56, .07, Coral);
        f.Rect(2.2, .97, .56, .03, Coral);
    }

    /// <summary>
    /// The jar stands on the worktop at 1.82 and narrows a little at the rim. The spoons start at
    /// that rim, 2.2, and rise up to 42, the height given to Sketch.
    /// </summary>
    private static Piece CookingSpoons(Piece p, double x, double y) =>
        p.Turned(x, y, Coral, true, (1.82, .14), (2.05, .17), (2.2, .16)).Sketch(x, y, 2.2, $"""
            <path d="M-4 0L-9-26M3 0L10-24M0 0V-30" stroke="{Wood}" stroke-width="3.5" stroke-linecap="round"/>
              <ellipse cx="-10" cy="-29" rx="5" ry="8" fill="{Wood}"/>
              <circle cx="11" cy="-26" r="6" fill="{Bark}"/>
              <rect x="-5" y="-42" width="10" height="14" rx="3" fill="{Honey}"/>
            """, 18, 42);

    private static IEnumerable<Piece> WallCupboard()
    {
        Col c = Lagoon.Mix(Mint, .25);
        // Depth 0 makes this a wall piece: it hangs from 2.35 upwards and, unlike the sink, casts
        // no shadow on the floor.
        var p = new Piece("wall-cupboard", 2, 0).Box(.04, 0, 2.35, 1.96, .62, 3.75, c, .06, .05);
        p.OnLeft(.63, f =>
        {
            f.Panel(.12, 2.45, .82, 1.16, c.Mix(Milk, .3), .08);
            f.Panel(1.04, 2.45, .84, 1.16, c.Mix(Milk, .3), .08);
            f.Knob(.82, 2.66, Honey);
            f.Knob(1.16, 2.66, Honey);
            f.Shape(.53, 3.15, Forms.Heart, Cream, .8);
            f.Shape(1.46, 3.15, Forms.Heart, Cream, .8);
        });
        yield return p;

        var open = p.Part("open").Stand(0, 0, 2, .7, 3.75);
        open.OnLeft(.64, f => CupboardShelves(f, c));
        // Each value is the left side of a door .08 thick: .02 to .10 and 1.88 to 1.96. The doors
        // stand out from the front at y .62 to 1.25 and are added after the shelves behind them.
        foreach (double hinge in new[] { .02, 1.88 })
            open.Box(hinge, .62, 2.42, hinge + .08, 1.25, 3.64, c.Mix(Milk, .25), .03, .03);
        yield return open;
    }

    /// <summary>Glasses, jars and a pile of plates.</summary>
    private static void CupboardShelves(Face f, Col c)
    {
        f.Rect(.1, 2.43, 1.8, 1.2, Deep(c), .06);
        f.Rect(.14, 2.46, 1.72, 1.12, Sand.Mix(Milk, .3), .05);
        // The board covers 2.98 to 3.04, so the upper things start at 3.05, and the lower ones at
        // 2.47, just above the floor at 2.46.
        f.Rect(.14, 2.98, 1.72, .06, Wood);
        f.Rect(.3, 2.47, .24, .34, Coral, .05);
        f.Rect(.62, 2.47, .24, .4, Honey, .05);
        f.Disc(1.2, 2.63, .16, Sky);
        f.Rect(1.5, 2.47, .24, .3, Leaf, .05);
        // Four plates, .06 thick and .07 apart, start at 3.05 and end at 3.32. The gap of .01 and
        // the changing colour keep them apart to the eye.
        for (int i = 0; i < 4; i++)
            f.Rect(.3, 3.05 + i * .07, .6, .06, i % 2 == 0 ? Milk : Sky, .03);
        f.Rect(1.1, 3.05, .2, .24, Berry, .04);
        f.Rect(1.42, 3.05, .2, .24, Apricot, .04);
    }
}
