using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Takes pointer and buttons along while the chosen piece is on its way.</summary>
public sealed class ProductSelectionDrag(ICoroutineRunner coroutineRunner, SceneObject rootToMove)
{
    private readonly ICoroutineRunner _coroutineRunner = coroutineRunner;
    private readonly SceneObject _rootToMove = rootToMove;
    private ProductGO? _product;
    private Routine? _dragCoroutine;
    private Vector3 _startDragPosition;

    /// <summary>A finger has taken it up, or it has come to rest again.</summary>
    public event Action<bool>? OnCarried;

    public bool IsDraggingNow { get; set; }

    public void HandleDrag(ProductGO product)
    {
        Disable();
        (_product, _startDragPosition) = (product, product.Owner.Position);
        if (product.MouseDrag is { } drag)
            drag.OnDragStart += HandleStartOfDrag;
        if (product.ProductGridPlacer is { } placer)
            placer.OnFullyPlaced += HandleThatProductWasFullyPlaced;
    }

    public void Disable()
    {
        TryToStopDragCoroutine();
        if (_product?.MouseDrag is { } drag)
            drag.OnDragStart -= HandleStartOfDrag;
        if (_product?.ProductGridPlacer is { } placer)
            placer.OnFullyPlaced -= HandleThatProductWasFullyPlaced;
        (_product, IsDraggingNow) = (null, false);
    }

    public void TryToStopDragCoroutine()
    {
        _coroutineRunner.Stop(_dragCoroutine);
        _dragCoroutine = null;
    }

    public void HandleStartOfDrag(MouseDrag drag)
    {
        Follow();
        OnCarried?.Invoke(true);
    }

    public void HandleThatProductWasFullyPlaced(ProductGridPlacer placer)
    {
        Step();
        TryToStopDragCoroutine();
        Rest();
    }

    /// <summary>Until it has come to rest, wherever that is.</summary>
    internal void Follow()
    {
        if (_product.Alive() is not { } product)
            return;

        TryToStopDragCoroutine();
        IsDraggingNow = true;
        _startDragPosition = product.Owner.Position;
        _dragCoroutine = _coroutineRunner.Run(IeFollow());
    }

    private IEnumerator IeFollow()
    {
        yield return null; // one that was turned has yet to begin to glide
        while (IsDraggingNow && _product.IsAlive())
        {
            yield return null;
            if (!_product.IsAlive())
                break;

            // One that glides home isn't placed anew: nobody else says that it has arrived.
            if (!Step() && _product.MouseDrag is not { IsDraggingNow: true })
                break;
        }

        Rest();
    }

    private void Rest()
    {
        if (!IsDraggingNow)
            return;

        IsDraggingNow = false;
        OnCarried?.Invoke(false);
    }

    private bool Step()
    {
        if (_product.Alive() is not { } product || product.Owner.Position == _startDragPosition)
            return false;

        _rootToMove.Position += product.Owner.Position - _startDragPosition;
        _startDragPosition = product.Owner.Position;
        return true;
    }
}
