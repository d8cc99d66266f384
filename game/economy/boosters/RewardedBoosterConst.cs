namespace Leaflock.Game;

public static class RewardedBoosterConst
{
    /// <summary>For an advertisement that was watched to its end.</summary>
    public const int AdRewardAmount = 2;

    /// <summary>For who pays coins to be ready at once.</summary>
    public const int SkipForCoins = 0;
}
