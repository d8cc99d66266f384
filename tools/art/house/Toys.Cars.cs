/*
 * Builds a pedal car, a race car and a fire engine from boxes, bars and flat drawings, measured in
 * cells with z as the height. Later calls paint over earlier ones, so each method works from the
 * far side to the near one: far wheels where there are any, then the body, then details, then the
 * wheels on the right. Details lie on planes a little outside the body, .005 to .02 cells, so they
 * sit on its surface. Wheels and Tyre add to the piece they are given, while the vehicle methods
 * hand finished pieces to All.
 */
using static Art.Pal;

namespace Art;

/// <summary>Everything on wheels drives to the lower left.</summary>
public static partial class Toys
{
    /// <summary>
    /// Puts two wheels on the plane at x. The radius also serves as the height of the centre, so a
    /// wheel of any size touches the floor.
    /// </summary>
    private static void Wheels(Piece p, double x, double near, double far, double r)
    {
        // The far wheel comes first, so that the near one would cover it if they overlapped.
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
        // The body starts at x .3, so only the strip from .12 to .3 of this dark box shows on the
        // left, low down beside the body.
        p.Box(.12, 1.3, 0, .34, 1.75, .5, Ink, .1, .05);
        p.Box(.3, .05, .22, 1.7, 1.92, .85, Coral, .3, .12, 3);
        p.Box(.34, .05, .8, 1.66, .4, 1.35, Coral, .2, .12, 3);
        // The opening for the driver. Its four edges and its height .85 return in FrontPart below,
        // and the two have to change together.
        p.Basin(.46, .42, 1.54, 1.15, .85, .3, Coral, .2, Bark);
        p.Box(.4, 1.15, .8, 1.6, 1.9, 1.02, Coral.Mix(Milk, .08), .3, .12, 3);
        p.Flat(Sky.Mix(Milk, .3), (.5, 1.2, .98), (1.5, 1.2, .98), (1.42, 1.12, 1.35), (.58, 1.12, 1.35));
        p.Bar((.58, 1.12, 1.36), (1.42, 1.12, 1.36), .03, Honey);
        p.OnTop(1.02, f => f.Rect(.88, 1.25, .24, .6, Cream, .08));
        // The body ends at y 1.92, so this plane lies .01 in front of it. Here the first number of
        // a shape runs along x and the second upwards.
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
        // The body's right side is at x 1.7; the wheels stand .02 outside it and are painted last,
        // over the body.
        Wheels(p, 1.72, 1.5, .5, .3);
        yield return p;
        yield return p.FrontPart("pedal-car-front", .46, .42, 1.54, 1.15, .85, .2);
    }

    /// <summary>
    /// A wheel with thickness: a darker disc .1 further left goes first, and what the tyre itself
    /// leaves uncovered reads as its tread.
    /// </summary>
    private static void Tyre(Piece p, double x, double y, double r)
    {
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
        // The two left tyres precede the body, which then hides their inner parts; the right pair
        // follows at the end for the opposite reason.
        Tyre(p, .24, .22, .15);
        Tyre(p, .24, .8, .13);
        p.Box(.3, .56, .1, .68, 1.02, .28, c, .14, .08, 3);
        p.Box(.22, .06, .1, .76, .66, .4, c, .12, .09, 3);
        p.OnTop(.4, f => f.Rect(.43, .1, .12, .5, Cream, .03));
        p.OnTop(.285, f => f.Rect(.44, .7, .1, .26, Cream, .03));
        p.Basin(.32, .3, .66, .56, .4, .12, c, .1, Bark);
        p.Ball(.49, .4, .5, .13, Honey);
        p.Sketch(.49, .44, .5, $"""<path d="M-8 1Q-2 6 7 3L6-2Q-1 1-8-3Z" fill="{Ink}"/>""");
        // The wing is .06 thick, from .56 to .62. Its two struts reach up to .57, so they overlap
        // it by .01 and leave no gap.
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

    private static IEnumerable<Piece> FireEngine()
    {
        Col c = Berry.Mix(Coral, .6);
        // The body ends at y .64 and the cab starts at .62; this overlap closes the seam between
        // the two boxes.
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
        foreach (double x in new[] { .4, .62 })
            p.Bar((x, .02, .62), (x, .9, .84), .022, Milk.Mix(Sand, .15));
        // Rungs at t = .08, .28, .48, .68 and .88. The factors .88 and .22 are the rails' own run
        // and climb, which keeps each rung on them: t = .48 gives y .44 and z .73.
        for (double t = .08; t < 1; t += .2)
            p.Bar((.4, .02 + t * .88, .62 + t * .22), (.62, .02 + t * .88, .62 + t * .22), .016, Honey);
        // The pairs are height and radius. The lamp starts at .69, just below the cab's roof at
        // .7, and ends at .78, where the glow is centred.
        p.Turned(.51, .95, Sky.Mix(Lagoon, .3), false, (.69, .07), (.78, .05));
        Tyre(p, .86, .2, .14);
        Tyre(p, .86, .8, .14);
        yield return p;
        // The glow is a part of its own, so the engine yielded before shows the lamp unlit.
        yield return p.Part("light").Sketch(.51, .95, .2, "", 27).Sketch(.51, .95, .78, $"""
            <circle r="26" fill="{Sky}" opacity=".28"/>
              <circle r="16" fill="{Sky.Mix(Milk, .4)}" opacity=".5"/>
              <path d="M0-23L4-5L22 0L4 5L0 23L-4 5L-22 0L-4-5Z" fill="{Milk}" opacity=".9"/>
              <circle r="6" fill="{Milk}"/>
            """, 27, 27);
    }
}
