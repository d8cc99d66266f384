namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>The two switches of the furnishing guides.</summary>
internal static class FurnitureVariant
{
    private const int On = 2, Off = 1;

    /// <summary>Each room says what it lacks.</summary>
    public static bool HasTargets => GameRemoteConfig.GetValue(ConfigKey.AB_furniture_target) == On;

    /// <summary>And leads to what it lacks.</summary>
    public static bool LeadsToFurniture => GameRemoteConfig.GetValue(ConfigKey.AB_Furniture_fix) == On;

    public static bool IsAsBefore => GameRemoteConfig.GetValue(ConfigKey.AB_Furniture_fix) == Off;
}
