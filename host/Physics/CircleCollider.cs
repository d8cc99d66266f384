using System.Numerics;

namespace Leaflock.Host;

/// <summary>Stays round: an object stretched to one side counts with its larger scale.</summary>
public sealed class CircleCollider : Collider
{
    private static readonly Vector2[] _middle = [default];

    public float Radius { get; set => Change(ref field, value); } = 0.5f;

    private protected override float Round => Radius;

    private protected override ReadOnlySpan<Vector2> OwnCorners() => _middle;
}
