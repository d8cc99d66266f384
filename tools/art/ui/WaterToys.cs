/*
 * Draws the things of the pools as SVG pieces, which All lists: a target, three toys, the two
 * halves of a swimming ring, a mask, and patterns of waves and light. Duck, Boat and Whale give
 * only their bodies to Toy, which lays a shadow under them and a strip of water over them. The
 * water's upper edge hangs from y = 40 at the sides to 56 in the middle and covers whatever a body
 * has below it. Ring builds both its halves from one set of arcs, told apart by the start angle.
 */
using static Art.Pal;
using static Art.UiPiece;

namespace Art;

/// <summary>What floats in the pools and is tapped there: large, for small fingers.</summary>
public static class WaterToys
{
    private static readonly Col Water = Sky.Mix(Milk, .15);

    /// <summary>
    /// The ring's start angle picks the half: y grows downwards, so 180 to 360 degrees is the
    /// upper, far side and 0 to 180 the lower, near one.
    /// </summary>
    public static IEnumerable<UiPiece> All() =>
    [
        Target(), Duck(), Boat(), Whale(), Ring("ring-back", 180), Ring("ring-front", 0), Mask(), Waves(), Glints(),
    ];

    /// <summary>Shown at less than half its size.</summary>
    private static UiPiece Target() => Of("target", -200, -160, 400, 330, $"""
        <ellipse fill="{Lagoon}" opacity=".3" cx="8" cy="38" rx="184" ry="122"/>
          <ellipse fill="{Deep(Coral)}" cy="22" rx="168" ry="118"/>
          <ellipse fill="{Coral}" rx="168" ry="118"/>
          <ellipse fill="{Cream}" rx="126" ry="86"/>
          <ellipse fill="{Coral.Mix(Milk, .08)}" cy="2" rx="86" ry="58"/>
          <path fill="{Deep(Honey)}" transform="translate(0 9) scale(2.3 -1.6)" d="{Forms.Star}"/>
          <path fill="{Honey}" transform="scale(2.3 -1.6)" d="{Forms.Star}"/>
        <g fill="none" stroke="{Milk}" stroke-linecap="round">
          <path stroke-width="12" opacity=".75" d="M-146 -26Q-124 -78 -62 -97"/>
          <path stroke-width="7" opacity=".8" d="M-184 62Q-160 104 -96 132M186 58Q168 96 120 120"/></g>
        """);

    /// <summary>
    /// Shapes come in pairs, the deep colour first and the bright one a little higher: the body's
    /// copies end at 52 and 42, so 10 units of shade stay visible. The beak follows the head
    /// because it overlaps it.
    /// </summary>
    private static UiPiece Duck() => Toy("duck", $"""
        <path fill="{Deep(Honey)}" d="M-64 16Q-84 -8 -78 -30Q-58 -14 -30 -16Q10 -18 34 -8Q66 0 62 26Q54 52 0 52Q-48 50 -64 16Z"/>
          <path fill="{Honey}" d="M-64 10Q-84 -12 -78 -34Q-58 -18 -30 -20Q10 -22 34 -12Q66 -4 60 18Q50 42 0 42Q-48 42 -64 10Z"/>
        <circle fill="{Deep(Honey)}" cx="30" cy="-32" r="35"/>
          <circle fill="{Honey.Mix(Milk, .12)}" cx="28" cy="-35" r="34"/>
        <path fill="{Deep(Apricot)}" d="M54 -36Q82 -38 84 -24Q76 -12 54 -18Z"/>
          <path fill="{Apricot}" d="M54 -38Q80 -42 84 -28Q72 -22 54 -24Z"/>
          <path fill="{Honey.Mix(Apricot, .45)}" d="M-44 4Q-14 -14 16 4Q6 30 -20 28Q-40 24 -44 4Z"/>
          <path fill="{Honey}" d="M18 -68Q8 -84 22 -88Q22 -78 32 -76Q32 -70 28 -67Z"/>
        {Eye(36, -42)}<ellipse fill="{Coral}" opacity=".45" cx="18" cy="-24" rx="9" ry="6"/>
          <path fill="none" stroke="{Milk}" stroke-width="5" stroke-linecap="round" opacity=".7" d="M2 -46Q8 -60 20 -63"/>
        """);

    /// <summary>
    /// The hull is drawn after the mast and hides its foot at y = 12. The star keeps its
    /// proportions at .5 by -.5, while Target squeezes it to 1.6 / 2.3 = 0.70, the same as its
    /// ellipses of 168 by 118; the minus sign turns it upside down in both.
    /// </summary>
    private static UiPiece Boat() => Toy("boat", $"""
        <path stroke="{Bark}" stroke-width="8" stroke-linecap="round" d="M0 12V-84"/>
          <path fill="{Cream.Mix(Sand, .35)}" d="M8 -78Q62 -48 66 -6H8Z"/>
          <path fill="{Cream}" d="M8 -78Q50 -46 52 -6H8Z"/>
          <path fill="{Lagoon}" d="M-8 -66Q-14 -28 -54 -6H-8Z"/>
          <path fill="{Honey}" transform="translate(27 -25) scale(.5 -.5)" d="{Forms.Star}"/>
          <path fill="{Honey}" d="M0 -88Q-18 -92 -28 -82Q-16 -78 0 -76Z"/>
        <path fill="{Deep(Coral)}" d="M-76 8H78Q70 48 40 52H-40Q-70 46 -76 8Z"/>
          <path fill="{Coral}" d="M-76 4H78Q68 34 40 40H-40Q-70 36 -76 4Z"/>
          <path fill="{Cream}" d="M-77 2H79L76 14H-74Z"/>
        <g fill="{Cream}"><circle cx="-34" cy="26" r="7"/><circle cx="0" cy="27" r="7"/><circle cx="34" cy="26" r="7"/></g>
        """);

    /// <summary>
    /// The tail is drawn before the body, which covers the joint from x = -62 on. The pale belly
    /// comes after both, and the eye last.
    /// </summary>
    private static UiPiece Whale() => Toy("whale", $"""
        <g fill="none" stroke="{Milk}" stroke-width="7" stroke-linecap="round"><path d="M18 -56V-76Q16 -90 2 -88M18 -74Q20 -90 34 -86"/></g>
        <path fill="{Deep(Lilac)}" d="M-54 14Q-82 -2 -84 -30Q-72 -36 -62 -24Q-56 -42 -42 -40Q-40 -18 -44 -8Z"/>
          <path fill="{Lilac}" d="M-56 8Q-80 -6 -84 -34Q-70 -36 -62 -26Q-56 -44 -42 -42Q-40 -20 -46 -10Z"/>
        <path fill="{Deep(Lilac)}" d="M-62 8Q-30 -12 -10 -32Q14 -56 48 -44Q84 -28 78 14Q70 52 8 52Q-44 52 -62 8Z"/>
          <path fill="{Lilac}" d="M-62 4Q-30 -16 -10 -36Q14 -60 48 -48Q82 -32 76 6Q66 40 8 42Q-44 42 -62 4Z"/>
          <path fill="{Lilac.Mix(Milk, .6)}" d="M74 10Q40 22 -8 20Q-34 20 -52 14Q-34 42 8 42Q64 40 74 10Z"/>
        {Eye(46, -12)}<ellipse fill="{Berry}" opacity=".4" cx="30" cy="2" rx="9" ry="6"/>
          <path fill="none" stroke="{Milk}" stroke-width="6" stroke-linecap="round" opacity=".55" d="M4 -36Q18 -50 36 -46"/>
        """);

    /// <summary>The water hides its keel.</summary>
    private static UiPiece Toy(string name, string body) => Of(name, -100, -100, 200, 176, $"""
        <ellipse fill="{Lagoon}" opacity=".28" cx="4" cy="46" rx="88" ry="24"/>
          {body}
        <path fill="{Water}" d="M-92 40Q-46 58 0 56T92 40Q86 68 0 70T-92 40Z"/>
          <g fill="none" stroke="{Milk}" stroke-width="5" stroke-linecap="round">
          <path d="M-78 40Q-46 56 0 55T78 40"/>
          <path opacity=".7" d="M-94 54Q-84 64 -66 67M94 54Q84 64 66 67"/></g>
        """);

    /// <summary>
    /// The glint sits 2 to the right of the pupil's centre and 3 above it, whichever toy asks.
    /// </summary>
    private static string Eye(double x, double y) => $"""
        <ellipse fill="{Ink}" cx="{x}" cy="{y}" rx="6.500" ry="8.500"/><circle fill="#ffffff" cx="{x + 2}" cy="{y - 3}" r="2.600"/>
        """;

    /// <summary>Half of a swimming ring: one is drawn behind the person in it, the other one before.</summary>
    private static UiPiece Ring(string name, double start)
    {
        // Half the thickness lies outside the ellipse, so the ring reaches 84 + 18 = 102 to either
        // side.
        const double Wide = 84, High = 30, Thick = 36;
        // Sweep flag 1 follows growing angles, so from must be less than to. The large-arc flag is
        // 0, which limits a piece to 180 degrees. Without a line cap the halves end flat at y = 0
        // and meet there without overlapping.
        string Arc(double from, double to, Col colour, double thick, double lift = 0) => $"""
            <path fill="none" stroke="{colour}" stroke-width="{thick}" d="M{At(from, lift)}A{Wide} {High} 0 0 1 {At(to, lift)}"/>
            """;
        static string At(double degrees, double lift)
        {
            // The angle is the ellipse's parameter, so the points lie on it exactly and arcs of
            // the same lift share one centre: 0 gives (84, 0), 90 gives (0, 30). Lift is taken off
            // y, so a positive one moves the point up.
            double angle = degrees * Math.PI / 180;
            return $"{Piece.N(Math.Cos(angle) * Wide)} {Piece.N(Math.Sin(angle) * High - lift)}";
        }

        // Three bands of 30 degrees with gaps of 30: 14 to 44, 74 to 104 and 134 to 164, counted
        // from the start. They are as thick as the ring and so colour its full width.
        string stripes = SvgText.Each(3, i => Arc(start + 14 + i * 60, start + 44 + i * 60, Cream, Thick));
        // Bottom to top: the shade with lift -5, which is 5 lower, then the ring, the bands, and a
        // thin light 10 higher that stops 20 degrees short of both ends.
        return Centred(name, 230, 120, Arc(start, start + 180, Deep(Coral), Thick, -5) + Arc(start, start + 180, Coral, Thick) + stripes
            + Arc(start + 20, start + 160, Milk.Mix(Coral, .1), 5, 10));
    }

    /// <summary>Drifts over a pool and begins again at each edge, so nothing may touch one.</summary>
    private static UiPiece Waves() => Of("waves", 0, 0, 288, 144, SvgText.Each(Crests.Length, static i => $"""
        <path fill="none" stroke="{Milk}" stroke-width="5" stroke-linecap="round"
            transform="matrix(.48 .24 -.48 .24 {Crests[i].X} {Crests[i].Y})" d="M0 0q14-12 28 0t28 0"/>
        """));

    /// <summary>
    /// Where each crest begins. The matrix lays its 56 units aslant, so it ends 0.48 * 56 = 27
    /// further right and 0.24 * 56 = 13 further down: (236, 92) ends near (263, 105) and (150, 118)
    /// near (177, 131), both inside 288 by 144. A new point needs that room as well.
    /// </summary>
    private static readonly (int X, int Y)[] Crests = [(30, 16), (176, 34), (96, 66), (236, 92), (24, 108), (150, 118)];

    /// <summary>Light on the water, which drifts the other way.</summary>
    private static UiPiece Glints() => Of("glints", 0, 0, 340, 170, $"""
        <g fill="{Milk}" opacity=".2"><path d="M30 44Q70 22 118 38T170 62Q120 74 84 60T30 44Z"/>
          <path d="M196 110Q232 88 270 104T322 124Q282 142 246 128T196 110Z"/>
          <path d="M210 34Q236 22 262 32T296 44Q262 54 240 46T210 34Z"/>
          <path d="M44 124Q70 110 98 122T136 138Q98 150 76 140T44 124Z"/></g>
        """);

    /// <summary>All that lies below the water's line, in the space of a person, who is drawn at 0.3.</summary>
    private static UiPiece Mask() => Of("mask", -240, -160, 480, 420, """<path fill="#ffffff" d="M-236 -135Q0 -75 236 -135V256H-236Z"/>""");
}
