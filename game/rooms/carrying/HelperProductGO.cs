/*
 * Waits for a real piece of furniture and draws it to the ghost's own place when it is let go.
 * InitProductGO subscribes to the piece's events; HandleDragEnd starts the glide, and Complete
 * then places the piece, disables the ghost and raises OnCompleted, or sends the piece back.
 * ShowGrid has to supply _cells before that, since Complete gives up without a first cell that has
 * a Grid.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>
/// The ghost of a piece of furniture, over its green cells: here it belongs. Wherever the real piece is let go, it flies
/// onto its ghost.
/// </summary>
public sealed partial class HelperProductGO : Component
{
    private const float FadeTime = 1;
    private const float PullTime = 0.5f;
    private const float Wave = 0.05f;

    internal ProductGO _productGO = null!;
    internal Sprite? _mainImg;
    internal List<Cell> _cells = [];
    internal ProductGO? _productGOmaster;
    internal List<CellGO> _createCellDuplicates = [];

    public event Action<HelperProductGO, ProductGO>? OnCompleted;

    public ProductGO ProductGO => _productGO;

    protected override void OnInitialized()
    {
        _mainImg?.SetColorA(0);

        // Nobody has a wish for a piece that isn't there.
        Owner.Get<ProductMissionsHolder>()?.Destroy();
    }

    protected override void OnDisabled() => StopWaiting();

    /// <summary>The real piece for which it waits.</summary>
    public void InitProductGO(ProductGO product)
    {
        StopWaiting();
        _productGOmaster = product;
        if (product.ProductGridPlacer is { } placer)
            placer.OnPlaced += HandlePlaced;
        if (product.MouseDrag is { } drag)
            drag.OnDragEnd += HandleDragEnd;
        SetAwaited(product, true);
        Trash.Instance.Alive()?.GoAside();
    }

    /// <summary>The cells on which it stands, all of one surface.</summary>
    public void ShowGrid(List<Cell> cells)
    {
        _cells = cells;
        if (cells is not [{ Grid: { } grid }, ..])
        {
            Log.Error($"{Owner.Name} has no cells to show", this);
            return;
        }

        // The old markers are reset first, because the next line replaces the list through which
        // they are reached.
        HideGrid();
        _createCellDuplicates = grid.CreateCellDuplicates(_productGO.ProductGridPlacer!.ProductGrid!);
        foreach (CellGO marker in _createCellDuplicates)
            marker.MarkGreen(grid.Owner.WorldAngle);
        Run(IePulse());
    }

    public void ShowA(float alpha)
    {
        if (_mainImg is null)
            return;

        _mainImg.Enabled = true;
        _mainImg.FadeTo(alpha, FadeTime);
    }

    public void DisableHelper()
    {
        StopWaiting();
        HideGrid();
        Owner.Active = false;
    }

    /// <summary>
    /// ProductDropWishLaucher reads this flag: an awaited toy isn't given to the person it was
    /// dropped on.
    /// </summary>
    private static void SetAwaited(ProductGO product, bool isAwaited)
    {
        if (product.ProductGridPlacerMouseDrag is { } drag)
            drag.IsAwaited = isAwaited;
    }

    /// <summary>
    /// Fades the ghost once the piece fills its cells. Placed elsewhere, the piece is still
    /// listened to; the drag-end handler stays attached in both cases.
    /// </summary>
    private void HandlePlaced(ProductGridPlacer placer)
    {
        if (_cells is not [{ Grid: { } grid }, ..] || !grid.IsAllCellsBusyBy(_cells, placer.ProductGrid!))
            return;

        ShowA(0);
        placer.OnPlaced -= HandlePlaced;
    }

    private void HandleDragEnd(MouseDrag drag, Collider[] hits) =>
        _productGOmaster!.ProductGridPlacer!.Glide(Owner.Place, Complete, PullTime);

    private void Complete()
    {
        // The glide takes time, and the piece may be gone by its end; then nothing is placed and
        // OnCompleted stays silent.
        if (_productGOmaster.Alive() is not { ProductGridPlacer: { } placer } product || _cells is not [{ Grid: { } grid }, ..])
            return;

        // Tried here and now: what the finger found out last was about another place.
        placer.TryFit(grid);
        if (!placer.TryPlace(grid))
        {
            product.ProductGridPlacerMouseDrag?.ReturnBackObject(product.MouseDrag!);
            return;
        }

        // This sets _productGOmaster to null, so the event is given the local product.
        DisableHelper();
        OnCompleted?.Invoke(this, product);
    }

    private void StopWaiting()
    {
        // With nothing awaited there is nothing to undo, so DisableHelper and OnDisabled may both
        // come here.
        if (_productGOmaster is not { } product)
            return;

        if (product.ProductGridPlacer is { } placer)
            placer.OnPlaced -= HandlePlaced;
        if (product.MouseDrag is { } drag)
            drag.OnDragEnd -= HandleDragEnd;
        SetAwaited(product, false);
        _productGOmaster = null;
    }

    private void HideGrid()
    {
        foreach (CellGO marker in _createCellDuplicates)
        {
            if (!marker.IsAlive())
                continue;
            marker.StopAnimScale();
            marker.ResetColor();
        }

        _createCellDuplicates.Clear();
    }

    private IEnumerator IePulse()
    {
        // Walks a copy, since HideGrid may clear the list during a wait, and a list changed while
        // it is enumerated throws. Waiting 0.05 seconds after each marker, the fourth starts about
        // 0.15 seconds after the first.
        foreach (CellGO marker in _createCellDuplicates.ToArray())
        {
            marker.PlayAnimScale();
            yield return Wait.Seconds(Wave);
        }
    }
}
