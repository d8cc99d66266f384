using System.Collections;

namespace Leaflock.Game;

/// <summary>Fetches a film from a server once and keeps it.</summary>
public sealed class LoadableVideo(string url) : LoadableObject(url)
{
    private const string CacheFolder = "VideoCache/", Context = "Kelmo Video", Parameter = "video_clip";

    private SafeEvent<Action<string?>>? videoCached;
    private Download? load_operation;
    private readonly OfflineMessage network_panel = new();

    /// <summary>The way to the film's scene waits for it, and so does a child.</summary>
    private float Patience => loadMode == modeLoadForNextScene ? LongestSilence : KelmoSettings.settings.asset_bundle_request_timeout;

    public override float progress => isDone ? 1 : load_operation?.Progress ?? 0;

    public static string? GetCacheRootPath()
    {
        try
        {
            return Device.Files.MakeFolder(CacheFolder);
        }
        catch (Exception error)
        {
            Utils.LogException(error, Context);
            return null;
        }
    }

    /// <summary>None when the address ends in something that is no file name.</summary>
    public string? GetCachePath() => DownloadCache.NameOf(identifier) is { } name && GetCacheRootPath() is { } root ? Path.Combine(root, name) : null;

    public bool IsCached() => DownloadCache.NameOf(identifier) is { } name && Device.Files.Exists(CacheFolder + name);

    /// <summary>Told the film's file, or none when it can't be had.</summary>
    public LoadableVideo OnVideoCached(Action<string?> listener)
    {
        videoCached += listener;
        return this;
    }

    protected override IEnumerator GetInstruction()
    {
        string? path = null;
        if (!IsValidURL())
            Log.Error("LoadableVideo Invalid URL: " + identifier);
        else
            path = GetCachePath();

        if (path is not null && !IsCached())
        {
            yield return NetworkReachabilityHandler.WaitAllowLoading(StillWaitReachable(), static () => SceneLoaderBase.IsLoadingLevel());
            Report("Started");
            load_operation = new Download(identifier, timeout: 0, file: path);
            yield return IeFollow(load_operation);
            if (!HasArrived(load_operation))
                path = null;
            load_operation = null;
        }

        videoCached?.InvokeAndClear(path);
    }

    private static void Report(string value) => Kelmo.AnalyticsManager.Log(AnalyticsEvents.DownloadFromServer, Parameter, value);

    private Func<bool> StillWaitReachable()
    {
        StallWatch watch = new(Patience);
        return () => !isDone && (loadMode != modeLoadForNextScene || !watch.IsStalled(0));
    }

    private IEnumerator IeFollow(Download request)
    {
        StallWatch watch = new(Patience), wait = new(KelmoSettings.settings.asset_bundle_request_timeout);
        while (request.IsGoing)
        {
            if (content_length == 0)
                content_length = request.Length;
            network_panel.HandleNotReachableMessage();

            // A server that sends a byte now and then is never silent.
            bool isTooLong = loadMode == modeLoadForNextScene && wait.IsStalled(0);
            if (isDone || isTooLong || watch.IsStalled(request.Received))
                request.Abort();
            yield return null;
        }

        network_panel.Hide();
    }

    /// <summary>Only whole films are kept: half a one would count as fetched for ever.</summary>
    private static bool HasArrived(Download request)
    {
        string? error = request.Error ?? (request.IsWhole ? null : "Not fully downloaded");
        if (error is null)
        {
            Report("Done");
            return true;
        }

        string text = $"{error}|Code:{request.Status}";
        Log.Error("VideoClip " + text);
        Report(text);
        return false;
    }
}
