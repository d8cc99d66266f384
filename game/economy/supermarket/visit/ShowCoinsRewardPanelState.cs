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

        // Once, though it was started before: an advertisement broken off ends nothing.
        _rewardCoinsPanel.OnClickSendResult -= HandleAnswer;
        _rewardCoinsPanel.OnClickSendResult += HandleAnswer;
    }

    public override void EndStateLogic() => _rewardCoinsPanel.OnClickSendResult -= HandleAnswer;

    private static void GoHome() => SceneLoader.SwitchToScene(Buffer.LastGameScene);

    private void HandleAnswer(bool wantsCoins)
    {
        if (!wantsCoins)
        {
            GoHome();
            return;
        }

        _rewardCoinsPanel.Hide();
        AdsHandler.Instance?.TryToShowAds(Reward);
    }

    private void Reward()
    {
        CoinsSystem.Instance!.AddCoins(_randomCoinsAmount, playSound: true);
        this.Wait(CountingTime, GoHome);
    }
}
