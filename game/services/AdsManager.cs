namespace Leaflock.Game;

[Flags]
public enum AdTypeFlags { None = 0, Small = 1, Interstitial = 2, Rewarded = 4, AppOpen = 8, Everything = 15 }

/// <summary>Shows advertisements. Not built yet: there are none, and whoever asks hears so.</summary>
public static class AdsManager
{
    /// <summary>A button that leads to nothing but an advertisement is only shown when this says yes.</summary>
    public static bool IsAdsEnabled(AdTypeFlags types) => types == AdTypeFlags.None;

    /// <summary>Calls one of the two, never both. "None there" comes with the next frame, when everybody is ready to hear it.</summary>
    public static void ShowRewardedAd(Action? success, Action? fail)
    {
        if (fail is not null)
            NextFrameCall.Add(fail);
    }
}
