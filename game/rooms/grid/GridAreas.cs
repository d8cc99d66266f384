namespace Leaflock.Game;

/// <summary>All surfaces of a scene. Not built yet: furniture takes no cells.</summary>
public sealed class GridAreas : Component
{
    internal List<GridArea> _grids = [];

    public static GridAreas? Instance { get; private set; }

    protected override void OnInitialized() => Instance = this;

    public void Init(IReadOnlyList<ProductGO> products) { }

    public IEnumerable<GridArea> GetGrids(RoomGridType type) => _grids.Where(grid => grid.RoomGridType == type);

    public void RefreshPositionSetOnGrids(ProductGO product) => Log.Write("<color=black>need to do</color>");
}
