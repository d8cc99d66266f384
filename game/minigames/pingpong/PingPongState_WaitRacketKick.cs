namespace Leaflock.Game.PingPong;

/// <summary>Whoever has the ball serves by touching it with the bat.</summary>
public sealed class PingPongState_WaitRacketKick : RacketServeState
{
    internal PingPongPlayer _pingPongPlayer1 = null!;
    internal PingPongPlayer _pingPongPlayer2 = null!;
    internal PingPongBall _ball = null!;
    internal SceneObject _positionToHit1 = null!;
    internal SceneObject _positionToHit2 = null!;

    protected override void StateStartedLogic()
    {
        _ball.SetPosition((_ball.LastHitOnTableLeft ? _positionToHit1 : _positionToHit2).Position);
        foreach (PingPongPlayer player in new[] { _pingPongPlayer1, _pingPongPlayer2 })
        {
            player.ResetToStartPosition();
            player.SetInteractable(true);
        }

        _pingPongPlayer2.TryStartAI();
        WaitForKick(_pingPongPlayer1, _pingPongPlayer2);
    }
}
