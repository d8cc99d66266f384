namespace Leaflock.Game.TicTacToe;

/// <summary>After both turns: back to the first player, until the round is over.</summary>
public sealed class MiniGameTTTState_loop : MiniGameStateBase
{
    internal MiniGameStateMachine _miniGameStateMachine = null!;
    internal MiniGameStateBase _stateToJump = null!;
    internal TicTacToeService _ticTacToeService = null!;

    protected override void StateStartedLogic()
    {
        if (_ticTacToeService.GameIsEnded())
            SetCompleteState();
        else
            _miniGameStateMachine.JumpToState(_stateToJump);
    }
}
