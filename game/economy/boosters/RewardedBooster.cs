namespace Leaflock.Game;

/// <summary>The player's boosters. Each finishes one activity at once.</summary>
public static class RewardedBooster
{
    private const string IdBoosterKey = "IdBooster";

    /// <summary>Seconds in which a second tap doesn't ask for another advertisement.</summary>
    private const float ClickGuard = 0.5f;

    private static bool isClick;

    public static event Action? OnValueChanged;

    public static int GetCount() => Prefs.GetInt(IdBoosterKey);

    public static bool IsZeroAmount() => GetCount() == 0;

    public static void Add(int count) => Save(GetCount() + count);

    public static void Remove(int count)
    {
        int owned = GetCount();
        Save(Math.Clamp(owned - count, 0, owned));
    }

    public static void ConsumeOneBooster() => Remove(1);

    /// <param name="onComplete">Hears whether it was watched to the end; boosters are given by who asked.</param>
    public static void ShowRewardAds(Action<bool> onComplete)
    {
        if (isClick)
            return;

        isClick = true;
        DelayedCallHandler.DelayedCall(static () => isClick = false, ClickGuard);
        AdsManager.ShowRewardedAd(() => onComplete(true), () => onComplete(false));
    }

    private static void Save(int count)
    {
        Prefs.SetInt(IdBoosterKey, count);
        OnValueChanged?.Invoke();
    }
}
