namespace Leaflock.Game;

/// <summary>Fills the inventory with one of each thing. They are only lent: the player keeps those alone that are put up while the toggle is on.</summary>
public sealed class DebugUIProductCollectionPanel : Component
{
    internal UIProductCollectionPanel _uIProductCollectionPanel = null!;
    internal ProductValidator _productValidator = null!;
    internal Toggle _toggle = null!;

    protected override void OnFirstFrame() => Add();

    public void Add()
    {
        ProductUIGO? first = null;
        foreach (ProductSO product in _productValidator.ProductSOs)
        {
            ProductParamSE record = product.ParseProductSE();
            _uIProductCollectionPanel.Add(record);
            if (_uIProductCollectionPanel.GetItem(record) is not { } icon)
                continue;

            icon.OnCreated += ProductUIGO_OnCreated;
            first ??= icon;
        }

        // A chosen room goes on showing only its own.
        _uIProductCollectionPanel.SortProducts();
        if (first is not null)
            _uIProductCollectionPanel.ScrollTo(first);
        Log.Write("<color=green>ADDED</color>");
    }

    private void ProductUIGO_OnCreated(ProductUIGO icon, ProductSO product, ProductParamSE record, ProductGO piece)
    {
        // One that came back out of the bin may be the player's already.
        if (!_toggle.IsOn || record.index != -1)
            return;

        ProductCollection.Add(record);
        Log.Write("<color=black>ProductUIGO_OnCreated</color>");
    }
}
