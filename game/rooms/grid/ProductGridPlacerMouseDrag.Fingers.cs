using System.Numerics;

namespace Leaflock.Game;

// How a piece feels the finger.
public sealed partial class ProductGridPlacerMouseDrag
    : IMovedOnMe, IEnded, IMovedAfterHoldOnMoreThanHalfSecOnMe, IHoldOnMoreThanHalfSecOnMe, IClickAsButtonOnMe, IBeganOnMe
{
    private const int NoFinger = -1;
    private const float IconTime = 1;

    /// <summary>A finger that has pushed the house this far wants nothing else, even if it pauses on a sofa.</summary>
    private const float Pushed = 0.3f;

    private int _finger = NoFinger;
    private Vector2 _viewAtPress;
    private Tween? _iconTween;

    /// <summary>What stands outside is planted firmly.</summary>
    private bool IsOutdoors => _productGO.ProductSO is { _roomTypes: [RoomType.Outdoors, ..] };

    private static Vector2 View => Camera.Main?.Owner.Place ?? default;

    public void MovedOnMe(FingerData fingerData)
    {
        if (Blocked || _startDragType != StartDragType.DragImmediate || _mouseDrag.IsDraggingNow)
            return;

        AudioController.PlaySound(SFX_ON_START_DRAG);
        _finger = fingerData.fingerId;
        StartDrag();
    }

    public void Ended(FingerData? fingerData)
    {
        if (fingerData is not null && fingerData.fingerId != _finger)
            return;

        _finger = NoFinger;
        if (_mouseDrag.IsDraggingNow)
            _mouseDrag.SetEnableDisableDrag(false);
        ScaleIcon(0, Ease.Linear);
        ForgetDrag();
    }

    public void MovedAfterHoldOnMoreThanHalfSecOnMe(FingerData fingerData)
    {
        if (Blocked || _startDragType != StartDragType.DragAfterHold || ProductUIGODragManager.IsDragNow || IsOutdoors)
            return;
        if (_finger != fingerData.fingerId || Vector2.Distance(View, _viewAtPress) > Pushed)
            return;

        ProductUIGODragManager.SetDragNow(Owner);
        _isDragging = true;
        AudioController.PlaySound(SFX_ON_START_DRAG);
        StartDrag();
    }

    public void HoldOnMoreThanHalfSecOnMe(FingerData fingerData)
    {
        if (!Blocked && !IsOutdoors)
            ScaleIcon(1, Ease.ElasticOut);
    }

    public void ClickAsButtonOnMe(FingerData fingerData) => AudioController.PlaySound(SFX_ON_CLICK);

    public void BeganOnMe(FingerData fingerData)
    {
        AudioController.PlaySound(SFX_ON_BEGAN_ON_Me);

        // A second finger doesn't take it from the first.
        if (_mouseDrag.IsDraggingNow)
            return;
        (_finger, _viewAtPress) = (fingerData.fingerId, View);
    }

    private void StartDrag()
    {
        _mouseDrag.SetEnableDisableDrag(true, isUseMouseUpEvents: false);
        _mouseDrag.SimulateMouseDown(_finger);
    }

    private void ScaleIcon(float scale, Ease ease)
    {
        if (!_moveIcon.IsAlive())
            return;

        _iconTween.KillIfValid();
        _iconTween = _moveIcon.ScaleTo(scale, IconTime).Eased(ease);
    }

    private void ForgetDrag()
    {
        if (_isDragging)
            ProductUIGODragManager.SetDragStop(Owner);
        _isDragging = false;
    }
}
