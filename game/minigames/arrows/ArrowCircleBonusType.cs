namespace Leaflock.Game.ArrowWheel;

/// <summary>What a place on the wheel's rim gives.</summary>
public enum ArrowCircleBonusType
{
    none = 0,
    coin = 1,
    speedUp = 2,

    /// <summary>Turns the wheel the other way.</summary>
    speedDown = 3,
}
