namespace Leaflock.Game;

/// <summary>The player's coins, kept from one game to the next.</summary>
public static class CoinsDataStore
{
    private const string Key = "COINS_KEY";

    public static event Action? OnValueChanged;

    public static int LoadCoins() => Prefs.GetInt(Key);

    public static void AddCoins(int countAddCoins) => Save(LoadCoins() + countAddCoins);

    /// <summary>Never a debt: who asks for more gets what there is.</summary>
    public static void RemoveCoins(int amount) => Save(Math.Max(0, LoadCoins() - amount));

    private static void Save(int coins)
    {
        Prefs.SetInt(Key, coins);
        OnValueChanged?.Invoke();
    }
}
