namespace Leaflock.Game;

/// <summary>Where a film comes from.</summary>
public enum VideoMode { VideoClip, LocalPath, AssetBundle, URLAndCache }

/// <summary>Where its sound comes from.</summary>
public enum AudioMode { FromVideo, AudioName, AudioClip }

/// <summary>A film that is to be watched, and what comes after it.</summary>
public sealed partial class VideoHandler
{
    public const string log_prefix = "VideoHandler: ";

    /// <summary>They wait for the film scene, or run there.</summary>
    internal static List<VideoHandler>? videoQueue;

    internal VideoMode videoMode = VideoMode.LocalPath;
    internal VideoClip? videoClip;
    internal string videoSource = "";
    [BundleIndex] internal int bundleIndex;
    internal VideoFit aspectRatio = VideoFit.Width;
    internal AudioMode audioMode;
    internal SoundClip? audioClip;
    internal string audioName = "";
    internal float volume = 1;
    [SceneName] internal string nextScene = "";
    internal Action? complete;

    /// <summary>Opens the film scene. Several films are shown one after another.</summary>
    public VideoHandler Play(bool skipPrevious = false)
    {
        if (!Prepare())
            return this;

        (videoQueue ??= []).Add(this);
        string filmScene = KelmoSettings.settings.video_player_scene_name;
        if (SceneLoaderBase.IsLoadingLevel())
            Log.Warn(log_prefix + "Play video delayed because Scene transition still in progress.");
        else if (SceneLoaderBase.IsSceneActive(filmScene))
            Log.Warn(log_prefix + "Play video delayed because current scene already played video.");
        else
            SceneLoaderBase.SwitchToScene(filmScene, -1);
        return this;
    }

    /// <summary>Whatever the listener does, the player gets on.</summary>
    public void CallComplete()
    {
        try
        {
            complete?.Invoke();
        }
        catch (Exception error)
        {
            Utils.LogException(error, log_prefix + videoSource);
        }
    }

    public void SetLocalVideoPath(string? path)
    {
        if (!string.IsNullOrEmpty(path))
            (videoMode, videoSource) = (VideoMode.LocalPath, path);
    }

    public override int GetHashCode()
    {
        string? film = videoMode == VideoMode.VideoClip ? videoClip?.Name : videoSource;
        return audioMode switch
        {
            AudioMode.AudioName => HashCode.Combine(film, audioName),
            AudioMode.AudioClip => HashCode.Combine(film, audioClip?.Name),
            _ => HashCode.Combine(film),
        };
    }
}
