/*
 * Composes small SVG pictures from text fragments and yields them one by one from All, each
 * wrapped by Centred or Of in its own canvas. Later shapes in a body paint over earlier ones, so
 * the order of fragments is the layering: usually a faint shadow, then a darker lip, then the face
 * and its highlight. Gradients and clip paths are found by id through the defs handed over with
 * the body. Ids such as "face" recur with other colours, which works because each picture is a
 * separate SVG document. Coordinates run downwards, mostly from an origin in the middle of the
 * canvas.
 */
using static Art.Pal;
using static Art.UiPiece;

namespace Art;

/// <summary>Small things of the interface that aren't buttons: coins, stars, padlock, switches, rings, flags.</summary>
public static class UiThings
{
    /// <summary>
    /// CoinFace refers to both of these gradients by id, so a picture that embeds a coin must carry
    /// this string in its defs. The "coin-" prefix keeps them apart from an id like "face" in the
    /// same picture.
    /// </summary>
    public static readonly string CoinDefs = Down("coin-rim", -22, 22, (0, "#ffd06c", 1), (1, "#ef9f3c", 1))
        + Down("coin-face", -17, 17, (0, "#ffe9a9", 1), (1, "#f9c258", 1));
    /// <summary>
    /// Ten corners around the origin, the outer ones about 34 units away. Star widens this outline
    /// by a stroke, so the drawn star is larger than these numbers.
    /// </summary>
    private const string StarShape = "M0 -34L10.6 -12.6L34 -9.4L17 7L21.2 30.400L0 19.4L-21.2 30.400L-17 7L-34 -9.4L-10.6 -12.6Z";

    public static IEnumerable<UiPiece> All()
    {
        // The five coin frames share one canvas and one middle, so swapping one for the next turns
        // the coin without moving it. Give a further frame the same 52 by 56.
        yield return Centred("coin", 52, 56, CoinFace(1), CoinDefs);
        yield return Centred("coin-turn-1", 52, 56, CoinFace(.78), CoinDefs);
        yield return Centred("coin-turn-2", 52, 56, CoinFace(.42), CoinDefs);
        // .1 lies below the least width in CoinFace, so this frame is drawn .12 wide, nearly edge
        // on.
        yield return Centred("coin-turn-3", 52, 56, CoinFace(.1), CoinDefs);
        // Below zero the face moves to the right of the edge instead of the left, which shows the
        // coin past its edge-on position.
        yield return Centred("coin-turn-4", 52, 56, CoinFace(-.6), CoinDefs);
        yield return StarEmpty();
        yield return StarLit();
        yield return StarGlow();
        // An iterator can't yield a whole sequence at once, so each group is passed on piece by
        // piece, in its own order.
        foreach (UiPiece piece in Padlocks())
            yield return piece;
        foreach (UiPiece piece in Switches())
            yield return piece;
        foreach (UiPiece piece in Rings())
            yield return piece;
        foreach (UiPiece piece in Ropes())
            yield return piece;
        yield return Flag("English", UnionFlag());
        // The stripes start at -40, -13.4 and 13.3 and are 27 high, so each one overlaps its
        // neighbour by .3 or .4 and no gap shows between them. The outer two look lower than the
        // middle one, because Flag clips the cloth at -36 and 36.
        yield return Flag("Russian", $"""
            <rect fill="{Milk}" x="-60" y="-40" width="120" height="27"/>
              <rect fill="#3b6fc4" x="-60" y="-13.4" width="120" height="27"/>
              <rect fill="{Coral.Mix(Berry, .4)}" x="-60" y="13.3" width="120" height="27"/>
            """);
        yield return NoInternet();
        // The arrow comes after the clipped doorway group and outside it, so it can run from x 14
        // out to 124 although the doorway ends at 68. The doorway's clipPath stands in the body
        // rather than in the defs, which works because SVG doesn't paint a clipPath itself.
        yield return WayOut();
    }

    /// <summary>A coin turned about its upright axis: 1 shows the whole face, 0 only the edge, below 0 the other side.</summary>
    public static string CoinFace(double turn)
    {
        // The width follows the turn and the visible edge follows from it as on a circle: turn .78
        // gives 7 * sqrt(1 - .6084), about 4.4, and turn -.6 gives 5.6 with side -1. The floor of
        // .12 keeps the face from vanishing. The turn has to stay within -1 and 1, as beyond that
        // the root is taken of a negative number and gives NaN.
        double wide = Math.Max(Math.Abs(turn), .12), thick = 7 * Math.Sqrt(1 - wide * wide), side = turn < 0 ? -1 : 1;
        // Eight dots, 45 degrees apart, turned about the origin. The string is used twice below,
        // first darker and 1.2 lower, then in Milk, so the pattern looks raised.
        string sun = string.Concat(
            Enumerable.Range(0, 8).Select(i => $"""<circle cy="-10.8" r="2.1" transform="rotate({i * 45})"/>"""));
        // Edge and face are moved half the thickness apart to opposite sides. For turn -.6 the
        // edge sits at -2.8 and the face at 2.8, each 13.2 wide from its middle; the lower ellipse
        // reaches 13.2 + 2.8 = 16 and so spans both.
        string edge = $"""
            <g fill="#c9793f">
              <ellipse cy="2.8" rx="{22 * wide + thick / 2}" ry="22"/>
              <ellipse cx="{side * thick / 2}" rx="{22 * wide}" ry="22"/></g>
            """;
        // Squeezing the whole group by the width narrows rim, sun and highlight together. The
        // shift stands before the scale in the transform, so it isn't squeezed along with them.
        string face = $"""
            <g transform="translate({-side * thick / 2} 0) scale({wide} 1)">
              <circle fill="url(#coin-rim)" r="22"/>
              <circle fill="#dd8b3a" opacity=".6" r="17.6"/>
              <circle fill="url(#coin-face)" cy=".7" r="17"/>
            <g fill="#e59a3d" transform="translate(0 1.2)"><circle r="6.2"/>{sun}</g>
              <g fill="{Milk}"><circle r="6.2"/>{sun}</g>
            <path fill="{Milk}" opacity=".8" d="M-18.5 -9Q-13 -19.5 -2 -20.500Q-11 -15.5 -14 -7Z"/></g>
            """;
        return edge + face;
    }

    /// <summary>
    /// Fill and stroke take the same paint, so the stroke just makes the star bigger by half of
    /// grow on each side, and the round joins soften its points. The fill is a string because it
    /// may be a colour or a reference such as url(#face); gradients from Down use the picture's
    /// coordinates, so fill and stroke meet in one unbroken fade.
    /// </summary>
    private static string Star(string fill, double grow) => $"""
        <path fill="{fill}" stroke="{fill}" stroke-width="{grow}" stroke-linejoin="round" d="{StarShape}"/>
        """;

    /// <summary>
    /// The slot looks sunken because the light star is smaller and 2 lower than the dark one:
    /// below, 4 + 2 meets the dark star's 6, so dark shows mainly along the upper edges.
    /// </summary>
    private static UiPiece StarEmpty() =>
        Centred("star-empty", 100, 100, $"""
            <g transform="translate(0 4)" opacity=".16">{Star(Ink.ToString(), 24)}</g>
              {Star(Milk.ToString(), 24)}{Star(Sand.Mix(Plum, .2).ToString(), 12)}
              <g transform="translate(0 2)">{Star(Sand.Mix(Milk, .1).ToString(), 8)}</g>
            """);

    /// <summary>
    /// The reverse of the empty slot: the dark star lies 1.5 lower than the face and shows beneath
    /// it, so the star looks raised. Canvas and outer rim of 24 match StarEmpty, so one can lie
    /// exactly over the other.
    /// </summary>
    private static UiPiece StarLit() => Centred("star-lit", 100, 100, $"""
        <g transform="translate(0 4)" opacity=".18">{Star(Ink.ToString(), 24)}</g>
          {Star(Milk.ToString(), 24)}
          <g transform="translate(0 1.5)">{Star("#e08a35", 13)}</g>
          {Star("url(#face)", 11)}
        <path fill="{Milk}" opacity=".7" d="M-27 -9Q-14 -10 -9 -17L-2 -31Q0 -34 2 -31Q-4 -12 -27 -9Z"/>
        """, Down("face", -38, 36, (0, "#ffe48c", 1), (.5, Honey, 1), (1, "#f5a343", 1)));

    private static UiPiece StarGlow()
    {
        // Ten rays, 36 degrees apart, wide and narrow by turns: 17 or 10 to each side at the outer
        // end. Their farthest corners lie about 97.5 from the middle, inside the canvas's 100
        // whatever the angle. An odd count would put two wide rays side by side.
        string rays = string.Concat(
            Enumerable.Range(0, 10)
                .Select(i => $"""
                    <path transform="rotate({i * 36})" fill="url(#ray)"
                        d="M-6 -20L-{(i % 2 == 0 ? 17 : 10)} -96H{(i % 2 == 0 ? 17 : 10)}L6 -20Z"/>
                    """));
        // Both fades are centred on the origin, the point the rays turn about, so one "ray"
        // gradient suits them all. It reaches zero opacity at 96, where the rays end, and so hides
        // their cut ends.
        return Centred("star-glow", 200, 200, $"""{rays}<circle fill="url(#glow)" r="86"/>""", Round(
            "glow", 0, 0, 86, (0, "#fff0b0", .95), (.5, "#ffe08a", .5), (1, "#ffe08a", 0))
            + Round("ray", 0, 0, 96, (0, "#fff3c4", .8), (1, "#fff3c4", 0)));
    }

    private static IEnumerable<UiPiece> Padlocks()
    {
        // Shared by the four padlock pictures. "steel" gives no units, so SVG spreads it across
        // the box of the shape it paints, from left to right over the whole shackle, while "body"
        // is tied to fixed heights.
        string defs = Down("body", -8, 46, (0, "#ffd57a", 1), (.5, Honey, 1), (1, "#ee9a45", 1))
            + """
                <linearGradient id="steel">
                  <stop stop-color="#e4e6f0"/>
                  <stop offset=".5" stop-color="#b9bccb"/>
                  <stop offset="1" stop-color="#8f95b3"/></linearGradient>
                """;
        string body = $"""
            <rect fill="#c9793f" x="-37" y="-6" width="74" height="56" rx="17"/>
              <rect fill="url(#body)" x="-37" y="-10" width="74" height="56" rx="17"/>
            <rect fill="{Milk}" opacity=".5" x="-29" y="-6" width="58" height="8" rx="4"/>
            <circle fill="{Ink}" cy="15" r="8.5"/><path fill="{Ink}" d="M-3.5 17H3.500L6 33Q0 36 -6 33Z"/>
            """;
        // Three strokes on nearly the same arc: a wide dark one for the outline, the steel, and a
        // thin highlight on the left. The legs end at y 2, well below the body's top at -10, so
        // the body has to be drawn after the shackle to hide them.
        string Shackle(string place) => $"""
            <g transform="{place}" fill="none" stroke-linecap="round">
              <path stroke="{Slate}" stroke-width="15" d="M-21 2V-20A21 21 0 0 1 21 -20V2"/>
              <path stroke="url(#steel)" stroke-width="11" d="M-21 2V-20A21 21 0 0 1 21 -20V2"/>
              <path stroke="{Milk}" stroke-opacity=".7" stroke-width="3" d="M-22 -14V-20A21 21 0 0 1 -9 -38"/></g>
            """;
        string shade = $"""<ellipse fill="{Ink}" opacity=".14" cy="51" rx="36" ry="6"/>""";
        yield return Centred("padlock", 100, 120, shade + Shackle("translate(0 0)") + body, defs);
        // The shackle swings 30 degrees about its left leg. The left foot stays near (-20, 0),
        // behind the body, while the right one goes from (21, 2) to about (16, -21), clear of the
        // body's top at -10.
        yield return Centred("padlock-open", 100, 120, shade + Shackle("translate(0 -2) rotate(-30 -21 0)") + body, defs);
        // Body and shackle also come apart, without the shadow but on the full canvas, so laying
        // the body over the shackle gives the closed lock with no offsets to work out.
        yield return Centred("padlock-body", 100, 120, body, defs);
        yield return Centred("padlock-shackle", 100, 120, Shackle("translate(0 0)"), defs);
    }

    private static IEnumerable<UiPiece> Switches()
    {
        foreach ((string name, Col c) in new[] { ("toggle-on", Leaf), ("toggle-off", Stone) })
        {
            // The mixed and the plain groove both end at y 22 but start at -24 and -21, so 3 units
            // of the mixed colour show along the top and the groove looks pressed in. Each radius
            // is half its height, which keeps the ends round.
            yield return Centred(name, 116, 70, $"""
                <rect fill="{Ink}" opacity=".15" x="-55" y="-25" width="110" height="58" rx="29"/>
                  <rect fill="{Milk}" x="-55" y="-30" width="110" height="58" rx="29"/>
                <rect fill="{c.Mix(Dusk(c), .34)}" x="-49" y="-24" width="98" height="46" rx="23"/>
                  <rect fill="{c}" x="-49" y="-21" width="98" height="43" rx="21.5"/>
                """);
        }

        yield return Centred("knob", 64, 68, $"""
            <circle fill="{Ink}" opacity=".16" cy="6" r="26"/>
              <circle fill="{Sand.Mix(Plum, .25)}" cy="3.5" r="25"/>
              <circle fill="url(#face)" r="25"/>
            <circle fill="{Sand.Mix(Plum, .1)}" opacity=".6" r="11"/><circle fill="{Milk}" cy="1.5" r="10"/>
            """, Down("face", -25, 25, (0, "#ffffff", 1), (1, Cream, 1)));
        yield return Centred("knob-honey", 64, 68, $"""
            <circle fill="{Ink}" opacity=".16" cy="6" r="27"/>
              <circle fill="#c9793f" cy="3.5" r="26"/>
              <circle fill="{Milk}" r="26"/>
              <circle fill="url(#face)" r="21"/>
            <path fill="{Milk}" opacity=".55" d="M-18 -5A19 19 0 0 1 18 -5Q12 -11 0 -11T-18 -5Z"/>
            """, Down("face", -21, 21, (0, "#ffd06c", 1), (1, "#f5a343", 1)));
    }

    private static IEnumerable<UiPiece> Rings()
    {
        // A ring with an empty groove between the radii 28 and 40. The coloured rings below have
        // the same canvas and fill that groove, so a change of radius here needs one there.
        yield return Centred("timer-ring", 100, 106, $"""
            <circle fill="{Ink}" opacity=".16" cy="5" r="46"/>
              <circle fill="{Milk}" r="46"/>
              <circle fill="{Sand.Mix(Plum, .2)}" r="41"/>
              <circle fill="{Sand.Mix(Plum, .06)}" cy="1" r="40"/>
            <circle fill="{Sand.Mix(Plum, .2)}" r="28"/><circle fill="{Milk}" r="27"/>
            """);
        foreach ((string name, Col c) in new[]
        {
            ("timer-ring-fill", Leaf), ("timer-ring-fill-honey", Honey), ("timer-ring-fill-coral", Coral),
        })
        {
            // Radius 34 with a stroke of 12 covers 28 to 40, just the groove of timer-ring.
            yield return Centred(name, 100, 106, $"""
                <circle fill="none" stroke="url(#face)" stroke-width="12" r="34"/>
                  <circle fill="none" stroke="{Milk}" stroke-opacity=".45" stroke-width="3" r="37"/>
                """, Down("face", -40, 40, (0, c.Mix(Milk, .15), 1), (1, c.Mix(Dusk(c), .12), 1)));
        }
    }

    private static IEnumerable<UiPiece> Ropes()
    {
        // 240 is 24 strands of 10 units, so the strand pattern goes on unbroken when the picture
        // is repeated from top to bottom. The rope touches the upper and lower border, hence the
        // seamless mark.
        yield return Of("rope", -10, 0, 20, 240, Rope(0, 0, 240)).Seamless();
        (Col colour, _) = UiIcons.All["yes"];
        // The disc takes the colour of the "yes" icon's entry, so button and icon change together.
        Col deep = colour.Mix(Dusk(colour), .38);
        // Hangs from the top edge of the screen: the origin is the knob's middle, the rope ends 330 px above it.
        yield return Of("button-ok-rope", -70, -330, 140, 404, $"""
            {Rope(0, -330, 286)}
            <circle fill="none" stroke="{Honey.Mix(Plum, .35)}" stroke-width="9" cy="-55" r="11"/>
              <circle fill="none" stroke="{Honey}" stroke-width="6" cy="-56" r="11"/>
            <circle fill="{Ink}" opacity=".15" cy="10" r="60"/>
              <circle fill="{deep}" cy="7" r="56"/>
              <circle fill="{Milk}" r="56"/>
              <circle fill="{deep}" opacity=".35" r="50"/>
              <circle fill="url(#face)" cy=".8" r="48.8"/>
            <path fill="{Milk}" opacity=".42" d="M-43 -12A44 44 0 0 1 43 -12Q35 -25 0 -25T-43 -12Z"/>
            <g transform="scale(1.35)">{UiIcons.On("yes", colour)}</g>
            """, Down(
            "face", -49, 49, (0, colour.Mix(Milk, .16), 1), (.55, colour, 1), (1, colour.Mix(Dusk(colour), .14), 1)))
            .Seamless();
    }

    /// <summary>
    /// Draws a rope centred on x from top downwards. One strand is laid for each full 10 units and
    /// a remainder stays bare: 286 gives 28 strands and leaves 6 units, which the knob of
    /// button-ok-rope covers, since the rope ends at -44 and the knob's rim begins at -56.
    /// </summary>
    private static string Rope(double x, double top, double length)
    {
        string strands = string.Concat(
            Enumerable.Range(0, (int)(length / 10))
                .Select(i => $"""
                    <path stroke="{Wood.Mix(Plum, .22)}" stroke-width="2.4" stroke-linecap="round"
                        d="M{x - 4.5} {top + i * 10 + 8}Q{x} {top + i * 10 + 6} {x + 4.5} {top + i * 10 + 1}"/>
                    """));
        return $"""
            <rect fill="{Wood.Mix(Plum, .3)}" x="{x - 7}" y="{top}" width="14" height="{length}" rx="3"/>
              <rect fill="{Sand.Mix(Wood, .45)}" x="{x - 5.5}" y="{top}" width="11" height="{length}"/>
              <rect fill="{Cream}" opacity=".55" x="{x - 4}" y="{top}" width="3" height="{length}"/>
              <g fill="none">{strands}</g>
            """;
    }

    /// <summary>
    /// The cloth is clipped to 112 by 72 with round corners, so it should be drawn somewhat larger,
    /// as both flags do with about 120 by 80, or the Milk plate shows at its border. The clip and
    /// the thin outline repeat the same rectangle and must change together.
    /// </summary>
    private static UiPiece Flag(string name, string cloth) => Centred(name, 132, 98, $"""
        <rect fill="{Ink}" opacity=".16" x="-63" y="-38" width="126" height="84" rx="20"/>
          <rect fill="{Sand.Mix(Plum, .25)}" x="-63" y="-41" width="126" height="86" rx="20"/>
          <rect fill="{Milk}" x="-63" y="-45" width="126" height="86" rx="20"/>
        <g transform="translate(0 -2)">
          <g clip-path="url(#cloth)">
            {cloth}
            <path fill="{Milk}" opacity=".2" d="M-60 -40H60V-22Q20 -8 -20 -20T-60 -14Z"/></g>
        <rect fill="none" stroke="{Ink}" stroke-opacity=".14" stroke-width="1.5" x="-56" y="-36" width="112" height="72"
            rx="13"/></g>
        """, """<clipPath id="cloth"><rect x="-56" y="-36" width="112" height="72" rx="13"/></clipPath>""");

    private static string UnionFlag()
    {
        string red = Coral.Mix(Berry, .4).ToString();
        // The thin red diagonals are four separate arms, moved 3 units off the middle of the white
        // ones: down on the left half, up on the right. They break at x 0, and the upright cross,
        // drawn afterwards and 24 wide, covers that break.
        return $"""
            <rect fill="#3b5fae" x="-60" y="-40" width="120" height="80"/>
            <path stroke="{Milk}" stroke-width="15" d="M-60 -39L60 39M60 -39L-60 39"/>
              <path stroke="{red}" stroke-width="5" d="M-60 -36L0 3M60 36L0 -3M60 -42L0 -3M-60 42L0 3"/>
            <path stroke="{Milk}" stroke-width="24" d="M0 -40V40M-60 0H60"/>
              <path stroke="{red}" stroke-width="14" d="M0 -40V40M-60 0H60"/>
            """;
    }

    // A cloud that looks for its pulled plug: understood without a word.
    private static UiPiece NoInternet() => Centred("Nointernet", 320, 280, $"""
        <ellipse fill="{Ink}" opacity=".1" cy="122" rx="118" ry="12"/>
        <g fill="none" stroke-linecap="round" stroke="{Slate}" stroke-width="9">
          <path d="M-120 112Q-96 70 -64 96T-28 100"/>
          <path d="M126 112Q104 74 78 94T44 100"/></g>
        <rect fill="{Honey}" x="-36" y="86" width="30" height="30" rx="9"/>
          <path stroke="{Slate}" stroke-width="7" stroke-linecap="round" d="M-4 94H8M-4 108H8"/>
        <rect fill="{Coral}" x="20" y="84" width="30" height="34" rx="9"/>
          <path fill="none" stroke="{Honey}" stroke-width="5" stroke-linecap="round" d="M11 74L15 62M2 72L-4 62M22 74L30 64"/>
        <path fill="{Sky.Mix(Plum, .28)}" transform="translate(0 6)"
            d="M-84 52C-134 52 -138 -8 -96 -18C-98 -76 -38 -98 -8 -68C22 -108 96 -82 92 -24C138 -18 136 52 86 52Z"/>
        <path fill="url(#face)" d="M-84 52C-134 52 -138 -8 -96 -18C-98 -76 -38 -98 -8 -68C22 -108 96 -82 92 -24
              C138 -18 136 52 86 52Z"/>
        <path fill="#ffffff" opacity=".75" d="M-82 -26Q-80 -66 -44 -70Q-66 -54 -66 -28Q-72 -24 -82 -26Z"/>
        <g fill="{Ink}">
            <ellipse cx="-32" cy="-8" rx="8.5" ry="12"/>
            <ellipse cx="36" cy="-8" rx="8.5" ry="12"/></g>
          <g fill="#ffffff"><circle cx="-35" cy="-13" r="3.5"/><circle cx="33" cy="-13" r="3.5"/></g>
        <path fill="none" stroke="{Ink}" stroke-width="5" stroke-linecap="round"
            d="M-10 22Q2 11 14 22M-46 -28Q-36 -36 -26 -33M50 -28Q40 -36 30 -33"/>
        <g fill="{Coral}" opacity=".3">
          <ellipse cx="-54" cy="12" rx="12" ry="8"/>
          <ellipse cx="58" cy="12" rx="12" ry="8"/></g>
        <path fill="{Sky.Mix(Lagoon, .4)}" d="M60 8Q68 20 60 25T52 18Q53 14 60 8Z"/>
        """, Down("face", -90, 54, (0, Milk, 1), (1, Sky.Mix(Milk, .55), 1)));

    // An open door into the sun, and the way through it: the question whether to leave, without a word.
    private static UiPiece WayOut() => Centred("way-out", 300, 272, $"""
        <ellipse fill="{Ink}" opacity=".1" cx="6" cy="114" rx="128" ry="11"/>
        <rect fill="{Sand.Mix(Plum, .3)}" x="-56" y="-112" width="138" height="228" rx="20"/>
          <rect fill="{Milk.Mix(Sand, .35)}" x="-56" y="-116" width="138" height="228" rx="20"/>
        <clipPath id="doorway"><path d="M-42 112V-90Q-42 -102 -30 -102H56Q68 -102 68 -90V112Z"/></clipPath>
        <g clip-path="url(#doorway)">
          <rect fill="url(#sky)" x="-42" y="-102" width="110" height="214"/>
          <circle fill="{Honey.Mix(Milk, .35)}" cx="40" cy="-68" r="20"/>
        <path fill="{Leaf.Mix(Milk, .25)}" d="M-42 20Q10 -16 68 14V112H-42Z"/>
          <path fill="{Leaf}" d="M-42 52Q20 30 68 50V112H-42Z"/>
          <path fill="{Sand}" d="M6 44H22Q30 80 56 112H-30Q0 80 6 44Z"/></g>
        <path fill="{Lagoon.Mix(Plum, .35)}" d="M-40 -98L-106 -116Q-116 -118 -116 -108V122Q-116 132 -106 129L-40 110Z"/>
          <path fill="url(#door)" d="M-40 -102L-104 -119Q-112 -121 -112 -112V116Q-112 125 -104 123L-40 106Z"/>
        <path fill="{Lagoon.Mix(Plum, .2)}" d="M-54 -78L-98 -90V-8L-54 -10ZM-54 14L-98 18V98L-54 84Z"/>
          <path fill="{Lagoon.Mix(Mint, .35)}" d="M-54 -74L-96 -85V-8L-54 -10ZM-54 18L-96 22V97L-54 84Z"/>
        <circle fill="{Honey.Mix(Plum, .35)}" cx="-52" cy="5" r="8"/>
          <circle fill="{Honey}" cx="-53" cy="2" r="7.5"/>
        <g fill="none" stroke-linecap="round" stroke-linejoin="round">
          <path stroke="{Milk}" stroke-width="34" d="M14 20H122M92 -12L124 20L92 52"/>
          <path stroke="{Coral.Mix(Plum, .3)}" stroke-width="19" d="M14 23H122M92 -9L124 23L92 55"/>
          <path stroke="{Coral}" stroke-width="19" d="M14 20H122M92 -12L124 20L92 52"/></g>
        """, Down("sky", -102, 30, (0, Sky, 1), (1, Cream, 1))
        + Down("door", -120, 124, (0, Lagoon.Mix(Milk, .12), 1), (1, Lagoon.Mix(Plum, .12), 1)));
}
