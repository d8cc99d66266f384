/*
 * Moves an object along a Route: Aim fills in the stops once the start is known, and At turns a
 * share into a distance walked on it.
 */
using System.Numerics;

namespace Leaflock.Host;

/// <summary>Walks a route whose stops stay where they are.</summary>
internal sealed class PathTween(
    SceneObject target, Func<SceneObject, Vector4> read, Action<SceneObject, Vector4> write,
    IReadOnlyList<Vector2> points, float seconds, bool curved, Action<int>? passed)
    : ValueTween<SceneObject>(target, target, read, write, points.Count > 0 ? new Vector4(points[^1], 0, 0) : read(target), seconds)
{
    private readonly Route _route = new(points.Count + 1, curved, passed);

    private protected override float Way => _route.Length;

    private protected override void Aim()
    {
        base.Aim();
        // With IsFrom the route is laid out from End, and At walks it backwards.
        Vector2 start = IsFrom ? Flat(End) : Flat(Start);
        _route.Stops[0] = start;
        for (int i = 0; i < points.Count; i++)
            _route.Stops[i + 1] = IsRelative ? start + points[i] : points[i];
        _route.Lay();
    }

    private protected override Vector4 At(float share)
    {
        // Added rounds come as shares beyond 1: 1.25 is round 1 at 0.25, shifted by one whole
        // route. Exactly 1 still counts as the end of round 0.
        float round = LoopKind == LoopKind.Add ? MathF.Max(0, MathF.Ceiling(share) - 1) : 0;
        Vector2 place = _route.At((IsFrom ? 1 - (share - round) : share - round) * Way);
        return new Vector4(place + round * (_route.Stops[^1] - _route.Stops[0]), 0, 0);
    }

    private static Vector2 Flat(Vector4 value) => new(value.X, value.Y);
}
