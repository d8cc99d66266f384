/*
 * Draws the small pictures for particle effects, grouped by what they depict: lights, water,
 * leaves, feelings, confetti and tools. Most are stacked by hand from a darker shape, a lighter
 * one a little higher and a white gleam, which gives them thickness without any filter. Helpers
 * such as Star, Note, Puff and LeafShape hold the shapes that are drawn more than once. The pieces
 * are built around the point 0, 0 in the middle of their frames. Gradient ids such as "glow" and
 * "face" recur, but each is defined in the piece that uses it.
 */
using static Art.Pal;
using static Art.UiPiece;

namespace Art;

/// <summary>Particles: small pictures that fly, spin and fade by the dozen.</summary>
public static class UiEffects
{
    /// <summary>
    /// The groups are iterators, but the spreads run them to the end here, so the caller receives a
    /// finished collection.
    /// </summary>
    public static IEnumerable<UiPiece> All() =>
    [
        Puff("puff", Milk, Lilac.Mix(Milk, .62)), Puff("dust", Sand.Mix(Milk, .4), Sand.Mix(Bark, .25)),
        Centred("coin", 52, 56, UiThings.CoinFace(), UiThings.CoinDefs),
        Centred("paper", 40, 40, $"""
            <path fill="{Stone}" d="M-13 -6L-6 -15L7 -14L15 -4L12 9L1 15L-11 10Z"/>
              <path fill="{Milk}" d="M-12 -7L-6 -14L6 -13L13 -4L9 6L-1 11L-11 6Z"/>
              <path fill="none" stroke="{Stone}" stroke-width="1.6" stroke-linecap="round" d="M-6 -13L-1 -4L13 -4M-1 -4L-6 6M-1 -4L3 9"/>
            """),
        .. Lights(), .. Water(), .. Leaves(), .. Feelings(), .. Confetti(), .. Tools(),
    ];

    /// <summary>What glitters.</summary>
    private static IEnumerable<UiPiece> Lights()
    {
        // The glow's default radius of 30 equals that of the circle it fills; the two have to
        // change together.
        yield return Centred("sparkle", 64, 64, $"""
            <circle fill="url(#glow)" r="30"/>
              <path fill="#ffffff" d="M0 -30Q3 -5 26 0Q3 5 0 30Q-3 5 -26 0Q-3 -5 0 -30Z"/>
            """, Glow("#fff0b0", .75));
        // The dark star lies 2 lower and shows as an edge beneath the golden one.
        yield return Centred("star", 64, 64, $"""
            {Star("#dd8b3a", 2)}{Star("url(#gold)", 0)}
              <path fill="#ffffff" opacity=".7" d="M-15 -5Q-8 -6 -5 -10L0 -19Q0 -7 -15 -5Z"/>
            """, Down("gold", -24, 24, (0, "#ffe48c", 1), (1, Honey, 1)));
        // Passes 48 for the radius, to match the larger circle. With the default of 30 the light
        // would have faded out well inside it.
        yield return Centred("glow-circle", 96, 96, """<circle fill="url(#glow)" r="48"/>""", Glow("#fff2b8", 1, 48));
        yield return Centred("speed-lines", 100, 60, """
            <path fill="none" stroke="#ffffff" stroke-opacity=".85" stroke-width="5" stroke-linecap="round"
                d="M-40 -18Q-6 -26 30 -16M-24 0Q8 -6 42 2M-36 18Q-4 14 22 22"/>
            """);
        // The wide stroke reaches 38 + 6 = 44 from the middle, which leaves 4 to the edge of the
        // frame.
        yield return Centred("ring", 96, 96, """
            <circle fill="none" stroke="#ffffff" stroke-opacity=".35" stroke-width="12" r="38"/>
              <circle fill="none" stroke="#ffffff" stroke-width="5" r="38"/>
            """);
    }

    /// <summary>Drops, bubbles and steam.</summary>
    private static IEnumerable<UiPiece> Water()
    {
        // Round caps lengthen the line by half its width at both ends, so it measures 33 of the 36
        // in height.
        yield return Centred("water-line", 8, 36, $"""
            <path stroke="{Sky.Mix(Lagoon, .2)}" stroke-width="5" stroke-linecap="round" d="M0 -14V14"/>
              <path stroke="#ffffff" stroke-width="1.6" stroke-linecap="round" d="M-.6 -10V3"/>
            """);
        // The half circle of radius 13 around y 6 ends at 19, which is where the gradient ends
        // too.
        yield return Centred("drop", 32, 44, $"""
            <path fill="url(#water)" d="M0 -19Q13 -2 13 6A13 13 0 0 1 -13 6Q-13 -2 0 -19Z"/>
              <path fill="none" stroke="#ffffff" stroke-width="3.5" stroke-linecap="round" d="M-7 6Q-7 -1 -3 -6"/>
            """, Down("water", -19, 19, (0, "#c9eefb", 1), (1, "#4aa9d8", 1)));
        yield return Centred("drop-small", 20, 20, """
            <circle fill="#6cc0e6" r="8"/><circle fill="#ffffff" opacity=".8" cx="-2.5" cy="-3" r="2.5"/>
            """);
        // The film's gradient is centred up and to the left, so the rim differs around the bubble.
        // At the upper left the rim is 22.3 of 32 away, about .7, and is still faint; at the lower
        // right it lies beyond the last stop and is the most opaque.
        yield return Centred("bubble", 64, 64, $"""
            <circle fill="url(#film)" r="28"/>
              <circle fill="none" stroke="#ffffff" stroke-opacity=".75" stroke-width="2" r="27"/>
              <path fill="none" stroke="#ffffff" stroke-width="4" stroke-linecap="round" d="M-19 -6Q-16 -17 -6 -20"/>
              <circle fill="#ffffff" cx="1" cy="-21" r="2"/>
            <path fill="none" stroke="{Berry.Mix(Milk, .4)}" stroke-opacity=".6" stroke-width="3" stroke-linecap="round"
                d="M20 5Q16 17 5 20"/>
            """, Round("film", -4, -4, 32, (0, Sky, .04), (.7, Sky, .16), (1, Lilac, .45)));
        // One curve is drawn twice, wide and faint, then narrow and stronger. Where they overlap
        // the opacity adds up to about .8, which makes soft edges without a blur.
        yield return Centred("steam", 48, 64, """
            <path fill="none" stroke="#ffffff" stroke-opacity=".35" stroke-width="16" stroke-linecap="round"
                d="M0 22Q-14 10 0 0T0 -22"/>
              <path fill="none" stroke="#ffffff" stroke-opacity=".7" stroke-width="7" stroke-linecap="round"
                d="M0 22Q-14 10 0 0T0 -22"/>
            """);
    }

    /// <summary>What flies from a shaken tree.</summary>
    private static IEnumerable<UiPiece> Leaves()
    {
        // The first line of the veins is the midrib; the others start in pairs from points along
        // it.
        yield return LeafShape(
            "leaf-1", Leaf, "M-20 16C-26 -12 -4 -28 24 -22C24 4 6 24 -20 16Z",
            "M-17 14Q0 2 17 -15M-6 5L-8 -7M-6 5L5 8M5 -5L4 -15M5 -5L15 -2");
        yield return LeafShape(
            "leaf-2", Honey.Mix(Apricot, .4), "M-6 24C-24 12 -18 -12 2 -26C20 -10 22 12 -6 24Z",
            "M-5 21Q2 2 2 -18M0 6L-9 -1M2 0L11 -6");
        yield return LeafShape(
            "leaf-3", Leaf.Mix(Pine, .55),
            "M0 26Q-6 12 -22 14Q-18 4 -24 -8Q-10 -6 -8 -12Q-6 -20 0 -26Q6 -20 8 -12Q10 -6 24 -8Q18 4 22 14Q6 12 0 26Z",
            "M0 22V-16M0 8L-14 4M0 8L14 4");
    }

    /// <summary>What rises over somebody's head.</summary>
    private static IEnumerable<UiPiece> Feelings()
    {
        // The gradient starts at -18 and ends at 22, just outside the heart, so nearly its whole
        // range of colour is seen.
        yield return Centred("heart", 56, 56, $"""
            <path fill="{Berry.Mix(Plum, .35)}" transform="translate(0 3)" d="{Heart}"/>
              <path fill="url(#red)" d="{Heart}"/>
              <path fill="#ffffff" opacity=".6" d="M-17 -7Q-16 -15 -8 -15Q-13 -11 -14 -3Z"/>
            """, Down("red", -18, 22, (0, "#ff8a92", 1), (1, Berry, 1)));
        // The darker copy goes first and 2.5 lower. The gleam sits on the note's head and has to
        // follow if that moves.
        yield return Centred("note", 48, 60, $"""
            {Note(Lilac.Mix(Plum, .45), 2.5)}{Note(Lilac, 0)}<ellipse fill="#ffffff" opacity=".5" cx="-10" cy="13" rx="3" ry="2"/>
            """);
        yield return Centred("notes", 60, 60, $"{Notes(Coral.Mix(Plum, .4), 2.5)}{Notes(Coral, 0)}");
        // The same letter is drawn in a stroke of 14 and then of 7, which leaves a pale border of
        // 3.5 on both sides.
        yield return Centred("sleep", 48, 48, $"""
            <path fill="none" stroke="{Milk}" stroke-width="14" stroke-linecap="round" stroke-linejoin="round"
                d="M-11 -12H11L-11 12H11"/>
              <path fill="none" stroke="{Lagoon}" stroke-width="7" stroke-linecap="round" stroke-linejoin="round"
                d="M-11 -12H11L-11 12H11"/>
            """);
    }

    /// <summary>
    /// Begins at the lower tip and is symmetrical about x 0. Shadow and face share it, so they keep
    /// the same outline.
    /// </summary>
    private const string Heart = "M0 20L-18 2Q-25 -8 -18 -15Q-9 -21 0 -10Q9 -21 18 -15Q25 -8 18 2Z";

    /// <summary>
    /// The last stop has an opacity of 0, so the filled circle shows no edge. The steps in between
    /// follow the strength: .75 gives .75, .56, .19 and 0.
    /// </summary>
    private static string Glow(Col colour, double strength, double radius = 30) =>
        Round(
            "glow", 0, 0, radius, (0, "#ffffff", strength), (.3, colour, strength * .75), (.65, colour, strength * .25),
            (1, colour, 0));

    /// <summary>
    /// The stroke has the colour of the fill: its round joins blunt the points and make the star 4
    /// larger all round. The fill may be a colour or a reference to a gradient that the piece
    /// defines.
    /// </summary>
    private static string Star(string fill, double down) => $"""
        <path fill="{fill}" stroke="{fill}" stroke-width="8" stroke-linejoin="round" transform="translate(0 {down})"
            d="M0 -22L6.5 -8L22 -6L10.5 4.500L13.5 20L0 12.500L-13.5 20L-10.5 4.500L-22 -6L-6.5 -8Z"/>
        """;

    private static UiPiece Puff(string name, Col light, Col shade)
    {
        // The circles carry no fill of their own and take it from the group around them, so one
        // string serves for both shade and light.
        const string balls = """
            <circle cx="-18" cy="8" r="19"/>
              <circle cx="18" cy="10" r="18"/>
              <circle cx="-8" cy="-13" r="20"/>
              <circle cx="15" cy="-11" r="17"/>
              <circle cx="0" cy="16" r="18"/>
            """;
        // The light copy is shrunk to .94 and the shade pushed by 2 and 3, so the shade shows
        // mainly at the lower right. It reaches 38 from the middle, within the frame's 42; larger
        // balls would need a larger frame.
        return Centred(name, 84, 84, $"""
            <g fill="{shade}" transform="translate(2 3)">{balls}</g>
              <g fill="{light}" transform="scale(.94)">{balls}</g>
              <g fill="{light.Mix("#ffffff", .6)}">
                <circle cx="-10" cy="-15" r="12"/>
                <circle cx="14" cy="-13" r="8"/></g>
            """);
    }

    /// <summary>
    /// Shape and veins are path data in the same coordinates. The colour gradient runs from -26 to
    /// 24, so an outline that goes beyond this gets the flat end colours there.
    /// </summary>
    private static UiPiece LeafShape(string name, Col c, string shape, string veins) => Centred(name, 60, 60, $"""
        <path fill="{c.Mix(Dusk(c), .35)}" transform="translate(1 2.5)" d="{shape}"/>
          <path fill="url(#face)" d="{shape}"/>
          <path fill="none" stroke="{c.Mix(Milk, .55)}" stroke-width="2.5" stroke-linecap="round" d="{veins}"/>
        """, Down("face", -26, 24, (0, c.Mix(Milk, .25), 1), (1, c, 1)));

    /// <summary>
    /// The head is tilted by 18 degrees around its own centre. That centre is written twice, in the
    /// ellipse and in the rotation, and both must change together.
    /// </summary>
    private static string Note(Col c, double down) => $"""
        <g fill="{c}" transform="translate(0 {down})">
          <path fill="none" stroke="{c}" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"
            d="M2 15V-20Q4 -8 14 -5"/>
          <ellipse cx="-6" cy="16" rx="10" ry="8" transform="rotate(-18 -6 16)"/></g>
        """;

    /// <summary>
    /// Both stems and the upper beam are one continuous line; the second beam, 6 lower, is a
    /// separate stroke of the same path.
    /// </summary>
    private static string Notes(Col c, double down) => $"""
        <g fill="{c}" transform="translate(0 {down})">
          <path fill="none" stroke="{c}" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"
            d="M-10 14V-16L18 -21V8M-10 -10L18 -15"/>
          <ellipse cx="-16" cy="15" rx="8.5" ry="7"/>
          <ellipse cx="12" cy="9" rx="8.5" ry="7"/></g>
        """;

    private static IEnumerable<UiPiece> Confetti()
    {
        // The front's lower edge ends 3 or 4 above that of the back, and the strip left between
        // them looks like the thickness of the paper.
        string Two(Col c, string back, string front) => $"""
            <path fill="{c.Mix(Dusk(c), .3)}" d="{back}"/><path fill="{c}" d="{front}"/>
            """;
        yield return Centred("confetti-1", 28, 28, Two(Coral, "M-9 -6L7 -10L11 6L-5 10Z", "M-9 -7L7 -11L10 2L-6 6Z"));
        yield return Centred("confetti-2", 28, 28, $"""
            <circle fill="{Honey.Mix(Plum, .25)}" cy="1.5" r="9"/>
              <circle fill="{Honey}" r="9"/>
              <circle fill="#ffffff" opacity=".5" cx="-3" cy="-3" r="2.5"/>
            """);
        // The ribbon is taller than the other scraps, hence the frame of 36. Its light copy is 1
        // up and to the left, and thinner, so a dark edge remains.
        yield return Centred("confetti-3", 28, 36, $"""
            <path fill="none" stroke="{Lagoon.Mix(Dusk(Lagoon), .3)}" stroke-width="6" stroke-linecap="round"
                d="M-5 -12Q8 -7 0 0T5 13"/>
              <path fill="none" stroke="{Lagoon.Mix(Milk, .15)}" stroke-width="5" stroke-linecap="round"
                d="M-6 -13Q7 -8 -1 -1T4 12"/>
            """);
        yield return Centred("confetti-4", 28, 28, Two(Lilac, "M0 -10L11 9L-11 10Z", "M0 -11L10 6L-11 7Z"));
        yield return Centred(
            "confetti-5", 28, 28, Two(Leaf, "M-11 -3Q0 -12 11 -3L8 7Q0 0 -8 7Z", "M-11 -4Q0 -13 11 -4L9 3Q0 -5 -9 3Z"));
    }

    private static IEnumerable<UiPiece> Tools()
    {
        // Shared by the hammer and the brush, which draw it before their heads so that its top end
        // is covered.
        string handle = $"""
            <rect fill="{Wood.Mix(Plum, .3)}" x="-4.5" y="-4" width="10" height="32" rx="5"/>
              <rect fill="{Wood}" x="-5" y="-4" width="8" height="31" rx="4"/>
            """;
        // A closed outline with the jaws at the top. It is used for both the shade, moved by 1.5,
        // and the metal.
        const string wrench = "M-5 28V-4Q-16 -9 -13 -21Q-11 -27 -6 -29V-18L0 -14L6 -18V-29Q11 -27 13 -21Q16 -9 5 -4V28Q0 32 -5 28Z";
        yield return Tool("tool-hammer", $"""
            {handle}
              <path fill="{Slate}" d="M-17 -20Q-17 -22 -15 -22H8Q17 -21 20 -11Q9 -11 7 -5H-15Q-17 -5 -17 -7Z"/>
              <path fill="{Stone}" d="M-17 -20Q-17 -22 -15 -22H8Q14 -21 17 -16Q6 -15 4 -10H-17Z"/>
            """);
        yield return Tool("tool-wrench", $"""
            <path fill="{Slate}" transform="translate(1.5 1.5)" d="{wrench}"/>
              <path fill="{Stone}" d="{wrench}"/>
              <path stroke="#ffffff" stroke-opacity=".6" stroke-width="2.5" stroke-linecap="round" d="M-2 0V24"/>
            """);
        // The grip comes after the blade and hides where the blade's shaft ends.
        yield return Tool("tool-screwdriver", $"""
            <path fill="{Stone}" d="M-3 -2H3V-22L5 -28H-5L-3 -22Z"/>
              <rect fill="{Coral.Mix(Plum, .3)}" x="-7" y="-4" width="15" height="32" rx="7"/>
              <rect fill="{Coral}" x="-8" y="-4" width="13" height="31" rx="6.5"/>
              <path stroke="#ffffff" stroke-opacity=".6" stroke-width="3" stroke-linecap="round" d="M-4 4V18"/>
            """);
        yield return Tool("tool-brush", $"""
            {handle}
              <path fill="{Sky}" d="M-10 -12V-24Q-7 -29 -4 -25T3 -26T10 -27V-12Z"/>
              <rect fill="{Slate}" x="-11" y="-13" width="22" height="11" rx="3"/>
              <rect fill="{Stone}" x="-11" y="-13" width="20" height="8" rx="3"/>
            """);
        // The coral band comes last, over the place where stick and bristles meet: it covers y 0
        // to 7, the stick ends at 3 and the bristles begin at 3 or 4.
        yield return Tool("tool-broom", $"""
            <rect fill="{Wood}" x="-3.5" y="-31" width="7" height="34" rx="3.5"/>
              <path fill="{Honey.Mix(Plum, .25)}" d="M-8 4H8L15 27Q0 32 -15 27Z"/>
              <path fill="{Honey}" d="M-8 3H7L12 24Q0 29 -15 26Z"/>
              <path stroke="{Honey.Mix(Plum, .35)}" stroke-width="2.5" stroke-linecap="round" d="M-5 13L-7 24M1 13V24"/>
              <rect fill="{Coral}" x="-10" y="0" width="20" height="7" rx="3.5"/>
            """);
    }

    /// <summary>
    /// Tools are drawn upright and leaned 32 degrees clockwise here. A shape that stays within 36
    /// of the middle, as these do, is not cut off by the frame at any angle.
    /// </summary>
    private static UiPiece Tool(string name, string shape) => Centred(name, 72, 72, $"""<g transform="rotate(32)">{shape}</g>""");
}
