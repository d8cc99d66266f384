using System.Numerics;

namespace Leaflock.Host;

/// <summary>Keys for one thing below the animated object, found by its name ("" is the object itself).</summary>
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

/// <summary>A short motion of a thing: a door that opens, a lamp that lights up.</summary>
public sealed record Motion(string Name, float Length, params Track[] Tracks)
{
    public bool Loop { get; init; }
    public (float Time, string Event)[] Events { get; init; } = [];
}

/// <summary>When a state gives way to another. Without a parameter it does so when its clip ends.</summary>
public sealed record Change(string From, string To, string? Parameter = null, float Value = 1, bool Above = false)
{
    /// <summary>Any state leads to <see cref="To"/>.</summary>
    public const string Any = "*";
}

/// <summary>Furniture's graph: states with a clip each, and the changes between them. The first state is the start.</summary>
public sealed class StateTable(Motion[] states, params Change[] changes) : IAnimatorGraph
{
    public Motion[] States { get; } = states;
    public Change[] Changes { get; } = changes;
    public string State => throw new NotImplementedException();
    public float Progress => throw new NotImplementedException();
    public void Start(Animator animator) => throw new NotImplementedException();
    public void Step(Animator animator, float seconds) => throw new NotImplementedException();
    public void Play(Animator animator, string state) => throw new NotImplementedException();
}
