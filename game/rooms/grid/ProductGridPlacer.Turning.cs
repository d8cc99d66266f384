using System.Numerics;

namespace Leaflock.Game;

// A piece that was turned round covers other cells.
public sealed partial class ProductGridPlacer
{
    /// <summary>In widths of a cell. At a wall a long piece has to come a little way into the room.</summary>
    private const float MostShift = 1.3f;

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
        if (FindRoom(_grid!, wanted) is not { } cell)
            return false;

        // It takes the cells below it: those of its new place, though it still has to glide there.
        Vector2 here = Owner.Place;
        Owner.Place = DestinationOn(cell);
        Place(_grid!, cell);
        Owner.Place = here;
        (_turnedFrom, _turnedTo) = (from, Record.position);
        return true;
    }

    private Cell? FindRoom(GridArea grid, Vector2 wanted)
    {
        Vector2 master = wanted + Footprint.MasterCell!.trans.Place - Owner.Place;
        return grid.Cells
            .Select(cell => (Cell: cell, Distance: Vector2.Distance(cell.pos, master)))
            .Where(near => near.Distance <= MostShift * grid._cellSize)
            .OrderBy(static near => near.Distance)
            .Select(static near => near.Cell)
            .FirstOrDefault(cell => grid.CanBePlaced(Footprint, cell, out _));
    }
}
