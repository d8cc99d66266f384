using System.Numerics;

namespace Leaflock.Game;

/// <summary>An element of the interface that follows the finger.</summary>
public class DragNDropUI : Component, IPointerDown, IPointerBeginDrag, IPointerDrag, IPointerEndDrag, IPointerUp
{
    internal bool _isActive;

    /// <summary>How far it jumps when it is touched, to be seen beside the finger.</summary>
    internal Vector2 _offset;

    private Area _rectTransform = null!;
    private Canvas? _canvas;

    /// <summary>Whether the finger that has it now may move it.</summary>
    private protected bool _canDrag = true;

    public event Action? OnDragStart;
    public event Action? OnDragEnd;

    /// <summary>It was touched.</summary>
    public event Action? OnClick;

    /// <summary>It was let go.</summary>
    public event Action? OnClickUp;

    /// <summary>Whether it answers at all.</summary>
    public bool IsActive { get => _isActive; set => _isActive = value; }

    protected override void OnFirstFrame()
    {
        _rectTransform = Owner.Get<Area>()!;
        _canvas = _rectTransform.Canvas;
    }

    // No finger tells a hidden element that it has gone.
    protected override void OnDisabled() => _canDrag = true;

    public virtual void OnPointerDown(Pointer pointer)
    {
        if (!_isActive)
            return;

        OnClick?.Invoke();
        _rectTransform.Spot += _offset;
    }

    public virtual void OnPointerBeginDrag(Pointer pointer)
    {
        if (_isActive)
            OnDragStart?.Invoke();
        else
            _canDrag = false; // this finger never moves it, even if it may be moved a moment later
    }

    public virtual void OnPointerDrag(Pointer pointer)
    {
        if (_isActive && _canDrag)
            _rectTransform.Spot += pointer.Moved / (_canvas?.Scale ?? 1);
    }

    public virtual void OnPointerEndDrag(Pointer pointer)
    {
        if (_isActive && _canDrag)
            OnDragEnd?.Invoke();
        else
            _canDrag = true;
    }

    public virtual void OnPointerUp(Pointer pointer)
    {
        if (_isActive)
            OnClickUp?.Invoke();
    }
}
