/*
 * Wants a single product, taken from the template's model unless it is set directly. Starting
 * spawns the target, ties it to this mission and registers it with MissionsController; ending
 * looks it up there by that tie, unregisters it and destroys its object. The wanted list is built
 * at each call and always holds one entry, so progress shows only in the completed mark and in
 * what the player owns.
 */
namespace Leaflock.Game;

/// <summary>Asks for one piece of furniture. Its ghost stands in the room, with a cart that leads to the shop.</summary>
public sealed class ShoppingMissionSOOneItem : ShoppingMissionSO
{
    internal ProductSO? _missionGoalProductSO;
    internal ITemplate<MissionShowShopTarget>? _missionShowShopItem;
    internal bool _missionActiveNowDebugReadonly;

    /// <summary>
    /// Read from the template once and then kept; with neither a product nor a template set this
    /// throws.
    /// </summary>
    public ProductSO ProductSOTarget => _missionGoalProductSO ??= _missionShowShopItem!.Model.ProductGO.ProductSO!;
    public ITemplate<MissionShowShopTarget>? MissionShowShopItem => _missionShowShopItem;

    /// <summary>
    /// Nothing to delete, because no list is stored.
    /// </summary>
    public override void DeleteWantedProduct(ProductSO productSO) { }

    public override List<ProductSO> GetWantedProductSO() => [ProductSOTarget];

    public override bool IsMissionCanBeStarted(out string reason)
    {
        bool isOwned = ProductCollection.ContainsItem(ProductSOTarget, out ProductParamSE? owned);
        // Completion is tested first, so a finished mission gives that reason even when the
        // product is owned too.
        reason = IsMissionCompleted() ? "Похоже уже проходили IsCompleted=true"
            : isOwned ? $"Похоже уже куплен INDEX={owned!.index}"
            : "OK, еще не купили";
        return !IsMissionCompleted() && !isOwned;
    }

    public override void StartMissionLogic()
    {
        _missionActiveNowDebugReadonly = true;
        if (_missionShowShopItem?.Spawn() is not { } target)
            return;

        // Before the start, so that the target knows its mission by then.
        target.InitMissionSO(this);
        target.StartMission();
        if (MissionsController.Instance.Alive() is { } missions)
            missions.AddMission(target);
        else
            Log.Write("<color=red>Внимание! Запустили ранее инициализации MissionsController</color>");
    }

    public override void EndMissionLogic()
    {
        _missionActiveNowDebugReadonly = false;
        if (MissionsController.Instance.Alive() is not { } missions
            || missions.Missions.OfType<MissionShowShopTarget>().FirstOrDefault(mission => mission.ShoppingMissionSOOneItem == this) is not { } target)
            return;

        // Taken off the list before its object is destroyed, so the controller isn't left holding
        // a dead target.
        missions.RemoveMission(target);

        // Nothing is wanted there any more.
        target.Owner.Destroy();
    }

    public override void RestartMissionLogic() => StartMissionLogic();

    internal override void WantAgain(ProductSO productSO)
    {
        if (productSO == ProductSOTarget)
            base.WantAgain(productSO);
    }
}
