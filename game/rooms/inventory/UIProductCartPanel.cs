namespace Leaflock.Game;

/// <summary>The cart of the shop. Whatever lies in it when the player leaves is the player's.</summary>
public sealed class UIProductCartPanel : UIProductCollectionPanel
{
    protected override void OnDisabled()
    {
        _blockSortProducts = true;
        base.OnDisabled();
        _blockSortProducts = false;
        AddToCollectionAll();
    }

    public void AddToCollectionAll()
    {
        foreach (ProductUIGO icon in _productUIGOs.ToArray())
        {
            ProductCollection.Add(icon.ProductSO!.ParseProductSE());
            icon.Owner.Get<UIProductCartShelfHolder>()?.Settle();
            RemoveProductUIGO(icon);
        }
    }

    public bool IsEnoughMoneyToPurchaseAll(ProductSO productSO) => IsEnoughMoneyToPurchaseAll(productSO.Price);

    public bool IsEnoughMoneyToPurchaseAll(int price) => CoinsDataStore.LoadCoins() >= price;
}
