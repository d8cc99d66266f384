namespace Art;

/// <summary>One finished picture of the interface: its file name without ending, and its SVG text.</summary>
public sealed record UiPiece(string Name, string Svg)
{
    /// <summary>Tells that a drawing reaches its border on purpose; all others leave a free rim, or they were cut.</summary>
    public const string SeamlessMark = " data-seamless=\"true\"";

    /// <summary>Border in pixels that keeps its size when the picture is stretched: left, top, right, bottom.</summary>
    public int[]? Slice { get; init; }

    /// <summary>The origin lies (-x, -y) from the picture's upper left corner.</summary>
    public static UiPiece Of(string name, double x, double y, double width, double height, string body, string defs = "")
    {
        string definitions = defs.Length > 0 ? $"<defs>{defs}</defs>\n" : "";
        return new UiPiece(name, SvgText.Join($"""
            <svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink"
                viewBox="{x} {y} {width} {height}" width="{width}" height="{height}">
            {definitions}{body}
            </svg>

            """));
    }

    public static UiPiece Centred(string name, double width, double height, string body, string defs = "") =>
        Of(name, -width / 2, -height / 2, width, height, body, defs);

    /// <summary>A picture whose shapes run over its border and are cut off there.</summary>
    public static UiPiece Framed(string name, double width, double height, string body, string defs)
    {
        string frame = $"""<rect x="{-width / 2}" y="{-height / 2}" width="{width}" height="{height}"/>""";
        string clipped = $"""<g clip-path="url(#frame)">{body}</g>""";
        return Centred(name, width, height, clipped, $"""<clipPath id="frame">{frame}</clipPath>{defs}""").Seamless();
    }

    /// <summary>A fade from above to below, in the coordinates of the picture.</summary>
    public static string Down(string id, double top, double bottom, params (double At, Col Colour, double Opacity)[] stops) =>
        Gradient("linear", id, $"x1=\"0\" y1=\"{top}\" x2=\"0\" y2=\"{bottom}\"", stops);

    public static string Round(string id, double x, double y, double radius, params (double At, Col Colour, double Opacity)[] stops) =>
        Gradient("radial", id, $"cx=\"{x}\" cy=\"{y}\" r=\"{radius}\"", stops);

    public UiPiece Seamless() => this with { Svg = Svg.Replace("<svg", "<svg" + SeamlessMark, StringComparison.Ordinal) };

    private static string Gradient(string kind, string id, string course, (double At, Col Colour, double Opacity)[] stops)
    {
        string colours = string.Concat(stops.Select(stop =>
            $"""<stop offset="{stop.At}" stop-color="{stop.Colour}" stop-opacity="{stop.Opacity}"/>"""));
        return $"""<{kind}Gradient id="{id}" gradientUnits="userSpaceOnUse" {course}>{colours}</{kind}Gradient>""";
    }
}
