namespace Leaflock.Host;

/// <summary>What lies below its object is seen in high windows only: for others nobody draws it ahead.</summary>
public sealed class HighScenery : Component
{
    /// <summary>Width by height of the highest window that doesn't see it.</summary>
    public float Beyond { get; set; } = 1;

    internal bool IsSeen => Device.Screen.X < Device.Screen.Y * Beyond;
}
