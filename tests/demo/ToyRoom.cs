/*
 * Adds four planned things and a frog to a newly built house, so that people find them beside the
 * usual furniture.
 */
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>The house with all toys in the living room that people pick up.</summary>
internal static class ToyRoom
{
    private static readonly PlanPiece[] _things =
    [
        FurniturePlan.Stand(Thing.PaperPlane, 12, 14), FurniturePlan.Stand(Thing.CuddleBall, 17, 16), FurniturePlan.Stand(Thing.RaceCar, 20, 14), FurniturePlan.Stand(Thing.Kettle, 6, 6),
    ];

    public static readonly Template<SceneObject> Template = new("Scenes/ToyRoom", static () =>
    {
        SceneObject house = HouseInside.Scene.BuildTree();
        foreach (PlanPiece thing in _things)
            house.Children.Add(HouseInside.Piece(thing));
        house.Children.Add(Strange());
        return house;
    });

    /// <summary>A frog that only makes people dance.</summary>
    private static SceneObject Strange()
    {
        // The frog gets its activity here instead of coming from the plan like the others, with a
        // TestDragableObjWish made for it on demand. That is why it also has to be placed by hand,
        // from plan units into the world's.
        SceneObject frog = ThingMaker.Make(Catalogue.Of(Thing.HopFrog), static thing => thing.Activity(-0.8f, 0.8f, static _ => new TestDragableObjWish(), isSoughtOut: false));
        frog.Place = HousePlan.ToWorld(24, 15);
        return frog;
    }
}
