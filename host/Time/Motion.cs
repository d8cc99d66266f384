namespace Leaflock.Host;

/// <summary>A short motion of a thing: a door that opens, a lamp that lights up.</summary>
public sealed record Motion(string Name, float Length, params Track[] Tracks)
{
    public bool Loop { get; init; }
    public (float Time, string Event)[] Events { get; init; } = [];
}
