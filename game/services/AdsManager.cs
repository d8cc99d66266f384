namespace Leaflock.Game;

[Flags]
public enum AdTypeFlags { None = 0, Small = 1, Interstitial = 2, Rewarded = 4, AppOpen = 8, Everything = 15 }

/// <summary>Shows advertisements. Without a service there are none, and whoever asks hears so.</summary>
public static class AdsManager
{
    /// <summary>Shows one that pays, and tells whether it was watched to its end.</summary>
    internal static Action<Action<bool>>? RewardedService { get; set; }

    /// <summary>A button that leads to nothing but an advertisement is only shown when this says yes.</summary>
    public static bool IsAdsEnabled(AdTypeFlags types) =>
        types == AdTypeFlags.None || (types == AdTypeFlags.Rewarded && RewardedService is not null);

    public static bool IsAdReady(AdKind kind) => kind == AdKind.Rewarded && RewardedService is not null;

    /// <summary>Calls one of the two, never both. "None there" comes with the next frame, when everybody is ready to hear it.</summary>
    public static void ShowRewardedAd(Action? success, Action? fail)
    {
        if (RewardedService is { } show)
            show(isWatched => (isWatched ? success : fail)?.Invoke());
        else if (fail is not null)
            NextFrameCall.Add(fail);
    }
}
