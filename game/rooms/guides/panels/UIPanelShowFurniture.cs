/*
 * Ties a sliding panel to the furniture list on the same object, from which it takes its room;
 * showing and hiding add nothing of their own.
 */
namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>Slides in with the furniture that a room wants.</summary>
public sealed class UIPanelShowFurniture : UIPanelBase
{
    internal UIPanelFurnitureBase uiPanelFurnitureBase = null!;

    public RoomType RoomType => uiPanelFurnitureBase.RoomType;

    protected override void OnConfigure()
    {
        base.OnConfigure();
        uiPanelFurnitureBase ??= Owner.Get<UIPanelFurnitureBase>()!;
    }

    protected override void PanelStartShowing() { }

    protected override void PanelShown() { }

    protected override void PanelHidden() { }
}
