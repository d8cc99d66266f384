namespace Art;

/// <summary>The game's colours. Every drawing takes its colours from here, by name.</summary>
public static class Pal
{
    public static readonly Col
        Cream = "#fff3dc", Milk = "#fffaf0", Sand = "#f0d3a4", Honey = "#f7b845", Apricot = "#f79a5b", Coral = "#ee6c5d",
        Berry = "#d9527a", Lilac = "#a78bd4", Sky = "#7cc6e8", Lagoon = "#35a7b5", Mint = "#8fd6b4", Leaf = "#6fb554",
        Pine = "#3d8560", Wood = "#d69a5e", Bark = "#9c6341", Stone = "#b9bccb", Slate = "#6b7391", Ink = "#4a3358", Plum = "#6a3f7a";

    /// <summary>
    /// The colour that shade leans to: plum for warm colours, blue dusk for green and blue ones (plum would turn them grey).
    /// </summary>
    public static Col Dusk(Col c) => c.R >= Math.Max(c.G, c.B) - 12 ? Plum : "#3d5a9c";

    // The light is a warm afternoon from the upper left; shade is never grey or black, it leans to plum.

    /// <summary>Faces the sky.</summary>
    public static Col Top(Col c) => c.Mix(Milk, .34);

    /// <summary>The visible face that looks to the lower left.</summary>
    public static Col Left(Col c) => c.Mix(Cream, .06);

    /// <summary>The visible face that looks to the lower right.</summary>
    public static Col Right(Col c) => c.Mix(Dusk(c), .17);

    /// <summary>Gaps, insides, undersides.</summary>
    public static Col Deep(Col c) => c.Mix(Dusk(c), .36);

    /// <summary>The lit rim along an edge.</summary>
    public static Col Glint(Col c) => c.Mix(Milk, .62);
}
