using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Everything that the family can wear. Each item is one skin of the people's rig.</summary>
public static class Wardrobe
{
    public static readonly Asset<ClothesParams>[] Items =
    [
        Item(1, "tee-sun", ItemType.Dress), Item(2, "tee-stripes", ItemType.Dress), Item(3, "jumper", ItemType.Dress),
        Item(4, "shirt", ItemType.Dress), Item(5, "dress", ItemType.Dress), Item(6, "dress-small", ItemType.Dress), Item(7, "romper", ItemType.Dress),
        Item(8, "shorts", ItemType.Outfits), Item(9, "trousers", ItemType.Outfits), Item(10, "jeans", ItemType.Outfits), Item(11, "bare-legs", ItemType.Outfits),
        Pool(12, "trunks"), Pool(13, "trunks-honey"), Pool(14, "swimsuit-stripes"), Pool(15, "swimsuit"), Pool(16, "swimsuit-frill"),
    ];

    public static readonly Asset<ClothesSOValidator> Collection = new("ClothesSOValidator_person", static () =>
        new ClothesSOValidator { _clothesParams = [.. Items.Select(static item => item.Value)] });

    public static IEnumerable<Resource> All => [.. Items, Collection];

    /// <summary>What a person owns for an occasion, as the rig knows it.</summary>
    public static List<ClothesParams> Of(string person, SuitCathegory occasion) =>
        [.. People.Rig.Clothes(person, occasion.ToString()).Select(static skin => Items.First(item => item.Path == PathOf(skin)).Value)];

    private static string PathOf(string skin) => $"Clothes/{skin}";

    // Swimwear counts as a dress, so that whoever puts it on takes the dress off; it covers trousers by itself.
    private static Asset<ClothesParams> Pool(int index, string skin) => Item(index, skin, ItemType.Dress, SuitCathegory.Pool);

    private static Asset<ClothesParams> Item(int index, string skin, ItemType type, SuitCathegory occasion = SuitCathegory.Default) =>
        new(PathOf(skin), () => new ClothesParams
        {
            _legacy = true, _index = index, _itemSkin = skin, _itemType = type, _suitCathegory = occasion,
            _loadType = LoadType.Resources, _clothesParamsSOAddress = PathOf(skin),
        });
}
