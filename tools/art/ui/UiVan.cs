/*
 * Draws a moving van with its load as a run of SVG elements, in the order in which they cover each
 * other. Draw sets the roof load first, so that the body hides its lower edge, and the wheels
 * after the bar they overlap. It returns bare elements: the gradients van, cab, skin, hair,
 * skin-dark and hair-dark must be defined by the document that takes them in. Body and cab meet at
 * x = 74, so a change to one side of that line concerns the other.
 */
using static Art.Pal;

namespace Art;

/// <summary>The family moves: everything that didn't fit inside is tied to the roof. Its wheels stand on y = 0.</summary>
public static class UiVan
{
    public static string Draw() => $"""
        <ellipse fill="{Plum}" opacity=".2" cx="10" cy="6" rx="290" ry="16"/>
        {RoofLoad()}
        {Body()}
        {Cab()}
        {SideWindow()}
        {Emblem()}
        <circle fill="#fff6cf" cx="254" cy="-64" r="12"/>
          <rect fill="{Slate}" x="-272" y="-38" width="548" height="16" rx="8"/>
          <rect fill="{Honey.Mix(Plum, .2)}" x="104" y="-84" width="24" height="8" rx="4"/>
        {Wheel(-170)}{Wheel(172)}
        <g fill="#ffffff" opacity=".8">
          <circle cx="-306" cy="-30" r="18"/>
          <circle cx="-344" cy="-42" r="24"/>
          <circle cx="-390" cy="-36" r="14"/></g>
        """;

    /// <summary>
    /// The darker path reaches down to -22 where the bright one ends at -34, which leaves a shaded
    /// sill of 12.
    /// </summary>
    private static string Body() => $"""
        <path fill="{Lagoon.Mix(Dusk(Lagoon), .35)}" d="M-260 -30V-206Q-260 -228 -238 -228H74V-22H-252Z"/>
          <path fill="url(#van)" d="M-260 -42V-210Q-260 -232 -238 -232H74V-34H-252Q-260 -34 -260 -42Z"/>
          <rect fill="{Milk}" opacity=".4" x="-244" y="-224" width="306" height="9" rx="4.5"/>
        <rect fill="{Milk}" x="-260" y="-84" width="334" height="12"/>
        """;

    /// <summary>The driver's place, with a girl who looks out.</summary>
    private static string Cab()
    {
        // The gradients are swapped in the finished text: url(#skin) becomes url(#skin-dark). If
        // Head named its ids otherwise, nothing would match and the girl would keep the light
        // colours.
        string girl = UiTitle.Head(.62)
            .Replace("#skin", "#skin-dark", StringComparison.Ordinal)
            .Replace("#hair", "#hair-dark", StringComparison.Ordinal);
        // At .62 the face has a radius of 21.7, so from y = -127 it reaches -105.3, just above the
        // window's lower edge at -104. The frame is stroked last to cover the edge of the clip.
        return $"""
            <path fill="{Honey.Mix(Plum, .3)}" d="M74 -20V-180H146Q176 -180 190 -154L222 -98Q264 -92 268 -60V-22Z"/>
              <path fill="url(#cab)" d="M74 -32V-186H146Q176 -186 190 -160L222 -104Q264 -98 268 -66V-42Q268 -32 256 -32Z"/>
            <path fill="#bfe8f6" d="M96 -166H140Q160 -166 170 -148L194 -104H96Z"/>
              <clipPath id="cab-window"><path d="M96 -166H240V-104H96Z"/></clipPath>
              <g clip-path="url(#cab-window)"><g transform="translate(136 -127)">{girl}</g></g>
            <path fill="none" stroke="{Milk}" stroke-width="7" stroke-linejoin="round"
                d="M96 -166H140Q160 -166 170 -148L194 -104H96Z"/>
            """;
    }

    /// <summary>
    /// Clip ids count for the whole SVG document, so no other drawing in the same one may use
    /// side-window or cab-window.
    /// </summary>
    private static string SideWindow() => $"""
        <rect fill="#bfe8f6" x="-24" y="-196" width="78" height="74" rx="14"/>
          <clipPath id="side-window"><rect x="-24" y="-196" width="78" height="74" rx="14"/></clipPath>
          <g clip-path="url(#side-window)"><g transform="translate(13 -149)">{UiTitle.Head(.74)}</g></g>
          <rect fill="none" stroke="{Milk}" stroke-width="7" x="-24" y="-196" width="78" height="74" rx="14"/>
        """;

    /// <summary>
    /// Scaled by 1.15 the disc has a radius of 48.3 and ends at y = -91.7, clear of the stripe that
    /// begins at -84.
    /// </summary>
    private static string Emblem() => $"""
        <g transform="translate(-150 -140) scale(1.15)">
          <circle fill="{Milk}" r="42"/>
          <path fill="{Leaf}" d="M-22 20C-34 -10 -8 -34 28 -24C18 -18 22 12 -22 20Z"/>
          <path fill="none" stroke="{Milk}" stroke-width="4" stroke-linecap="round" d="M-16 14Q-4 -8 16 -18"/></g>
        """;

    /// <summary>
    /// With the hub at y = -26 the outer circle spans -60 to 8, and so covers the lower edge of the
    /// body at -34.
    /// </summary>
    private static string Wheel(double x) => $"""
        <g transform="translate({x} -26)">
          <circle fill="{Ink}" r="34"/>
          <circle fill="{Slate}" r="21"/>
          <circle fill="{Milk}" r="15"/>
          <circle fill="{Honey}" r="6"/></g>
        """;

    /// <summary>
    /// Box and sofa reach 4 below the roof line at -232, so no gap shows. The plant's origin at
    /// -300 is the top of the box, -232 - 68: a taller box means moving the plant and the first
    /// rope, which ends near there.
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
}
