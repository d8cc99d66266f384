/*
 * Lets an object be dragged and decides on release whether it fits a slot. The drag collider's
 * events lead through OnDragStart, OnDrag and OnDragEnd to HandleMatchResult, which gets the
 * nearest slot in reach or null. A match switches the item off and tells its own listeners, then
 * the slot. Subclasses build on that method.
 */
using System.Numerics;

namespace Leaflock.Game.Oru_Tessal.Mechanics;

/// <summary>Fits wherever one of its targets is near enough. They blink as long as it is held.</summary>
public class MatchItem : Component
{
    /// <summary>Fits on its way already, before the finger lets go.</summary>
    internal bool magnetToTarget;
    internal bool doMoveBackOnFail;
    internal float _matchRadius = 1.5f, _timeOfMovingBack = 1;
    internal MatchSlot[] _targets = [];
    internal DragNDropCollider? _dragNDropCollider;
    private Vector2 _startPos;
    private Tween? _moveBackTween;

    public event Action? onDragStart, onDragEnd, OnMatch;

    public DragNDropCollider GetDragAndDropCollider => _dragNDropCollider ??= Owner.Get<DragNDropCollider>()!;

    public bool IsActive
    {
        get => GetDragAndDropCollider.IsActive;
        // Switches the collider too, while the getter asks only for the drag flag.
        set => GetDragAndDropCollider.IsActive = GetDragAndDropCollider.Collider2D.Enabled = value;
    }

    protected override void OnEnabled()
    {
        GetDragAndDropCollider.OnDragEnd += OnDragEnd;
        GetDragAndDropCollider.OnDragStart += OnDragStart;
        GetDragAndDropCollider.OnDrag += OnDrag;
    }

    /// <summary>
    /// Kept in local space, as MoveBack uses it, so the way back holds even if the parent has
    /// moved.
    /// </summary>
    protected override void OnFirstFrame() => _startPos = Owner.LocalPlace;

    protected override void OnDisabled()
    {
        GetDragAndDropCollider.OnDragEnd -= OnDragEnd;
        GetDragAndDropCollider.OnDragStart -= OnDragStart;
        GetDragAndDropCollider.OnDrag -= OnDrag;
    }

    /// <param name="matchSlot">None when it was dropped beside all of them.</param>
    public virtual void HandleMatchResult(MatchSlot? matchSlot)
    {
        if (matchSlot is not null)
        {
            // Off before the events, so a listener that switches it on again has the last word.
            IsActive = false;
            OnMatch?.Invoke();
            matchSlot.Match();
        }
        else if (doMoveBackOnFail)
        {
            MoveBack();
        }
    }

    public virtual void MoveBack() => _moveBackTween = Owner.MoveLocalTo(_startPos, _timeOfMovingBack);

    protected virtual void OnDragStart()
    {
        onDragStart?.Invoke();
        // A return still under way would pull against the finger.
        if (doMoveBackOnFail)
            _moveBackTween?.Kill();
        foreach (MatchSlot target in _targets)
            target.PlayTip();
    }

    protected virtual void OnDrag()
    {
        // Takes the same path as a release, but only with a slot in reach, so an item in mid-air
        // isn't taken for a miss.
        if (magnetToTarget && Nearest() is not null)
            OnDragEnd();
    }

    protected virtual void OnDragEnd()
    {
        onDragEnd?.Invoke();
        foreach (MatchSlot target in _targets)
            target.StopTip();
        HandleMatchResult(Nearest());
    }

    /// <summary>Of equally near ones the last.</summary>
    private MatchSlot? Nearest()
    {
        MatchSlot? nearest = null;
        // The radius is the first bound and each hit tightens it. At 1.5, slots at distances 1.2,
        // 0.8 and 2 give the second; one at exactly 1.5 would still count.
        float shortest = _matchRadius;
        foreach (MatchSlot target in _targets)
        {
            float distance = Vector2.Distance(Owner.Place, target.Owner.Place);
            if (distance > shortest)
                continue;

            (nearest, shortest) = (target, distance);
        }

        return nearest;
    }
}
