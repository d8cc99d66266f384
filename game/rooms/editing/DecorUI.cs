/*
 * Scales the object with the controls to 1 or 0 over half a second as the product's editor calls.
 * _editAllowed keeps the last permission, so an edit that starts while it is false leaves the
 * controls as they are.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>What is offered for a chosen piece of furniture; nothing as long as its room is locked.</summary>
public sealed class DecorUI : ProductEditableItemBase
{
    private const float ScaleTime = 0.5f;

    internal SceneObject? _decorUI;
    internal bool _editAllowed = true;
    private Tween? _scaleTween;

    public Vector3 PositionOfDecorUI { get; set; }
    public Vector3 PositionOfDeleteButton { get; set; }

    protected override void OnInitialized() => Scale(0);

    protected override void OnDisabled() => _scaleTween.KillIfValid();

    public override void LogicAllowOrDisallowForEdit(bool allow)
    {
        _editAllowed = allow;
        Scale(allow ? 1 : 0);
    }

    public override void LogicStartEdit()
    {
        if (_editAllowed)
            Scale(1);
    }

    public override void LogicStopEdit() => Scale(0);

    private void Scale(float size)
    {
        // Starting and stopping in quick succession would otherwise leave two tweens pulling the
        // same scale, one to 1 and one to 0.
        _scaleTween.KillIfValid();
        _scaleTween = _decorUI.Alive()?.ScaleTo(size, ScaleTime).CacheTween(Owner);
    }
}
