namespace Leaflock.Game;

/// <summary>A panel with one button that steps aside while the game is paused.</summary>
public sealed class UIPanelWithButton : UIPanelBase
{
    internal UIButtonPanelShow _button = null!;
    private bool _wasShowed;

    /// <summary>Only from the end of its way in to the end of its way out.</summary>
    public event Action? OnClick;

    protected override void OnEnabled() => PauseManager.OnPause += HandlePause;

    protected override void OnDisabled() => PauseManager.OnPause -= HandlePause;

    protected override void PanelShown()
    {
        // Whoever closed it at once was faster than its way in.
        _button.OnClick -= HandleClick;
        if (IsShown)
            _button.OnClick += HandleClick;
    }

    protected override void PanelHidden() => _button.OnClick -= HandleClick;

    private void HandleClick(UIButtonPanelShow button) => OnClick?.Invoke();

    private void HandlePause(bool isPaused)
    {
        if (!isPaused)
        {
            if (_wasShowed)
                Show();
            return;
        }

        _wasShowed = IsShown;
        if (_wasShowed)
            _panelObj.Spot = _hiddenPos;
    }
}
