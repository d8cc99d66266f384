/*
 * Sells an item once: the store of purchases is asked before the balance, so what was bought stays
 * usable with no coins left. Buy takes the price and saves the item under its id, which leads
 * later calls into the first branch.
 */
namespace Leaflock.Game;

/// <summary>Bought once for coins, free ever after.</summary>
public class VirtualCoinsRule : UsableRule
{
    public VirtualCoinsRule() => EditorValidateSet(UsableType.ForVirtualCoins);

    public override void TryToUseLogic(IUsableItem item, Action? onSuccess, Action? onFail)
    {
        if (UsableItemStore.IsPurchased(item))
        {
            onSuccess?.Invoke();
            RefreshUsageRightNowAllowed(item);
        }
        else if (CanPay(item))
        {
            // Buy calls RefreshUsageRightNowAllowed itself, so this branch needn't.
            Buy(item);
            onSuccess?.Invoke();
        }
        else
        {
            onFail?.Invoke();
            TryToUseFail(item);
        }
    }

    public override void RefreshLogic(IUsableItem item, Action? onAllowedToBeUsedRightNow, Action? onCanBeUsedIfAction, Action? onCanNotBeUsed)
    {
        // At a price of 10 with 4 coins, a bought item is allowed and an unbought one can't be
        // used.
        if (UsableItemStore.IsPurchased(item))
        {
            onAllowedToBeUsedRightNow?.Invoke();
            RefreshUsageRightNowAllowed(item);
        }
        else if (CanPay(item))
        {
            onCanBeUsedIfAction?.Invoke();
            RefreshCanBeUsedIfAction(item);
        }
        else
        {
            onCanNotBeUsed?.Invoke();
            RefreshCanNotBeUsed(item);
        }
    }

    /// <summary>
    /// Shows the item as if bought but saves nothing, so the price counts again in the normal
    /// state.
    /// </summary>
    public override void RefreshDisable(IUsableItem item, Action? onAllowedToBeUsedRightNow, Action? onCanBeUsedIfAction, Action? onCanNotBeUsed)
    {
        RefreshUsageRightNowAllowed(item);
        onAllowedToBeUsedRightNow?.Invoke();
    }
}
