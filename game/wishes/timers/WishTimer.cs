using System.Collections;

namespace Leaflock.Game;

/// <summary>The countdown of a wish. It tells the time and never ends a wish by itself.</summary>
public sealed class WishTimer(Component host, float defaultValue, float maxValue)
{
    private const float StandardDuration = WishBase.TimerTimeWithPerson;

    /// <summary>An end by hand still takes a moment, so that everybody who waits sees it come.</summary>
    internal const float ShortestOverride = 0.1f;

    private readonly float _defaultValue = defaultValue;
    private bool _inPause;
    private Routine? _routine;

    public float LeftTime { get; set; }

    public float MaxValue { get; set; } = maxValue;

    public bool IsActiveNow => _routine is not null;

    public WishTimer ResetToDefault(bool isTutorial)
    {
        // Somebody may have been called away while the time stood still.
        _inPause = false;
        LeftTime = MaxValue = Duration(isTutorial);
        return this;
    }

    public void LaunchTimer()
    {
        _routine?.Stop();
        _routine = host.Run(IeCountDown());
    }

    public void AbortTimer()
    {
        _routine?.Stop();
        _routine = null;
    }

    public void OverrideTimerLeft(float duration)
    {
        LeftTime = duration == 0 ? ShortestOverride : duration;
        MaxValue = Math.Max(MaxValue, LeftTime);
    }

    public void SetPause(bool pause) => _inPause = pause;

    private float Duration(bool isTutorial)
    {
        MissionsTimeTimersIncreaseABTest? growing = isTutorial ? null : MissionsTimeTimersIncreaseABTest.Active;
        return _defaultValue == 0
            ? growing?.TimeTimerWithPerson ?? StandardDuration
            : growing?.TimeTimerForAutoWishMode ?? _defaultValue;
    }

    private IEnumerator IeCountDown()
    {
        do
        {
            if (!_inPause)
                LeftTime -= Stage.Current.Clock.Delta;
            yield return null;
        }
        while (LeftTime >= 0);
        AbortTimer();
    }
}
