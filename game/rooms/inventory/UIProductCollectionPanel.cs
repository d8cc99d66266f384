using System.Numerics;

namespace Leaflock.Game;

/// <summary>All furniture that the player owns for this place. What stands in a room hides its icon until it comes back.</summary>
public partial class UIProductCollectionPanel : UIPanelBase
{
    private const float ScrollTime = 0.3f;

    internal SceneObject _parent = null!;

    /// <summary>In the order in which they came.</summary>
    internal List<ProductUIGO> _productUIGOs = [];
    internal List<PanelSortingButtonBase> _sortingButtons = [];
    internal RoomTypeBtnsPanel? _roomTypeBtnsPanel;
    internal ScrollList? _scrollRect;
    internal UIProductCollectionButtonShowHide? _showHideButton;

    /// <summary>Makes this panel go aside.</summary>
    internal SupermarketPanel? _supermarketPanel;
    internal bool _blockSortProducts;

    /// <summary>A piece came back out of the bin.</summary>
    public event Action? OnShowAgainProduct;

    public static UIProductCollectionPanel? Instance { get; private set; }

    public IReadOnlyList<ProductUIGO> ProductUIGOs => _productUIGOs;
    public ScrollList? ScrollRect => _scrollRect;

    protected override void OnInitialized()
    {
        Instance = this;
        base.OnInitialized();
    }

    /// <param name="notPlacedOnly">Changes nothing: icons of what stands in a room are there too, hidden.</param>
    public void LoadFromCollection(bool notPlacedOnly) => Load();

    public void Load()
    {
        foreach (ProductUIGO icon in _productUIGOs)
            icon.Owner.Destroy();
        _productUIGOs.Clear();

        Scenes scene = SceneLoader.GetCurrentScene();
        ProductCollection.ForEach(record =>
        {
            if (record.scenesUsedIn.Contains(scene))
                Add(record);
        });
    }

    /// <summary>The player owns it already: pulling it out costs nothing.</summary>
    public void Add(ProductParamSE record)
    {
        if (FindTemplate(record) is not { } template || record.GetLoadProductSO() is not { } productSO)
        {
            Log.Error($"There is no icon {record.pathUIGODecor}", this);
            return;
        }

        ProductUIGO icon = template.Spawn(_parent);
        icon.Init(productSO);
        icon.InitSE(record).DisableUsable().SetStatus(ProductUIGOStatus.inInventory);
        icon.Owner.LocalScale = default;
        _productUIGOs.Add(icon);
        if (record.productState == ProductParamState.Placed)
            icon.Owner.Active = false;
        else
            icon.AnimateAppear();
    }

    /// <summary>Something that the player needn't own. Whoever asks for it says what it is for.</summary>
    public ProductUIGO? AddItem(ProductSO productSO)
    {
        Log.Write("<color=red>AddItem</color>");
        if (productSO.ProductUIGO?.Spawn(_parent) is not { } icon)
            return null;

        icon.SetConfig(productSO);
        _productUIGOs.Add(icon);
        icon.AnimateAppear();
        return icon;
    }

    public void AddItem(ProductUIGO icon)
    {
        _productUIGOs.Add(icon);
        icon.Owner.SetParent(_parent, keepPlace: false);
    }

    /// <summary>Only when there is none of that kind yet.</summary>
    public void TryAddUIGO(ProductSO productSO)
    {
        if (GetItem(productSO) is not null || productSO.ProductUIGO?.Spawn(_parent) is not { } icon)
            return;

        icon.Init(productSO);
        icon.Owner.LocalScale = default;
        icon.AnimateAppear();
        _productUIGOs.Add(icon);
    }

    /// <summary>What was taken out of a room.</summary>
    public void TryShowAgainItem(ProductParamSE record)
    {
        if (GetItem(record) is not { } icon)
        {
            ReloadRefreshProductList();
            if (GetItem(record) is { } added)
                ScrollTo(added);
            return;
        }

        icon.Owner.Active = true;
        icon.AnimateAppear(removeBlockerOnEnd: true);
        ScrollTo(icon);
        OnShowAgainProduct?.Invoke();
    }

    /// <summary>
    /// Whatever has no icon yet gets one. Not what belongs elsewhere and never was here: a swing put up in a bedroom could
    /// never be taken out again.
    /// </summary>
    public void ReloadRefreshProductList()
    {
        Scenes scene = SceneLoader.GetCurrentScene();
        ProductCollection.ForEach(record =>
        {
            if ((record.scenesUsedIn.Contains(scene) || record.sceneUsedIn == scene) && GetItem(record) is null)
                Add(record);
        });
    }

    /// <summary>Its object stays, for whoever still looks at it.</summary>
    public void RemoveProductUIGO(ProductUIGO? icon)
    {
        if (icon is null || !_productUIGOs.Remove(icon))
            return;

        icon.Owner.Active = false;
        icon.Destroy();
    }

    public void RemoveProductUIGO(ProductSO productSO) => RemoveProductUIGO(GetItem(productSO));

    public void RemoveProductUIGO(ProductParamSE record) => RemoveProductUIGO(_productUIGOs.Find(icon => icon.ProductParamSE == record));

    /// <summary>What isn't the player's yet has no number of its own.</summary>
    public ProductUIGO? GetItem(ProductParamSE record) =>
        _productUIGOs.Find(icon => icon.ProductParamSE == record || (record.index != -1 && icon.ProductParamSE.index == record.index));

    public ProductUIGO? GetItem(ProductSO productSO) => _productUIGOs.Find(icon => icon.ProductSO == productSO);

    public List<ProductUIGO> GetItems(ProductSO productSO) => _productUIGOs.FindAll(icon => icon.ProductSO == productSO);

    public void ScrollToTop()
    {
        if (_scrollRect is not null)
            _scrollRect.Position = _scrollRect.Position with { Y = 1 };
    }

    /// <summary>As far as needed: in a long list the player wouldn't see what has come back.</summary>
    internal void ScrollTo(ProductUIGO icon, float seconds = ScrollTime)
    {
        if (_scrollRect is not { } list)
            return;

        float window = list.Owner.Get<Area>()!.Bounds.Height, hidden = list.Content.Bounds.Height - window;
        if (hidden <= 0)
            return;

        float above = Math.Clamp(-icon.Owner.LocalPlace.Y - window / 2, 0, hidden);
        Owner.Value(() => list.Position.Y, y => list.Position = new Vector2(0, y), 1 - above / hidden, seconds);
    }

    /// <summary>Whether nobody can see that place of the room for it.</summary>
    internal bool Covers(Vector2 place) =>
        IsShown && Camera.Main is { } camera && _scrollRect?.Owner.Get<Area>()!.Contains(camera.ToScreen(place)) == true;

    /// <summary>A record may be older than the pictures of today.</summary>
    private static ITemplate<ProductUIGO>? FindTemplate(ProductParamSE record) =>
        Resources.Template<ProductUIGO>(record.pathUIGODecor) ?? Resources.Template<ProductUIGO>(record.GetLoadProductSO()?._pathUIGODecor ?? "");
}
