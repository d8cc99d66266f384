using Leaflock.Content;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>The house with all toys in the living room that people pick up.</summary>
internal static class ToyRoom
{
    private static readonly PlanPiece[] _things =
    [
        FurniturePlan.Stand(Thing.PaperPlane, 12, 14), FurniturePlan.Stand(Thing.CuddleBall, 17, 16), FurniturePlan.Stand(Thing.RaceCar, 20, 14),
    ];

    public static readonly Template<SceneObject> Template = new("Scenes/ToyRoom", static () =>
    {
        SceneObject house = HouseInside.Scene.BuildTree();
        foreach (PlanPiece thing in _things)
            house.Children.Add(HouseInside.Piece(thing));
        return house;
    });
}
