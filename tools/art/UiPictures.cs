/*
 * Composes two large pictures as SVG text: the loading scene with the moving van, and the
 * program's icon. Each method gathers the gradients its shapes refer to, writes the body from back
 * to front and passes both on to become a UiPiece. Loading places the van, which Van draws in
 * coordinates of its own, with RoofLoad adding the luggage. Both pictures have their origin in the
 * middle and take the faces from UiTitle.Head, which needs the definitions in Faces.
 */
using static Art.Pal;
using static Art.UiPiece;

namespace Art;

/// <summary>The way to the new house for the loading screen, and the icon of the program.</summary>
public static class UiPictures
{
    /// <summary>
    /// The title's definitions plus a second set of skin and hair colours. Van switches a head over
    /// to them by changing the names it refers to, so the names here have to be the title's with
    /// -dark behind them.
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

    public static IEnumerable<UiPiece> All()
    {
        yield return Loading();
        yield return Icon();
    }

    private static UiPiece Loading()
    {
        // Everything the body names with url(#...) has to be defined here, including what the
        // house, the plants and the heads use; SVG leaves a fill out when its gradient is missing.
        // The numbers for van and cab count in the van's own coordinates, not the scene's.
        string defs = Faces + UiNature.Defs + UiHouse.Defs
            + Down("sky", -625, 200, (0, "#7ecbee", 1), (.6, "#c3eaf4", 1), (1, "#fff1d2", 1))
            + Down("hill-far", -60, 300, (0, "#a9dcc0", 1), (1, "#cdeab8", 1))
            + Down("hill", 0, 420, (0, "#9ad98c", 1), (1, "#7cc468", 1))
            + Down("lawn", 200, 625, (0, "#a5dc7c", 1), (1, "#6fb55c", 1))
            + Down("van", -190, 0, (0, "#4dbdc7", 1), (1, Lagoon, 1)) + Down("cab", -140, 0, (0, "#ffc65f", 1), (1, Honey, 1));
        // Sky, clouds, hills, house, lawn, road, van and flowers, each covering what came before.
        // Hills and lawn all run down to 625, the lower edge, so no gap opens when one of them is
        // moved. The van's origin at y = 402 puts it on the road, which spans about 339 to 479 at
        // that place.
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
            <g transform="translate(-190 402) rotate(1) scale(1.35)">{Van()}</g>
            {UiNature.Flower(-880, 590, 1.3, Berry, -5)}{UiNature.Flower(-800, 600, 1, Honey, 4)}
              {UiNature.Flower(-930, 600, .9, Milk, 8)}{UiNature.Flower(820, 590, 1.3, Lilac, 5)}
              {UiNature.Flower(900, 596, 1.1, Coral, -6)}{UiNature.Flower(760, 600, .9, Milk, 0)}
              {UiNature.Bush(-960, 630, 1, Coral)}{UiNature.Bush(970, 630, 1.1, Honey)}
            """;
        // The size has to agree with the background, which starts at -1000, -625: half of 2000 and
        // of 1250.
        return Framed("loading", 2000, 1250, body, defs);
    }

    // The family moves: everything that didn't fit inside is tied to the roof. Wheels stand on y = 0.
    private static string Van()
    {
        // Discs from large to small, each leaving a ring of the one below. The tyre's middle is at
        // -26 and its radius 34, so it reaches down to y = 8, into the shadow on the ground.
        string Wheel(double x) => $"""
            <g transform="translate({x} -26)">
              <circle fill="{Ink}" r="34"/>
              <circle fill="{Slate}" r="21"/>
              <circle fill="{Milk}" r="15"/>
              <circle fill="{Honey}" r="6"/></g>
            """;
        string boy = UiTitle.Head(.74);
        // Turns the same drawing into a second child by pointing its fills at the dark gradients.
        // The replacement hits every name that begins with #skin or #hair, and if Head used other
        // names it would change nothing and raise no error.
        string girl = UiTitle.Head(.62)
            .Replace("#skin", "#skin-dark", StringComparison.Ordinal)
            .Replace("#hair", "#hair-dark", StringComparison.Ordinal);
        // Colour for the copy of the van's body drawn first and a little lower: its edge at -22
        // shows 12 units below the body's at -34, which gives the van a thick lower rim.
        Col deep = Lagoon.Mix(Dusk(Lagoon), .35);
        // The load comes before the body, whose roof at -232 hides the lowest 4 units of box and
        // armchair, so they seem to rest on it. The heads are clipped to their windows, and the
        // window frames follow to cover the cut edges.
        return $"""
            <ellipse fill="{Plum}" opacity=".2" cx="10" cy="6" rx="290" ry="16"/>
            {RoofLoad()}
            <path fill="{deep}" d="M-260 -30V-206Q-260 -228 -238 -228H74V-22H-252Z"/>
              <path fill="url(#van)" d="M-260 -42V-210Q-260 -232 -238 -232H74V-34H-252Q-260 -34 -260 -42Z"/>
              <rect fill="{Milk}" opacity=".4" x="-244" y="-224" width="306" height="9" rx="4.5"/>
            <rect fill="{Milk}" x="-260" y="-84" width="334" height="12"/>
            <path fill="{Honey.Mix(Plum, .3)}" d="M74 -20V-180H146Q176 -180 190 -154L222 -98Q264 -92 268 -60V-22Z"/>
              <path fill="url(#cab)" d="M74 -32V-186H146Q176 -186 190 -160L222 -104Q264 -98 268 -66V-42Q268 -32 256 -32Z"/>
            <path fill="#bfe8f6" d="M96 -166H140Q160 -166 170 -148L194 -104H96Z"/>
              <clipPath id="cab-window"><path d="M96 -166H240V-104H96Z"/></clipPath>
              <g clip-path="url(#cab-window)"><g transform="translate(136 -127)">{girl}</g></g>
            <path fill="none" stroke="{Milk}" stroke-width="7" stroke-linejoin="round"
                d="M96 -166H140Q160 -166 170 -148L194 -104H96Z"/>
            <rect fill="#bfe8f6" x="-24" y="-196" width="78" height="74" rx="14"/>
              <clipPath id="side-window"><rect x="-24" y="-196" width="78" height="74" rx="14"/></clipPath>
              <g clip-path="url(#side-window)"><g transform="translate(13 -149)">{boy}</g></g>
              <rect fill="none" stroke="{Milk}" stroke-width="7" x="-24" y="-196" width="78" height="74" rx="14"/>
            <g transform="translate(-150 -140) scale(1.15)">
              <circle fill="{Milk}" r="42"/>
              <path fill="{Leaf}" d="M-22 20C-34 -10 -8 -34 28 -24C18 -18 22 12 -22 20Z"/>
              <path fill="none" stroke="{Milk}" stroke-width="4" stroke-linecap="round" d="M-16 14Q-4 -8 16 -18"/></g>
            <circle fill="#fff6cf" cx="254" cy="-64" r="12"/>
              <rect fill="{Slate}" x="-272" y="-38" width="548" height="16" rx="8"/>
              <rect fill="{Honey.Mix(Plum, .2)}" x="104" y="-84" width="24" height="8" rx="4"/>
            {Wheel(-170)}{Wheel(172)}
            <g fill="#ffffff" opacity=".8">
              <circle cx="-306" cy="-30" r="18"/>
              <circle cx="-344" cy="-42" r="24"/>
              <circle cx="-390" cy="-36" r="14"/></g>
            """;
    }

    /// <summary>
    /// Box and armchair are moved to -232, the van's roof, so a new roof height has to be carried
    /// over here. The plant stands at -300 because the box's top is 68 above the roof. The straps
    /// come last, over everything they hold.
    /// </summary>
    private static string RoofLoad() => $"""
        <g transform="translate(-176 -232)">
          <rect fill="{Wood.Mix(Plum, .25)}" x="-60" y="-64" width="96" height="68" rx="6"/>
          <rect fill="{Sand.Mix(Wood, .45)}" x="-60" y="-68" width="96" height="70" rx="6"/>
          <rect fill="{Cream}" opacity=".7" x="-22" y="-68" width="20" height="70"/></g>
        <g transform="translate(-40 -232)">
          <path fill="{Berry.Mix(Plum, .3)}" d="M-66 4V-62Q-66 -90 -40 -90H46Q72 -90 72 -62V4Z"/>
          <path fill="{Berry}" d="M-66 0V-66Q-66 -92 -40 -92H40Q66 -92 66 -66V0Z"/>
          <rect fill="{Berry.Mix(Milk, .25)}" x="-56" y="-42" width="112" height="30" rx="12"/>
          <rect fill="{Berry.Mix(Milk, .1)}" x="-82" y="-52" width="32" height="54" rx="15"/>
          <rect fill="{Berry.Mix(Plum, .12)}" x="52" y="-52" width="32" height="54" rx="15"/>
          <path fill="none" stroke="{Milk}" stroke-opacity=".5" stroke-width="6" stroke-linecap="round"
            d="M-52 -70Q-50 -82 -38 -82H10"/></g>
        <g transform="translate(-176 -300)">
          <path fill="{Apricot.Mix(Plum, .2)}" d="M-28 -34H18L10 2H-20Z"/>
          <path fill="{Apricot}" d="M-28 -36H14L6 0H-20Z"/>
          <g stroke-linecap="round" fill="none" stroke-width="13">
            <path stroke="{Pine}" d="M-6 -38Q-30 -60 -46 -54M-4 -38Q14 -64 34 -60"/>
            <path stroke="{Leaf}" d="M-6 -38Q-22 -78 -34 -84M-4 -38Q0 -80 8 -92"/></g></g>
        <path fill="none" stroke="{Honey.Mix(Plum, .3)}" stroke-width="9" stroke-linecap="round"
            d="M-212 -236V-298M-74 -236V-322M-6 -236V-322"/>
          <path fill="none" stroke="{Honey}" stroke-width="7" stroke-linecap="round"
            d="M-213 -237V-299M-75 -237V-323M-7 -237V-323"/>
        """;

    /// <summary>
    /// Uses some names that Loading uses too, such as sky, with other colours; that works because
    /// each picture carries its own definitions.
    /// </summary>
    private static UiPiece Icon()
    {
        string defs = Faces
            + """<clipPath id="tile"><rect x="-240" y="-240" width="480" height="480" rx="112"/></clipPath>"""
            + Down("sky", -240, 240, (0, "#57b7dd", 1), (1, "#b9ecd9", 1))
            + Down("roof", -200, 10, (0, "#ff8c78", 1), (1, Coral, 1))
            + Down("front", -60, 240, (0, "#ffe3a0", 1), (1, "#f9b95c", 1));
        // Eight wedges turned about the point 0, 20, at 10, 55 and so on up to 325 degrees. Each
        // is about 18 degrees wide, leaving gaps of 27. They are 440 long, further than the tile's
        // furthest corner at some 354, so the clip and not their own end cuts them off.
        string rays = string.Concat(
            Enumerable.Range(0, 8)
                .Select(i => $"""
                    <path fill="#ffffff" opacity=".16" transform="rotate({i * 45 + 10} 0 20)" d="M0 20L-70 -420H70Z"/>
                    """));
        // Everything but the last outline is clipped to the tile, which leaves a margin of 16 in
        // the 512 square. The outline is 8 wide and centred on 236, so its outer edge meets the
        // tile's at 240, and its corner radius is smaller by the same 4. Behind the head lies a
        // white disc of 96 + 13 = 109; the shadow of 108 sits 12 lower and shows beneath it.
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
