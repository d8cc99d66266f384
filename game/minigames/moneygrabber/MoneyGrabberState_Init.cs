namespace Leaflock.Game.MoneyGrabber;

/// <summary>Both baskets are empty.</summary>
public sealed class MoneyGrabberState_Init : MiniGameStateBase
{
    internal MoneyGrabberPlayer _player1 = null!;
    internal MoneyGrabberPlayer _player2 = null!;

    protected override void StateStartedLogic()
    {
        _player1.ResetPlayer();
        _player2.ResetPlayer();
        SetCompleteState();
    }
}
