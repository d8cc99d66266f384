namespace Leaflock.Game.Mittens;

/// <summary>Turn follows turn until somebody has enough points.</summary>
public sealed class MiniGameRPSState_Loop : MiniGameStateBase
{
    internal MiniGameStateMachine _miniGameStateMachine = null!;
    internal MiniGameStateBase _stateToJump = null!;
    internal int _loopCount = 3;
    internal MiniGameRPSPlayer[] _players = [];

    protected override void StateStartedLogic()
    {
        if (!Array.Exists(_players, player => player.GetCurrentScore() >= _loopCount))
        {
            _miniGameStateMachine.JumpToState(_stateToJump);
            return;
        }

        foreach (MiniGameRPSPlayer player in _players)
            player.HideButtons();
        SetCompleteState();
    }
}
