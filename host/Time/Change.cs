namespace Leaflock.Host;

/// <summary>
/// When a state gives way to another: once a parameter has a value, or lies above it. A trigger is spent by that. Without
/// a parameter it does so when its motion ends.
/// </summary>
public sealed record Change(string From, string To, string? Parameter = null, float Value = 1, bool Above = false)
{
    /// <summary>Any state leads to <see cref="To"/>.</summary>
    public const string Any = "*";
}
