using System.Numerics;

namespace Leaflock.Host;

/// <summary>Walks its object over the floor. Switching it off leaves the object free to be placed anywhere.</summary>
public sealed class Walker : Component
{
    private const float OnFloor = 0.1f;

    private readonly FloorPath _path = new();
    private int _corner;
    private int _version;
    private float _behindCorner;
    private bool _isLost;
    private float _pace;

    public float Speed { get; set; } = 3.5f;

    /// <summary>Seconds to reach full speed; 0 starts at once.</summary>
    public float SpeedUpTime { get; set; }

    /// <summary>Where it goes; the way is known in the same frame.</summary>
    public Vector2 Destination { get; private set; }

    public bool IsOnFloor => IsRunning && Floor.Nearest(Owner.Place, OnFloor, out _);

    public bool HasPath { get; private set; }

    /// <summary>Left to walk: never 0 before the way is known, exactly 0 on arrival, endless when there is no way.</summary>
    public float Remaining =>
        HasPath ? Math.Max(float.Epsilon, Vector2.Distance(Owner.Place, _path.Corners[_corner]) + _behindCorner)
        : _isLost ? float.PositiveInfinity : 0;

    /// <summary>Units a second, as it moves now.</summary>
    public Vector2 Velocity { get; private set; }

    /// <summary>Holds it on its way without forgetting it.</summary>
    public bool IsStopped { get; set; }

    private Floor Floor => Owner.Stage!.Floor;

    /// <summary>False when there is no way at all. An incomplete way leads to its nearest reachable point.</summary>
    public bool GoTo(Vector2 destination)
    {
        if (!IsRunning)
            return false;

        Destination = destination;
        _version = Floor.Version;
        _isLost = !Floor.Path(Owner.Place, destination, _path);
        HasPath = _path.Corners.Count > 1;
        if (HasPath)
            AimAt(1);
        return !_isLost;
    }

    /// <summary>Forgets the way.</summary>
    public void Stop()
    {
        (HasPath, _isLost, Velocity, _pace) = (false, false, default, 0);
        _path.Clear();
    }

    /// <summary>Puts it onto the floor nearest to a point.</summary>
    public bool Teleport(Vector2 place)
    {
        if (!IsRunning || !Floor.Nearest(place, float.MaxValue, out Vector2 found))
            return false;

        Owner.Place = found;
        return !HasPath || GoTo(Destination);
    }

    protected internal override void OnDisabled() => Stop();

    internal override void OnWalk()
    {
        // Something was placed, perhaps in its way; whoever was lost may find through now.
        if ((HasPath || _isLost) && _version != Floor.Version)
            GoTo(Destination);
        if (!HasPath || IsStopped)
        {
            (Velocity, _pace) = (default, 0);
            return;
        }

        float seconds = Clock.Delta;
        if (seconds <= 0)
            return;

        _pace = SpeedUpTime <= 0 ? Speed : Math.Min(Speed, _pace + Speed / SpeedUpTime * seconds);
        Vector2 from = Owner.Place, to = Advance(from, _pace * seconds);
        Velocity = HasPath ? (to - from) / seconds : default;
        Owner.Place = to;
    }

    private Vector2 Advance(Vector2 place, float step)
    {
        while (true)
        {
            Vector2 corner = _path.Corners[_corner];
            float distance = Vector2.Distance(place, corner);
            if (distance > step)
                return place + (corner - place) * (step / distance);

            place = corner;
            step -= distance;
            if (_corner + 1 == _path.Corners.Count)
            {
                HasPath = false;
                return place;
            }

            AimAt(_corner + 1);
        }
    }

    private void AimAt(int corner)
    {
        _corner = corner;
        _behindCorner = 0;
        for (int i = corner + 1; i < _path.Corners.Count; i++)
            _behindCorner += Vector2.Distance(_path.Corners[i - 1], _path.Corners[i]);
    }
}
