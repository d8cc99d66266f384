using System.Numerics;

namespace Leaflock.Game;

// How a piece feels the finger.
public sealed partial class ProductGridPlacerMouseDrag
    : IMovedOnMe, IEnded, IMovedAfterHoldOnMoreThanHalfSec, IHoldOnMoreThanHalfSecOnMe, IClickAsButtonOnMe, IBeganOnMe
{
    private const int NoFinger = -1;
    private const float IconTime = 1;

    /// <summary>A finger that has pushed the house this far wants nothing else, even if it pauses on a sofa.</summary>
    private const float Pushed = 0.3f;

    private int _finger = NoFinger;
    private Vector2 _viewAtPress;

    /// <summary>From its origin to where the finger took hold.</summary>
    private Vector2 _grip;
    private Tween? _iconTween;

    internal bool CanBeCarried => !Blocked && !_mouseDrag.Blocked && !IsOutdoors;

    /// <summary>What stands outside is planted firmly.</summary>
    private bool IsOutdoors => _productGO.ProductSO is { _roomTypes: [RoomType.Outdoors, ..] };

    private static Vector2 View => Camera.Main?.Owner.Place ?? default;

    public void MovedOnMe(FingerData fingerData)
    {
        if (Blocked || _mouseDrag.Blocked || _startDragType != StartDragType.DragImmediate || _mouseDrag.IsDraggingNow || _finger != fingerData.fingerId)
            return;

        AudioController.PlaySound(SFX_ON_START_DRAG);
        StartDrag(fingerData);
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

    /// <summary>Told wherever the finger is by now: a quick one has left a small thing with its first move.</summary>
    public void MovedAfterHoldOnMoreThanHalfSec(FingerData fingerData)
    {
        if (Blocked || _mouseDrag.Blocked || _startDragType != StartDragType.DragAfterHold || ProductUIGODragManager.IsDragNow || IsOutdoors)
            return;
        if (_finger != fingerData.fingerId || Vector2.Distance(View, _viewAtPress) > Pushed)
            return;

        ProductUIGODragManager.SetDragNow(Owner);
        _isDragging = true;
        AudioController.PlaySound(SFX_ON_START_DRAG);
        StartDrag(fingerData);
    }

    public void HoldOnMoreThanHalfSecOnMe(FingerData fingerData)
    {
        // Without a finger of its own no end would come, and the hand would stay.
        if (CanBeCarried && _finger != NoFinger)
            ScaleIcon(1, Ease.ElasticOut);
    }

    public void ClickAsButtonOnMe(FingerData fingerData) => AudioController.PlaySound(SFX_ON_CLICK);

    public void BeganOnMe(FingerData fingerData)
    {
        AudioController.PlaySound(SFX_ON_BEGAN_ON_Me);

        // A second finger takes it from the first, as it does with people.
        (_finger, _viewAtPress, _grip) = (fingerData.fingerId, View, fingerData.worldPos - Owner.Place);
    }

    private void StartDrag(FingerData fingerData)
    {
        Owner.Place = fingerData.worldPos - _grip;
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
