namespace Leaflock.Game;

/// <summary>The duels. <see cref="NONE"/> means that none is played.</summary>
public enum MiniGameType
{
    Memory = 0,
    RockPaperScissors = 1,
    TicTacToe = 2,
    PingPong = 3,
    MoneyGrabber = 4,
    MiniGolf = 5,
    Valleyball = 6,
    ArrowThrower = 7,
    Football = 8,
    NONE = 9,
}
