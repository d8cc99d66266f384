namespace Leaflock.Game;

/// <summary>A mission that the player starts, by a button in the room or in the missions panel, and may do in several ways.</summary>
public sealed class LevelStateCompleteMissionWithPanel : LevelStateMissionWithVariants
{
    /// <summary>The template's, never alive.</summary>
    public MissionBase? MissionBase => _missionSO?.MissionBase;

    public override void SetForceExecuteImmediate() => _missionBase?.ForceExecute();

    protected override void StateStartedLogic()
    {
        TryInit();
        ListenToMission();
        _debugItem = UIPanelDebug.TryAdd(_missionBase);
        AddItem();
        _uIMissionsPanelItemBase?.InitDisableBoosterButton();
        ShowPanelIfNeeded();
        _missionStartButton?.Show();
    }

    public override void EndStateLogic() { }
}
