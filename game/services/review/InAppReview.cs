namespace Leaflock.Game;

/// <summary>Lets the player rate the game without leaving it, or shows its page in the store where that can't be.</summary>
public static class InAppReview
{
    /// <param name="callback">On the game thread, when it is over, whatever came of it.</param>
    public static void Launch(Action? callback)
    {
        if (Platforms.IsAndroid && !EditorBridge.isEditor)
        {
            new InAppReviewAndroid(callback).Launch();
            return;
        }

        OpenBrowser();
        callback?.Invoke();
    }

    public static void OpenBrowser()
    {
        string address = ConstSettings.GetApplicationMarketURL();
        if (EditorBridge.isEditor)
            KelmoDebug.SceneLoader.Warning("Open URL: " + address);
        else if (address.Length > 1)
            WebPage.Open(address);
    }
}
