namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>Begins the guides through the furnishing of the house, once play is free.</summary>
public sealed class InitFurnitureTarget : Component
{
    internal PanelsShowController panelsFurnitureShowController = null!;
    internal UIPanelsHolder uIPanelsFurnitureHolder = null!;

    /// <summary>Rooms count what is done in them whether anybody sees it or not.</summary>
    public void Launch()
    {
        panelsFurnitureShowController.Launch();
        foreach (UIPanelFurnitureBase panel in uIPanelsFurnitureHolder.UIPanelFurnitureBase)
            panel.Launch();
        foreach (UIPanelCleaningController panel in uIPanelsFurnitureHolder.UIPanelCleaningController)
            panel.Launch();
    }
}
