namespace Leaflock.Game;

/// <summary>Asks for which room the player wants to buy.</summary>
public class UIPanelSelectShop : DefaultMovePanel
{
    public static UIPanelSelectShop? Instance { get; private set; }

    protected override void OnInitialized()
    {
        base.OnInitialized();
        Instance = this;
    }
}
