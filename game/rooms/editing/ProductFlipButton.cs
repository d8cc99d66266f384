using System.Numerics;

namespace Leaflock.Game;

/// <summary>Turns a piece of furniture round. The same button serves whatever is chosen, or one piece to which it belongs.</summary>
public sealed class ProductFlipButton : ProductEditableItemBase
{
    private const float ScaleTime = 0.5f;
    private const string SFX_TURNED = "SFX_turn_product";
    private const string SFX_NO_ROOM = "SFX_click_3";

    internal ProductGO? _productGO;

    /// <summary>Its own: with the piece's, each tap that chooses it would also turn it.</summary>
    internal InputListener _inputListener = null!;
    private Vector3 _defScale;
    private Tween? _tween;

    private ProductGO? Product => _productGO ?? ProductSelectionService.Instance?._currentSelectedProduct.Alive();

    protected override void OnConfigure()
    {
        _inputListener ??= Owner.GetAbove<InputListener>()!;
        _productGO ??= Owner.GetAbove<ProductGO>();
    }

    protected override void OnInitialized()
    {
        _defScale = Owner.LocalScale;
        Owner.LocalScale = default;
    }

    protected override void OnEnabled() => _inputListener.OnClickAsButtonOnMe += HandleClick;

    protected override void OnDisabled()
    {
        _inputListener.OnClickAsButtonOnMe -= HandleClick;
        _tween.KillIfValid();
    }

    public override void LogicAllowOrDisallowForEdit(bool allow) { }

    /// <summary>What hangs is drawn for its wall, and would look wrong the other way round.</summary>
    public override void LogicStartEdit() => Scale(Product?.Hangs == true ? default : _defScale);

    public override void LogicStopEdit() => Scale(default);

    private void Scale(Vector3 size)
    {
        _tween.KillIfValid();
        _tween = Owner.ScaleTo(size, ScaleTime).CacheTween(Owner);
    }

    private void HandleClick(FingerData finger)
    {
        if (Product is { IsBeingDeleted: false, MouseDrag: not { IsDraggingNow: true } } product)
            AudioController.PlaySound(product.TryTurnRound() ? SFX_TURNED : SFX_NO_ROOM);
    }
}
