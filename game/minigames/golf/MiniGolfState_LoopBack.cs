namespace Leaflock.Game.MiniGolf;

/// <summary>On to the next course, unless somebody has holed enough.</summary>
public sealed class MiniGolfState_LoopBack : MiniGameStateBase
{
    internal MiniGameStateMachine _stateMachine = null!;
    internal MiniGameStateBase _stateToJump = null!;
    internal List<MGolfLoopState_PlayerTurn> _players = [];
    internal int _scoreToEnd = 3;

    public override void EndStateLogic() { }

    protected override void StateStartedLogic()
    {
        if (_players.Exists(player => player.GetCurrentScore() >= _scoreToEnd))
            SetCompleteState();
        else
            _stateMachine.JumpToState(_stateToJump);
    }
}
