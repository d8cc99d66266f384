/*
 * Draws a plush bear as SVG text in two pieces: the whole bear, and a part "front" that holds
 * nothing but its closed arms. BigBear joins fragments from the small Bear methods, and the order
 * of the text is the order of painting, so a fragment hides what comes before it. Coordinates
 * count from a ground point on the bear's middle line, with y negative upwards. Shapes filled with
 * url(#plush) rely on the gradient from Plush being defined on their piece.
 */
using static Art.Pal;

namespace Art;

/// <summary>The big plush bear that hugs whoever sits on its lap.</summary>
public static partial class Toys
{
    private static readonly Col Fur = Wood.Mix(Bark, .2), Snout = Sand.Mix(Cream, .3);

    /// <summary>A plush bear is matt: it takes its light from one soft gradient, where wooden toys shine.</summary>
    private static IEnumerable<Piece> BigBear()
    {
        var p = new Piece("big-bear", 2, 2).Shadow(.15, .15, 1.85, 1.85, .8);
        p.Define("plush", Plush);
        yield return p.Sketch(1.12, 1.12, 0, $"""
            {BearBody()}
            {BothSides(BearFoot)}
            {BearArm(-1, 42, -58, -24)}{BearArm(1, 42, -58, -24)}
            {BothSides(BearEar)}
            {BearHead()}
            {BothSides(BearEye)}
            <path d="M0-77L-19-86Q-23-77-19-68ZM0-77L19-86Q23-77 19-68Z" fill="{Berry}"/>
              <circle cy="-77" r="5.5" fill="{Honey}"/>
            """);

        // closed around whoever sits on its lap
        var hug = p.Part("front").Stand(.5, .5, 1.5, 1.5, 1);
        hug.Define("plush", Plush);
        // The anchor 1.12, 1.12, 0 repeats that of the whole bear, so the closed arms meet the
        // same body. Move both together.
        yield return hug.Sketch(1.12, 1.12, 0, BearArm(-1, 29, -52, 40) + BearArm(1, 29, -52, 40));
    }

    /// <summary>
    /// The centre and radius are fractions of the filled shape's own box, as is SVG's default, so
    /// one gradient puts a highlight at the upper left of body, head and ears alike.
    /// </summary>
    private static string Plush => $"""
        <radialGradient id="plush" cx=".36" cy=".26" r=".85">
          <stop stop-color="{Fur.Mix(Honey, .2).Mix(Cream, .3)}"/>
          <stop offset=".5" stop-color="{Fur}"/>
          <stop offset="1" stop-color="{Fur.Mix(Plum, .3)}"/></radialGradient>
        """;

    /// <summary>
    /// The part gets -1 for the left and 1 for the right and multiplies its x offsets by it; the
    /// left one is painted first.
    /// </summary>
    private static string BothSides(Func<int, string> part) => part(-1) + part(1);

    private static string BearBody() => $"""
        <ellipse cy="-47" rx="43" ry="45" fill="url(#plush)"/>
          <ellipse cy="-42" rx="27" ry="30" fill="{Snout}"/>
          <path transform="translate(0 -40) scale(.62 -.62)" d="{Forms.Heart}" fill="{Coral}"/>
        """;

    private static string BearFoot(int side) => $"""
        <ellipse cx="{side * 31}" cy="-11" rx="20" ry="18" fill="url(#plush)"/>
          <ellipse cx="{side * 31}" cy="-10" rx="11" ry="10" fill="{Snout}"/>
        """;

    /// <summary>
    /// A positive turn swings the paw towards the middle, a negative one away from it. With x 29
    /// and turn 40 the paw, 17 below the arm's centre, moves in by 17 * sin 40 = 10.9 and ends 18.1
    /// from the middle on either side.
    /// </summary>
    private static string BearArm(int side, int x, int y, int turn) => $"""
        <g transform="translate({side * x} {y}) rotate({side * turn})">
          <ellipse rx="14" ry="27" fill="url(#plush)"/>
          <ellipse cy="17" rx="8" ry="7" fill="{Snout}" opacity=".8"/></g>
        """;

    /// <summary>
    /// Must come before BearHead: at x 31 the head's outline lies near y -138, and it covers the
    /// ear below that.
    /// </summary>
    private static string BearEar(int side) => $"""
        <circle cx="{side * 31}" cy="-141" r="15" fill="url(#plush)"/>
          <circle cx="{side * 31}" cy="-140" r="8" fill="{Snout}"/>
        """;

    /// <summary>
    /// The gleam's -1.5 is not multiplied by side, so both eyes catch the light on their left: at
    /// -20.5 and at 17.5.
    /// </summary>
    private static string BearEye(int side) => $"""
        <ellipse cx="{side * 19}" cy="-117" rx="4.6" ry="5.6" fill="{Ink}"/>
          <circle cx="{side * 19 - 1.5}" cy="-119.500" r="1.8" fill="{Milk}"/>
          <circle cx="{side * 29}" cy="-105" r="5.5" fill="{Coral}" opacity=".4"/>
        """;

    private static string BearHead() => $"""
        <ellipse cy="-113" rx="43" ry="36" fill="url(#plush)"/>
          <path d="M-7-148Q-4-157 1-149Q6-156 9-147" fill="{Fur.Mix(Cream, .15)}"/>
        <ellipse cy="-101" rx="20" ry="15" fill="{Snout}"/>
          <ellipse cy="-108" rx="7" ry="5" fill="{Ink}"/>
          <circle cx="-2" cy="-109.500" r="1.6" fill="{Milk}"/>
          <path d="M0-103V-99M-8-98Q0-90 8-98" fill="none" stroke="{Ink}" stroke-width="2.6" stroke-linecap="round"/>
        """;
}
