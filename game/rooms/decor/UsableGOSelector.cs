/*
 * Turns a press or the beginning of a drag into a request to the owner's IUsable, and raises
 * OnDecorSelected only from the callback given to TryToUse. Without an IUsable neither gesture
 * does anything. A press that grows into a drag asks twice, first as Click and then as Drag, so
 * listeners must expect both.
 */
namespace Leaflock.Game;

/// <summary>Lets the player choose a decoration that stands about, once it may be used.</summary>
public sealed class UsableGOSelector : Component, IPointerDown, IPointerBeginDrag, IUsableParamsHandler, IUsableSelectHandler<IDecorItem>
{
    internal DecorItemConfig _decorItemConfig = null!;
    private IUsable? _iUsable;
    private IDecorItem? _iDecorItem;

    public event Action<SelectionType, IDecorItem>? OnDecorSelected;

    protected override void OnInitialized()
    {
        _iUsable = Owner.Get<IUsable>();
        _iDecorItem = Owner.Get<IDecorItem>();
    }

    protected override void OnFirstFrame() => _iUsable?.Refresh(null, null, null);

    public IUsableItem GetParams() => _decorItemConfig;

    public void OnPointerDown(Pointer pointer)
    {
        Log.Write("<color=black>OnPointerDown</color>", this);
        TrySelect(SelectionType.Click);
    }

    public void OnPointerBeginDrag(Pointer pointer) => TrySelect(SelectionType.Drag);

    /// <summary>
    /// Listeners and decoration are looked up when the callback runs, not when the finger comes
    /// down.
    /// </summary>
    private void TrySelect(SelectionType type) => _iUsable?.TryToUse(() => OnDecorSelected?.Invoke(type, _iDecorItem!), null);
}
