/*
 * Checks the count of boosters, the event that reports its changes, and that a second request made
 * during a running one is dropped. Each test has a GameRun of its own.
 */
using Leaflock.Game;

namespace Leaflock.Tests.Economy;

public sealed class BoosterTests
{
    [Theory]
    [InlineData(2, 3, 0)] // never a debt
    [InlineData(2, -1, 2)]
    [InlineData(5, 2, 3)]
    public void Taking_boosters_leaves_the_rest_and_tells_everybody(int owned, int taken, int left)
    {
        using GameRun game = new();
        int told = 0;
        void Count() => told++;
        RewardedBooster.OnValueChanged += Count;
        RewardedBooster.Add(owned);
        RewardedBooster.Remove(taken);
        RewardedBooster.OnValueChanged -= Count;

        // Two calls are told twice, even when a negative amount is taken and nothing changes: 2
        // less -1 stays 2, and 2 less 3 stops at 0.
        Assert.Equal((left, 2), (RewardedBooster.GetCount(), told));
    }

    [Fact]
    public void A_nervous_finger_asks_for_one_advertisement()
    {
        using GameRun game = new();
        game.Open("MainMenu");
        game.Run(5.5f);
        List<bool> answers = [];
        RewardedBooster.ShowRewardAds(answers.Add);
        game.Run(0.2f);
        RewardedBooster.ShowRewardAds(answers.Add);
        game.Run(0.4f);
        // Two requests 0.2 seconds apart give one answer. Once it has come, the next request is
        // answered again.
        Assert.Equal([false], answers);

        RewardedBooster.ShowRewardAds(answers.Add);
        game.Run(0.1f);
        Assert.Equal([false, false], answers);
    }
}
