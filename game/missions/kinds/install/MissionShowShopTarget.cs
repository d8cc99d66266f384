/*
 * Stands for a product the player doesn't have yet, and can hand it over without payment. Starting
 * and ending do nothing of their own; the work lies in ForceExecute, which completes the shopping
 * mission, records the product and tells the panels. Ownership in ProductCollection decides
 * whether it may start.
 */
namespace Leaflock.Game;

/// <summary>A pale piece of furniture in a room asks to be bought. It only marks the place while its shopping mission runs.</summary>
public sealed class MissionShowShopTarget : MissionBase
{
    /// <summary>Below the mission.</summary>
    internal ProductGO _productGO = null!;
    internal ShoppingMissionSOOneItem _shoppingMissionSOOneItem = null!;

    public ProductGO ProductGO => _productGO;
    public ShoppingMissionSOOneItem ShoppingMissionSOOneItem => _shoppingMissionSOOneItem;

    private ProductSO ProductSO => _productGO.ProductSO!;

    public void InitMissionSO(ShoppingMissionSOOneItem mission) => _shoppingMissionSOOneItem = mission;

    public override void AbortMission() { }

    /// <summary>The player gets it for nothing.</summary>
    public override void ForceExecute()
    {
        _shoppingMissionSOOneItem.MarkMissionAsCompleted();
        // The collection and the icon are both given this one record, so they speak of the same
        // piece.
        ProductParamSE record = ProductSO.ParseProductSE();
        ProductCollection.Add(record);
        _productGO.Owner.Active = false;
        UIProductCollectionPanel.Instance.Alive()?.AddItem(ProductSO)?.InitSE(record).Init(ProductSO);
        MissionsController.Instance.Alive()?.TryInitMissionsFor(_productGO);
        UIPanelProducts.Instance.Alive()?.TryMarkOk(ProductSO);
        EndMission();
    }

    protected override void OnValidate()
    {
        // Looks at inactive objects too, as ForceExecute switches the piece off.
        _productGO ??= Owner.GetBelow<ProductGO>(alsoInactive: true)!;
        Owner.Name = $"Mission_ShopTarget_[{ProductSO.Name}]";
    }

    protected override bool CanBeStartedLogic(out string reason)
    {
        // Ownership is tested first, so an owned product reads as bought even while Busy.
        bool isOwned = ProductCollection.TryGetParams(ProductSO, out _);
        reason = isOwned ? "Уже куплен" : Busy ? "Уже запущен" : "Можно";
        return !isOwned && !Busy;
    }

    protected override void StartMissionLogic() { }

    protected override void EndMissionLogic() { }
}
