namespace Leaflock.Game;

/// <summary>Hides the strip for a while and brings it back only if it was there.</summary>
public static class SmallBannerSwitcher
{
    public static bool IsBannerBeenShownLastHideCall { get; private set; }

    public static void SmallBannerHide()
    {
        IsBannerBeenShownLastHideCall = AdsManager.current?.GetBanner(BannerSize.Thin).RectInPixels.Min.Y > 0;
        AdsManager.HideSmallBanner();
    }

    public static void SmallBannerShow() => AdsManager.ShowSmallBanner();

    public static void TrySmallBannerShow()
    {
        if (IsBannerBeenShownLastHideCall)
            AdsManager.ShowSmallBanner();
    }
}
