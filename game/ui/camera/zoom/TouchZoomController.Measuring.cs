/*
 * Measures two fingers and reports the result as pinch events. StartPinch must come first, since
 * it stores the positions and the distance with which UpdatePinch compares. Each update works out
 * the movement since the last one, raises the events and ends by remembering the present positions
 * for the next. Turn and Rise turn the raw movement into an angle and a common upward way.
 */
using System.Numerics;

namespace Leaflock.Game;

// How far the two fingers went apart, turned and rose.
public sealed partial class TouchZoomController
{
    private void StartPinch(Vector2 first, Vector2 second)
    {
        (pinchStartPositions[0], pinchStartPositions[1]) = (first, second);
        pinchStartDistance = GetPinchDistance(first, second);
        OnPinchStart?.Invoke((first + second) / 2, pinchStartDistance);
        pinchRotationVectorStart = second - first;
        totalFingerMovement = 0;
        Remember(first, second);
    }

    private void UpdatePinch(Vector2 first, Vector2 second)
    {
        float distance = GetPinchDistance(first, second);
        Vector2 center = (first + second) / 2;
        // As a share of the screen, so that the thresholds don't depend on the resolution: 54
        // pixels up on a height of 1080 are 0.05.
        Vector2 moveA = (first - touchPositionLastFrame[0]) / Device.Screen;
        Vector2 moveB = (second - touchPositionLastFrame[1]) / Device.Screen;
        // Adds the length of both ways and so never shrinks during a pinch, even if the fingers go
        // back. NoteTilt waits for it before deciding.
        totalFingerMovement += moveA.Length() + moveB.Length();

        OnPinchUpdate?.Invoke(center, distance, pinchStartDistance);
        // The angle and the rise are only worked out if somebody listens.
        if (OnPinchUpdateExtended is not null)
        {
            float angle = Turn(pinchVectorLastFrame, second - first);
            // The change of distance in pixels, by which the angle is divided below: 2 degrees
            // over 4 pixels give 0.5. No change gives 0 instead of a division by zero.
            float grown = Math.Abs(pinchVectorLastFrame.Length() - (second - first).Length());
            OnPinchUpdateExtended(new PinchUpdateData
            {
                pinchCenter = center,
                pinchDistance = distance,
                pinchStartDistance = pinchStartDistance,
                pinchAngleDelta = angle,
                pinchAngleDeltaNormalized = CameraMath.Same(grown, 0) ? 0 : angle / grown,
                pinchTiltDelta = Rise(moveA, moveB, second - first),
                pinchTotalFingerMovement = totalFingerMovement,
            });
        }

        // Must follow the measuring, which needs the positions of the last frame.
        Remember(first, second);
        // Repeated on each update of the pinch, and skipped if the observing camera is gone.
        _cameraObserve.Alive()?.AddBlocker(Owner, Reason);
    }

    private void Remember(Vector2 first, Vector2 second)
    {
        pinchVectorLastFrame = second - first;
        (touchPositionLastFrame[0], touchPositionLastFrame[1]) = (first, second);
    }

    /// <summary>
    /// Degrees has no sign, so the cross product supplies it: from (1, 0) to (0, 1) it is 1 and the
    /// angle 90, the other way round -90.
    /// </summary>
    private static float Turn(Vector2 before, Vector2 now)
    {
        if (CameraMath.Same((before - now).Length(), 0))
            return 0;

        float angle = CameraMath.Degrees(new Vector3(before, 0), new Vector3(now, 0));
        return before.X * now.Y - before.Y * now.X < 0 ? -angle : angle;
    }

    /// <summary>Counts only while both go the same way, side by side.</summary>
    private float Rise(Vector2 moveA, Vector2 moveB, Vector2 between)
    {
        Vector2 a = CameraMath.Unit(moveA), b = CameraMath.Unit(moveB);
        // Both must move mostly up or mostly down, in the same sense, and the line between them
        // must be flat enough. Moves of 0.02 and 0.03 straight up then give 0.025.
        bool isRise = a.Y < 0 == b.Y < 0
            && Math.Abs(a.Y) > tiltMoveDotTreshold
            && Math.Abs(b.Y) > tiltMoveDotTreshold
            && Math.Abs(CameraMath.Unit(between).X) >= tiltHorizontalDotThreshold;
        return isRise ? (moveA.Y + moveB.Y) / 2 : 0;
    }
}
