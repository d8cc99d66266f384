namespace Leaflock.Game;

/// <summary>Lets the voices come from the server, where the game is set up so.</summary>
public static class LocalizationBundlesStorage
{
    public static void Init()
    {
        AwakeStatic.Done(typeof(LocalizationBundlesStorage));
        if (KelmoSettings.settings.asset_bundle_storage_enabled)
            LocalizationManager.Initialize(new LocalizationBundles(), Languages.Language.None);
    }
}
