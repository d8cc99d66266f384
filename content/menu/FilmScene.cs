using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Where films are watched: the picture, a button to go on, and one to see them again.</summary>
public static class FilmScene
{
    public static readonly Template<SceneObject> Scene = new("Scenes/VideoPlayer", static () =>
    {
        VideoPlayer film = new();
        Image dimming = new() { Tint = Ui.Ink.Fade(0), CatchesTouches = false };
        VideoPlayback playback = new() { player = film, fadeImage = dimming };
        playback.skipBtnRect = Area.At(1, 1, -55, -55, 100, 100);
        playback.restartBtnRect = Area.At(0.5f, 0.5f, -100, 0, 0, 0);
        return new SceneObject("VideoPlayer")
        {
            Components = { playback },
            Children =
            {
                new("Camera") { Components = { new Camera { Background = Color.Black } } },
                new("Canvas")
                {
                    Components = { new Canvas() },
                    Children =
                    {
                        new("Film") { Components = { Area.Filling(), film } },
                        new("Dimming") { Components = { Area.Filling(), dimming } },
                        Ui.Button("Again", "button-repeat", playback.restartBtnRect, playback.RestartVideo),
                        Ui.Button("Skip", "button-skip", playback.skipBtnRect, playback.SkipVideo),
                    },
                },
            },
        };
    });
}
