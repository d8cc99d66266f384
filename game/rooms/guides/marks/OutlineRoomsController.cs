namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>Shows the line round the room that the panels speak of: orange while something is lacking, green for a moment once it is complete.</summary>
public sealed class OutlineRoomsController : Component
{
    internal List<OutlineRoom> outlineRooms = [];
    internal UIPanelsHolder uiPanelsHolder = null!;

    protected override void OnEnabled()
    {
        PanelsShowController.OnShowPanel += PanelsShowController_OnShowPanel;
        PanelsShowController.OnCompletedRoom += PanelsShowController_OnCompletedRoom;
        UIPanelFurnitureBase.OnCompletedAllFurnitureRoomType += ShowGreenOutline;
    }

    protected override void OnDisabled()
    {
        PanelsShowController.OnShowPanel -= PanelsShowController_OnShowPanel;
        PanelsShowController.OnCompletedRoom -= PanelsShowController_OnCompletedRoom;
        UIPanelFurnitureBase.OnCompletedAllFurnitureRoomType -= ShowGreenOutline;
    }

    public void PanelsShowController_OnShowPanel(RoomType room) => ShowOrangeOutline(room);

    /// <summary>There is nothing to say about the room in view.</summary>
    public void PanelsShowController_OnCompletedRoom(RoomType room) => HideOutlines();

    public void ShowOrangeOutline(RoomType room)
    {
        HideOutlines();
        Show(room, isComplete: false);
    }

    public void ShowGreenOutline(RoomType room)
    {
        HideOutlines();
        Show(room, isComplete: true);
    }

    public void HideOutlines()
    {
        foreach (OutlineRoom outline in outlineRooms)
        {
            if (outline.IsLeaving)
                continue;

            outline.StopEffects();
            outline.DisableGO();
        }
    }

    /// <summary>Can tell where a piece belongs that is just pulled out of the inventory.</summary>
    public void uiSelectProductByDrag_OnSelectByDrag(SelectItemByDrag<ProductSO> item)
    {
        if (item.Owner.Get<ProductUIGO>()?.ProductSO is { RoomTypes: [var room, ..] })
            Show(room, uiPanelsHolder.panelFurnitureBase.Find(panel => panel.RoomType == room) is { isAllCompleted: true });
    }

    public void ProductGridPlacerMouseDrag_OnSEndDrag(ProductGridPlacerMouseDrag drag) => HideOutlines();

    private void Show(RoomType room, bool isComplete)
    {
        foreach (OutlineRoom outline in outlineRooms)
        {
            if (outline.RoomType != room)
                continue;

            outline.StopEffects();
            outline.EnableGO();
            if (isComplete)
                outline.StartGreenEffect();
            else
                outline.StartOrangeEffect();
        }
    }
}
