using System.Numerics;

namespace Leaflock.Game;

/// <summary>All surfaces of a scene. They lie below it, and give furniture its cells back when the scene opens.</summary>
public sealed class GridAreas : Component
{
    internal List<GridArea> _grids = [];

    /// <summary>Where furniture would keep people from getting through.</summary>
    internal List<Vector2> _doorways = [];

    public static GridAreas? Instance { get; private set; }

    protected override void OnConfigure()
    {
        foreach (GridArea grid in Owner.GetAllBelow<GridArea>(alsoInactive: true))
            if (!_grids.Contains(grid))
                _grids.Add(grid);
    }

    protected override void OnInitialized() => Instance = this;

    public void Init(IReadOnlyList<ProductGO> products)
    {
        foreach (ProductGO product in products)
        {
            if (product.ProductGridPlacer is not { ProductGrid: { } footprint } placer
                || _grids.Find(grid => grid.Owner.Name == product.ProductParamSE.gridAreaName) is not { } found)
                continue;

            placer.SetGridArea(found);
            found.SetOnGrid(footprint);
        }
    }

    public IEnumerable<GridArea> GetGrids(RoomGridType type) => _grids.Where(grid => grid.RoomGridType == type);

    /// <summary>Its cells, wherever they are.</summary>
    internal void Free(ProductGO product)
    {
        if (product.ProductGridPlacer is { ProductGrid: { } footprint })
            _grids.ForEach(grid => grid.ClearFor(footprint));
    }

    public void RefreshPositionSetOnGrids(ProductGO product) => Log.Write("<color=black>need to do</color>");
}
