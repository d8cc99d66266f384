namespace Leaflock.Game;

/// <summary>A find with money in it: a chest on the river.</summary>
public sealed class BalanceInteractionItem : Component
{
    internal int addBalance;

    public event Action<BalanceInteractionItem>? OnBalanceAdd;

    public int GetBalance => addBalance;

    public void AddBalance()
    {
        OnBalanceAdd?.Invoke(this);
        BalanceManager.AddBalance(addBalance);

        // Found is found, also by a child that goes home before the end.
        BalanceManager.SaveBalanceGlobal();
    }
}
