namespace Leaflock.Game.MiniGolf;

/// <summary>A moment for whoever cheers beside the course, then on to the next one, unless somebody has holed enough.</summary>
public sealed class MiniGolfState_LoopBack : MiniGameStateBase
{
    private const float Applause = 0.8f;

    internal MiniGolfBall _ball = null!;
    internal MiniGameStateMachine _stateMachine = null!;
    internal MiniGameStateBase _stateToJump = null!;
    internal List<MGolfLoopState_PlayerTurn> _players = [];
    internal int _scoreToEnd = 3;

    protected override void StateStartedLogic()
    {
        _ball.AddBlocker(Owner, "Applause");
        this.DelayedCall(Applause, GoOn);
    }

    private void GoOn()
    {
        _ball.RemoveBlocker(Owner);
        if (_players.Exists(player => player.GetCurrentScore() >= _scoreToEnd))
            SetCompleteState();
        else
            _stateMachine.JumpToState(_stateToJump);
    }
}
