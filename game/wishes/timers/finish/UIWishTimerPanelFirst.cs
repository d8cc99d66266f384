namespace Leaflock.Game;

/// <summary>A panel for whoever wants to show something beside the timers. Nobody does yet.</summary>
public sealed class UIWishTimerPanelFirst : UIPanelBase
{
    public static UIWishTimerPanelFirst? Instance { get; private set; }

    protected override void OnInitialized()
    {
        Instance = this;
        base.OnInitialized();
    }
}
