/*
 * Creates the advertising service and connects its events to AdsManager. AwakeManager calls
 * CreateManager at once in the editor and after StartDelay elsewhere; TryBuild must succeed before
 * any listener is attached. From then on current and bannerView are set, and the service's
 * callbacks drive the handling of closes, rewards and failures. If building throws, the error is
 * logged and current is not assigned, so that requests to show fail for want of a manager.
 */
namespace Leaflock.Game;

// The service, and what it tells by itself.
public static partial class AdsManager
{
    public static void AwakeManager()
    {
        AwakeStatic.Done(typeof(AdsManager));
        KelmoDebug.ADS.SetEnabled(Mediation.Current.IsDebug);
        if (EditorBridge.isEditor)
            CreateManager();
        else
            DelayedCallHandler.DelayedCallScaled(CreateManager, StartDelay);
    }

    internal static void CreateManager()
    {
        IMediation service = Mediation.Current;
        if (KelmoSettings.settings.interstitial_ad_startup_delay)
            service.RestartInterval();
        service.AllowsCheaperInterstitials = true;
        if (!TryBuild(service))
            return;

        AdsInterop.OnMuteSoundsChanged += CallMuteSoundsChanged;
        // OnMuteSoundsChanged tells only of changes, so a value set before now has to be copied
        // here.
        service.MutesSounds = AdsInterop.muteSounds;
        ListenToBanner(bannerView = current!.GetBanner(bannerSize));
        ListenToOthers(current);
        if (service.IsForChildren)
            AdsInterop.isChildrenAudience = true;
        else
            current.ShowsOnReturn = true;
        bannerLifecycle.RestoreImpression();
    }

    private static bool TryBuild(IMediation service)
    {
        try
        {
            // A size already held wins, then the service's own, then Standard, so that
            // CreateManager does not ask for a banner of size None.
            if (bannerSize == BannerSize.None)
                bannerSize = service.BannerSize;
            if (bannerSize == BannerSize.None)
                bannerSize = BannerSize.Standard;

            AdsInterop.enabledAds = service.Formats;
            Dictionary<string, string> extras = new()
            {
                ["data_processing"] = "limited",
                ["advertiser_tracking"] = service.IsConsentDenied ? "0" : "1",
            };
            // Whoever subscribed before current was set is handed over here; later ones go through
            // WhenStarted. The list is dropped only after Build returns, so a throw leaves it
            // intact.
            current = service.Build(new MediationOptions(service.Formats, BannerSize.None, extras, _initializedListeners?.GetInvocationList() ?? []));
            _initializedListeners = null;
            return true;
        }
        catch (NotSupportedException error)
        {
            KelmoDebug.ADS.Error(error.Message);
        }
        catch (Exception error)
        {
            KelmoDebug.ADS.Exception("Initialization", error);
        }

        return false;
    }

    private static void ListenToBanner(IBannerView view)
    {
        view.OnImpression += static impression =>
        {
            KelmoDebug.ADS.Log("Callback Banner Ad Shown");
            Remember(AdKind.Banner, impression);
        };
        view.OnFailed += static error => KelmoDebug.ADS.Log($"Callback Banner Ad Failed to Show with error: {error}");
    }

    private static void ListenToOthers(IMediationManager manager)
    {
        manager.Interstitial.OnImpression += static impression => Remember(AdKind.Interstitial, impression);
        manager.Rewarded.OnImpression += static impression => Remember(AdKind.Rewarded, impression);
        manager.Interstitial.OnFailedToShow += CallbackInterstitialFail;
        manager.Interstitial.OnClosed += CallbackInterstitialClosed;
        manager.Rewarded.OnFailedToShow += CallbackRewardFail;
        // Completion empties both once-only lists, so the close that follows finds nobody to tell
        // of a failure. A close without completion calls the fail listeners.
        manager.Rewarded.OnCompleted += CallbackRewardCompleted;
        manager.Rewarded.OnClosed += CallbackRewardClosed;
    }

    private static void CallMuteSoundsChanged(bool isMuted)
    {
        KelmoDebug.ADS.Log($"Call Mute Sounds Changed to {isMuted}");
        Mediation.Current.MutesSounds = isMuted;
    }

    /// <summary>
    /// Network "A" with creative "7" is kept as "A(7)", without a creative as "A". Each kind has
    /// its own key, which GetInfoLastActiveAd reads.
    /// </summary>
    private static void Remember(AdKind kind, AdImpression impression) => Prefs.SetString(LastNetworkKey + kind,
        impression.CreativeId is { Length: > 0 } creative ? $"{impression.Network}({creative})" : impression.Network);
}
