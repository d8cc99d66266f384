namespace Leaflock.Game;

/// <summary>Marks that something has to be bought, and does nothing.</summary>
public sealed class MissionNeedShopping : MissionBase
{
    internal ProductSO? _productSO;

    public override void AbortMission() { }

    public override void ForceExecute() { }

    protected override bool CanBeStartedLogic(out string reason)
    {
        reason = "";
        return true;
    }

    protected override void StartMissionLogic() { }

    protected override void EndMissionLogic() { }
}
