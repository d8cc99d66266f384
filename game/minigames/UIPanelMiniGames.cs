namespace Leaflock.Game;

/// <summary>The choice of small games. Only declared: no scene has it.</summary>
public abstract class UIPanelMiniGames : UIPanelBase
{
    public static UIPanelMiniGames? Instance { get; protected set; }

    public abstract void ShowButton(bool show);
}
