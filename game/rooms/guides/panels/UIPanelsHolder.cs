/*
 * Holds the panels of the rooms in four lists, two for the sliding panels and two for the content
 * behind them, and answers questions across them. Entries are matched by RoomType, not by their
 * place in a list.
 */
namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>Lists the two panels of each room.</summary>
public sealed class UIPanelsHolder : Component
{
    internal List<UIPanelShowFurniture> panelsShowFurniture = [];
    internal List<UIPanelFurnitureBase> panelFurnitureBase = [];
    internal List<UIPanelCleaningShow> panelsShowCleaning = [];
    internal List<UIPanelCleaningController> panelsCleaningController = [];

    public IReadOnlyList<UIPanelShowFurniture> UIPanelsShowFurniture => panelsShowFurniture;
    public IReadOnlyList<UIPanelFurnitureBase> UIPanelFurnitureBase => panelFurnitureBase;
    public IReadOnlyList<UIPanelCleaningShow> UIPanelCleaningShow => panelsShowCleaning;
    public IReadOnlyList<UIPanelCleaningController> UIPanelCleaningController => panelsCleaningController;

    /// <summary>Asked in each frame.</summary>
    internal bool IsAnyShown()
    {
        // Loops over the List itself: through the IReadOnlyList property, foreach would allocate
        // an enumerator in each frame.
        foreach (UIPanelShowFurniture panel in panelsShowFurniture)
            if (panel.IsShown)
                return true;
        foreach (UIPanelCleaningShow panel in panelsShowCleaning)
            if (panel.IsShown)
                return true;
        return false;
    }

    /// <summary>The room whose furniture is asked for now.</summary>
    internal UIPanelFurnitureBase? FindShown() => panelFurnitureBase.Find(static room => room.uiPanelShowFurniture.IsShown);

    /// <summary>
    /// Both kinds are needed: PanelsShowController.Launch drops a room that has only one of them.
    /// </summary>
    internal bool Has(RoomType room) =>
        panelFurnitureBase.Exists(panel => panel.RoomType == room) && panelsCleaningController.Exists(panel => panel.RoomType == room);
}
