using static Leaflock.Game.Languages;

namespace Leaflock.Game;

/// <summary>Makes the player's language ready when the game starts.</summary>
public static class InitLocalization
{
    public static void Init()
    {
        AwakeStatic.Done(typeof(InitLocalization));
        if (!KelmoSettings.settings.asset_bundle_storage_enabled)
            LocalizationManager.Initialize(new LocalizationResources(), Language.None);
    }
}
