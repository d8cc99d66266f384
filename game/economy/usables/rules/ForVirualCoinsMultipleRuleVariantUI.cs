namespace Leaflock.Game;

/// <summary>Costs coins each time, with the price on its icon. While all furniture costs the same, it shows that price.</summary>
public sealed class ForVirualCoinsMultipleRuleVariantUI : ForVirualCoinsMultipleRule
{
    internal Image _sprite = null!;
    internal Label _text = null!;
    internal SceneObject? _imageGO;
    internal int _price = 10;

    /// <summary>The one shown last. Who gives the thing back gets this much.</summary>
    public int Price => _price;

    public override void RefreshCanBeUsedIfAction(IUsableItem item)
    {
        int price = PriceOf(item);
        if (PriceUpABTest.Instance.Alive() is { } test && test.IsEnable_ABTest_PriceUp())
            price = _price = test.Price;
        _text.Text = $"{price}";
    }

    public override void RefreshCanNotBeUsed(IUsableItem item) => RefreshCanBeUsedIfAction(item);

    public override void RefreshDisable(IUsableItem item, Action? onAllowedToBeUsedRightNow, Action? onCanBeUsedIfAction, Action? onCanNotBeUsed)
    {
        base.RefreshDisable(item, onAllowedToBeUsedRightNow, onCanBeUsedIfAction, onCanNotBeUsed);
        Ignore();
        _text.Owner.Active = false;
        if (_imageGO is not null)
            _imageGO.Active = false;
    }

    public override void Ignore() => _sprite.Owner.Active = false;
}
