namespace Leaflock.Game;

/// <summary>What a wish has to do with the furniture that it belongs to.</summary>
public abstract class WishAbortOnProduct : Component
{
    internal WishBase _wishBase = null!;
    private IProductGOHolder? _productGOHolder;

    /// <summary>None when nothing tells to which piece the wish belongs.</summary>
    protected ProductGO? Product => _productGOHolder?.ProductGO;

    protected override void OnConfigure() => _wishBase ??= Owner.Get<WishBase>()!;

    protected override void OnInitialized()
    {
        _productGOHolder = Owner.Get<IProductGOHolder>();
        if (_productGOHolder is null)
            Log.Error($"{Owner.Name} has no IProductGOHolder", this);
    }

    /// <summary>Its own person counts as the one who ends it.</summary>
    protected void AbortWish()
    {
        if (_wishBase.IsAlive() && _wishBase is { IsInUseNow: true, Enabled: true } && _wishBase.Owner.IsActive)
            _wishBase.SetAbortWish(_wishBase.LocationPerson);
    }
}

/// <summary>Whoever uses a piece of furniture gets up before it is carried off.</summary>
public sealed class WishAbortOnMouseDrag : WishAbortOnProduct
{
    private MouseDrag? _drag;

    protected override void OnFirstFrame()
    {
        _drag = Product?.MouseDrag;
        if (_drag is not null)
            _drag.OnDragStart += HandleDragStart;
    }

    protected override void OnDestroyed()
    {
        if (_drag is not null)
            _drag.OnDragStart -= HandleDragStart;
    }

    private void HandleDragStart(MouseDrag drag) => AbortWish();
}

/// <summary>A piece of furniture is either used or edited.</summary>
public sealed class WishAbortOnProductStartEdit : WishAbortOnProduct
{
    private ProductEditor? _editor;

    protected override void OnFirstFrame()
    {
        _wishBase.OnStarted += StopEdit;
        _editor = Product?.ProductEditor;
        if (_editor is not null)
            _editor.OnClickAsButtonSelected += HandleSelected;
    }

    protected override void OnDestroyed()
    {
        _wishBase.OnStarted -= StopEdit;
        if (_editor is not null)
            _editor.OnClickAsButtonSelected -= HandleSelected;
    }

    private void StopEdit(WishBase wish) => _editor.Alive()?.StopEdit();

    private void HandleSelected(ProductEditor editor) => AbortWish();
}
