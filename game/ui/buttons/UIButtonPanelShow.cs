namespace Leaflock.Game;

/// <summary>Asks for a panel; the panel itself listens and comes.</summary>
public class UIButtonPanelShow : UIButtonBase
{
    public event Action<UIButtonPanelShow>? OnClick;

    public override void ButtonPressed()
    {
        if (Blocked)
            return;

        OnClick?.Invoke(this);
        Log.Write("UIButtonPanelShow");
    }
}
