namespace Leaflock.Game;

/// <summary>How often the game was started; 1 during the very first time.</summary>
public sealed class AppLauchCounter : Component
{
    public const string AppLauchCounterPrefs = "AppLauchCounterPrefs";

    public static int GetAppLauchCount => Prefs.GetInt(AppLauchCounterPrefs);

    public static void Init()
    {
        Prefs.SetInt(AppLauchCounterPrefs, GetAppLauchCount + 1);

        // Written at once: a game that was killed was started too.
        Prefs.Flush();
    }
}
