namespace Leaflock.Game;

/// <summary>Everything comes with the game, so there is nothing to download.</summary>
public sealed class ContentDownloader : Component
{
    public static bool IsDownloaded = EditorBridge.isEditor;

    public enum Result { Failed, Succeeded, NotRequireUpdating }
}
