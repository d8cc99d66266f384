namespace Leaflock.Game;

/// <summary>The film before everything else, when the settings name one.</summary>
public static class SplashMovie
{
    /// <summary>Plays a file over the whole screen, without controls, on white.</summary>
    public static Action<string, Color> PlayFullScreen = FullScreenFilm.Play;

    public static void Play()
    {
        if (KelmoSettings.settings.splash_video_path is { Length: > 0 } path)
            PlayFullScreen(path, Color.White);
    }
}
