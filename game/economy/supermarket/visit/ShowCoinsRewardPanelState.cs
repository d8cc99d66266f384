namespace Leaflock.Game;

/// <summary>Offers a few coins for an advertisement. Whatever the player says, the way leads home.</summary>
public sealed class ShowCoinsRewardPanelState : LevelStateBase
{
    private const int Fewest = 5, Most = 8;
    private const float CountingTime = 1.5f;

    internal RewardCoinsPanel _rewardCoinsPanel = null!;
    private int _randomCoinsAmount;

    public override bool CanBeStared(out string reason)
    {
        reason = "can be shown everytime";
        return true;
    }

    protected override void StateStartedLogic()
    {
        _randomCoinsAmount = Dice.Range(Fewest, Most + 1);
        _rewardCoinsPanel.SetCoinsAmount(_randomCoinsAmount);
        _rewardCoinsPanel.Show();

        // Once, though it may have been started before.
        _rewardCoinsPanel.OnClickSendResult -= HandleAnswer;
        _rewardCoinsPanel.OnClickSendResult += HandleAnswer;
    }

    public override void EndStateLogic()
    {
        _rewardCoinsPanel.OnClickSendResult -= HandleAnswer;
        AdsManager.OnRewardedClosed -= GoHomeUnpaid;
    }

    protected override void OnDisabled() => EndStateLogic();

    private static void GoHome() => SceneLoader.GoTo(Buffer.LastGameScene);

    private void HandleAnswer(bool wantsCoins)
    {
        if (!wantsCoins)
        {
            GoHome();
            return;
        }

        _rewardCoinsPanel.Hide();
        if (!AdsManager.IsAdReady(AdKind.Rewarded))
        {
            GoHome();
            return;
        }

        AdsManager.OnRewardedClosed += GoHomeUnpaid;
        AdsHandler.Instance?.TryToShowAds(Reward);
    }

    /// <summary>Closed early or broken off: the family was on its way all the same.</summary>
    private void GoHomeUnpaid()
    {
        AdsManager.OnRewardedClosed -= GoHomeUnpaid;
        GoHome();
    }

    private void Reward()
    {
        AdsManager.OnRewardedClosed -= GoHomeUnpaid;
        CoinsSystem.Instance!.AddCoins(_randomCoinsAmount, playSound: true);
        this.Wait(CountingTime, GoHome);
    }
}
