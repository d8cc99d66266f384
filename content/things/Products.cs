using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>
/// Makes of each line of the catalogue what the game can load: the product, the piece in a room, its icons, what stands in
/// the shop and what people think of. Until somebody asks for one there is nothing but its name.
/// </summary>
public static class Products
{
    private static readonly Dictionary<Thing, Asset<ProductSO>> _products = Catalogue.Rows.ToDictionary(
        static row => row.Thing, static row => new Asset<ProductSO>($"Products/{row.Thing}", () => Describe(row)));

    public static IEnumerable<Resource> All => Catalogue.Rows.SelectMany(static row => new Resource[]
    {
        _products[row.Thing],
        new Template<ProductGO>(PathOf(row, "Room"), () => ThingMaker.Make(row)),
        new Template<ProductGO>(PathOf(row, "Shop"), () => ProductPictures.OnPlatform(row)),
        new Template<SceneObject>(PathOf(row, "Cloud"), () => ProductPictures.InCloud(row)),
        new Template<ProductUIGO>(PathOf(row, "Icon"), () => ProductIcons.Wanted(row)),
        new Template<ProductUIGO>(PathOf(row, "InventoryIcon"), () => ProductIcons.Owned(row)),
    });

    public static Asset<ProductSO> Of(Thing thing) => _products[thing];

    private static string PathOf(CatalogueRow row, string form) => $"Products/{row.Thing}/{form}";

    private static ProductSO Describe(CatalogueRow row) => new()
    {
        name = row.Thing.ToString(),
        _sprite = Pictures.Get(row.Art),
        _indexIdSO = (int)row.Thing,
        posesInScene = UsualPlaces.Of(row.Thing),
        _missionsSO = ThingUses.IsWished(row.Thing) ? [UseThing.Mission] : [],
        _roomTypes = [row.Room],
        _furnitureType = row.Type,
        _roomGridTypes = [.. row.Surfaces],
        _scenesUsedIn = [row.Room is RoomType.Outdoors or RoomType.Roof ? Scenes.OutDoors : Scenes.HouseInside],
        _pathSO = $"Products/{row.Thing}",
        _pathGO = PathOf(row, "Room"),
        _pathGOShop = PathOf(row, "Shop"),
        _pathUIGO = PathOf(row, "Icon"),
        _pathUIGODecor = PathOf(row, "InventoryIcon"),
        _pathGoInCloud = PathOf(row, "Cloud"),
        _usableType = row.Usable,
        _price = row.Price,
        _productUponSelectionData = ButtonPlaces.Around(new Sprite(row.Art).LocalBounds, row.Footing.IsOnWall),
    };
}
