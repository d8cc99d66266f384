using System.Numerics;

namespace Leaflock.Game;

// White and red cells show where a carried piece may stand.
public sealed partial class GridArea
{
    public void ResetAllCellsColor()
    {
        foreach (Cell cell in _cells)
            cell.ResetColor();
    }

    /// <summary>Takes the free cells below a piece, and shows them when asked.</summary>
    public void RefreshPositionSetOnGrid(ProductGO product, bool useColor)
    {
        if (product.ProductGridPlacer?.ProductGrid is not { } footprint)
            return;

        ClearFor(footprint);
        bool isWelcome = IsGridTypeCorrect(product, this);
        foreach (SceneObject point in footprint._points)
        {
            if (NearestTo(point) is not { } cell)
                continue;

            bool isFree = isWelcome && !cell.CheckIsBusy(footprint.Owner);
            if (isFree)
                cell.MarkBusy(footprint.Owner);
            if (!useColor)
                continue;
            if (isFree)
                cell.MarkWhite();
            else
                cell.MarkRed();
        }
    }

    /// <summary>Markers of its own for whoever asks, who colours and hides them.</summary>
    public List<CellGO> CreateCellDuplicates(ProductGrid footprint)
    {
        List<CellGO> markers = [];
        foreach (Cell cell in GetCells(footprint))
        {
            if (TakeMarker(cell.pos) is not { } marker)
                continue;
            marker.DisableCollider();
            markers.Add(marker);
        }

        return markers;
    }

    internal CellGO? TakeMarker(Vector2 place)
    {
        if (_pool?.GetPooledObject() is not { } marker)
            return null;

        if (marker.Parent != Owner)
            marker.SetParent(Owner);
        marker.Position = new Vector3(place, 0);
        marker.WorldAngle = Owner.WorldAngle;
        marker.Active = true;
        return marker.Get<CellGO>();
    }

    private void HandleDrag(MouseDrag drag)
    {
        // Markers that are wanted again stay: switching them off and on in each step would cost more than all the rest.
        foreach (Cell cell in _cells)
            cell.ForgetMark();
        if (drag.Owner.Get<ProductGO>() is { ProductGridPlacer.ProductGrid: { } footprint } product)
        {
            if (IsReachedBy(footprint) && FitsElsewhere(product))
                ClearFor(footprint);
            else
                RefreshPositionSetOnGrid(product, useColor: true);
        }

        foreach (Cell cell in _cells)
            if (!cell.IsMarked && cell._cellGO is not null)
                cell.ResetColor();
    }

    private bool IsReachedBy(ProductGrid footprint)
    {
        foreach (SceneObject point in footprint._points)
            if (NearestTo(point) is not null)
                return true;
        return false;
    }

    /// <summary>Along a low wall its points also reach cells beyond, and those would say that it doesn't fit.</summary>
    private bool FitsElsewhere(ProductGO product)
    {
        foreach (GridArea other in product.ProductGridPlacer!.FindGrids())
            if (other != this && other.IsGridTypeCorrect(product, other) && other.HasRoomBelow(product.ProductGridPlacer.ProductGrid!))
                return true;
        return false;
    }

    /// <summary>Takes nothing.</summary>
    private bool HasRoomBelow(ProductGrid footprint)
    {
        foreach (SceneObject point in footprint._points)
            if (NearestTo(point) is not { } cell || cell.CheckIsBusy(footprint.Owner))
                return false;
        return true;
    }

    private void HandleRelease(MouseDrag drag, Collider[] hits)
    {
        ResetAllCellsColor();

        // It holds cells wherever the finger was last; where it stays it takes them anew.
        if (drag is { IsDraggingNow: true } && drag.Owner.Get<ProductGO>()?.ProductGridPlacer?.ProductGrid is { } footprint)
            ClearFor(footprint);
    }
}
