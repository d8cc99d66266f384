namespace Leaflock.Game;

/// <summary>Shows in the inventory what the family sets out to buy.</summary>
public sealed class ShoppingMissionsAddToPanel : Component
{
    internal ShoppingMissionsController _shoppingMissionsController = null!;

    protected override void OnConfigure() => _shoppingMissionsController ??= Owner.Get<ShoppingMissionsController>()!;

    protected override void OnEnabled() => _shoppingMissionsController.OnMissionStarted += AddWanted;

    protected override void OnDisabled() => _shoppingMissionsController.OnMissionStarted -= AddWanted;

    private static void AddWanted(ShoppingMissionSO mission)
    {
        if (UIProductCollectionPanel.Instance.Alive() is not { } panel)
            return;

        foreach (ProductSO product in mission.GetWantedProductSO())
            if (panel.GetItem(product) is null)
            {
                panel.TryAddUIGO(product);

                // Pulled out it would be paid for, and gone with the next start.
                panel.GetItem(product)?.LeadToShop();
            }
    }
}
