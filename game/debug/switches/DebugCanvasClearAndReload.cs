namespace Leaflock.Game;

/// <summary>Begins the open scene again, as a new player finds it.</summary>
public sealed class DebugCanvasClearAndReload : UIButtonBase
{
    public override void ButtonPressed()
    {
        // A second tap, or one on the way to another scene.
        if (SceneLoader.IsLoadingLevel())
            return;

        FirstDay.Begin();
        if (SceneLoader.SwitchToScene(SceneLoader.GetCurrentScene()) is not null)
            FirstDay.BeginAgainWhenSceneCloses();
    }
}
