/*
 * Fills a ring in 0.4 seconds over the object that is held, then hides it. Deactivate runs when
 * the ring is full or when the caller lets go sooner, and reports the end to the drag manager
 * either way.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A ring that closes round the finger: what it rests on can soon be carried.</summary>
public sealed class HoldSelectorItem : Component
{
    private const float FillTime = 0.4f;

    internal Image _image = null!;
    internal SceneObject? _activatorGO;
    private Tween? _fill;

    protected override void OnConfigure() => _image ??= Owner.GetBelow<Image>(alsoInactive: true)!;

    protected override void OnFirstFrame() => Show(false);

    public void Activate(IHoldSelectable selectable)
    {
        _activatorGO = selectable.transform;
        Owner.Place = _activatorGO.Place;
        Show(true);
        _fill = _image.FillTo(1, FillTime).OnComplete(Deactivate).CacheTween(_image.Owner);
    }

    public void Deactivate()
    {
        Show(false);
        // Must come before the field is cleared. If the finger leaves after the ring was full,
        // this runs again with null.
        ProductUIGODragManager.SetDragStop(_activatorGO);
        _activatorGO = null;
    }

    private void Show(bool on)
    {
        // An old fill left running would call Deactivate in the middle of the next hold.
        _fill.KillIfValid();
        _image.FillAmount = 0;
        _image.Owner.Active = on;
    }
}
