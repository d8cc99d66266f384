using static Art.Pal;
using static Art.SvgText;

namespace Art;

/// <summary>Filled milk shapes for buttons, drawn in a square from -26 to 26.</summary>
public static class UiIcons
{
    private const string Slash = "M-16 -16L16 16";

    // Milk is what stands out, Cut is what shows the button's own colour through it.
    private static string Fill(string d) => $"""<path fill="@m" stroke="@m" stroke-width="3" stroke-linejoin="round" d="{d}"/>""";
    /// <summary>
    /// The width is that of the whole stroke, half of it on either side of the path. Round ends
    /// come on top of the length, as Stroke explains.
    /// </summary>
    private static string Line(string d, double width = 5.5) => Stroke("@m", d, width);
    /// <summary>
    /// Has no outline, so it covers just the path, whereas Fill's stroke of 3 makes a shape 1.5
    /// larger all round and softens its corners. Allow for that margin when a cut should meet the
    /// edge of a fill.
    /// </summary>
    private static string Cut(string d) => $"""<path fill="@c" d="{d}"/>""";
    private static string CutLine(string d, double width = 3.5) => Stroke("@c", d, width);
    private static string Dot(double x, double y, double r) => $"""<circle fill="@m" cx="{x}" cy="{y}" r="{r}"/>""";
    private static string CutDot(double x, double y, double r) => $"""<circle fill="@c" cx="{x}" cy="{y}" r="{r}"/>""";
    /// <summary>
    /// Takes the upper left corner, unlike Dot, which takes the centre. A bar centred on the icon
    /// therefore starts at minus half its width, as the phone in Shaking does with -9 and 18.
    /// </summary>
    private static string Bar(double x, double y, double width, double height, double r) => $"""
        <rect fill="@m" x="{x}" y="{y}" width="{width}" height="{height}" rx="{r}"/>
        """;
    private static string CutBar(double x, double y, double width, double height, double r) => $"""
        <rect fill="@c" x="{x}" y="{y}" width="{width}" height="{height}" rx="{r}"/>
        """;
    /// <summary>
    /// Turns about the middle of the icon, clockwise for positive degrees because y points down.
    /// That is how "down" comes from the right-pointing Arrow with 90 and "up" with -90.
    /// </summary>
    private static string Turn(double degrees, string inner) => $"""<g transform="rotate({degrees})">{inner}</g>""";
    /// <summary>
    /// Strikes an icon through. The wide cut goes first and the milk line on top, which leaves a
    /// gap of (12 - 5) / 2 = 3.5 on each side; without it the line would melt into the milk shape.
    /// </summary>
    private static string Off(string inner) => inner + CutLine(Slash, 12) + Line(Slash, 5);

    /// <summary>
    /// Round caps add half the width at both ends: the minus runs from -14 to 14 with width 8.5 and
    /// so reaches from -18.25 to 18.25. Keep this in mind near the edge of the square.
    /// </summary>
    private static string Stroke(string colour, string d, double width) => $"""
        <path fill="none" stroke="{colour}" stroke-width="{width}" stroke-linecap="round" stroke-linejoin="round" d="{d}"/>
        """;

    /// <summary>
    /// These shared parts must stay above All. Static fields are set in the order they are written,
    /// and a part further down would still be null when All is built, which would silently leave it
    /// out of the icon.
    /// </summary>
    private static readonly string Arrow = Line("M-13 0H14M2 -12L14 0L2 12", 8);
    /// <summary>
    /// Body without sound waves. The icons "sounds" and "speaker" add their own lines to the right
    /// of x = 0, so the shape has to stay on the left.
    /// </summary>
    private static readonly string Speaker = Fill("M-20 -6H-13L-3 -14V14L-13 6H-20Z");
    /// <summary>
    /// Two stems joined by a slanting beam. Each head is tilted by -15 degrees about its own
    /// centre, so moving a head means changing the centre in its rotation as well.
    /// </summary>
    private static readonly string Notes = Line("M-8 12V-13L15 -17V8") + Fill("M-8 -13L15 -17V-11L-8 -7Z")
        + """
            <ellipse fill="@m" cx="-13" cy="13" rx="7.5" ry="6" transform="rotate(-15 -13 13)"/>
              <ellipse fill="@m" cx="10" cy="9" rx="7.5" ry="6" transform="rotate(-15 10 9)"/>
            """;
    private static readonly string Voice = Fill("M-9 -17H9Q20 -17 20 -6V-1Q20 10 9 10H1L-9 19V10Q-20 10 -20 -1V-6Q-20 -17 -9 -17Z")
        + CutDot(-7, -7, 3) + CutDot(7, -7, 3) + Cut("M-8 -1H8Q6 7 0 7T-8 -1Z");
    /// <summary>
    /// A phone with its screen and button cut out after the body. The zigzags on either side mirror
    /// each other, x for x, so a change to one belongs in the other with the sign turned.
    /// </summary>
    private static readonly string Shaking = Bar(-9, -18, 18, 36, 5) + CutBar(-5.5, -13, 11, 21, 2) + CutDot(0, 13, 2)
        + Line("M-17 -9L-14 -4L-18 1L-15 6M17 -9L14 -4L18 1L15 6", 4.5);
    /// <summary>
    /// Used for both "home" and "house", which cut a heart or a door into it. With its outline the
    /// wall ends at 17 + 1.5 = 18.5, which is why the door is cut down to 18.5 and leaves no sill.
    /// </summary>
    private static readonly string HouseShape = Fill("M0 -18L20 -1H14V14Q14 17 11 17H-11Q-14 17 -14 14V-1H-20Z")
        + Fill("M8 -17H13V-8H8Z");
    /// <summary>
    /// One half of the "rotate" icon, which adds the same arrow turned by 180 degrees so that the
    /// two follow each other round.
    /// </summary>
    private static readonly string Turning = Line("M-16 -3Q-13 -14 0 -14Q7 -14 11 -9", 6)
        + """<path fill="@m" stroke="@m" stroke-width="3" stroke-linejoin="round" d="M17 -15V-2L4 -4Z"/>""";
    /// <summary>
    /// Eight dots, 45 degrees apart, at 8.8 from the middle. With a radius of 1.7 they fill 7.1 to
    /// 10.5, clear of the centre's 4.5 and of the ring, which begins at 12.75.
    /// </summary>
    private static readonly string Coin = Dot(0, 0, 19) + $"""<circle fill="none" stroke="@c" stroke-width="2.5" r="14"/>"""
    + CutDot(0, 0, 4.5) + Each(8, i => Turn(i * 45, CutDot(0, -8.8, 1.7)));
/// <summary>
/// The teeth reach from 9 to 21 from the middle. The disc of 15.5 is laid over their inner ends, so
/// 5.5 of each stays visible, and the hub is cut last.
/// </summary>
private static readonly string Gear = Each(8, i => Turn(i * 45, Bar(-4.8, -21, 9.6, 12, 3.5))) + Dot(0, 0, 15.5)
    + CutDot(0, 0, 6.5);
/// <summary>
/// The body starts at y = -3 and the shackles of "lock" and "unlock" come down to -2, so they join
/// without a gap. The two icons differ in the shackle and the button colour, not in the body.
/// </summary>
private static readonly string PadlockBody = Bar(-16, -3, 32, 22, 6) + CutDot(0, 6, 3.6) + CutBar(-1.8, 7, 3.6, 7.5, 1.8);

/// <summary>Every icon with the colour of the button it belongs to: one colour means one thing.</summary>
public static readonly IReadOnlyDictionary<string, (Col Colour, string Shape)> All = new Dictionary<string, (Col, string)>
{
    // The heavier stroke of 8 makes this triangle larger and rounder than Fill would. In icons
    // with one thing before another, a larger cut separates them: in "photos" the cut is 34 by 32
    // and the front picture 29 by 27, a margin of 2.5 all round, and in "friend" the head of 8
    // lies on a cut of 10.5.
    ["play"] = (Leaf, """<path fill="@m" stroke="@m" stroke-width="8" stroke-linejoin="round" d="M-9 -13L14 0L-9 13Z"/>"""),
    ["pause"] = (Sky, Bar(-14, -16, 11, 32, 4.5) + Bar(3, -16, 11, 32, 4.5)),
    ["close"] = (Coral, Line("M-12 -12L12 12M12 -12L-12 12", 8.5)),
    ["yes"] = (Leaf, Line("M-14 1L-4 11L15 -10", 8.5)),
    ["no"] = (Coral, Line("M-12 -12L12 12M12 -12L-12 12", 8.5)),
    ["back"] = (Apricot, $"""<g transform="scale(-1 1)">{Arrow}</g>"""),
    ["next"] = (Leaf, Arrow),
    ["up"] = (Lagoon, Turn(-90, Arrow)),
    ["down"] = (Lagoon, Turn(90, Arrow)),
    ["home"] = (Lagoon, HouseShape + Cut("M0 13L-7 6Q-10 1 -6 -2Q-2 -4 0 0Q2 -4 6 -2Q10 1 7 6Z")),
    ["house"] = (Lagoon, HouseShape + Cut("M-5.5 18.5V7Q-5.5 1.5 0 1.5T5.5 7V18.5Z")),
    ["garden"] = (Leaf,
        Dot(-9, -2, 9.5) + Dot(9, -2, 9.5) + Dot(0, -10, 10.5) + Bar(-9, -6, 18, 13, 4) + Bar(-3.5, 4, 7, 16, 2.5)
            + Line("M-12 19H12", 4.5) + CutDot(-8, -3, 2.6) + CutDot(2, -11, 2.6) + CutDot(9, -1, 2.6)),
    ["furniture"] = (Lagoon,
        Fill("M-14 -4V-8Q-14 -15 -7 -15H7Q14 -15 14 -8V-4Q10 -2 10 3H-10Q-10 -2 -14 -4Z")
            + Cut("M-12 4.5H12V2Q12 -.5 13 -3H-13Q-12 -.5 -12 2Z")
            + Fill("M-22 2Q-22 -3 -17.5 -3T-13 2V6H13V2Q13 -3 17.5 -3T22 2V12Q22 14 20 14H-20Q-22 14 -22 12Z")
            + Bar(-18, 13, 5, 6, 2) + Bar(13, 13, 5, 6, 2)),
    ["clothes"] = (Berry, Fill("M-8 -17Q0 -9 8 -17L21 -10L16 1L11 -2V15Q11 17 9 17H-9Q-11 17 -11 15V-2L-16 1L-21 -10Z")),
    ["games"] = (Lilac,
        Fill("M-14 -10Q-7 -13 0 -11Q7 -13 14 -10Q21 -4 22 8Q20 17 13 12L8 7H-8L-13 12Q-20 17 -22 8Q-21 -4 -14 -10Z")
            + CutBar(-15.5, -3.5, 11, 3.8, 1.9) + CutBar(-11.9, -7.1, 3.8, 11, 1.9) + CutDot(7.5, -4.5, 2.7)
            + CutDot(13, .5, 2.7)),
    ["shop"] = (Apricot,
        Fill("M-12 -9H19Q21 -9 20.5 -7L17 4Q16.5 6 14.5 6H-8Z") + Line("M-21 -15H-15L-8 10H14", 4.8) + Dot(-5, 17, 4.2)
            + Dot(12, 17, 4.2) + CutLine("M-3 -5L-1 2M5 -5V2M13 -5L11 2", 2.6)),
    ["camera"] = (Sky,
        Fill("M-7 -15H7L10 -9H18Q21 -9 21 -6V12Q21 15 18 15H-18Q-21 15 -21 12V-6Q-21 -9 -18 -9H-10Z") + CutDot(0, 3, 9.5)
            + Dot(0, 3, 5.4) + CutDot(15.5, -3.5, 2)),
    ["photos"] = (Sky,
        Turn(-9, Bar(-19, -14, 30, 28, 4))
            + Turn(
                7,
                CutBar(-13, -15, 34, 32, 6) + Bar(-10.5, -12.5, 29, 27, 4) + CutBar(-7, -9, 22, 16, 2)
                    + """<path fill="@m" d="M-7 7L-1 -1L4 4L8 0L15 7Z"/>""" + Dot(10, -5, 2.4))),
    ["settings"] = (Sky, Gear),
    ["music"] = (Lilac, Notes),
    ["music-off"] = (Stone, Off(Notes)),
    ["sounds"] = (Lagoon, Speaker + Line("M5 -7Q10 0 5 7M12 -13Q21 0 12 13", 5)),
    ["sounds-off"] = (Stone, Off(Speaker + Line("M5 -7Q10 0 5 7M12 -13Q21 0 12 13", 5))),
    ["speaker"] = (Lagoon, Speaker + Line("M6 -8Q12 0 6 8", 5)),
    ["voices"] = (Berry, Voice),
    ["voices-off"] = (Stone, Off(Voice)),
    ["vibration"] = (Apricot, Shaking),
    ["vibration-off"] = (Stone, Off(Shaking)),
    ["language"] = (Sky,
        Dot(0, 0, 20) + CutLine("M-20 0H20M0 -20V20M-16 -10.5H16M-16 10.5H16", 2.6)
            + """<ellipse fill="none" stroke="@c" stroke-width="2.6" rx="9.5" ry="19"/>"""),
    ["skip"] = (Apricot,
        """
                <path fill="@m" stroke="@m" stroke-width="5" stroke-linejoin="round"
                    d="M-17 -11L-3 0L-17 11ZM-1 -11L13 0L-1 11Z"/>
                """
                + Bar(14.5, -14, 6.5, 28, 3)),
        ["fast"] = (Honey,
            """
                <path fill="@m" stroke="@m" stroke-width="6" stroke-linejoin="round" d="M-15 -11L0 0L-15 11ZM3 -11L18 0L3 11Z"/>
                """),
        ["repeat"] = (Apricot,
            Line("M14.5 4.5A15 15 0 1 1 9 -12", 7)
                + """<path fill="@m" stroke="@m" stroke-width="4" stroke-linejoin="round" d="M6 -19L17 -9L4 -4Z"/>"""),
        ["rotate"] = (Sky, Turning + Turn(180, Turning)),
        ["exit"] = (Coral,
            Line("M4 -18H-16V18H4", 5.5) + Fill("M-16 -18L-3 -14V20L-16 17Z") + CutDot(-7, 4, 2.2)
                + Line("M6 1H20M14 -6L21 1L14 8", 6)),
        ["door"] = (Lagoon,
            Line("M-15 19V-19H15V19", 4.5) + Fill("M-9 -13H9V18H-9Z") + CutDot(5, 3, 2.5) + CutBar(-5, -9, 10, 7, 3)
                + Line("M-20 20H20", 4)),
        ["broom"] = (Honey,
            Turn(
                38,
                Bar(-3, -24, 6, 25, 3) + Fill("M-8 -1H8L12 16Q0 20 -12 16Z") + CutLine("M-9 4H9", 3)
                    + CutLine("M-5 10L-6 17M0 10V18M5 10L6 17", 2.6))),
        ["hammer"] = (Honey,
            Turn(
                40,
                Bar(-3.8, -8, 7.6, 31, 3.5) + Fill("M-13 -18H8Q15 -18 17 -8H9Q8 -6 6 -6H-13Q-14 -6 -14 -7V-17Q-14 -18 -13 -18Z"))),
        ["brush"] = (Honey, Bar(-17, -19, 29, 13, 4.5) + Line("M13 -13H18V-1H0V5", 4.5) + Bar(-4.2, 3, 8.4, 18, 4)),
        ["list"] = (Honey,
            Bar(-16, -17, 32, 37, 6) + CutBar(-8, -20, 16, 9, 4.5) + Bar(-5.5, -22, 11, 8.5, 4)
                + CutLine("M-10 -4L-8 -2L-4 -6M-10 6L-8 8L-4 4M2 -4H9M2 6H9M-4 14H5", 3)),
        ["gift"] = (Berry,
            Bar(-19, -9, 38, 10, 3) + Fill("M-15 4H15V16Q15 18 13 18H-13Q-15 18 -15 16Z") + CutBar(-3, -9, 6, 29, 0)
                + Line("M0 -10Q-12 -10 -11 -16Q-8 -22 0 -10Q8 -22 11 -16Q12 -10 0 -10Z", 4)),
        ["lock"] = (Slate, Line("M-9.5 -2V-9A9.5 9.5 0 0 1 9.5 -9V-2", 6) + PadlockBody),
        ["unlock"] = (Leaf, Line("M-9.5 -2V-11A9.5 9.5 0 0 1 9 -14", 6) + PadlockBody),
        ["coin"] = (Honey, Coin),
        ["plus"] = (Leaf, Line("M0 -14V14M-14 0H14", 8.5)),
        ["minus"] = (Coral, Line("M-14 0H14", 8.5)),
        ["hand"] = (Apricot,
            Line("M-11 2V-9M-4 0V-15M3.5 0V-15M10.5 3V-10", 6.2)
                + Fill("M-13 0H12.5V7Q12 18 1 18Q-6 18 -10 12L-18 3Q-16 -1 -13 2Z")),
        ["star"] = (Honey, Fill("M0 -18L5.6 -6.6L18 -5L9 3.8L11.3 16.3L0 10.3L-11.3 16.3L-9 3.8L-18 -5L-5.6 -6.6Z")),
        ["heart"] = (Berry, Fill("M0 16L-15 2Q-21 -6 -15 -12Q-7 -18 0 -8Q7 -18 15 -12Q21 -6 15 2Z")),
        ["trash"] = (Coral,
            Bar(-16, -15, 32, 6.5, 3) + Bar(-6, -20, 12, 8, 3) + Fill("M-12 -5H12L10 16Q10 18 8 18H-8Q-10 18 -10 16Z")
                + CutLine("M-5 0L-4 13M5 0L4 13", 3.2)),
        ["friend"] = (Lilac,
            Dot(9, -9, 7) + Fill("M0 16Q0 1 9 1T20 12V16Z") + CutDot(-7, -8, 10.5)
                + """<path fill="@c" d="M-22 20Q-22 0 -7 0T8 20Z"/>""" + Dot(-7, -8, 8) + Fill("M-19 17Q-19 4 -7 4T5 17Z")),
        ["computer"] = (Lilac,
            Bar(-20, -17, 40, 27, 5) + CutBar(-15, -12, 30, 17, 2.5) + Bar(-4, 9, 8, 8, 0) + Bar(-11, 14, 22, 5.5, 2.7)
                + Dot(-5, -6, 2.3) + Dot(5, -6, 2.3) + Line("M-4 -1Q0 2 4 -1", 2.6)),
        ["clock"] = (Honey, Dot(0, 0, 20) + CutLine("M0 -11V1L8 6", 5)),
        ["question"] = (Sky, Line("M-9 -8Q-9 -17 0 -17T9 -8Q9 -3 3 0Q0 2 0 6", 7.5) + Dot(0, 16, 4.6)),
        ["apple"] = (Coral,
            Fill("M0 -7Q-6 -12 -12 -8Q-18 -3 -15 7Q-11 18 -4 17Q0 15 4 17Q11 18 15 7Q18 -3 12 -8Q6 -12 0 -7Z")
                + Line("M0 -9Q0 -14 3 -18", 4) + Fill("M4 -14Q8 -21 14 -18Q12 -12 4 -14Z")),
        ["moon"] = (Lilac, Fill("M4 -18A18 18 0 1 0 18 6A14 14 0 0 1 4 -18Z") + Dot(12, -12, 2.6)),
        ["drop"] = (Sky, Fill("M0 -20Q14 -3 14 5A14 14 0 0 1 -14 5Q-14 -3 0 -20Z") + CutLine("M-7 6Q-6 11 -1 12", 3.6)),
        ["car"] = (Coral,
            Fill("M-13 -3L-9 -12Q-8 -14 -6 -14H6Q8 -14 9 -12L13 -3Q20 -2 20 3V10H-20V3Q-20 -2 -13 -3Z")
                + CutBar(-8, -10, 7, 7, 2) + CutBar(1.5, -10, 7, 7, 2) + CutDot(-11, 11, 7) + CutDot(11, 11, 7) + Dot(-11, 12, 5)
                + Dot(11, 12, 5)),
        ["ball"] = (Coral, Dot(0, 0, 19) + CutLine("M-13 -12Q0 0 -13 12M13 -12Q0 0 13 12M0 -18V18", 3.2)),
        ["person"] = (Berry,
            Dot(0, -8, 10) + Fill("M-16 18Q-16 5 0 5T16 18Z") + CutDot(-3.6, -7, 1.7) + CutDot(3.6, -7, 1.7)
                + CutLine("M-3.5 -3Q0 0 3.5 -3", 2) + Fill("M-4 -17Q-2 -23 6 -22Q3 -20 4 -16Z")),
        ["wardrobe"] = (Berry,
            Bar(-16, -19, 32, 36, 4) + Bar(-13, 14, 6, 6, 2) + Bar(7, 14, 6, 6, 2) + CutLine("M0 -15V13", 2.6)
                + CutDot(-4.5, -1, 2) + CutDot(4.5, -1, 2)),
        ["drawer"] = (Lagoon, Line("M-6 -14L9 0L-6 14", 9.5)),
        ["places"] = (Lagoon,
            Fill("M-7 -15L8 -2H4V14Q4 16 2 16H-16Q-18 16 -18 14V-2H-22Z") + Cut("M-11 17V8Q-11 4 -7 4T-3 8V17Z")
                + CutDot(13, -4, 11.5) + Dot(13, -4, 8.5) + Bar(11, 1, 4.5, 16, 2)),
        ["watch"] = (Leaf,
            Bar(-22, -18, 44, 29, 6) + Bar(-10, 14, 20, 5, 2.5)
                + """<path fill="@c" stroke="@c" stroke-width="4" stroke-linejoin="round" d="M-5 -10L8 -3.5L-5 3Z"/>"""),
        ["no-internet"] = (Slate, Off(Line("M-19 -5Q0 -20 19 -5M-11 4Q0 -5 11 4", 6) + Dot(0, 14, 5))),
    };

    /// <summary>The icon in milk, with a low shade under it that makes it a part of the button.</summary>
    public static string On(string name, Col button)
    {
        // Reads the shape alone and not the colour stored with it, so the caller's button decides
        // what the cuts look like. It should be the colour the icon really stands on, or the cuts
        // show up as patches. An unknown name throws.
        string shape = All[name].Shape;
        // The button's own colour, taken three tenths of the way to its dusk tone, so the shade
        // suits whatever button is passed in.
        string shade = button.Mix(Dusk(button), .3).ToString();
        // The lower copy gets the same shade for both marks and becomes one solid silhouette, 2.6
        // lower. The opacity sits on the group, so overlapping parts don't add up to darker spots.
        // The icon itself follows, and its opaque cuts cover the shade beneath them.
        return $"""
            <g opacity=".55" transform="translate(0 2.6)">
              {shape.Replace("@m", shade, StringComparison.Ordinal).Replace("@c", shade, StringComparison.Ordinal)}</g>
            """
            + shape.Replace("@m", Milk.ToString(), StringComparison.Ordinal)
                .Replace("@c", button.ToString(), StringComparison.Ordinal);
    }

    /// <summary>The icon alone in its own colour, for milk panels.</summary>
    public static string Alone(string name)
    {
        (Col colour, string shape) = All[name];
        // Here the roles turn round: the main shape takes the colour stored in the table and the
        // cuts become milk, so they blend into a milk panel. There is no shade, and an unknown
        // name throws at the lookup above.
        return shape.Replace("@m", colour.ToString(), StringComparison.Ordinal)
            .Replace("@c", Milk.ToString(), StringComparison.Ordinal);
    }
}
