namespace Leaflock.Game.Mittens;

/// <summary>Rock, paper, scissors with thick mittens over a hedge. Three points win.</summary>
public sealed class MiniGame_RockPaperScissors : MiniGameBase
{
    public override void GameRestart(Action? onComplete)
    {
        AddSubscriptions();
        Player1.ResetPlayer();
        Player2.ResetPlayer();
        onComplete?.Invoke();
    }

    /// <summary>A countdown that goes on would run into the next game.</summary>
    public override void AbortGame()
    {
        RemoveSubscriptions();
        _uiMiniGame.AbortCountdown();
    }

    protected override void GameStartLogic()
    {
        AddSubscriptions();
        _stateMachine.StartGame();
    }

    protected override void GameEndLogic()
    {
        RemoveSubscriptions();
        (Result.player1Score, Result.player2Score) = (Player1.GetCurrentScore(), Player2.GetCurrentScore());
    }
}
