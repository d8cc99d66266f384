namespace Leaflock.Game.Mittens;

/// <summary>What a mitten shows. Who hasn't chosen shows a rock.</summary>
public enum RockPaperScissors
{
    none = 0,
    Rock = 1,
    Paper = 2,
    Scissors = 3,
}
