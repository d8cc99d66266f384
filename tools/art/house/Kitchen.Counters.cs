/*
 * Builds the juice bar, the coffee bar, the fruit stand and the popcorn cart. Both bars start from
 * Bar, whose counter top lies at 1.74, and put their own things on it; they yield the resting
 * piece first and then parts for what happens in use. JuiceBarrel and Glass draw the same objects
 * empty or full, so rest and use differ by an argument. The fruit stand and the cart are single
 * pieces built from the ground up.
 */
using static Art.Pal;

namespace Art;

/// <summary>Where people help themselves: juice, coffee, fruit, popcorn.</summary>
public static partial class Kitchen
{
    /// <summary>
    /// Gives back a counter that the caller goes on building on. Its surface is at 1.74 and its
    /// door front at y .93, so added things start at about 1.74 and stay behind the front edge at y
    /// 1.
    /// </summary>
    private static Piece Bar(string name, Col c)
    {
        var p = new Piece(name, 2, 1)
            .Shadow(0, 0, 2, 1)
            .Box(.05, .05, 0, 1.95, .86, .16, Plum, .04);
        p.Box(0, 0, .12, 2, .92, 1.62, c, .06, .04);
        p.Box(0, 0, 1.6, 2, 1, 1.74, Sand, .08, .05);
        return p.OnLeft(.93, f =>
        {
            f.Panel(.1, .26, .85, 1.22, c.Mix(Milk, .35), .08);
            f.Panel(1.05, .26, .85, 1.22, c.Mix(Milk, .35), .08);
            f.Knob(.82, 1.0, Honey);
            f.Knob(1.18, 1.0, Honey);
        });
    }

    /// <summary>
    /// With null for juice the inner path becomes an empty text and the glass stays empty; a colour
    /// fills it up to 15 of its 22 units. Rim and shine follow the juice, so they lie over it. The
    /// foot is at x, y, z, and negative SVG heights go upwards.
    /// </summary>
    private static void Glass(Piece p, double x, double y, double z, Col? juice) => p.Sketch(x, y, z, $"""
        <path d="M-7-22L-5 0Q0 3 5 0L7-22Z" fill="{Sky.Mix(Milk, .5)}" opacity=".75"/>
          {(juice is { } c ? $"<path d=\"M-6.2-15L-5 0Q0 3 5 0L6.2-15Q0-12-6.2-15Z\" fill=\"{c}\"/>" : "")}
        <ellipse cy="-22" rx="7" ry="2.6" fill="{Milk}" opacity=".8"/>
          <path d="M-3-18L-2-4" stroke="{Milk}" stroke-width="2" stroke-linecap="round" opacity=".8"/>
        """, 8, 25);

    private static IEnumerable<Piece> JuiceBar()
    {
        var p = Bar("juice-bar", Leaf.Mix(Mint, .35));
        JuiceBarrel(p, .55);
        p.Ball(1.4, .3, 1.9, .15, Apricot);
        p.Ball(1.66, .36, 1.9, .15, Apricot);
        p.Ball(1.54, .3, 2.1, .14, Apricot.Mix(Honey, .3));
        Glass(p, 1.2, .75, 1.76, null);
        Glass(p, 1.52, .78, 1.76, null);
        yield return p;

        var on = p.Part("on");
        // The barrel is painted again in the same place with a lower level: .38 puts the juice at
        // 1.88 + .38 = 2.26, against 2.43 at rest. What is missing shows up in the glasses.
        JuiceBarrel(on, .38);
        Glass(on, 1.2, .75, 1.76, Apricot);
        Glass(on, 1.52, .78, 1.76, Apricot);
        // A third glass stands in front of the barrel at the same x as its tap, and the stream
        // below starts at 20, just under the end of the tap at 19.
        Glass(on, .6, .85, 1.76, Apricot);
        yield return on.Sketch(.6, .42, 2.0, $"""
            <path d="M0 20V30" stroke="{Apricot}" stroke-width="3.5" stroke-linecap="round"/>
            """);
    }

    /// <summary>A glass barrel with a tap.</summary>
    private static void JuiceBarrel(Piece on, double full)
    {
        // The pairs are height and radius. The juice is a little narrower than the glass (.225 to
        // .235 against .25 to .27) and is drawn after it, since the glass isn't transparent. The
        // glass ends at 2.6, so full has to stay below .72.
        on.Turned(.6, .42, Coral, false, (1.74, .26), (1.86, .24));
        on.Turned(.6, .42, Sky.Mix(Milk, .45), false, (1.86, .25), (2.6, .27));
        on.Turned(.6, .42, Apricot.Mix(Honey, .35), false, (1.88, .225), (1.88 + full, .235));
        on.Turned(.6, .42, Coral, false, (2.6, .29), (2.7, .22));
        on.Ball(.6, .42, 2.77, .07, Honey);
        on.Sketch(.6, .42, 2.0, $"""
            <path d="M-9-26V4" stroke="{Milk}" stroke-width="3.5" stroke-linecap="round" opacity=".7"/>
              <path d="M0 12V19" stroke="{Slate}" stroke-width="6" stroke-linecap="round"/>
            """);
    }

    private static IEnumerable<Piece> CoffeeBar()
    {
        var p = Bar("coffee-bar", Coral);
        // The machine ends at y .62; its front is painted at .63 and the changing parts at .64, so
        // they come before it. Cup and stream use x .7, the middle of the opening (.42 + .56 / 2).
        p.Box(.3, .14, 1.74, 1.1, .62, 2.7, Slate.Mix(Milk, .15), .1, .06);
        p.OnLeft(.63, f =>
        {
            f.Sunk(.42, 1.82, .56, .46, Ink, .05);
            f.Knob(.52, 2.48, Coral, .07);
            f.Knob(.74, 2.48, Leaf, .07);
            f.Rect(.62, 2.2, .16, .1, Stone, .03);
        });
        p.Turned(1.45, .5, Honey, true, (1.74, .12), (1.9, .16));
        p.Turned(1.72, .62, Lagoon, true, (1.74, .12), (1.9, .16));
        yield return p;

        // The machine pours step by step: cup, stream, level in the window, and a white lamp that takes any colour.
        yield return p.Part("cup").Turned(.7, .78, Milk.Mix(Sand, .2), true, (1.76, .08), (1.92, .12));
        yield return p.Part("stream")
            .Sketch(.7, .64, 2.2, $"""<path d="M0 0V14" stroke="{Bark}" stroke-width="4" stroke-linecap="round"/>""", 3, 0)
            .Sketch(.7, .64, 1.95, "", 3)
            .Steam(.7, .78, 1.96);
        yield return p.Part("level").OnLeft(.64, f => f.Rect(.94, 1.86, .05, .32, Sky, .02));
        // The lid stands upright at the back, and the hollow is let into the top. The beans at
        // 2.66 with radius .07 reach 2.73, a little over the rim at 2.71, so they can be seen.
        yield return p.Part("open")
            .Box(.32, .12, 2.68, 1.08, .2, 3.2, Slate.Mix(Milk, .3), .04, .04)
            .Basin(.36, .2, 1.04, .56, 2.71, .12, Slate.Mix(Milk, .15), .08, Bark)
            .Ball(.55, .4, 2.66, .07, Bark).Ball(.72, .34, 2.66, .07, Bark.Mix(Wood, .3)).Ball(.86, .42, 2.66, .07, Bark);
        yield return p.Part("lamp").OnLeft(.64, f => f.Disc(.52, 2.48, .075, "#ffffff"));
    }

    private static Piece FruitStand()
    {
        var p = new Piece("fruit-stand", 1, 1)
            .Shadow(.05, .05, .95, .95, .1)
            .Legs(.7, Wood, .14, .07)
            .Box(.12, .12, .3, .88, .88, .36, Wood, .04, .02);
        p.Box(.02, .02, .65, .98, .98, 1.1, Honey, .08, .05);
        p.Basin(.08, .08, .92, .92, 1.1, .15, Honey, .05, Bark);
        Col[] rows = [Leaf.Mix(Honey, .25), Coral, Honey, Apricot];
        // Each row comes .2 further forward and .06 lower, from 1.3 at the back to 1.12 in front,
        // so all four show. Back to front is also the drawing order that lets near fruit cover far
        // fruit. The rows array needs a colour for each row.
        for (int row = 0; row < 4; row++)
            for (int i = 0; i < 4; i++)
                p.Ball(.19 + i * .205, .2 + row * .2, 1.3 - row * .06, .115, rows[row]);
        return p.OnLeft(.99, f =>
        {
            f.Rect(.06, .86, .88, .03, Deep(Honey), .01, .4);
            f.Shape(.5, .88, Forms.Heart, Cream, .8);
        });
    }

    private static Piece PopcornCart()
    {
        var p = new Piece("popcorn-cart", 1, 1)
            .Shadow(.05, .05, .95, .95, .1)
            .Box(.06, .1, .3, .94, .9, 1.3, Coral, .08, .05);
        p.OnLeft(.91, f =>
        {
            for (double u = .14; u < .9; u += .25)
                f.Rect(u, .34, .12, .9, Cream);
            f.Disc(.5, .3, .27, Ink);
            f.Disc(.5, .3, .2, Honey);
            f.Disc(.5, .3, .06, Ink);
        });
        // The case is an opaque pale box, so the popcorn is drawn after it, along its front (y
        // about .85) and its right side (x .86), and seems to lie behind glass.
        p.Box(.1, .14, 1.3, .9, .86, 2.2, Sky.Mix(Milk, .55), .06, .03);
        foreach (var (x, y, z) in new[]
        {
            (.3, .84, 1.42), (.5, .86, 1.46), (.7, .84, 1.42), (.4, .86, 1.6), (.62, .86, 1.6), (.86, .6, 1.45), (.86, .35, 1.45),
            (.86, .5, 1.62),
        })
            p.Ball(x, y, z, .12, Cream.Mix(Honey, .22));
        // Posts stand at three corners, from the case's floor at 1.3 to the roof at 2.2. The
        // fourth corner, at the back left, is hidden by the case.
        p.Post(.08, .92, 1.3, 2.2, .04, Honey);
        p.Post(.92, .92, 1.3, 2.2, .04, Honey);
        p.Post(.92, .1, 1.3, 2.2, .04, Honey);
        p.Box(0, 0, 2.2, 1, 1, 2.36, Coral, .12, .05);
        return p.Box(.2, .2, 2.36, .8, .8, 2.54, Cream, .14, .08, 3);
    }
}
