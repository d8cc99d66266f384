namespace Leaflock.Game;

/// <summary>Offers an advertisement where nothing is lost without one, and pays who has watched it to its end.</summary>
public sealed class AdsHandler : MonoSingleton<AdsHandler>
{
    private Action? onCompleteCallback;

    protected override void OnFirstFrame()
    {
        AdsManager.OnRewardedComplete += HandleRewardedComplete;
        AdsManager.OnRewardedClosed += HandleRewardedClose;
    }

    protected override void OnDestroyed()
    {
        AdsManager.OnRewardedComplete -= HandleRewardedComplete;
        AdsManager.OnRewardedClosed -= HandleRewardedClose;
    }

    /// <param name="onCompleteCallback">Never called when there is none.</param>
    public void TryToShowAds(Action? onCompleteCallback)
    {
        if (!AdsManager.IsAdReady(AdKind.Rewarded))
            return;

        // One that pays nothing may fill the screen just now; the next reward is somebody else's then.
        if (AdsManager.ShowRewardedVideoAd())
            this.onCompleteCallback = onCompleteCallback;
    }

    private void HandleRewardedComplete()
    {
        Action? reward = onCompleteCallback;
        onCompleteCallback = null;
        reward?.Invoke();
    }

    private void HandleRewardedClose() => onCompleteCallback = null;
}
