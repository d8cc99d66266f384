/*
 * Draws two finished pictures as SVG text: the wide loading scene and the square program icon.
 * All() hands them out one after the other, and both are built the same way: first a string of
 * definitions (gradients, a clip path), then a body whose shapes name those definitions by id,
 * then one call that wraps the two into a UiPiece. Zero lies in the middle of each picture. Shapes
 * are painted in the order they are written, so moving a line within a body changes what hides
 * what.
 */
using static Art.Pal;
using static Art.SvgText;
using static Art.UiPiece;

namespace Art;

/// <summary>The way to the new house for the loading screen, and the icon of the program.</summary>
public static class UiPictures
{
    /// <summary>
    /// Both pictures put these in front of their own definitions. The gradients have no fixed
    /// units, so SVG measures them against the shape they fill: the light of skin-dark sits at 40%
    /// across and 35% down, a little up and left of the middle, whatever the size.
    /// </summary>
    private static readonly string Faces = UiTitle.Defs
        + """
            <radialGradient id="skin-dark" cx=".4" cy=".35" r=".75">
              <stop stop-color="#eab382"/>
              <stop offset=".7" stop-color="#d79a6a"/>
              <stop offset="1" stop-color="#bd7d59"/></radialGradient>
            <linearGradient id="hair-dark" x1="0" y1="0" x2=".7" y2="1">
              <stop stop-color="#6d4159"/>
              <stop offset="1" stop-color="#472a45"/></linearGradient>
            """;

    /// <summary>
    /// Nothing is drawn until the caller enumerates, and enumerating twice draws both pictures
    /// twice.
    /// </summary>
    public static IEnumerable<UiPiece> All()
    {
        yield return Loading();
        yield return Icon();
    }

    private static UiPiece Loading()
    {
        // The joined text is one SVG namespace, so an id added here must not repeat one from the
        // strings before it. The two numbers after an id are the heights, in the picture's own
        // units, where the fade starts and ends.
        string defs = Faces + UiNature.Defs + UiHouse.Defs
            + Down("sky", -625, 200, (0, "#7ecbee", 1), (.6, "#c3eaf4", 1), (1, "#fff1d2", 1))
            + Down("hill-far", -60, 300, (0, "#a9dcc0", 1), (1, "#cdeab8", 1))
            + Down("hill", 0, 420, (0, "#9ad98c", 1), (1, "#7cc468", 1))
            + Down("lawn", 200, 625, (0, "#a5dc7c", 1), (1, "#6fb55c", 1))
            + Down("van", -190, 0, (0, "#4dbdc7", 1), (1, Lagoon, 1)) + Down("cab", -140, 0, (0, "#ffc65f", 1), (1, Honey, 1));
        // Painted from far to near. The path from the house ends at y 400, where the road's upper
        // edge is near 381, so the road painted after it hides the round end. The brown copy of
        // the road lies 8 to 10 units lower and shows as a rim below. The van stands at y 402,
        // between road edges of about 339 and 479 at x -190; moving it sideways means checking
        // that height again.
        string body = $"""
            <rect fill="url(#sky)" x="-1000" y="-625" width="2000" height="1250"/>
            {UiNature.Cloud(-640, -400, 1.5, .95)}{UiNature.Cloud(-90, -500, 1, .85)}
              {UiNature.Cloud(640, -430, 1.6, .95)}{UiNature.Cloud(-880, -190, .9, .8)}
              {UiNature.Cloud(230, -250, .7, .75)}
            <path fill="url(#hill-far)" d="M-1000 40Q-700 -110 -350 20Q0 -120 380 0Q700 -130 1000 -20V625H-1000Z"/>
            <path fill="url(#hill)" d="M-1000 210Q-620 90 -200 190Q240 -70 700 20Q880 40 1000 90V625H-1000Z"/>
            <g transform="translate(560 34) scale(.42)">{UiHouse.Draw()}</g>
              {UiNature.Tree(300, 66, .6)}{UiNature.Tree(850, 66, .7)}{UiNature.Tree(930, 100, .55)}
              {UiNature.Tree(-760, 190, .8)}{UiNature.Tree(-870, 214, 1)}{UiNature.Bush(-560, 196, .6, Berry)}
            <path fill="url(#lawn)" d="M-1000 300Q-300 210 300 290T1000 280V625H-1000Z"/>
            <path fill="none" stroke="{Sand.Mix(Milk, .25)}" stroke-width="34" stroke-linecap="round"
                d="M556 60Q470 124 556 190T400 400"/>
            <path fill="{Bark.Mix(Sand, .5)}" opacity=".5" d="M-1000 392Q-300 308 300 378T1000 366V478Q600 488 300 486
                  T-1000 500Z"/>
              <path fill="{Sand.Mix(Milk, .2)}" d="M-1000 384Q-300 300 300 370T1000 358V468Q600 478 300 476T-1000 490Z"/>
            <path fill="none" stroke="{Milk}" stroke-width="10" stroke-linecap="round" stroke-dasharray="54 46"
                d="M-1000 438Q-300 356 300 424T1000 414"/>
            <g transform="translate(-190 402) rotate(1) scale(1.35)">{UiVan.Draw()}</g>
            {UiNature.Flower(-880, 590, 1.3, Berry, -5)}{UiNature.Flower(-800, 600, 1, Honey, 4)}
              {UiNature.Flower(-930, 600, .9, Milk, 8)}{UiNature.Flower(820, 590, 1.3, Lilac, 5)}
              {UiNature.Flower(900, 596, 1.1, Coral, -6)}{UiNature.Flower(760, 600, .9, Milk, 0)}
              {UiNature.Bush(-960, 630, 1, Coral)}{UiNature.Bush(970, 630, 1.1, Honey)}
            """;
        return Framed("loading", 2000, 1250, body, defs);
    }

    private static UiPiece Icon()
    {
        string defs = Faces + """<clipPath id="tile"><rect x="-240" y="-240" width="480" height="480" rx="112"/></clipPath>"""
            + Down("sky", -240, 240, (0, "#57b7dd", 1), (1, "#b9ecd9", 1))
            + Down("roof", -200, 10, (0, "#ff8c78", 1), (1, Coral, 1))
            + Down("front", -60, 240, (0, "#ffe3a0", 1), (1, "#f9b95c", 1));
        // The rays are thin triangles turned about (0, 20) in steps of 45 degrees, so eight of
        // them close the circle; the added 10 keeps them off the upright.
        string rays = Each(8, i => $"""
            <path fill="#ffffff" opacity=".16" transform="rotate({i * 45 + 10} 0 20)" d="M0 20L-70 -420H70Z"/>
            """);
        // The clip rounds the tile's corners and also trims what runs past it, such as the house
        // front that goes down to 250. The last frame stands outside the clipped group: its line
        // is 8 wide at 236, so its outer edge meets the tile at 240, and its radius of 108 is the
        // tile's 112 less half the line.
        return Centred("app-icon", 512, 512, $"""
            <g clip-path="url(#tile)"><rect fill="url(#sky)" x="-240" y="-240" width="480" height="480"/>{rays}
            <path fill="{Leaf}" d="M-240 160Q0 110 240 160V240H-240Z"/>
            <g fill="none" stroke-linecap="round" stroke-linejoin="round">
              <path fill="url(#front)" d="M-136 -10L0 -128L136 -10V250H-136Z"/>
            <path stroke="{Coral.Mix(Plum, .4)}" stroke-width="56" d="M-176 4L0 -146L176 4"/>
              <path stroke="url(#roof)" stroke-width="52" d="M-176 -6L0 -156L176 -6"/>
              <path stroke="#ffd0b4" stroke-opacity=".8" stroke-width="9" d="M-178 -20L-6 -168"/></g>
            <g transform="translate(0 86)">
                <g fill="{Plum}" opacity=".2" transform="translate(0 12) scale(2.85)"><circle r="38"/></g>
                <g fill="{Milk}" stroke="{Milk}" stroke-width="26" stroke-linejoin="round">
                  <circle r="96"/>
                  <path d="M-22 -100C-20 -150 38 -172 88 -150C60 -146 52 -128 60 -96Z"/></g>
                {UiTitle.Head(2.8)}</g></g>
            <rect fill="none" stroke="#ffffff" stroke-opacity=".55" stroke-width="8" x="-236" y="-236" width="472" height="472"
                rx="108"/>
            """, defs);
    }
}
