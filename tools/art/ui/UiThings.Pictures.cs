/*
 * Draws the language flags and two larger scenes: a sad cloud with a pulled plug, and an open door
 * with an arrow through it. The flags share one frame that takes the cloth as SVG text, while each
 * scene is a single body painted from back to front. Ids such as face, sky and door are defined
 * with the picture that uses them. In the door scene the clip for the doorway is written in the
 * body, ahead of the group that needs it, and the landscape shapes rely on it to stay inside the
 * frame. Depth comes from darker copies painted first and slightly shifted.
 */
using static Art.Pal;
using static Art.UiPiece;

namespace Art;

/// <summary>Pictures that say something without a word: flags, no internet, the way out.</summary>
public static partial class UiThings
{
    /// <summary>
    /// The cloth is drawn from -60 to 60 and -40 to 40 and then clipped to 112 by 72 with round
    /// corners, so a new one must cover at least 56 to each side and 36 up and down, or the white
    /// card shows through. The card runs from -45 to 41 and so has its middle at -2, which is why
    /// the cloth is moved up by 2; that leaves an even white border of 7. The pale wave comes after
    /// the cloth, inside the same clip, to give it a fold.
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

    /// <summary>
    /// Returns bare shapes without a clip or frame, because Flag adds them. The order matters: the
    /// diagonals come first, and the upright cross covers the place where they meet.
    /// </summary>
    private static string UnionFlag()
    {
        string red = Coral.Mix(Berry, .4).ToString();
        // The red diagonals are four separate pieces, moved 3 units down on the left half and 3 up
        // on the right. At -60 the white line is at -39 and the red at -36; at 60 the white is at
        // 39 and the red at 36. The jump this makes at the middle, from 3 to -3, is hidden under
        // the white cross, which is 24 wide. The paths set no fill, which does no harm as long as
        // every piece is one straight line; a bend would enclose an area and be filled black.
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
