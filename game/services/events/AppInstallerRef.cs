namespace Leaflock.Game;

/// <summary>Tells once after the installation where the game came from.</summary>
public static class AppInstallerRef
{
    public const string InstallerNameKey = "InstallerName";

    public static void SendInstallerNameEvent()
    {
        if (Prefs.Has(InstallerNameKey))
            return;

        Prefs.SetInt(InstallerNameKey, 1);
        EventServices.Second.Report("InstallerName", new Dictionary<string, object?>
        {
            ["Source"] = AndroidBridge.GetInstallerName(), ["Version"] = Device.State.Version,
        });
    }
}

/// <summary>What the event services want to know before the first scene.</summary>
public static class AnalyticsStartup
{
    public static void InitializeAnalytics() => AppInstallerRef.SendInstallerNameEvent();
}
