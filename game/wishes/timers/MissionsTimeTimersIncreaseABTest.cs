/*
 * Keeps two activity durations that grow as wishes are started, and carries them over between
 * sessions through Prefs. Static events of WishBase drive it: each start moves two counters
 * forward, each abort moves them back. One counter decides when the durations grow, the other when
 * the growth itself gets smaller. Load runs at initialization, with saves on disabling and on
 * quitting.
 */
namespace Leaflock.Game;

/// <summary>A variant in which activities take longer the more of them were started.</summary>
public sealed class MissionsTimeTimersIncreaseABTest : Component
{
    private const string TimeWithPerson_KEY = "TimeWithPerson";
    private const string TimeForAutoWishMode_KEY = "TimeForAutoWishMode";
    private const string TimeIncrease_KEY = "TimeIncrease";
    private const string CounterMinusProcentHolder_KEY = "CounterMinusProcentHolder";
    private const float MinimumIncrease = 0.5f;
    private const int VariantOn = 2;

    internal float timeTimerWithPerson = 35;
    internal float timeTimerForAutoWishMode = 75;
    internal float timeIncrease = 3;
    internal int countIncreaseAfter = 3;
    internal int countMinusProcent = 20;
    internal int minusProcent = 20;
    internal int counterIncreaseAfterHolder;
    internal int counterMinusProcentHolder;

    public static MissionsTimeTimersIncreaseABTest? Instance { get; private set; }

    public float TimeTimerWithPerson => timeTimerWithPerson;
    public float TimeTimerForAutoWishMode => timeTimerForAutoWishMode;

    /// <summary>None while the variant is off; a scene without this component keeps the ordinary durations.</summary>
    internal static MissionsTimeTimersIncreaseABTest? Active => IsOn ? Instance.Alive() : null;

    private static bool IsOn => GameRemoteConfig.GetValue(ConfigKey.AB_time_increase) == VariantOn;

    protected override void OnInitialized()
    {
        Instance = this;
        Load();
    }

    protected override void OnEnabled()
    {
        // These events are static and would go on calling a disabled component, so OnDisabled has
        // to mirror both lines.
        WishBase.OnSStarted += IncreaseTimeTimer;
        WishBase.OnSAborted += MinusCount;
    }

    protected override void OnDisabled()
    {
        WishBase.OnSStarted -= IncreaseTimeTimer;
        WishBase.OnSAborted -= MinusCount;
        Save();
    }

    protected override void OnApplicationQuit() => Save();

    public void IncreaseTimeTimer(WishBase wish)
    {
        if (!IsOn || wish.IsTutorialMode)
            return;

        // The cut comes before the increase below, so a start that triggers both already adds the
        // smaller step.
        if (++counterMinusProcentHolder >= countMinusProcent)
        {
            MinusProcent();
            counterMinusProcentHolder = 0;
            MinimumTimeIncrease();
        }

        // With 3 here, three starts only count and the fourth one adds: 35 becomes 38 and 75
        // becomes 78, then counting begins at 0 again.
        if (counterIncreaseAfterHolder < countIncreaseAfter)
        {
            counterIncreaseAfterHolder++;
            return;
        }

        counterIncreaseAfterHolder = 0;
        timeTimerWithPerson += timeIncrease;
        timeTimerForAutoWishMode += timeIncrease;
    }

    public void MinusCount(WishBase wish)
    {
        // Takes back one step of counting, not below zero. Seconds that were already added stay.
        counterIncreaseAfterHolder = Math.Max(0, counterIncreaseAfterHolder - 1);
        counterMinusProcentHolder = Math.Max(0, counterMinusProcentHolder - 1);
    }

    /// <summary>
    /// With 20 percent, 3 becomes 2.4 and then 1.92. The multiplication has to come first:
    /// minusProcent / -100 alone is an integer division and would give 0.
    /// </summary>
    public void MinusProcent() => timeIncrease += timeIncrease * minusProcent / -100;

    /// <summary>
    /// Keeps repeated cuts from wearing the step away: from 3, the ninth cut would give about 0.40
    /// and is lifted to 0.5.
    /// </summary>
    public void MinimumTimeIncrease() => timeIncrease = Math.Max(MinimumIncrease, timeIncrease);

    public void Load()
    {
        // The present field values serve as defaults, so a first run keeps the configured
        // durations.
        timeTimerWithPerson = Prefs.GetFloat(TimeWithPerson_KEY, timeTimerWithPerson);
        timeTimerForAutoWishMode = Prefs.GetFloat(TimeForAutoWishMode_KEY, timeTimerForAutoWishMode);
        timeIncrease = Prefs.GetFloat(TimeIncrease_KEY, timeIncrease);
        counterMinusProcentHolder = Prefs.GetInt(CounterMinusProcentHolder_KEY, counterMinusProcentHolder);
    }

    public void Save()
    {
        Prefs.SetFloat(TimeWithPerson_KEY, timeTimerWithPerson);
        Prefs.SetFloat(TimeForAutoWishMode_KEY, timeTimerForAutoWishMode);
        Prefs.SetFloat(TimeIncrease_KEY, timeIncrease);
        Prefs.SetInt(CounterMinusProcentHolder_KEY, counterMinusProcentHolder);
    }
}
