using System.Numerics;

namespace Leaflock.Host;

/// <summary>Moves its object by forces, or follows it (kinematic) and still raises contacts.</summary>
public sealed class Body : Component
{
    private Vector2 _force;

    public bool IsKinematic { get; set; }
    public float Mass { get; set; } = 1;
    public float Gravity { get; set; } = 1;
    public float Drag { get; set; }
    public float SpinDrag { get; set; } = 0.05f;
    public bool FixedTurn { get; set; }
    public Vector2 Velocity { get; set; }

    /// <summary>Degrees a second.</summary>
    public float Spin { get; set; }

    /// <summary>How hard it is to turn, as the solver found from its outline; 0 before, and for a mere point.</summary>
    internal float Inertia { get; set; }

    internal SolidBody? Solid { get; set; }

    public void Push(Vector2 impulse)
    {
        if (!IsKinematic)
            Velocity += impulse / Math.Max(1e-6f, Mass);
    }

    public void PushAt(Vector2 impulse, Vector2 worldPoint)
    {
        Push(impulse);
        if (!IsKinematic && !FixedTurn && Inertia > 0)
            Spin += float.RadiansToDegrees(Outlines.Cross(worldPoint - Owner.Place, impulse) / Inertia);
    }

    /// <summary>A force for the next physics step.</summary>
    public void AddForce(Vector2 force) => _force += force;

    protected internal override void OnEnabled() => Owner.Stage!.Physics.Add(this);

    protected internal override void OnDisabled() => Owner.Stage!.Physics.Remove(this);

    /// <summary>What gravity, drag and forces do within a step.</summary>
    internal void Drive(Vector2 gravity, float seconds)
    {
        if (!IsKinematic)
        {
            Velocity = (Velocity + (gravity * Gravity + _force / Math.Max(1e-6f, Mass)) * seconds) / (1 + Drag * seconds);
            Spin = FixedTurn ? 0 : Spin / (1 + SpinDrag * seconds);
        }

        _force = default;
    }

    internal Vector2 VelocityAt(Vector2 worldPoint)
    {
        Vector2 arm = worldPoint - Owner.Place;
        return Velocity + float.DegreesToRadians(Spin) * new Vector2(-arm.Y, arm.X);
    }

    /// <summary>How much speed a push at a point gives at most.</summary>
    internal float Lightness(Vector2 worldPoint)
    {
        if (IsKinematic)
            return 0;
        float turning = FixedTurn || Inertia <= 0 ? 0 : (worldPoint - Owner.Place).LengthSquared() / Inertia;
        return 1 / Math.Max(1e-6f, Mass) + turning;
    }
}
