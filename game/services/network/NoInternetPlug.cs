namespace Leaflock.Game;

/// <summary>Covers what needs the network as long as there is none.</summary>
public sealed class NoInternetPlug : Component
{
    private const float CheckEvery = 1;

    internal SceneObject plug = null!;

    /// <summary>Only where the game fetches its things from a server.</summary>
    internal bool forAssetBundlesOnly;
    private Routine? _check;

    protected override void OnEnabled()
    {
        if (forAssetBundlesOnly && !KelmoSettings.settings.asset_bundle_storage_enabled)
            return;

        Refresh();
        _check = this.InvokeRepeating(Refresh, CheckEvery);
    }

    protected override void OnDisabled() => CoroutineHandler.Stop(_check);

    private void Refresh() => plug.Active = Device.State.Network == Network.None;
}
