namespace Leaflock.Game;

/// <summary>Who plays what against whom. One record, shared by the game and its steps.</summary>
public sealed class MiniGameSettings
{
    public MiniGameType type = MiniGameType.Memory;
    public bool firstPlayerIsHuman;
    public bool secondPlayerIsHuman = true;

    /// <summary>As the handle stood, from 0 to 1.</summary>
    public float selectedAIDifficulty;

    /// <summary>From 0 to what the game knows as its hardest.</summary>
    public int aiDifficulty = 10;
}
