using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Which furniture each room wants. A shape looks like one piece, and takes whatever of its kind is sold for the room.</summary>
internal static class RoomShapes
{
    public static readonly Dictionary<RoomType, Thing[]> All = new()
    {
        [RoomType.Bathroom] = [Thing.ToothCorner, Thing.StepMirror, Thing.BathPlant],
        [RoomType.Kitchen] = [Thing.ChairMint, Thing.WallCupboard, Thing.FruitStand],
        [RoomType.Hall] = [Thing.PoufBerry, Thing.LowShelf, Thing.Palm, Thing.CuddleBall],
        [RoomType.Hallway] = [Thing.ShoeBench, Thing.ShoeChest, Thing.SeaPicture],
        [RoomType.DraffRoom] = [Thing.ComputerDesk, Thing.CraftCupboard, Thing.DeskChair],
        [RoomType.BedroomParents] = [Thing.WardrobeSky, Thing.DressingTable, Thing.RugHeart],
        [RoomType.YelvaBedroom] = [Thing.LittleBed, Thing.MoonLamp, Thing.DrawerClown, Thing.BigBear],
        [RoomType.QXRoom] = [Thing.BedMoon, Thing.WardrobeRocket, Thing.NightstandRed, Thing.RugRoad],
    };

    public static IEnumerable<CatalogueRow> SoldFor(RoomType room) => Catalogue.Rows.Where(row => row.Room == room && row.Price > 0);

    /// <summary>The piece that it shows comes first.</summary>
    public static List<ProductSO> Fitting(Thing look)
    {
        CatalogueRow shown = Catalogue.Of(look);
        return [.. SoldFor(shown.Room).Where(row => row.Type == shown.Type).OrderByDescending(row => row == shown).Select(static row => Products.Of(row.Thing).Value)];
    }
}
