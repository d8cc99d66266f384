using System.Collections;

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

    /// <summary>What flies in is to be seen, however full the cart is.</summary>
    internal void LookAt(ProductUIGO icon) => Run(IeLookAt(icon));

    public bool IsEnoughMoneyToPurchaseAll(ProductSO productSO) => IsEnoughMoneyToPurchaseAll(productSO.Price);

    public bool IsEnoughMoneyToPurchaseAll(int price) => CoinsDataStore.LoadCoins() >= price;

    private IEnumerator IeLookAt(ProductUIGO icon)
    {
        // It has its place in the list only then.
        yield return null;
        if (icon.IsAlive())
            ScrollTo(icon);
    }
}
