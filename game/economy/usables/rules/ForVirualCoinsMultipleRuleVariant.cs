namespace Leaflock.Game;

/// <summary>Costs coins each time, and a price tag in the room says so.</summary>
public sealed class ForVirualCoinsMultipleRuleVariant : ForVirualCoinsMultipleRule
{
    internal Sprite _sprite = null!;
    internal Label _textMesh = null!;

    public override void RefreshCanBeUsedIfAction(IUsableItem item) => _textMesh.Text = $"{PriceOf(item)}";

    public override void RefreshCanNotBeUsed(IUsableItem item) => RefreshCanBeUsedIfAction(item);

    public override void Ignore() => _sprite.Owner.Active = false;
}
