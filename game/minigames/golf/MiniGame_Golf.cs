/*
 * Starts and stops a round on the inherited state machine: starting rearms the countdown,
 * subscribes and runs the machine, while ending and aborting both unsubscribe and clear the
 * course. The level load state holds the course, so clearing goes through it and also hides the
 * ball.
 */
namespace Leaflock.Game.MiniGolf;

/// <summary>Mini golf: a shot each on every course, until somebody has holed enough of them.</summary>
public sealed class MiniGame_Golf : MiniGameBase
{
    internal MiniGolfState_Countdown _miniGolfState_Countdown = null!;
    internal MiniGolfState_LevelLoad _miniGolfState_LevelLoad = null!;

    public override void GameRestart(Action? onComplete)
    {
        onComplete?.Invoke();
        Player1.ResetPlayer();
        Player2.ResetPlayer();
    }

    public override void AbortGame()
    {
        RemoveSubscriptions();
        _uiMiniGame.AbortCountdown();
        DestroyAllSpawned();
    }

    public void DestroyAllSpawned() => _miniGolfState_LevelLoad.RemoveOldLevel();

    protected override void GameStartLogic()
    {
        // Must come before StartGame, or a second game would skip the countdown.
        _miniGolfState_Countdown.ResetCountdown();
        AddSubscriptions();
        _stateMachine.StartGame();
        MiniGameBGService.Instance?.SetBGStatus(BGStatus.neutral);
    }

    protected override void GameEndLogic()
    {
        RemoveSubscriptions();
        DestroyAllSpawned();
    }
}
