namespace Leaflock.Game;

/// <summary>Tells everybody that a pause was asked for.</summary>
public sealed class ClickPauseButton : Component
{
    public static event Action? OnClickPauseButton;

    public void Click() => OnClickPauseButton?.Invoke();
}
