namespace Leaflock.Game;

/// <summary>The player's coins, kept from one game to the next.</summary>
public static class CoinsDataStore
{
    private const string Key = "COINS_KEY";
    private const string OwedKey = "COINS_OWED";

    public static event Action? OnValueChanged;

    public static int LoadCoins() => Prefs.GetInt(Key);

    public static void AddCoins(int countAddCoins) => Save(LoadCoins() + countAddCoins);

    /// <summary>Never a debt: who asks for more gets what there is.</summary>
    public static void RemoveCoins(int amount) => Save(Math.Max(0, LoadCoins() - amount));

    /// <summary>Coins that are earned but still lie in the room or fly to the counter. Less than 0 when some have arrived.</summary>
    public static void Owe(int coins)
    {
        if (coins != 0)
            Prefs.SetInt(OwedKey, Prefs.GetInt(OwedKey) + coins);
    }

    /// <summary>At the start: a game that was killed had no time to let them arrive.</summary>
    public static void PayOwed()
    {
        int owed = Prefs.GetInt(OwedKey);
        Prefs.Delete(OwedKey);
        if (owed > 0)
            AddCoins(owed);
    }

    private static void Save(int coins)
    {
        Prefs.SetInt(Key, coins);
        OnValueChanged?.Invoke();
    }
}
