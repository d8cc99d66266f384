/*
 * Offers two buttons, one for a pair of films and one for a film over the full screen. ShowBoth
 * links its two handlers through the static VideoHandler.videoQueue, while the other button calls
 * FullScreenFilm directly.
 */
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Films behind a tap: two in a row, the second with one of the game's songs beside it, and one over everything.</summary>
internal static class FilmGallery
{
    public static readonly string House = Path.Combine(AppContext.BaseDirectory, "films", "house.avi");
    public static readonly string Garden = ContentFiles.Find("films/garden.avi");

    public static readonly Template<SceneObject> Template = new("Scenes/FilmGallery", static () => new SceneObject("FilmGallery")
    {
        Children =
        {
            new("Camera") { Components = { new Camera { Background = Color.Hex("#f9e3b9") } } },
            new("Canvas")
            {
                Components = { new Canvas() },
                Children =
                {
                    Ui.Button("Two films", "button-play", Area.At(0.5f, 0.5f, -90, 0, 150, 158), ShowBoth),
                    Ui.Button("Full screen", "button-camera", Area.At(0.5f, 0.5f, 90, 0, 150, 158), static () => FullScreenFilm.Play(House, Color.White)),
                },
            },
        },
    });

    private static void ShowBoth()
    {
        // Only the second names a song and a scene to follow, which is this gallery again.
        VideoHandler first = new() { videoSource = House }, second = new()
        {
            videoSource = Garden, audioMode = AudioMode.AudioName, audioName = "Q&X Cafe Music 1", nextScene = nameof(FilmGallery),
        };
        (VideoHandler.videoQueue ??= []).Add(first);
        // The first film has to be in the queue before this call, as nothing here plays it
        // directly. A queue that already exists is kept and added to.
        second.Play();
    }
}
