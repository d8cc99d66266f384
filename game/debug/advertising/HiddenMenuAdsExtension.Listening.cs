/*
 * Connects the events of advertisements with the AdFormat of their kind, and takes the connections
 * away again. Build calls Listen after all formats exist, and Close calls StopListening. Showing
 * and closing are heard from AdsManager, loading and failures from the banner view and the
 * fullscreen ads. Each subscription in one method needs its counterpart in the other.
 */
namespace Leaflock.Game;

// Who tells the page what happens.
public sealed partial class HiddenMenuAdsExtension
{
    private void Listen()
    {
        // The kind is the index, so all three entries must have been filled by AddFormat.
        AdFormat banner = adFormats[(int)AdKind.Banner], interstitial = adFormats[(int)AdKind.Interstitial], rewarded = adFormats[(int)AdKind.Rewarded];
        AdsManager.OnBannerShown += banner.OnShown;
        AdsManager.OnBannerHidden += banner.OnClosed;
        AdsManager.OnInterstitialShown += interstitial.OnShown;
        AdsManager.OnInterstitialClosed += interstitial.OnClosed;
        AdsManager.OnRewardedShown += rewarded.OnShown;
        // Only the rewarded kind has a completion; OnClosed asks for it there alone.
        AdsManager.OnRewardedComplete += rewarded.OnCompleted;
        AdsManager.OnRewardedClosed += rewarded.OnClosed;
        // Without a banner view the banner's row still follows showing and hiding, but not
        // loading.
        if (_bannerView is { } view)
        {
            view.OnLoaded += banner.OnLoaded;
            view.OnFailed += banner.OnFailedToLoad;
            view.OnImpression += banner.OnImpression;
        }

        Listen(adManager?.Interstitial, interstitial);
        Listen(adManager?.Rewarded, rewarded);
    }

    private void StopListening()
    {
        // The same AdFormat objects as in Listen are needed here, since a handler is removed only
        // if both its method and its object match.
        AdFormat banner = adFormats[(int)AdKind.Banner], interstitial = adFormats[(int)AdKind.Interstitial], rewarded = adFormats[(int)AdKind.Rewarded];
        // The events of AdsManager are static and would otherwise hold the closed page and go on
        // writing to its labels.
        AdsManager.OnBannerShown -= banner.OnShown;
        AdsManager.OnBannerHidden -= banner.OnClosed;
        AdsManager.OnInterstitialShown -= interstitial.OnShown;
        AdsManager.OnInterstitialClosed -= interstitial.OnClosed;
        AdsManager.OnRewardedShown -= rewarded.OnShown;
        AdsManager.OnRewardedComplete -= rewarded.OnCompleted;
        AdsManager.OnRewardedClosed -= rewarded.OnClosed;
        if (_bannerView is { } view)
        {
            view.OnLoaded -= banner.OnLoaded;
            view.OnFailed -= banner.OnFailedToLoad;
            view.OnImpression -= banner.OnImpression;
        }

        StopListening(adManager?.Interstitial, interstitial);
        StopListening(adManager?.Rewarded, rewarded);
    }

    /// <summary>
    /// Shared by interstitial and rewarded. Without a mediation manager the ad is null and nothing
    /// is connected.
    /// </summary>
    private static void Listen(IFullscreenAd? ad, AdFormat format)
    {
        if (ad is null)
            return;

        ad.OnFailedToShow += format.OnFailedToShow;
        ad.OnClicked += format.OnClicked;
        ad.OnLoaded += format.OnLoaded;
        ad.OnFailedToLoad += format.OnFailedToLoad;
    }

    private static void StopListening(IFullscreenAd? ad, AdFormat format)
    {
        if (ad is null)
            return;

        ad.OnFailedToShow -= format.OnFailedToShow;
        ad.OnClicked -= format.OnClicked;
        ad.OnLoaded -= format.OnLoaded;
        ad.OnFailedToLoad -= format.OnFailedToLoad;
    }
}
