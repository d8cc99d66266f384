/*
 * Announces on a press that the holder's product is to go, then hands it to Trash, so listeners
 * hear of it before DeleteItem is called. A holder without a living product makes the press do
 * nothing. The edit callbacks are empty, so an edit doesn't change the button's size.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A bin button of a single piece of furniture. It keeps itself small until somebody makes it grow.</summary>
public sealed class ProductDeleteButton : ProductEditableItemBase, IPointerDown
{
    internal ProductHolder _productHolder = null!;
    internal Vector3 _defScale;
    internal Tween? _tween;

    /// <summary>
    /// Static, so one subscription hears all such buttons; a subscriber stays referenced until it
    /// removes itself.
    /// </summary>
    public static event Action<ProductGO>? OnDelete;

    protected override void OnConfigure() => _productHolder ??= Owner.Get<ProductHolder>()!;

    protected override void OnInitialized()
    {
        // Has to be read before the next line sets the scale to zero.
        _defScale = Owner.LocalScale;
        Owner.LocalScale = default;
    }

    protected override void OnDisabled() => _tween.KillIfValid();

    public override void LogicAllowOrDisallowForEdit(bool allow) { }

    public override void LogicStopEdit() { }

    public override void LogicStartEdit() { }

    public void OnPointerDown(Pointer pointer)
    {
        if (_productHolder.ProductGO.Alive() is not { } product)
            return;

        OnDelete?.Invoke(product);
        Trash.Instance.Alive()?.DeleteItem(product);
    }
}
