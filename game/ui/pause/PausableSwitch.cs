namespace Leaflock.Game;

/// <summary>Switches something off for the pause, and on again only what it has switched off itself.</summary>
public abstract class PausableSwitch : PausableBase
{
    private bool _firstState;
    private bool _isPaused;

    protected abstract bool IsOn { get; set; }

    protected override void OnEnabled()
    {
        base.OnEnabled();

        // The pause may have ended while this was away.
        if (!Pause.IsHeld)
            Pause_OnPaused(false);
    }

    public sealed override void Pause_OnPaused(bool pauseEnabled)
    {
        // A second pause over the first one would remember what the first has switched off.
        if (_isPaused == pauseEnabled)
            return;

        _isPaused = pauseEnabled;
        if (pauseEnabled)
        {
            _firstState = IsOn;
            Hold();
        }
        else
        {
            Resume();
        }
    }

    protected virtual void Hold() => IsOn = false;

    protected virtual void Resume()
    {
        if (_firstState)
            IsOn = true;
    }
}
