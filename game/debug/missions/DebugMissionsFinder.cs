namespace Leaflock.Game;

/// <summary>
/// Sees to it that the missions panel shows what goes on, also when it was built in the middle of a scene: steps tell it
/// only of missions that begin later, and free play tells it nothing.
/// </summary>
public sealed class DebugMissionsFinder : Component
{
    private const float Pause = 0.5f;

    internal UIPanelDebug _panel = null!;
    private readonly List<MissionBase> _done = [];
    private double _next;
    private bool _isFreePlay;

    protected override void OnFrame()
    {
        if (!_panel.IsShown || Clock.RealNow < _next)
            return;

        _next = Clock.RealNow + Pause;
        RemoveDone();
        _isFreePlay = Stage.Current.FindAll<LevelStateBase>().Exists(static step => step is { IsActiveNow: true } and (GameLoopBehaviour or GameLoopOutsideBehaviour));
        foreach (MissionBase mission in Stage.Current.FindAll<MissionBase>())
            if (IsOpen(mission) && !HasRow(mission))
                UIPanelDebug.TryAdd(mission);
    }

    /// <summary>Free play has all missions of the scene. What people want isn't listed: only they can fulfil it.</summary>
    private bool IsOpen(MissionBase mission)
    {
        if (mission is CloudMission || IsDone(mission))
            return false;

        // A step that hasn't begun will tell of its missions itself.
        if (mission.Owner.GetAbove<LevelStateBase>() is { } step)
            return step.IsActiveNow;

        return mission.Busy || _isFreePlay && MissionsController.Instance.Alive()?.Missions.Contains(mission) == true;
    }

    private static bool IsDone(MissionBase mission) => !mission.IsAlive() || mission is { IsCompleteMission: true, Busy: false };

    private bool HasRow(MissionBase mission)
    {
        foreach (DebugItem item in _panel._debugItems)
            if (item is DebugItemMission row && row.MissionBase == mission)
                return true;
        return false;
    }

    private void RemoveDone()
    {
        _done.Clear();
        foreach (DebugItem item in _panel._debugItems)
            if (item is DebugItemMission { MissionBase: { } mission } && IsDone(mission))
                _done.Add(mission);
        foreach (MissionBase mission in _done)
            _panel.RemoveItem(mission);
    }
}
