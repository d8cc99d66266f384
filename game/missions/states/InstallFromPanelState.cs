namespace Leaflock.Game;

/// <summary>A step that lasts until furniture which was bought stands in its place.</summary>
public abstract class InstallFromPanelState : LevelStateBase
{
    /// <summary>Those whose end is awaited.</summary>
    internal List<MissionInstallFromPanel> _missionInstallFromPanels = [];

    private protected static IEnumerable<MissionInstallFromPanel> Registered =>
        (MissionsController.Instance.Alive()?.Missions ?? []).OfType<MissionInstallFromPanel>().ToArray();

    protected override void OnDestroyed() => _missionInstallFromPanels.ForEach(mission => mission.OnMissionEnd -= HandleEnd);

    private protected static bool HasOpen(string none, out string reason)
    {
        reason = "MissionsController.Instance == null";
        if (!MissionsController.Instance.IsAlive())
            return false;

        MissionInstallFromPanel? open = Registered.FirstOrDefault(IsOpen);
        reason = open is null ? none : "Need Start = Has passed mission " + open.Owner.Name;
        return open is not null;
    }

    private protected void Watch()
    {
        foreach (MissionInstallFromPanel mission in Registered.Where(IsOpen))
        {
            _missionInstallFromPanels.Add(mission);
            mission.OnMissionEnd += HandleEnd;
        }
    }

    private static bool IsOpen(MissionInstallFromPanel mission) => mission.Busy || mission.CanBeStarted(out _);

    private void HandleEnd(MissionBase mission)
    {
        mission.OnMissionEnd -= HandleEnd;
        if (!IsActiveNow)
            return;

        // One piece is enough for the story; the others may be put up at any time.
        foreach (MissionInstallFromPanel open in Registered.Where(IsOpen))
            MissionsController.Instance!.RemoveMission(open);
        SetCompleteState();
    }
}
