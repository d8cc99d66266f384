using System.Numerics;

namespace Leaflock.Game;

/// <summary>Turns and turns, like a windmill.</summary>
public sealed class EndlessIndependentRotation : Component
{
    /// <summary>Degrees a second about its own three axes.</summary>
    internal Vector3 _rotationSpeed;

    protected override void OnFrame() =>
        Owner.SetLocalRotation(Owner.LocalRotation() * Rotations.FromDegrees(_rotationSpeed * Clock.Delta));
}
