/*
 * Drags an interface element inside its canvas and brings it back to startPos. A press stops a
 * running return, the begin of a drag sets IsDrag, and drag calls move the element's Spot. Letting
 * go only raises OnTapUp, so the owner or a subclass must call MoveToStartPos or
 * ReturnInStartPosFast. IsDrag therefore outlasts the release and falls when a return is done.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>An element of the interface that follows the finger and is sent back by whoever owns it.</summary>
public class MoveUIItem : Component, IPointerDown, IPointerUp, IPointerBeginDrag, IPointerDrag
{
    private const float BackSeconds = 0.7f;

    internal Area? _myTransform;
    internal Canvas? _currentCanvas;
    internal DragClamp? _dragClamp;

    /// <summary>Puts it beside the finger instead of moving it along.</summary>
    internal bool _fixedDragUse;
    internal Vector2 _dragShiftSet = new(-400, -150);
    private Vector2 startPos;
    private Tween? _tween;
    private bool _isMove = true;

    public event Action? OnDragItem;
    public event Action? OnTapUp;
    public event Action? OnTapDown;
    public event Action? OnStartDrag;
    public event Action? OnReturnedOnStart;

    public Area? MyTransfrom => _myTransform;
    public bool IsReturn { get; private set; }

    /// <summary>Until it is back.</summary>
    public bool IsDrag { get; private set; }

    /// <summary>
    /// StopMove and StartMove switch this; while it is off, OnPointerDrag leaves the element alone,
    /// but presses and drag begins are still reported.
    /// </summary>
    public bool IsDragEnable => _isMove;

    protected override void OnConfigure() => _myTransform ??= Owner.Get<Area>();

    protected override void OnInitialized() => UpdateStartPosition();

    public virtual void OnPointerDown(Pointer pointer)
    {
        KillTween();
        OnTapDown?.Invoke();
    }

    public virtual void OnPointerUp(Pointer pointer) => OnTapUp?.Invoke();

    public virtual void OnPointerBeginDrag(Pointer pointer)
    {
        IsDrag = true;
        OnStartDrag?.Invoke();
    }

    public virtual void OnPointerDrag(Pointer pointer)
    {
        if (!_isMove || _myTransform is not { } area || (_currentCanvas.Alive() ?? area.Canvas) is not { } canvas)
            return;

        // The fixed way computes the spot afresh from the finger: a parent-local point of (500,
        // 200) with the default shift gives (100, 50). The other way adds the finger's step
        // divided by the canvas scale, so 30 at scale 1.5 becomes 20; the lower bound keeps a
        // scale of 0 from dividing by zero.
        if (_fixedDragUse)
            area.Spot = Owner.Parent!.ToLocal(canvas.Owner.ToWorld(canvas.FromScreen(pointer.Place))) + _dragShiftSet;
        else
            area.Spot += pointer.Moved / Math.Max(0.001f, canvas.Scale);
        OnDragItem?.Invoke();
        // The clamp comes after OnDragItem, so listeners see the spot before it is limited.
        _dragClamp.Alive()?.ClampDragRelativeToBanner();
    }

    public virtual void MoveToStartPos()
    {
        if (_myTransform is null)
            return;

        KillTween();
        IsReturn = true;
        _tween = _myTransform.SpotTo(startPos, BackSeconds).OnComplete(() =>
        {
            IsReturn = IsDrag = false;
            OnReturnedOnStart?.Invoke();
        });
    }

    public void ReturnInStartPosFast()
    {
        // Or a slow return on its way would fetch it back.
        _tween.KillIfValid(complete: true);
        if (_myTransform is not null)
            _myTransform.Spot = startPos;
        IsDrag = false;
    }

    public void UpdateStartPosition() => startPos = _myTransform?.Spot ?? default;

    public void KillTween() => _tween.KillIfValid();

    public void StopMove() => _isMove = false;

    public void StartMove() => _isMove = true;
}
