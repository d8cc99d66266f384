/*
 * Draws the television sets, the pictures that can be laid over their screens and the light they
 * give off. Tv paints a set with Hills already showing, and TvPictures yields flat pieces of the
 * same 3 by 1 size that cover it. Screen frames a picture with background and reflection and takes
 * the drawing itself as a callback. The layers depend on small steps in depth: case at .62,
 * built-in picture at .63, overlays at .64 and light at .65.
 */
using static Art.Pal;

namespace Art;

/// <summary>The television and what is on.</summary>
public static partial class Hall
{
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
        // A low foot between body and screen: it fills 1.1 to 1.2, and the case begins just above
        // at 1.22.
        p.Box(1.1, .35, 1.1, 1.9, .75, 1.2, Ink, .1, .03);
        p.Box(.3, .38, 1.22, 2.7, .62, 2.75, Ink.Mix(Slate, .25), .1, .05);
        return p.OnLeft(.63, f => Screen(f, Hills));
    }

    /// <summary>
    /// Glass first, then the picture, then the pale reflection, which thus lies over whatever the
    /// callback draws. Nothing here clips, so a callback has to stay within .42 to 2.58 across and
    /// 1.34 to 2.62 up.
    /// </summary>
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
        // Path numbers are hundredths, so 42 to 258 is the full width of the glass. The curves at
        // 134 to 144 repeat its corner radius of .1.
        f.Path("M42 145Q90 215 150 165Q205 130 258 185V144Q258 134 248 134H52Q42 134 42 144Z", Leaf);
        f.Path("M42 145Q120 180 258 150V144Q258 134 248 134H52Q42 134 42 144Z", Pine);
    }

    // What is on, one after the other; each covers the picture of either television.
    private static IEnumerable<Piece> TvPictures()
    {
        yield return TvPicture("fish", Fish);
        yield return TvPicture("race", Race);
        yield return TvPicture("balloon", Balloon);
        // The callback covers the whole glass with a dark tone, yet the reflection stays visible
        // because Screen adds it afterwards.
        yield return new Piece("tv-off", 3, 1).Stand(0, .63, 3, .63, 2.75).OnLeft(.64, f => Screen(f, static g => g.Rect(.42, 1.34, 2.16, 1.28, Ink.Mix(Slate, .35), .1)));
        yield return ScreenLight(new Piece("tv-light", 3, 1).Stand(0, .63, 3, .63, 2.75));
    }

    /// <summary>
    /// The stand is a plane without depth at y = .63, as high as the top of the case, 2.75.
    /// </summary>
    private static Piece TvPicture(string name, Action<Face> draw) =>
        new Piece("tv-" + name, 3, 1)
            .Stand(0, .63, 3, .63, 2.75)
            .OnLeft(.64, f => Screen(f, draw));

    /// <summary>What the screen throws into the room. White, so that it takes any colour.</summary>
    private static Piece ScreenLight(Piece p)
    {
        // The id has to match url(#light) in the ellipse below. White fades from .8 in the centre
        // through .3 halfway to nothing at the rim.
        p.Define("light", """
            <radialGradient id="light">
              <stop stop-color="#fff" stop-opacity=".8"/>
              <stop offset=".5" stop-color="#fff" stop-opacity=".3"/>
              <stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>
            """);
        p.OnLeft(.65, f => f.Rect(.42, 1.34, 2.16, 1.28, "#ffffff", .1, .35));
        // The centre of the glass: (.42 + 2.58) / 2 = 1.5 and (1.34 + 2.62) / 2 = 1.98.
        p.Sketch(1.5, .65, 1.98, """<ellipse rx="112" ry="92" fill="url(#light)"/>""", 112, 92);
        // An empty sketch that adds no drawing but claims room 92 downwards; the call before
        // covers just the upper half of the ellipse.
        return p.Sketch(1.5, .65, 1.98, "", 112, -92);
    }

    private static void Fish(Face f)
    {
        // Covers the sky that Screen has laid down with water. Race and Balloon leave that sky in
        // view.
        f.Rect(.42, 1.34, 2.16, 1.28, Lagoon, .1);
        f.Path("M42 150Q100 176 160 156T258 160V144Q258 134 248 134H52Q42 134 42 144Z", Sand);
        f.Path("M112 200Q140 232 176 200L200 220V178L176 198Q140 166 112 200Z", Apricot);
        f.Disc(1.28, 2.04, .05, Ink);
        f.Path("M150 216Q160 200 150 183L160 182Q170 200 160 215Z", Milk);
        f.Disc(.85, 2.2, .07, Milk, .7);
        f.Disc(.78, 2.36, .05, Milk, .7);
        f.Line("M222 150Q212 170 222 186T218 214", Leaf, .06);
    }

    private static void Race(Face f)
    {
        // The road fills 1.34 to 1.78 and the grass strip begins exactly there. Wheels come after
        // the car body, whose lower edge at 168 runs through their centres at 1.67.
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
    }

    private static void Balloon(Face f)
    {
        f.Shape(.85, 1.75, Forms.Cloud, Milk, 1.2);
        f.Shape(2.15, 2.2, Forms.Cloud, Milk);
        // The envelope's arc tops out at about 260, just under the glass edge at 262. The stripe
        // follows on top of it, then basket and ropes.
        f.Path("M150 184Q112 210 118 232A32 28 0 0 0 182 232Q188 210 150 184Z", Coral);
        f.Path("M150 184Q136 214 142 258H158Q164 214 150 184Z", Honey);
        f.Rect(1.42, 1.6, .16, .13, Bark, .03);
        f.Line("M144 172L140 194M156 172L160 194", Bark, .02);
    }
}
