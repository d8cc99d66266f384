namespace Leaflock.Game;

/// <summary>Offers an advertisement where nothing is lost without one.</summary>
public static class AdsHandler
{
    /// <param name="onComplete">Once it was watched to its end. Never called when there is none.</param>
    public static void TryToShowAds(Action onComplete)
    {
        if (AdsManager.IsAdReady(AdKind.Rewarded))
            AdsManager.ShowRewardedAd(onComplete, fail: null);
    }
}
