namespace Leaflock.Game;

/// <summary>All furniture that stands in a scene. Puts it up when the scene opens, and sees to it that moves are remembered.</summary>
public sealed class RoomDecorController : Component
{
    internal UIProductCollectionPanel? _uIProductCollectionPanel;

    /// <summary>In the order in which they came.</summary>
    internal List<ProductGO> _productGOs = [];

    /// <summary>Named objects to which furniture may belong; filled by itself.</summary>
    internal List<SceneObject> _parents = [];
    private SceneObject? _parent;

    /// <summary>The player put something up, or took it out of something else for the first time.</summary>
    public static event Action<ProductGO>? OnAdded;

    public static event Action<ProductGO>? OnDelete;

    public static RoomDecorController? Instance { get; private set; }

    public IReadOnlyList<ProductGO> ProductGOs => _productGOs;

    protected override void OnInitialized() => Instance = this;

    protected override void OnEnabled()
    {
        ProductUIGO.OnSCreated += HandleCreationOfProductUI;
        Trash.OnDelete += OnDeleteOfProduct;
    }

    protected override void OnDisabled()
    {
        ProductUIGO.OnSCreated -= HandleCreationOfProductUI;
        Trash.OnDelete -= OnDeleteOfProduct;
        SaveAll();
    }

    public void Init()
    {
        foreach (ProductGOParentHolder holder in Stage.Current.Scene.GetAllBelow<ProductGOParentHolder>(alsoInactive: true))
            if (!_parents.Contains(holder.Owner))
                _parents.Add(holder.Owner);

        _parent = new SceneObject("_PRODUCTGOs_");
        Stage.Current.Scene.Children.Add(_parent);
        _parents.Add(_parent);
        LoadAndSpawn();
    }

    public void LoadAndSpawn()
    {
        Scenes scene = SceneLoader.GetCurrentScene();
        ProductCollection.ForEach(record =>
        {
            // The game ended while a finger carried it.
            if (record.IsCarried)
                record.productState = ProductParamState.NotPlaced;
            if (record.sceneUsedIn == scene && record.productState == ProductParamState.Placed)
                Spawn(record);
        });

        // Only now: what holds a piece may have come after it.
        foreach (ProductGO product in _productGOs)
            GiveParent(product);
    }

    /// <summary>A record whose template is gone is kept; perhaps the next version knows it again.</summary>
    public void Spawn(ProductParamSE record)
    {
        if (Resources.Template<ProductGO>(record.pathGO) is not { } template)
        {
            Log.Error($"Не удалось загрузить! Проверить путь! {record.pathGO}", this);
            return;
        }

        ProductGO product = template.Spawn(_parent);
        product.Init(record).SetSO(record.GetLoadProductSO());
        Register(product);
    }

    public void AddProductOnScene(ProductParamSE record, ProductGO product)
    {
        record.productState = ProductParamState.Placed;
        record.sceneUsedIn = SceneLoader.GetCurrentScene();
        Register(product);
        OnAdded?.Invoke(product);
    }

    /// <param name="transform">The piece's footprint.</param>
    public void DeleteProductWithGridTransform(SceneObject transform)
    {
        if (transform.GetAbove<ProductGO>() is { } found && (found.MakeWay is not null || _productGOs.Contains(found)))
            Trash.Instance.Alive()?.DeleteItem(found);
    }

    /// <summary>Without what the inventory only recommends.</summary>
    public List<ProductSO> GetAllBoughtDecor() =>
        [.. (_uIProductCollectionPanel?.ProductUIGOs ?? []).Where(static icon => icon.ProductParamSE.index != -1).Select(static icon => icon.ProductSO).OfType<ProductSO>()];

    public ProductGO? GetProductFirstOrDefault(ProductSO productSO) => _productGOs.Find(product => product.ProductSO == productSO);

    public void SaveAll() => ProductCollection.UpdateParams(_productGOs.Select(static product => product.ProductParamSE));

    /// <summary>A new list: somebody may be going through the old one.</summary>
    public void RefreshList() => _productGOs = [.. _productGOs.Where(static product => product.IsAlive())];

    private void Register(ProductGO product)
    {
        _productGOs.Add(product);
        if (product.MouseDrag is { } drag)
            drag.OnDragEnd += MouseDrag_OnDragEnd;
    }

    private void GiveParent(ProductGO product)
    {
        ProductParamSE record = product.ProductParamSE;
        if (record.currentParentIndex != -1)
            _productGOs.Find(other => other.ProductParamSE.index == record.currentParentIndex)?.InnerHolder?.Take(product);
        else if (record.parentNameGO.Length > 0 && _parents.Find(parent => parent.Name == record.parentNameGO) is { } parent)
            product.Owner.SetParent(parent);
    }

    private void HandleCreationOfProductUI(ProductUIGO icon, ProductSO productSO, ProductParamSE record, ProductGO product) =>
        AddProductOnScene(record, product);

    private void OnDeleteOfProduct(ProductGO product)
    {
        _productGOs.Remove(product);
        RefreshList();
        OnDelete?.Invoke(product);
    }

    private void MouseDrag_OnDragEnd(MouseDrag drag, Collider[] hits)
    {
        SaveAll();
        RefreshList();
        ProductUIGODragManager.SetDragStop(drag.Owner);
    }
}
