/*
 * Holds saved clothing as plain public fields, with a link by address to the asset that a piece
 * came from. The asset is loaded on the first question about it and then kept in a private field.
 * Strings and lists start out empty rather than null, so a piece made without arguments can be
 * read at once.
 */
namespace Leaflock.Game;

/// <summary>A piece of clothing that somebody wears, as it is saved.</summary>
public sealed class ClothParams
{
    public string itemSkin = "";
    public SuitCathegory suitCathegory;
    public ItemType itemType;
    public List<string> defaultMaterialName = [];
    public List<string> assetNewMaterialAdresses = [];
    /// <summary>
    /// No constructor sets it, so it stays 0 until somebody assigns it.
    /// </summary>
    public int index;
    public ObligatoryType obligatoryType;
    public bool legacy;
    public string flipSlot = "";
    public string leftFlipAttachment = "";
    public string rightFlipAttachment = "";
    public string clothesParamsSOAddress = "";
    /// <summary>
    /// Only a found asset is remembered. After that, a new address has no effect; after a null
    /// answer the next call tries again.
    /// </summary>
    private ClothesParams? _clothesParams;

    public ClothParams() { }

    public ClothParams(string itemSkin, ItemType itemType, SuitCathegory suitCathegory) =>
        (this.itemSkin, this.itemType, this.suitCathegory) = (itemSkin, itemType, suitCathegory);

    public ClothParams(
        string itemSkin, SuitCathegory suitCathegory, ItemType itemType, List<string> defaultMaterialName, List<string> assetNewMaterialAdresses,
        ObligatoryType obligatoryType, bool legacy, string flipSlot, string leftFlipAttachment, string rightFlipAttachment, string clothesParamsSOAddress)
        : this(itemSkin, itemType, suitCathegory)
    {
        // Both lists are copied, so later changes to the caller's lists don't reach this piece.
        this.defaultMaterialName = [.. defaultMaterialName];
        this.assetNewMaterialAdresses = [.. assetNewMaterialAdresses];
        this.obligatoryType = obligatoryType;
        this.legacy = legacy;
        this.flipSlot = flipSlot;
        this.leftFlipAttachment = leftFlipAttachment;
        this.rightFlipAttachment = rightFlipAttachment;
        this.clothesParamsSOAddress = clothesParamsSOAddress;
    }

    /// <summary>
    /// False also when there is no asset. The first call may load it.
    /// </summary>
    public bool UseFlip => GetLoadClothesParamsSO() is { UseFlip: true };

    /// <summary>The asset it was made from, or none when the item has no own one.</summary>
    public ClothesParams? GetLoadClothesParamsSO() =>
        _clothesParams ??= clothesParamsSOAddress is { Length: > 0 } path ? Resources.Asset<ClothesParams>(path) : null;
}

/// <summary>All that somebody wears for one occasion.</summary>
public sealed class SavedClothesParams
{
    public List<ClothParams> clothParams = [];
}
