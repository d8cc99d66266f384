namespace Leaflock.Game;

/// <summary>All furniture that stands in a scene. Not built yet: it knows none.</summary>
public sealed class RoomDecorController : Component
{
    internal List<ProductGO> _productGOs = [];

    public static event Action<ProductGO>? OnAdded;
    public static event Action<ProductGO>? OnDelete;

    public static RoomDecorController? Instance { get; private set; }

    public IReadOnlyList<ProductGO> ProductGOs => _productGOs;

    protected override void OnInitialized() => Instance = this;

    public void AddProductOnScene(ProductParamSE record, ProductGO product) => OnAdded?.Invoke(product);

    private static void Tell(ProductGO product) => OnDelete?.Invoke(product);
}
