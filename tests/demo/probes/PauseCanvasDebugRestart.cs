namespace Leaflock.Game.Scripts.DEMO;

/// <summary>A button that opens the same scene anew.</summary>
public sealed class PauseCanvasDebugRestart : UIButtonBase
{
    public override void ButtonPressed() => SceneLoader.SwitchToScene(SceneLoader.GetCurrentScene());
}
