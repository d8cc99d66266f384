using System.Numerics;

namespace Leaflock.Game;

/// <summary>
/// The game's way to advertisements. Whoever asks for one hears how it ended, also when there is none. The service behind
/// it begins some seconds after the game.
/// </summary>
public static partial class AdsManager
{
    private const float StartDelay = 5;
    private const string LastNetworkKey = "LastActiveNetwork";

    internal static IMediationManager? current;
    internal static IBannerView? bannerView;
    private static BaseBannerLifecycle? _bannerLifecycle;
    private static SafeEvent<Action<MediationStart>>? _initializedListeners;
    private static SafeEvent<Action>? bannerShownEvent;
    private static SafeEvent<Action>? bannerHiddenEvent;
    private static SafeEvent<Action>? interstitialShownEvent;
    private static SafeEvent<Action>? interstitialClosedEvent;
    private static SafeEvent<Action>? rewardedShownEvent;
    private static SafeEvent<Action>? rewardedClosedEvent;
    private static SafeEvent<Action>? rewardedCompletedEvent;
    private static SafeEvent<Action>? rewardedSuccessfulOnceEvent;
    private static SafeEvent<Action>? rewardedFailOnceEvent;
    private static BannerSize bannerSize;

    /// <summary>Which of the two fills the screen now.</summary>
    private static AdKind? _showing;

    /// <summary>Once the service is ready, also for who asks late.</summary>
    public static event Action<MediationStart> onMediationInitialized
    {
        add
        {
            if (current is null)
                _initializedListeners += value;
            else
                Mediation.Current.WhenStarted(value);
        }
        remove => _initializedListeners -= value;
    }

    public static event Action OnBannerShown { add => bannerShownEvent += value; remove => bannerShownEvent -= value; }
    public static event Action OnBannerHidden { add => bannerHiddenEvent += value; remove => bannerHiddenEvent -= value; }
    public static event Action OnInterstitialShown { add => interstitialShownEvent += value; remove => interstitialShownEvent -= value; }
    public static event Action OnInterstitialClosed { add => interstitialClosedEvent += value; remove => interstitialClosedEvent -= value; }
    public static event Action OnRewardedShown { add => rewardedShownEvent += value; remove => rewardedShownEvent -= value; }

    /// <summary>After each one, watched or not, and when there was none.</summary>
    public static event Action OnRewardedClosed { add => rewardedClosedEvent += value; remove => rewardedClosedEvent -= value; }

    /// <summary>Watched to its end; it closes later.</summary>
    public static event Action OnRewardedComplete { add => rewardedCompletedEvent += value; remove => rewardedCompletedEvent -= value; }

    internal static BaseBannerLifecycle bannerLifecycle { get => _bannerLifecycle ??= new SmallBannerAdLifecycle(null); set => _bannerLifecycle = value; }

    /// <summary>Yes to everything until the service has been asked; see <see cref="MayOffer"/>.</summary>
    public static bool IsAdsEnabled(AdTypeFlags types) => (AdsInterop.enabledAds & types) == types;

    /// <summary>
    /// Whether a button may be shown that leads to nothing but such an advertisement. Never yes just because nobody has
    /// been asked yet.
    /// </summary>
    public static bool MayOffer(AdTypeFlags types) => IsAdsEnabled(types) && (Mediation.Current.Formats & types) == types;

    public static bool IsAdReady(AdKind kind) => kind switch
    {
        AdKind.Banner => bannerView?.IsReady ?? false,
        _ => Find(kind, current)?.IsLoaded ?? false,
    };

    /// <summary>Who showed the last one of this kind.</summary>
    public static string GetInfoLastActiveAd(AdKind kind) => Prefs.GetString(LastNetworkKey + kind);

    public static bool GetBannerVisible() => _bannerLifecycle?.IsVisible() ?? false;

    public static BannerPosition GetAdPos() => bannerView?.Position ?? BannerPosition.BottomCenter;

    public static Vector2 GetBannerSizeInPX() => current is null || bannerView is null ? default : bannerView.RectInPixels.Size;

    public static void HideSmallBanner() => bannerLifecycle.Hide();

    public static void ShowSmallBanner() => bannerLifecycle.Show();

    public static void ShowSmallBanner(BannerPosition position)
    {
        SetBannerPosition(position);
        ShowSmallBanner();
    }

    public static void SetBannerPosition(BannerPosition position) => bannerLifecycle.SetPositionInternal(position);

    /// <summary>Forgets what the game asked for: the scene's own rule counts again.</summary>
    public static void RefreshSmallBannerForCurrentScene() => bannerLifecycle.RefreshForCurrentScene();

    public static void ResetLastInterstitialTime() => Mediation.Current.RestartInterval();

    internal static void SetBannerActiveInternal(bool active)
    {
        if (active && bannerView is not null)
        {
            // First, since listeners make room for it and ask how large it is.
            bannerView.Active = true;
            bannerShownEvent?.Invoke();
            return;
        }

        bannerHiddenEvent?.Invoke();
        if (bannerView is not null)
            bannerView.Active = false;
    }

    private static IFullscreenAd? Find(AdKind kind, IMediationManager? manager) => kind switch
    {
        AdKind.Interstitial => manager?.Interstitial,
        AdKind.Rewarded => manager?.Rewarded,
        _ => null,
    };
}
