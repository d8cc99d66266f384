namespace Leaflock.Game;

/// <summary>What the scene loader asks of services that stand above it.</summary>
public static class FrameworkHooks
{
    /// <summary>The box that says there is nothing to go to without a connection.</summary>
    public static Action ShowNoConnection = static () => WarningPanel.ShowNoConnection(layer_above_fade: true);

    /// <summary>A line of text over the cover: shown, changed, and hidden by none.</summary>
    public static Action<string?> ShowServiceMessage = static text =>
    {
        if (text is null)
            ServiceMessage.Hide();
        else
            ServiceMessage.Show(text).SetPosition(TextAnchor.LowerCenter).SetAlligment(TextAnchor.UpperRight);
    };

    public static Func<bool> IsRussian = static () => Languages.GetLanguage() == Languages.Language.Russian;

    /// <summary>The game's page in the store.</summary>
    public static Action OpenStorePage = InAppReview.OpenBrowser;

    /// <summary>Sent only while the game runs for the first time.</summary>
    public static Action<string> ReportFirstLaunch = AwakeSceneAnalytics.SendAnalyticMessageOnlyOnFirstLaunch;

    public static Func<bool> IsInterstitialReady = static () => AdsManager.IsAdReady(AdKind.Interstitial);
    public static Action ShowInterstitial = AdsManager.ShowInterstitial;
    public static Action<int> SetBannerPosition = static position => AdsManager.SetBannerPosition((BannerPosition)position);

    public static Action<bool> ShowSmallBanner = static isShown =>
    {
        if (isShown)
            AdsManager.ShowSmallBanner();
        else
            AdsManager.HideSmallBanner();
    };
}
