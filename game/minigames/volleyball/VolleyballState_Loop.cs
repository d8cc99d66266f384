/*
 * Waits for the ball to go out, then blocks it, stops the computer and hands the direction to
 * CountPoint.
 */
namespace Leaflock.Game.Volleyball;

/// <summary>The rally. Whoever struck last has the point.</summary>
public sealed class VolleyballState_Loop : RacketRallyState
{
    internal VolleyballBall _ball = null!;

    public override void EndStateLogic()
    {
        _player2.ai?.StopAI();
        // Does nothing if the ball has already gone out, but is needed when the state ends during
        // a rally.
        _ball.OnBallOut -= HandleBallOut;
        _ball.RemoveBlocker(Owner);
    }

    protected override void StateStartedLogic() => _ball.OnBallOut += HandleBallOut;

    private protected override void BeforeNextServe() => _ball.RemoveBlocker(Owner);

    private void HandleBallOut(bool wentLeft)
    {
        _ball.OnBallOut -= HandleBallOut;
        _ball.AddBlocker(Owner, "OnBallAout");
        _player2.ai?.StopAI();
        CountPoint(wentLeft);
    }
}
