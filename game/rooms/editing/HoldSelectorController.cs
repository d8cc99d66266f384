namespace Leaflock.Game;

/// <summary>Shows at a resting finger that it is about to pick something up.</summary>
public sealed class HoldSelectorController : Component, IBegan, IHoldOnMoreThanHalfSec, IMoved, IEnded
{
    internal HoldSelectorItem _holdSelectorItem = null!;
    internal InputListener _inputListener = null!;
    internal IHoldSelectable? _holdSelectable;
    private int _finger;

    protected override void OnConfigure()
    {
        _holdSelectorItem ??= Owner.GetBelow<HoldSelectorItem>(alsoInactive: true)!;
        _inputListener ??= Owner.Get<InputListener>()!;
    }

    public void Began(FingerData fingerData)
    {
        // Whoever was pressed may have left a bed under the finger. Windows and trees are touched too, but stay where they are.
        if (fingerData.Meant is not null || ProductUIGODragManager.IsDragNow || Find(fingerData) is not { } selectable
            || selectable.transform.Get<ProductGridPlacerMouseDrag>() is not { CanBeCarried: true })
            return;

        ProductUIGODragManager.SetDragNow(selectable.transform);
        (_holdSelectable, _finger) = (selectable, fingerData.fingerId);
        _holdSelectorItem.Activate(selectable);
    }

    public void HoldOnMoreThanHalfSec(FingerData fingerData)
    {
        if (Find(fingerData) is null)
            LetGo(fingerData);
    }

    public void Moved(FingerData fingerData) => LetGo(fingerData);

    public void Ended(FingerData fingerData) => LetGo(fingerData);

    private static IHoldSelectable? Find(FingerData finger) => Stage.Current.Physics.At(finger.worldPos)?.Owner.Get<IHoldSelectable>();

    private void LetGo(FingerData finger)
    {
        if (_holdSelectable is null || finger.fingerId != _finger)
            return;

        _holdSelectable = null;
        _holdSelectorItem.Deactivate();
    }
}
