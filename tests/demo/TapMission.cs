/*
 * Ends when no preloaded box is left closed, whether the boxes were tapped or opened by
 * ForceExecute, since each one reports to Check.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Some boxes stand about; it is done when the last of them was tapped.</summary>
internal sealed class TapMission : MissionBase
{
    private const int Reward = 3;

    public override void AbortMission() => Busy = false;

    public override void ForceExecute()
    {
        // Boxes gives a list of its own, so the loop isn't disturbed when opening changes which
        // boxes count as closed. The last one opened ends the mission from within this loop.
        foreach (TapBox box in Boxes())
            box.Open();
    }

    /// <summary>A box has just been opened.</summary>
    public void Check(TapBox last)
    {
        if (Boxes().Any())
            return;

        CoinsController.Instance.Alive()?.SpawnCoins(last.Owner.Place, Reward, immediatelyPickUp: false);
        EndMission();
    }

    protected override bool CanBeStartedLogic(out string reason)
    {
        reason = "OK";
        return true;
    }

    protected override void StartMissionLogic()
    {
        foreach (TapBox box in Boxes())
            box.Hop();
    }

    protected override void EndMissionLogic() { }

    /// <summary>
    /// Only closed boxes. Missing preloads count as none, and OfType drops things that have no
    /// TapBox.
    /// </summary>
    private List<TapBox> Boxes() => [.. (Preloads ?? []).Select(static thing => thing.Get<TapBox>()).OfType<TapBox>().Where(static box => !box.IsOpen)];
}
