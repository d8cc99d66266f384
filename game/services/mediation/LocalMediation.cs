/*
 * Serves as the game's advertising service with cards of its own: it owns one interstitial, one
 * rewarded advertisement and one banner, and hands itself out as their manager. Build queues the
 * start listeners and loads the formats named in its options. The three objects read Answer back
 * from here, and the interstitial the quiet time too, so a changed setting reaches them without
 * being passed on. An interstitial that closes calls RestartInterval, which starts the quiet time.
 */
using System.Globalization;

namespace Leaflock.Game;

/// <summary>
/// Plays the service with cards of the game's own, where nobody advertises. As shipped it allows nothing; a number of
/// <see cref="AdTypeFlags"/> under the name "AdFormats" among the remote values switches formats on.
/// </summary>
public sealed class LocalMediation : IMediation, IMediationManager
{
    public const string FormatsName = "AdFormats";

    private readonly LocalAd _interstitial;
    private readonly LocalAd _rewarded;
    private readonly LocalBanner _banner;
    private AdTypeFlags? _formats;
    private bool? _isDebug;
    /// <summary>
    /// So low that adding Interval still lies in the past: there is no quiet time before the first
    /// RestartInterval.
    /// </summary>
    private double _quietSince = double.MinValue;

    public LocalMediation()
    {
        _interstitial = new LocalAd(this, AdKind.Interstitial);
        _rewarded = new LocalAd(this, AdKind.Rewarded);
        _banner = new LocalBanner(this);
    }

    public string Name => "Stand-in";
    public string Version => ConstSettings.version;
    public int BannerRefresh => 0;
    public int Managers => 1;

    /// <summary>
    /// A value set here wins; until then the remote values are read anew each time, so a late
    /// arrival counts.
    /// </summary>
    public AdTypeFlags Formats { get => _formats ?? ReadFormats(); set => _formats = value; }

    /// <summary>How the next ones go, to try what the game makes of it.</summary>
    public AdAnswer Answer { get; set; }

    public float Interval { get; set; } = 60;

    public bool IsForChildren { get; set; } = true;
    public bool IsDebug { get => _isDebug ?? Device.State.IsDebugBuild; set => _isDebug = value; }
    public bool IsConsentDenied => true;
    public BannerSize BannerSize => BannerSize.None;
    public bool HasOwnBanner => false;
    public bool MutesSounds { get; set; }
    public bool AllowsCheaperInterstitials { get; set; }
    public bool ShowsOnReturn { get; set; }
    public IFullscreenAd Interstitial => _interstitial;
    public IFullscreenAd Rewarded => _rewarded;

    /// <summary>
    /// Restarted at 100 with an Interval of 60, it is quiet up to but not including 160.
    /// </summary>
    internal bool IsQuietTime => Stage.Current.Clock.RealNow < _quietSince + Interval;

    public void RestartInterval() => _quietSince = Stage.Current.Clock.RealNow;

    public void OpenDebugger(int manager) => KelmoDebug.ADS.Warning($"{Name} {manager} has no debugger of its own");

    public void Validate() =>
        Host.Log.Write($"{KelmoDebug.ADS.GetTag()}{Name}: formats {Formats}, interstitial {Tell(_interstitial.IsLoaded)}, rewarded {Tell(_rewarded.IsLoaded)}, banner {Tell(_banner.IsReady)}");

    public void WhenStarted(Action<MediationStart> listener) => NextFrameCall.Add(() => listener(new MediationStart(this)));

    public IMediationManager Build(MediationOptions options)
    {
        foreach (Action<MediationStart> listener in options.WhenStarted)
            WhenStarted(listener);
        // Goes by the options handed in; Formats isn't consulted here.
        if (options.Formats.HasFlag(AdTypeFlags.Interstitial))
            _interstitial.Load();
        if (options.Formats.HasFlag(AdTypeFlags.Rewarded))
            _rewarded.Load();
        if (options.Formats.HasFlag(AdTypeFlags.Small))
            _banner.Load();
        return this;
    }

    /// <summary>There is one strip, whatever size is asked for.</summary>
    public IBannerView GetBanner(BannerSize size) => _banner;

    private static string Tell(bool isReady) => isReady ? "ready" : "not ready";

    private static AdTypeFlags ReadFormats()
    {
        string text = RemoteConfigService.Current.Active.GetValueOrDefault(FormatsName, "");
        // Text that is no whole number, or one beyond an int, gives None. The mask drops unknown
        // bits, so -1 becomes Everything.
        return int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number)
            ? (AdTypeFlags)number & AdTypeFlags.Everything
            : AdTypeFlags.None;
    }
}

public enum AdAnswer { Shows, NothingLoaded, Refuses, BreaksOff }
