namespace Leaflock.Game.Scripts.BaseComponent;

/// <summary>Scrolls a list as long as the finger stays in it; outside, the pressed item goes with the finger.</summary>
public sealed class ScrollDragController : Component, IPointerBeginDrag, IPointerEndDrag
{
    private readonly List<ITrySelectMeByDrag> _trySelectMeByDrags = [];
    private ScrollDragDynamicChildAddedChecker? _scrollDragDynamicChildAddedChecker;
    private ScrollList _scrollRect = null!;

    /// <summary>Of the fingers that drag; those that have left the list are forgotten.</summary>
    private readonly List<Pointer> _pointers = [];
    private Predicate<Pointer> _hasLeft = null!;
    private bool _isDragNow;

    public void ReInit()
    {
        _trySelectMeByDrags.Clear();
        Owner.GetAllBelow(alsoInactive: true, _trySelectMeByDrags);
    }

    public void InitializePotentialDrag() => _isDragNow = true;

    /// <summary>Whether the drag is the list's or an item's shows only when it leaves the list.</summary>
    public void BeginDrag() { }

    public void EndDrag()
    {
        _isDragNow = false;
        _pointers.Clear();
        DeselectAll();
    }

    public void PointerExit()
    {
        if (!_isDragNow)
            return;

        foreach (ITrySelectMeByDrag item in _trySelectMeByDrags)
            if (item.IsAlive())
                item.TrySelectMeByDrag();
    }

    public void OnPointerBeginDrag(Pointer pointer)
    {
        _pointers.Add(pointer);
        InitializePotentialDrag();
        BeginDrag();
    }

    public void OnPointerEndDrag(Pointer pointer)
    {
        _pointers.Remove(pointer);
        if (_pointers.Count == 0)
            EndDrag();
    }

    protected override void OnInitialized()
    {
        _hasLeft = HasLeft;
        _scrollRect = Owner.Get<ScrollList>()!;
        _scrollDragDynamicChildAddedChecker = Owner.GetBelow<ScrollDragDynamicChildAddedChecker>(alsoInactive: true);
    }

    protected override void OnEnabled()
    {
        if (_scrollDragDynamicChildAddedChecker is { } checker)
            checker.OnHierarchyChanged += ReInit;
    }

    protected override void OnFirstFrame() => ReInit();

    protected override void OnFrame()
    {
        // By its rectangle: an item at the edge hears of the leaving finger in place of the list.
        if (_pointers.RemoveAll(_hasLeft) > 0)
            PointerExit();

        if (Stage.Current.Input.MouseUp)
            DeselectAll();
    }

    protected override void OnDisabled()
    {
        if (_scrollDragDynamicChildAddedChecker is { } checker)
            checker.OnHierarchyChanged -= ReInit;

        // Who goes in the middle of a drag doesn't hear of its end, and the list would stand still ever after.
        if (_isDragNow)
            EndDrag();
    }

    private bool HasLeft(Pointer pointer)
    {
        if (!_scrollRect.IsLeftBy(pointer.Place))
            return false;

        // It goes back to its place at once, while the finger is still on its way.
        _scrollRect.OnPointerEndDrag(pointer);
        _scrollRect.StopGliding();
        return true;
    }

    private void DeselectAll()
    {
        foreach (ITrySelectMeByDrag item in _trySelectMeByDrags)
            if (item.IsAlive())
                item.Deselect();
    }
}
