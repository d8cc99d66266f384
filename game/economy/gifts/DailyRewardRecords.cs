namespace Leaflock.Game;

/// <summary>What is remembered of one day's gift.</summary>
public sealed class DailyRewardData
{
    /// <summary>The day has come.</summary>
    public bool Open;
    public bool Today;
    public bool Collected;
    public int Day;

    /// <summary>None equals everything.</summary>
    public static bool EquivalenceComparison(DailyRewardData? a, DailyRewardData? b) =>
        a is null || b is null || (a.Open, a.Today, a.Collected, a.Day) == (b.Open, b.Today, b.Collected, b.Day);
}

/// <summary>How far the player has come in the seven days.</summary>
public sealed class DailyRewardSavedData
{
    /// <summary>Of the last new day. Empty at first.</summary>
    public string? SavedTime;
    public int CurrentDay = 1;
    public bool FirstLaunch = true;
}

/// <summary>All gifts, as they are written.</summary>
public sealed class DailyRewardDataContainer
{
    public List<DailyRewardData> DailyRewardData = [];
    public DailyRewardSavedData DailyRewardSavedData = new();

    public void ResetDailyRewardData()
    {
        foreach (DailyRewardData day in DailyRewardData)
            (day.Open, day.Collected) = (false, false);
    }
}
