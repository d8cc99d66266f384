/*
 * Collects the angle by which two fingers turn and applies it to the view. NoteRotation sums the
 * angle on each update, UnlockRotation waits until the sum is large enough, and RotateByFingers
 * turns the view by what Smooth has added since the last step. RotateAround does the turning for
 * the tilt as well.
 */
using System.Numerics;

namespace Leaflock.Game;

// Two fingers that turn about one another turn the view.
public sealed partial class CameraZoom
{
    internal bool enableRotation;
    internal float rotationDetectionDeltaThreshold = 0.25f;
    internal float rotationMinPinchDistance = 0.125f;
    internal float rotationLockThreshold = 2.5f;

    private float pinchAngleCurrent;
    private float pinchAngleCurrentLerp;
    private float pinchAngleLastFrame;
    private bool isRotationLock = true;
    private bool isRotationActivated;

    public Vector3 GetRotationAxis() => RefPlane.Normal;

    /// <summary>
    /// With the three angles equal, the next step has no difference to apply and the view doesn't
    /// jump.
    /// </summary>
    public void ResetPinchRotation(float angle)
    {
        pinchAngleCurrent = pinchAngleCurrentLerp = pinchAngleLastFrame = angle;
        isRotationLock = true;
    }

    private void NoteRotation(PinchUpdateData data)
    {
        if (!enableRotation)
            return;

        // Turns that are small against the change in distance are left out, so that a plain zoom
        // doesn't gather an angle.
        if (Math.Abs(data.pinchAngleDeltaNormalized) > rotationDetectionDeltaThreshold)
            pinchAngleCurrent += data.pinchAngleDelta;

        // The direction between two close fingers means little.
        bool isWide = pinchDistanceCurrent > rotationMinPinchDistance;
        // When the fingers first come wide enough apart, what was summed while they were close is
        // thrown away.
        if (isWide && !isRotationActivated)
            ResetPinchRotation(0);
        isRotationActivated = isWide;
    }

    private void UnlockRotation()
    {
        // Once open, the lock stays open until ResetPinchRotation, even if the fingers turn back
        // below the threshold.
        if (isRotationActivated && Math.Abs(pinchAngleCurrent) >= rotationLockThreshold)
            isRotationLock = false;
    }

    private void RotateByFingers()
    {
        if (!isRotationActivated || isRotationLock)
            return;

        // Only the part not yet applied: if the eased angle goes from 3 to 4 degrees, the view
        // turns by 1.
        RotateAround(new Vector3(pinchCenterCurrent, 0), GetRotationAxis(), pinchAngleCurrentLerp - pinchAngleLastFrame);
        pinchAngleLastFrame = pinchAngleCurrentLerp;
        // A turned view covers another part of the plane, so the old limits no longer fit.
        ComputeCamBoundaries();
    }

    private void RotateAround(Vector3 pivot, Vector3 axis, float angle)
    {
        if (angle == 0)
            return;

        Quaternion turn = Quaternion.CreateFromAxisAngle(axis, float.DegreesToRadians(angle));
        Owner.Position = pivot + Vector3.Transform(Owner.Position - pivot, turn);

        // Back to degrees: first about the up axis, then the right one, then the view's own.
        Vector3 forward = Vector3.Transform(Forward, turn), right = Vector3.Transform(Right, turn), up = Vector3.Transform(Up, turn);
        // Looking straight down, forward.Y is -1 and the first angle 90; looking along +x, the
        // second is 90. The clamp keeps rounding from giving Asin a value outside its range.
        Owner.LocalTurn = new Vector3(
            float.RadiansToDegrees(MathF.Asin(Math.Clamp(-forward.Y, -1, 1))),
            float.RadiansToDegrees(MathF.Atan2(forward.X, forward.Z)),
            float.RadiansToDegrees(MathF.Atan2(right.Y, up.Y)));
    }
}
