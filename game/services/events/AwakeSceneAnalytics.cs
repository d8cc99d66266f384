namespace Leaflock.Game;

/// <summary>Tells how far a new player gets: the first visit of each scene while the game runs for the first time.</summary>
public sealed class AwakeSceneAnalytics : Component
{
    private const string AnalVersionString = "_an1_";
    private const int MostCounted = 10;

    internal bool _manualCall;
    internal bool _miniGameCall;
    private static List<Scenes>? _launchedScenes;

    /// <summary>One entry for each visit since the start.</summary>
    public static List<Scenes> LaunchedScenes => _launchedScenes ??= [];

    private static int VisitCount => Math.Max(1, LaunchedScenes.Count(static scene => scene == SceneLoader.GetCurrentScene()));

    private static string Prefix => $"{SceneLoader.GetCurrentScene()}{AnalVersionString}{AppLaunchCounter.GetAppLaunchCount()}appL_{VisitCount}in";

    protected override void OnInitialized()
    {
        if (!_manualCall)
            Send();
        if (_miniGameCall)
            AppLaunchCounter.IncrementMiniGameLaunchCounter();
    }

    public static void Send()
    {
        Scenes scene = SceneLoader.GetCurrentScene();
        if (!LaunchedScenes.Contains(scene) && AppLaunchCounter.GetAppLaunchCount() <= 1)
            Report(Prefix);
        LaunchedScenes.Add(scene);
    }

    public static void SendAnalyticMessageOnlyOnFirstLaunch(string message)
    {
        if (AppLaunchCounter.GetAppLaunchCount() <= 1 && VisitCount == 1)
            Report(Prefix + message);
    }

    public static void SendAnalyticMessageWithIncomeCount(string message)
    {
        if (AppLaunchCounter.GetAppLaunchCount() <= 2)
            Report($"{Prefix}{message}{(VisitCount > MostCounted ? "10+" : VisitCount)}");
    }

    public static void SendPersonDragMessage(CharacterType type) => Report("DragEnd" + AnalVersionString + type);

    /// <summary>A place to tell how a small game ended; nothing is sent yet.</summary>
    public static void SendMiniGameResultMessage(MiniGameType type, int launchAmount, bool withAI) { }

    private static void Report(string text) => Kelmo.AnalyticsManager.Log(AnalyticsEvents.LogScreen, text);
}
