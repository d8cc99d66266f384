/*
 * Runs the inner loop machine and completes when it reports its end. EndLoop unsubscribes each
 * time, or on the next course one end would complete the state twice.
 */
namespace Leaflock.Game.MiniGolf;

/// <summary>Both players' shots on the course.</summary>
public sealed class MiniGolfState_LevelLoop : MiniGameStateBase
{
    internal MiniGameLoopStateMachine _loopMachine = null!;

    protected override void StateStartedLogic()
    {
        _loopMachine.OnLoopEnd += EndLoop;
        _loopMachine.StartGame();
    }

    protected override void OnDestroyed() => _loopMachine.OnLoopEnd -= EndLoop;

    private void EndLoop()
    {
        _loopMachine.OnLoopEnd -= EndLoop;
        SetCompleteState();
    }
}
