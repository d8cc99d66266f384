namespace Leaflock.Game;

/// <summary>Hears from the update plugin, on any thread.</summary>
public interface IAppUpdateListener
{
    /// <summary>There is nothing newer, or the player doesn't want it.</summary>
    void onSkippedAppUpdate();

    void onBeginLoadAppUpdate(long totalBytes);

    void onLoadProgressAppUpdated(long loadedBytes);
}
