/*
 * Draws the pictures that point at things or mark a spot, along with plain white shapes, fades and
 * masks. All() yields them lazily in a fixed order. The hands share one method and differ in the
 * finger shapes handed to it, the two floor circles share another, and the masks are made from a
 * function that returns a shape for a given inset. Where a picture marks a point, its origin lies
 * at that point and not in the middle, so changing its frame or its outline means checking where
 * the tip ends up.
 */
using static Art.Pal;
using static Art.SvgText;
using static Art.UiPiece;

namespace Art;

/// <summary>What shows a child where to go: the helping hand, circles on the floor, the arrow over a head, soft spotlight shapes.</summary>
public static class UiPointers
{
    /// <summary>
    /// The strokes around the pressed finger are passed separately because Hand puts them outside
    /// its turned group, so their coordinates are upright ones around the origin.
    /// </summary>
    public static IEnumerable<UiPiece> All()
    {
        // The hand's origin is its finger tip, so that it can be placed on what it points at.
        yield return Hand("hand-pointing", Finger(0) + Fist, "");
        yield return Hand("hand-pressed", Finger(9) + Fist, $"""
            <g fill="none" stroke="{Honey}" stroke-width="6" stroke-linecap="round">
              <path d="M-4 -12L-6 -22M13 -8L21 -15M-20 -3L-28 -9M19 9L29 9M-22 14L-31 18"/></g>
            """);
        yield return Hand("hand-open", OpenFingers, "");
        yield return Hand("hand-closed", ClosedFingers, "");
        yield return Circle("activity-circle", near: false);
        yield return Circle("activity-circle-near", near: true);
        yield return Selection();
        yield return Arrow();
        foreach (UiPiece piece in Masks())
            yield return piece;
        // The opacity falls quickly at first and reaches zero at radius 128, exactly the picture's
        // border, so no rim shows.
        yield return Centred(
            "glow", 256, 256, """<circle fill="url(#soft)" r="128"/>""",
            Round(
                "soft", 0, 0, 128, (0, "#ffffff", 1), (.25, "#ffffff", .72), (.55, "#ffffff", .24), (.8, "#ffffff", .05),
                (1, "#ffffff", 0)));
        yield return Centred("pixel", 4, 4, """<rect fill="#ffffff" x="-2" y="-2" width="4" height="4"/>""").Seamless();
        yield return Centred(
            "gradient-down", 8, 256, """<rect fill="url(#fade)" x="-4" y="-128" width="8" height="256"/>""",
            Down("fade", -128, 128, (0, "#ffffff", 1), (1, "#ffffff", 0)))
            .Seamless();
        // Down makes vertical fades, so this one is written out by hand. An SVG linear gradient
        // without coordinates runs from left to right across the shape.
        yield return Centred("gradient-side", 256, 8, """<rect fill="url(#fade)" x="-128" y="-4" width="256" height="8"/>""", """
            <linearGradient id="fade">
              <stop stop-color="#ffffff"/>
              <stop offset="1" stop-color="#ffffff" stop-opacity="0"/></linearGradient>
            """)
            .Seamless();
    }

    /// <summary>
    /// The shapes in these three constants carry no fill or stroke of their own. Hand repeats them
    /// in several groups and each group lends its colours, so a colour set here would show up in
    /// the shadow and the outlines too.
    /// </summary>
    private const string Fist = """
        <rect x="10" y="32" width="18" height="32" rx="9"/>
          <rect x="25" y="36" width="16" height="30" rx="8"/>
          <rect x="38" y="42" width="14" height="26" rx="7"/>
          <path d="M-9 50H51V66Q50 90 26 90H12Q-4 90 -12 76L-27 58Q-33 49 -25 44Q-18 41 -9 51Z"/>
        """;
    private const string OpenFingers = """
        <rect x="-8" y="2" width="16" height="52" rx="8" transform="rotate(-14 0 54)"/>
          <rect x="8" y="-4" width="16" height="56" rx="8" transform="rotate(-3 16 52)"/>
          <rect x="24" y="0" width="16" height="54" rx="8" transform="rotate(9 32 54)"/>
          <rect x="39" y="14" width="14" height="46" rx="7" transform="rotate(22 46 60)"/>
          <path d="M-9 40L46 46L50 56V66Q50 90 26 90H12Q-4 90 -12 78L-34 56Q-40 47 -32 42Q-25 39 -17 46L-9 53Z"/>
        """;
    private const string ClosedFingers = """
        <rect x="-8" y="28" width="18" height="32" rx="9"/>
          <rect x="8" y="26" width="18" height="34" rx="9"/>
          <rect x="24" y="28" width="16" height="32" rx="8"/>
          <rect x="37" y="34" width="14" height="30" rx="7"/>
          <path d="M-8 50H51V66Q50 90 26 90H10Q-9 90 -9 70Z"/>
          <rect x="-14" y="54" width="34" height="16" rx="8" transform="rotate(-12 0 62)"/>
        """;

    /// <summary>
    /// The lower end stays at 62 whatever the bend, so the finger remains joined to the fist: 0
    /// gives a height of 62, while 9 moves the tip down and leaves 53. The bend has to stay below
    /// 62.
    /// </summary>
    private static string Finger(double bent) => $"""<rect x="-9" y="{bent}" width="19" height="{62 - bent}" rx="9.5"/>""";

    private static UiPiece Hand(string name, string shape, string over)
    {
        string skin = "#f9cba4", line = "#8d4a55";
        // Chosen by the piece's name: the open hand gets one line across the palm, the other three
        // get short lines between the fingers. Renaming hand-open without changing this test would
        // give it the wrong creases.
        string creases = name is "hand-open"
            ? """<path d="M4 66Q16 58 30 64"/>"""
            : """<path d="M11 44V56M26 46V58M39 50V60"/>""";
        // The same shape is painted four times, from the widest to the narrowest: shadow, white
        // border (6 units outside the shape), dark line (2.5 units) and skin. As the skin covers
        // everything inside, the lines between the overlapping parts vanish and one outline
        // remains around the whole hand; that is why the creases are drawn again on top. The cuff
        // comes before the skin, so the palm, which reaches 90, overlaps the cuff that starts at
        // 84.
        string body = $"""
            <g transform="rotate(-24)">
            <g fill="{Ink}" stroke="{Ink}" stroke-width="12" stroke-linejoin="round" opacity=".13" transform="translate(-3 8)">
              {shape}</g>
            <g fill="{Milk}" stroke="{Milk}" stroke-width="12" stroke-linejoin="round">
              {shape}
              <rect x="-3" y="84" width="46" height="26" rx="9"/></g>
            <g fill="{line}" stroke="{line}" stroke-width="5" stroke-linejoin="round">
              {shape}
              <rect x="-3" y="84" width="46" height="26" rx="9"/></g>
            <rect fill="{Lagoon}" x="-3" y="84" width="46" height="26" rx="9"/>
              <rect fill="{Lagoon.Mix(Milk, .45)}" x="-3" y="84" width="46" height="10" rx="5"/>
            <g fill="{skin}">{shape}</g>
              <path fill="#e89a86" opacity=".4" d="M50 58V66Q50 90 26 90H12Q2 90 -5 84Q40 88 50 58Z"/>
            <g fill="none" stroke="#c67a6c" stroke-width="2.6" stroke-linecap="round">{creases}</g>
            </g>{over}
            """;
        return Of(name, -46, -34, 152, 164, body);
    }

    // Lies on the floor, half as high as wide; drawn as a circle and pressed flat so that its fades stay round.
    private static UiPiece Circle(string name, bool near)
    {
        // The light colour serves the halo and the floor, so both change together.
        Col light = Leaf.Mix("#d8ff9a", .55);
        // These are full rings, not broken ones: two when near, a single fainter one otherwise.
        string dashes = near
            ? $"""
                <circle fill="none" stroke="{Milk}" stroke-width="5" r="52"/>
                  <circle fill="none" stroke="{Milk}" stroke-opacity=".55" stroke-width="4" r="37"/>
                """
            : $"""<circle fill="none" stroke="{Milk}" stroke-opacity=".75" stroke-width="3.5" r="51"/>""";
        string body = $"""
            <g transform="scale(1 .5)"><circle fill="url(#halo)" r="70"/>
            <circle fill="url(#floor)" r="52"/>
              <circle fill="none" stroke="{Leaf.Mix(Pine, near ? .1 : .3)}" stroke-opacity="{(near ? .95 : .7)}"
                stroke-width="{(near ? 12 : 8)}" r="52"/>
              {dashes}</g>
            """;
        // Scales the fades as a whole for the quieter circle: the halo peaks at .95 when near and
        // at about .52 otherwise. That peak lies at .72 of radius 70, about 50, just beside the
        // ring at 52, and the fade ends at 70, where the frame ends.
        double strength = near ? 1 : .55;
        return Centred(
            name, 140, 70, body,
            Round("halo", 0, 0, 70, (0, light, 0), (.72, light, .95 * strength), (1, light, 0))
                + Round(
                    "floor", 0, 0, 52, (0, near ? "#fdffe0" : light, .9 * strength), (.6, light, .6 * strength),
                    (1, Leaf, .75 * strength)));
    }

    // The tip stands on the origin, just over a person's hair.
    private static UiPiece Selection()
    {
        // The lowest point is at -6 because the white outline adds 5.5 around it, which brings the
        // visible tip to -0.5. The light face is squeezed to .94 and moved up 3.4: its top stays
        // near -58 while its bottom goes from -6 to about -9, leaving a dark edge below.
        const string drop = "M0 -6Q-7 -6 -11 -14L-25 -36Q-33 -52 -18 -58H18Q33 -52 25 -36L11 -14Q7 -6 0 -6Z";
        return Of("selection-pointer", -46, -74, 92, 84, $"""
            <path fill="{Ink}" stroke="{Ink}" stroke-width="11" stroke-linejoin="round" opacity=".15" transform="translate(0 4)"
                d="{drop}"/>
              <path fill="{Milk}" stroke="{Milk}" stroke-width="11" stroke-linejoin="round" d="{drop}"/>
            <path fill="{Leaf.Mix(Pine, .5)}" d="{drop}"/>
              <path fill="url(#face)" transform="translate(0 -3.4) scale(1 .94)" d="{drop}"/>
              <path fill="{Milk}" opacity=".55" d="M-20 -52Q0 -62 20 -52Q24 -46 20 -42Q0 -50 -20 -42Q-24 -46 -20 -52Z"/>
            """, Down("face", -60, -4, (0, "#a8dc7e", 1), (1, Leaf, 1)));
    }

    private static UiPiece Arrow()
    {
        // The outline adds 10 on each side of the 30 and the shadow falls 4 lower, so the picture
        // reaches 44 of the 48 units below its middle.
        const string arrow = "M0 30L-30 -2H-13V-30H13V-2H30Z";
        return Centred("arrow", 92, 96, $"""
            <path fill="{Ink}" stroke="{Ink}" stroke-width="20" stroke-linejoin="round" opacity=".14" transform="translate(0 4)"
                d="{arrow}"/>
              <path fill="{Milk}" stroke="{Milk}" stroke-width="20" stroke-linejoin="round" d="{arrow}"/>
            <path fill="{Coral.Mix(Plum, .3)}" stroke="{Coral.Mix(Plum, .3)}" stroke-width="9" stroke-linejoin="round"
                d="{arrow}"/>
              <path fill="url(#face)" stroke="url(#face)" stroke-width="9" stroke-linejoin="round" transform="translate(0 -2.5)"
                d="{arrow}"/>
            """, Down("face", -34, 34, (0, "#ff9a86", 1), (1, Coral, 1)));
    }

    /// <summary>
    /// Each mask lays ten shapes of opacity .3 over one another, then a solid one at inset 12. One
    /// layer covers 30%, two 51%, three about 66%, so the edge rises smoothly. This works because
    /// fill-opacity is applied to each shape; opacity on the group would flatten them to an even
    /// 30%.
    /// </summary>
    private static IEnumerable<UiPiece> Masks()
    {
        yield return Mask("Circle", inset => $"""<circle r="{122 - inset}"/>""");
        yield return Mask("Square", inset => Square(inset, 16 - inset * .8));
        // The rounding ends 54 units from the picture's border (a margin of 6 plus a radius of
        // 48), within the 60 given here, so the corners stay whole.
        yield return Mask("NineAngleSquare", inset => Square(inset, 48 - inset)) with { Slice = [60, 60, 60, 60] };
        yield return Mask("Hexagon", inset =>
        {
            // Here .866 is the cosine of 30 degrees, which turns the distance to a corner into the
            // distance to an upright side. The corners move in by 1.15 for each unit of inset so
            // that the sides move by 1.15 * .866, nearly 1, and the soft edge is as wide as on the
            // other masks.
            double r = 122 - inset * 1.15, half = r * .866;
            return $"""<path d="M0 {-r}L{half} {-r / 2}V{r / 2}L0 {r}L{-half} {r / 2}V{-r / 2}Z"/>""";
        });
    }

    private static string Square(double inset, double r)
    {
        // Stays centred for any inset: 0 gives -122 and 244, 12 gives -110 and 220.
        double start = -122 + inset, size = 244 - 2 * inset;
        return $"""<rect x="{start}" y="{start}" width="{size}" height="{size}" rx="{r}"/>""";
    }

    // Thin layers add up to a soft edge; a blur would be cut off at the picture's border.
    private static UiPiece Mask(string name, Func<double, string> shape) =>
        Centred(
            name, 256, 256,
            """<g fill="#ffffff" fill-opacity=".3">""" + Each(10, i => shape(i * 1.2))
                + $"""</g><g fill="#ffffff">{shape(12)}</g>""");
}
