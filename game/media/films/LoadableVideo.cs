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
            load_operation = new Download(identifier, timeout: 0);
            yield return IeFollow(load_operation);

            Task<bool> keeping = Keep(load_operation);
            while (!keeping.IsCompleted)
                yield return null;
            if (!keeping.Result)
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
        StallWatch watch = new(Patience);
        while (request.IsGoing)
        {
            if (content_length == 0)
                content_length = request.Length;
            network_panel.HandleNotReachableMessage();

            if (isDone || watch.IsStalled(request.Received))
                request.Abort();
            yield return null;
        }

        network_panel.Hide();
    }

    /// <summary>Only whole films are kept: half a one would count as fetched for ever.</summary>
    private Task<bool> Keep(Download request)
    {
        string? error = request.Error ?? (request.IsWhole ? null : "Not fully downloaded");
        if (error is not null)
        {
            string text = $"{error}|Code:{request.Status}";
            Log.Error("VideoClip " + text);
            Report(text);
            return Task.FromResult(false);
        }

        Report("Done");
        FileFolder files = Device.Files;
        string name = CacheFolder + DownloadCache.NameOf(identifier);
        return Background.Run(() => files.Write(name, request.Bytes));
    }
}
