namespace Leaflock.Game;

/// <summary>Whoever has the coins for the first shopping is offered nothing else until he has been to the shop.</summary>
public sealed class LevelStateBlockMissionsController : LevelStateBase
{
    private const int EnoughCoins = 10;

    internal List<ShoppingMissionSO> _shoppingMissionSOs = [];

    public override bool CanBeStared(out string reason)
    {
        bool isPoor = CoinsDataStore.LoadCoins() < EnoughCoins, hasShopped = _shoppingMissionSOs.Exists(static mission => mission.IsCompleted());
        reason = isPoor ? "Not Enough coins need earn"
            : hasShopped ? "Has already passed Even One. Lauch not needed"
            : "OK. No one mission in array been passed";
        return !isPoor && !hasShopped;
    }

    protected override void StateStartedLogic()
    {
        if (CanBeStared(out _))
            MissionsController.Instance.Alive()?.AddBlocker(Owner, Owner.Name);
        SetCompleteState();
    }

    /// <summary>Mostly the block stays until the player comes home.</summary>
    public override void EndStateLogic()
    {
        if (!CanBeStared(out _))
            MissionsController.Instance.Alive()?.RemoveBlocker(Owner, Owner.Name);
    }
}
