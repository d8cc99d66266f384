/*
 * Turns the end of a drag into a verdict. The item listens to its DragNDropCollider while enabled;
 * on a drop it looks for a MatchSlot at its own place and asks whether the number fits.
 * HandleMatchResult then raises OnMatched or, if so set, sends the item home by a tween that the
 * next drag cuts short.
 */
using System.Numerics;
using Leaflock.Game.Oru_Tessal.Utility;

namespace Leaflock.Game.Oru_Tessal;

/// <summary>Has a number, and fits into the slot that asks for it.</summary>
public class MatchItem : Component
{
    internal int id;

    /// <summary>Dropped anywhere else, it flies home.</summary>
    internal bool doMoveBackOnFail;
    internal DragNDropCollider _dragNDropCollider = null!;
    internal float _timeOfMovingBack = 1;
    private Vector2 _startPos;
    private Tween? _moveBackTween;

    public event Action? OnMatched;

    public bool IsActive
    {
        get => _dragNDropCollider.IsActive;
        // Dragging and collider go together, so a switched-off item is also not found by rays or
        // touches.
        set => _dragNDropCollider.IsActive = _dragNDropCollider.Collider2D.Enabled = value;
    }

    protected override void OnConfigure() => _dragNDropCollider ??= Owner.Get<DragNDropCollider>()!;

    protected override void OnEnabled()
    {
        _dragNDropCollider.OnDragStart += OnDragStart;
        _dragNDropCollider.OnDragEnd += OnDragEnd;
    }

    /// <summary>
    /// Overwrites whatever SetStartPoint gave before the first frame; another home has to be set
    /// after it.
    /// </summary>
    protected override void OnFirstFrame() => _startPos = Owner.LocalPlace;

    protected override void OnDisabled()
    {
        _dragNDropCollider.OnDragStart -= OnDragStart;
        _dragNDropCollider.OnDragEnd -= OnDragEnd;
    }

    /// <summary>Another home, seen from what it hangs on.</summary>
    public void SetStartPoint(Vector2 point) => _startPos = point;

    public virtual void HandleMatchResult(bool matchResult)
    {
        if (matchResult)
        {
            Log.Write("It's right!", this);
            OnMatched?.Invoke();
        }
        else if (doMoveBackOnFail)
        {
            Log.Write("It's wrong!", this);
            MoveBack();
        }
    }

    public virtual void MoveBack()
    {
        Log.Write("move Back Tween", this);
        _moveBackTween = Owner.MoveLocalTo(_startPos, _timeOfMovingBack);
    }

    protected virtual void OnDragStart()
    {
        // Otherwise the flight home would go on pulling against the finger.
        if (doMoveBackOnFail)
            _moveBackTween?.Kill();
    }

    /// <summary>
    /// No slot under the item counts as a wrong one. The first hit decides, so something else lying
    /// there first also makes it wrong.
    /// </summary>
    protected virtual void OnDragEnd() =>
        HandleMatchResult(_dragNDropCollider.Collider2D.RaycastOneHitComponent<MatchSlot>(default) is { } slot && slot.MatchItemID(id));
}
