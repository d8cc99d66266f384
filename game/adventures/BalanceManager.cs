namespace Leaflock.Game;

/// <summary>
/// The purse of the adventures. What is in it belongs to the player when it is also written down as the house's debt: there
/// it is paid out in coins.
/// </summary>
public static class BalanceManager
{
    public const string PiratesLocalMoney_KEY = "Pirates_local_money";
    public const string PiratesGlobalMoney_KEY = "Pirates_global_money";

    private static int CURRENT_PLAYER_BALANCE;

    public static event Action<int>? OnBalanceChange;

    public static int PlayerBalance => CURRENT_PLAYER_BALANCE;

    public static void AddBalance(int value) => SetCurrentBalance(CoinsDataStore.Limit(CURRENT_PLAYER_BALANCE + (long)value));

    public static void SetCurrentBalance(int value)
    {
        CURRENT_PLAYER_BALANCE = CoinsDataStore.Limit(value);
        OnBalanceChange?.Invoke(CURRENT_PLAYER_BALANCE);
        SaveBalanceLocal();
    }

    /// <summary>False, and nothing is taken, when there isn't enough.</summary>
    public static bool SpendBalance(int value)
    {
        if (!EnoughBalance(value))
            return false;

        SetCurrentBalance(CURRENT_PLAYER_BALANCE - value);

        // What is spent on the way can't be paid out at home as well.
        if (GetBalanceGlobal() > CURRENT_PLAYER_BALANCE)
            SaveBalanceGlobal();
        return true;
    }

    public static bool EnoughBalance(int value) => CURRENT_PLAYER_BALANCE >= value;

    public static void SaveBalanceLocal() => Save(PiratesLocalMoney_KEY, CURRENT_PLAYER_BALANCE);

    public static void LoadBalanceData() => CURRENT_PLAYER_BALANCE = CoinsDataStore.Limit(Prefs.GetInt(PiratesLocalMoney_KEY));

    public static void SaveBalanceGlobal() => SaveBalanceGlobal(0);

    /// <param name="toCome">Earned, and still to be counted into the purse before the player's eyes.</param>
    public static void SaveBalanceGlobal(int toCome) => Save(PiratesGlobalMoney_KEY, CoinsDataStore.Limit(CURRENT_PLAYER_BALANCE + (long)toCome));

    public static void SetSaveZeroBalanceGlobal() => Save(PiratesGlobalMoney_KEY, 0);

    public static int GetBalanceGlobal() => CoinsDataStore.Limit(Prefs.GetInt(PiratesGlobalMoney_KEY));

    private static void Save(string key, int value)
    {
        Prefs.SetInt(key, value);
        Prefs.Flush();
    }
}
