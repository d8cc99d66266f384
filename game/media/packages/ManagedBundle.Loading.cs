namespace Leaflock.Game;

/// <summary>When a package is loaded, and what happens as it arrives.</summary>
public sealed partial class ManagedBundle
{
    public int priority => 500;
    public bool type => false;

    /// <summary>Only what belongs to certain scenes is asked between them.</summary>
    public bool IsEmpty() => dependentAllScenes || dependentScenesArray.Length == 0;

    public bool IsValid() => true;

    public bool CanBeShown(string current_scene, string? target_scene) => false;

    public ICollection<string> ScenesList() => dependentScenesArray;

    public string OfferScene() => name;

    public OfferReply TryShow(string current_scene, string target_scene)
    {
        KelmoDebug.AssetBundles.Log($"Check '{name}'bundle dependencies for scene {target_scene}");
        if (current_scene == target_scene)
            return OfferReply.Skipped;

        bool isNeeded = dependentScenesArray.Contains(target_scene);
        if (isLoaded && unloadOnOtherScenes && !isNeeded)
            Unload(false);
        else if (!isLoaded && isNeeded)
            LoadForNextScene();
        return OfferReply.Skipped;
    }

    /// <summary>The next change of scene waits for it.</summary>
    public ManagedBundle LoadForNextScene()
    {
        KelmoDebug.AssetBundles.Log("State: " + (loader?.isDone ?? false));
        if (PrepareLoadAction())
        {
            KelmoDebug.AssetBundles.Log("Init load for next scene bundle: " + name);
            loader!.LoadForNextScene();
        }

        return this;
    }

    public ManagedBundle LoadAsync()
    {
        if (PrepareLoadAction())
        {
            KelmoDebug.AssetBundles.Log("Init Async load bundle: " + name);
            loader!.LoadAsync();
        }

        return this;
    }

    /// <summary>Part of the game's start.</summary>
    public ManagedBundle LoadOnZeroScene()
    {
        if (PrepareLoadAction())
        {
            KelmoDebug.AssetBundles.Log("Init Zero scene load bundle: " + name);
            loader!.LoadOnZeroScene();
        }

        return this;
    }

    internal void InitDependentLogic()
    {
        if (dependentAllScenes)
        {
            LoadForNextScene();
            return;
        }

        if (IsEmpty())
            return;

        SceneLoaderBase.AddOffer(this);
        if (dependentScenesArray.Contains(SceneLoaderBase.GetTargetSceneName()))
            LoadForNextScene();
    }

    /// <summary>Whether it is fetched before anybody needs it. What only some scenes hold then only goes into the cache.</summary>
    internal bool IsNeedPrepareLoad()
    {
        if (dependentAllScenes || !awakePrepare || isLoaded)
            return false;
        return !unloadOnOtherScenes || dependentScenesArray.Length == 0 || !IsCached();
    }

    private LoadAssetBundle PrepareLoader(string address)
    {
        // One that has ended tells nobody any more: who waits for the next load needs a fresh one.
        if (address.Length == 0 && loader is { isDone: true })
            loader = null;

        if (loader is null)
        {
            loader = new LoadAssetBundle(address.Length > 0 ? address : ToString());
            InitHash();
        }
        else if (address.Length > 0)
        {
            loader.SetURL(address);
            InitHash();
        }

        return loader.AllowRestartAfterError(allowRestartAfterErrorAttemts);
    }

    private void InitHash()
    {
        if (BundlesManager.settings?.manifest_state.HasState(ManifestLogic.CheckHashVersion) == true)
        {
            // Without a list the loader takes the version that all assets share.
            loader!.SetHash(0);
            MainManifest.GetManifest(SetHash, force: false);
        }
        else if (versionFolder == globalVersionFolder)
        {
            loader!.SetGlobalVersion();
        }
        else
        {
            loader!.SetVersion(ConstSettings.GetVersionNumber(versionFolder));
        }
    }

    /// <summary>False when it is here already.</summary>
    private bool PrepareLoadAction()
    {
        if (bundle is not null && bundle.Name.Equals(name, StringComparison.OrdinalIgnoreCase))
        {
            KelmoDebug.AssetBundles.Log("Already loaded bundle: " + name);
            LoadAssetBundle? waiting = loader;
            loader = null; // else it would count as one that is just beginning
            waiting?.CallLoadDoneEvent(bundle);
            return false;
        }

        LoadAssetBundle prepared = GetLoader();
        prepared.OnLoadDone -= OnBundleLoaded;
        prepared.OnLoadDone += OnBundleLoaded;
        return true;
    }

    private void OnBundleLoaded(Package? arrived)
    {
        if (arrived is null)
        {
            KelmoDebug.AssetBundles.Log("OnBundleLoaded is Null");
            return;
        }

        Drop(alsoAssets: true);
        bundle = arrived;
        loader = null;
        eachLoad?.Invoke(arrived);
        KelmoDebug.AssetBundles.Log("Loaded in memory " + arrived);
    }
}
