namespace Leaflock.Game.PingPong;

/// <summary>No points yet, and both bats at home.</summary>
public sealed class PingPongState_Init : RacketStateBase
{
    internal PingPongPlayer _pingPongPlayer1 = null!;
    internal PingPongPlayer _pingPongPlayer2 = null!;

    protected override void StateStartedLogic()
    {
        _pingPongPlayer1.ResetPlayer();
        _pingPongPlayer2.ResetPlayer();
        _pingPongPlayer1.SetInteractable(false);
        _pingPongPlayer2.SetInteractable(false);
        MiniGameBGService.Instance!.SetBGStatus(BGStatus.neutral);
        SetCompleteState();
    }
}
