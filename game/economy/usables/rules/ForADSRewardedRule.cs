/*
 * Asks for a rewarded advertisement at each use and hands it both callbacks, unless _isOpen grants
 * the use at once.
 */
namespace Leaflock.Game;

/// <summary>An advertisement is watched each time.</summary>
public class ForADSRewardedRule : UsableRule
{
    /// <summary>Free all the same.</summary>
    internal bool _isOpen;

    public ForADSRewardedRule() => EditorValidateSet(UsableType.ForRewarded);

    public override void TryToUseLogic(IUsableItem item, Action? onSuccess, Action? onFail)
    {
        if (_isOpen)
            onSuccess?.Invoke();
        else
            AdsManager.ShowRewardedAd(onSuccess, onFail);
    }

    /// <summary>
    /// Doesn't ask whether an advertisement is ready, so a use may still fail afterwards.
    /// </summary>
    public override void RefreshLogic(IUsableItem item, Action? onAllowedToBeUsedRightNow, Action? onCanBeUsedIfAction, Action? onCanNotBeUsed) =>
        onAllowedToBeUsedRightNow?.Invoke();
}
