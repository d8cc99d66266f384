/*
 * Holds the settings with the list of packages and starts their loads. StaticAwake asks for the
 * manifest, PrepareLoaders readies each package, and once the zero scene has closed, PrepareNext
 * loads those that need it, one at a time. Its static cursor is never set back, so that walk
 * happens once in a run.
 */
namespace Leaflock.Game;

/// <summary>Starts the packages that the game fetches from a server. Where it has everything on board, this does nothing.</summary>
public static class BundlesManager
{
    /// <summary>
    /// Both constants are positions in BundlesSettingsData.bundles, so the order there must match.
    /// </summary>
    public const int localizedBundle = 0;
    public const int nonLocalizedBundle = 1;

    private static BundlesSettingsData? _settings;
    private static int prepareNowIndex;

    /// <summary>None when nothing comes from a server; then nothing else here may be used.</summary>
    public static BundlesSettingsData? settings =>
        _settings ??= KelmoSettings.settings.asset_bundle_storage_enabled ? LoadSettings() : null;

    /// <summary>
    /// Throws where storage is disabled, because settings is then null.
    /// </summary>
    private static ManagedBundle[] Bundles => settings!.bundles;

    public static ManagedBundle GetBundle(int index) => Bundles[index];

    public static ManagedBundle? GetBundle(string postfix) => Array.Find(Bundles, bundle => bundle.path.postfix == postfix);

    public static int CountBundles() => Bundles.Length;

    /// <summary>
    /// The receiver is added first, so that it is there when the load ends.
    /// </summary>
    public static void LoadForNextScene(int index, Action<Package?> receiver) => GetBundle(index).OnNextLoad(receiver).LoadForNextScene();

    public static void LoadAsync(int index, Action<Package?> receiver) => GetBundle(index).OnNextLoad(receiver).LoadAsync();

    public static void StaticAwake()
    {
        AwakeStatic.Done(typeof(BundlesManager));
        if (KelmoSettings.AllowedAssetBundles())
            MainManifest.GetManifest(PrepareLoaders, force: false);
    }

    /// <summary>Fetches what has changed on the server, and opens the scene anew.</summary>
    public static void UpdateAndReloadAllBundles()
    {
        // Only this request forces a new list; the next one asks without force and passes what it
        // gets to the reload.
        MainManifest.GetManifest(MainManifest.UpdateAvailableLanguagesList, force: true);
        MainManifest.GetManifest(ReloadAllBundlesAndScene, force: false);
    }

    public static void ReloadAllBundlesAndScene(BundleManifest? manifest)
    {
        if (manifest is null)
            Log.Write("No bundles come from a server: there is nothing to update");
        else
            ReloadAllBundlesAndScene();
    }

    public static void ReloadAllBundlesAndScene()
    {
        foreach (ManagedBundle bundle in Bundles)
        {
            // A package that isn't loaded has nothing to replace.
            if (!bundle.isLoaded)
                continue;
            bundle.Drop(alsoAssets: false);
            bundle.LoadForNextScene();
        }

        // Comes after the loads have begun, since they are meant for the way into this scene.
        SceneLoaderBase.SwitchToScene(SceneLoaderBase.GetCurrentSceneName(), -1);
    }

    [HiddenMenuExtension(HiddenMenuExtension.Utility)]
    public static void AddReloadBundlesToHiddenMenu(SceneObject parent)
    {
        Button update = CanvasConstructor.AddButton(parent, "Update bundles", UpdateAndReloadAllBundles);
        update.OnClick += () => ButtonAnswer.Show(update.Owner, KelmoSettings.AllowedAssetBundles() ? "Looking…" : "No server");
    }

    private static BundlesSettingsData LoadSettings()
    {
        BundlesSettingsData loaded = Resources.Asset<BundlesSettingsData>("AssetBundlesSettings")
            ?? Utils.CreateScriptableAsset<BundlesSettingsData>("Assets/Resources/AssetBundlesSettings.asset")!;
        KelmoDebug.AssetBundles.SetEnabled(loaded.debug_mode);
        return loaded;
    }

    /// <summary>
    /// The manifest isn't read here, so a null one doesn't stop the preparation.
    /// </summary>
    private static void PrepareLoaders(BundleManifest? manifest)
    {
        foreach (ManagedBundle bundle in Bundles)
            bundle.InitDependentLogic();
        Stage.Current.OnSceneClosed += ZeroSceneUnload;
    }

    private static void ZeroSceneUnload(string scene)
    {
        if (!SceneLoaderBase.IsSame(scene, SceneLoaderBase.zero_scene))
            return;

        // Removed at the first hit, so that closing the zero scene again doesn't call PrepareNext
        // a second time.
        Stage.Current.OnSceneClosed -= ZeroSceneUnload;
        PrepareNext(null);
    }

    /// <summary>One after another, in the background.</summary>
    private static void PrepareNext(Package? previous)
    {
        while (prepareNowIndex < Bundles.Length)
        {
            // The index moves on before the load. With two packages of which the first needs
            // nothing, it is 2 when the second starts, and the callback then ends the walk.
            ManagedBundle bundle = Bundles[prepareNowIndex++];
            if (!bundle.IsNeedPrepareLoad())
                continue;

            bundle.OnNextLoad(PrepareNext).LoadAsync();
            return;
        }
    }
}
