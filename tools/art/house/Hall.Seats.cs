/*
 * Builds the seats from rounded boxes, given by two opposite corners in cells and painted from the
 * back towards the viewer. Sofa, SofaBed and Armchair yield the whole seat first and then a part
 * named "front" that holds nothing but the near arm. A small helper draws that arm on both pieces,
 * so the two copies coincide. Pouf returns a single piece without such a part.
 */
using static Art.Pal;
using static Art.SvgText;

namespace Art;

/// <summary>Sofas, armchairs and the pouf; whoever sits there is drawn between the back and the near arm.</summary>
public static partial class Hall
{
    private static IEnumerable<Piece> Sofa(string name, Col c, Col pillow)
    {
        var p = new Piece(name, 4, 2)
            .Shadow(0, 0, 4, 2)
            .Legs(.3, Bark, .32);
        p.Box(.1, 0, .2, 3.9, .7, 1.95, c, .3, .22, 4);
        // The two back cushions run from .52 to 2 and from 2 to 3.48, meeting in the middle. The
        // second ends behind the near arm, which begins at 3.38 and is painted later.
        for (int i = 0; i < 2; i++)
            p.Box(.52 + i * 1.48, .35, .8, 2 + i * 1.48, .85, 1.85, c.Mix(Milk, .12), .22, .2, 4);
        p.Box(0, .1, .2, .62, 1.95, 1.25, c, .28, .24, 4);
        p.Box(.5, .5, .2, 3.5, 1.92, .62, c.Mix(Plum, .12), .1, .01, 0, Deep(c));
        for (int i = 0; i < 2; i++)
            p.Box(.54 + i * 1.46, .75, .55, 2 + i * 1.46, 1.98, .95, c.Mix(Milk, .12), .2, .16, 4);
        Pillow(p, 1.15, .95, pillow);
        // The iterator pauses here, so the "front" part comes into being when the caller asks for
        // the next item.
        yield return SofaArm(p, c);
        yield return SofaArm(p.Part("front"), c);
    }

    private static Piece SofaArm(Piece on, Col c) => on.Box(3.38, .1, .2, 4, 1.95, 1.25, c, .28, .24, 4);

    /// <summary>
    /// The height is fixed at 1, just above seat cushions that end at .95. Call it after the
    /// cushions and before the near arm, or they paint over each other wrongly.
    /// </summary>
    private static void Pillow(Piece p, double x, double y, Col c) => p.Sketch(x, y, 1, $"""
        <g transform="rotate(-9)"><path d="M-27 4Q-31-20-26-45Q0-50 27-44Q31-20 27 5Q0 9-27 4Z" fill="{c}"/>
        <path d="M-27 4Q-28-2-28-8Q0 2 29-6Q28 0 27 5Q0 9-27 4Z" fill="{Deep(c)}" opacity=".45"/>
        <path d="M-20-39Q0-43 20-39" fill="none" stroke="{Milk}" stroke-width="3" stroke-linecap="round" opacity=".6"/>
        <circle cy="-20" r="9" fill="{Cream.Mix(Honey, .1)}"/><circle cy="-20" r="5" fill="{Apricot}"/></g>
        """, 32, 52);

    // Pulled out: one long mattress with a blanket, somebody lies on it along x.
    private static IEnumerable<Piece> SofaBed()
    {
        Col c = Lilac;
        var p = new Piece("sofa-bed", 4, 2)
            .Shadow(0, 0, 4, 2)
            .Legs(.3, Bark, .32);
        p.Box(.1, 0, .2, 3.9, .55, 1.75, c, .26, .22, 4);
        p.Box(0, .1, .2, .5, 1.95, 1.05, c, .24, .2, 4);
        p.Box(.4, .45, .2, 3.6, 1.95, .6, c.Mix(Plum, .12), .1, .01, 0, Deep(c));
        p.Box(.42, .5, .55, 3.56, 1.98, .92, Cream, .2, .14, 4);
        p.Box(.5, .7, .88, 1.25, 1.8, 1.2, Honey.Mix(Cream, .3), .28, .18, 4);
        // The blanket's top at 1.0 is the plane on which OnTop draws the folded edge and the
        // stars, so change both together. Its end at 3.54 slips under the near arm, which starts
        // at 3.5.
        p.Box(1.7, .48, .7, 3.54, 2, 1.0, Mint, .22, .16, 4);
        p.OnTop(1, f =>
        {
            f.Rect(1.86, .66, .34, 1.16, Cream, .1);
            foreach (var (u, v) in new[] { (2.6, .9), (3.1, 1.3), (2.6, 1.6) })
                f.Shape(u, v, Forms.Star, Cream, .7);
        });
        yield return SofaBedArm(p, c);
        yield return SofaBedArm(p.Part("front"), c);
    }

    private static Piece SofaBedArm(Piece on, Col c) => on.Box(3.5, .1, .2, 4, 1.95, 1.05, c, .24, .2, 4);

    private static IEnumerable<Piece> Armchair(string name, Col c)
    {
        var p = new Piece(name, 2, 2)
            .Shadow(0, 0, 2, 2)
            .Legs(.3, Bark, .3);
        p.Box(.05, 0, .2, 1.95, .75, 2.15, c, .36, .26, 4);
        p.Box(0, .2, .2, .55, 1.95, 1.2, c, .26, .22, 4);
        p.Box(.45, .6, .2, 1.6, 1.9, .6, c.Mix(Plum, .12), .1, .01, 0, Deep(c));
        // Reaches from .5 to 1.54 and so overlaps both arms (.55 and 1.46), leaving no gap beside
        // the cushion.
        p.Box(.5, .6, .55, 1.54, 1.98, .96, c.Mix(Cream, .22), .22, .18, 4);
        yield return ArmchairArm(p, c);
        yield return ArmchairArm(p.Part("front"), c);
    }

    private static Piece ArmchairArm(Piece on, Col c) => on.Box(1.46, .2, .2, 2, 1.95, 1.2, c, .26, .22, 4);

    private static Piece Pouf()
    {
        // Turned takes pairs of height and radius: the body is widest, .49, at height .55 and
        // draws in to .3 at the top.
        var p = new Piece("pouf-berry", 1, 1)
            .Shadow(.06, .06, .94, .94, .44)
            .Turned(.5, .5, Berry, false, (.02, .36), (.2, .48), (.55, .49), (.82, .3));
        // seams run from the button on top down to the floor
        string seams = Each(new[] { -30, -15, 0, 15, 30 }, x => $"""
            <path d="M{Piece.N(x * .2)}-40Q{Piece.N(x * 1.05)}-34 {x}-14
                  Q{Piece.N(x * .95)} 4 {Piece.N(x * .72)} {Piece.N(16 - x * x * .009)}"/>
            """);
        // Eight steps of .785 radians make a full turn; 15 across against 7 down flattens the star
        // as seen at a slant.
        string creases = Each(8, i => $"""<path d="M0 0L{Piece.N(Math.Cos(i * .785) * 15)} {Piece.N(Math.Sin(i * .785) * 7)}"/>""");
        // The seams end lower in the middle than at the sides: 16 - x * x * .009 gives 16 for x =
        // 0 and 7.9 for x = 30, which follows the round foot. The creases are moved up by 39 to
        // surround the button.
        return p.Sketch(.5, .5, .15, $"""
            <g fill="none" stroke="{Deep(Berry)}" stroke-width="2" stroke-linecap="round" opacity=".5">
              {seams}
              <g transform="translate(0 -39)">{creases}</g></g>
            <g fill="none" stroke="{Glint(Berry)}" stroke-width="2" stroke-linecap="round" opacity=".4">
              <path d="M-26-21Q-28-11-25 0M-11-19Q-12-9-11 4"/></g>
            <ellipse cy="-38" rx="6" ry="3.6" fill="{Deep(Honey)}"/>
              <ellipse cy="-39.500" rx="6" ry="3.6" fill="{Honey}"/>
            """);
    }
}
