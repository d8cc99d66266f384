namespace Leaflock.Game;

/// <summary>Leaves its list while it is dragged, so that the list's edge doesn't cut it, and goes back to its place in the row.</summary>
public class ReusableDragItemUI : Component, IPointerEndDrag
{
    internal SceneObject _canvas = null!;
    private DragNDropUI _dragNDropUI = null!;
    private SceneObject? _lastParrent;
    private int _siblingIndex;

    protected override void OnInitialized() => _dragNDropUI = Owner.Get<DragNDropUI>()!;

    protected override void OnEnabled()
    {
        _dragNDropUI.OnDragStart += OnDragStart;
        _dragNDropUI.OnDragEnd += OnDragEnd;
    }

    protected override void OnDisabled()
    {
        _dragNDropUI.OnDragStart -= OnDragStart;
        _dragNDropUI.OnDragEnd -= OnDragEnd;
    }

    /// <summary>An element that was forbidden in the middle of a drag doesn't tell of its end.</summary>
    public void OnPointerEndDrag(Pointer pointer) => OnDragEnd();

    protected virtual void OnDragStart()
    {
        (_lastParrent, _siblingIndex) = (Owner.Parent, Owner.Index);
        Owner.SetParent(_canvas);
    }

    protected virtual void OnDragEnd()
    {
        if (!_lastParrent.IsAlive())
            return;

        Owner.SetParent(_lastParrent);
        Owner.Index = _siblingIndex;
        _lastParrent = null;
    }
}
