namespace Leaflock.Game;

/// <summary>A little thing that lies about. It is the player's own from the moment it is first moved.</summary>
public sealed class ProductGOSmall : Component
{
    internal MouseDrag? _mouseDrag;
    internal ProductGO _productGO = null!;

    protected override void OnConfigure()
    {
        _mouseDrag ??= Owner.Get<MouseDrag>();
        _productGO ??= Owner.Get<ProductGO>()!;
    }

    protected override void OnEnabled()
    {
        if (_mouseDrag is not null)
            _mouseDrag.OnDragEnd += HandleDragEnd;
    }

    protected override void OnFirstFrame()
    {
        // Moved in an earlier game, it has been put up where it was left.
        if (IsNobodys && ProductCollection.GetParams().savableParams.Exists(record => record.staticNameGo == Owner.Name))
            Owner.Destroy();
    }

    protected override void OnDisabled()
    {
        if (_mouseDrag is not null)
            _mouseDrag.OnDragEnd -= HandleDragEnd;
    }

    private bool IsNobodys => _productGO.ProductParamSE.productState == ProductParamState.NotCreated;

    private void HandleDragEnd(MouseDrag drag, Collider[] hits)
    {
        if (!IsNobodys || _productGO.ProductSO is not { } productSO)
            return;

        ProductParamSE record = productSO.ParseProductSE();
        record.staticNameGo = Owner.Name;
        _productGO.SetSE(record);
        record.position = Owner.Place;
        record.AddToCollection();
        RoomDecorController.Instance.Alive()?.AddProductOnScene(record, _productGO);
    }
}
