using System.Numerics;

namespace Leaflock.Game;

/// <summary>A star that spins up where something is to be done, and is gone again.</summary>
public sealed class StarTip : Component
{
    private Sequence? _hint;

    protected override void OnInitialized() => Owner.LocalScale = default;

    public Tween PointTo(Vector2 position, float scale, float animationTime)
    {
        Owner.Place = position;
        return PointAnim(scale, animationTime, 0);
    }

    public Sequence PointAnim(float scale, float animationTime, float delay)
    {
        // It shrinks back to the size and turns on from the angle at which it begins.
        _hint?.Kill();
        (Owner.LocalScale, Owner.Angle) = (default, 0);
        return _hint = new Sequence(Owner)
            .At(delay, Owner.ScaleTo(scale, animationTime).Loops(2, LoopKind.BackAndForth))
            .At(delay, Owner.TurnTo(360, 2 * animationTime, beyondFullTurn: true));
    }
}
