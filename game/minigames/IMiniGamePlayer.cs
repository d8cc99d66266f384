namespace Leaflock.Game;

/// <summary>One side of a duel, played by a person or by the computer.</summary>
public interface IMiniGamePlayer
{
    event Action<IMiniGamePlayer>? OnScoreChange;

    int GetCurrentScore();

    void SetUIGameService(UIMiniGameService uIMiniGameService);

    bool IsFirstPlayer();

    /// <summary>For another game of the same kind.</summary>
    void ResetPlayer();

    void InitPlayerAsHuman(bool isHuman, int aiDifficulty);

    bool IsHuman();
}
