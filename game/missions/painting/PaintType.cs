namespace Leaflock.Game;

public enum PaintType
{
    slow,
    basick,
    fast,
}

/// <summary>What somebody paints: it decides how they move.</summary>
public enum PaintWalsAnimationType
{
    walls,
    floor,
}
