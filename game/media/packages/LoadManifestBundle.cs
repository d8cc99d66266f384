/*
 * Turns a fetched package into a BundleManifest: the base class does the loading, its done event
 * is caught here, and the parsed result goes to the receivers of a typed event that hides the base
 * one.
 */
namespace Leaflock.Game;

/// <summary>Fetches the list of all packages.</summary>
public sealed class LoadManifestBundle : LoadAssetBundle
{
    private SafeEvent<Action<BundleManifest?>>? _onManifest;

    public LoadManifestBundle() : this(MainManifest.GetMainManifestURL()) { }

    public LoadManifestBundle(string url) : base(url)
    {
        AllowUpdateApp(false).AllowRestartAfterError(0);
        base.OnLoadDone += OnBundleLoadDone;
    }

    public new event Action<BundleManifest?> OnLoadDone
    {
        add => _onManifest += value;
        remove => _onManifest -= value;
    }

    public LoadManifestBundle OnComplete(Action<BundleManifest?> receiver)
    {
        OnLoadDone += receiver;
        return this;
    }

    private void OnBundleLoadDone(Package? bundle)
    {
        BundleManifest? manifest = BundleManifest.Parse(bundle?.Get<string>(BundleManifest.AssetName));
        _onManifest?.InvokeAndClear(manifest);
        // Put off, because other receivers of the base event and the caller of Load still get this
        // package afterwards.
        if (bundle is not null)
            NextFrameCall.Add(() => bundle.Unload(alsoAssets: false));
    }
}
