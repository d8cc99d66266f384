namespace Leaflock.Game;

/// <summary>Ends an adventure at once with what has been reached so far.</summary>
public sealed class DebugShowWinPanel : Component
{
    internal Button button = null!;

    protected override void OnConfigure() => button ??= Owner.Get<Button>()!;

    protected override void OnEnabled() => button.OnClick += ShowWinPanel;

    protected override void OnDisabled() => button.OnClick -= ShowWinPanel;

    public void ShowWinPanel()
    {
        // A hint may have stopped the time, and would now wait for a finger behind the window.
        Clock.Scale = 1;
        GameLevelProgressManager.Instance.Alive()?.ShowResultsWindow();
    }
}
