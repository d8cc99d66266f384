namespace Leaflock.Game;

/// <summary>A mission that the player starts, by a button in the room or in the missions panel, and does in one way.</summary>
public sealed class LevelStateCompleteMissionWithPanelSimple : LevelStateMissionInPanel
{
    public MissionBase? MissionBase => _missionBase;

    protected override void StateStartedLogic()
    {
        TryInit();
        ListenToMission();
        if (UIPanelDebug.Instance.IsAlive() && _missionBase is null)
        {
            Log.Write("<color=red>Внимание!</color> Debug _missionBase = NULL " + Owner.Name, this);
            return;
        }

        _debugItem = UIPanelDebug.TryAdd(_missionBase);
        AddItem();
        _uIMissionsPanelItemBase?.InitDisableBoosterButton();
        ShowPanelIfNeeded();
        _missionStartButton?.Show();
    }

    public override void EndStateLogic() { }
}
