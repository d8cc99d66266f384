namespace Leaflock.Game;

/// <summary>What the player thought of the game.</summary>
public static class RateMeService
{
    private const string LaunchCounterKey = "RateMeLaunchCounter";
    private const string PositiveKey = "RateMeModule:positive";

    public static int GetCurrentLaunchCounter() => Prefs.GetInt(LaunchCounterKey);

    public static bool HasPositiveResult() => Prefs.GetInt(PositiveKey) != 0;
}

/// <summary>Asks for the player's opinion. Not built yet: nobody is asked.</summary>
public static class RateMeLauncher
{
    public static void Launch() { }
}
