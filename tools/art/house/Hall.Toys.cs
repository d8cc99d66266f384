/*
 * Draws the shelf, the toy box and the loose balls. LowShelf and ToyBox yield the resting piece
 * first and then named parts that carry just what changes or has to lie in front. Those parts
 * repeat measures of the resting piece, so a change to one must be made in the other too.
 * BooksAndToys, ToyBoxFront and Bear add to a face or piece handed in by the caller.
 */
using static Art.Pal;

namespace Art;

/// <summary>The toy box, the low shelf and the balls.</summary>
public static partial class Hall
{
    private static IEnumerable<Piece> LowShelf()
    {
        var p = new Piece("low-shelf", 2, 1)
            .Shadow(0, 0, 2, 1)
            .Box(0, 0, 0, 2, .95, 1.7, Wood, .08, .05);
        // The front is at y = .95; .96 puts the drawing just before it, and the open part uses .97
        // to lie before this one.
        p.OnLeft(.96, BooksAndToys);
        p.Turned(.45, .45, Lagoon, true, (1.72, .12), (1.9, .2), (2.05, .15));
        // The leaves start at 2.03, a little below the pot's rim at 2.05, so that they seem to
        // grow out of it.
        p.Sketch(
            .45, .45, 2.03, Forms.Blade(-35, 34, 8, Leaf) + Forms.Blade(30, 36, 8, Pine) + Forms.Blade(0, 44, 9, Leaf), 26, 44);
        yield return p;

        // books taken out and lying open on top
        var open = p.Part("open").Stand(0, 0, 2, 1, 1.9);
        open.OnLeft(.97, f =>
        {
            // Repeats the upper compartment of BooksAndToys with the same numbers and so paints
            // over its full row; the books then fill .62 instead of 1.15, and one leans beside
            // them.
            f.Sunk(.1, .9, 1.8, .66, Bark.Mix(Plum, .3), .05);
            f.Books(.16, .92, .62, .58, 2);
            f.Path("M84 92L108 140L124 132L102 92Z", Coral);
        });
        yield return open.OnTop(1.72, f =>
        {
            // The cover spans 1.05 to 1.85. The pages end at 1.44 and start again at 1.46, so a
            // line of cover shows as the spine.
            f.Rect(1.05, .2, .8, .6, Coral, .04);
            f.Rect(1.08, .23, .36, .54, Milk, .04);
            f.Rect(1.46, .23, .36, .54, Milk, .04);
            f.Rect(1.14, .34, .24, .05, Slate, 0, .5);
            f.Rect(1.14, .46, .24, .05, Slate, 0, .5);
            f.Disc(1.64, .5, .13, Honey);
        });
    }

    /// <summary>
    /// Sinks the three compartments first, since whatever is drawn before them would be covered.
    /// The things inside start about .02 above a compartment's floor.
    /// </summary>
    private static void BooksAndToys(Face f)
    {
        f.Sunk(.1, .14, .86, .66, Bark.Mix(Plum, .3), .05);
        f.Sunk(1.04, .14, .86, .66, Bark.Mix(Plum, .3), .05);
        f.Sunk(.1, .9, 1.8, .66, Bark.Mix(Plum, .3), .05);
        f.Books(.16, .92, 1.15, .58, 2);
        f.Books(1.1, .16, .74, .56, 5);
        f.Disc(1.6, 1.13, .2, Coral);
        f.Disc(1.54, 1.2, .06, Milk, .6);
        f.Rect(.18, .17, .66, .3, Honey, .05);
        f.Rect(.38, .3, .26, .06, Cream, .03);
        f.Rect(.24, .47, .54, .18, Lagoon, .04);
    }

    private static IEnumerable<Piece> ToyBox()
    {
        var p = new Piece("toy-box", 2, 1).Shadow(0, 0, 2, 1);
        p.Box(0, 0, 0, 2, 1, .95, Honey, .14, .06);
        p.Basin(.12, .12, 1.88, .88, .95, .4, Honey, .1);
        // The balls are centred near the rim at .95, so roughly their upper halves show above it
        // once ToyBoxFront has covered the rest.
        p.Ball(.45, .45, 1.0, .3, Coral);
        p.Ball(1.55, .45, .98, .27, Sky);
        Bear(p, 1.0, .52, .92);
        yield return ToyBoxFront(p);
        yield return ToyBoxFront(p.Part("front"));

        // the toys jump up while somebody rummages
        var open = p.Part("open");
        // This part brings its own hollow, toys and front walls but no shadow or body. The ball at
        // 1.5 with radius .3 ends at 1.2, clear of the rim.
        open.Basin(.12, .12, 1.88, .88, .95, .4, Honey, .1);
        open.Ball(.35, .4, 1.5, .3, Coral);
        open.Ball(1.65, .4, 1.75, .27, Sky);
        open.Ball(1.3, .3, 1.2, .2, Leaf);
        Bear(open, .95, .5, 1.35);
        yield return ToyBoxFront(open);
    }

    /// <summary>
    /// Paints the near walls once more, over the toys, so that these seem to stand inside; hence it
    /// comes last on a piece. The walls start at .88 and 1.87, where the hollow of ToyBox ends.
    /// </summary>
    private static Piece ToyBoxFront(Piece on)
    {
        on.Box(0, .88, 0, 2, 1, .95, Honey, .06, .04);
        on.Box(1.87, 0, 0, 2, 1, .95, Honey, .06, .04);
        return on.OnLeft(1.01, f =>
        {
            f.Shape(1, .48, Forms.Star, Cream, 1, $"stroke=\"{Cream}\" stroke-width=\"6\" stroke-linejoin=\"round\"");
            f.Disc(.35, .48, .12, Coral);
            f.Disc(1.65, .48, .12, Lagoon);
            f.Disc(.32, .52, .03, Milk, .6);
            f.Disc(1.62, .52, .03, Milk, .6);
        });
    }

    /// <summary>
    /// Drawn upwards from the point given. The ears reach 42 + 8 = 50, the height passed at the
    /// end, while the body hangs 5 below the point and is hidden by the front wall.
    /// </summary>
    private static void Bear(Piece p, double x, double y, double z) => p.Sketch(x, y, z, $"""
        <g fill="{Wood}">
          <circle cx="-14" cy="-42" r="8"/>
          <circle cx="14" cy="-42" r="8"/>
          <circle cy="-28" r="20"/>
          <ellipse cy="-4" rx="15" ry="9"/></g>
        <circle cx="-14" cy="-42" r="4" fill="{Sand}"/>
          <circle cx="14" cy="-42" r="4" fill="{Sand}"/>
          <ellipse cy="-22" rx="9" ry="7" fill="{Cream}"/>
          <ellipse cy="-25" rx="3.5" ry="2.5" fill="{Ink}"/>
        <circle cx="-8" cy="-31" r="2.5" fill="{Ink}"/>
          <circle cx="8" cy="-31" r="2.5" fill="{Ink}"/>
          <path d="M-14-40A20 20 0 0 1 2-47" fill="none" stroke="{Glint(Wood)}" stroke-width="2.5" stroke-linecap="round"
            opacity=".6"/>
        """, 24, 50);

    private static Piece Ball(string name, Col c, Col band)
    {
        var p = new Piece(name, 1, 1)
            .Shadow(.24, .24, .76, .76, .25)
            .Ball(.5, .5, .42, .36, c);
        // Uses the ball's own centre, .42 high, as its origin, so the band curves around the
        // middle. Move both together.
        return p.Sketch(.5, .5, .42, $"""
            <path d="M-23-8Q0 7 23-8L24 2Q0 17-24 2Z" fill="{band}"/>
              <path d="M-23-8Q0 7 23-8" fill="none" stroke="{Milk}" stroke-width="2" opacity=".6"/>
              <ellipse cx="-9" cy="-14" rx="6" ry="4" fill="{Milk}" opacity=".65" transform="rotate(-30 -9 -14)"/>
            """);
    }
}
