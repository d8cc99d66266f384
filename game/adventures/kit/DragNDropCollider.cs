using System.Numerics;

namespace Leaflock.Game;

/// <summary>Something that comes along with the finger, the slower the nearer it is.</summary>
public sealed class DragNDropCollider : Component, IPointerDown, IPointerUp
{
    internal Camera? _mainCamera;
    internal Collider _collider2D = null!;

    /// <summary>Held where it was taken, not by its middle.</summary>
    internal bool dragOffset;

    /// <summary>Held beside the finger instead.</summary>
    internal bool customDragOffset;
    internal Vector2 _customOffset;

    /// <summary>Share of the way to the finger, a second.</summary>
    internal float _dragSpeed = 10;
    private Vector2 _dragOffset;
    private bool _isActive = true, _isDragStarted;
    private Pointer? _finger;

    public event Action? OnDragStart, OnDrag, OnDragEnd;

    public Collider Collider2D => _collider2D;

    public Camera? MainCamera
    {
        get => _mainCamera;
        set => _mainCamera = value;
    }

    /// <summary>Forbidden in the middle of a drag, it stays where it is without a word.</summary>
    public bool IsActive
    {
        get => _isActive;
        set => _isActive = value;
    }

    protected override void OnConfigure() => _collider2D ??= Owner.Get<Collider>()!;

    protected override void OnInitialized()
    {
        _mainCamera ??= Camera.Main;
        _isActive = true;
    }

    protected override void OnFrame()
    {
        if (_finger is null)
            return;

        _isDragStarted &= _isActive;
        if (!_isDragStarted)
            return;

        Vector2 target = PlaceOf(_finger), place = Owner.Place;
        if (customDragOffset)
            target += _customOffset;
        else if (dragOffset)
            target -= _dragOffset;
        Owner.Position = new Vector3(place + (target - place) * Math.Clamp(Clock.Delta * _dragSpeed, 0, 1), 0);
        OnDrag?.Invoke();
    }

    protected override void OnDisabled() => (_finger, _isDragStarted) = (null, false);

    /// <summary>A second finger takes nothing away from the first.</summary>
    public void OnPointerDown(Pointer pointer)
    {
        if (_finger is not null)
            return;

        _finger = pointer;
        if (!_isActive)
            return;

        _isDragStarted = true;
        _dragOffset = PlaceOf(pointer) - Owner.Place;
        OnDragStart?.Invoke();
    }

    public void OnPointerUp(Pointer pointer)
    {
        if (pointer != _finger)
            return;

        bool wasDragged = _isActive && _isDragStarted;
        (_finger, _isDragStarted) = (null, false);
        if (wasDragged)
            OnDragEnd?.Invoke();
    }

    private Vector2 PlaceOf(Pointer pointer) => pointer.SeenBy(_mainCamera);
}
