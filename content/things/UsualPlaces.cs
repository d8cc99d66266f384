/*
 * Answers where a thing usually stands in house or garden, as a list with one place or none. The
 * table is filled once, from the pieces listed here and the two furniture plans. Of looks the
 * thing up in it and wraps the pivot of its piece in a new list.
 */
using System.Numerics;

namespace Leaflock.Content;

/// <summary>Where things stand that belong to the set of a room but aren't there when the family moves in.</summary>
internal static class UsualPlaces
{
    private static readonly PlanPiece[] _bought =
    [
        // The boys' room
        FurniturePlan.Stand(Thing.BedMoon, 13, 0), FurniturePlan.Stand(Thing.NightstandRed, 21, 6), FurniturePlan.Stand(Thing.WardrobeRocket, 17, 0),
        FurniturePlan.Stand(Thing.BedRocket, 20, 0), FurniturePlan.Stand(Thing.RugRoad, 16, 4),

        FurniturePlan.Stand(Thing.PoufBerry, 20, 14), FurniturePlan.Stand(Thing.Palm, 24, 13), FurniturePlan.Stand(Thing.CuddleBall, 16, 18), // living room
        FurniturePlan.Stand(Thing.HighChair, 8, 4), FurniturePlan.Stand(Thing.WallCupboard, 11, 0), FurniturePlan.Stand(Thing.FruitStand, 0, 5), // kitchen
        FurniturePlan.Stand(Thing.ToothCorner, 4, 14), FurniturePlan.Stand(Thing.StepMirror, 0, 12), // bathroom
        FurniturePlan.Stand(Thing.WardrobeSky, 0, 25), FurniturePlan.Stand(Thing.DressingTable, 6, 18), FurniturePlan.Stand(Thing.RugHeart, 5, 21), // parents
        FurniturePlan.Stand(Thing.LittleBed, 0, 35), FurniturePlan.Stand(Thing.MoonLamp, 8, 30), FurniturePlan.Stand(Thing.DrawerClown, 0, 32), FurniturePlan.Stand(Thing.BigBear, 6, 31), FurniturePlan.Stand(Thing.HopFrog, 0, 31),
        FurniturePlan.Stand(Thing.ComputerDesk, 33, 4), FurniturePlan.Stand(Thing.DeskChair, 37, 7), FurniturePlan.Stand(Thing.CraftCupboard, 36, 0), FurniturePlan.Stand(Thing.Globe, 38, 4), // hobby room
        FurniturePlan.Stand(Thing.ShoeBench, 23, 3), FurniturePlan.Stand(Thing.ShoeChest, 28, 3), // hallway

        FurniturePlan.Stand(Thing.BasketHoop, 4, 13), FurniturePlan.Stand(Thing.Sunbed, 17, 7), FurniturePlan.Stand(Thing.Barbecue, 19, 5), FurniturePlan.Stand(Thing.GardenBench, 22, 2),
    ];

    /// <summary>
    /// The pieces above come first and DistinctBy keeps the first of each thing, so they win over
    /// House, and House over Garden; without it ToDictionary would throw on a thing listed twice. A
    /// piece with no Thing would throw here as well. Static fields are set in the order of the
    /// text, so _bought has to stay above this one.
    /// </summary>
    private static readonly Dictionary<Thing, Vector2> _places = _bought.Concat(FurniturePlan.House).Concat(FurniturePlan.Garden)
        .DistinctBy(static piece => piece.Thing).ToDictionary(static piece => piece.Thing!.Value, static piece => piece.Pivot);

    /// <summary>None, or one.</summary>
    public static List<Vector2> Of(Thing thing) => _places.TryGetValue(thing, out Vector2 place) ? [place] : [];
}
