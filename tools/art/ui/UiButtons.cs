/*
 * Builds button pictures in pairs, resting and pressed, for a list of plain colours and for the
 * icons of UiIcons, which also get a bare icon and a sign. Round and Wide work alike: a shadow,
 * with the lip when resting, stays in place, while the face is a group that moves down when
 * pressed.
 */
using static Art.Pal;
using static Art.UiPiece;

namespace Art;

/// <summary>Round and wide buttons, resting and pressed. Pressed ones lie 4 px lower and have lost their lip.</summary>
public static class UiButtons
{
    public static readonly (string Name, Col Colour)[] Colours =
    [
        ("lagoon", Lagoon), ("honey", Honey), ("coral", Coral), ("leaf", Leaf), ("berry", Berry), ("lilac", Lilac),
        ("apricot", Apricot), ("sky", Sky), ("stone", Stone),
    ];

    public static IEnumerable<UiPiece> All()
    {
        foreach ((string name, Col colour) in Colours)
        {
            yield return Round($"button-{name}", colour, pressed: false);
            yield return Round($"button-{name}-pressed", colour, pressed: true);
            yield return Wide($"button-wide-{name}", colour, pressed: false);
            yield return Wide($"button-wide-{name}-pressed", colour, pressed: true);
        }

        // Icons share the "button-" prefix with the colours above, so an icon named like one of
        // those colours would give two pieces the same name.
        foreach ((string name, (Col colour, _)) in UiIcons.All)
        {
            yield return Round($"button-{name}", colour, pressed: false, UiIcons.On(name, colour));
            yield return Round($"button-{name}-pressed", colour, pressed: true, UiIcons.On(name, colour));
            yield return Centred($"icon-{name}", 52, 52, UiIcons.On(name, colour));
            yield return Centred($"sign-{name}", 52, 52, UiIcons.Alone(name));
        }
    }

    private static UiPiece Round(string name, Col c, bool pressed, string icon = "")
    {
        Col deep = c.Mix(Dusk(c), .38), low = c.Mix(Dusk(c), .14);
        string defs = Down("face", -38, 38, (0, c.Mix(Milk, .16), 1), (.55, c, 1), (1, low, 1))
            + Down("gloss", -35, -8, (0, Milk, .62), (1, Milk, .16));
        // The lip is a darker circle 5.5 lower than the face, so a crescent of it shows below. The
        // pressed variant leaves it out and keeps a single faint shadow.
        string under = pressed
            ? $"""<circle fill="{Ink}" opacity=".14" cy="6" r="45"/>"""
            : $"""
                <circle fill="{Ink}" opacity=".1" cy="9" r="46"/>
                  <circle fill="{Ink}" opacity=".12" cy="8" r="44"/>
                  <circle fill="{deep}" cy="5.5" r="43"/>
                """;
        // The icon is inside the moved group, so it sinks along with the face.
        string body = $"""
            <g transform="translate(0 {(pressed ? 4 : 0)})">
            <circle fill="{Milk}" r="43"/><circle fill="{deep}" opacity=".35" r="38.4"/>
            <circle fill="url(#face)" cy=".6" r="37.4"/>
            <path fill="url(#gloss)" d="M-33 -9A34 34 0 0 1 33 -9Q27 -19 0 -19T-33 -9Z"/>
            {icon}</g>
            """;
        // The frame ends at y 56 because the lowest shadow reaches 9 + 46 = 55.
        return Of(name, -50, -50, 100, 106, under + body, defs);
    }

    private static UiPiece Wide(string name, Col c, bool pressed)
    {
        Col deep = c.Mix(Dusk(c), .38), low = c.Mix(Dusk(c), .14);
        string defs = Down("face", -35, 30, (0, c.Mix(Milk, .16), 1), (.55, c, 1), (1, low, 1))
            + Down("gloss", -31, -12, (0, Milk, .6), (1, Milk, .2));
        string under = pressed
            ? $"""<rect fill="{Ink}" opacity=".14" x="-58" y="-30" width="116" height="71" rx="34"/>"""
            : $"""
                <rect fill="{Ink}" opacity=".16" x="-58" y="-27" width="116" height="70" rx="34"/>
                  <rect fill="{deep}" x="-57" y="-31" width="114" height="70" rx="34"/>
                """;
        string body = $"""
            <g transform="translate(0 {(pressed ? 4 : 0)})">
            <rect fill="{Milk}" x="-57" y="-39" width="114" height="71" rx="34"/>
            <rect fill="url(#face)" x="-51.5" y="-33.5" width="103" height="60" rx="29"/>
            <rect fill="url(#gloss)" x="-41" y="-30" width="82" height="17" rx="8.5"/></g>
            """;
        // At left and right the rounded ends reach 37 in from the frame, 3 of margin plus the
        // radius of 34. Every Slice number is larger, which keeps these curves out of the
        // stretched middle; a larger radius needs larger numbers.
        return Of(name, -60, -42, 120, 88, under + body, defs) with { Slice = [44, 40, 44, 44] };
    }
}
