namespace Leaflock.Host;

/// <summary>Moves all tweens of a stage on.</summary>
public sealed class Tweens
{
    internal void Step(Clock clock) { }
}
