namespace Leaflock.Game;

/// <summary>Pauses the game, or ends the pause.</summary>
public sealed class PauseButton : ButtonClickHandler
{
    internal bool pause;

    public override void OnButtonClick() => PauseManager.SetPause(pause);
}
