/*
 * Follows the touches of the stage in two passes for each HandleInput. Follow first brings each
 * touch's record up to date and raises its events; then the records whose touch has left the list
 * are released. An ending touch is therefore only marked as lifted, and its click and Ended come
 * when it is gone or its id comes down again.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Reads every finger. The state of holding and moving is one for all of them.</summary>
public sealed class MobileInput(Camera? renderCamera) : InputService(renderCamera)
{
    private const float HoldTime = 0.2f;
    private readonly List<FingerData> _tmpForClear = [];

    private static IReadOnlyList<Touch> Touches => Stage.Current.Input.Touches;

    public override void HandleInput()
    {
        // A touch that ends while the input is off keeps its record, not marked as lifted. The
        // first call after switching on releases it with Ended but without a click.
        if (!EnableInput)
            return;

        for (int i = 0; i < Touches.Count; i++)
            if (!Touches[i].IsWheel)
                Follow(Touches[i]);

        // Release removes from _fingerDatas, which must not change while it is being enumerated,
        // so the lost fingers are collected first.
        _tmpForClear.Clear();
        foreach (FingerData finger in _fingerDatas)
            if (FindTouch(finger.fingerId) is null)
                _tmpForClear.Add(finger);
        foreach (FingerData finger in _tmpForClear)
            Release(finger, finger.IsLifted);
    }

    public override Vector2 GetCurrentInput(int fingerId)
    {
        if (IndexOf(fingerId) is var at and >= 0)
            return _fingerDatas[at].worldPos;

        Log.Write("<color=red>Отсутсвует желаемый fingerId</color>");
        return FindTouch(fingerId) is { } touch ? ToWorld(touch.Place) : default;
    }

    public override Vector3 GetTouchPosition() => Touches.Count > 0 ? new Vector3(Touches[0].Place, 0) : default;

    /// <summary>Only in the frame in which a finger comes down there.</summary>
    public override bool IsPointerOverUIGameObject()
    {
        for (int i = 0; i < Touches.Count; i++)
            if (BeginsOverInterface(Touches[i]))
                return true;
        return false;
    }

    private static bool BeginsOverInterface(Touch touch) => touch.Phase == TouchPhase.Began && Stage.Current.Input.IsOverInterface(touch.Finger);

    private static Touch? FindTouch(int fingerId)
    {
        for (int i = 0; i < Touches.Count; i++)
            if (Touches[i].Finger == fingerId)
                return Touches[i];
        return null;
    }

    private void Follow(Touch touch)
    {
        // Must come before the lookup, or the new press would take over the old record with its
        // HasMoved and IsLifted.
        if (touch.Phase == TouchPhase.Began)
            DropOldRecord(touch.Finger);
        // A touch first seen after its Began, as when the input is switched on in mid-press, gets
        // a record too, but no Began event.
        FingerData finger = IndexOf(touch.Finger) is var at and >= 0 ? _fingerDatas[at] : AddFinger(touch.Finger, touch.Place, BeginsOverInterface(touch));

        switch (touch.Phase)
        {
            case TouchPhase.Began:
                Begin(finger);
                break;

            case TouchPhase.Moved:
                // Both are needed: _moved stops the hold, but another finger's Begin clears it,
                // while HasMoved still keeps this finger from clicking.
                _moved = finger.HasMoved = true;
                finger.worldPos = ToWorld(touch.Place);
                InvokeEvent(touch.Finger, CustomTouchPhase.Moved, finger);
                IsDragging = true;
                // Holds in each later frame of the drag too, so this is told repeatedly until a
                // press or a release clears the timer.
                if (_holdTimer > HoldTime)
                    InvokeEvent(0, CustomTouchPhase.MovedAfterHoldOnMoreThanHalfSec, finger);
                break;

            case TouchPhase.Still:
                finger.worldPos = ToWorld(touch.Place);
                InvokeEvent(touch.Finger, CustomTouchPhase.Stationary, finger);
                CountHold(finger, HoldTime);
                break;

            default:
                finger.IsLifted = true;
                break;
        }
    }

    private void DropOldRecord(int fingerId)
    {
        // A quick second tap can come before the first one's release was told.
        while (IndexOf(fingerId) is var at and >= 0)
            Release(_fingerDatas[at], _fingerDatas[at].IsLifted);
    }
}
