/*
 * Moves its owner when a collision begins with something that has a polygon collider, by the
 * direction and depth that physics gives for the overlap.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Whatever runs into an outline is put back beside it.</summary>
public sealed class ColliderOverlapFixer : Component
{
    internal int targetLayer = Layers.All;
    internal Collider? myCollider;
    internal int _contactFilter2D = Layers.All;

    protected override void OnInitialized() => myCollider ??= Owner.Get<Collider>();

    protected override void OnCollisionEnter(Collider other)
    {
        if (!myCollider.IsAlive() || other.Owner.Get<PolygonCollider>() is null)
            return;

        // Without an overlap the way is zero: the place stays, but Z still becomes 0.
        Vector2 way = Stage.Current.Physics.Overlap(myCollider, other) is { } overlap ? overlap.Direction * overlap.Depth : default;
        Owner.Position = new Vector3(Owner.Place + way, 0);
    }
}
