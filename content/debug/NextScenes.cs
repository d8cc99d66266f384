/*
 * Links the scenes of a fixed round in the configuration, each to the one after it.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>A tester's round through the game.</summary>
internal static class NextScenes
{
    private static readonly Scenes[] _round =
        [Scenes.MainMenu, Scenes.CutScene, Scenes.HouseInside, Scenes.OutDoors, Scenes.Supermarket_Base, Scenes.MiniGameBase, Scenes.IslandWay, Scenes.MainMenu];

    public static readonly Asset<DebugGoToNextConfig> Asset = new("DebugSO/DebugGoToNextConfig", static () =>
    {
        DebugGoToNextConfig config = new();
        config.Init();
        // Init comes first, as the loop looks up existing entries. Eight places make seven links;
        // a scene without an entry would fail here.
        for (int i = 1; i < _round.Length; i++)
            config._scenesParams.Find(way => way.from == _round[i - 1])!.to = _round[i];
        return config;
    });
}
