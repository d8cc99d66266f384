namespace Leaflock.Game;

/// <summary>
/// The service that brings advertisements. None of its answers comes before the call that asked for it has returned, so
/// that the caller can begin to listen afterwards.
/// </summary>
public interface IMediation
{
    string Name { get; }
    string Version { get; }

    /// <summary>What may be shown at all.</summary>
    AdTypeFlags Formats { get; }

    bool IsForChildren { get; }

    /// <summary>Tells more of what it does.</summary>
    bool IsDebug { get; set; }

    /// <summary>The player doesn't want to be followed.</summary>
    bool IsConsentDenied { get; }

    /// <summary>None leaves the choice to the game.</summary>
    BannerSize BannerSize { get; }

    /// <summary>The service has placed a banner of its own.</summary>
    bool HasOwnBanner { get; }

    bool MutesSounds { set; }

    /// <summary>An interstitial may come although a rewarded one would earn more.</summary>
    bool AllowsCheaperInterstitials { set; }

    /// <summary>Seconds of peace between two interstitials.</summary>
    float Interval { get; set; }

    /// <summary>Seconds after which the strip changes; 0 when it stays.</summary>
    int BannerRefresh { get; }

    /// <summary>How many sets of advertisements the game has with the service.</summary>
    int Managers { get; }

    /// <summary>The service's own screen for testers.</summary>
    void OpenDebugger(int manager);

    /// <summary>Checks that everything is built in as it should be, and writes what it finds into the log.</summary>
    void Validate();

    /// <summary>The next interstitial waits a full interval from now on.</summary>
    void RestartInterval();

    /// <summary>Tells once that everything is ready, also who asks late.</summary>
    void WhenStarted(Action<MediationStart> listener);

    /// <exception cref="NotSupportedException">There are no advertisements on this device.</exception>
    IMediationManager Build(MediationOptions options);
}

/// <param name="BannerSize">None: the service makes no banner by itself.</param>
/// <param name="Extras">What single networks want to know.</param>
public sealed record MediationOptions(
    AdTypeFlags Formats, BannerSize BannerSize, IReadOnlyDictionary<string, string> Extras, IReadOnlyList<Action<MediationStart>> WhenStarted);

/// <summary>With what the service has begun.</summary>
public sealed record MediationStart(IMediationManager Manager);
