using System.Collections;

namespace Leaflock.Game;

/// <summary>Lets the first change of scene wait while the plugin looks for a newer version, and shows how much of it is there.</summary>
public sealed class InAppUpdateLoadable(InAppUpdate.IPlatform? platform) : ILoadable
{
    // Written by the plugin's thread.
    private volatile bool isUpdateInProgress = true;
    private volatile string progressString = "...";
    private volatile float _progress;
    private InAppUpdate.IPlatform? platform = platform;
    private long totalBytes;

    public string identifier => "Update application version";
    public bool isDone => !isUpdateInProgress;
    public float progress => _progress;

    public string GetProgressBytesString() => progressString;

    public IEnumerator GetEnumerator()
    {
        platform?.CheckForUpdates(this);
        while (isUpdateInProgress)
            yield return null;
    }

    public void Dispose() => End();

    internal void End()
    {
        platform = null;
        isUpdateInProgress = false;
    }

    internal void Begin(long total)
    {
        totalBytes = total;
        _progress = 0;
    }

    internal void Advance(long loaded)
    {
        _progress = totalBytes > 0 ? Math.Clamp(loaded / (float)totalBytes, 0, 1) : 0;
        progressString = LoadableObject.BytesToString(loaded, totalBytes);
    }
}
