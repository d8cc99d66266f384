using System.Numerics;

namespace Leaflock.Host;

/// <summary>A touchable or solid outline of its object. Without a <see cref="Body"/> above it, it stands still.</summary>
public abstract class Collider : Component
{
    /// <summary>Reports contacts instead of pushing.</summary>
    public bool IsTrigger { get; set; }

    public Vector2 Offset { get; set; }

    /// <summary>0 to 1: how much of its speed a thing keeps when it jumps off.</summary>
    public float Bounce { get; set; }

    public float Friction { get; set; } = 0.4f;

    /// <summary>The upright rectangle around it in the world.</summary>
    public abstract Rect Bounds { get; }

    public Vector2 Center => Bounds.Center;

    /// <summary>The body that moves it, on this object or above.</summary>
    public Body? Body => Owner.GetAbove<Body>();

    public abstract bool Contains(Vector2 worldPoint);

    /// <summary>The nearest point of the outline or inside; the point itself when it lies inside.</summary>
    public abstract Vector2 Closest(Vector2 worldPoint);
}
