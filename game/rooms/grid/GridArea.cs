using System.Numerics;

namespace Leaflock.Game;

/// <summary>A surface with cells on which furniture stands. Not built yet: it has room for nothing.</summary>
public sealed class GridArea : Component
{
    internal string _poolName = "GridCell";
    internal bool _placeBySurfaceType = true;
    internal List<RoomGridType> _surfaceTypes = [];
    internal RoomType _roomType;
    internal RoomGridType _roomGridType;
    internal float _cellSize;
    internal List<Cell> _cells = [];

    public event Action<ProductGrid>? OnSetOnGrid;

    public RoomType RoomType => _roomType;
    public RoomGridType RoomGridType => _roomGridType;
    public IReadOnlyList<Cell> Cells => _cells;

    public List<Cell> GetCells(ProductGrid footprint) => [];

    public void ClearFor(ProductGrid footprint) { }

    public void SetOnGrid(ProductGrid footprint) => OnSetOnGrid?.Invoke(footprint);

    public bool IsAllCellsBusyBy(List<Cell> cells, ProductGrid footprint) => false;

    public List<CellGO> CreateCellDuplicates(ProductGrid footprint) => [];
}

/// <summary>One cell of a surface.</summary>
public sealed class Cell
{
    public int rowNum;
    public int colNum;
    public Vector2 pos;
    public Vector2 localPos;
    internal GridArea? _grid;
    internal SceneObject? _busyFor;
    internal SceneObject? _busyForSmallCell;
    internal CellGO? _cellGO;

    public GridArea? Grid => _grid;
    public SceneObject? BusyFor => _busyFor;
}

/// <summary>The coloured marker of a cell.</summary>
public sealed class CellGO : Component;
