namespace Leaflock.Game;

// The place on which it stands.
public sealed partial class HelperProductGO
{
    private ProductGrid Footprint => _productGO.ProductGridPlacer!.ProductGrid!;

    /// <param name="accepted">Kinds of surfaces; any will do when it is missing.</param>
    public GridArea? FindSurface(IReadOnlyList<RoomGridType>? accepted = null) =>
        Footprint.TryGetCastGridAreas().Find(grid => accepted is null || accepted.Contains(grid.RoomGridType));

    /// <summary>It stands there again, pale and over its green cells.</summary>
    public void ShowOn(GridArea surface)
    {
        Owner.Active = true;
        ShowGrid(surface.GetCells(Footprint));
    }

    /// <summary>Whatever stands in the way goes into the inventory.</summary>
    public void ClearSpot(GridArea surface)
    {
        foreach (Cell cell in surface.GetCells(Footprint))
            if (cell.OccupantLike(Footprint.Owner) is { } occupant)
                RoomDecorController.Instance.Alive()?.DeleteProductWithGridTransform(occupant);
    }

    /// <summary>Draws a piece to itself that no finger has brought.</summary>
    public void Fetch(ProductGO product, float seconds)
    {
        InitProductGO(product);
        product.ProductGridPlacer!.Glide(Owner.Place, Complete, seconds);
    }
}
