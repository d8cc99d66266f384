namespace Leaflock.Game.PingPong;

/// <summary>The ball lies on the half of whoever lost the last point.</summary>
public sealed class PingPongState_Countdown : RacketCountdownState
{
    internal PingPongBall _ball = null!;
    internal SceneObject _positionToHit1 = null!;
    internal SceneObject _positionToHit2 = null!;

    protected override void PlaceBall() =>
        _ball.SetPosition((_ball.LastHitOnTableLeft ? _positionToHit1 : _positionToHit2).Position);
}
