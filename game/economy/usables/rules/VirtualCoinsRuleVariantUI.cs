/*
 * Keeps the icon's label at the price and hides the icon once the item is bought, free for now or
 * of another type.
 */
namespace Leaflock.Game;

/// <summary>Bought once, with a price on its icon until then.</summary>
public sealed class VirtualCoinsRuleVariantUI : VirtualCoinsRule
{
    internal SceneObject _goImage = null!;
    internal Label _textMesh = null!;

    public override void RefreshUsageRightNowAllowed(IUsableItem item) => Ignore();

    public override void RefreshCanBeUsedIfAction(IUsableItem item) => _textMesh.Text = $"{PriceTodayOf(item)}";

    /// <summary>
    /// The price reads the same whether or not the coins suffice.
    /// </summary>
    public override void RefreshCanNotBeUsed(IUsableItem item) => RefreshCanBeUsedIfAction(item);

    public override void Ignore() => _goImage.Active = false;
}
