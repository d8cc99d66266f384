namespace Leaflock.Game;

/// <summary>A tap anywhere on it ends the pause.</summary>
public sealed class ClosePausePanel : Component, IPointerClick
{
    public void OnPointerClick(Pointer pointer) => PauseManager.SetPause(false);
}
