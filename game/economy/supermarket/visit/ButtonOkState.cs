namespace Leaflock.Game;

/// <summary>The OK button on its rope leads home with the cart.</summary>
public sealed class ButtonOkState : LevelStateBase
{
    /// <summary>Who has fewer can hardly buy anything.</summary>
    private const int FewCoins = 10;
    private const float LookingTime = 7;

    internal UIProductCartPanel _panelCart = null!;

    /// <summary>A few coins on the way, for who has hardly any left. Only in a game with advertising.</summary>
    internal ShowCoinsRewardPanelState? _offer;
    private bool _buttonShowed;

    public override bool CanBeStared(out string reason)
    {
        reason = "everytime is ok";
        return true;
    }

    protected override void OnEnabled() => MoveButtonOnRope.OnSClick += GoHome;

    protected override void OnFirstFrame()
    {
        if (CoinsDataStore.LoadCoins() < FewCoins)
            StartState();
        else if (ShopTutorState.IsTutorialStateCompleted())
            this.DelayedCall(LookingTime, StartState);
    }

    protected override void OnDisabled() => MoveButtonOnRope.OnSClick -= GoHome;

    protected override void StateStartedLogic()
    {
        if (_buttonShowed)
            return;

        _buttonShowed = true;
        MoveButtonOnRope.Instance!.ShowButton(needParticle: false);
    }

    public override void EndStateLogic() { }

    private void GoHome()
    {
        if (_panelCart.ProductUIGOs.Count > 0)
            AudioController.PlaySound("SFX_till");
        _panelCart.AddToCollectionAll();

        // Who taps again wants to go, not to be asked again.
        if (_offer is { IsActiveNow: false } && CoinsDataStore.LoadCoins() < FewCoins && AdsManager.IsAdReady(AdKind.Rewarded))
            _offer.StartState();
        else
            SceneLoader.GoTo(Buffer.LastGameScene);
    }
}
