/*
 * Adds a parabola per jump to the straight way of its base class.
 */
using System.Numerics;

namespace Leaflock.Host;

/// <summary>A straight way with arcs above it.</summary>
internal sealed class JumpTween(
    SceneObject target, Func<SceneObject, Vector4> read, Action<SceneObject, Vector4> write,
    Vector2 place, float height, int jumps, float seconds)
    : ValueTween<SceneObject>(target, target, read, write, new Vector4(place, 0, 0), seconds)
{
    private protected override Vector4 At(float share)
    {
        // With 2 jumps, share 0.25 gives 0.5, the full height; share 1 wraps to 0, back on the
        // ground.
        float inJump = share * Math.Max(1, jumps) % 1;
        return base.At(share) + new Vector4(0, 4 * height * inJump * (1 - inJump), 0, 0);
    }
}
