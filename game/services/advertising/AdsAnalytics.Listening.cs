/*
 * Ties the counters and revenue reports of AdsAnalytics to the service's events. Listen runs once
 * the service has started, StopListening when the component is disabled, both with the same
 * manager and banner. Load, failure, show and close events lead to the counting methods,
 * impressions straight to GameAnalyticsManager. The two lists mirror each other, so an event added
 * to one needs its counterpart in the other.
 */
namespace Leaflock.Game;

// To whom it listens, from the start of the service on.
public sealed partial class AdsAnalytics
{
    /// <summary>
    /// A named method and not a lambda, because StopListening can only remove the same delegate
    /// that Listen added.
    /// </summary>
    private static void EarnByBanner(AdImpression impression) => GameAnalyticsManager.ReportAdRevenue(impression, AdKind.Banner, false);

    private static void EarnByInterstitial(AdImpression impression) => GameAnalyticsManager.ReportAdRevenue(impression, AdKind.Interstitial, false);

    private static void EarnByReward(AdImpression impression) => GameAnalyticsManager.ReportAdRevenue(impression, AdKind.Rewarded, false);

    private void Listen(IMediationManager manager, IBannerView banner)
    {
        AdsManager.OnBannerShown += OnBannerShown;
        banner.OnLoaded += OnLoaded;
        banner.OnFailed += AdView_OnFailed;
        banner.OnImpression += EarnByBanner;

        IFullscreenAd inter = manager.Interstitial;
        inter.OnLoaded += OnInterstitialLoaded;
        inter.OnFailedToLoad += OnInterstitialFailed;
        inter.OnShown += OnInterstitialBefore;
        inter.OnClosed += OnInterstitialAfter;
        inter.OnImpression += EarnByInterstitial;

        IFullscreenAd reward = manager.Rewarded;
        reward.OnLoaded += OnRewardLoaded;
        reward.OnFailedToLoad += OnRewardFailed;
        reward.OnShown += OnRewardBefore;
        reward.OnClosed += OnRewardAfter;
        reward.OnImpression += EarnByReward;
    }

    /// <summary>
    /// A handler left attached would go on counting while the component is disabled, and count
    /// twice once Listen has run again.
    /// </summary>
    private void StopListening(IMediationManager manager, IBannerView banner)
    {
        AdsManager.OnBannerShown -= OnBannerShown;
        banner.OnLoaded -= OnLoaded;
        banner.OnFailed -= AdView_OnFailed;
        banner.OnImpression -= EarnByBanner;

        IFullscreenAd inter = manager.Interstitial;
        inter.OnLoaded -= OnInterstitialLoaded;
        inter.OnFailedToLoad -= OnInterstitialFailed;
        inter.OnShown -= OnInterstitialBefore;
        inter.OnClosed -= OnInterstitialAfter;
        inter.OnImpression -= EarnByInterstitial;

        IFullscreenAd reward = manager.Rewarded;
        reward.OnLoaded -= OnRewardLoaded;
        reward.OnFailedToLoad -= OnRewardFailed;
        reward.OnShown -= OnRewardBefore;
        reward.OnClosed -= OnRewardAfter;
        reward.OnImpression -= EarnByReward;
    }
}
