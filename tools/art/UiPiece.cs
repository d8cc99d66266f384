namespace Art;

/// <summary>One finished picture of the interface: its file name without ending, and its SVG text.</summary>
public sealed record UiPiece(string Name, string Svg)
{
    /// <summary>Border in pixels that keeps its size when the picture is stretched: left, top, right, bottom.</summary>
    public int[]? Slice { get; init; }

    /// <summary>The origin lies (-x, -y) from the picture's upper left corner.</summary>
    public static UiPiece Of(string name, double x, double y, double width, double height, string body, string defs = "")
    {
        string definitions = defs.Length > 0 ? $"<defs>{defs}</defs>\n" : "";
        return new UiPiece(name, $"""
            <svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" viewBox="{x} {y} {width} {height}" width="{width}" height="{height}">
            {definitions}{body}
            </svg>

            """);
    }

    public static UiPiece Centred(string name, double width, double height, string body, string defs = "") =>
        Of(name, -width / 2, -height / 2, width, height, body, defs);

    /// <summary>Tells that a drawing reaches its border on purpose; all others leave a free rim, or they were cut.</summary>
    public const string SeamlessMark = " data-seamless=\"true\"";

    public UiPiece Seamless() => this with { Svg = Svg.Replace("<svg", "<svg" + SeamlessMark, StringComparison.Ordinal) };

    /// <summary>A picture whose shapes run over its border and are cut off there.</summary>
    public static UiPiece Framed(string name, double width, double height, string body, string defs) =>
        Centred(name, width, height, $"<g clip-path=\"url(#frame)\">{body}</g>", $"<clipPath id=\"frame\"><rect x=\"{-width / 2}\" y=\"{-height / 2}\" width=\"{width}\" height=\"{height}\"/></clipPath>{defs}").Seamless();

    /// <summary>A fade from above to below, in the coordinates of the picture.</summary>
    public static string Down(string id, double top, double bottom, params (double At, Col Colour, double Opacity)[] stops) =>
        $"<linearGradient id=\"{id}\" gradientUnits=\"userSpaceOnUse\" x1=\"0\" y1=\"{top}\" x2=\"0\" y2=\"{bottom}\">{Stops(stops)}</linearGradient>";

    public static string Round(string id, double x, double y, double radius, params (double At, Col Colour, double Opacity)[] stops) =>
        $"<radialGradient id=\"{id}\" gradientUnits=\"userSpaceOnUse\" cx=\"{x}\" cy=\"{y}\" r=\"{radius}\">{Stops(stops)}</radialGradient>";

    private static string Stops((double At, Col Colour, double Opacity)[] stops) =>
        string.Concat(stops.Select(s => $"<stop offset=\"{s.At}\" stop-color=\"{s.Colour}\" stop-opacity=\"{s.Opacity}\"/>"));
}
