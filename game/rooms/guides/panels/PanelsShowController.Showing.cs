namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

// Which panel the chosen room gets.
public sealed partial class PanelsShowController
{
    public void TryShowPanel()
    {
        if (roomTypePos is not { roomType: var room })
            return;

        HideAllUIPanelsFurniture();
        HideAllUIPanelsCleaning();
        dragZonesLiveRoom = handlerLivesDragZones.GetLivesDragZonesInRoom(room);
        bool isDirty = dragZonesLiveRoom.Count > 0, isComplete = IsCompletedPanelFurniture(room);
        if (isDirty && !isStopShow && !isTESTShowFurniturePanels)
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
            if (panel.RoomType == room)
                panel.Show();
    }

    public void ShowUIPanelFurniture(RoomType room)
    {
        if (IsCompletedPanelFurniture(room))
            return;

        foreach (UIPanelShowFurniture panel in uiPanelsFurnitureHolder.UIPanelsShowFurniture)
            if (panel.RoomType == room)
                panel.Show();
    }

    public void HideAllUIPanelsFurniture()
    {
        foreach (UIPanelShowFurniture panel in uiPanelsFurnitureHolder.UIPanelsShowFurniture)
            panel.Hide();
    }

    public void HideAllUIPanelsCleaning()
    {
        foreach (UIPanelCleaningShow panel in uiPanelsFurnitureHolder.UIPanelCleaningShow)
            panel.Hide();
    }

    public bool IsCompletedPanelFurniture(RoomType room) =>
        uiPanelsFurnitureHolder.panelFurnitureBase.Find(panel => panel.RoomType == room) is { isAllCompleted: true };
}
