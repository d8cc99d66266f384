/*
 * Moves a world object with the one finger that holds it. OnPointerDown claims that finger in
 * _finger, OnPointerDrag turns its place on the screen into a world position, and OnPointerUp lets
 * go. Letting go moves nothing by itself: a listener of OnTouchUp or another caller asks for the
 * way back, gliding or at once. Both glides share _tween, so that starting one ends the other, and
 * they aim at the places recorded in OnInitialized.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A thing of the world that follows the finger that pressed it. Its owner decides whether it goes back.</summary>
public class MoveSprite : Component, IPointerDown, IPointerDrag, IPointerUp
{
    private const float BackSeconds = 1;

    internal bool _isMove = true;

    /// <summary>Follows the first finger on the screen instead of the one that pressed it.</summary>
    internal bool _isUsingCustomInput;
    internal Camera? _camera;

    /// <summary>Where it is beside the finger, in units of the world.</summary>
    internal float _positionOutFingerX;
    internal float _positionOutFingerY;
    internal DragClamp? _dragClamper;
    private Vector2 _startPosition;
    private Vector2 _startLocalPosition;
    private MobileInput? _customInput;
    private Tween? _tween;
    private Pointer? _finger;

    public event Action? OnTouchUp;
    public event Action? OnTouchDown;

    public bool IsMove { get => _isMove; set => _isMove = value; }

    public void SetEnableDisableDrag(bool enable) => _isMove = enable;

    protected override void OnInitialized()
    {
        _startPosition = Owner.Place;
        _startLocalPosition = Owner.LocalPlace;
        // The choice is made once, here: switching _isUsingCustomInput later neither creates nor
        // removes the input.
        if (_isUsingCustomInput)
            _customInput = new MobileInput(_camera);
    }

    /// <summary>
    /// A press cut short by disabling must be forgotten, because OnPointerDown turns away new
    /// fingers while one is held.
    /// </summary>
    protected override void OnDisabled() => _finger = null;

    public virtual void OnPointerDown(Pointer pointer)
    {
        if (_finger is not null)
            return;

        _finger = pointer;
        OnTouchDown?.Invoke();
        KillTween(); // also what a listener may have begun
    }

    public virtual void OnPointerDrag(Pointer pointer)
    {
        if (!_isMove || !IsHeldBy(pointer) || (_camera.Alive() ?? Camera.Main) is not { } camera)
            return;

        Vector3 finger = _customInput?.GetTouchPosition() ?? new Vector3(pointer.Place, 0);
        Vector2 place = camera.ToWorld(new Vector2(finger.X, finger.Y));
        // With the finger at (3, 2) in the world and offsets of 0.5 and 1, it lands at (3.5, 3);
        // the depth becomes 0.
        Owner.Position = new Vector3(place.X + _positionOutFingerX, place.Y + _positionOutFingerY, 0);
        _dragClamper.Alive()?.ClampDragRelativeToBanner();
    }

    public virtual void OnPointerUp(Pointer pointer)
    {
        if (!IsHeldBy(pointer))
            return;

        // The finger is freed even when moving is switched off; only the event depends on _isMove.
        _finger = null;
        if (_isMove)
            OnTouchUp?.Invoke();
    }

    public virtual void MoveBack() => MoveBack(null);

    public void MoveBack(Action? onComplete)
    {
        KillTween();
        _tween = Owner.SpaceTo(() => Owner.Position, place => Owner.Position = place, new Vector3(_startPosition, 0), BackSeconds).OnComplete(onComplete);
    }

    public void MoveLocalBack()
    {
        KillTween();
        _tween = Owner.SpaceTo(() => Owner.LocalPosition, place => Owner.LocalPosition = place, new Vector3(_startLocalPosition, 0), BackSeconds);
    }

    public void ReturnInPosition() => Owner.Position = new Vector3(_startPosition, 0);

    public void ReturnInLocalPosition() => Owner.LocalPosition = new Vector3(_startLocalPosition, 0);

    /// <summary>
    /// Changes only the world start that MoveBack and ReturnInPosition use; the local pair keeps
    /// the place from OnInitialized.
    /// </summary>
    public void UpdateStartPosition(Vector3 newPosition) => _startPosition = new Vector2(newPosition.X, newPosition.Y);

    public void KillTween() => _tween.KillIfValid();

    /// <summary>A second finger on it changes nothing.</summary>
    protected bool IsHeldBy(Pointer pointer) => _finger == pointer;
}
