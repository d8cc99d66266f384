/*
 * Draws the title and the emblem as SVG text made of stroked paths, so a letter's fatness comes
 * from its stroke width and not from its outline. All hands out the two pieces, both with the
 * gradients in Defs that their paints name by id. Title stacks six layers over two Words, and
 * Word.Layer walks the same letters again for each layer with another stroke. Head is the child's
 * face that both pieces share; UiVan puts it behind its windows too.
 */
using static Art.Pal;
using static Art.SvgText;
using static Art.UiPiece;

namespace Art;

/// <summary>The game's name as a sticker of fat letters. One letter is a child's face with the family's lock of hair.</summary>
public static class UiTitle
{
    // Each letter is the line its pen draws, from the baseline up, the room it takes, and where light falls on it.
    private static readonly Dictionary<char, (string Pen, double Wide, string Shine)> Letters = new()
    {
        ['L'] = ("M0 -98V-10Q0 0 10 0H42", 46, "M-4 -98V-58M-4 -44V-43"),
        ['e'] = ("M4 -32H60A29 32 0 1 0 52 -9", 60, "M-1 -40Q5 -61 24 -66M36 -67H37"),
        ['a'] = ("M58 -62V0M58 -32A29 32 0 1 0 58 -31.9", 58, "M-3 -40Q3 -61 22 -66M54 -63V-52"),
        ['f'] = ("M42 -95Q15 -102 15 -74V0M-3 -58H35", 43, "M11 -72Q11 -96 28 -99M10 -42V-24"),
        ['l'] = ("M0 -98V-12Q0 0 11 0", 12, "M-4 -98V-58M-4 -44V-43"),
        ['c'] = ("M52 -54A29 32 0 1 0 52 -10", 52, "M-1 -40Q5 -61 24 -66M36 -67H37"),
        ['k'] = ("M0 -98V0M42 -61L6 -30L44 0", 44, "M-4 -98V-58M-4 -44V-43M40 -64L33 -58"),
        ['H'] = ("M0 -96V0M58 -96V0M0 -48H58", 58, "M-4 -96V-58M-4 -44V-43M54 -96V-72"),
        ['o'] = ("M60 -32A30 32 0 1 1 60 -32.1", 60, "M-3 -40Q3 -61 22 -66M34 -67H35"),
        ['u'] = ("M0 -62V-28A27 28 0 0 0 54 -28M54 -62V0", 54, "M-4 -62V-34M50 -62V-50"),
        ['s'] = ("M45 -53Q36 -63 22 -63Q2 -62 3 -47Q4 -35 23 -32Q46 -28 45 -14Q43 1 23 0Q8 0 -1 -10", 45,
            "M-1 -48Q0 -63 18 -67M30 -67H31"),
    };

    public static IEnumerable<UiPiece> All()
    {
        yield return Title();
        // At 1.9 the face has a radius of 35 * 1.9 = 66.5, which fits the circle of 66 and the
        // lock that Sticker holds as fixed numbers; another size here needs another shape there.
        yield return Centred("emblem", 240, 250, $"""<g transform="translate(0 18)">{Sticker(Head(1.9), 22)}</g>""", Defs);
    }

    /// <summary>
    /// A drawing that uses Head needs skin and hair defined in its own document. Warm and cool are
    /// measured in the letter's own space, from -100 to 14 about its baseline, so a low e starts
    /// further down the blend than a tall L.
    /// </summary>
    public const string Defs = """
        <linearGradient id="warm" gradientUnits="userSpaceOnUse" x1="0" y1="-100" x2="0" y2="14">
          <stop stop-color="#ffd257"/>
          <stop offset=".5" stop-color="#f9a04f"/>
          <stop offset="1" stop-color="#ee6c5d"/></linearGradient>
        <linearGradient id="cool" gradientUnits="userSpaceOnUse" x1="0" y1="-100" x2="0" y2="14">
          <stop stop-color="#8fe0cf"/>
          <stop offset=".5" stop-color="#3fb4bf"/>
          <stop offset="1" stop-color="#2f92b4"/></linearGradient>
        <radialGradient id="skin" cx=".4" cy=".35" r=".75">
          <stop stop-color="#ffdcb8"/>
          <stop offset=".7" stop-color="#f8c69b"/>
          <stop offset="1" stop-color="#eda883"/></radialGradient>
        <linearGradient id="hair" x1="0" y1="0" x2=".7" y2="1">
          <stop stop-color="#bd6a36"/>
          <stop offset="1" stop-color="#8f4527"/></linearGradient>
        """;

    /// <summary>A round face of radius 35 under a cap of hair and its leaf-shaped lock.</summary>
    public static string Head(double size) => $"""
        <g transform="scale({size})"><circle fill="url(#skin)" r="35"/>
        <path fill="url(#hair)" d="M-35 3C-39 -24 -20 -38 -8 -37C-8 -56 14 -66 33 -55C22 -54 18 -47 22 -35C34 -27 38 -12 35 3
              C31 -9 24 -15 14 -17C0 -13 -18 -14 -26 -9C-31 -6 -33 -2 -35 3Z"/>
        <path fill="none" stroke="#ffffff" stroke-opacity=".4" stroke-width="4" stroke-linecap="round"
            d="M-27 -15Q-22 -27 -11 -30M-1 -42Q3 -52 14 -54"/>
        <g fill="#4a3358">
            <ellipse cx="-12" cy="3" rx="4.6" ry="6.6"/>
            <ellipse cx="12" cy="3" rx="4.6" ry="6.6"/></g>
          <g fill="#ffffff"><circle cx="-13.5" cy="0" r="2"/><circle cx="10.5" cy="0" r="2"/></g>
        <path fill="#b5443f" d="M-9 14Q0 17 9 14Q8 26 0 26T-9 14Z"/>
          <path fill="#fffaf0" d="M-7.5 14.800Q0 17 7.5 14.800L7 17.500Q0 19.5 -7 17.500Z"/>
        <g fill="#ee6c5d" opacity=".38">
            <ellipse cx="-23" cy="13" rx="6" ry="4.5"/>
            <ellipse cx="23" cy="13" rx="6" ry="4.5"/></g></g>
        """;

    // The same outline twice, once as a dark lower edge and once as a white rim.
    private static string Sticker(string head, double rim)
    {
        string shape = """<circle r="66"/><path d="M-16 -60C-16 -106 26 -125 63 -105C42 -103 34 -89 42 -66Z"/>""";
        return $"""
            <g fill="{Ink}" stroke="{Ink}" stroke-width="{rim}" stroke-linejoin="round" opacity=".25" transform="translate(0 9)">
              {shape}</g>
            <g fill="{Milk}" stroke="{Milk}" stroke-width="{rim}" stroke-linejoin="round">{shape}</g>{head}
            """;
    }

    private static UiPiece Title()
    {
        // X sets a word about the middle: Leaflock takes 375 for its letters and 7 * 38 for its
        // gaps, 641 in all, and runs from -325 to 316. HeadAt 5 is the o of Leaflock; -1 matches
        // no index, so House keeps its o as a letter.
        Word upper = new("Leaflock", -325, -22, "warm", HeadAt: 5), lower = new("House", -212, 130, "cool", HeadAt: -1);
        Word[] words = [lower, upper];
        // Layer by layer over both words: their rims melt into one sticker.
        string body = Each(words, w => w.Layer(Ink.ToString(), 64, 13, Part.Rim))
            + Each(words, w => w.Layer("#dfc3b2", 60, 7, Part.Rim)) + Each(words, w => w.Layer(Milk.ToString(), 60, 0, Part.Rim))
            + Each(words, w => w.Layer(Plum.ToString(), 35, 3, Part.Edge))
            + Each(words, w => w.Layer($"url(#{w.Fill})", 26, 0, Part.Face))
            + Each(words, w => w.Layer("#ffffff", 5.5, 0, Part.Shine));
        return Centred("title", 800, 370, $"""<g transform="translate(0 2)">{body}</g>""", Defs);
    }

    private enum Part { Rim, Edge, Face, Shine }

    private sealed record Word(string Text, double X, double Y, string Fill, int HeadAt)
    {
        private const double Gap = 38;
        private const string Round = "M2 -33A28 28 0 1 0 58 -33A28 28 0 1 0 2 -33Z";

        /// <summary>
        /// Positions depend only on the word and the index, so its layers land exactly on each
        /// other. Edge, 35 wide and 3 down, shows 4.5 beside the 26 wide face, 7.5 below it and 1.5
        /// above.
        /// </summary>
        public string Layer(string stroke, double width, double down, Part part)
        {
            double x = X;
            string letters = "";
            for (int i = 0; i < Text.Length; i++)
            {
                // Swing stays within -1 and 1, so a letter moves by up to 3 units and turns by up
                // to 3.5 degrees. Lift bends the word into an arch, 0 at both ends and 12 at the u
                // of House. The text needs at least two letters, since one would divide 0 by 0.
                double swing = Math.Sin(i * 2.1 + Text.Length), lift = 12 * Math.Sin(Math.PI * i / (Text.Length - 1));
                string place = $"transform=\"translate({x:0.#} {Y - lift + swing * 3:0.#}) rotate({swing * 3.5:0.#})\"";
                // The pens of a and o stop a tenth short of their start, because SVG draws no arc
                // between two equal points.
                letters += i == HeadAt
                    ? $"<g {place}>{Face(part, stroke)}</g>"
                    : $"""<path {place} d="{(part is Part.Shine ? Letters[Text[i]].Shine : Letters[Text[i]].Pen)}"/>""";
                x += Letters[Text[i]].Wide + Gap;
            }

            // Of the widths Title passes, just the shadow's 64 is over 62.
            string faint = width > 62 ? " opacity=\".2\"" : part is Part.Shine ? " opacity=\".75\"" : "";
            return $"""
                <g fill="none" stroke="{stroke}" stroke-width="{width}" stroke-linecap="round" stroke-linejoin="round"
                    transform="translate(0 {down})"{faint}>
                  {letters}</g>

                """;
        }

        /// <summary>
        /// Round is a circle of radius 28 about (30, -33), where the head is centred too. Edge
        /// needs its fill, as half its stroke, 17.5, would leave a hole. Face turns the stroke off,
        /// else the head would inherit the layer's; Shine adds nothing, since Head has its own
        /// light.
        /// </summary>
        private static string Face(Part part, string colour) =>
        part switch
        {
            Part.Rim => $"<path fill=\"{colour}\" d=\"{Round}\"/><path d=\"M35 -70Q38 -85 55 -90\"/>",
            Part.Edge => $"<path fill=\"{colour}\" d=\"{Round}\"/>",
            Part.Face => $"<g stroke=\"none\" transform=\"translate(30 -33)\">{Head(1.18)}</g>",
            _ => "",
        };
    }
}
