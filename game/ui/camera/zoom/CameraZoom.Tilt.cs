/*
 * Tilts the view by two rising fingers, by the zoom or by a spring at the ends of the range.
 * NoteTilt sums the rise and decides once what the pinch is; TiltByFingers applies the sum from
 * PinchStep, and SpringTiltBack works there when no pinch is on. Zoom reaches the same code
 * through UpdateTiltForAutoTilt. These ways meet in UpdateCameraTilt, which turns the view about
 * the point at its centre, holds it between the tilt limits and computes the boundaries again.
 */
using System.Numerics;

namespace Leaflock.Game;

// Two fingers that rise together tilt the view. Off in every scene whose world is flat.
public sealed partial class CameraZoom
{
    private const float pinchDistanceForTiltBreakout = 0.05f;
    private const float pinchAccumBreakout = 0.025f;

    internal bool enableTilt;
    internal float tiltAngleMin = 45;
    internal float tiltAngleMax = 90;
    internal bool enableZoomTilt;
    internal float zoomTiltAngleMin = 45;
    internal float zoomTiltAngleMax = 90;
    internal float pinchModeDetectionMoveTreshold = 0.025f;
    internal float pinchTiltModeThreshold = 0.0075f;
    internal float pinchTiltSpeed = 180;
    internal bool enableOvertiltSpring;
    internal float camOvertiltMargin = 5;
    internal float tiltBackSpringFactor = 30;
    internal float minOvertiltSpringPositionThreshold = 0.1f;

    private float pinchTiltCurrent;
    private float pinchTiltAccumulated;
    private float pinchTiltLastFrame;
    private bool isTiltModeEvaluated;
    private bool isPinchTiltMode;

    public Vector3 GetTiltRotationAxis() => Right;

    /// <summary>90 looks straight at the plane.</summary>
    public float GetCurrentTiltAngleDeg(Vector3 axis) => CameraMath.Degrees(Vector3.Cross(axis, RefPlane.Normal), Forward);

    public void ResetZoomTilt() => UpdateTiltForAutoTilt(CamZoom);

    private void ResetGestures()
    {
        isRotationActivated = false;
        ResetPinchRotation(0);
        pinchTiltLastFrame = pinchTiltCurrent = pinchTiltAccumulated = 0;
        isPinchTiltMode = false;
        // Without tilting there is nothing to decide, so the first update may zoom at once.
        isTiltModeEvaluated = !enableTilt;
    }

    /// <summary>Decides once per pinch, after the first bit of the way, whether it tilts or zooms.</summary>
    private void NoteTilt(PinchUpdateData data)
    {
        if (!enableTilt)
            return;

        // One sum keeps the sign and the other doesn't: 0.02 up and 0.02 down leave 0 in the first
        // and 0.04 in the second.
        pinchTiltCurrent += data.pinchTiltDelta;
        pinchTiltAccumulated += Math.Abs(data.pinchTiltDelta);
        if (isTiltModeEvaluated || data.pinchTotalFingerMovement <= pinchModeDetectionMoveTreshold)
            return;

        isTiltModeEvaluated = true;
        // With the default thresholds, fingers that have moved 0.03 in all and risen by 0.01 tilt;
        // risen by 0.005, they zoom.
        isPinchTiltMode = Math.Abs(pinchTiltCurrent) > pinchTiltModeThreshold;
        // A tilting pinch is held at the centre of the view, not under the fingers, so the point
        // to compare with must be the centre too.
        if (isPinchTiltMode && isPinchModeExclusive)
            pinchStartIntersectionCenter = GetIntersectionPoint(GetCamCenterRay());
    }

    private bool IsZoomAfterAll(PinchUpdateData data)
    {
        if (!isPinchTiltMode)
            return false;

        // The fingers hardly rose but changed their distance by more than 0.05, so the pinch is a
        // zoom. Enough turning has the same effect.
        bool hasSpread = pinchTiltAccumulated < pinchAccumBreakout
            && Math.Abs(pinchDistanceStart - data.pinchDistance) > pinchDistanceForTiltBreakout;
        return hasSpread || enableRotation && Math.Abs(pinchAngleCurrent) > rotationLockThreshold;
    }

    private void RestartAsZoom(PinchUpdateData data)
    {
        // Starting anew takes the present size and distance as the base, so the view doesn't jump.
        // It also clears the decision, which must therefore be set again afterwards.
        InputControllerOnPinchStart(data.pinchCenter, data.pinchDistance);
        isTiltModeEvaluated = true;
        isPinchTiltMode = false;
    }

    /// <summary>True when tilting is all that this pinch does.</summary>
    private bool TiltByFingers()
    {
        // An exclusive pinch that zooms doesn't tilt. Without exclusiveness the tilt is applied
        // and false is returned, so that PinchStep goes on to zoom.
        if (!enableTilt || !isPinchTiltMode && isPinchModeExclusive)
            return false;

        // Rising fingers make the angle smaller: a rise of 0.1 at a speed of 180 gives -18
        // degrees.
        UpdateCameraTilt((pinchTiltLastFrame - pinchTiltCurrent) * pinchTiltSpeed);
        pinchTiltLastFrame = pinchTiltCurrent;
        if (!isPinchTiltMode || !isPinchModeExclusive)
            return false;

        DoPositionUpdateForTilt(isSpringBack: false);
        return true;
    }

    private void SpringTiltBack()
    {
        if (!enableTilt || !enableOvertiltSpring)
            return;

        float factor = ComputeOvertiltSpringBackFactor(camOvertiltMargin);
        if (Math.Abs(factor) <= minOvertiltSpringPositionThreshold)
            return;

        // Each frame covers a share of the way, half of it at 60 frames a second and a factor of
        // 30; the minimum of 1 prevents overshooting.
        UpdateCameraTilt(factor * Math.Min(1, Clock.Delta * tiltBackSpringFactor));
        DoPositionUpdateForTilt(isSpringBack: true);
    }

    /// <summary>
    /// The margin lies inside the limits. With limits of 45 and 90 and a margin of 5, a tilt of 47
    /// gives 3, a tilt of 88 gives -3, and between 50 and 85 it is 0.
    /// </summary>
    private float ComputeOvertiltSpringBackFactor(float margin)
    {
        float tilt = GetCurrentTiltAngleDeg(GetTiltRotationAxis());
        return tilt < tiltAngleMin + margin ? tiltAngleMin + margin - tilt
            : tilt > tiltAngleMax - margin ? tiltAngleMax - margin - tilt
            : 0;
    }

    private void UpdateTiltForAutoTilt(float newSize)
    {
        // The nearest zoom gets the smallest angle. With sizes from 4 to 12 and angles from 45 to
        // 90, a size of 8 is a share of 0.5 and aims at 67.5 degrees.
        float share = Math.Clamp((newSize - camZoomMin) / (camZoomMax - camZoomMin), 0, 1);
        float goal = float.Lerp(zoomTiltAngleMin, zoomTiltAngleMax, share);
        UpdateCameraTilt(goal - GetCurrentTiltAngleDeg(GetTiltRotationAxis()));
    }

    private void UpdateCameraTilt(float angle)
    {
        Vector3 axis = GetTiltRotationAxis();
        // Turning about the point the camera looks at keeps that point in the middle of the view.
        Vector3 pivot = GetIntersectionPoint((Owner.Position, Forward));
        RotateAround(pivot, axis, angle);
        ClampCameraTilt(pivot, axis);
        ComputeCamBoundaries();
    }

    /// <summary>
    /// Turns back by just the excess, about the same pivot and axis as the turn before: 40 degrees
    /// with a minimum of 45 turns by 5.
    /// </summary>
    private void ClampCameraTilt(Vector3 pivot, Vector3 axis)
    {
        float tilt = GetCurrentTiltAngleDeg(axis);
        if (tilt < tiltAngleMin)
            RotateAround(pivot, axis, tiltAngleMin - tilt);
        else if (tilt > tiltAngleMax)
            RotateAround(pivot, axis, tiltAngleMax - tilt);
    }

    /// <summary>
    /// Brings the point held by the pinch back to its place on the screen. A spring back without
    /// exclusive pinches has no such point to keep and is only clamped.
    /// </summary>
    private void DoPositionUpdateForTilt(bool isSpringBack)
    {
        bool isCentred = isSpringBack || isPinchTiltMode && isPinchModeExclusive;
        Vector3 point = GetIntersectionPoint(isCentred ? GetCamCenterRay() : RayThrough(pinchCenterCurrentLerp));
        Vector3 moved = isSpringBack && !isPinchModeExclusive ? default : point - pinchStartIntersectionCenter;
        Owner.Position = GetClampToBoundaries(Owner.Position - moved);
    }

    private (Vector3 Origin, Vector3 Direction) GetCamCenterRay() => RayThrough(Device.Screen / 2);
}
