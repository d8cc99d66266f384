/*
 * Grants each use and each refresh at once, without looking at coins or purchases; the type check
 * in UsableRule is the only condition.
 */
namespace Leaflock.Game;

/// <summary>Always free.</summary>
public class UnlockedByDefaultRule : UsableRule
{
    public UnlockedByDefaultRule() => EditorValidateSet(UsableType.UnlockedByDefault);

    public override void TryToUseLogic(IUsableItem item, Action? onSuccess, Action? onFail) => onSuccess?.Invoke();

    public override void RefreshLogic(IUsableItem item, Action? onAllowedToBeUsedRightNow, Action? onCanBeUsedIfAction, Action? onCanNotBeUsed) =>
        onAllowedToBeUsedRightNow?.Invoke();
}
