// The game's colours. Every drawing takes its colours from here, by name.
using System.Globalization;
namespace Leaflock.Art;

public readonly record struct Col(double R, double G, double B)
{
    public static implicit operator Col(string hex) => new(
        int.Parse(hex.AsSpan(1, 2), NumberStyles.HexNumber), int.Parse(hex.AsSpan(3, 2), NumberStyles.HexNumber), int.Parse(hex.AsSpan(5, 2), NumberStyles.HexNumber));
    public Col Mix(Col o, double t) => new(R + (o.R - R) * t, G + (o.G - G) * t, B + (o.B - B) * t);
    public override string ToString() => $"#{(int)Math.Round(R):x2}{(int)Math.Round(G):x2}{(int)Math.Round(B):x2}";
}

public static class Pal
{
    public static readonly Col
        Cream = "#fff3dc", Milk = "#fffaf0", Sand = "#f0d3a4", Honey = "#f7b845", Apricot = "#f79a5b", Coral = "#ee6c5d",
        Berry = "#d9527a", Lilac = "#a78bd4", Sky = "#7cc6e8", Lagoon = "#35a7b5", Mint = "#8fd6b4", Leaf = "#6fb554",
        Pine = "#3d8560", Wood = "#d69a5e", Bark = "#9c6341", Stone = "#b9bccb", Slate = "#6b7391", Ink = "#4a3358", Plum = "#6a3f7a";

    /// The colour that shade leans to: plum for warm colours, blue dusk for green and blue ones (plum would turn them grey).
    public static Col Dusk(Col c) => c.R >= Math.Max(c.G, c.B) - 12 ? Plum : "#3d5a9c";

    // The light is a warm afternoon from the upper left; shade is never grey or black, it leans to plum.
    public static Col Top(Col c) => c.Mix(Milk, .34);     // faces the sky
    public static Col Left(Col c) => c.Mix(Cream, .06);   // visible face that looks to the lower left
    public static Col Right(Col c) => c.Mix(Dusk(c), .17);   // visible face that looks to the lower right
    public static Col Deep(Col c) => c.Mix(Dusk(c), .36);    // gaps, insides, undersides
    public static Col Glint(Col c) => c.Mix(Milk, .62);   // the lit rim along an edge
}
