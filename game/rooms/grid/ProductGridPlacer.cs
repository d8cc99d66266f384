namespace Leaflock.Game;

/// <summary>Puts a piece of furniture onto the cells of a surface. Not built yet: it stays where it is.</summary>
public sealed class ProductGridPlacer : Component
{
    internal ProductGO? _productGO;
    internal ProductGrid? _productGrid;
    internal GridArea? _grid;

    public event Action<ProductGridPlacer>? OnPlaced;
    public static event Action<ProductGridPlacer>? OnSPlaced;
    public event Action<ProductGridPlacer>? OnFullyPlaced;

    public GridArea? Grid => _grid;
    public ProductGrid? ProductGrid => _productGrid;
    public ProductGO? ProductGO => _productGO;
    public bool IsPlacedItem { get; private set; }

    public void TryPlace() { }

    public bool TryPlace(GridArea grid) => false;

    public bool TryForcePlace(GridArea grid) => false;

    /// <summary>The surface on which it stands when its scene opens.</summary>
    public void SetGridArea(GridArea grid) => _grid = grid;

    private void Tell()
    {
        OnPlaced?.Invoke(this);
        OnSPlaced?.Invoke(this);
        OnFullyPlaced?.Invoke(this);
    }
}
