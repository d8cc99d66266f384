using System.Collections;

namespace Leaflock.Game;

/// <summary>What a piece in the shop costs today, on the tag before it.</summary>
public sealed class ShelfPrice : VirtualCoinsRule
{
    internal Label _text = null!;
    private IUsableItem? _item;

    protected override void OnEnabled()
    {
        PurchasedState.OnBoughtProduct += Write;
        UIProductCartShelfHolder.OnRemoveProductUI += Write;
    }

    protected override void OnDisabled()
    {
        PurchasedState.OnBoughtProduct -= Write;
        UIProductCartShelfHolder.OnRemoveProductUI -= Write;
    }

    /// <summary>Also when the family has one already: it may buy another.</summary>
    public override void RefreshLogic(IUsableItem item, Action? onAllowedToBeUsedRightNow, Action? onCanBeUsedIfAction, Action? onCanNotBeUsed)
    {
        _item = item;
        Write();
    }

    private void Write()
    {
        if (_item is not null)
            Run(IeWrite(_item));
    }

    /// <summary>By the frame's end the new price is known, whoever heard of the purchase first.</summary>
    private IEnumerator IeWrite(IUsableItem item)
    {
        yield return Wait.EndOfFrame;
        _text.Text = $"{PriceTodayOf(item)}";
    }
}
