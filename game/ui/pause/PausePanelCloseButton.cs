/*
 * Pressing it hands false to PauseManager.SetPause.
 */
namespace Leaflock.Game;

/// <summary>Ends the pause.</summary>
public sealed class PausePanelCloseButton : UIButtonBase
{
    public override void ButtonPressed() => PauseManager.SetPause(false);
}
