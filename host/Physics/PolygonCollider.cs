using System.Numerics;

namespace Leaflock.Host;

/// <summary>Any simple outline, also one with bays.</summary>
public sealed class PolygonCollider : Collider
{
    public Vector2[] Outline { get; set => Change(ref field, value); } = [];

    private protected override ReadOnlySpan<Vector2> OwnCorners() => Outline;
}
