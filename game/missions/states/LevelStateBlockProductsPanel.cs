namespace Leaflock.Game;

/// <summary>What is to be bought waits for a mission.</summary>
public sealed class LevelStateBlockProductsPanel : LevelStateAwaitMission
{
    internal UIButtonShowPanelShopTarget? _panelShowButton;
}
