/*
 * Takes the price at each use and never asks whether the item was bought before. With 25 coins and
 * a price of 10, two uses succeed and the third fails, leaving 5.
 */
namespace Leaflock.Game;

/// <summary>Costs coins each time.</summary>
public class ForVirualCoinsMultipleRule : UsableRule
{
    public ForVirualCoinsMultipleRule() => EditorValidateSet(UsableType.ForVirualCoinsMultiple);

    public override void TryToUseLogic(IUsableItem item, Action? onSuccess, Action? onFail)
    {
        if (CanPay(item))
        {
            // Paid before the callback, which therefore already finds the lower balance.
            Buy(item);
            onSuccess?.Invoke();
            return;
        }

        onFail?.Invoke();
        TryToUseFail(item);
    }

    public override void RefreshLogic(IUsableItem item, Action? onAllowedToBeUsedRightNow, Action? onCanBeUsedIfAction, Action? onCanNotBeUsed)
    {
        if (CanPay(item))
        {
            // Enough coins still don't mean allowed right now: paying is the action that is left.
            onCanBeUsedIfAction?.Invoke();
            RefreshCanBeUsedIfAction(item);
            return;
        }

        onCanNotBeUsed?.Invoke();
        RefreshCanNotBeUsed(item);
    }

    public override void RefreshDisable(IUsableItem item, Action? onAllowedToBeUsedRightNow, Action? onCanBeUsedIfAction, Action? onCanNotBeUsed)
    {
        RefreshUsageRightNowAllowed(item);
        onAllowedToBeUsedRightNow?.Invoke();
    }
}
