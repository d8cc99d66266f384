namespace Leaflock.Game;

/// <summary>
/// The service that brings advertisements. None of its answers comes before the call that asked for it has returned, so
/// that the caller can begin to listen afterwards.
/// </summary>
public interface IMediation
{
    /// <summary>What may be shown at all.</summary>
    AdTypeFlags Formats { get; }

    bool IsForChildren { get; }
    bool IsDebug { get; }

    /// <summary>The player doesn't want to be followed.</summary>
    bool IsConsentDenied { get; }

    /// <summary>None leaves the choice to the game.</summary>
    BannerSize BannerSize { get; }

    /// <summary>The service has placed a banner of its own.</summary>
    bool HasOwnBanner { get; }

    bool MutesSounds { set; }

    /// <summary>An interstitial may come although a rewarded one would earn more.</summary>
    bool AllowsCheaperInterstitials { set; }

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
