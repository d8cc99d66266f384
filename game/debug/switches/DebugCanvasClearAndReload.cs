namespace Leaflock.Game;

/// <summary>Begins the open scene again, as a new player finds it.</summary>
public sealed class DebugCanvasClearAndReload : UIButtonBase
{
    public override void ButtonPressed()
    {
        // A second tap, or one on the way to another scene.
        if (SceneLoader.IsLoadingLevel())
            return;

        SavedGame.Clear();
        if (SceneLoader.SwitchToScene(SceneLoader.GetCurrentScene()) is not null)
            Stage.Current.OnSceneClosed += ClearAgain;
    }

    /// <summary>A scene that closes still pays out its coins and saves where everything stands.</summary>
    private static void ClearAgain(string scene)
    {
        Stage.Current.OnSceneClosed -= ClearAgain;
        SavedGame.Clear();
    }
}
