namespace Leaflock.Game;

/// <summary>Tells every few minutes how much of a scene's missions was done by then.</summary>
public sealed class TimeAnalytics : Component
{
    internal List<MissionSO> _missions = [];
    internal float _delay = 240;
    private double _nextTimeCheckpoint;
    private int _totalMissions;

    /// <summary>The next report comes a whole period from now.</summary>
    public void StartAnalyticsTimer() => _nextTimeCheckpoint = Clock.Now + _delay;

    protected override void OnFirstFrame()
    {
        _totalMissions = _missions.Count;
        StartAnalyticsTimer();
    }

    protected override void OnFrame()
    {
        if (Clock.Now < _nextTimeCheckpoint)
            return;

        int passed = _missions.Count(static mission => mission.IsPassedOnce());
        Kelmo.AnalyticsManager.Log(AnalyticsEvents.LogScreen,
            $"Scene: {SceneLoaderBase.GetCurrentSceneName()} : {(int)(_nextTimeCheckpoint / 60)} minutes passed {passed} / {_totalMissions}");
        StartAnalyticsTimer();
    }
}
