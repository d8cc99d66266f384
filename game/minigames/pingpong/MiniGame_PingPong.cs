namespace Leaflock.Game.PingPong;

/// <summary>Ping-pong over a row of books on the kitchen table. Whoever has 5 points first wins.</summary>
public sealed class MiniGame_PingPong : RacketDuel
{
    internal PingPongBall _ball = null!;

    public override void GameRestart(Action? onComplete) => onComplete?.Invoke();

    public override void AbortGame()
    {
        base.AbortGame();
        _ball.StopMove();
    }
}
