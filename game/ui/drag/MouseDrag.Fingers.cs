using System.Numerics;

namespace Leaflock.Game;

// From the finger to the thing.
public partial class MouseDrag
{
    /// <summary>It is still carried, but by nobody: what a finger does goes unseen while the thing is blocked.</summary>
    internal bool HasLostFinger => isDrag && !IsDown(_touchID);

    /// <summary>A second finger may take over what is carried already.</summary>
    private bool CanBePressed => isDragEnabled && (isDrag || !_isOnlyHandedOver);

    /// <summary>Hands it to a finger that is down already, wherever that finger is: the last one, unless chosen.</summary>
    public void SimulateMouseDown(int? finger = null)
    {
        if (Blocked)
            return;

        Input input = Stage.Current.Input;
        if (input.Touches.Count == 0)
        {
            Press(input.MousePlace);
            return;
        }

        Touch taker = input.Touches[^1];
        foreach (Touch touch in input.Touches)
            if (touch.Finger == finger)
                taker = touch;
        _touchID = taker.Finger;
        Press(taker.Place);
    }

    protected virtual void UpdateTouchInput()
    {
        IReadOnlyList<Touch> touches = Stage.Current.Input.Touches;
        for (int i = 0; i < touches.Count; i++)
        {
            Touch touch = touches[i];
            if (touch.IsWheel)
                continue;

            if (touch.Phase == TouchPhase.Began)
            {
                if (!CanBePressed || !IsHit(touch.Place))
                    continue;
                if (_abortIfOverUI && IsPointerOverUIObject())
                    return;
                _touchID = touch.Finger;
                Press(touch.Place);
            }
            else if (touch.Finger == _touchID)
            {
                Follow(touch);
            }
        }
    }

    /// <summary>For a mouse that makes no touches.</summary>
    protected virtual void UpdateEditorInput()
    {
        Input input = Stage.Current.Input;
        if (input.MouseDown && CanBePressed)
        {
            if (_abortIfOverUI && IsPointerOverUIObject())
                return;
            if (IsHit(input.MousePlace))
                Press(input.MousePlace);
        }

        if (input.MouseHeld && isDrag)
            DragStep(input.MousePlace);
        if (input.MouseUp && isDrag)
            Release(isUseMouseUpEvents: true);
    }

    /// <summary>As if the finger had been lifted.</summary>
    public void LetGo() => Release(isUseMouseUpEvents: true);

    protected void DragStep(Vector2 screen)
    {
        if (_pause || !isDragEnabled || Cam is not { } camera)
            return;

        isBack = false;
        _backLerp = 0;
        _worldMousePos = camera.ToWorld(screen);
        _updateDelta = Vector2.Lerp(_updateDelta, dragDelta, Math.Clamp(Clock.Delta * LiftSpeed, 0, 1));
        Owner.Place = _worldMousePos + _updateDelta + _clickCorrector;
        isDrag = true;
        OnSTouchDrag?.Invoke(this);
        OnTouchDragUpdate?.Invoke(this);
    }

    protected void Release(bool isUseMouseUpEvents)
    {
        Stage.Current.Physics.At(Owner.Place, _underneath);
        if (isUseMouseUpEvents)
        {
            Collider[] hits = [.. _underneath];
            OnSTouchUp?.Invoke(this, hits);
            OnDragEnd?.Invoke(this, hits);
        }

        // Only now: a listener may have decided that it stays.
        isDrag = false;
        if (!isStay)
            SetBack(true);
        curSelected = null;
    }

    private void Follow(Touch touch)
    {
        if (!touch.IsOver)
        {
            if (isDrag)
                DragStep(touch.Place);
            return;
        }

        if (isDrag)
            Release(isUseMouseUpEvents: true);
        _touchID = -1;
    }

    private void Press(Vector2 screen)
    {
        isDrag = true;
        OnSTouchDown?.Invoke(this);
        OnDragStart?.Invoke(this);
        curSelected = curSelected.Alive() ?? this;

        // After the listeners: one of them may have moved it.
        _worldMousePos = Cam?.ToWorld(screen) ?? Owner.Place;
        _clickCorrector = Owner.Place - _worldMousePos;
        _updateDelta = default;
    }

    internal static bool IsDown(int finger)
    {
        // By number: this is asked each frame, and the interface's enumerator would be garbage.
        IReadOnlyList<Touch> touches = Stage.Current.Input.Touches;
        for (int i = 0; i < touches.Count; i++)
            if (touches[i].Finger == finger)
                return !touches[i].IsOver;
        return false;
    }

    private bool IsHit(Vector2 screen)
    {
        if (Camera.Main is not { } camera)
            return false;

        Physics physics = Stage.Current.Physics;
        Vector2 point = camera.ToWorld(screen);
        int layers = Layers.All;
        foreach (int ignored in layersToIgnore)
            layers &= ~ignored;

        if (isCastOnlyUpperCollider)
        {
            Collider? topmost = physics.At(point, layers & physics.LayersMeeting(Owner));
            if (_debug && topmost is not null)
                Log.Write($"Hit: {topmost.Owner.Name}", this);
            return topmost?.Owner.Get<MouseDrag>() == this;
        }

        physics.At(point, _underneath, layers);
        foreach (Collider collider in _underneath)
            if (collider.Owner.Get<MouseDrag>() == this)
                return true;
        return false;
    }
}
