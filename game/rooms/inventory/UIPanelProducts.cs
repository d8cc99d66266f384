/*
 * Builds an icon for each wanted product and keeps them in _productUIGOs, where GetUIGO looks them
 * up by product. A purchase plays the farewell and then only deactivates the icon, which stays in
 * the list. WantAgain therefore throws the old icon away before it adds a fresh one.
 */
namespace Leaflock.Game;

/// <summary>The shopping list in the shop: an icon for each piece of furniture that the family wishes for.</summary>
public sealed class UIPanelProducts : UIPanelBase
{
    internal List<ProductSO> _wantedProductSOs = [];
    internal SceneObject _parent = null!;
    internal List<ProductUIGO> _productUIGOs = [];

    public static UIPanelProducts? Instance { get; private set; }

    public IReadOnlyList<ProductUIGO> ProductUIGOs => _productUIGOs;

    protected override void OnInitialized()
    {
        Instance = this;
        base.OnInitialized();
    }

    /// <summary>
    /// Icons are added to those already there, and the list returned is the live one, not a copy.
    /// </summary>
    public IReadOnlyList<ProductUIGO> Init(List<ProductSO> productSOs)
    {
        _wantedProductSOs = productSOs;
        foreach (ProductSO product in productSOs)
            Add(product);
        return _productUIGOs;
    }

    /// <summary>It was bought, and put back on its shelf.</summary>
    public void WantAgain(ProductSO productSO)
    {
        if (GetUIGO(productSO) is { } bought)
        {
            // Taken out before it is destroyed, so that later lookups don't find a dead icon.
            _productUIGOs.Remove(bought);
            bought.Owner.Destroy();
        }

        Add(productSO);
    }

    public void OnProductPurchased(ProductSO productSO)
    {
        foreach (ProductUIGO icon in _productUIGOs)
            if (icon.ProductSO == productSO)
                icon.SetStatus(ProductUIGOStatus.completed, animated: true, () => icon.Owner.Active = false);
    }

    public void TryMarkOk(ProductSO productSO) => GetUIGO(productSO)?.MarkCompleted();

    public ProductUIGO? GetUIGO(ProductSO productSO) => _productUIGOs.Find(icon => icon.ProductSO == productSO);

    private void Add(ProductSO product)
    {
        // A product without an icon to spawn is left out, so there can be fewer icons than wanted
        // products.
        if (product.ProductUIGO?.Spawn(_parent) is not { } icon)
            return;

        icon.Init(product);
        icon.MarkMission();
        icon.InitDisableCreate();
        icon.DisableUsableButLeaveVisual();
        _productUIGOs.Add(icon);
    }
}
