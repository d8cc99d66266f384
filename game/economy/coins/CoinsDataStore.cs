namespace Leaflock.Game;

/// <summary>The player's coins, kept from one game to the next.</summary>
public static class CoinsDataStore
{
    private const string Key = "COINS_KEY";
    private const string OwedKey = "COINS_OWED";

    public static event Action? OnValueChanged;

    public static int LoadCoins() => Limit(Prefs.GetInt(Key));

    /// <summary>With those that still fly to the purse: whoever is shown what to do next will have them by then.</summary>
    internal static int LoadEarned() => Limit(LoadCoins() + (long)Math.Max(0, Prefs.GetInt(OwedKey)));

    public static void AddCoins(int countAddCoins) => Save(LoadCoins() + (long)countAddCoins);

    /// <summary>Never a debt: who asks for more gets what there is.</summary>
    public static void RemoveCoins(int amount) => Save(LoadCoins() - (long)amount);

    /// <summary>Coins that are earned but still lie in the room or fly to the counter. Less than 0 when some have arrived.</summary>
    public static void Owe(int coins)
    {
        if (coins != 0)
            Prefs.SetInt(OwedKey, (int)Math.Clamp(Prefs.GetInt(OwedKey) + (long)coins, int.MinValue, int.MaxValue));
    }

    /// <summary>At the start: a game that was killed had no time to let them arrive.</summary>
    public static void PayOwed()
    {
        int owed = Prefs.GetInt(OwedKey);
        Prefs.Delete(OwedKey);
        if (owed > 0)
            AddCoins(owed);
    }

    /// <summary>What a purse can hold: neither debts nor more than a number on the disk can say.</summary>
    internal static int Limit(long coins) => (int)Math.Clamp(coins, 0, int.MaxValue);

    private static void Save(long coins)
    {
        Prefs.SetInt(Key, Limit(coins));
        OnValueChanged?.Invoke();
    }
}
