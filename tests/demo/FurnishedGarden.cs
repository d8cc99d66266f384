/*
 * Builds the outdoor scene and furnishes it with the pieces of _things and two more at the height
 * of the roof. The plan entries are turned into pieces inside the template's function, so each
 * build asks for its own.
 */
using Leaflock.Content;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>The garden with everything that can be bought for it.</summary>
internal static class FurnishedGarden
{
    private static readonly PlanPiece[] _things =
    [
        FurniturePlan.Stand(Thing.TubeSlide, 6, 3), FurniturePlan.Stand(Thing.Slide, 1, 8), FurniturePlan.Stand(Thing.Trampoline, 7, 7),
        FurniturePlan.Stand(Thing.SpringPlane, 1, 12), FurniturePlan.Stand(Thing.BasketHoop, 4, 13),
        FurniturePlan.Stand(Thing.Barbecue, 19, 5), FurniturePlan.Stand(Thing.SwingSofa, 14, 3), FurniturePlan.Stand(Thing.Parasol, 19, 8),
        FurniturePlan.Stand(Thing.Sunbed, 17, 7), FurniturePlan.Stand(Thing.CocktailBed, 17, 12),
        FurniturePlan.Stand(Thing.GardenBench, 22, 2), FurniturePlan.Stand(Thing.GardenLamp, 11, 16), FurniturePlan.Stand(Thing.PaddlingPool, 22, 13),
    ];

    public static readonly Template<SceneObject> Template = new("Scenes/FurnishedGarden", static () =>
    {
        SceneObject garden = OutDoors.Scene.BuildTree();
        PlayRooms.Furnish(garden, [.. _things.Select(HouseInside.Piece), OnPorch(Thing.Weathercock, 11.5f), OnPorch(Thing.BirdHouse, 14.5f)]);
        return garden;
    });

    /// <summary>
    /// The plan entry at 0, 0 only serves to get the piece made. Its place is then overwritten,
    /// because Stand is given a cell but no height, and ToWorld takes the roof's height as well.
    /// </summary>
    private static SceneObject OnPorch(Thing thing, float x)
    {
        SceneObject made = HouseInside.Piece(FurniturePlan.Stand(thing, 0, 0));
        made.Place = HousePlan.ToWorld(x, 0.5f, GardenPlan.RoofHeight);
        return made;
    }
}
