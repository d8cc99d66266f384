using System.Collections;

namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>Pays for a room in which nothing is lacking any more.</summary>
public sealed class RewardCompleted : Component
{
    /// <summary>From the first word of praise until the coins have come.</summary>
    private const float PraiseTime = 3;

    internal int countRewardCoins = 10;

    /// <summary>Coins whose gift is still on its way.</summary>
    private int _promised;
    private double _praisedUntil;

    public static RewardCompleted? Instance { get; private set; }

    /// <summary>Some room is being praised, or is about to be.</summary>
    internal bool IsPraising => Clock.Now < _praisedUntil;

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

    /// <summary>Rooms that are done at the same moment are praised one after another, each with a gift of its own.</summary>
    internal IEnumerator IeAwaitTurn()
    {
        double start = Math.Max(Clock.Now, _praisedUntil);
        _praisedUntil = start + PraiseTime;
        if (start > Clock.Now)
            yield return Wait.Seconds(start - Clock.Now);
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
