namespace Leaflock.Game;

/// <summary>The boys' first bed is put up. Only declared.</summary>
public abstract class LevelStateInstallShopMisForBoysRoom : LevelStateBase
{
    public const string StatePassedKey = "InstallShopMisForBoysRoom";

    public static bool IsPassed => Prefs.Has(StatePassedKey);
}
