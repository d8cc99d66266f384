/*
 * A press shows the shop choice if its instance is alive; otherwise nothing happens.
 */
namespace Leaflock.Game;

public class UIButtonShowPanelShops : UIButtonBase
{
    public override void ButtonPressed() => UIPanelSelectShop.Instance.Alive()?.Show();
}
