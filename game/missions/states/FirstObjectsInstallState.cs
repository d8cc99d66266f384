namespace Leaflock.Game;

/// <summary>The first furniture, with missions that lie in the scene.</summary>
public sealed class FirstObjectsInstallState : FirstInstallState
{
    internal List<MissionInstallProductFirstTime> _products = [];

    private protected override List<MissionInstallProductFirstTime> Watched => _products;

    public override bool CanBeStared(out string reason) => Any(_products, out reason);

    protected override void StateStartedLogic() => Begin();
}
