/*
 * Turns the pointer into gestures of a single finger with id 0. Each frame HandleInput first
 * refreshes the finger's record, then handles press, hold and release in that order, so that a
 * press and release seen in the same frame still come out in sequence. The record lives in the
 * inherited _fingerDatas, and the gestures go out through InvokeEvent or the inherited Begin and
 * Release.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Reads the mouse, or the first finger, as one pointer.</summary>
public sealed class EditorInput(Camera? renderCamera, float halfSecondDuration = 0.35f) : InputService(renderCamera)
{
    private readonly float _halfSecondDuration = halfSecondDuration;

    private static Input Input => Stage.Current.Input;

    public override void HandleInput()
    {
        // While this returns early, records already listed are neither refreshed nor released.
        if (!EnableInput || RenderCamera is null)
            return;

        bool overInterface = IsPointerOverUIGameObject();
        // The pattern names the index and tests it at once; a negative one means that the finger
        // isn't listed. Refreshing comes first so that the gestures below carry this frame's
        // place.
        if (IndexOf(0) is var known and >= 0)
            Refresh(_fingerDatas[known], overInterface);
        if (Input.MouseDown)
            Begin(overInterface);
        if (Input.MouseHeld)
            Hold(Finger(overInterface));
        if (Input.MouseUp)
            Release(Finger(overInterface));
    }

    public override Vector2 GetCurrentInput(int fingerId)
    {
        // A listed finger answers with its stored place in the world. An unknown id is logged and
        // answered with the mouse's place seen by the main camera, or zero without one.
        if (IndexOf(fingerId) is var at and >= 0)
            return _fingerDatas[at].worldPos;

        Log.Write($"NO SUCH ID {fingerId}");
        return Camera.Main?.ToWorld(Input.MousePlace) ?? default;
    }

    public override Vector3 GetTouchPosition() => new(Input.MousePlace, 0);

    public override bool IsPointerOverUIGameObject() => Extensions.IsPointerOverUIObject();

    public Collider[] GetRaycastAll()
    {
        TryGetRaycastAll(Camera.Main?.ToWorld(Input.MousePlace) ?? default, out Collider[] hits);
        return hits;
    }

    private void Begin(bool overInterface)
    {
        // One let go while the input was blocked is still listed, and would be taken for this one.
        while (IndexOf(0) is var old and >= 0)
            _fingerDatas.RemoveAt(old);

        // Calls the inherited Begin that takes a finger, not this method again.
        Begin(AddFinger(0, Input.MousePlace, overInterface));
    }

    private void Hold(FingerData finger)
    {
        // A way along one axis alone is no move.
        Vector2 way = WayThisFrame();
        // A step of (3, 1) counts, one of (3, 0) doesn't. Once _moved is set, later steps of the
        // press raise no further Moved.
        if (way.X != 0 && way.Y != 0 && !_moved)
        {
            _moved = true;
            IsDragging = true;
            InvokeEvent(0, CustomTouchPhase.Moved, finger);
            // Tested only at the step that starts the move: with the default of 0.35, a timer at
            // 0.4 gives both gestures, one at 0.2 only Moved.
            if (_holdTimer > _halfSecondDuration)
                InvokeEvent(0, CustomTouchPhase.MovedAfterHoldOnMoreThanHalfSec, finger);
        }

        CountHold(finger, _halfSecondDuration);
        finger.worldPos = ToWorld(Input.MousePlace);
        // Told in every held frame, also while the finger moves, so a listener can follow a drag
        // with it.
        InvokeEvent(0, CustomTouchPhase.Stationary, finger);
    }

    private static Vector2 WayThisFrame()
    {
        foreach (Touch touch in Input.Touches)
            if (touch.Finger == 0)
                return touch.Moved;
        // Without a touch of finger 0 the way is zero, and Hold sees no move.
        return default;
    }

    /// <summary>A press that began while nobody looked has no record yet.</summary>
    private FingerData Finger(bool overInterface) =>
        IndexOf(0) is var at and >= 0 ? _fingerDatas[at] : AddFinger(0, Input.MousePlace, overInterface);

    private void Refresh(FingerData finger, bool overInterface)
    {
        finger.worldPos = ToWorld(Input.MousePlace);
        finger.screenPos = Input.MousePlace;
        finger.isPointerOverUIGameObject = overInterface;
    }
}
