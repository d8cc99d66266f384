using System.Numerics;

namespace Leaflock.Game;

/// <summary>Turns its object a little every frame.</summary>
public sealed class EndlessRotation : Component
{
    internal Vector3 current_speed = new(0, 0, 1);
    private Vector3 rotate_per_frame;

    /// <summary>Degrees a frame about each axis.</summary>
    public Vector3 speed
    {
        get => current_speed;
        set => current_speed = rotate_per_frame = value;
    }

    protected override void OnInitialized() => speed = current_speed;

    protected override void OnFrame() => Owner.LocalTurn += rotate_per_frame;
}
