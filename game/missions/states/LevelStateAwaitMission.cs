/*
 * Subscribes to the mission's OnSetPassed and completes at once, so the listening outlasts the
 * step until the mission is passed or the component is disabled.
 */
namespace Leaflock.Game;

/// <summary>A step that belongs to a mission which isn't done yet. It holds nobody up.</summary>
public abstract class LevelStateAwaitMission : LevelStateBase
{
    internal MissionSO _missionSO = null!;

    protected override void OnDisabled() => StopListening();

    public override bool CanBeStared(out string reason)
    {
        bool isPassed = _missionSO.IsPassedOnce();
        reason = isPassed ? "linked mission passed " : "linked mission not passed yet";
        return !isPassed;
    }

    protected override void StateStartedLogic()
    {
        _missionSO.OnSetPassed += HandlePassed;
        SetCompleteState();
    }

    /// <summary>
    /// SetCompleteState calls this within the start itself; unsubscribing here would end the
    /// listening as soon as it began.
    /// </summary>
    public override void EndStateLogic() { }

    private void HandlePassed(MissionSO config, MissionBase? mission) => StopListening();

    private void StopListening() => _missionSO.OnSetPassed -= HandlePassed;
}
