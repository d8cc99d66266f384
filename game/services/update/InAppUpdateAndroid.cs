namespace Leaflock.Game;

/// <summary>Asks the phone's store. A download that has begun is ended by the store alone: it starts the new version.</summary>
public sealed class InAppUpdateAndroid : InAppUpdate.IPlatform, IAppUpdateListener
{
    public const string Plugin = "com.kelmoplugins.appupdate.AppUpdateBridge";

    private InAppUpdateLoadable? loadable;

    public void CheckForUpdates(InAppUpdateLoadable loadable)
    {
        this.loadable = loadable;
        try
        {
            AndroidBridge.Open(Plugin)("check", this);
        }
        catch (Exception error)
        {
            KelmoDebug.SceneLoader.Exception("Check app version", error);
            loadable.End();
        }
    }

    public void onSkippedAppUpdate() => loadable?.End();

    public void onBeginLoadAppUpdate(long totalBytes) => loadable?.Begin(totalBytes);

    public void onLoadProgressAppUpdated(long loadedBytes) => loadable?.Advance(loadedBytes);
}
