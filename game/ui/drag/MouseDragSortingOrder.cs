namespace Leaflock.Game;

/// <summary>What is carried is drawn over everything else.</summary>
public sealed class MouseDragSortingOrder : Component
{
    internal int _dragOrder = 1000;
    private MouseDrag? _mouseDrag;
    private SortingGroup? _sortingGroup;
    private IsoSpriteSorting? _sorting;
    private int _defOrder;
    private bool _isCarried;

    protected override void OnInitialized()
    {
        (_mouseDrag, _sortingGroup, _sorting) = (Owner.Get<MouseDrag>(), Owner.Get<SortingGroup>(), Owner.Get<IsoSpriteSorting>());
        _defOrder = _sortingGroup?.Order ?? 0;
    }

    protected override void OnEnabled()
    {
        if (_mouseDrag is null)
            return;

        _mouseDrag.OnDragStart += HandleStart;
        _mouseDrag.OnDragEnd += HandleEnd;
    }

    protected override void OnLateFrame()
    {
        // Dragging may be switched off in mid-air without a word about its end.
        if (_isCarried && _mouseDrag is not { IsDraggingNow: true })
            PutBack();
    }

    protected override void OnDisabled()
    {
        if (_isCarried)
            PutBack();
        if (_mouseDrag is null)
            return;

        _mouseDrag.OnDragStart -= HandleStart;
        _mouseDrag.OnDragEnd -= HandleEnd;
    }

    private void HandleStart(MouseDrag drag) => SetOrder(_dragOrder, isCarried: true);

    private void HandleEnd(MouseDrag drag, Collider[] hits) => PutBack();

    private void PutBack() => SetOrder(_defOrder, isCarried: false);

    private void SetOrder(int order, bool isCarried)
    {
        _isCarried = isCarried;

        // Else the next sorting by depth would put it back among the furniture.
        if (_sorting is not null)
            _sorting.KeepsOrder = isCarried;
        if (_sortingGroup is not null)
            _sortingGroup.Order = order;
    }
}
