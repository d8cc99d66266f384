/*
 * Ties the mission of a step to an item in the missions panel. AddItem and ShowPanelIfNeeded are
 * there for subclasses to call; selecting the item hides the panel and starts the mission, and the
 * end of the mission takes the item away and completes the step.
 */
namespace Leaflock.Game;

/// <summary>A step whose mission is shown in the missions panel; a tap on it there starts it.</summary>
public abstract class LevelStateMissionInPanel : LevelStateMission
{
    internal bool _needShowPanel;
    internal UIMissionsPanelItemBase? _uIMissionsPanelItemBase;
    internal DebugItem? _debugItem;

    protected static UIMissionsPanel? Panel => UIMissionsPanel.Instance.Alive();

    protected void AddItem()
    {
        _uIMissionsPanelItemBase = Panel?.Add(_missionSO!);
        if (_uIMissionsPanelItemBase is not null)
            _uIMissionsPanelItemBase.OnMissionSelected += HandleSelected;
    }

    protected void ShowPanelIfNeeded()
    {
        if (_needShowPanel)
            Panel?.Show();
    }

    protected virtual void HandleSelected(UIMissionsPanelItemBase item, MissionSO? missionSO)
    {
        // Each item starts the mission once: the handler goes before anything else happens, so a
        // second tap finds nobody listening.
        item.OnMissionSelected -= HandleSelected;
        HidePanelOnSelection();
        _missionBase?.StartMission();
    }

    protected virtual void HidePanelOnSelection() => Panel?.Hide();

    protected override void HandleMissionEnd(MissionBase mission)
    {
        StopListening();
        Panel?.Remove(_uIMissionsPanelItemBase);
        SetCompleteState();
        UIPanelDebug.TryRemove(_missionBase);
    }
}
