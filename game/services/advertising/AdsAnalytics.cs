/*
 * Reports "ads_counter" events for banners, interstitials and rewarded advertisements, with the
 * number of loads so far as the value. Enabling subscribes to AdsManager; once the service has
 * started, the component keeps its manager and standard banner and calls Listen, and disabling
 * undoes this. The loaded flags decide whether a show is reported as such or as "no_inter" or
 * "no_reward". The numbers survive disabling, since nothing resets them.
 */
using System.Globalization;

namespace Leaflock.Game;

/// <summary>Counts how often advertisements are loaded, shown and closed, and what they earn.</summary>
public sealed partial class AdsAnalytics : Component
{
    /// <summary>
    /// Raised by loads, not by shows: an interstitial shown after the third load reports "3", and
    /// so does its close unless another load came between.
    /// </summary>
    private int _bannerNumber, _rewardNumber, _interNumber;

    /// <summary>The strip that is loaded now has been counted.</summary>
    private bool _isShowBanner;
    private bool _isLoadedBanner, _isLoadedReward, _isLoadedInter;
    private IMediationManager? _manager;
    private IBannerView? _adView;

    protected override void OnEnabled()
    {
        AdsManager.onMediationInitialized += AdsManager_onMediationInitialized;
        GameRemoteConfigController.OnRemoteLoadingDone += RemoteLoadingDone;
    }

    protected override void OnDisabled()
    {
        AdsManager.onMediationInitialized -= AdsManager_onMediationInitialized;
        GameRemoteConfigController.OnRemoteLoadingDone -= RemoteLoadingDone;
        if (_manager is not null)
            StopListening(_manager, _adView!);
        _manager = null;
    }

    private void RemoteLoadingDone()
    {
        // Unsubscribes first, so that one enabling reports at most one new session, however often
        // loading is done.
        GameRemoteConfigController.OnRemoteLoadingDone -= RemoteLoadingDone;
        GameAnalyticsManager.ReportEvent("new_session");
    }

    private void AdsManager_onMediationInitialized(MediationStart configuration)
    {
        AdsManager.onMediationInitialized -= AdsManager_onMediationInitialized;

        // Asked late, the service answers late: this may have been switched off since.
        if (!IsRunning || _manager is not null)
            return;

        _manager = configuration.Manager;
        _adView = _manager.GetBanner(BannerSize.Standard);
        Listen(_manager, _adView);
    }

    private static void Count(string what, int number) => Report(what, number.ToString(CultureInfo.InvariantCulture));

    private static void Report(string what, string value) =>
        GameAnalyticsManager.ReportEvent("ads_counter", new Dictionary<string, object> { [what] = value });

    private static bool IsNoFill(AdError error, string kind)
    {
        if (error.Code != AdErrorCode.NoFill)
            return false;

        Report("no_fill", kind);
        return true;
    }

    /// <summary>
    /// Each load may be counted once. With the banner in view that happens here, otherwise at the
    /// next OnBannerShown: two loads in view report "1", then "2".
    /// </summary>
    private void OnLoaded()
    {
        (_isShowBanner, _isLoadedBanner) = (false, true);
        _bannerNumber++;
        if (AdsManager.GetBannerVisible())
            OnBannerShown();
    }

    private void OnBannerShown()
    {
        if (!_isLoadedBanner || _isShowBanner)
            return;

        _isShowBanner = true;
        Count("show_banner", _bannerNumber);
    }

    private void AdView_OnFailed(AdError error)
    {
        // Any failure ends the loaded state here, not just a missing fill as with the other two
        // kinds; IsNoFill is called only for its report.
        _isLoadedBanner = false;
        IsNoFill(error, "Banner");
    }

    private void OnInterstitialLoaded()
    {
        _isLoadedInter = true;
        _interNumber++;
    }

    /// <summary>
    /// Only a missing fill clears the flag: true &amp;= !true gives false, while another error
    /// gives true &amp;= !false and changes nothing.
    /// </summary>
    private void OnInterstitialFailed(AdError error) => _isLoadedInter &= !IsNoFill(error, "Interstitial");

    private void OnInterstitialBefore() => Count(_isLoadedInter ? "before_inter" : "no_inter", _interNumber);

    private void OnInterstitialAfter() => Count("after_inter", _interNumber);

    private void OnRewardLoaded()
    {
        _isLoadedReward = true;
        _rewardNumber++;
    }

    private void OnRewardFailed(AdError error) => _isLoadedReward &= !IsNoFill(error, "Rewarded");

    private void OnRewardBefore() => Count(_isLoadedReward ? "before_reward" : "no_reward", _rewardNumber);

    private void OnRewardAfter() => Count("after_reward", _rewardNumber);
}
