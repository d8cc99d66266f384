namespace Leaflock.Game.MemoryCards;

/// <summary>After both turns: back to the first player, until no card is left.</summary>
public sealed class MiniGameStateMemory_Loop : MiniGameStateBase
{
    internal MiniGameStateMachine _miniGameStateMachine = null!;
    internal MiniGameStateBase _stateToJump = null!;
    internal MemoryCardService _memoryCardService = null!;

    protected override void StateStartedLogic()
    {
        if (_memoryCardService.IsAllCardsCollected())
            SetCompleteState();
        else
            _miniGameStateMachine.JumpToState(_stateToJump);
    }
}
