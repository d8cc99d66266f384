namespace Leaflock.Game;

/// <summary>Free play in the garden. Never ends.</summary>
public sealed class GameLoopOutsideBehaviour : LevelStateBase
{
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
    }

    public override void EndStateLogic() { }
}
