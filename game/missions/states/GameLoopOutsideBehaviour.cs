using Leaflock.Game.Scripts.AB_FurnitureTarget;

namespace Leaflock.Game;

/// <summary>Free play in the garden. Never ends.</summary>
public sealed class GameLoopOutsideBehaviour : LevelStateBase
{
    private const float PanelDelay = 1.5f;

    internal ClickablePopupManager? _clickablePopupManager;

    public override bool CanBeStared(out string reason)
    {
        reason = "Free choice for player";
        return true;
    }

    protected override void StateStartedLogic()
    {
        _clickablePopupManager?.Launch();
        WishController.Instance.Alive()?.Launch();
        UIPanelMiniGames.Instance.Alive()?.ShowButton(true);

        // What was bought for the garden is to be seen there.
        if (FurnitureVariant.LeadsToFurniture)
            this.DelayedCall(PanelDelay, static () => ProductPanelChangeLogicHideABTest.Instance.Alive()?.InitChangePanels());
    }

    public override void EndStateLogic() { }
}
