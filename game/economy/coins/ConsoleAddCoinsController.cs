namespace Leaflock.Game;

/// <summary>At home, what was earned in the adventures drops into the counter: once.</summary>
public sealed class ConsoleAddCoinsController : Component
{
    private const float Delay = 2;

    internal int countCoins;

    protected override void OnFirstFrame() => this.DelayedCall(Delay, Pay);

    /// <summary>Who is off again at once mustn't lose it: the next run empties the purse.</summary>
    protected override void OnDisabled() => Pay();

    private void Pay()
    {
        countCoins = BalanceManager.GetBalanceGlobal();
        if (countCoins <= 0)
            return;

        BalanceManager.SetSaveZeroBalanceGlobal();
        BalanceManager.SetCurrentBalance(0);
        CoinsSystem.Credit(countCoins);
    }
}
