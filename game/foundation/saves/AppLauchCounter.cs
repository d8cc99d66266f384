namespace Leaflock.Game;

/// <summary>How often the game was started; 1 during the very first time.</summary>
public sealed class AppLauchCounter : Component
{
    public const string AppLauchCounterPrefs = "AppLauchCounterPrefs";

    /// <summary>Also 1 where the count was cleared while the game runs.</summary>
    public static int GetAppLauchCount => Math.Max(1, Prefs.GetInt(AppLauchCounterPrefs));

    public static void Init()
    {
        Prefs.SetInt(AppLauchCounterPrefs, Prefs.GetInt(AppLauchCounterPrefs) + 1);

        // Written at once: a game that was killed was started too.
        Prefs.Flush();
    }
}
