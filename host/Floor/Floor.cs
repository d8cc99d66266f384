using System.Numerics;

namespace Leaflock.Host;

/// <summary>The walkable floor of the open scenes. Baked again by itself in the frame after something changed.</summary>
public sealed class Floor
{
    /// <summary>From farther away nobody finds onto the floor.</summary>
    private const float Near = 10;

    /// <summary>A goal this close to the floor's edge counts as standing on it.</summary>
    private const float OnEdge = 0.02f;

    private readonly List<FloorPart> _areas = [];
    private readonly List<FloorPart> _blocks = [];
    private readonly FloorMesh _mesh = new();
    private readonly FloorSearch _search;
    private bool _hasChanged;
    private bool _hasNewArea;

    public Floor() => _search = new FloorSearch(_mesh);

    /// <summary>Distance that walkers keep from walls and furniture.</summary>
    public float Radius
    {
        get;
        set
        {
            field = value;
            _hasChanged = true;
        }
    } = 0.2f;

    /// <summary>Whether something on it came, went or moved since it was baked.</summary>
    public bool HasChanged => _hasChanged || HasMoved(_areas) || HasMoved(_blocks);

    /// <summary>Raised after each baking.</summary>
    public event Action? OnChanged;

    /// <summary>Tells walkers that their way may lead through a sofa by now.</summary>
    internal int Version { get; private set; }

    /// <summary>A scene's people set off in their first frame, before the floor had its turn.</summary>
    private FloorMesh Mesh
    {
        get
        {
            if (_hasNewArea)
                Bake();
            return _mesh;
        }
    }

    /// <summary>Takes the floor as it is now, for callers who can't wait for the next frame.</summary>
    public void Bake()
    {
        _hasChanged = _hasNewArea = false;
        NoteMoves(_areas);
        NoteMoves(_blocks);
        _mesh.Bake(_areas, _blocks, Radius);
        Version++;
        OnChanged?.Invoke();
    }

    public bool Contains(Vector2 point) => Mesh.Find(point) >= 0;

    /// <summary>The nearest walkable point within a radius.</summary>
    public bool Nearest(Vector2 point, float radius, out Vector2 found)
    {
        found = point;
        return Mesh.Locate(ref found) >= 0 && Vector2.Distance(found, point) <= radius;
    }

    /// <summary>How much floor can be reached from the point nearest to this one; 1 is the most that there is.</summary>
    public float RoomAt(Vector2 point) => Mesh.Locate(ref point) is >= 0 and int triangle ? _mesh.RoomAround(triangle) : 0;

    /// <summary>The nearest border of the walkable floor, and how far it is.</summary>
    public bool ClosestEdge(Vector2 point, out Vector2 edge, out float distance)
    {
        edge = point;
        bool found = Mesh.LocateEdge(ref edge) >= 0;
        distance = found ? Vector2.Distance(edge, point) : float.PositiveInfinity;
        return found;
    }

    /// <summary>False when one of the ends has no floor near it.</summary>
    public bool Path(Vector2 from, Vector2 to, FloorPath path)
    {
        path.Clear();
        Vector2 start = from, end = to;
        int first = Mesh.Locate(ref start), last = _mesh.Locate(ref end);
        if (first < 0 || last < 0 || Vector2.Distance(start, from) > Near || Vector2.Distance(end, to) > Near)
            return false;

        if (_mesh.Island(first) != _mesh.Island(last))
        {
            end = to;
            last = _mesh.Locate(ref end, _mesh.Island(first));
        }

        // Whoever stands in a sofa's footprint first steps out of it.
        path.Add(from);
        _search.Find(first, start, last, end, path);
        path.IsComplete = Vector2.Distance(end, to) <= OnEdge;
        return true;
    }

    /// <summary>Bakes again when something on it changed.</summary>
    internal void Step()
    {
        if (HasChanged)
            Bake();
    }

    internal void Add(FloorPart part) => Change(part).Add(part);

    internal void Remove(FloorPart part) => Change(part).Remove(part);

    private static bool HasMoved(List<FloorPart> parts)
    {
        foreach (FloorPart part in parts)
            if (part.Moves != part.Owner.Moves)
                return true;
        return false;
    }

    private static void NoteMoves(List<FloorPart> parts)
    {
        foreach (FloorPart part in parts)
        {
            // Only a place that was asked for tells of its next move.
            _ = part.Owner.World;
            part.Moves = part.Owner.Moves;
        }
    }

    private List<FloorPart> Change(FloorPart part)
    {
        _hasChanged = true;
        _hasNewArea |= part is FloorArea;
        return part is FloorArea ? _areas : _blocks;
    }
}
