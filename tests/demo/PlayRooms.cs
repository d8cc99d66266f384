/*
 * Takes the tree of the ordinary house scene and adds a fixed list of things at fixed places. Each
 * plan entry is turned into an object by HouseInside.Piece, and Furnish then hangs it into the
 * scene and enters it in the house's RoomDecorController. Both steps are needed, as one makes the
 * thing part of the tree and the other makes it known to the controller.
 */
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>The house with all toys that can be bought for its rooms.</summary>
internal static class PlayRooms
{
    private static readonly PlanPiece[] _things =
    [
        FurniturePlan.Stand(Thing.BigBear, 6, 29), FurniturePlan.Stand(Thing.RoomSlide, 11, 16), FurniturePlan.Stand(Thing.RoomSwing, 21, 10), FurniturePlan.Stand(Thing.HopFrog, 3, 35),
        FurniturePlan.Stand(Thing.TrafficLight, 13, 5), FurniturePlan.Stand(Thing.FireEngine, 16, 6), FurniturePlan.Stand(Thing.ShelfPlane, 20, 6), FurniturePlan.Stand(Thing.PedalCar, 18, 3),
        FurniturePlan.Stand(Thing.BathDuck, 4, 14), FurniturePlan.Stand(Thing.RollingBall, 18, 18), FurniturePlan.Stand(Thing.HatFrog, 29, 2),
        FurniturePlan.Stand(Thing.Globe, 31, 4), FurniturePlan.Stand(Thing.PlanetLine, 30, 0),
    ];

    public static readonly Template<SceneObject> Template = new("Scenes/PlayRooms", static () =>
    {
        SceneObject house = HouseInside.Scene.BuildTree();
        Furnish(house, [.. _things.Select(HouseInside.Piece)]);
        return house;
    });

    /// <summary>They answer taps like those that the player has put there.</summary>
    internal static void Furnish(SceneObject scene, SceneObject[] things)
    {
        // The scene must already hold a RoomDecorController somewhere below it, so the house has
        // to be built first. Each thing needs a ProductGO too: the exclamation mark checks nothing
        // at run time, and a missing one would enter the list as null.
        RoomDecorController furniture = scene.GetBelow<RoomDecorController>()!;
        foreach (SceneObject thing in things)
        {
            scene.Children.Add(thing);
            furniture._productGOs.Add(thing.Get<ProductGO>()!);
        }
    }
}
