namespace Leaflock.Game;

/// <summary>The ball is in play. When it is lost somebody has a point, and a moment later comes the next serve or the end.</summary>
public abstract class RacketRallyState : RacketStateBase
{
    private const float PauseAfterPoint = 1;

    internal MiniGameStateMachine _stateMachine = null!;

    /// <summary>With which step the next serve begins.</summary>
    internal MiniGameStateBase _stateToJump = null!;

    internal RacketPlayer _player1 = null!;
    internal RacketPlayer _player2 = null!;
    internal int _countToEnd = 10;

    private protected void CountPoint(bool isForSecond)
    {
        (isForSecond ? _player2 : _player1).AddToScore();
        Owner.After(PauseAfterPoint, GoOn);
    }

    private protected virtual void BeforeNextServe() { }

    private protected void LockPlayers()
    {
        _player1.SetInteractable(false);
        _player2.SetInteractable(false);
    }

    private void GoOn()
    {
        if (Math.Max(_player1.GetCurrentScore(), _player2.GetCurrentScore()) >= _countToEnd)
        {
            LockPlayers();
            SetCompleteState();
            return;
        }

        BeforeNextServe();
        _stateMachine.JumpToState(_stateToJump);
    }
}
