namespace Leaflock.Game;

/// <summary>What a package's way meets: a network that goes, errors, and a server that another has to stand in for.</summary>
public partial class LoadAssetBundle
{
    private void FollowDownload(PackageLoading request)
    {
        if (content_length == 0)
            content_length = request.Length;

        // Once something went wrong, nobody is told of the network as well.
        if (last_error.Length == 0)
            network_panel.HandleNotReachableMessage();
    }

    /// <summary>Counts an error. True when it was the last one and nothing more will come.</summary>
    private bool IsBreakOnError(string message)
    {
        if (message.Length == 0)
            message = "Skip on lost connection";
        KelmoDebug.AssetBundles.Error($"Load error: {message}. URL: {bundle_url}");
        if (message != last_error)
            Report(message);
        if (attempts_left <= 0)
        {
            BreakLoad(null);
            return true;
        }

        attempts_left--;
        KelmoDebug.AssetBundles.Log("Attempts left:" + attempts_left);
        last_error = message;
        return false;
    }

    private bool HasGivenUp => IsHurried && SceneLoaderBase.GetTransitionHandler() == givenUpOn;

    private bool IsOutOfReach() =>
        Device.State.Network == Network.None && (!allow_wait_connection || IsHurried) || HasGivenUp;

    /// <summary>One wait is enough: neither this package nor the others of this change of scene ask again.</summary>
    private void GiveUpServer()
    {
        givenUpOn = SceneLoaderBase.GetTransitionHandler();
        attempts_left = 0;
    }

    private string? FindAlternative()
    {
        string usual = KelmoSettings.settings.global_bundle_storage_path, other = BundlesManager.settings?.global_bundle_storage_alernativePath ?? "";
        return usual.Length > 0 && other.StartsWith("https://", StringComparison.OrdinalIgnoreCase) ? bundle_url.Replace(usual, other, StringComparison.Ordinal) : null;
    }

    private void UseAlternativeServer()
    {
        isUsingAlternativeServer = true;
        KelmoDebug.AssetBundles.Error(
            $"Change server from: {KelmoSettings.settings.global_bundle_storage_path} to: {BundlesManager.settings!.global_bundle_storage_alernativePath}");
        Report("Change server");
    }
}
