/*
 * Loads a package from a file or a server and hands it to onLoadDone. IeLoadRemote waits for the
 * network, then tries in a loop: IeFollow watches one request, Judge hands over the package or
 * names the error, and the error decides between the other server, a pause before another try, and
 * giving up. Each routine carries the number of its start; once that differs from starts, or
 * isDone is set, it ends without handing anything over. A cached package skips the network checks.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>The way of a package from its address to whoever waits for it.</summary>
public partial class LoadAssetBundle
{
    private const int NotFound = 404;
    private const string Timeout = "Timeout";
    private const float PauseAfterError = 3, MorePatience = 5;

    private static int RequestTimeout => KelmoSettings.settings.asset_bundle_request_timeout;

    private static bool IsInTransition => SceneLoaderBase.IsLoadingLevel();

    /// <summary>Who watches the game on a desktop can't be sent to a shop, nor be kept waiting for ever.</summary>
    private static bool GoesOnWithout => EditorBridge.isEditor || Device.State.IsDesktop;

    /// <summary>Somebody waits behind the loading picture for what he can do without.</summary>
    private bool IsHurried => StillShowDialog() && (!allow_wait_connection || GoesOnWithout);

    private IEnumerator IeLoadLocal(int start)
    {
        KelmoDebug.AssetBundles.Log("Start Local load: " + bundle_url);
        // Kept in a local as well, since the field may belong to a newer load when this one ends.
        PackageLoading reading = load_operation = PackageLoading.FromFile(bundle_url);
        do
            yield return null;
        while (reading.IsGoing);

        if (!IsOver(start))
            OnLoadDoneReturn(reading.Package);
        Release(reading);
    }

    private IEnumerator IeLoadRemote(int start)
    {
        attempts_left = allowed_attempts;
        cached_version = IsCached();
        KelmoDebug.AssetBundles.Log($"Start Load: {bundle_url} Cached: {cached_version}");
        if (!cached_version && allow_wait_connection)
        {
            // Made before the wait, because StillWaitReachable reads it.
            offline = new StallWatch(LongestSilence);
            yield return NetworkReachabilityHandler.WaitAllowLoading(StillWaitReachable, StillShowDialog);
        }

        // Still no network after the wait, or no wait was allowed: the receiver gets null at once.
        if (!cached_version && !IsOver(start) && IsOutOfReach())
        {
            KelmoDebug.AssetBundles.Log($"Skip Load: {bundle_url} Not Reachable network");
            GiveUpServer();
            BreakLoad(null);
            yield break;
        }

        if (!cached_version && !IsOver(start))
            Report("Started");

        string? alternative = FindAlternative();
        while (!IsOver(start))
        {
            string address = isUsingAlternativeServer && alternative is not null ? alternative : bundle_url;
            PackageLoading request = load_operation = PackageLoading.FromServer(address, bundle_hash, RequestTimeout);
            yield return IeFollow(request, start);
            if (IsOver(start))
                yield break;

            if (request.Status == NotFound)
            {
                yield return IeMissing(start, address);
                yield break;
            }

            // Null means that the package has already been handed over.
            if (Judge(request, address) is not { } error)
                yield break;

            // A request error moves to the other server at once, without pause or IsBreakOnError.
            // A timeout or an incomplete package is tried again at the same server.
            if (request.Error is not (null or Timeout) && alternative is not null && !isUsingAlternativeServer)
            {
                UseAlternativeServer();
                continue;
            }

            if (request.Error == Download.TooLate && IsHurried)
                GiveUpServer();
            // The && binds before the last ||: error is checked first, and last_error only if that
            // didn't end the load and the load can't wait for a connection or goes on without.
            if (IsBreakOnError(error) || (!allow_wait_connection || GoesOnWithout) && IsBreakOnError(last_error))
                yield break;
            yield return Wait.Seconds(PauseAfterError);
        }
    }

    /// <summary>Until it ends, stands still for too long, or nobody wants it any more.</summary>
    private IEnumerator IeFollow(PackageLoading request, int start)
    {
        // New for each request, so a retry gets its full time. With a RequestTimeout of 20, watch
        // allows 25 without progress, while silence also takes a newly known Length as a sign of
        // life.
        StallWatch watch = new(RequestTimeout + MorePatience), silence = new(LongestSilence);
        do
        {
            yield return null;
            if (!cached_version)
                FollowDownload(request);
            if (IsOver(start))
                request.Abort();
            else if (watch.IsStalled(request.Progress))
                request.Abort(Timeout);
            else if (IsHurried && silence.IsStalled(request.Length + request.Received))
                request.Abort(Download.TooLate);
        }
        while (request.IsGoing);
        Release(request);
    }

    /// <summary>The server no longer has it: the game is too old, and on a phone it says so and stays there.</summary>
    private IEnumerator IeMissing(int start, string address)
    {
        // Here the receiver gets null. Past this branch it is told nothing, and the loop at the
        // end holds until the load is done or replaced.
        if (!allow_update_app_dialogue || GoesOnWithout)
        {
            BreakLoad(null);
            yield break;
        }

        ServiceMessage.Hide();
        Report("Not found " + address);
        WarningPanel.ShowUpdateApplication();
        while (!IsOver(start))
            yield return null;
    }

    /// <summary>Hands over what came. Else it says what was wrong with it.</summary>
    private string? Judge(PackageLoading request, string address)
    {
        // A timeout stays bare, while other errors carry the status, such as |Code:500.
        if (request.Error is { } error)
            return error == Timeout ? error : $"{error}|Code:{request.Status}";

        KelmoDebug.AssetBundles.Log($"Complete: {address} Cached: {cached_version}");
        if (request.Progress != 1)
        {
            KelmoDebug.AssetBundles.Log($"Bundle was loaded not fully: {address}:{request.Received}/{content_length}");
            // Otherwise the next try could find the incomplete package in the cache.
            ClearAllCachedVersions();
            return "Not fully downloaded";
        }

        if (request.Package is not { } bundle)
            return $"Bundle is Null|Code:{request.Status}";

        loaddedBundle = bundle;
        // Other versions are removed only after a fresh download, when the new one can take their
        // place.
        if (!cached_version)
        {
            Report("Done");
            PathInfo.ClearOtherCachedVersions(bundle_url, bundle_hash);
        }

        BreakLoad(bundle);
        return null;
    }

    private bool IsOver(int start) => isDone || start != starts;

    /// <summary>A receiver may have started the next load meanwhile.</summary>
    private void Release(PackageLoading request)
    {
        if (load_operation == request)
            load_operation = null;
    }

    /// <summary>
    /// IsStalled gets a constant 0, which never shows progress, so a hurried load stops waiting
    /// after LongestSilence.
    /// </summary>
    private bool StillWaitReachable() => allow_wait_connection && !isDone && !HasGivenUp && !(IsHurried && offline.IsStalled(0));

    private bool StillShowDialog() => loadMode == modeLoadForNextScene && IsInTransition;

    private void BreakLoad(Package? bundle)
    {
        // The panels go first, as a receiver may start the next load, which can show its own.
        ServiceMessage.Hide();
        network_panel.Hide();
        OnLoadDoneReturn(bundle);
    }

    private void OnLoadDoneReturn(Package? bundle)
    {
        // Without a receiver a package is only logged, and null passes silently.
        if (onLoadDone)
            onLoadDone!.Invoke(bundle);
        else if (bundle is not null)
            KelmoDebug.AssetBundles.Error($"Load '{bundle.Name}' bundle has no receiver for OnComplete callback. Is left in memory permanently. "
                + "It is strongly recommended to manage the downloaded AssetBundles for free resources.");
    }

    private static void Report(string value) => Kelmo.AnalyticsManager.Log(AnalyticsEvents.DownloadFromServer, analyticsTable, value);
}
