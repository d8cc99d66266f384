using Leaflock.Content;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>The house with things in its bathroom that the family doesn't own at first, to try them.</summary>
internal static class SpareRoom
{
    private static readonly PlanPiece[] _things =
    [
        FurniturePlan.Stand(Thing.StepMirror, 0, 12), FurniturePlan.Stand(Thing.DressingTable, 0, 14),
        FurniturePlan.Stand(Thing.PoufBerry, 6, 15), FurniturePlan.Stand(Thing.CocktailBed, 5, 9),
    ];

    public static readonly Template<SceneObject> Template = new("Scenes/SpareRoom", static () =>
    {
        SceneObject house = HouseInside.Scene.BuildTree();
        foreach (PlanPiece thing in _things)
            house.Children.Add(HouseInside.Piece(thing));
        return house;
    });
}
