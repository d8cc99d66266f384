namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>Pays for a room in which nothing is lacking any more.</summary>
public sealed class RewardCompleted : Component
{
    internal int countRewardCoins = 10;

    /// <summary>Coins whose gift is still on its way.</summary>
    private int _promised;

    public static RewardCompleted? Instance { get; private set; }

    protected override void OnInitialized() => Instance = this;

    /// <summary>Whoever leaves before they are paid gets them all the same.</summary>
    protected override void OnDisabled()
    {
        int left = _promised;
        if (left == 0)
            return;

        Keep(left);
        CoinsDataStore.AddCoins(left);
    }

    public void AddReward()
    {
        Keep(Math.Min(_promised, countRewardCoins));
        CoinsSystem.Credit(countRewardCoins);
    }

    internal void Promise()
    {
        _promised += countRewardCoins;
        CoinsDataStore.Owe(countRewardCoins);
    }

    private void Keep(int coins)
    {
        _promised -= coins;
        CoinsDataStore.Owe(-coins);
    }
}
