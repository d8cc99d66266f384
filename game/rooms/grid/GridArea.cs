using System.Numerics;

namespace Leaflock.Game;

/// <summary>A surface with cells on which furniture stands or hangs: a room's floor, a wall. It never moves.</summary>
public sealed partial class GridArea : Component
{
    /// <summary>Of the colliders by which a surface is found.</summary>
    public const string Layer = "Grid";

    internal string _poolName = "GridCell";

    /// <summary>Else it is asked whether a piece belongs to just this room.</summary>
    internal bool _placeBySurfaceType = true;

    internal List<RoomGridType> _surfaceTypes =
    [
        RoomGridType.None, RoomGridType.Bedroom, RoomGridType.Hall, RoomGridType.Hallway, RoomGridType.Bathroom, RoomGridType.Kitchen,
        RoomGridType.Outdoors, RoomGridType.OutdoorsPlants, RoomGridType.OutdoorsPlayground, RoomGridType.OutdoorsFurniture,
        RoomGridType.OutdoorsLights, RoomGridType.Roof, RoomGridType.HallwayNearWall,
    ];

    internal RoomType _roomType;
    internal RoomGridType _roomGridType;

    /// <summary>A point belongs to a cell whose middle is nearer than half of it.</summary>
    internal float _cellSize;

    /// <summary>Of two equally near cells the first counts.</summary>
    internal List<Cell> _cells = [];

    internal Pool? _pool;
    private Rect _reach;

    public event Action<ProductGrid>? OnSetOnGrid;

    public RoomType RoomType => _roomType;
    public RoomGridType RoomGridType => _roomGridType;
    public IReadOnlyList<Cell> Cells => _cells;
    public Pool? Pool => _pool;
    public bool IsPlaceBySurfaceType => _placeBySurfaceType;

    protected override void OnInitialized()
    {
        _reach = _cells.Count > 0 ? new Rect(_cells[0].pos, default) : default;
        foreach (Cell cell in _cells)
        {
            cell.Init(this);
            _reach = _reach.Join(new Rect(cell.pos, default));
        }

        _reach = _reach.Grow(_cellSize);
        ResetAllCellsColor();
    }

    protected override void OnEnabled()
    {
        MouseDrag.OnSTouchDrag += HandleDrag;
        MouseDrag.OnSTouchUp += HandleRelease;
    }

    protected override void OnFirstFrame() => _pool = PoolManager.GetPoolByName(_poolName);

    protected override void OnDisabled()
    {
        MouseDrag.OnSTouchDrag -= HandleDrag;
        MouseDrag.OnSTouchUp -= HandleRelease;
    }

    public Cell? NearestTo(SceneObject point) => NearestTo(point.Place);

    public Cell? NearestTo(Vector2 point)
    {
        // Most surfaces are far away.
        if (!_reach.Contains(point))
            return null;

        Cell? nearest = null;
        float shortest = float.MaxValue;
        foreach (Cell cell in _cells)
        {
            float distance = Vector2.Distance(cell.pos, point);
            if (distance < shortest)
                (nearest, shortest) = (cell, distance);
        }

        return shortest <= _cellSize * 0.5f ? nearest : null;
    }

    /// <param name="grid">This one.</param>
    public bool IsGridTypeCorrect(ProductGO product, GridArea grid)
    {
        if (grid._roomGridType == RoomGridType.IncorrectForALL)
            return false;
        if (product.ProductSO is not { _roomGridTypes: { Count: > 0 } types } productSO)
            return true;
        return grid._placeBySurfaceType
            ? Shares(types, grid._surfaceTypes)
            : types.Contains(grid._roomGridType) && productSO._roomTypes.Contains(grid._roomType);
    }

    private static bool Shares(List<RoomGridType> some, List<RoomGridType> others)
    {
        foreach (RoomGridType type in some)
            if (others.Contains(type))
                return true;
        return false;
    }
}
