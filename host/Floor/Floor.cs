using System.Numerics;

namespace Leaflock.Host;

/// <summary>A polygon on which people can walk, in its object's own space.</summary>
public sealed class FloorArea : Component
{
    public Vector2[] Outline { get; set; } = [];
}

/// <summary>A polygon that walkers go round: a sofa's footprint. Moving, switching or removing it changes the floor.</summary>
public sealed class FloorBlock : Component
{
    public Vector2[] Outline { get; set; } = [];
}

/// <summary>A way over the floor: its corners from start to end. May be kept and filled again.</summary>
public sealed class FloorPath
{
    public List<Vector2> Corners { get; } = [];
    public float Length { get; internal set; }

    /// <summary>False when the goal can't be reached; the corners then lead to the nearest reachable point.</summary>
    public bool IsComplete { get; internal set; }
}

/// <summary>The walkable floor of the open scenes. Baked again by itself in the frame after something changed.</summary>
public sealed class Floor
{
    /// <summary>Bakes again when something on it changed.</summary>
    internal void Step() { }

    /// <summary>Distance that walkers keep from walls and furniture.</summary>
    public float Radius { get; set; } = 0.2f;

    /// <summary>Raised after each baking.</summary>
    public event Action? OnChanged;

    /// <summary>Takes the floor as it is now, for callers who can't wait for the next frame.</summary>
    public void Bake() => OnChanged?.Invoke();

    public bool Contains(Vector2 point) => throw new NotImplementedException();

    /// <summary>The nearest walkable point within a radius.</summary>
    public bool Nearest(Vector2 point, float radius, out Vector2 found) => throw new NotImplementedException();

    /// <summary>The nearest border of the walkable floor, and how far it is.</summary>
    public bool ClosestEdge(Vector2 point, out Vector2 edge, out float distance) => throw new NotImplementedException();

    /// <summary>False when one of the ends has no floor near it.</summary>
    public bool Path(Vector2 from, Vector2 to, FloorPath path) => throw new NotImplementedException();
}
