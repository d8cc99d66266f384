/*
 * Decides whether to ask for a rating, and ends in the same call that starts it. With a positive
 * result it can't start; otherwise an early launch with an even pass count is enough, or all
 * listed products being placed.
 */
namespace Leaflock.Game;

/// <summary>When the house is taking shape, the player is asked every other time how it likes the game.</summary>
public sealed class RateMeMission : MissionBase
{
    private const float Delay = 4;

    /// <summary>All of them have to stand.</summary>
    internal List<ProductSO> _products = [];

    public override void AbortMission() { }

    public override void ForceExecute() { }

    protected override bool CanBeStartedLogic(out string reason)
    {
        if (RateMeService.HasPositiveResult())
        {
            reason = "Store Page With Positive Visited";
            return false;
        }

        if (RateMeService.GetCurrentLaunchCounter() <= 1 && IsEven())
        {
            reason = "Store Page With Positive NOT Visited yet and launch scene less 2 times and rested skipped once launch";
            return true;
        }

        // An owned product that isn't placed fails the test; an empty list passes it.
        bool areAllThere = _products.TrueForAll(static product => ProductCollection.TryGetParam(product, out ProductParamSE? record) && record.productState == ProductParamState.Placed);
        reason = areAllThere ? "All items from the list are placed" : "Not all items from the list are placed";
        return areAllThere;
    }

    protected override void StartMissionLogic()
    {
        // Ended first, so the parity below already includes whatever this pass adds to the count.
        EndMission();
        if (IsEven())
            this.Wait(Delay, RateMeLauncher.Launch);
    }

    protected override void EndMissionLogic() { }

    /// <summary>
    /// Counts of 0, 2 and 4 give true, 1 and 3 false; without a MissionSO the count is 0.
    /// </summary>
    private bool IsEven() => (MissionSO?.GetPassedCount() ?? 0) % 2 == 0;
}
