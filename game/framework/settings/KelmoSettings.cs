/*
 * Holds the one settings object, made on first access from the asset or, if there is none, from
 * the defaults in code.
 */
namespace Leaflock.Game;

/// <summary>The way to the project settings. They are loaded at the first use and stay.</summary>
public static class KelmoSettings
{
    private static KelmoSettingsData? container;

    public static KelmoSettingsData settings
    {
        get
        {
            if (container is null)
                Init();
            return container!;
        }
    }

    public static void Init()
    {
        // A second call keeps the loaded object but copies the start-up flag into AwakeStatic
        // again, undoing any direct change to it.
        container ??= Resources.Asset<KelmoSettingsData>("ProjectSettings") ?? new KelmoSettingsData();
        AwakeStatic.enabled = container.static_awake_initialization;
    }

    public static bool AllowedAssetBundles()
    {
        if (!EditorBridge.isEditor)
            return settings.asset_bundle_storage_enabled;
        // In the editor both switches must be on, and absent editor settings count as no.
        return EditorKelmoSettings.settings is { allow_asset_bundles_in_editor: true } && settings.asset_bundle_storage_enabled;
    }
}
