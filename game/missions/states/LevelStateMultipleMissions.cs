/*
 * Runs a group of missions side by side behind a single panel item. Missions are made on the first
 * frame if any is still open, and again at the start of the step for those still lacking; each one
 * leaves the list _missions when it ends, and the step completes when that list is empty. The
 * item's booster forces all the missions that are left.
 */
namespace Leaflock.Game;

/// <summary>Several missions at a time, shown as one; the step ends with the last of them.</summary>
public sealed class LevelStateMultipleMissions : LevelStateBase
{
    internal List<MissionSO> _missionSOs = [];
    internal bool _needShowPanel;
    /// <summary>
    /// Only missions that were made and haven't ended; an empty list is what lets the step
    /// complete.
    /// </summary>
    internal List<MissionBase> _missions = [];
    internal UIMissionsPanelItemBase? _uIMissionsPanelItemBase;
    internal DebugItem? _debugItem;
    private List<MissionSO> _notPassedYet = [];

    private static UIMissionsPanel? Panel => UIMissionsPanel.Instance.Alive();

    protected override void OnConfigure()
    {
        if (_missionSOs is [{ } first, ..])
            Owner.Name = $"[{first.RoomType}]_MultipleMissions_[{first.Name}]";
    }

    protected override void OnFirstFrame()
    {
        if (CanBeStared(out _))
            MakeMissions();
    }

    public override bool CanBeStared(out string reason)
    {
        // Every call builds this list anew from what has been passed by now, so the answer can
        // change between the first frame and the start.
        _notPassedYet = _missionSOs.FindAll(static config => !config.IsPassedOnce());
        reason = _notPassedYet.Count > 0 ? $"OK NotPassed yet: {_notPassedYet.Count}" : "All Missions been passed!";
        return _notPassedYet.Count > 0;
    }

    public override void SetForceExecuteImmediate()
    {
        StopBooster();
        // Goes over a copy, because a mission that ends while it is forced removes itself from
        // _missions, and changing a list during foreach throws.
        foreach (MissionBase mission in _missions.ToArray())
            mission.ForceExecute();
    }

    protected override void StateStartedLogic()
    {
        // Those made on the first frame are kept; this adds only the ones that couldn't start
        // then.
        MakeMissions();
        if (_missions.Count == 0)
        {
            // Nothing of it can be done now, and nobody would ever end it.
            SetCompleteState();
            return;
        }

        // The first mission stands for the whole group in the panel, whichever of them are still
        // open.
        _uIMissionsPanelItemBase = Panel?.Add(_missionSOs[0]);
        if (_uIMissionsPanelItemBase is not null)
            _uIMissionsPanelItemBase.OnGetBooster += HandleBooster;
        // A copy again: a mission may end within StartMission and so leave the list.
        foreach (MissionBase mission in _missions.ToArray())
        {
            _debugItem = UIPanelDebug.TryAdd(mission);
            mission.StartMission();
        }

        // If all the missions ended in the loop above, the step has already completed, and the
        // panel shouldn't open for it.
        if (_needShowPanel && IsActiveNow)
            Panel?.Show();
    }

    public override void EndStateLogic()
    {
        if (_needShowPanel && _uIMissionsPanelItemBase.IsAlive())
        {
            Panel?.Remove(_uIMissionsPanelItemBase);
            Panel?.Hide();
        }

        StopBooster();
    }

    /// <summary>Those that are still to be done: one done before a restart has lost its things and would never end.</summary>
    private void MakeMissions()
    {
        foreach (MissionSO config in _missionSOs)
        {
            // Skips what is already in the list, so repeated calls make no doubles. A config
            // without a MissionBase gives null here, which isn't true either, and is passed over.
            if (_missions.Exists(mission => mission.MissionSO == config) || config.MissionBase?.CanBeStarted(out _) != true)
                continue;

            MissionBase mission = config.Instantiate(Owner);
            _missions.Add(mission);
            mission.OnMissionEnd += HandleMissionEnd;
            MissionsController.Instance.Alive()?.AddMission(mission);
        }
    }

    private void HandleMissionEnd(MissionBase mission)
    {
        mission.OnMissionEnd -= HandleMissionEnd;
        _missions.Remove(mission);
        UIPanelDebug.TryRemove(mission);
        // With three missions the first two ends only shorten the list, and the third completes
        // the step. Missions exist before the step starts, so one that ends early must not
        // complete it.
        if (_missions.Count == 0 && IsActiveNow)
            SetCompleteState();
    }

    private void HandleBooster()
    {
        Log.Write("_uIMissionsPanelItemBase_OnGetBooster :: " + Owner.Name, this);
        SetForceExecuteImmediate();
    }

    private void StopBooster()
    {
        if (_uIMissionsPanelItemBase is not null)
            _uIMissionsPanelItemBase.OnGetBooster -= HandleBooster;
    }
}
