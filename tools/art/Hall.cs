using static Art.Pal;

namespace Art;

/// <summary>The living room. Backs stand at y = 0 (the right-hand wall), fronts look to the lower left.</summary>
public static class Hall
{
    public static IEnumerable<Piece> All() =>
    [
        .. Sofa("sofa-lagoon", Lagoon, Honey), .. Sofa("sofa-berry", Berry, Cream), .. Sofa("sofa-leaf", Leaf, Apricot),
        .. SofaBed(), .. Armchair("armchair-coral", Coral), .. Armchair("armchair-honey", Honey),
        .. Armchair("armchair-lilac", Lilac), Tv("tv-wood", Wood, Cream, Honey),
        Tv("tv-milk", Milk.Mix(Sky, .22), Sky.Mix(Milk, .35), Coral), .. TvPictures(), RugSun(), StarMat(),
        .. Lamp("lamp-honey", Honey, Wood), .. LowShelf(), .. ToyBox(), Pouf(), Palm(), FlowerTable(),
        Ball("cuddle-ball", Berry, Honey), Ball("rolling-ball", Sky, Coral),
    ];

    private static IEnumerable<Piece> Sofa(string name, Col c, Col pillow)
    {
        Piece NearArm(Piece on) => on.Box(3.38, .1, .2, 4, 1.95, 1.25, c, .28, .24, 4);

        var p = new Piece(name, 4, 2)
            .Shadow(0, 0, 4, 2)
            .Legs(.3, Bark, .32);
        p.Box(.1, 0, .2, 3.9, .7, 1.95, c, .3, .22, 4);
        for (int i = 0; i < 2; i++)
            p.Box(.52 + i * 1.48, .35, .8, 2 + i * 1.48, .85, 1.85, c.Mix(Milk, .12), .22, .2, 4);
        p.Box(0, .1, .2, .62, 1.95, 1.25, c, .28, .24, 4);
        p.Box(.5, .5, .2, 3.5, 1.92, .62, c.Mix(Plum, .12), .1, .01, 0, Deep(c));
        for (int i = 0; i < 2; i++)
            p.Box(.54 + i * 1.46, .75, .55, 2 + i * 1.46, 1.98, .95, c.Mix(Milk, .12), .2, .16, 4);
        Pillow(p, 1.15, .95, pillow);
        yield return NearArm(p);
        yield return NearArm(p.Part("front"));
    }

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
        Piece NearArm(Piece on) => on.Box(3.5, .1, .2, 4, 1.95, 1.05, c, .24, .2, 4);

        var p = new Piece("sofa-bed", 4, 2)
            .Shadow(0, 0, 4, 2)
            .Legs(.3, Bark, .32);
        p.Box(.1, 0, .2, 3.9, .55, 1.75, c, .26, .22, 4);
        p.Box(0, .1, .2, .5, 1.95, 1.05, c, .24, .2, 4);
        p.Box(.4, .45, .2, 3.6, 1.95, .6, c.Mix(Plum, .12), .1, .01, 0, Deep(c));
        p.Box(.42, .5, .55, 3.56, 1.98, .92, Cream, .2, .14, 4);
        p.Box(.5, .7, .88, 1.25, 1.8, 1.2, Honey.Mix(Cream, .3), .28, .18, 4);
        p.Box(1.7, .48, .7, 3.54, 2, 1.0, Mint, .22, .16, 4);
        p.OnTop(1, f =>
        {
            f.Rect(1.86, .66, .34, 1.16, Cream, .1);
            foreach (var (u, v) in new[] { (2.6, .9), (3.1, 1.3), (2.6, 1.6) })
                f.Shape(u, v, Forms.Star, Cream, .7);
        });
        yield return NearArm(p);
        yield return NearArm(p.Part("front"));
    }

    private static IEnumerable<Piece> Armchair(string name, Col c)
    {
        Piece NearArm(Piece on) => on.Box(1.46, .2, .2, 2, 1.95, 1.2, c, .26, .22, 4);

        var p = new Piece(name, 2, 2)
            .Shadow(0, 0, 2, 2)
            .Legs(.3, Bark, .3);
        p.Box(.05, 0, .2, 1.95, .75, 2.15, c, .36, .26, 4);
        p.Box(0, .2, .2, .55, 1.95, 1.2, c, .26, .22, 4);
        p.Box(.45, .6, .2, 1.6, 1.9, .6, c.Mix(Plum, .12), .1, .01, 0, Deep(c));
        p.Box(.5, .6, .55, 1.54, 1.98, .96, c.Mix(Cream, .22), .22, .18, 4);
        yield return NearArm(p);
        yield return NearArm(p.Part("front"));
    }

    private static Piece Tv(string name, Col body, Col left, Col right)
    {
        var p = new Piece(name, 3, 1)
            .Shadow(0, 0, 3, 1)
            .Legs(.3, Bark);
        p.Box(0, 0, .25, 3, 1, 1.1, body, .12, .05);
        p.OnLeft(1.01, f =>
        {
            f.Panel(.12, .36, 1.32, .6, left, .1);
            f.Panel(1.56, .36, 1.32, .6, right, .1);
            f.Knob(1.3, .66, Coral.Mix(Milk, .1));
            f.Knob(1.7, .66, Cream);
        });
        p.Box(1.1, .35, 1.1, 1.9, .75, 1.2, Ink, .1, .03);
        p.Box(.3, .38, 1.22, 2.7, .62, 2.75, Ink.Mix(Slate, .25), .1, .05);
        return p.OnLeft(.63, f => Screen(f, Hills));
    }

    private static void Screen(Face f, Action<Face> picture)
    {
        f.Rect(.42, 1.34, 2.16, 1.28, Sky.Mix(Milk, .2), .1);
        picture(f);
        f.Path("M60 262L104 262L62 190L42 205V250Q42 262 60 262Z", Milk, "opacity=\".35\"");
    }

    private static void Hills(Face f)
    {
        f.Disc(2.1, 2.25, .2, Honey);
        f.Shape(1.2, 2.3, Forms.Cloud, Milk);
        f.Path("M42 145Q90 215 150 165Q205 130 258 185V144Q258 134 248 134H52Q42 134 42 144Z", Leaf);
        f.Path("M42 145Q120 180 258 150V144Q258 134 248 134H52Q42 134 42 144Z", Pine);
    }

    // What is on, one after the other; each covers the picture of either television.
    private static IEnumerable<Piece> TvPictures()
    {
        Piece Picture(string name, Action<Face> draw) =>
            new Piece("tv-" + name, 3, 1)
                .Stand(0, .63, 3, .63, 2.75)
                .OnLeft(.64, f => Screen(f, draw));

        yield return Picture("fish", f =>
        {
            f.Rect(.42, 1.34, 2.16, 1.28, Lagoon, .1);
            f.Path("M42 150Q100 176 160 156T258 160V144Q258 134 248 134H52Q42 134 42 144Z", Sand);
            f.Path("M112 200Q140 232 176 200L200 220V178L176 198Q140 166 112 200Z", Apricot);
            f.Disc(1.28, 2.04, .05, Ink);
            f.Path("M150 216Q160 200 150 183L160 182Q170 200 160 215Z", Milk);
            f.Disc(.85, 2.2, .07, Milk, .7);
            f.Disc(.78, 2.36, .05, Milk, .7);
            f.Line("M222 150Q212 170 222 186T218 214", Leaf, .06);
        });
        yield return Picture("race", f =>
        {
            f.Path("M42 134H258V178H42Z", Slate);
            f.Rect(.42, 1.78, 2.16, .1, Leaf);
            f.Rect(.6, 1.54, .4, .05, Milk);
            f.Rect(1.3, 1.54, .4, .05, Milk);
            f.Rect(2, 1.54, .4, .05, Milk);
            f.Path("M96 168Q96 190 120 192L134 214H168L184 192Q204 190 204 168Z", Coral);
            f.Path("M132 194L140 208H150V194ZM156 194V208H165L174 194Z", Sky.Mix(Milk, .5));
            f.Disc(1.2, 1.67, .12, Ink);
            f.Disc(1.8, 1.67, .12, Ink);
            f.Disc(1.2, 1.67, .05, Stone);
            f.Disc(1.8, 1.67, .05, Stone);
        });
        yield return Picture("balloon", f =>
        {
            f.Shape(.85, 1.75, Forms.Cloud, Milk, 1.2);
            f.Shape(2.15, 2.2, Forms.Cloud, Milk);
            f.Path("M150 184Q112 210 118 232A32 28 0 0 0 182 232Q188 210 150 184Z", Coral);
            f.Path("M150 184Q136 214 142 258H158Q164 214 150 184Z", Honey);
            f.Rect(1.42, 1.6, .16, .13, Bark, .03);
            f.Line("M144 172L140 194M156 172L160 194", Bark, .02);
        });
    }

    private static Piece RugSun()
    {
        var p = new Piece("rug-sun", 4, 3).Box(.05, .05, 0, 3.95, 2.95, .06, Berry.Mix(Cream, .35), .9, .03);
        return p.OnTop(.06, f =>
        {
            f.Rect(.2, .2, 3.6, 2.6, Cream, .78);
            f.Rect(.34, .34, 3.32, 2.32, Coral.Mix(Cream, .35), .68);
            f.Rect(.72, .72, 2.56, 1.56, Cream, .5);
            f.Rect(.84, .84, 2.32, 1.32, Honey.Mix(Cream, .3), .42);
            for (int i = 0; i < 10; i++)
                f.Disc(2 + Math.Cos(i * .628) * .52, 1.5 + Math.Sin(i * .628) * .52, .08, Apricot);
            f.Disc(2, 1.5, .38, Cream);
            f.Disc(2, 1.5, .3, Honey);
            f.Disc(1.1, 1.5, .11, Lagoon);
            f.Disc(2.9, 1.5, .11, Lagoon);
        });
    }

    private static Piece StarMat() =>
        new Piece("star-mat", 2, 2)
            .Box(.05, .05, 0, 1.95, 1.95, .1, Lilac, .3, .04)
            .OnTop(.1, f =>
            {
                f.Rect(.18, .18, 1.64, 1.64, Lilac.Mix(Milk, .4), .22);
                f.Shape(1, 1, Forms.Star, Honey, 2.6, $"stroke=\"{Honey}\" stroke-width=\"6\" stroke-linejoin=\"round\"");
                foreach (var (u, v, c) in new[] { (.4, .4, Coral), (1.6, .4, Lagoon), (.4, 1.6, Leaf), (1.6, 1.6, Berry) })
                    f.Disc(u, v, .13, c);
            });

    public static IEnumerable<Piece> Lamp(string name, Col shade, Col pole)
    {
        var p = new Piece(name, 1, 1).Shadow(.15, .15, .85, .85, .35);
        p.Box(.2, .2, 0, .8, .8, .12, Bark, .3, .04);
        p.Post(.5, .5, .1, 2.6, .045, pole);
        yield return p.Turned(.5, .5, shade, true, (2.35, .48), (2.85, .38), (3.2, .27));

        var lit = Glow(p.Part("on"), .5, .5, 2.7, 74);
        lit.Turned(.5, .5, shade.Mix("#fff6b0", .62), true, (2.35, .48), (2.85, .38), (3.2, .27));
        yield return lit.Ball(.5, .5, 3.14, .12, "#fffbe0");
    }

    public static Piece Glow(Piece p, double x, double y, double z, double r)
    {
        p.Define("glow", """
            <radialGradient id="glow">
              <stop stop-color="#fff2a8" stop-opacity=".75"/>
              <stop offset=".5" stop-color="#ffe08a" stop-opacity=".3"/>
              <stop offset="1" stop-color="#ffe08a" stop-opacity="0"/></radialGradient>
            """);
        p.Sketch(x, y, z, $"""<circle r="{Piece.N(r)}" fill="url(#glow)"/>""", r, r);
        return p.Sketch(x, y, z, "", r, -r);
    }

    private static IEnumerable<Piece> LowShelf()
    {
        var p = new Piece("low-shelf", 2, 1)
            .Shadow(0, 0, 2, 1)
            .Box(0, 0, 0, 2, .95, 1.7, Wood, .08, .05);
        p.OnLeft(.96, f =>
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
        });
        p.Turned(.45, .45, Lagoon, true, (1.72, .12), (1.9, .2), (2.05, .15));
        p.Sketch(
            .45, .45, 2.03, Forms.Blade(-35, 34, 8, Leaf) + Forms.Blade(30, 36, 8, Pine) + Forms.Blade(0, 44, 9, Leaf), 26, 44);
        yield return p;

        // books taken out and lying open on top
        var open = p.Part("open").Stand(0, 0, 2, 1, 1.9);
        open.OnLeft(.97, f =>
        {
            f.Sunk(.1, .9, 1.8, .66, Bark.Mix(Plum, .3), .05);
            f.Books(.16, .92, .62, .58, 2);
            f.Path("M84 92L108 140L124 132L102 92Z", Coral);
        });
        yield return open.OnTop(1.72, f =>
        {
            f.Rect(1.05, .2, .8, .6, Coral, .04);
            f.Rect(1.08, .23, .36, .54, Milk, .04);
            f.Rect(1.46, .23, .36, .54, Milk, .04);
            f.Rect(1.14, .34, .24, .05, Slate, 0, .5);
            f.Rect(1.14, .46, .24, .05, Slate, 0, .5);
            f.Disc(1.64, .5, .13, Honey);
        });
    }

    private static IEnumerable<Piece> ToyBox()
    {
        Piece Front(Piece on)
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

        var p = new Piece("toy-box", 2, 1).Shadow(0, 0, 2, 1);
        p.Box(0, 0, 0, 2, 1, .95, Honey, .14, .06);
        p.Basin(.12, .12, 1.88, .88, .95, .4, Honey, .1);
        p.Ball(.45, .45, 1.0, .3, Coral);
        p.Ball(1.55, .45, .98, .27, Sky);
        Bear(p, 1.0, .52, .92);
        yield return Front(p);
        yield return Front(p.Part("front"));

        // the toys jump up while somebody rummages
        var open = p.Part("open");
        open.Basin(.12, .12, 1.88, .88, .95, .4, Honey, .1);
        open.Ball(.35, .4, 1.5, .3, Coral);
        open.Ball(1.65, .4, 1.75, .27, Sky);
        open.Ball(1.3, .3, 1.2, .2, Leaf);
        Bear(open, .95, .5, 1.35);
        yield return Front(open);
    }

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

    private static Piece Pouf()
    {
        var p = new Piece("pouf-berry", 1, 1)
            .Shadow(.06, .06, .94, .94, .44)
            .Turned(.5, .5, Berry, false, (.02, .36), (.2, .48), (.55, .49), (.82, .3));
        // seams run from the button on top down to the floor
        string seams = string.Concat(
            new[] { -30, -15, 0, 15, 30 }
                .Select(x => $"""
                    <path d="M{Piece.N(x * .2)}-40Q{Piece.N(x * 1.05)}-34 {x}-14
                          Q{Piece.N(x * .95)} 4 {Piece.N(x * .72)} {Piece.N(16 - x * x * .009)}"/>
                    """));
        string creases = string.Concat(
            Enumerable.Range(0, 8)
                .Select(i => $"""<path d="M0 0L{Piece.N(Math.Cos(i * .785) * 15)} {Piece.N(Math.Sin(i * .785) * 7)}"/>"""));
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

    private static Piece Palm()
    {
        var p = new Piece("palm", 1, 1).Shadow(.1, .1, .9, .9, .4);
        p.Turned(.5, .5, Apricot, true, (0, .24), (.35, .33), (.72, .38));
        string leaves = "";
        foreach (var (angle, length, wide, c) in new[]
        {
            (-62.0, 62.0, 17.0, Pine), (58, 66, 17, Pine), (-28, 92, 18, Pine), (30, 94, 18, Leaf), (-46, 74, 17, Leaf),
            (0, 104, 19, Leaf), (46, 70, 16, Leaf.Mix(Honey, .2)), (-14, 76, 15, Leaf.Mix(Honey, .25)),
            (16, 60, 14, Leaf.Mix(Honey, .35)),
        })
            leaves += Forms.Blade(angle, length, wide, c);
        return p.Sketch(.5, .5, .68, leaves, 62, 106);
    }

    private static Piece FlowerTable()
    {
        var p = new Piece("flower-table", 2, 1)
            .Shadow(0, 0, 2, 1)
            .Legs(.9, Wood, .16, .08)
            .Box(0, 0, .85, 2, 1, 1.0, Wood, .12, .05);
        foreach (var (x, pot, flower) in new[] { (.45, Lagoon, Coral), (1.05, Honey, Berry), (1.6, Coral, Honey) })
        {
            p.Turned(x, .5, pot, true, (1.0, .15), (1.2, .21), (1.32, .2));
            Flower(p, x, .5, 1.3, flower);
        }
        return p;
    }

    public static void Flower(Piece p, double x, double y, double z, Col c)
    {
        string petals = string.Concat(
            Enumerable.Range(0, 6).Select(i => $"""<ellipse cy="-9" rx="5.5" ry="8" transform="rotate({i * 60})"/>"""));
        p.Sketch(x, y, z, $"""
            {Forms.Blade(-48, 24, 7, Pine)}{Forms.Blade(46, 26, 7, Leaf)}
              <path d="M0 0Q-2-20 0-34" stroke="{Pine}" stroke-width="3.5" fill="none"/>
              <g transform="translate(0 -38)">
                <g fill="{c}">{petals}</g>
                <circle r="5.5" fill="{Honey.Mix(Milk, .35)}"/></g>
            """, 20, 56);
    }

    private static Piece Ball(string name, Col c, Col band)
    {
        var p = new Piece(name, 1, 1)
            .Shadow(.24, .24, .76, .76, .25)
            .Ball(.5, .5, .42, .36, c);
        return p.Sketch(.5, .5, .42, $"""
            <path d="M-23-8Q0 7 23-8L24 2Q0 17-24 2Z" fill="{band}"/>
              <path d="M-23-8Q0 7 23-8" fill="none" stroke="{Milk}" stroke-width="2" opacity=".6"/>
              <ellipse cx="-9" cy="-14" rx="6" ry="4" fill="{Milk}" opacity=".65" transform="rotate(-30 -9 -14)"/>
            """);
    }
}
