using System.Numerics;

namespace Leaflock.Game;

/// <summary>Reads the mouse, or the first finger, as one pointer.</summary>
public sealed class EditorInput(Camera? renderCamera, float halfSecondDuration = 0.35f) : InputService(renderCamera)
{
    private readonly float _halfSecondDuration = halfSecondDuration;
    private bool _moved;
    private float _holdTimer;
    private bool _onHoldOnMoreThanHalfSec;

    private static Input Input => Stage.Current.Input;

    public override void HandleInput()
    {
        if (!EnableInput || RenderCamera is null)
            return;

        bool overInterface = IsPointerOverUIGameObject();
        if (IndexOf(0) is var known and >= 0)
            Refresh(_fingerDatas[known], overInterface);
        if (Input.MouseDown)
            Begin(overInterface);
        if (Input.MouseHeld)
            Hold(Finger(overInterface));
        if (Input.MouseUp)
            End(Finger(overInterface));
    }

    public override Vector2 GetCurrentInput(int fingerId)
    {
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

        FingerData finger = AddFinger(0, Input.MousePlace, overInterface);
        _moved = false;
        ForgetHold();
        InvokeEvent(0, CustomTouchPhase.Began, finger);
    }

    private void Hold(FingerData finger)
    {
        // A way along one axis alone is no move.
        Vector2 way = WayThisFrame();
        if (way.X != 0 && way.Y != 0 && !_moved)
        {
            _moved = true;
            IsDragging = true;
            InvokeEvent(0, CustomTouchPhase.Moved, finger);
            if (_holdTimer > _halfSecondDuration)
                InvokeEvent(0, CustomTouchPhase.MovedAfterHoldOnMoreThanHalfSec, finger);
        }

        if (!_onHoldOnMoreThanHalfSec)
        {
            _holdTimer += Stage.Current.Clock.Delta;
            if (_holdTimer > _halfSecondDuration && !_moved)
            {
                _onHoldOnMoreThanHalfSec = true;
                InvokeEvent(0, CustomTouchPhase.OnHoldOnMoreThanHalfSec, finger);
            }
        }

        finger.worldPos = ToWorld(Input.MousePlace);
        InvokeEvent(0, CustomTouchPhase.Stationary, finger);
    }

    private void End(FingerData finger)
    {
        if (!_moved)
            InvokeEvent(0, CustomTouchPhase.ClickAsButton, finger);
        InvokeEvent(0, CustomTouchPhase.Ended, finger);
        IsDragging = false;
        ForgetHold();
        if (IndexOf(0) is var at and >= 0)
            _fingerDatas.RemoveAt(at);
    }

    private static Vector2 WayThisFrame()
    {
        foreach (Touch touch in Input.Touches)
            if (touch.Finger == 0)
                return touch.Moved;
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

    private void ForgetHold()
    {
        _holdTimer = 0;
        _onHoldOnMoreThanHalfSec = false;
    }
}
