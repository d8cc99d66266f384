/*
 * Brings the same object back after each drop instead of making a copy: it jumps home at no size
 * and grows to its first scale. Home and scale are those it had when initialized. It listens to
 * the drag only while enabled.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Wherever it is dropped, there is a new one at home right away.</summary>
public class ReusableDragItem : Component
{
    private const float Growing = 0.5f;

    private DragNDropCollider _dragNDropCollider = null!;
    private Tween? _resetTween;
    private Vector3 _defaultPos, _defaultLocalScale;

    protected override void OnInitialized()
    {
        _dragNDropCollider = Owner.Get<DragNDropCollider>()!;
        (_defaultPos, _defaultLocalScale) = (Owner.LocalPosition, Owner.LocalScale);
    }

    protected override void OnEnabled()
    {
        _dragNDropCollider.OnDragStart += OnDragStart;
        _dragNDropCollider.OnDragEnd += OnDragEnd;
    }

    protected override void OnDisabled()
    {
        _dragNDropCollider.OnDragStart -= OnDragStart;
        _dragNDropCollider.OnDragEnd -= OnDragEnd;
    }

    public virtual void Activate(bool activation) => _dragNDropCollider.IsActive = _dragNDropCollider.Collider2D.Enabled = activation;

    public virtual Tween Reset()
    {
        Owner.Active = false;
        (Owner.LocalPosition, Owner.LocalScale) = (_defaultPos, default);
        // Not to be taken while it grows; the end of the tween makes it ready again after half a
        // second.
        Activate(false);
        Owner.Active = true;
        return Owner.ScaleTo(_defaultLocalScale, Growing).Eased(Ease.BackOut).OnComplete(() => Activate(true));
    }

    protected virtual void OnDragStart() { }

    protected virtual void OnDragEnd()
    {
        // Two growths must not work on the same scale at once.
        _resetTween?.Kill();
        _resetTween = Reset();
    }
}
