using System.Numerics;

namespace Leaflock.Game;

// Placing without a way there.
public sealed partial class ProductGridPlacer
{
    /// <summary>Back to where it fitted last.</summary>
    public bool TryPlaceInLastPossible(GridArea grid, Vector3 position) => TryPlaceAtOnce(grid, position, isNew: false);

    /// <summary>Onto a surface over which it stands already, without a finger.</summary>
    public bool TryForcePlace(GridArea grid)
    {
        if (!TryPlaceAtOnce(grid, Owner.Position, isNew: true))
            return false;

        _isPlacedItem = true;
        return true;
    }

    /// <summary>Its master point comes to lie on the nearest cell. False when there is none near.</summary>
    public bool SetPosition(Vector3 position, GridArea grid)
    {
        Owner.Position = position;
        if (Footprint.MasterCell is not { } master || grid.NearestTo(master.trans) is not { } cell)
            return false;

        Owner.Position = new Vector3(DestinationOn(cell), 0);
        return true;
    }

    public void TryPlaceCurrentPosition()
    {
        foreach (GridArea grid in GetCastGrids())
            TryRepair(grid);
    }

    /// <summary>The same for tools, which also want to hear of it.</summary>
    public void EditorTryPlace()
    {
        foreach (GridArea grid in GetCastGrids())
        {
            if (!TryRepair(grid))
                continue;
            OnFullyPlaced?.Invoke(this);
            OnPlaced?.Invoke(this);
            OnSPlaced?.Invoke(this);
        }
    }

    private bool TryPlaceAtOnce(GridArea grid, Vector3 position, bool isNew)
    {
        _move.KillIfValid();
        if (!SetPosition(position, grid))
            return false;

        if (!TryFit(grid) || !IsGridTypeCorrect(grid))
        {
            grid.ClearFor(Footprint);
            return false;
        }

        WriteSurface(grid);
        Record.position = Owner.Place;
        if (isNew && _productGO!.ProductSO is { } productSO)
        {
            (Record.index, Record.indexIdSO) = (productSO.IndexIdSO, productSO.IndexIdSO);
            Record.productState = ProductParamState.Placed;
        }

        OnFullyPlaced?.Invoke(this);
        OnPlaced?.Invoke(this);
        _grid = grid;
        grid.SetOnGrid(Footprint);
        grid.ResetAllCellsColor();
        OnSPlaced?.Invoke(this);
        return true;
    }

    private bool TryRepair(GridArea grid)
    {
        if (!TryFit(grid) || !IsGridTypeCorrect(grid))
        {
            grid.ClearFor(Footprint);
            return false;
        }

        Owner.Place = DestinationOn(targetCell!);
        WriteSurface(grid);
        Record.position = Owner.Place;
        _grid = grid;
        grid.SetOnGrid(Footprint);
        _productGO!.MouseDrag?.StoreAgainDefaultPosition();
        return true;
    }
}
