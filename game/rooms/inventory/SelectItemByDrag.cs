namespace Leaflock.Game;

/// <summary>An icon that can be dragged out of its list.</summary>
public class SelectItemByDrag<T> : Component, ITrySelectMeByDrag, IPointerDown where T : class
{
    private PanelDecorItem<T> _panelDecorItem = null!;
    private ProductUIGO? _productUIGO;
    private Pointer? _pointer;
    private bool _isDragNow;

    public static event Action<SelectItemByDrag<T>>? OnSSelectByDrag;

    public event Action<SelectItemByDrag<T>>? OnSelectByDrag;

    public ProductUIGO? ProductUIGO => _productUIGO;

    /// <summary>A second finger may still push the list by another item.</summary>
    private bool HasLeft => _pointer is null || Owner.GetAbove<ScrollList>() is not { } list || list.IsLeftBy(_pointer.Place);

    public void OnPointerDown(Pointer pointer) => (_pointer, _isDragNow) = (pointer, true);

    public void TrySelectMeByDrag()
    {
        if (_isDragNow && HasLeft)
        {
            _panelDecorItem.SelectDecor(SelectionType.Drag);
            OnSelectByDrag?.Invoke(this);
            OnSSelectByDrag?.Invoke(this);
        }

        _isDragNow &= !HasLeft;
    }

    /// <summary>Another finger than the one that holds it may have been lifted.</summary>
    public void Deselect() => _isDragNow &= _pointer is not null && MouseDrag.IsDown(_pointer.Finger);

    protected override void OnInitialized()
    {
        _panelDecorItem = Owner.Get<PanelDecorItem<T>>()!;
        _productUIGO = Owner.Get<ProductUIGO>();
    }
}
