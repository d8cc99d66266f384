namespace Leaflock.Game;

/// <summary>Switches the strip on and off once, however often it is asked.</summary>
public static class BannerAdHandler
{
    public static bool BannerShown { get; private set; }

    public static void ShowBanner()
    {
        if (BannerShown)
            return;

        AdsManager.ShowSmallBanner();
        BannerShown = true;
    }

    public static void HideBanner()
    {
        if (!BannerShown)
            return;

        AdsManager.HideSmallBanner();
        BannerShown = false;
    }
}
