using Leaflock.Content;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>The house with things in its bathroom that the family doesn't own at first, to try them.</summary>
internal static class SpareRoom
{
    private static readonly PlanPiece[] _things =
    [
        new("step-mirror", 0, 12, 0, 1, PlanLayer.Wall, Thing: "StepMirror"),
        new("dressing-table", 0, 14, 1, 2, Mirrored: true, Thing: "DressingTable"),
        new("pouf-berry", 6, 15, 1, 1, Thing: "PoufBerry"),
        new("cocktail-bed", 5, 9, 2, 4, Thing: "CocktailBed"),
    ];

    public static readonly Template<SceneObject> Template = new("Scenes/SpareRoom", static () =>
    {
        SceneObject house = HouseInside.Scene.BuildTree();
        foreach (PlanPiece thing in _things)
            house.Children.Add(HouseInside.Piece(thing));
        return house;
    });
}
