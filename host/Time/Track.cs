namespace Leaflock.Host;

/// <summary>
/// Keys for one thing below the animated object, found by its name ("" is the object itself). Place and turn count from
/// where it stood at first, scales are shares of its own; what a motion doesn't name stays as it is.
/// </summary>
public sealed record Track(string Path)
{
    public Curve? X { get; init; }
    public Curve? Y { get; init; }
    public Curve? Turn { get; init; }
    public Curve? ScaleX { get; init; }
    public Curve? ScaleY { get; init; }
    public Curve? Alpha { get; init; }

    /// <summary>Switches the object on above 0.5.</summary>
    public Curve? Active { get; init; }

    /// <summary>Pictures by time, for flip-book motion.</summary>
    public (float Time, string Picture)[]? Pictures { get; init; }
}
