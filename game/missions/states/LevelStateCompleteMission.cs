/*
 * Puts the mission's card in the panel, starts the mission or shows its button, and completes the
 * step when the mission ends, taking the card away first.
 */
namespace Leaflock.Game;

/// <summary>A mission that begins by itself, or with a button in the room.</summary>
public sealed class LevelStateCompleteMission : LevelStateMission
{
    internal bool _needAutoStartMission;

    public override void SetForceExecuteImmediate() => _missionBase?.ForceExecute();

    protected override void StateStartedLogic()
    {
        TryInit();
        // Listens before StartMission, so an end raised during the start isn't missed.
        ListenToMission();
        UIMissionsPanel.Instance.Alive()?.Add(_missionSO!).InitDisableBoosterButton();
        if (_needAutoStartMission)
            _missionBase?.StartMission();
        else
            _missionStartButton?.Show();
    }

    public override void EndStateLogic() { }

    protected override void HandleMissionEnd(MissionBase mission)
    {
        UIMissionsPanel.Instance.Alive()?.Remove(_missionSO!);
        StopListening();
        SetCompleteState();
    }
}
