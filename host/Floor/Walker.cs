using System.Numerics;

namespace Leaflock.Host;

/// <summary>Walks its object over the floor. Switching it off leaves the object free to be placed anywhere.</summary>
public sealed class Walker : Component
{
    public float Speed { get; set; } = 3.5f;

    /// <summary>Seconds to reach full speed; 0 starts at once.</summary>
    public float SpeedUpTime { get; set; }

    /// <summary>Where it goes; the way is known in the same frame.</summary>
    public Vector2 Destination => throw new NotImplementedException();

    public bool IsOnFloor => throw new NotImplementedException();
    public bool HasPath => throw new NotImplementedException();

    /// <summary>Left to walk: never 0 before the way is known, exactly 0 on arrival.</summary>
    public float Remaining => throw new NotImplementedException();

    /// <summary>Units a second, as it moves now.</summary>
    public Vector2 Velocity => throw new NotImplementedException();

    /// <summary>Holds it on its way without forgetting it.</summary>
    public bool IsStopped { get; set; }

    /// <summary>False when there is no way at all. An incomplete way leads to its nearest reachable point.</summary>
    public bool GoTo(Vector2 destination) => throw new NotImplementedException();

    /// <summary>Forgets the way.</summary>
    public void Stop() => throw new NotImplementedException();

    /// <summary>Puts it onto the floor nearest to a point.</summary>
    public bool Teleport(Vector2 place) => throw new NotImplementedException();
}
