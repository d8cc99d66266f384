namespace Leaflock.Game;

/// <summary>How often the game was started and a small game was played, for the counts of the event services.</summary>
public static class AppLaunchCounter
{
    public const string KeyForAppLaunch = "IdAppLauch";
    public const string KeyForMiniGameLaunch = "MiniGameLaunch";
    public const string LastMiniGameIncrementKey = "AppLaunchCountAtLastMiniGameIncrement";

    public static void Init() => Prefs.SetInt(KeyForAppLaunch, Prefs.GetInt(KeyForAppLaunch) + 1);

    /// <summary>1 during the very first time.</summary>
    public static int GetAppLaunchCount() => Math.Max(1, Prefs.GetInt(KeyForAppLaunch));

    /// <summary>Counts once in each run of the game.</summary>
    public static void IncrementMiniGameLaunchCounter()
    {
        int launch = GetAppLaunchCount();
        if (Prefs.GetInt(LastMiniGameIncrementKey) >= launch)
            return;

        Prefs.SetInt(LastMiniGameIncrementKey, launch);
        Prefs.SetInt(KeyForMiniGameLaunch, Prefs.GetInt(KeyForMiniGameLaunch) + 1);
        Kelmo.AnalyticsManager.Log(AnalyticsEvents.LogScreen, "_an1__MiniGameL_");
    }
}
