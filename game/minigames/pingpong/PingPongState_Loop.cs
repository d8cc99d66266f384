namespace Leaflock.Game.PingPong;

/// <summary>The rally. A point goes to the side on which the ball was not lost.</summary>
public sealed class PingPongState_Loop : RacketRallyState
{
    internal PingPongBall _ball = null!;
    internal PingPongAI _ai = null!;

    public override void EndStateLogic()
    {
        _ball.OnBallAout -= HandleBallOut;
        _ai.StopAI();
    }

    protected override void StateStartedLogic() => _ball.OnBallAout += HandleBallOut;

    private void HandleBallOut(bool wasLeft)
    {
        _ball.OnBallAout -= HandleBallOut;
        _ball.SetLastPlayer(wasLeft);
        LockPlayers();
        CountPoint(wasLeft);
    }
}
