namespace Leaflock.Game;

/// <summary>One way to get an item: for nothing, for coins, for an advertisement. Stands aside for items of other types.</summary>
public abstract class UsableRule : Component
{
    internal UsableType _usableType;

    /// <summary>What an item costs.</summary>
    protected static int PriceOf(IUsableItem item) => (item as IPrice)?.Price ?? 0;

    /// <summary>What the shop would take for it now.</summary>
    protected static int PriceTodayOf(IUsableItem item) =>
        PriceUpABTest.Instance.Alive() is { } test && test.IsEnable_ABTest_PriceUp() ? test.Price : PriceOf(item);

    protected static bool CanPay(IUsableItem item) => CoinsDataStore.LoadCoins() >= PriceOf(item);

    public void EditorValidateSet(UsableType type) => _usableType = type;

    public void Refresh(IUsableItem item, Action? onAllowedToBeUsedRightNow, Action? onCanBeUsedIfAction, Action? onCanNotBeUsed)
    {
        if (item.UsableType == _usableType)
            RefreshLogic(item, onAllowedToBeUsedRightNow, onCanBeUsedIfAction, onCanNotBeUsed);
        else
            Ignore();
    }

    public void TryToUse(IUsableItem item, Action? onSuccess, Action? onFail)
    {
        if (item.UsableType == _usableType)
            TryToUseLogic(item, onSuccess, onFail);
        else
            Ignore();
    }

    public abstract void TryToUseLogic(IUsableItem item, Action? onSuccess, Action? onFail);

    public abstract void RefreshLogic(IUsableItem item, Action? onAllowedToBeUsedRightNow, Action? onCanBeUsedIfAction, Action? onCanNotBeUsed);

    /// <summary>The item is none of its business.</summary>
    public virtual void Ignore() { }

    public virtual void RefreshUsageRightNowAllowed(IUsableItem item) { }

    /// <summary>Everything is free for the moment.</summary>
    public virtual void RefreshDisable(IUsableItem item, Action? onAllowedToBeUsedRightNow, Action? onCanBeUsedIfAction, Action? onCanNotBeUsed) =>
        onAllowedToBeUsedRightNow?.Invoke();

    public virtual void RefreshCanBeUsedIfAction(IUsableItem item) { }

    public virtual void RefreshCanNotBeUsed(IUsableItem item) { }

    public virtual void TryToUseFail(IUsableItem item) { }

    /// <summary>Takes the price, and remembers that it was paid.</summary>
    protected void Buy(IUsableItem item)
    {
        RefreshUsageRightNowAllowed(item);
        if (CoinsSystem.Instance.Alive() is { } counter)
            counter.RemoveCoins(PriceOf(item));
        else
            CoinsDataStore.RemoveCoins(PriceOf(item));
        UsableItemStore.Save(item);
    }
}
