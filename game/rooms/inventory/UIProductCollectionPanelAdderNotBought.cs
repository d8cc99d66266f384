namespace Leaflock.Game;

/// <summary>Shows in the inventory what the shop has besides: a few things of each set that the player doesn't own yet.</summary>
public sealed class UIProductCollectionPanelAdderNotBought : Component
{
    internal int _countToAdd = 2;
    internal List<RoomSetSO> _roomSetSOs = [];
    internal UIProductCollectionPanel _uIProductCollectionPanel = null!;

    protected override void OnConfigure() => _uIProductCollectionPanel ??= Owner.Get<UIProductCollectionPanel>()!;

    public void Init()
    {
        foreach (RoomSetSO set in _roomSetSOs)
            foreach (ProductSO product in set.GetNotBoughtProducts().Take(_countToAdd))
                Add(product);
        _uIProductCollectionPanel.SortProducts();
    }

    private void Add(ProductSO product)
    {
        if (product.CreateProductUIGOInstance() is not { } icon)
            return;

        icon.Init(product);
        icon.Owner.LocalScale = default;
        icon.LeadToShop();
        _uIProductCollectionPanel.AddItem(icon);
        icon.AnimateAppear();
    }
}
