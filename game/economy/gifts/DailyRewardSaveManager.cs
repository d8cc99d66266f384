namespace Leaflock.Game;

/// <summary>Remembers which gifts have come and which were taken.</summary>
public sealed class DailyRewardSaveManager : MonoSingleton<DailyRewardSaveManager>
{
    private const string Key = "DailyReward_SavedData";

    private DailyRewardDataContainer? _dataContainer;

    protected override void OnAwake() => GetDailyRewardSavedData();

    public DailyRewardDataContainer GetDailyRewardSavedData() => _dataContainer ??= Load();

    /// <summary>A copy: what is written to it is kept only by <see cref="SaveDailyRewardData"/>.</summary>
    public DailyRewardData LoadDailyRewardData(int day) =>
        Load().DailyRewardData.Find(data => data.Day == day) ?? new DailyRewardData { Day = day };

    public void SaveDailyRewardData(DailyRewardData data)
    {
        List<DailyRewardData> all = GetDailyRewardSavedData().DailyRewardData;
        if (all.FindIndex(other => other.Day == data.Day) is var at and >= 0)
            all.RemoveAt(at);
        all.Add(data);
        SaveDataContainer();
    }

    public void SaveDataContainer() => JsonData.Save(Key, GetDailyRewardSavedData());

    private static DailyRewardDataContainer Load()
    {
        DailyRewardDataContainer all = JsonData.Load<DailyRewardDataContainer>(Key);

        // A text mended by hand may hold none where a record belongs.
        all.DailyRewardData ??= [];
        all.DailyRewardData.RemoveAll(static data => data is null);
        all.DailyRewardSavedData ??= new DailyRewardSavedData();
        return all;
    }
}
