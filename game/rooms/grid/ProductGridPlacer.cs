using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Puts a piece of furniture onto the cells of a surface, and writes down where it stands.</summary>
public sealed partial class ProductGridPlacer : Component
{
    private const float MoveTime = 0.4f;
    private const float RepairDelay = 3;

    internal ProductGO? _productGO;

    /// <summary>The footprint in use.</summary>
    internal ProductGrid? _productGrid;
    internal Collider? _coll;
    internal GridArea? _grid;

    /// <summary>What it stands on carries it along.</summary>
    internal bool _useGridAsParent;

    /// <summary>One for each way to stand.</summary>
    internal List<ProductGrid> _productGrids = [];
    internal bool _isPlacedItem;

    /// <summary>Whether it would fit, as last tried during a drag, and where.</summary>
    internal bool canBePlaced;
    internal Cell? targetCell;
    private readonly List<GridArea> _found = [];
    private Tween? _move;

    /// <summary>It has its cells, and still glides there.</summary>
    public event Action<ProductGridPlacer>? OnPlaced;

    public static event Action<ProductGridPlacer>? OnSPlaced;

    /// <summary>It has arrived.</summary>
    public event Action<ProductGridPlacer>? OnFullyPlaced;

    public GridArea? Grid => _grid;
    public ProductGrid? ProductGrid => _productGrid;
    public ProductGO? ProductGO => _productGO;
    public bool IsPlacedItem => _isPlacedItem;

    private ProductParamSE Record => _productGO!.ProductParamSE;
    private ProductGrid Footprint => _productGrid!;

    protected override void OnConfigure()
    {
        _productGO ??= Owner.Get<ProductGO>();
        _coll ??= Owner.Get<Collider>();
        if (_productGrids.Count == 0)
            _productGrids = Owner.GetAllBelow<ProductGrid>(alsoInactive: true);
        _productGrid ??= _productGrids.FirstOrDefault();
    }

    protected override void OnFirstFrame() => Run(CheckPlacedItem());

    /// <summary>Onto whatever lies under its master point.</summary>
    public void TryPlace()
    {
        foreach (GridArea grid in GetCastGrids())
            TryPlace(grid);
    }

    public bool TryPlace(GridArea grid)
    {
        if (!canBePlaced || targetCell is not { } cell || !IsGridTypeCorrect(grid))
            return false;

        Place(grid, cell);
        return true;
    }

    public void Place(GridArea grid, Cell target)
    {
        grid.SetOnGrid(Footprint);
        Vector2 destination = DestinationOn(target);
        if (_useGridAsParent)
        {
            Owner.SetParent(grid.Owner);
            Record.parentNameGO = grid.Owner.Name;
        }

        Glide(destination, () =>
        {
            _grid = grid;
            Record.position = Owner.Place;
            OnFullyPlaced?.Invoke(this);
        });

        // The place too: a game that ends before it has arrived would put it back onto cells of another surface.
        WriteSurface(grid);
        Record.position = destination;
        OnPlaced?.Invoke(this);
        OnSPlaced?.Invoke(this);
    }

    public bool IsGridTypeCorrect(GridArea grid) => _productGO is not null && grid.IsGridTypeCorrect(_productGO, grid);

    public List<GridArea> GetCastGrids()
    {
        List<GridArea> grids = [];
        _productGrid?.FindSurfaces(grids);
        return grids;
    }

    /// <summary>Nothing changes when it can't stand that way.</summary>
    public void TrySetGridAsMaster(ProductGridType type)
    {
        if (!_productGrids.Exists(footprint => footprint.ProductGridType == type))
            return;

        foreach (ProductGrid footprint in _productGrids)
        {
            bool isMeant = footprint.ProductGridType == type;
            footprint.Owner.Active = isMeant;
            if (isMeant)
                _productGrid = footprint;
        }
    }

    public void SetIsCanBePlace(bool canBePlaced, Cell? cell) => (this.canBePlaced, targetCell) = (canBePlaced, cell);

    public void SetIsPlacedItem() => _isPlacedItem = true;

    public void SetNotIsPlacedItem() => _isPlacedItem = false;

    public void SetGridArea(GridArea? grid) => _grid = grid;

    public void TryPlaceInRange() => TryPlaceInRangeLogic(_grid);

    public void TryPlaceInRangeLogic(GridArea? grid) => grid?.TryPlaceInRange(Footprint);

    /// <summary>The same list each time, for every step of a drag.</summary>
    internal List<GridArea> FindGrids()
    {
        _productGrid?.FindSurfaces(_found);
        return _found;
    }

    /// <summary>Tries the place where it is now.</summary>
    internal bool TryFit(GridArea grid)
    {
        grid.ClearFor(Footprint);

        // Beyond the edge a point still finds a cell, of a row beside its own: the piece would come to stand over the lawn.
        canBePlaced = grid.CanBePlaced(Footprint, out targetCell) && grid.CanBePlaced(Footprint, targetCell!, out _);
        return canBePlaced;
    }

    /// <summary>Only one way at a time.</summary>
    internal void Glide(Vector2 place, Action arrived, float seconds = MoveTime)
    {
        _move.KillIfValid();
        _move = Owner.MoveTo(place, seconds).OnComplete(arrived);
    }

    /// <summary>Its old cells are its own again from now on. What never stood anywhere goes back to where it was bought.</summary>
    internal void GlideHome(Vector2 home)
    {
        if (_grid.Alive() is { } grid)
        {
            Vector2 here = Owner.Place;
            Owner.Place = home;
            TryFit(grid);
            Owner.Place = here;
        }

        Glide(home, () =>
        {
            if (_grid.IsAlive())
                _grid.SetOnGrid(Footprint);
            else
                Trash.Instance.Alive()?.DeleteItem(_productGO);
        });
    }

    /// <summary>Where it has to stand so that its master point lies on a cell.</summary>
    private Vector2 DestinationOn(Cell target) => Owner.Place + target.pos - Footprint.MasterCell!.trans.Place;

    private void WriteSurface(GridArea grid)
    {
        Record.roomGridType = grid.RoomGridType;
        Record.roomType = grid.RoomType;
        Record.gridAreaName = grid.Owner.Name;
    }

    /// <summary>Old records don't tell on which surface a piece stands.</summary>
    private IEnumerator CheckPlacedItem()
    {
        yield return Wait.Seconds(RepairDelay);

        // One that has just come out of the inventory may be on its way back there.
        bool isOnItsWay = Record.IsCarried || _productGO!.MouseDrag is { IsDraggingNow: true };
        if (!isOnItsWay && SceneLoader.GetCurrentScene() == Scenes.HouseInside && Record.roomGridType == RoomGridType.None)
            TryPlaceCurrentPosition();
    }
}
