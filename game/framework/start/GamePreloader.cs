/*
 * Waits one second from the first frame and then switches to NextScene, which is read when the
 * timer fires and can be changed until then.
 */
namespace Leaflock.Game;

/// <summary>Moves on to the menu after a second.</summary>
public sealed class GamePreloader : Component
{
    public static Scenes NextScene = Scenes.MainMenu;

    internal ContentDownloader? _contentDownloader;

    protected override void OnInitialized() => Log.Write("GAME PRELOADER AWAKE");

    protected override void OnFirstFrame() =>
        Owner.After(1, static () => SceneLoader.SwitchToScene(NextScene, -1)).RealTime();
}
