using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Throws a switch of the game, also where nothing has loaded the switches.</summary>
internal static class Variant
{
    /// <summary>As they are behind the boot scene, for whoever opens another one first.</summary>
    public static void Begin()
    {
        GameRemoteConfig switches = ExternalServices.Switches();
        if (!Prefs.Has(GameAnalyticsManager.SessionCountKey))
            switches.WelcomeNewPlayer();
        switches.SetDefaultConfig();
    }

    /// <summary>The game of those who played before rooms said what they lack.</summary>
    public static void BeginUnguided()
    {
        foreach (ConfigKey key in ExternalServices.Guides)
            Choose(key, "1");
    }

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
