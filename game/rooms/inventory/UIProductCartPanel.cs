namespace Leaflock.Game;

/// <summary>The cart of the shop. Whatever lies in it when the player leaves is the player's.</summary>
public sealed class UIProductCartPanel : UIProductCollectionPanel
{
    private const int NotStored = -1;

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
            Own(icon);
            RemoveProductUIGO(icon);
        }
    }

    /// <summary>What was paid is the player's already, though it could still be given back.</summary>
    internal void Own(ProductUIGO icon)
    {
        if (icon.ProductParamSE.index == NotStored)
            ProductCollection.Add(icon.InitSE(icon.ProductSO!.ParseProductSE()).ProductParamSE);
    }

    public bool IsEnoughMoneyToPurchaseAll(ProductSO productSO) => IsEnoughMoneyToPurchaseAll(productSO.Price);

    public bool IsEnoughMoneyToPurchaseAll(int price) => CoinsDataStore.LoadCoins() >= price;
}
