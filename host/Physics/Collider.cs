using System.Numerics;

namespace Leaflock.Host;

/// <summary>A touchable or solid outline of its object. Without a <see cref="Body"/> above it, it stands still.</summary>
public abstract class Collider : Component
{
    private Vector2[] _corners = [];
    private int _moves = -1;
    private Rect _bounds;
    private Body? _body;
    private int _grouping = -1;

    /// <summary>Reports contacts instead of pushing.</summary>
    public bool IsTrigger { get; set; }

    public Vector2 Offset { get; set => Change(ref field, value); }

    /// <summary>0 to 1: how much of its speed a thing keeps when it jumps off.</summary>
    public float Bounce { get; set; }

    public float Friction { get; set; } = 0.4f;

    /// <summary>The upright rectangle around it in the world.</summary>
    public Rect Bounds
    {
        get
        {
            Refresh();
            return _bounds;
        }
    }

    public Vector2 Center => Bounds.Center;

    /// <summary>The body that moves it, on this object or above.</summary>
    public Body? Body => Owner.GetAbove<Body>();

    /// <summary>Its outline in the world; for a circle just the middle.</summary>
    internal ReadOnlySpan<Vector2> Corners
    {
        get
        {
            Refresh();
            return _corners;
        }
    }

    /// <summary>How far it reaches beyond its corners: a circle's radius in the world.</summary>
    internal float Reach { get; private set; }

    /// <summary>Grows whenever the outline in the world changed.</summary>
    internal int Version { get; private set; }

    /// <summary>Younger ones are touched first where the picture makes no difference.</summary>
    internal int Creation { get; set; }

    /// <summary>Its place in the list of all, to be found there at once.</summary>
    internal int Place { get; set; }

    /// <summary>What the solver made of it.</summary>
    internal SolidShape? Solid { get; set; }

    public bool Contains(Vector2 worldPoint) =>
        Bounds.Contains(worldPoint) && (Reach > 0 ? Vector2.DistanceSquared(_corners[0], worldPoint) <= Reach * Reach : Outlines.Contains(_corners, worldPoint));

    /// <summary>The nearest point of the outline or inside; the point itself when it lies inside.</summary>
    public Vector2 Closest(Vector2 worldPoint)
    {
        if (Contains(worldPoint))
            return worldPoint;
        if (Reach == 0)
            return Outlines.Closest(_corners, worldPoint);

        Vector2 way = worldPoint - _corners[0];
        return _corners[0] + way * (Reach / way.Length());
    }

    protected internal override void OnEnabled()
    {
        _grouping = -1;
        Owner.Stage!.Physics.Add(this);
    }

    protected internal override void OnParentChanged() => _grouping = -1;

    protected internal override void OnDisabled() => Owner.Stage!.Physics.Remove(this);

    /// <summary>Its own points, without the offset.</summary>
    private protected abstract ReadOnlySpan<Vector2> OwnCorners();

    /// <summary>A circle's radius in the object's own space.</summary>
    private protected virtual float Round => 0;

    private protected void Change<T>(ref T field, T value)
    {
        field = value;
        _moves = -1;
    }

    /// <summary>The running body above it; looked up again only when bodies came or went.</summary>
    internal Body? MovedBy(int grouping)
    {
        if (_grouping != grouping)
        {
            _grouping = grouping;
            _body = null;
            for (SceneObject? at = Owner; at is not null && _body is null; at = at.Parent)
                _body = at.Get<Body>() is { IsRunning: true } body ? body : null;
        }

        return _body;
    }

    private void Refresh()
    {
        if (_moves == Owner.Moves)
            return;

        Matrix3x2 place = Owner.Flat;
        _moves = Owner.Moves;
        Version++;
        ReadOnlySpan<Vector2> own = OwnCorners();
        if (_corners.Length != own.Length)
            _corners = new Vector2[own.Length];

        Vector2 min = new(float.MaxValue), max = new(float.MinValue);
        for (int i = 0; i < own.Length; i++)
        {
            Vector2 corner = _corners[i] = Vector2.Transform(own[i] + Offset, place);
            (min, max) = (Vector2.Min(min, corner), Vector2.Max(max, corner));
        }

        Reach = Round * place.Stretch();
        _bounds = own.Length == 0 ? Rect.Around(Vector2.Transform(Offset, place), default) : Rect.Between(min, max).Grow(Reach);
    }
}
