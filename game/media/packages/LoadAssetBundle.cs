using System.Collections;

namespace Leaflock.Game;

/// <summary>
/// Fetches one package, from the game's own files or from the server, and hands it to whoever waits for it. A version
/// that was fetched before comes from the cache.
/// </summary>
public partial class LoadAssetBundle(string url) : LoadableObject(url)
{
    private const string analyticsTable = "asset_bundle";
    private const int UsualAttempts = 3;

    /// <summary>Set once, for all loaders, when the usual server has failed.</summary>
    private static bool isUsingAlternativeServer;

    /// <summary>The change of scene during which the server fell silent.</summary>
    private static TransitionHandler? givenUpOn;

    private string bundle_url = url;
    private UInt128 bundle_hash;
    private SafeEvent<Action<Package?>>? onLoadDone;
    private bool allow_wait_connection = true;
    private bool allow_update_app_dialogue = true;
    private int allowed_attempts = UsualAttempts;
    private int attempts_left = UsualAttempts;
    private string last_error = "";
    private bool cached_version;
    private Package? loaddedBundle;
    private PackageLoading? load_operation;
    private StallWatch offline = null!;
    private readonly OfflineMessage network_panel = new();
    private WarningPanel? server_panel;

    public event Action<Package?> OnLoadDone
    {
        add => onLoadDone += value;
        remove => onLoadDone -= value;
    }

    public override string identifier => bundle_url;

    public override float progress => isDone ? 1 : load_operation?.Progress ?? 0;

    /// <summary>0 as long as nobody has said which version is wanted.</summary>
    public UInt128 Hash => bundle_hash;

    public LoadAssetBundle OnComplete(Action<Package?> receiver)
    {
        OnLoadDone += receiver;
        return this;
    }

    public LoadAssetBundle SetGlobalVersion() => SetVersion(KelmoSettings.settings.global_assets_version);

    public LoadAssetBundle SetVersion(uint version) => SetHash(version);

    public LoadAssetBundle SetHash(UInt128 hash)
    {
        bundle_hash = hash;
        return this;
    }

    public LoadAssetBundle SetWaitNetworkReachable(bool wait)
    {
        allow_wait_connection = wait;
        return this;
    }

    public LoadAssetBundle AllowUpdateApp(bool allow)
    {
        allow_update_app_dialogue = allow;
        return this;
    }

    public LoadAssetBundle AllowRestartAfterError(bool allow) => AllowRestartAfterError(allow ? UsualAttempts : 0);

    public LoadAssetBundle AllowRestartAfterError(int attempts)
    {
        allowed_attempts = attempts;
        return this;
    }

    public LoadAssetBundle ClearAllCachedVersions()
    {
        DownloadCache.DropAll(DownloadCache.NameOf(bundle_url) ?? "");
        return this;
    }

    public LoadAssetBundle SetURL(string address)
    {
        (bundle_url, content_length) = (address, 0);
        return Reset();
    }

    /// <summary>It can run again.</summary>
    public LoadAssetBundle Reset()
    {
        isDone = loadPrepared = false;
        return this;
    }

    public bool IsCached() => DownloadCache.Has(bundle_url, bundle_hash);

    /// <summary>Reads a file of the game at once.</summary>
    public virtual Package? Load()
    {
        loadPrepared = true;
        Package? bundle = PackageLoading.ReadNow(bundle_url);
        CallLoadDoneEvent(bundle);
        Dispose();
        return bundle;
    }

    public void CallLoadDoneEvent(Package? bundle) => onLoadDone?.InvokeAndClear(bundle);

    /// <summary>A running download notices it and stops.</summary>
    public override void Dispose()
    {
        base.Dispose();
        onLoadDone?.Clear();
        network_panel.Hide();
        GC.SuppressFinalize(this);
    }

    public void HandleWaitServerConnection(bool show)
    {
        if (show)
        {
            server_panel = server_panel.Alive() ?? WarningPanel.ShowPleaseWait(layer_above_fade: true);
            return;
        }

        server_panel.Alive()?.HideMessage();
        server_panel = null;
    }

    protected override IEnumerator GetInstruction()
    {
        if (bundle_hash == 0)
            SetGlobalVersion();
        return IsValidURL() ? IeLoadRemote(starts) : IeLoadLocal(starts);
    }
}
