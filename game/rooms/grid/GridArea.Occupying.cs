namespace Leaflock.Game;

// What stands where. A footprint takes cells with each of its points; whoever asks anew clears it first.
public sealed partial class GridArea
{
    /// <summary>Whether a footprint fits where it is now. What it takes while it is tried out, it keeps.</summary>
    /// <param name="target">The cell under its master point.</param>
    public bool CanBePlaced(ProductGrid footprint, out Cell? target)
    {
        target = footprint.MasterCell is { } master ? NearestTo(master.trans) : null;
        if (target is null)
            return false;

        SceneObject occupant = footprint.Owner;
        foreach (SceneObject point in footprint._points)
        {
            if (NearestTo(point) is not { } cell || cell.CheckIsBusy(occupant))
                return false;

            cell.MarkBusy(occupant);
            if (cell.CheckIsBusySmallCell(point))
                return false;
            cell.MarkBusySmallCell(point);
        }

        return true;
    }

    /// <summary>Whether it would fit with its master point on a cell. Takes nothing.</summary>
    /// <param name="target">Always none.</param>
    public bool CanBePlaced(ProductGrid footprint, Cell cellToCheck, out Cell? target)
    {
        target = null;
        return TryFit(footprint, cellToCheck, null);
    }

    public bool CanBePlacedSomewhere(ProductGrid footprint) => _cells.Exists(cell => TryFit(footprint, cell, null));

    /// <summary>Despite its name: the first place that is free.</summary>
    public bool GetRandomCells(ProductGrid footprint, out CellsParams cellsParams)
    {
        cellsParams = new CellsParams();
        foreach (Cell cell in _cells)
        {
            cellsParams.allCells.Clear();
            if (!TryFit(footprint, cell, cellsParams.allCells))
                continue;

            cellsParams.mainCell = cell;
            return true;
        }

        cellsParams.allCells.Clear();
        return false;
    }

    /// <summary>Takes the cells below it. One that hangs over the edge keeps what it got, and nobody is told.</summary>
    public void SetOnGrid(ProductGrid footprint)
    {
        ClearFor(footprint);
        foreach (SceneObject point in footprint._points)
        {
            if (NearestTo(point) is not { } cell)
                return;
            cell.MarkBusy(footprint.Owner);
            cell.MarkBusySmallCell(point);
        }

        OnSetOnGrid?.Invoke(footprint);
    }

    public void ClearFor(ProductGrid footprint) => ClearFor(footprint.Owner);

    public void ClearFor(SceneObject footprint)
    {
        foreach (Cell cell in _cells)
            cell.TryClearFor(footprint);
    }

    /// <summary>The cells below its points. One is listed twice when two points lie on it.</summary>
    public List<Cell> GetCells(ProductGrid footprint) => [.. footprint._points.Select(NearestTo).OfType<Cell>()];

    public bool IsAllCellsBusyBy(List<Cell> cells, ProductGrid footprint) => cells.TrueForAll(cell => cell.OccupantLike(footprint.Owner) == footprint.Owner);

    public bool IsAnyCellInRangeOfArray(List<Cell> cells, ProductGrid footprint) =>
        footprint._pointParams.Exists(point => NearestTo(point.trans) is { } cell && cells.Contains(cell));

    /// <summary>For whoever looks for a fault.</summary>
    public void TryPlaceInRange(ProductGrid footprint)
    {
        if (footprint.MasterCell is not { } master || NearestTo(master.trans) is not { } main)
            return;

        Log.Write($"MAIN={main.Row}", this);
        foreach (PointParams point in footprint._pointParams)
        {
            (int row, int column) = (main.Row + point.row - master.row, main.Col + point.col - master.col);
            Log.Write(Find(row, column) is { } cell ? $"{row}, {column}: {cell.BusyFor.Alive()?.Parent?.Name}" : $"NO CELL {row}, {column}", this);
        }
    }

    public void DebugLogBusyElementCells()
    {
        for (int i = 0; i < _cells.Count; i++)
            if (_cells[i].BusyFor.IsAlive())
                Log.Write($"{i} {_roomType}", this);
    }

    private bool TryFit(ProductGrid footprint, Cell at, List<Cell>? into)
    {
        if (footprint.MasterCell is not { } master)
            return false;

        foreach (PointParams point in footprint._pointParams)
        {
            if (Find(at.Row + point.row - master.row, at.Col + point.col - master.col) is not { } cell || cell.CheckIsBusy(footprint.Owner))
                return false;
            into?.Add(cell);
        }

        return true;
    }

    private Cell? Find(int row, int column)
    {
        foreach (Cell cell in _cells)
            if (cell.rowNum == row && cell.colNum == column)
                return cell;
        return null;
    }

    /// <summary>A place for a footprint.</summary>
    public sealed class CellsParams
    {
        public Cell? mainCell;
        public List<Cell> allCells = [];
    }
}
