namespace Leaflock.Game;

/// <summary>Lets a first launch show advertising between scenes once the player has finished a shopping mission here.</summary>
public sealed class AdsMissionStateEnabler : Component
{
    internal ShoppingMissionsStartState? _shoppingMissionsStartState;

    protected override void OnConfigure() => _shoppingMissionsStartState ??= Owner.Get<ShoppingMissionsStartState>();

    protected override void OnFirstFrame()
    {
        foreach (ShoppingMissionSO mission in _shoppingMissionsStartState?.RoomSetSO?.ShoppingMissionSOs ?? [])
            if (mission.IsMissionCompleted())
                Buffer.IsMissionShopWINmisPassedAndAdsAllowed = true;
    }
}
