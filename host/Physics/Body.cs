using System.Numerics;

namespace Leaflock.Host;

/// <summary>Moves its object by forces, or follows it (kinematic) and still raises contacts.</summary>
public sealed class Body : Component
{
    public bool IsKinematic { get; set; }
    public float Mass { get; set; } = 1;
    public float Gravity { get; set; } = 1;
    public float Drag { get; set; }
    public float SpinDrag { get; set; } = 0.05f;
    public bool FixedTurn { get; set; }
    public Vector2 Velocity { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }

    /// <summary>Degrees a second.</summary>
    public float Spin { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }

    public void Push(Vector2 impulse) => throw new NotImplementedException();

    public void PushAt(Vector2 impulse, Vector2 worldPoint) => throw new NotImplementedException();

    /// <summary>A force for the next physics step.</summary>
    public void AddForce(Vector2 force) => throw new NotImplementedException();
}
