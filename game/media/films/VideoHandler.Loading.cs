/*
 * Starts the loads a film needs before Play queues it. A URL film is downloaded and then becomes a
 * LocalPath one; a package film goes from Prepare through LoadAssetAsync to IeTake, which fills
 * videoClip.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>What has to arrive before a film can begin; the way to its scene waits for it.</summary>
public sealed partial class VideoHandler
{
    /// <summary>False for a film that can't be shown at all.</summary>
    private bool Prepare()
    {
        // SetLocalVideoPath ignores null, so after a failed download the mode stays URLAndCache
        // and VideoPlayback plays from the address.
        if (videoMode == VideoMode.URLAndCache)
            new LoadableVideo(videoSource).OnVideoCached(SetLocalVideoPath).LoadForNextScene();
        if (videoMode != VideoMode.AssetBundle)
            return true;

        if (!KelmoSettings.AllowedAssetBundles())
        {
            Log.Error(log_prefix + "Play video skipped because Asset Bundle Storage disabled in Kelmo Settings.");
            return false;
        }

        // Covers what starting the load throws, such as an index out of range; a package missing
        // later arrives as null in LoadAssetAsync.
        try
        {
            BundlesManager.LoadForNextScene(bundleIndex, LoadAssetAsync);
            return true;
        }
        catch (Exception error)
        {
            Utils.LogException(error, "Play video skipped.");
            return false;
        }
    }

    private void LoadAssetAsync(Package? bundle)
    {
        if (bundle is null)
            Log.Error($"LoadAssetAsync: AssetBundle with index {bundleIndex} not found.");
        else
            SceneLoaderBase.AddLoadable(new LoadableObject.LoadableEnumerator(IeTake(bundle), $"{bundle}/{videoSource}").LoadAsync());
    }

    private IEnumerator IeTake(Package bundle)
    {
        // Polled once a frame, so that Result is read when the task is complete and doesn't block.
        Task<VideoClip?> reading = Background.Run(() => bundle.Get<VideoClip>(videoSource));
        while (!reading.IsCompleted)
            yield return null;

        if (reading.Result is { } film)
            videoClip = film;
        else
            Log.Error($"{log_prefix}Video {videoSource} not found in AssetBundle.");
    }
}
