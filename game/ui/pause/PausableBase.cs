namespace Leaflock.Game;

/// <summary>Stops something during the game's own pause.</summary>
public abstract class PausableBase : Component
{
    protected override void OnEnabled() => Pause.OnPaused += Pause_OnPaused;

    protected override void OnDisabled() => Pause.OnPaused -= Pause_OnPaused;

    public abstract void Pause_OnPaused(bool pauseEnabled);
}
