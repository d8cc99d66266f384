/*
 * Moves the shared pointer and buttons to the chosen piece and grows or shrinks them with tweens.
 * Positions are set at zero scale first; showing then grows the elements and tells the decor items
 * that editing starts, while hiding shrinks them and tells the items that it has ended. Scale
 * tweens gather in _tweens until KillAllActiveTweens stops and forgets them.
 */
using System.Numerics;

namespace Leaflock.Game;

// Where pointer and buttons are, and how large.
public sealed partial class ProductSelectionService
{
    private const float ScaleTime = 0.2f;

    public void KillAllActiveTweens()
    {
        foreach (Tween tween in _tweens)
            tween.KillIfValid();
        _tweens.Clear();
    }

    /// <summary>Also at a piece that is turned round the buttons keep their sides.</summary>
    public void SetSelectionElements(ProductUponSelectionData data)
    {
        ResetAllElementsToZeroScale();
        Owner.Place = _currentSelectedProduct!.Owner.Place;
        StayLarge();
        // Owner's scale multiplies local offsets, so dividing keeps the pointer's distance in the
        // room: at scale 2 an offset of 1 becomes 0.5. StayLarge has to run before this.
        _pointer.LocalPosition = data.LocalPositionOfPointer / Owner.LocalScale.X;
        _decorUI.LocalPosition = data.PositionOfDecorUI;
        _deleteButton.LocalPosition = data.PositionOfDeleteButton;
        PlaceButtons(hasTurn: !_currentSelectedProduct.Hangs);
    }

    public void ShowSelectionElements()
    {
        ScaleElement(_pointer, _pointerBaseVector);
        ScaleElement(_deleteButton, _deleteButtonBaseVector);
        foreach (ProductEditableItemBase item in _items)
            item.LogicStartEdit();
    }

    public void HideSelectionElements()
    {
        ScaleElement(_pointer, default);
        ScaleElement(_deleteButton, default);
        foreach (ProductEditableItemBase item in _items)
            item.LogicStopEdit();
    }

    public void ResetAllElementsToZeroScale() => _pointer.LocalScale = _deleteButton.LocalScale = default;

    public void ScaleElement(SceneObject element, Vector3 size) =>
        _tweens.Add(element.ScaleTo(size, ScaleTime).Eased(Ease.QuadInOut).CacheTween(Owner));

    /// <summary>Also for whoever looks at the whole house.</summary>
    private void StayLarge()
    {
        // A camera size of 14 against a _viewSize of 7 gives scale 2; anything nearer stays at 1.
        if (Camera.Main is { } camera)
            Owner.LocalScale = new Vector3(Math.Max(1, camera.Size / _viewSize));
    }
}
