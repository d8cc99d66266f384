using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Made in the boot scene and kept: events, and switches that can be set from outside.</summary>
public static class ExternalServices
{
    private const string AllEvents =
        """["session_numb","funnel","user_flow","Discovered","10_counter","mini_10_counter","console_10_counter",""" +
        """ "Received_remote","Received_remote_first_launch","new_session","ads_counter","Pirates"]""";

    /// <summary>Only all together: without the second one the garden's spotlight would darken the house.</summary>
    internal static readonly ConfigKey[] Guides = [ConfigKey.AB_furniture_target, ConfigKey.AB_Furniture_fix, ConfigKey.AB_furniture_move];

    public static readonly Template<SceneObject> Template = new("ExternalServices", static () =>
    {
        EventAnalyticsInit events = new();
        GameRemoteConfigController remote = new();

        // No LINQ over the values of an enum: it would be compiled anew at each start, and the first picture waits for that.
        List<MiniGameType> duels = [.. Enum.GetValues<MiniGameType>()];
        duels.Remove(MiniGameType.NONE);
        return new SceneObject("ExternalServices")
        {
            Components =
            {
                new GameAnalyticsManager
                {
                    _minigamesSceneCounter = [Scenes.MiniGameBase],
                    _minigamesType = duels,
                    _pirateGamesSceneCounter = [Scenes.IslandWay, Scenes.ShipsFight, Scenes.Dolphins, Scenes.GolfMiniGame],
                },
                events,
                remote,
                new AdsAnalytics(),
                new InitExternalServices { eventAnalyticsInit = events, remoteConfigController = remote },
            },
            Children = { new("Defaults") { Components = { Switches() } } },
        };
    });

    /// <summary>New players are led by the house itself, and the boys' journeys begin at consoles. All else is the ordinary variant.</summary>
    internal static GameRemoteConfig Switches() => new()
    {
        _defaultConfigData =
        [
            new(ConfigKey.EventsEnabled, "2", initEveryLoad: true),
            new(ConfigKey.EventsOptions, AllEvents, initEveryLoad: true),
            .. Enum.GetNames<ConfigKey>().Where(static name => name.StartsWith("AB_", StringComparison.Ordinal)).Select(static name => Usual(Enum.Parse<ConfigKey>(name))),
        ],
        _newPlayers = Guides.ToDictionary(static key => key, static _ => "2"),
    };

    /// <summary>What new players have stored from the start can still be chosen from outside then.</summary>
    private static ConfigData Usual(ConfigKey key) => new(key, key == ConfigKey.AB_console ? "2" : "1", initEveryLoad: Guides.Contains(key));
}
