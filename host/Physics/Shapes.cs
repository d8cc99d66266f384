using System.Numerics;

namespace Leaflock.Host;

public sealed class BoxCollider : Collider
{
    public Vector2 Size { get; set; } = Vector2.One;
    public override Rect Bounds => throw new NotImplementedException();
    public override bool Contains(Vector2 worldPoint) => throw new NotImplementedException();
    public override Vector2 Closest(Vector2 worldPoint) => throw new NotImplementedException();
}

public sealed class CircleCollider : Collider
{
    public float Radius { get; set; } = 0.5f;
    public override Rect Bounds => throw new NotImplementedException();
    public override bool Contains(Vector2 worldPoint) => throw new NotImplementedException();
    public override Vector2 Closest(Vector2 worldPoint) => throw new NotImplementedException();
}

/// <summary>Any simple outline, also a hollow one.</summary>
public sealed class PolygonCollider : Collider
{
    public Vector2[] Outline { get; set; } = [];
    public override Rect Bounds => throw new NotImplementedException();
    public override bool Contains(Vector2 worldPoint) => throw new NotImplementedException();
    public override Vector2 Closest(Vector2 worldPoint) => throw new NotImplementedException();
}

/// <summary>Pulls a body to a point like a rubber band: dragging by a finger.</summary>
public sealed class Spring : Component
{
    public Body? Other { get; set; }

    /// <summary>Where it pulls when there is no other body.</summary>
    public Vector2 Target { get; set; }

    public Vector2 Anchor { get; set; }
    public float Length { get; set; }

    /// <summary>Swings a second.</summary>
    public float Frequency { get; set; } = 5;

    public float Damping { get; set; } = 0.7f;
}
