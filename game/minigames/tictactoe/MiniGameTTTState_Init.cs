/*
 * Resets the board through the service and completes 0.1 seconds later, so the next state finds
 * free cells.
 */
namespace Leaflock.Game.TicTacToe;

/// <summary>Clears the stones.</summary>
public sealed class MiniGameTTTState_Init : MiniGameStateBase
{
    private const float Time = 0.1f;

    internal TicTacToeService _ticTacToeService = null!;

    protected override void StateStartedLogic()
    {
        _ticTacToeService.Init();
        this.Wait(Time, SetCompleteState);
    }
}
