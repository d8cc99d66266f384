namespace Leaflock.Game;

/// <summary>What a finger does, in the game's own words.</summary>
public enum CustomTouchPhase
{
    Began = 0,
    Moved = 1,
    Ended = 2,
    Stationary = 3,

    /// <summary>Let go without ever having moved.</summary>
    ClickAsButton = 4,
    MovedAfterHoldOnMoreThanHalfSec = 5,

    /// <summary>Once a press. The real time is shorter than the name says: children don't wait.</summary>
    OnHoldOnMoreThanHalfSec = 6,
}
