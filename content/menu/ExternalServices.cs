using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Made in the boot scene and kept: events, and switches that can be set from outside.</summary>
public static class ExternalServices
{
    private const string AllEvents =
        """["session_numb","funnel","user_flow","Discovered","10_counter","mini_10_counter","console_10_counter","Received_remote","Received_remote_first_launch","new_session","ads_counter","Pirates"]""";

    public static readonly Template<SceneObject> Template = new("ExternalServices", static () =>
    {
        EventAnalyticsInit events = new();
        GameRemoteConfigController remote = new();
        return new SceneObject("ExternalServices")
        {
            Components =
            {
                new GameAnalyticsManager
                {
                    _minigamesSceneCounter = [Scenes.MiniGameBase],
                    _minigamesType = [.. Enum.GetValues<MiniGameType>().Where(static t => t != MiniGameType.NONE)],
                    _pirateGamesSceneCounter = [Scenes.IslandWay, Scenes.ShipsFight, Scenes.Dolphins, Scenes.GolfMiniGame],
                },
                events,
                remote,
                new AdsAnalytics(),
                new InitExternalServices { eventAnalyticsInit = events, remoteConfigController = remote },
            },
            Children = { new("Defaults") { Components = { new GameRemoteConfig { _defaultConfigData = Defaults() } } } },
        };
    });

    /// <summary>Everybody begins with the ordinary variant, but for the consoles: the boys' journeys begin there.</summary>
    private static List<ConfigData> Defaults() =>
    [
        new(ConfigKey.EventsEnabled, "2", initEveryLoad: true),
        new(ConfigKey.EventsOptions, AllEvents, initEveryLoad: true),
        .. Enum.GetValues<ConfigKey>().Where(static k => k.ToString().StartsWith("AB_")).Select(static k => new ConfigData(k, k == ConfigKey.AB_console ? "2" : "1", initEveryLoad: false)),
    ];
}
