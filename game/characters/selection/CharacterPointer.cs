/*
 * Shows one of two signs: the pointer while a person is selected, or the move icon while that
 * person is held or dragged. Validate finds both signs and the person, and OnInitialized then
 * takes the person's MouseDrag, which OnEnabled and OnDisabled need for their subscriptions.
 * Finger callbacks and drag events lead to the same four enable and disable methods. When a
 * gesture ends, the icon goes first and the pointer returns only if the person is still selected
 * and nothing blocks.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>The marker over the selected person, and the hand that shows while it is carried.</summary>
public sealed class CharacterPointer : ProductEditableItemBase,
    IEnded, IHoldOnMoreThanHalfSecOnMe, IMovedAfterHoldOnMoreThanHalfSecNotOnMe, IMovedOnMe
{
    internal SceneObject? _pointer;
    internal SceneObject? _moveIcon;

    /// <summary>None on a product.</summary>
    internal LocationPerson? _locationPerson;
    private MouseDrag? _mouseDrag;
    private Tween? _moveTween;

    public SceneObject? Pointer => _pointer;

    /// <summary>For whoever places a product's pointer.</summary>
    public Vector3 LocalPositionOfPointer { get; set; }

    protected override void OnConfigure() => Validate();

    protected override void OnInitialized()
    {
        // Must be set before OnEnabled, which otherwise subscribes to nothing. It stays null on a
        // product.
        _mouseDrag = _locationPerson?.MouseDrag;
        if (_pointer is not null)
            _pointer.Active = false;
    }

    protected override void OnEnabled()
    {
        if (_mouseDrag is null)
            return;

        _mouseDrag.OnDragStart += HandleDragStart;
        _mouseDrag.OnDragEnd += HandleDragEnd;
    }

    protected override void OnFirstFrame()
    {
        // The icon is hidden by its scale and not by Active, so EnableMoveIcon can let it grow
        // from zero.
        if (_moveIcon is not null)
            _moveIcon.LocalScale = Vector3.Zero;
    }

    protected override void OnDisabled()
    {
        if (_mouseDrag is null)
            return;

        _mouseDrag.OnDragStart -= HandleDragStart;
        _mouseDrag.OnDragEnd -= HandleDragEnd;
    }

    public override void LogicAllowOrDisallowForEdit(bool allow) { }

    public override void LogicStopEdit() => DisablePointer();

    public override void LogicStartEdit() => TryEnablePointerIfPersonActiveSelected();

    public void Ended(FingerData fingerData)
    {
        DisableMoveIcon();
        TryEnablePointerIfPersonActiveSelected();
    }

    public void HoldOnMoreThanHalfSecOnMe(FingerData fingerData)
    {
        // Without an icon the pointer stays, so that a held person still has a sign.
        // HandleDragStart differs: it takes the pointer away in either case.
        if (_moveIcon is null)
            return;

        EnableMoveIcon();
        DisablePointer();
    }

    public void MovedAfterHoldOnMoreThanHalfSecNotOnMe(FingerData fingerData) => DisableMoveIcon();

    public void MovedOnMe(FingerData fingerData) { }

    public void TryEnablePointerIfPersonActiveSelected()
    {
        // Never true on a product, which has no person; there EnablePointer has to be called
        // directly.
        if (!Blocked && _locationPerson is { ActiveSelected: true })
            EnablePointer();
    }

    public void EnablePointer()
    {
        if (_pointer is not null)
            _pointer.Active = true;
    }

    /// <summary>A product's pointer is left alone.</summary>
    public void DisablePointer()
    {
        if (_locationPerson is not null && _pointer is not null)
            _pointer.Active = false;
    }

    public void EnableMoveIcon()
    {
        if (_moveIcon is null)
            return;

        // An older tween is finished first, or two of them would write the same scale.
        _moveTween.KillIfValid(complete: true);
        _moveTween = _moveIcon.ScaleTo(1, 1).Eased(Ease.ElasticOut);
    }

    public void DisableMoveIcon()
    {
        if (_moveIcon is null)
            return;

        // The tween has to end before the scale is set to zero, or it would make the icon grow
        // again.
        _moveTween.KillIfValid(complete: true);
        _moveIcon.LocalScale = Vector3.Zero;
    }

    public void Validate()
    {
        // References that were set beforehand are kept; only empty ones are searched for, so
        // calling this again does no harm to them.
        _pointer ??= Owner.Find("Pointer");
        _moveIcon ??= Owner.Find("DragImage");
        _locationPerson ??= Owner.Get<LocationPerson>();
        if (_locationPerson is null && _pointer is { } pointer)
            LocalPositionOfPointer = Last(pointer).LocalPosition;
    }

    /// <summary>
    /// Follows the last child at each level down to one without children. If the pointer has
    /// children A and B, and B has only C, the result is C.
    /// </summary>
    private static SceneObject Last(SceneObject tree) => tree.Children.Count == 0 ? tree : Last(tree.Children[tree.Children.Count - 1]);

    private void HandleDragStart(MouseDrag drag)
    {
        EnableMoveIcon();
        DisablePointer();
    }

    private void HandleDragEnd(MouseDrag drag, Collider[] hits)
    {
        DisableMoveIcon();
        TryEnablePointerIfPersonActiveSelected();
    }
}
