namespace Leaflock.Game;

/// <summary>An icon that can be dragged out of its list.</summary>
public class SelectItemByDrag<T> : Component, ITrySelectMeByDrag, IPointerDown where T : class
{
    private PanelDecorItem<T> _item = null!;
    private bool _isPressed;

    public static event Action<SelectItemByDrag<T>>? OnSSelectByDrag;

    public event Action<SelectItemByDrag<T>>? OnSelectByDrag;

    public void OnPointerDown(Pointer pointer) => _isPressed = true;

    public void TrySelectMeByDrag()
    {
        if (_isPressed)
        {
            _item.SelectDecor(SelectionType.Drag);
            OnSelectByDrag?.Invoke(this);
            OnSSelectByDrag?.Invoke(this);
        }

        _isPressed = false;
    }

    public void Deselect() => _isPressed = false;

    protected override void OnInitialized() => _item = Owner.Get<PanelDecorItem<T>>()!;
}
