/*
 * Ties a sliding panel to the cleaning controller on the same object, from which it takes its
 * room; showing and hiding add nothing of their own.
 */
namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>Slides in with how much of a room is clean.</summary>
public sealed class UIPanelCleaningShow : UIPanelBase
{
    internal UIPanelCleaningController uiPanelCleaningController = null!;

    public RoomType RoomType => uiPanelCleaningController.RoomType;

    protected override void OnConfigure()
    {
        base.OnConfigure();
        uiPanelCleaningController ??= Owner.Get<UIPanelCleaningController>()!;
    }

    protected override void PanelStartShowing() { }

    protected override void PanelShown() { }

    protected override void PanelHidden() { }
}
