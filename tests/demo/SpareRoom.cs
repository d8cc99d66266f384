/*
 * Takes the tree of the ordinary house and puts extra furniture into it. The list holds only plan
 * entries; the builder turns them into pieces and hands them to PlayRooms.Furnish, so the house's
 * own plan isn't touched here.
 */
using Leaflock.Content;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>The house with things that the family doesn't own at first, to try them.</summary>
internal static class SpareRoom
{
    /// <summary>
    /// Each entry names a thing and the two plan coordinates where it stands. To try another thing,
    /// adding an entry is enough, since the builder goes through the whole list. The coordinates
    /// are written by hand, and nothing here checks them against the furniture already in the
    /// house.
    /// </summary>
    private static readonly PlanPiece[] _things =
    [
        FurniturePlan.Stand(Thing.StepMirror, 0, 12), FurniturePlan.Stand(Thing.DressingTable, 0, 14),
        FurniturePlan.Stand(Thing.PoufBerry, 6, 15), FurniturePlan.Stand(Thing.CocktailBed, 20, 10),

        // Hallway and hobby room
        FurniturePlan.Stand(Thing.ShoeBench, 24, 4), FurniturePlan.Stand(Thing.ShoeChest, 27, 4),
        FurniturePlan.Stand(Thing.CraftCupboard, 37, 0), FurniturePlan.Stand(Thing.SofaBed, 33, 4), FurniturePlan.Stand(Thing.GardenBench, 33, 7),

        // The boys' room
        FurniturePlan.Stand(Thing.NightstandRed, 13, 0), FurniturePlan.Stand(Thing.WardrobeRocket, 17, 0), FurniturePlan.Stand(Thing.PedalCar, 14, 4),
        FurniturePlan.Stand(Thing.PopcornCart, 17, 4), FurniturePlan.Stand(Thing.IceCreamFridge, 19, 4), FurniturePlan.Stand(Thing.PlayStove, 21, 4), FurniturePlan.Stand(Thing.HighChair, 18, 7),

        // The little ones' room
        FurniturePlan.Stand(Thing.DrawerClown, 0, 35), FurniturePlan.Stand(Thing.BigBear, 5, 30), FurniturePlan.Stand(Thing.StarMat, 5, 34), FurniturePlan.Stand(Thing.Palm, 2, 35),

        FurniturePlan.Stand(Thing.FruitStand, 11, 3), FurniturePlan.Stand(Thing.ComputerDesk, 34, 0), FurniturePlan.Stand(Thing.DeskChair, 38, 4),
        FurniturePlan.Stand(Thing.FlowerTable, 19, 14),

        // One with chairs, one without
        FurniturePlan.Stand(Thing.TableMint, 5, 4), FurniturePlan.Stand(Thing.TableCoral, 13, 17),

        // To wash, to light and to lie on
        FurniturePlan.Stand(Thing.ToothCorner, 4, 13), FurniturePlan.Stand(Thing.BathBin, 2, 12), FurniturePlan.Stand(Thing.CoffeeBar, 6, 0),
        FurniturePlan.Stand(Thing.Sunbed, 20, 17), FurniturePlan.Stand(Thing.MoonLamp, 17, 18), FurniturePlan.Stand(Thing.TvWood, 9, 15), FurniturePlan.Stand(Thing.LittleBed, 0, 33),
    ];

    public static readonly Template<SceneObject> Template = new("Scenes/SpareRoom", static () =>
    {
        // The house must be built first, because Furnish works on the finished tree, and that same
        // tree is returned. The plan entries are converted in list order each time this builder
        // runs.
        SceneObject house = HouseInside.Scene.BuildTree();
        PlayRooms.Furnish(house, [.. _things.Select(HouseInside.Piece)]);
        return house;
    });
}
