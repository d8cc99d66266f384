namespace Leaflock.Game;

/// <summary>What the list of all packages is used for.</summary>
[Flags]
public enum ManifestLogic { Disabled = 1, CheckLanguages = 2, CheckHashVersion = 4, CheckAll = CheckLanguages | CheckHashVersion }

public static class BundleManifestStateExtension
{
    public static bool HasState(this ManifestLogic current, ManifestLogic wanted) => (current & wanted) == wanted;
}

/// <summary>Which packages there are and how they are fetched. There is one, the asset "AssetBundlesSettings".</summary>
public sealed class BundlesSettingsData
{
    public ManifestLogic manifest_state = ManifestLogic.Disabled;

    /// <summary>Days after which the list of packages is fetched anew.</summary>
    public int update_manifest_delay = 7;

    public bool debug_mode;
    public bool wait_network_for_sounds;

    /// <summary>Takes the place of the usual server once that has failed.</summary>
    public string global_bundle_storage_alernativePath = "";

    /// <summary>First the player's language, then what all languages share.</summary>
    public ManagedBundle[] bundles =
    [
        new(new PathInfo(".locale", unique: false)) { localized = true },
        new(new PathInfo("nonlanguage.locale", unique: false)),
    ];
}
