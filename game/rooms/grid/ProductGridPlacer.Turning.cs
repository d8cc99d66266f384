using System.Numerics;

namespace Leaflock.Game;

// A piece that was turned round covers other cells.
public sealed partial class ProductGridPlacer
{
    /// <summary>In widths of a cell. At a wall a long piece has to come a little way into the room.</summary>
    private const float MostShift = 1.3f;

    /// <summary>A finger that is this far off, on the wall behind a free place say, still means that place.</summary>
    private const float FingerError = 1.5f;

    private Vector2 _turnedFrom;
    private Vector2? _turnedTo;

    internal void Mirror()
    {
        foreach (ProductGrid footprint in _productGrids)
            footprint.Mirror();
    }

    /// <summary>As near as it fits. False when there is no room; it then has its old cells still.</summary>
    internal bool TryPlaceNearby()
    {
        // Turned twice it stands where it stood, however often it had to give way.
        Vector2 from = Record.position, wanted = from == _turnedTo ? _turnedFrom : from;
        if (FindRoom(_grid!, wanted, MostShift * _grid!._cellSize, []) is not { } cell)
            return false;

        // It takes the cells below it: those of its new place, though it still has to glide there.
        Vector2 here = Owner.Place;
        Owner.Place = DestinationOn(cell);
        Place(_grid!, cell);
        Owner.Place = here;
        (_turnedFrom, _turnedTo) = (from, Record.position);
        return true;
    }

    /// <summary>Anywhere on a surface, the nearer the better. It glides there from where it is.</summary>
    /// <param name="keptFree">Places on which nothing may stand, or nobody gets through a door.</param>
    internal bool TryPlaceNear(GridArea grid, Vector2 wanted, IReadOnlyList<Vector2> keptFree) =>
        FindRoom(grid, wanted, float.MaxValue, keptFree) is { } cell && TryPlaceOn(grid, cell);

    /// <summary>Just beside where it was let go.</summary>
    internal bool TryPlaceBeside()
    {
        Vector2 master = Footprint.MasterCell!.trans.Place;
        (GridArea? grid, Cell? cell) = (GridAreas.Instance.Alive()?._grids ?? []).Where(IsGridTypeCorrect)
            .Select(grid => (Grid: grid, Cell: FindRoom(grid, Owner.Place, FingerError, [])))
            .Where(static spot => spot.Cell is not null)
            .OrderBy(spot => Vector2.Distance(spot.Cell!.pos, master)).FirstOrDefault();
        return cell is not null && TryPlaceOn(grid!, cell);
    }

    private bool TryPlaceOn(GridArea grid, Cell cell)
    {
        Vector2 here = Owner.Place;
        Owner.Place = DestinationOn(cell);
        bool isPlaced = TryFit(grid) && TryPlace(grid);
        Owner.Place = here;
        return isPlaced;
    }

    private Cell? FindRoom(GridArea grid, Vector2 wanted, float reach, IReadOnlyList<Vector2> keptFree)
    {
        Vector2 master = wanted + Footprint.MasterCell!.trans.Place - Owner.Place;
        return grid.Cells
            .Select(cell => (Cell: cell, Distance: Vector2.Distance(cell.pos, master)))
            .Where(near => near.Distance <= reach)
            .OrderBy(static near => near.Distance)
            .Select(static near => near.Cell)
            .FirstOrDefault(cell => grid.CanBePlaced(Footprint, cell, out _) && !Covers(cell, keptFree));
    }

    /// <summary>Whether it would, with its master point on a cell.</summary>
    internal bool Covers(Cell target, IReadOnlyList<Vector2> places)
    {
        Vector2 way = target.pos - Footprint.MasterCell!.trans.Place;
        return !Footprint._isCarpet && Footprint._points.Exists(point => places.Any(place => Vector2.Distance(point.Place + way, place) <= Footprint._cellSize * 0.5f));
    }
}
