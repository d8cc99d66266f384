namespace Leaflock.Game;

// In the old flat the second loop is drilling; in the house it is the shower.

/// <summary>Drills, until it is played with its flag off.</summary>
public sealed class DrillLoop(bool enable) : AnimLoop(enable, Index, endsOnCancel: false)
{
    public const int Index = 2;
}

/// <summary>Talks with the baby on the arm, for actors whose second loop that is.</summary>
public sealed class IdleTalkWithBaby(bool enable) : AnimLoop(enable, Index, endsOnCancel: false)
{
    public const int Index = 2;
}
