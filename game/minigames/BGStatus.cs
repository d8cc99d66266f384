namespace Leaflock.Game;

/// <summary>Whose colour the garden has. Nobody asks for <see cref="inMove"/>: it has no picture.</summary>
public enum BGStatus
{
    neutral = 0,
    player1 = 1,
    player2 = 2,
    inMove = 3,
}
