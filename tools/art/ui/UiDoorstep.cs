/*
 * Paints the family's house with its door open, in a wide and a 4:3 format, and a smiling star in
 * three colours. Picture stacks the scene from the sky forwards and lays OpenDoor over the house
 * from UiHouse; Corner adds the plants on both sides. Both formats share one set of gradients,
 * while the star brings its own.
 */
using static Art.Pal;
using static Art.SvgText;
using static Art.UiPiece;

namespace Art;

/// <summary>The open door of the family's house, where it asks its visitors how they like it, and the star that leads there.</summary>
public static class UiDoorstep
{
    /// <summary>
    /// Sky, lawn and path are measured in the picture's units, but "inside" runs from -184 to 0 in
    /// the units of the house, because the hall is drawn within its scaled group.
    /// </summary>
    private static readonly string _defs = UiHouse.Defs + UiNature.Defs
        + Down("sky", -650, 200, (0, "#6fc3ea", 1), (.7, "#c3eaf4", 1), (1, "#fff1d2", 1))
        + Down("lawn", 100, 650, (0, "#a7dc7f", 1), (.5, "#8ccc6c", 1), (1, "#6fb55c", 1))
        + Down("path", 120, 650, (0, "#f7e2b9", 1), (1, "#e6b987", 1))
        + Down("inside", -184, 0, (0, "#ffe7a8", 1), (.7, "#fbc98a", 1), (1, "#e9a877", 1));

    public static IEnumerable<UiPiece> All()
    {
        // The lower, narrower format takes a smaller house and a lower doorstep, so that both the
        // roof and the path find room.
        yield return Picture("rate-door", 2400, 1300, 2.45, 86);
        yield return Picture("rate-door-4x3", 1600, 1200, 2.06, 128);
        // The stars get names such as "rate-star_honey".
        foreach ((string name, Col colour) in new[] { ("honey", Honey), ("berry", Berry), ("lagoon", Lagoon) })
            yield return Icon(name, colour);
    }

    /// <param name="step">How far the doorstep lies below the middle.</param>
    private static UiPiece Picture(string name, double wide, double high, double size, double step)
    {
        // The house stands with its y 0 at the step, and the lawn begins 8 house units lower: 86 +
        // 8 * 2.45 = 105.6 in the wide picture.
        double left = -wide / 2, right = wide / 2, bottom = high / 2, ground = step + 8 * size;
        // Order is depth here: the lawn covers the foot of the hills and the tree, and the house
        // covers the top of the path. Moving the house 30 to the right brings the door, whose
        // middle is at -12 in house units, to about x 0.6 at size 2.45.
        return Framed(name, wide, high, $"""
            <rect fill="url(#sky)" x="{left}" y="{-high / 2}" width="{wide}" height="{high}"/>
            {UiNature.Cloud(left + 180, -high / 2 + 170, 1.6, .95)}
            <path fill="#9ad98c" d="M{left} {step - 120}Q{left / 2} {step - 230} 0 {step - 110}T{right} {step - 150}V{bottom}H{left}Z"/>
            {UiNature.Tree(left + 150, ground + 8, 2.1)}
            <rect fill="url(#lawn)" x="{left}" y="{ground}" width="{wide}" height="{bottom - ground}"/>
            <path fill="#5d9f58" opacity=".4" d="M-330 {ground}Q-420 {bottom - 160} -640 {bottom}H620Q380 {bottom - 160} 290 {ground}Z"/>
            <path fill="url(#path)" d="M-318 {ground}Q-404 {bottom - 160} -616 {bottom}H596Q364 {bottom - 160} 278 {ground}Z"/>
            <g transform="translate(30 {step}) scale({size})">{UiHouse.Draw(hasGable: false)}{OpenDoor()}</g>
            {Corner(left, bottom, 1)}{Corner(right, bottom, -1)}
            """, _defs);
    }

    /// <summary>Lies over the closed one: a warm hall with a lamp, and the door leaf seen from its edge.</summary>
    private static string OpenDoor() => $"""
        <rect fill="url(#inside)" x="-56" y="-184" width="88" height="184" rx="8"/>
          <path fill="{Bark.Mix(Honey, .45)}" d="M-56 0L-34 -22H18L32 0Z"/>
          <path fill="#fff6d2" opacity=".75" d="M-8 -152L-34 -22H22Z"/>
        <path fill="none" stroke="{Plum}" stroke-width="2" d="M-6 -184V-166"/>
          <path fill="{Coral}" d="M-14 -166H2L10 -148H-22Z"/>
          <circle fill="#fffbe6" cx="-6" cy="-146" r="5"/>
        <path fill="{Lagoon.Mix(Plum, .3)}" d="M-56 -184L-36 -174V-12L-56 2Z"/>
          <path fill="{Lagoon}" d="M-56 -184L-39 -175V-12L-56 2Z"/>
          <circle fill="{Honey}" cx="-42" cy="-88" r="4"/>
        """;

    /// <summary>
    /// Plants are placed inwards from the left edge. A side of -1 mirrors the whole group, so the
    /// bush at 120 stands 120 in from the right edge.
    /// </summary>
    private static string Corner(double x, double bottom, int side) => $"""
        <g transform="translate({x} {bottom}) scale({side} 1)">
          {UiNature.Bush(120, 22, 2, Coral)}{UiNature.Bush(390, 30, 1.2, Honey)}
          {UiNature.Flower(250, 6, 2, Berry, -5)}{UiNature.Flower(330, -20, 1.6, Milk, 6)}{UiNature.Flower(480, 10, 1.7, Lilac, 4)}</g>
        """;

    /// <summary>A star with a happy face. What follows the last "_" of its name is its colour.</summary>
    private static UiPiece Icon(string name, Col colour) => Centred("rate-star_" + name, 150, 150, $"""
        <g transform="scale(1.5)"><g transform="translate(0 4)" opacity=".18">{UiThings.Star(Ink.ToString(), 24)}</g>
          {UiThings.Star(Milk.ToString(), 24)}
          <g transform="translate(0 2)">{UiThings.Star(colour.Mix(Dusk(colour), .35).ToString(), 14)}</g>
          {UiThings.Star("url(#face)", 12)}
        <path fill="{Milk}" opacity=".6" d="M-27 -9Q-14 -10 -9 -17L-2 -31Q0 -34 2 -31Q-4 -12 -27 -9Z"/>
        <g fill="{Ink}"><ellipse cx="-9" cy="-1" rx="3.6" ry="5"/><ellipse cx="9" cy="-1" rx="3.6" ry="5"/>
          <path d="M-7 8Q0 11 7 8Q5 17 0 17T-7 8Z"/></g>
        <g fill="#ffffff"><circle cx="-7.700" cy="-3" r="1.4"/><circle cx="10.300" cy="-3" r="1.4"/></g>
        <g fill="{Coral}" opacity=".55"><circle cx="-16" cy="6" r="3.4"/><circle cx="16" cy="6" r="3.4"/></g></g>
        """, Down("face", -38, 36, (0, colour.Mix(Milk, .55), 1), (.5, colour.Mix(Milk, .1), 1), (1, colour.Mix(Dusk(colour), .1), 1)));
}
