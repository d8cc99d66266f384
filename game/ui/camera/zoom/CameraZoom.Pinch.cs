/*
 * Turns pinch events into the size and place of the view. The start of a pinch stores what later
 * steps compare with, and the updates only store new targets. PinchStep, called from OnLateFrame,
 * then eases towards those targets, turns and zooms the view, and last shifts it so that the world
 * point first touched lies under the fingers again. A pinch that only tilts leaves PinchStep
 * early.
 */
using System.Numerics;

namespace Leaflock.Game;

// From the fingers to the size and place of the view.
public sealed partial class CameraZoom
{
    private float pinchStartCamZoomSize;
    private Vector3 pinchStartIntersectionCenter;
    private Vector2 pinchCenterCurrent;
    private float pinchDistanceCurrent;
    private float pinchDistanceStart;
    private Vector2 pinchCenterCurrentLerp;
    private float pinchDistanceCurrentLerp;

    public void InputControllerOnPinchStart(Vector2 pinchCenter, float pinchDistance)
    {
        pinchStartCamZoomSize = CamZoom;
        // Taken with the size and place the view has now; PinchStep measures its shift against
        // this point.
        pinchStartIntersectionCenter = PlanePointAt(pinchCenter);
        pinchCenterCurrent = pinchCenterCurrentLerp = pinchCenter;
        pinchDistanceCurrent = pinchDistanceStart = pinchDistanceCurrentLerp = pinchDistance;
        IsPinching = true;
        ResetGestures();
    }

    public void InputControllerOnPinchUpdate(PinchUpdateData data)
    {
        NoteTilt(data);
        // Until NoteTilt has decided between tilt and zoom, distance and angle are not taken over,
        // so the view holds still.
        if (!isTiltModeEvaluated)
            return;

        if (isPinchModeExclusive)
        {
            pinchCenterCurrent = data.pinchCenter;
            if (IsZoomAfterAll(data))
                RestartAsZoom(data);
        }

        pinchDistanceCurrent = data.pinchDistance;
        NoteRotation(data);
    }

    public void InputControllerOnPinchStop()
    {
        IsPinching = false;
        isPinchTiltMode = false;
        isTiltModeEvaluated = false;
    }

    private void PinchStep()
    {
        if (!IsPinching)
        {
            SpringTiltBack();
            return;
        }

        if (!isTiltModeEvaluated || TiltByFingers())
            return;

        // The order matters: the lock decides whether Smooth moves the angle, and the shift below
        // needs the final turn and size, since both change which world point lies under the
        // fingers.
        UnlockRotation();
        Smooth();
        RotateByFingers();
        Zoom();
        Vector3 moved = PlanePointAt(pinchCenterCurrentLerp) - pinchStartIntersectionCenter;
        Owner.Position = GetClampToBoundaries(Owner.Position - moved);
    }

    private void Smooth()
    {
        // At 60 frames a second and a factor of 15 a quarter of the remaining way is covered each
        // frame. The clamp keeps a long frame from overshooting.
        float share = IsSmoothingEnabled ? Math.Clamp(Clock.Delta * camFollowFactor, 0, 1) : 1;
        pinchCenterCurrentLerp = Vector2.Lerp(pinchCenterCurrentLerp, pinchCenterCurrent, share);
        pinchDistanceCurrentLerp = float.Lerp(pinchDistanceCurrentLerp, pinchDistanceCurrent, share);
        if (!isRotationLock)
            pinchAngleCurrentLerp = float.Lerp(pinchAngleCurrentLerp, pinchAngleCurrent, share);
    }

    private void Zoom()
    {
        float distance = pinchDistanceStart + (pinchDistanceCurrentLerp - pinchDistanceStart) * customZoomSensitivity;
        // Fingers twice as far apart halve the size: from 0.2 to 0.4, a size of 8 becomes 4. With
        // a sensitivity of 0.5 the distance counts as 0.3 and the size becomes 5.33.
        float size = pinchStartCamZoomSize * pinchDistanceStart / Math.Max(distance, 0.0001f);
        // While the fingers are down the size may pass the limits by the margin; SpringBack
        // removes the excess afterwards.
        size = Math.Clamp(size, camZoomMin - camOverzoomMargin, camZoomMax + camOverzoomMargin);
        if (enableZoomTilt)
            UpdateTiltForAutoTilt(size);
        CamZoom = size;
    }
}
