/*
 * Pairs a package in memory with the loader that fetches it. Settings and one-time receivers go to
 * the loader through GetLoader, which makes one when none is at hand; a Load call then starts it.
 * On arrival the old package is dropped, the new one takes its place, the loader is let go and the
 * receivers of each load are told. As a scene offer it compares the coming scene with
 * dependentScenesArray to load or unload.
 */
using static Leaflock.Game.Languages;

namespace Leaflock.Game;

/// <summary>
/// One package of the game: where it lies, which scenes need it, and what of it is in memory. Between scenes it loads and
/// unloads itself.
/// </summary>
public sealed partial class ManagedBundle : ISceneOffer, IDisposable, IEquatable<ManagedBundle>
{
    /// <summary>Stands for the version that all assets share.</summary>
    public const string globalVersionFolder = "gvf";

    private const int UsualAttempts = 3;

    private Package? bundle;
    /// <summary>
    /// Null once a package has arrived or a load was aborted. One that ended without a package
    /// stays until PrepareLoader replaces it.
    /// </summary>
    private LoadAssetBundle? loader;
    internal PathInfo path;
    internal string versionFolder = globalVersionFolder;
    internal int allowRestartAfterErrorAttemts = UsualAttempts;
    internal string[] dependentScenesArray = [];
    internal bool dependentAllScenes;
    internal bool localized;
    internal bool awakePrepare;
    internal bool unloadOnOtherScenes;
    private SafeEvent<Action<Package?>>? eachLoad;

    public ManagedBundle() : this(new PathInfo()) { }

    public ManagedBundle(PathInfo path) => this.path = path;

    public bool isLoaded => bundle is not null;
    public Package? loadedBundle => bundle;
    /// <summary>
    /// A loader comes first, so a reload shows its own progress although the old package is still
    /// in memory.
    /// </summary>
    public float progress => loader?.progress ?? (isLoaded ? 1 : 0);
    public bool isAllowedRestartAfterError => allowRestartAfterErrorAttemts != 0;
    public bool isInfinityAttemptsRestartAfterError => allowRestartAfterErrorAttemts == int.MaxValue;

    public string name
    {
        get
        {
            // The loader's address wins, since SetTargetLang may have chosen another language than
            // GetLanguage gives. Only the part after the last slash is kept: "a/b/en.x" gives
            // "en.x", and without a slash -1 + 1 = 0 keeps it whole.
            string whole = loader?.identifier ?? (localized ? GetLanguage() + path.postfix : path.postfix);
            return whole[(whole.LastIndexOf('/') + 1)..];
        }
    }

    public static bool operator ==(ManagedBundle? a, ManagedBundle? b) => a is null ? b is null : a.Equals(b);

    public static bool operator !=(ManagedBundle? a, ManagedBundle? b) => !(a == b);

    /// <summary>
    /// Version, scenes and load state don't count: two with the same path are equal, and
    /// GetHashCode follows the same rule.
    /// </summary>
    public bool Equals(ManagedBundle? other) => other is not null && path == other.path;

    public override bool Equals(object? obj) => Equals(obj as ManagedBundle);

    public override int GetHashCode() => path.GetHashCode();

    public override string ToString() => GetURL(localized ? GetLanguage() : Language.None);

    public string GetURL(Language lang)
    {
        string version = versionFolder == globalVersionFolder ? KelmoSettings.settings.global_assets_version_folder : versionFolder;
        return path.Path(lang, PathInfo.GetPlatformFolderName(), version, allow_editor_redirect: true);
    }

    public ManagedBundle OnComplete(Action<Package?> receiver) => OnNextLoad(receiver);

    /// <summary>Told when the next load ends, also when it brought nothing.</summary>
    public ManagedBundle OnNextLoad(Action<Package?> receiver)
    {
        GetLoader().OnComplete(receiver);
        return this;
    }

    public ManagedBundle OnEachLoad(Action<Package?> receiver)
    {
        // Kept here and not in the loader, so it outlives loaders; OnBundleLoaded skips it when
        // nothing arrived.
        eachLoad += receiver;
        return this;
    }

    public ManagedBundle Unsubscripted(Action<Package?> receiver) => UnsubscribeNextLoad(receiver);

    public ManagedBundle UnsubscribeNextLoad(Action<Package?> receiver)
    {
        // Asks the field and not GetLoader, which would make a loader just to remove nothing from
        // it.
        if (loader is not null)
            loader.OnLoadDone -= receiver;
        return this;
    }

    public ManagedBundle WaitNetworkReachable(bool wait)
    {
        GetLoader().SetWaitNetworkReachable(wait);
        return this;
    }

    public ManagedBundle AllowUpdateApp(bool allow)
    {
        GetLoader().AllowUpdateApp(allow);
        return this;
    }

    public ManagedBundle AllowRestartAfterError(bool allow) => AllowRestartAfterError(allow ? UsualAttempts : 0);

    public ManagedBundle AllowRestartAfterError(int attempts)
    {
        allowRestartAfterErrorAttemts = attempts;
        // Called for its effect: PrepareLoader hands the new number to the loader.
        GetLoader();
        return this;
    }

    public ManagedBundle SetHash(UInt128 hash)
    {
        GetLoader().SetHash(hash);
        return this;
    }

    public void SetHash(BundleManifest? manifest)
    {
        // May run inside InitHash, when the loader is already set, so GetLoader finds that one.
        // Without a list the hash stays 0 and the loader falls back to the global version.
        if (manifest is not null)
            SetHash(manifest.VersionOf(name));
    }

    public ManagedBundle SetTargetLang(Language lang)
    {
        // An existing loader is redirected and keeps its receivers. The language lives only in its
        // address: a later loader starts from GetLanguage again.
        PrepareLoader(GetURL(lang));
        return this;
    }

    public LoadAssetBundle GetLoader() => PrepareLoader("");

    public UInt128 GetHash() => GetLoader().Hash;

    public bool IsCached() => LogCached(GetLoader().IsCached());

    public bool IsCached(Language lang, UInt128 hash) => LogCached(DownloadCache.Has(GetURL(lang), hash));

    public bool TryLoadAsset<T>(string asset, out T? result) where T : class => (result = bundle?.Get<T>(asset)) is not null;

    public void AbortLoad()
    {
        // Clears the waiting receivers, who are not told of the end.
        loader?.Dispose();
        loader = null;
    }

    public void Dispose()
    {
        // Goes first, so that no late arrival fills bundle again after the unload.
        AbortLoad();
        Unload(false);
    }

    /// <param name="alsoAssets">What was taken from it goes too.</param>
    public void Unload(bool alsoAssets)
    {
        if (bundle is null)
            return;

        KelmoDebug.AssetBundles.Log("Unload from memory " + bundle);
        if (dependentAllScenes)
            KelmoDebug.AssetBundles.Error(bundle + " is dependent all scenes but you call unload Bundle. You must Load again for use Assets from Bundle");
        Drop(alsoAssets);
    }

    /// <summary>The same without a word: it comes again at once.</summary>
    internal void Drop(bool alsoAssets)
    {
        bundle?.Unload(alsoAssets);
        bundle = null;
    }

    private static bool LogCached(bool isCached)
    {
        KelmoDebug.AssetBundles.Log("Cached " + isCached);
        return isCached;
    }
}
