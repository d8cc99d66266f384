namespace Leaflock.Game.ToolIC;

/// <summary>How a piece gets from one place to another.</summary>
public sealed class MovementAnimation
{
    /// <summary>From 0 to 1 on both axes.</summary>
    public Curve Curve { get; init; } = Curve.Resting((0, 0), (1, 1));

    /// <summary>In seconds.</summary>
    public float Duration { get; init; } = 0.5f;
}
