/*
 * Walks urlVideo with index as its cursor, passing over empty and cached entries. Each download
 * calls PrepareNext when it ends, and that starts the next one.
 */
namespace Leaflock.Game;

/// <summary>Fetches films ahead of time, one after another, in whatever scene the player is.</summary>
public sealed class DownloadAndCacheVideos : Component
{
    internal string root = "";
    internal string[] urlVideo = [];
    internal bool awakeCacheInEditor = true;

    public int index { get; private set; }

    public void PrepareAll()
    {
        index = 0;
        PrepareNext(null);
    }

    /// <summary>
    /// Puts the cursor past any array length, so PrepareNext finds nothing more; a download under
    /// way still runs on.
    /// </summary>
    public void StopPrepare() => index = int.MaxValue;

    protected override void OnInitialized() => Stage.Current.Keep(Owner);

    protected override void OnFirstFrame()
    {
        if (!EditorBridge.isEditor || awakeCacheInEditor)
            PrepareAll();
    }

    private void PrepareNext(string? previous)
    {
        while (index < urlVideo.Length)
        {
            // Advanced before the load, so a film that fails, reported with null, isn't tried
            // again.
            string address = urlVideo[index++];
            if (string.IsNullOrEmpty(address))
                continue;

            LoadableVideo film = new(root + address);
            if (film.IsCached())
                continue;
            film.OnVideoCached(PrepareNext).LoadAsync();
            return;
        }
    }
}
