namespace Leaflock.Game;

/// <summary>How a duel ended. Each game has one and fills it anew.</summary>
public sealed class MiniGameResult
{
    /// <summary>The higher of the two.</summary>
    public int score;
    public int player1Score;
    public int player2Score;
    public int coins;
    public float experience;
}
