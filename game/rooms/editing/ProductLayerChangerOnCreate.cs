namespace Leaflock.Game;

/// <summary>A piece that has just been pulled out of a panel is drawn over the whole room until it is let go.</summary>
public sealed class ProductLayerChangerOnCreate : Component
{
    internal string _targetLayerName = "UI";
    private ProductGO? _productGO;
    private string? _defsortingLayerName;
    private MouseDrag? _mouseDrag;

    protected override void OnInitialized()
    {
        (_productGO, _mouseDrag) = (Owner.Get<ProductGO>(), Owner.Get<MouseDrag>());
        if (_productGO?.SortingGroup is { } group)
            (_defsortingLayerName, group.SortingLayer) = (group.SortingLayer, _targetLayerName);
    }

    protected override void OnEnabled()
    {
        if (_mouseDrag is not null)
            _mouseDrag.OnDragEnd += HandleDragEnd;
    }

    protected override void OnDisabled()
    {
        if (_mouseDrag is not null)
            _mouseDrag.OnDragEnd -= HandleDragEnd;
    }

    protected override void OnDestroyed() => PutBack();

    private void HandleDragEnd(MouseDrag drag, Collider[] hits)
    {
        PutBack();
        Destroy();
    }

    /// <summary>Once: somebody else may have given it another layer since.</summary>
    private void PutBack()
    {
        if (_defsortingLayerName is not null && _productGO?.SortingGroup is { } group)
            group.SortingLayer = _defsortingLayerName;
        _defsortingLayerName = null;
    }
}
