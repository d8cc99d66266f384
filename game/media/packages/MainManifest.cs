using static Leaflock.Game.Languages;

namespace Leaflock.Game;

/// <summary>Keeps the list of all packages on the server, and fetches it anew every few days.</summary>
public static class MainManifest
{
    private const string timeCheckManifestPref = "MainManifestLastTime";
    private const string lastManifestCachePref = "MainManifestCacheVersion";
    private const int Versions = 15;

    private static BundleManifest? instance;
    private static State manifest_state;
    private static LoadManifestBundle? loader;

    public enum State : byte
    {
        /// <summary>Nobody has asked yet, or it is on its way.</summary>
        Empty,
        Unloaded,
        Loaded,
        NotFound,
    }

    private static BundlesSettingsData Settings => BundlesManager.settings!;

    public static State GetState() => manifest_state;

    /// <summary>The receiver is told at once or when the list arrives; only then there is a loader.</summary>
    /// <param name="force">Fetches it anew.</param>
    public static LoadManifestBundle? GetManifest(Action<BundleManifest?>? receiver, bool force)
    {
        if (receiver is null)
            throw new ArgumentNullException("resul_call");

        CallResult result = new(receiver);
        if (!force && manifest_state is (State.Loaded or State.NotFound))
        {
            result.Call();
            return null;
        }

        if (loader is not null)
            return loader.OnComplete(receiver);

        if (!IsEnabledManifestLogic())
        {
            manifest_state = State.NotFound;
            instance = null;
            result.Call();
            return null;
        }

        return Begin(receiver, force);
    }

    public static void Unload()
    {
        instance = null;
        manifest_state = State.Unloaded;
    }

    public static bool IsEnabledManifestLogic() =>
        KelmoSettings.settings.asset_bundle_storage_enabled && !Settings.manifest_state.HasState(ManifestLogic.Disabled);

    /// <summary>From now on only those languages are offered that there are voices for.</summary>
    public static void UpdateAvailableLanguagesList(BundleManifest? manifest)
    {
        if (manifest is null || !Settings.manifest_state.HasState(ManifestLogic.CheckLanguages))
            return;
        if (GetAvailableInManifes(manifest) is { Length: > 0 } languages && !EditorBridge.isEditor)
            KelmoSettings.settings.available_languages = languages;
    }

    /// <param name="others">Gets the names that are no language's.</param>
    public static Language[]? GetAvailableInManifes(BundleManifest? manifest, List<string>? others = null)
    {
        if (manifest is null)
        {
            if (Device.State.IsDebugBuild)
                KelmoDebug.AssetBundles.Warning("Main Asset Bundle Manifest are not found and added available languages skipped.\n"
                    + "Asset Bundle with main Manifest must be placed: " + GetMainManifestURL());
            return null;
        }

        List<Language> languages = [.. KelmoSettings.settings.localized_local_storage];
        int ending = BundlesManager.GetBundle(BundlesManager.localizedBundle).path.postfix.Length;
        foreach (string name in manifest.Names)
        {
            Language language = name.Length < ending ? Language.None : Utils.ToEnum(name[..^ending], Language.None);
            if (language == Language.None)
                others?.Add(name);
            else if (!languages.Contains(language))
                languages.Add(language);
        }

        return [.. languages];
    }

    public static string GetMainManifestURL()
    {
        string folder = PathInfo.GetPlatformFolderName();
        return new PathInfo(BundlesManager.GetBundle(BundlesManager.localizedBundle).path.prefix, folder).Path(Language.None);
    }

    private static LoadManifestBundle? Begin(Action<BundleManifest?> receiver, bool force)
    {
        uint counter = (uint)NextCounter(force);
        manifest_state = State.Empty;
        loader = new LoadManifestBundle().OnComplete(BufferManifest).OnComplete(receiver);
        loader.SetVersion(unchecked(KelmoSettings.settings.global_assets_version * (counter + 1)))
            .SetWaitNetworkReachable(Settings.wait_network_for_sounds).LoadOnZeroScene();

        // None when it has come to its end already.
        return loader;
    }

    /// <summary>Another number is another version, which no cache has yet.</summary>
    private static int NextCounter(bool force)
    {
        int counter = Prefs.GetInt(lastManifestCachePref) % Versions, days = Settings.update_manifest_delay;
        bool isDue = force || manifest_state == State.Empty && (days <= 0 || Utils.HasTimePassed(timeCheckManifestPref, days));
        if (Device.State.Network == Network.None || !isDue)
            return counter;

        Prefs.SetInt(lastManifestCachePref, ++counter);
        if (days >= 1)
            Utils.SetCurrentTimeToPref(timeCheckManifestPref);
        return counter;
    }

    private static void BufferManifest(BundleManifest? manifest)
    {
        instance = manifest;
        manifest_state = manifest is null ? State.NotFound : State.Loaded;
        loader = null;
    }

    /// <summary>Tells a receiver of the list as it is at that moment.</summary>
    private sealed class CallResult(Action<BundleManifest?> receiver)
    {
        public void Call() => receiver(instance);
    }
}
