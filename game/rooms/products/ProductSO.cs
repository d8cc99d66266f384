/*
 * Describes one kind of furniture, with its number, name, price, rooms and resource paths, shared
 * by all its copies. The templates are looked up by path on first request and kept, and the Create
 * methods and GetItemInCloud spawn a new object from them at each call. ParseProductSE makes a
 * blank record of this kind, which gets its index only when it is added to ProductCollection. From
 * then on the record leads back here through pathSO, while the collection is searched by number or
 * name.
 */
using System.Globalization;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>What is the same for all copies of a piece of furniture.</summary>
public sealed class ProductSO : IUsableItem, IPrice
{
    /// <summary>Saved records look for it.</summary>
    internal string name = "";
    internal Picture? _sprite;
    internal List<ITemplate<MissionBase>> _missions = [];
    internal List<MissionSO> _missionsSO = [];
    internal List<Vector2> posesInScene = [];
    internal ProductUponSelectionData _productUponSelectionData = new();
    /// <summary>
    /// ProductCollection matches records by this number, so two kinds with the same one would count
    /// as the same furniture, and changing it cuts off records already saved.
    /// </summary>
    internal int _indexIdSO;
    internal List<RoomType> _roomTypes = [];
    internal FurnitureType _furnitureType;
    /// <summary>
    /// ParseProductSE copies this list and the scenes into new lists, so a record can change its
    /// own without changing the kind.
    /// </summary>
    internal List<RoomGridType> _roomGridTypes = [];
    internal List<Scenes> _scenesUsedIn = [];
    internal string _pathSO = "";
    internal string _pathGO = "";
    internal string _pathGOShop = "";
    internal string _pathUIGO = "";
    internal string _pathUIGODecor = "";
    internal string _pathGoInCloud = "";
    internal UsableType _usableType;
    internal int _price;
    /// <summary>
    /// The three templates are filled by the GetLoad methods. Once one is kept, a change to its
    /// path has no effect.
    /// </summary>
    private ITemplate<ProductGO>? _productGO;
    private ITemplate<ProductUIGO>? _productUIGO;
    private ITemplate<SceneObject>? _srcInCloud;

    public string Name => name;
    /// <summary>
    /// Not a plain getter: the first read looks the template up, and so do the two below.
    /// </summary>
    public ITemplate<ProductGO>? ProductGO => GetLoadProductGOSRC();
    public ITemplate<ProductUIGO>? ProductUIGO => GetLoadProductUIGOSRC();
    public ITemplate<SceneObject>? SrcInCloud => GetLoadItemInCloudSRC();
    public int IndexIdSO => _indexIdSO;
    public IReadOnlyList<RoomType> RoomTypes => _roomTypes;
    public IReadOnlyList<RoomGridType> RoomGridType => _roomGridTypes;
    public IReadOnlyList<Scenes> ScenesUsedIn => _scenesUsedIn;
    public FurnitureType FurnitureType => _furnitureType;
    public IReadOnlyList<ITemplate<MissionBase>> Missions => _missions;
    public IReadOnlyList<MissionSO> MissionsSO => _missionsSO;
    public int Price => _price;

    /// <summary>What the shop really asks.</summary>
    internal int PriceToday => PriceUpABTest.PriceToday(this);
    /// <summary>
    /// The invariant culture keeps the text the same whatever the system's language settings, as an
    /// identifier needs.
    /// </summary>
    public string Id => _indexIdSO.ToString(CultureInfo.InvariantCulture);
    public UsableType UsableType => _usableType;
    public ProductUponSelectionData ProductUponSelectionData => _productUponSelectionData;
    public Picture? EditorSprite => _sprite;

    /// <summary>
    /// Only a template that was found is kept. When the path gives null, the next call looks again.
    /// </summary>
    public ITemplate<ProductGO>? GetLoadProductGOSRC() => _productGO ??= Resources.Template<ProductGO>(_pathGO);

    public ITemplate<ProductUIGO>? GetLoadProductUIGOSRC() => _productUIGO ??= Resources.Template<ProductUIGO>(_pathUIGO);

    public ITemplate<SceneObject>? GetLoadItemInCloudSRC() => _srcInCloud ??= Resources.Template<SceneObject>(_pathGoInCloud);

    /// <summary>
    /// Gives null when there is no template. Kind and record aren't set here; SetSO and Init do
    /// that on the new piece.
    /// </summary>
    public ProductGO? CreateProductGOInstance() => GetLoadProductGOSRC()?.Spawn();

    public ProductUIGO? CreateProductUIGOInstance() => GetLoadProductUIGOSRC()?.Spawn();

    public SceneObject? GetItemInCloud() => GetLoadItemInCloudSRC()?.Spawn();

    /// <summary>A new record of this kind, not yet in the collection.</summary>
    public ProductParamSE ParseProductSE() => new()
    {
        pathSO = _pathSO,
        pathGO = _pathGO,
        pathGOShop = _pathGOShop,
        pathUIGO = _pathUIGO,
        pathUIGODecor = _pathUIGODecor,
        nameSO = name,
        indexIdSO = _indexIdSO,
        roomGridTypes = [.. _roomGridTypes],
        scenesUsedIn = [.. _scenesUsedIn],
    };
}
