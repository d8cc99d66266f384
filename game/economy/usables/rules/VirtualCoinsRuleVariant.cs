namespace Leaflock.Game;

/// <summary>Bought once, with a price tag that hangs in the room until then.</summary>
public sealed class VirtualCoinsRuleVariant : VirtualCoinsRule
{
    internal Sprite _sprite = null!;
    internal Label _textMesh = null!;

    public override void RefreshUsageRightNowAllowed(IUsableItem item) => Ignore();

    public override void RefreshCanBeUsedIfAction(IUsableItem item) => _textMesh.Text = $"{PriceOf(item)}";

    public override void RefreshCanNotBeUsed(IUsableItem item) => RefreshCanBeUsedIfAction(item);

    public override void Ignore() => _sprite.Owner.Active = false;
}
