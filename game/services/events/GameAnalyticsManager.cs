/*
 * Follows the player through scenes and reports it to the first event service, while the number of
 * starts, the seconds played and the scenes discovered are kept in Prefs. Stage events lead to
 * SendLoadAnalytics and HandleSceneClosed, and the settings panel goes through the same steps as a
 * scene. OnInitialized loads the saved values that these steps build on, and SaveData writes play
 * time and scenes back on pause and quit. Named events pass MaySend; revenue has a check of its
 * own.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>
/// Counts starts, scenes and play time. Every event passes one gate: the switch for events and the list of their names.
/// </summary>
public sealed class GameAnalyticsManager : Component
{
    public const string SessionCountKey = "session_count";
    public const string LifeTimeKey = "lifetime";
    public const string SceneListKey = "scene_list";
    public const string InstallReferrerKey = "InstallReferrerInited";

    private const float CounterSeconds = 10;
    private const string SettingsScene = "Settings";

    private static MiniGameType _minigameType = MiniGameType.NONE;

    internal List<Scenes> _minigamesSceneCounter = [];
    internal List<MiniGameType> _minigamesType = [];
    internal List<Scenes> _pirateGamesSceneCounter = [];
    private List<string> _sceneList = [];
    /// <summary>
    /// Empty until the first scene is entered, which keeps SendLoadAnalytics from reporting a stay
    /// that never was.
    /// </summary>
    private string _currentScene = "";
    private double _roomEnterTime;
    private int _sceneNumber;
    /// <summary>
    /// Seconds from earlier runs, as loaded; the present run is added only where a total is needed.
    /// </summary>
    private int _lifeTime;
    private Routine? _counterRoutine;

    /// <summary>Which start of the game on this install it is, from 1.</summary>
    public static int SessionCount { get; private set; }

    public static bool IsFirstInit { get; private set; }

    public static void ReportEvent(string name)
    {
        if (MaySend(name))
            EventServices.First.Report(name);
    }

    public static void ReportEvent(string name, object parameters)
    {
        if (!MaySend(name))
            return;

        string json = Json.Write(parameters, indented: false);
        Log.Write($"{name} {json}");
        EventServices.First.ReportJson(name, json);
    }

    public static void ReportAdRevenue(AdImpression impression, AdKind kind, bool ignoreConfig)
    {
        // Revenue has no event name to look up, so only the switch counts here, and ignoreConfig
        // passes over that too.
        if (GameRemoteConfig.GetValue(ConfigKey.EventsEnabled) != 2 && !ignoreConfig)
            return;

        // The price is for a thousand impressions, so a Cpm of 2.5 is reported as 0.0025.
        EventServices.First.ReportRevenue(new AdRevenue(impression.Cpm / 1000, "USD", impression.Network,
            impression.Placement, impression.Placement, kind, "publisher_defined"));
    }

    public static void SetMinigame(MiniGameType type) => _minigameType = type;

    public static void SetEmptyMinigame() => SetMinigame(MiniGameType.NONE);

    /// <summary>The settings count as a scene of their own.</summary>
    public void OnSettingsPanel(bool isShow)
    {
        // The scene below stays loaded while the settings are open, so its exit and its new entry
        // are reported by hand. Closing counts only if the settings are the current scene; a hide
        // without a show sends nothing.
        string active = SceneLoaderBase.GetCurrentSceneName();
        if (isShow)
        {
            SendFunnel(active, "Exit");
            SendLoadAnalytics(SettingsScene);
        }
        else if (_currentScene == SettingsScene)
        {
            SendFunnel(SettingsScene, "Exit");
            SendLoadAnalytics(active);
        }
    }

    protected override void OnInitialized()
    {
        SessionCount = Prefs.GetInt(SessionCountKey) + 1;
        IsFirstInit = SessionCount == 1;
        _lifeTime = Prefs.GetInt(LifeTimeKey);
        if (Prefs.Has(SceneListKey))
            _sceneList = ReadScenes(Prefs.GetString(SceneListKey));
        Prefs.SetInt(SessionCountKey, SessionCount);
    }

    protected override void OnEnabled()
    {
        Owner.Stage!.OnSceneOpened += SendLoadAnalytics;
        Owner.Stage.OnSceneClosed += HandleSceneClosed;
        GameRemoteConfigController.OnRemoteLoadingDone += RemoteValues_Inited;
    }

    protected override void OnFirstFrame() => Owner.KeepAlive();

    protected override void OnDisabled()
    {
        Stage.Current.OnSceneOpened -= SendLoadAnalytics;
        Stage.Current.OnSceneClosed -= HandleSceneClosed;
        GameRemoteConfigController.OnRemoteLoadingDone -= RemoteValues_Inited;
    }

    protected override void OnApplicationPause(bool paused)
    {
        if (paused)
            SaveData();
    }

    protected override void OnApplicationQuit() => SaveData();

    private static bool MaySend(string name) =>
        GameRemoteConfig.GetValue(ConfigKey.EventsEnabled) == 2 && GameRemoteConfig.HasEvent(name);

    private static Dictionary<string, object> Pair(string key, object value) => new() { [key] = value };

    private static List<string> ReadScenes(string text)
    {
        // Text that can't be parsed yields an empty list, and scenes seen before then count as
        // discovered anew.
        try
        {
            return Json.Read<JsonListWrapper>(text).list;
        }
        catch (FormatException error)
        {
            Log.Warn($"The list of visited scenes can't be read: {error.Message}");
            return [];
        }
    }

    private void RemoteValues_Inited()
    {
        // Unsubscribing here limits the session event to the first finished loading after each
        // enabling. The removal in OnDisabled then finds nothing, which is harmless.
        GameRemoteConfigController.OnRemoteLoadingDone -= RemoteValues_Inited;
        ReportEvent("session_numb", Pair(SessionCount.ToString(), ""));
        RestartCounter();
        if (Prefs.Has(InstallReferrerKey))
            GameRemoteConfig.SendUserProperty();
    }

    private void SendLoadAnalytics(string name)
    {
        // The fields still describe the scene being left, so they are renewed only at the end,
        // after its stay has been reported. In session 3, a first scene entered at 12 and left at
        // 47 gives 3, then 1, then its name with "4".
        double now = Clock.Now;
        RestartCounter();
        SendFunnel(name, "Enter");
        if (_currentScene != "")
            ReportEvent("user_flow", Pair(SessionCount.ToString(), Pair(_sceneNumber.ToString(), Pair(_currentScene, Tens(now - _roomEnterTime)))));

        if (!_sceneList.Contains(name))
        {
            Log.Write(string.Join(", ", _sceneList));
            // The name is listed even if MaySend holds the event back, so a scene passed while
            // events are off isn't reported as discovered later.
            _sceneList.Add(name);
            ReportEvent("Discovered", Pair(name, Tens(now + _lifeTime)));
        }

        _currentScene = name;
        _sceneNumber++;
        _roomEnterTime = now;
    }

    private void HandleSceneClosed(string name) => SendFunnel(name, "Exit");

    private void SendFunnel(string scene, string way)
    {
        // Rounded up to whole seconds and written as minutes and seconds: 125.2 becomes 126 and
        // then "2:06".
        int seconds = (int)Math.Ceiling(Clock.Now);
        ReportEvent("funnel", Pair(scene, Pair(way, $"{seconds / 60}:{seconds % 60:00}")));
    }

    /// <summary>
    /// Counts begun blocks of ten seconds: 35 gives "4", and 0 gives "0".
    /// </summary>
    private static string Tens(double seconds) => ((int)Math.Ceiling(seconds / 10)).ToString();

    private void RestartCounter()
    {
        // The old routine is stopped first, otherwise two would count side by side and double the
        // events.
        Stop(_counterRoutine);
        _counterRoutine = Run(IeCount());
    }

    private IEnumerator IeCount()
    {
        while (true)
        {
            // The wait comes first and each scene change restarts it, so a stay shorter than ten
            // seconds sends no counter event.
            yield return Wait.Seconds(CounterSeconds);
            ReportEvent("10_counter", Pair(_currentScene, ""));
            // A scene matches if its name occurs anywhere in the current one, and each match sends
            // an event. The kind set by SetMinigame must be listed as well; the loop below asks
            // for the scene only.
            foreach (Scenes scene in _minigamesSceneCounter)
                if (_currentScene.Contains(scene.ToString()) && _minigamesType.Contains(_minigameType))
                    ReportEvent("mini_10_counter", Pair(_minigameType.ToString(), ""));
            foreach (Scenes scene in _pirateGamesSceneCounter)
                if (_currentScene.Contains(scene.ToString()))
                    ReportEvent("console_10_counter", Pair(_currentScene, ""));
        }
    }

    private void SaveData()
    {
        Log.Write($"{string.Join(", ", _sceneList)}; {_lifeTime}; {Clock.Now}");
        // Without any scene known, the play time isn't written either.
        if (_sceneList.Count == 0)
            return;

        // The loaded value itself stays as it is, so a second save replaces the first: with 600
        // loaded, saving at 50 and again at 80 writes 650 and then 680.
        Prefs.SetInt(LifeTimeKey, _lifeTime + (int)Clock.Now);
        Prefs.SetString(SceneListKey, Json.Write(new JsonListWrapper { list = _sceneList }, indented: false));
    }
}

/// <summary>A list needs a name around it to be saved.</summary>
public sealed class JsonListWrapper
{
    public List<string> list = [];
}

/// <summary>What a mediation tells of one shown advertisement. <paramref name="Cpm"/> is the price of a thousand.</summary>
public sealed record AdImpression(double Cpm, string Network, string Placement, string CreativeId = "");
