using System.Numerics;

namespace Leaflock.Game;

/// <summary>What two fingers did since the last frame. Distances count in widths and heights of the screen.</summary>
public sealed class PinchUpdateData
{
    public Vector2 pinchCenter;
    public float pinchDistance;
    public float pinchStartDistance;

    /// <summary>Degrees, counter-clockwise.</summary>
    public float pinchAngleDelta;
    public float pinchAngleDeltaNormalized;

    /// <summary>Both fingers together, upwards.</summary>
    public float pinchTiltDelta;
    public float pinchTotalFingerMovement;
}
