namespace Leaflock.Game;

/// <summary>An icon that can be dragged out of its list.</summary>
public class SelectItemByDrag<T> : Component, ITrySelectMeByDrag, IPointerDown where T : class
{
    private PanelDecorItem<T> _panelDecorItem = null!;
    private ProductUIGO? _productUIGO;
    private bool _isDragNow;

    public static event Action<SelectItemByDrag<T>>? OnSSelectByDrag;

    public event Action<SelectItemByDrag<T>>? OnSelectByDrag;

    public ProductUIGO? ProductUIGO => _productUIGO;

    public void OnPointerDown(Pointer pointer) => _isDragNow = true;

    public void TrySelectMeByDrag()
    {
        if (_isDragNow)
        {
            _panelDecorItem.SelectDecor(SelectionType.Drag);
            OnSelectByDrag?.Invoke(this);
            OnSSelectByDrag?.Invoke(this);
        }

        _isDragNow = false;
    }

    public void Deselect() => _isDragNow = false;

    protected override void OnInitialized()
    {
        _panelDecorItem = Owner.Get<PanelDecorItem<T>>()!;
        _productUIGO = Owner.Get<ProductUIGO>();
    }
}
