/*
 * Sets the memory game up, starts it and reads out its result: Initialize hands the difficulty to
 * the computer player, GameStartLogic starts the state machine after a tenth of a second, and
 * GameEndLogic copies both scores into Result.
 */
namespace Leaflock.Game.MemoryCards;

/// <summary>Hidden pairs on a picnic blanket: whoever finds more of them wins.</summary>
public sealed class MiniGame_Memory : MiniGameBase
{
    private const float BeforeStart = 0.1f;

    internal MemoryCardService _memoryCardService = null!;
    internal MiniGameMemoryAI _memoryAI = null!;

    public MiniGame_Memory() => (_maxAIDifficulty, _customBGSize) = (20, 1);

    public override void Initialize(MiniGameSettings settings, UIMiniGameService uIMiniGameService)
    {
        base.Initialize(settings, uIMiniGameService);
        _memoryAI.InitAI(settings.aiDifficulty);
    }

    /// <summary>
    /// Resets the computer's memory, the scores and the cards, then calls onComplete before it
    /// returns. Starting the state machine is not part of it.
    /// </summary>
    public override void GameRestart(Action? onComplete)
    {
        _memoryAI.ResetMemory();
        AddSubscriptions();
        Player1.ResetPlayer();
        Player2.ResetPlayer();
        _memoryCardService.ResetAllCards();
        onComplete?.Invoke();
    }

    public override void AbortGame() => _memoryCardService.DestroyAllCards();

    protected override void GameStartLogic()
    {
        _memoryAI.ResetMemory();
        _stateMachine.InitializeGameSettings(MiniGameSettings);
        AddSubscriptions();
        MiniGameBGService.Instance?.SetBGStatus(BGStatus.neutral, showGrayPanel: true);
        this.Wait(BeforeStart, _stateMachine.StartGame);
    }

    protected override void GameEndLogic() => (Result.player1Score, Result.player2Score) = (Player1.GetCurrentScore(), Player2.GetCurrentScore());
}
