/*
 * Watches a list of missions and ends as soon as none of them is left unpassed. CanBeStartedLogic
 * counts what is missing, StartMissionLogic listens to every mission in the list, and a reported
 * pass makes Item_OnSetPassed count anew. ForceExecute doesn't end this mission itself: it forces
 * the others one by one, and their reports bring the end.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>Done when all of several missions were done at least once.</summary>
public sealed class MissionPassManyMissions : MissionBase
{
    private static readonly Wait _beforeFirst = Wait.Seconds(0.05), _beforeNext = Wait.Seconds(0.08);

    internal List<MissionSO> _missionSOs = [];
    private List<MissionSO> _notPassedYet = [];
    private WishDragZone[] _wishDragZones = [];

    public IReadOnlyList<MissionSO> MissionSOs => _missionSOs;
    public IReadOnlyList<MissionSO> NotPassedYet => _notPassedYet;
    public IReadOnlyList<WishDragZone> WishDragZones => _wishDragZones;

    public override void InitPreloads(List<SceneObject>? preloads)
    {
        base.InitPreloads(preloads);
        _wishDragZones = [.. (preloads ?? []).Select(static thing => thing.Get<WishDragZoneHolder>()?.WishDragZone).OfType<WishDragZone>()];
    }

    public override void AbortMission() { }

    public override void ForceExecute() => Run(IeForceAll());

    /// <summary>For buttons and time lines.</summary>
    public void ForceExecuteAnimated() => ForceExecute();

    protected override void OnDestroyed()
    {
        foreach (MissionSO config in _missionSOs)
            config.OnSetPassed -= Item_OnSetPassed;
    }

    protected override bool CanBeStartedLogic(out string reason)
    {
        if (_missionSOs.Count == 0)
        {
            reason = "Need set _missionSOs";
            return false;
        }

        // Refreshes the list that NotPassedYet shows, so merely asking whether the mission can
        // start changes state.
        FindNotPassed();
        if (_notPassedYet.Count > 0)
        {
            reason = "OK NotPassed yet: " + _notPassedYet.Count;
            return true;
        }

        // Asked again and again, it is passed once.
        reason = "All Missions been passed!";
        // Reached when everything was done before a start: the mission marks itself passed here,
        // since it will not run.
        if (MissionSO is { } own && !own.IsPassedOnce())
            own.SetPassed();
        return false;
    }

    protected override void StartMissionLogic()
    {
        // Started anew it still ends once.
        OnDestroyed();
        foreach (MissionSO config in _missionSOs)
            config.OnSetPassed += Item_OnSetPassed;
    }

    protected override void EndMissionLogic() { }

    private void FindNotPassed() => _notPassedYet = _missionSOs.FindAll(static config => !config.IsPassedOnce());

    private void Item_OnSetPassed(MissionSO config, MissionBase? mission)
    {
        config.OnSetPassed -= Item_OnSetPassed;
        // Counted from the configs rather than down by one: with three missions of which one was
        // passed earlier, two remain, then one, then none, and that last report ends it.
        FindNotPassed();
        if (_notPassedYet.Count == 0)
            EndMission();
    }

    private IEnumerator IeForceAll()
    {
        yield return _beforeFirst;
        foreach (MissionSO config in _missionSOs)
        {
            // A mission absent from the controller is skipped with a warning, and the others still
            // get their turn.
            if (MissionsController.Instance.Alive()?.GetMission(config) is not { } mission)
            {
                Log.Warn("Нет миссии " + config.Name, this);
                continue;
            }

            Log.Write(" ForceExecute  " + mission.Owner.Name, this);
            mission.ForceExecute();
            yield return _beforeNext;
        }
    }
}
