/*
 * Decides between the cleaning panel, the furniture panel and none for the room in roomTypePos,
 * then tells listeners through the static events. TryShowPanel is the centre: it reads the live
 * drag zones and the furniture state, hides what no longer fits, and shows at most one kind of
 * panel. The stop and resume methods wrap it with isStopShow while the shop is open.
 * StateEnableOneRoom must have chosen a room first, or TryShowPanel does nothing.
 */
namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

// Which panel the chosen room gets.
public sealed partial class PanelsShowController
{
    public void TryShowPanel()
    {
        if (roomTypePos is not { roomType: var room })
            return;

        dragZonesLiveRoom = handlerLivesDragZones.GetLivesDragZonesInRoom(room);
        bool isDirty = dragZonesLiveRoom.Count > 0, isComplete = IsCompletedPanelFurniture(room);
        // Dirt comes before furniture: with two live zones the cleaning panel wins even if the
        // furniture is complete. With no zones and furniture lacking, the furniture panel follows.
        // While isStopShow is set neither may show, and an unfinished room raises no event.
        bool isCleaning = isDirty && !isStopShow && !isTESTShowFurniturePanels;

        // What stays is left alone: it would slide in and be heard once more.
        HideAll(uiPanelsFurnitureHolder.panelsShowFurniture, panel => !isCleaning && !isComplete && !isStopShow && panel.RoomType == room);
        HideAll(uiPanelsFurnitureHolder.panelsShowCleaning, panel => isCleaning && panel.RoomType == room);
        if (isCleaning)
        {
            ShowUIPanelCleaning(room);
            OnShowPanel?.Invoke(room);
            OnShowPanelCleaning?.Invoke();
        }
        else if (!isStopShow && (isTESTShowFurniturePanels || !isDirty && !isComplete))
        {
            ShowUIPanelFurniture(room);
            OnShowPanel?.Invoke(room);
            OnShowPanelFurniture?.Invoke();
            OnShowPanelRoomFurniture?.Invoke(room);
        }
        else if (isComplete)
        {
            OnCompletedRoom?.Invoke(room);
            OnCompletedFullRoom?.Invoke();
        }
    }

    public void SetStateStopShowPanels()
    {
        isStopShow = true;
        HideAllUIPanelsFurniture();
        HideAllUIPanelsCleaning();
    }

    public void SetStateCanShowPanels()
    {
        // The flag must fall before the call, or TryShowPanel would hide the panels again.
        isStopShow = false;
        TryShowPanel();
    }

    /// <summary>The nearest room is then chosen anew.</summary>
    public void SetStateDisableAllRooms()
    {
        foreach (PositionsRoomType room in positionsRoomTypes)
            room.isEnable = false;
    }

    public void ShowUIPanelCleaning(RoomType room)
    {
        if (uiPanelsFurnitureHolder.panelsCleaningController.Find(panel => panel.RoomType == room) is { isAllCompleted: true })
            return;

        foreach (UIPanelCleaningShow panel in uiPanelsFurnitureHolder.UIPanelCleaningShow)
            if (panel.RoomType == room && !panel.IsShown)
                panel.Show();
    }

    public void ShowUIPanelFurniture(RoomType room)
    {
        // A finished room keeps its panel hidden, also when this is called from elsewhere than
        // TryShowPanel.
        if (IsCompletedPanelFurniture(room))
            return;

        foreach (UIPanelShowFurniture panel in uiPanelsFurnitureHolder.UIPanelsShowFurniture)
            if (panel.RoomType == room && !panel.IsShown)
                panel.Show();
    }

    public void HideAllUIPanelsFurniture() => HideAll(uiPanelsFurnitureHolder.panelsShowFurniture, static _ => false);

    public void HideAllUIPanelsCleaning() => HideAll(uiPanelsFurnitureHolder.panelsShowCleaning, static _ => false);

    public bool IsCompletedPanelFurniture(RoomType room) =>
        uiPanelsFurnitureHolder.panelFurnitureBase.Find(panel => panel.RoomType == room) is { isAllCompleted: true };

    /// <summary>
    /// The predicate names the panels to spare; one that returns false for each panel hides the
    /// whole list.
    /// </summary>
    private static void HideAll<T>(List<T> panels, Predicate<T> stays) where T : UIPanelBase
    {
        foreach (T panel in panels)
            if (!stays(panel))
                panel.Hide();
    }
}
