using Leaflock.Game;

namespace Leaflock.Demo;

/// <summary>Throws a switch of the game, also where nothing has loaded the switches.</summary>
internal static class Variant
{
    public static void Choose(ConfigKey key, string value)
    {
        if (GameRemoteConfig.GetValueString(key).Length == 0)
            new GameRemoteConfig { _defaultConfigData = [new ConfigData(key, value, initEveryLoad: false)] }.SetDefaultConfig();
        GameRemoteConfig.SetValue(key.ToString(), value);
    }
}
