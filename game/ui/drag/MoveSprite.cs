using System.Numerics;

namespace Leaflock.Game;

/// <summary>A thing of the world that follows the finger that pressed it.</summary>
public class MoveSprite : Component, IPointerDown, IPointerDrag, IPointerUp
{
    internal bool _isMove = true;

    public event Action? OnTouchUp;
    public event Action? OnTouchDown;

    public bool IsMove => _isMove;

    public void SetEnableDisableDrag(bool enable) => _isMove = enable;

    public virtual void OnPointerDown(Pointer pointer) => OnTouchDown?.Invoke();

    public virtual void OnPointerDrag(Pointer pointer)
    {
        if (_isMove && Camera.Main is { } camera)
            Owner.Position = new Vector3(camera.ToWorld(pointer.Place), 0);
    }

    public virtual void OnPointerUp(Pointer pointer)
    {
        if (_isMove)
            OnTouchUp?.Invoke();
    }
}
