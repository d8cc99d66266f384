/*
 * Builds a canvas with a coloured back and a film, adds it to the stage's kept objects and
 * prepares the film. The player's events do the rest: prepared starts it, while its end or an
 * error destroys the whole screen.
 */
namespace Leaflock.Game;

/// <summary>A film over everything else, without buttons. The game waits until it has ended.</summary>
public static class FullScreenFilm
{
    private const int AboveAll = 32767;

    /// <param name="path">A file of the game.</param>
    public static void Play(string path, Color background)
    {
        VideoPlayer film = new() { Source = Path.Combine(ContentFiles.Root, path), Fit = VideoFit.Outside };
        Canvas canvas = new() { Order = AboveAll };
        SceneObject screen = new("Full-screen film")
        {
            Components = { canvas },
            Children =
            {
                new("Back") { Components = { Area.Filling(), new Image { Tint = background } } },
                new("Film") { Components = { Area.Filling(), film } },
            },
        };
        // Wired before Prepare below, so that no event can come before its listener.
        film.OnPrepared += film.Play;
        film.OnEnded += screen.Destroy;
        film.OnError += trouble =>
        {
            Log.Warn($"The film {path} can't be shown: {trouble}");
            screen.Destroy();
        };

        Stage.Current.Kept.Children.Add(screen);
        Stage.Current.Foreground = canvas;
        film.Prepare();
    }
}
