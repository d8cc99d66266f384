using System.Collections;
using System.Globalization;

namespace Leaflock.Game;

/// <summary>Once a day a gift. Seven of them, then they begin anew.</summary>
public sealed class UIDailyRewardPanel : UIPanelBase
{
    private const string TimePattern = "yyyy-MM-dd HH:mm:ss";
    private const double SecondsOfDay = 86400;
    private const int Days = 7;
    private const float Step = 0.1f, BetweenDays = 0.2f;

    /// <summary>So long the last gift is looked at before all cards go.</summary>
    private const float LastLook = 1.5f;

    internal UIDailyRewardButton[] _uIDailyRewardButtons = [];
    internal DailyRewardSO[] _dailyRewardsSO = [];

    /// <summary>Points at a gift that waits, and then at the way out.</summary>
    internal FingerMakeClickLocal? _hint;
    internal SceneObject? _close;

    private static DailyRewardSaveManager Saved => DailyRewardSaveManager.Instance!;
    private static DailyRewardSavedData Course => Saved.GetDailyRewardSavedData().DailyRewardSavedData;

    protected override void OnEnabled()
    {
        foreach (UIDailyRewardButton button in _uIDailyRewardButtons)
            button.OnGetReward += HandleGetReward;
        OnStartHidePanel += StopHint;
    }

    protected override void OnFirstFrame() => Run(IeStart());

    protected override void OnDisabled()
    {
        foreach (UIDailyRewardButton button in _uIDailyRewardButtons)
            button.OnGetReward -= HandleGetReward;
        OnStartHidePanel -= StopHint;
    }

    /// <summary>To try it.</summary>
    public void AddDays(int days) => Course.CurrentDay += days;

    private IEnumerator IeStart()
    {
        yield return Wait.Seconds(Step);
        if (Course.FirstLaunch)
        {
            Course.FirstLaunch = false;
            Saved.SaveDataContainer();
            yield break;
        }

        double passed = (CurrentTimeObtainer.CurrentTime - ReadTime()).TotalSeconds;
        if (passed < 0)
        {
            // The clock was wrong then: nobody waits years for the next gift, nor gets one for turning it.
            NoteTime();
            Saved.SaveDataContainer();
        }

        if (passed < SecondsOfDay)
            yield break;

        // Together: a day that began without being counted would be lost.
        NoteTime();
        Course.CurrentDay++;
        Saved.SaveDataContainer();
        yield return Wait.Seconds(Step);

        Show();
        if (_dailyRewardsSO.Length < _uIDailyRewardButtons.Length)
            yield break;

        InitButtons();
        yield return Wait.Seconds(Step / 2);
        yield return IeShowDays();
    }

    private IEnumerator IeShowDays()
    {
        for (int i = 0; i < _uIDailyRewardButtons.Length; i++)
        {
            UIDailyRewardButton button = _uIDailyRewardButtons[i];
            DailyRewardData data = Saved.LoadDailyRewardData(_dailyRewardsSO[i].day);
            (data.Open, data.Today) = (Course.CurrentDay >= data.Day, Course.CurrentDay == data.Day);
            if (DailyRewardData.EquivalenceComparison(data, button.Data))
            {
                button.Init(_dailyRewardsSO[i], data);
                continue;
            }

            button.AnimatedInit(data);
            Saved.SaveDailyRewardData(data);
            yield return Wait.Seconds(BetweenDays);
        }

        yield return Wait.Seconds(Step);
        PointAtNext();
    }

    /// <summary>Today's gift first, then those that were left lying.</summary>
    private void PointAtNext()
    {
        StopHint();
        UIDailyRewardButton? next = _uIDailyRewardButtons.Where(static button => button.Data is { Open: true, Collected: false }).MaxBy(static button => button.Data.Today);
        if ((next?.Owner ?? _close) is { } goal)
            _hint?.Play(goal);
    }

    /// <summary>All in this one frame: whatever ends the game, a gift is either taken or still there.</summary>
    private void HandleGetReward(UIDailyRewardButton button)
    {
        Grant(button.DailyRewardSO);
        button.Data.Collected = true;
        Saved.SaveDailyRewardData(button.Data);
        PointAtNext();
        if (button.DailyRewardSO.day % Days != 0)
            return;

        // Whoever opens the largest first gets the others too: with the new week they would be gone.
        foreach (UIDailyRewardButton other in _uIDailyRewardButtons)
            if (other.Data is { Open: true, Collected: false })
                other.ButtonPressed();
        BeginAnew();
    }

    private void BeginAnew()
    {
        Course.CurrentDay = 0;
        Saved.GetDailyRewardSavedData().ResetDailyRewardData();
        NoteTime();
        Saved.SaveDataContainer();
        this.DelayedCall(LastLook, InitButtons);
    }

    private static void Grant(DailyRewardSO gift)
    {
        if (gift.type == DailyRewardType.gold)
            CoinsSystem.Credit(gift.goldCount);
        else if (gift.type == DailyRewardType.item)
            foreach (ProductSO product in gift.products)
            {
                ProductParamSE record = product.ParseProductSE();
                ProductCollection.Add(record);

                // As something owned: other icons would ask for its price when it is pulled out.
                UIProductCollectionPanel.Instance.Alive()?.Add(record);
            }
    }

    private void InitButtons()
    {
        for (int i = 0; i < _uIDailyRewardButtons.Length; i++)
            _uIDailyRewardButtons[i].Init(_dailyRewardsSO[i], Saved.LoadDailyRewardData(_dailyRewardsSO[i].day));
    }

    private void StopHint() => _hint?.Stop();

    private static void NoteTime() => Course.SavedTime = CurrentTimeObtainer.CurrentTime.ToString(TimePattern, CultureInfo.InvariantCulture);

    private static DateTime ReadTime() =>
        DateTime.TryParseExact(Course.SavedTime, TimePattern, CultureInfo.InvariantCulture, DateTimeStyles.None, out DateTime time) ? time : DateTime.MinValue;
}
