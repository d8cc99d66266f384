namespace Leaflock.Game;

/// <summary>Looks for a newer version while the first scene is on its way.</summary>
public static class InAppUpdate
{
    public interface IPlatform
    {
        void CheckForUpdates(InAppUpdateLoadable loadable);
    }

    public static void Init()
    {
        if (Platforms.IsAndroid && !EditorBridge.isEditor)
            SceneLoaderBase.AddLoadable(new InAppUpdateLoadable(new InAppUpdateAndroid()));
    }
}
