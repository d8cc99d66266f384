using System.Numerics;

namespace Leaflock.Host;

/// <summary>Colliders, bodies and questions about them. Hits come topmost drawn first.</summary>
public sealed class Physics
{
    private readonly List<Collider> _colliders = [];
    private readonly List<Body> _bodies = [];
    private readonly List<Spring> _springs = [];
    private readonly int[] _apart = new int[32];
    private readonly Contacts _contacts;
    private readonly Comparison<Collider> _topmostFirst;
    private readonly Comparison<Hit> _nearestFirst;
    private Solids? _solids;
    private int _creations;

    public Physics()
    {
        _contacts = new Contacts(this);
        _topmostFirst = CompareTopmost;
        _nearestFirst = (a, b) => a.Distance != b.Distance ? a.Distance.CompareTo(b.Distance) : CompareTopmost(a.Collider, b.Collider);
    }

    public Vector2 Gravity { get; set; } = new(0, -9.81f);

    internal List<Collider> Colliders => _colliders;
    internal List<Body> Bodies => _bodies;
    internal List<Spring> Springs => _springs;
    internal List<DepthZone> DepthZones { get; } = [];

    /// <summary>Grows when bodies come or go: colliders then look for theirs again.</summary>
    internal int Grouping { get; private set; }

    /// <summary>By default all layers collide.</summary>
    public void SetCollision(string layerA, string layerB, bool collide)
    {
        int a = Layers.Index(layerA), b = Layers.Index(layerB);
        _apart[a] = collide ? _apart[a] & ~(1 << b) : _apart[a] | 1 << b;
        _apart[b] = collide ? _apart[b] & ~(1 << a) : _apart[b] | 1 << a;
    }

    /// <summary>The mask of all layers with which an object collides.</summary>
    public int LayersMeeting(SceneObject x) => ~_apart[BitOperations.Log2((uint)x.LayerBit)];

    /// <summary>The topmost drawn collider at a point of the world.</summary>
    public Collider? At(Vector2 point, int layers = Layers.All)
    {
        Collider? topmost = null;
        foreach (Collider collider in _colliders)
            if (Counts(collider, layers) && collider.Contains(point) && (topmost is null || CompareTopmost(collider, topmost) < 0))
                topmost = collider;
        return topmost;
    }

    /// <summary>All at a point, topmost first. The list is filled anew.</summary>
    public void At(Vector2 point, List<Collider> into, int layers = Layers.All)
    {
        into.Clear();
        foreach (Collider collider in _colliders)
            if (Counts(collider, layers) && collider.Contains(point))
                into.Add(collider);
        into.Sort(_topmostFirst);
    }

    /// <summary>All whose bounds and outline touch the circle, topmost first.</summary>
    public void Near(Vector2 point, float radius, List<Collider> into, int layers = Layers.All)
    {
        into.Clear();
        Rect around = Rect.Around(point, new Vector2(2 * radius + 1e-5f));
        foreach (Collider collider in _colliders)
            if (Counts(collider, layers) && collider.Bounds.Overlaps(around) && Vector2.DistanceSquared(collider.Closest(point), point) <= radius * radius)
                into.Add(collider);
        into.Sort(_topmostFirst);
    }

    /// <summary>The first hit on the way; what the start lies in counts.</summary>
    public Hit? Ray(Vector2 from, Vector2 direction, float length = 1000, int layers = Layers.All)
    {
        Vector2 way = Way(direction, length);
        Hit? first = null;
        foreach (Collider collider in _colliders)
            if (Counts(collider, layers) && Rays.Meet(collider, from, way, out Hit hit) && (first is not { } best || _nearestFirst(hit, best) < 0))
                first = hit;
        return first;
    }

    /// <summary>All on the way, the nearest first; at equal distance the topmost.</summary>
    public void Ray(Vector2 from, Vector2 direction, float length, List<Hit> into, int layers = Layers.All)
    {
        into.Clear();
        Vector2 way = Way(direction, length);
        foreach (Collider collider in _colliders)
            if (Counts(collider, layers) && Rays.Meet(collider, from, way, out Hit hit))
                into.Add(hit);
        into.Sort(_nearestFirst);
    }

    /// <summary>All that a box meets on a straight way, topmost first; what it lies in at the start counts.</summary>
    public void Box(Vector2 middle, Vector2 size, float angle, Vector2 direction, float length, List<Collider> into, int layers = Layers.All)
    {
        into.Clear();
        Sweep sweep = new(middle, size, angle, Way(direction, length));
        foreach (Collider collider in _colliders)
            if (Counts(collider, layers) && sweep.Meets(collider))
                into.Add(collider);
        into.Sort(_topmostFirst);
    }

    /// <summary>Whether two colliders overlap now.</summary>
    public bool Touching(Collider a, Collider b) => a.IsRunning && b.IsRunning && Outlines.Touch(a, b);

    /// <summary>How the first of two colliders gets out of the second; none when it isn't in it.</summary>
    public Overlap? Overlap(Collider own, Collider other) => own.IsRunning && other.IsRunning ? Host.Overlap.Of(own, other) : null;

    internal void Step(float seconds)
    {
        foreach (Body body in _bodies)
        {
            if (body.IsKinematic)
                continue;

            _solids ??= new Solids(this);
            _solids.Step(seconds);
            break;
        }

        _contacts.Step();
    }

    internal bool Collide(Collider a, Collider b) => (MaskOf(a) & b.Owner.LayerBit) != 0;

    /// <summary>The layers with which a collider has to do.</summary>
    internal int MaskOf(Collider collider) => LayersMeeting(collider.Owner);

    internal void Add(Collider collider)
    {
        if (collider.Creation == 0)
            collider.Creation = ++_creations;
        collider.Place = _colliders.Count;
        _colliders.Add(collider);
    }

    internal void Remove(Collider collider)
    {
        // The last one takes its place: a closing scene removes hundreds.
        Collider last = _colliders[^1];
        _colliders[collider.Place] = last;
        last.Place = collider.Place;
        _colliders.RemoveAt(_colliders.Count - 1);
        _solids?.Drop(collider);
    }

    internal void Add(Body body)
    {
        _bodies.Add(body);
        Grouping++;
    }

    internal void Remove(Body body)
    {
        _bodies.Remove(body);
        Grouping++;
        _solids?.Drop(body);
    }

    internal void Add(Spring spring) => _springs.Add(spring);

    internal void Remove(Spring spring) => _springs.Remove(spring);

    private static bool Counts(Collider collider, int layers) => (collider.Owner.LayerBit & layers) != 0 && !collider.IsDestroyed;

    private static Vector2 Way(Vector2 direction, float length) =>
        direction == default ? default : Vector2.Normalize(direction) * Math.Min(length, 1e6f);

    private static int CompareTopmost(Collider a, Collider b)
    {
        int drawn = a.Owner == b.Owner ? 0 : a.Owner.Stage!.World.Compare(b.Owner, a.Owner);
        return drawn != 0 ? drawn : b.Creation.CompareTo(a.Creation);
    }
}
