using Leaflock.Game;

namespace Leaflock.Demo;

/// <summary>Throws a switch of the game, also where nothing has loaded the switches.</summary>
internal static class Variant
{
    /// <summary>As the file of the player's folder names them. Advertising begins some seconds after the game.</summary>
    public static void Choose(string name, string value)
    {
        if (name == LocalMediation.FormatsName)
            Mediation.Current = new LocalMediation { Formats = Enum.Parse<AdTypeFlags>(value) };
        else
            Choose(Enum.Parse<ConfigKey>(name), value);
    }

    public static void Choose(ConfigKey key, string value)
    {
        if (GameRemoteConfig.GetValueString(key).Length == 0)
            new GameRemoteConfig { _defaultConfigData = [new ConfigData(key, value, initEveryLoad: false)] }.SetDefaultConfig();
        GameRemoteConfig.SetValue(key.ToString(), value);
    }
}
