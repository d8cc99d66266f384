/*
 * Flips the pause through PauseManager when the button is clicked.
 */
namespace Leaflock.Game;

public sealed class PauseToggleButton : ButtonClickHandler
{
    public override void OnButtonClick() => PauseManager.TogglePause();
}
