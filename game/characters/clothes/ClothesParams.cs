namespace Leaflock.Game;

/// <summary>One thing to wear, as the content describes it.</summary>
public sealed class ClothesParams
{
    public const string IdPrefix = "ClothesParams";

    /// <summary>The skin alone makes the item; no colours are exchanged.</summary>
    internal bool _legacy;
    internal ITemplate<SceneObject>? _uiObject;
    internal Picture? _uiSprite;
    internal string _uiObjectAddress = "";
    internal string _uiSpriteAddress = "";

    /// <summary>This very asset's path. It is saved with everybody who wears the item.</summary>
    internal string _clothesParamsSOAddress = "";
    internal LoadType _loadType;
    internal string _itemSkin = "";

    /// <summary>Something on it mustn't be mirrored: a letter, a pocket.</summary>
    internal bool _useFlip;
    internal string _flipSlot = "";
    internal string _leftFlipAttachment = "";
    internal string _rightFlipAttachment = "";
    internal int _index;
    internal SuitCathegory _suitCathegory;
    internal ObligatoryType _obligatoryType;
    internal ItemType _itemType;
    internal Picture? _panelSprite;
    internal List<string> _defaultMaterialNames = [];
    internal List<string> _assetNewMaterialAdress = [];
    internal UsableParams? _usableParams;

    public LoadType LoadType => _loadType;
    public string ItemSkin => _itemSkin;
    public ObligatoryType ObligatoryType => _obligatoryType;
    public SuitCathegory SuitCathegory => _suitCathegory;
    public ItemType ItemType => _itemType;
    public Picture? PanelSprite => _panelSprite;
    public ITemplate<SceneObject>? UiObject => _uiObject;
    public int Index => _index;
    public List<string> DefaultMaterialName => _defaultMaterialNames;
    public List<string> AssetNewMaterialAdress => _assetNewMaterialAdress;
    public bool Legacy => _legacy;
    public bool UseFlip => _useFlip;
    public string FlipSlot => _flipSlot;
    public string LeftFlipAttachment => _leftFlipAttachment;
    public string RightFlipAttachment => _rightFlipAttachment;
    public string ClothesParamsSOAddress => _clothesParamsSOAddress;

    public UsableParams? GetParams() => _usableParams;

    public ClothParams GetParsedClothParams() => new(
        _itemSkin, _suitCathegory, _itemType, _defaultMaterialNames, _assetNewMaterialAdress, _obligatoryType, _legacy,
        _flipSlot, _leftFlipAttachment, _rightFlipAttachment, _clothesParamsSOAddress);
}

/// <summary>Everything that a rig's people can wear; kept under "ClothesSOValidator_" and the rig's name.</summary>
public sealed class ClothesSOValidator
{
    internal List<ClothesParams> _clothesParams = [];

    public IReadOnlyList<ClothesParams> ClothesParams => _clothesParams;
}

/// <summary>What a dressing panel shows, and which items go together.</summary>
public sealed class ClothesParamsRuleSO
{
    internal ItemType _itemTypePanel;
    internal ItemType _itemTypeMain;
    internal ItemType _itemTypeSecondary;
    internal List<ClothesParams> _clothesMain = [];
    internal List<ClothesParams> _clothesSecondary = [];

    public ItemType ItemTypePanel => _itemTypePanel;
    public ItemType ItemTypeMain => _itemTypeMain;
    public ItemType ItemTypeSecondary => _itemTypeSecondary;
    public IReadOnlyList<ClothesParams> ClothesParamsMain => _clothesMain;
    public IReadOnlyList<ClothesParams> ClothesParamsSecondary => _clothesSecondary;

    public bool IsCompatible(string first, string second) => Has(first) && Has(second);

    private bool Has(string skin) => _clothesMain.Concat(_clothesSecondary).Any(item => item.ItemSkin == skin);
}
