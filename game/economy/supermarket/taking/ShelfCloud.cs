namespace Leaflock.Game;

/// <summary>The piece in the thought cloud of its shelf. It also knows the price.</summary>
public sealed class ShelfCloud : CloudWishItem, IUsableParamsHandler
{
    internal Collider? _collider2D;
    private Usable? _usable;
    private ProductSO _productSO = null!;
    private bool _interactive;

    public event Action<ShelfCloud>? OnShelfCloudSelected;

    public ProductSO ProductSO => _productSO;

    public void Init(ProductSO productSO)
    {
        _usable = Owner.Get<Usable>();
        _productSO = productSO;
        _usable?.Refresh();
        _interactive = true;

        // The finger reaches it through the piece on the platform.
        if ((_collider2D ??= Owner.Get<Collider>()) is { } area)
            area.Enabled = false;
    }

    public IUsableItem GetParams() => _productSO;

    public override void OnMouseUpAsButton()
    {
        if (!_interactive)
            return;

        base.OnMouseUpAsButton();
        OnSuccessCallback();
    }

    public void OnSuccessCallback()
    {
        OnShelfCloudSelected?.Invoke(this);
        _interactive = false;
    }

    public void ResetInteractive(bool interactive) => _interactive = interactive;
}
