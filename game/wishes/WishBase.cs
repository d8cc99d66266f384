using System.Collections;

namespace Leaflock.Game;

/// <summary>
/// An activity at a piece of furniture: it is started, runs against its timer, and is completed or aborted. What happens
/// in between is told by each kind of wish.
/// </summary>
public abstract partial class WishBase : BlockerMonoBase
{
    public const float TimerTimeWithPerson = 25;

    internal float TimerTimeForAutoWishMode = 50;
    internal List<CanBeStartedRule> _canBeStartedRules = [];
    internal ProductHolder? _productHolder;
    internal RoomTypeHolder? _roomTypeHolder;
    internal MissionPreloadBase? missionPreloadBase;

    /// <summary>Seconds; 0 takes the standard.</summary>
    internal float _defaultDuration;
    internal float _timerMaxValue;
    private readonly List<LocationPerson> _locationPersons = [];
    private WishTimer _timer = null!;

    public static event Action<WishBase>? OnSStarted;
    public static event Action<WishBase>? OnSAborted;
    public static event Action<WishBase>? OnSCompleted;

    public event Action<WishBase>? OnStarted;
    public event Action<WishBase>? OnAborted;
    public event Action<WishBase>? OnCompleted;

    public AutoWishViewConfig? Config { get; set; }

    /// <summary>How it is meant to run; a start may say otherwise.</summary>
    public WishExecutionType WishExecutionType { get; set; }

    public bool IsInUseNow { get; private set; }

    /// <summary>Whether it was ever done.</summary>
    public bool IsComplete { get; private set; }

    /// <summary>Whether the last one who did it earned something.</summary>
    public bool IsPaid { get; private set; }

    public bool IsTutorialMode { get; private set; }

    /// <summary>How the last person's start came about.</summary>
    public WishCustomParam? WishCustomParam { get; private set; }

    public IReadOnlyList<LocationPerson> LocationPersons => _locationPersons;
    public LocationPerson? LocationPerson => _locationPersons.Count > 0 ? _locationPersons[0] : null;

    /// <summary>Whoever is at it has a while to go, which is shown over his head.</summary>
    internal virtual bool TakesTime => true;

    public ProductHolder? ProductHolder => _productHolder;
    public RoomTypeHolder? RoomTypeHolder => _roomTypeHolder;
    public MissionPreloadBase? MissionPreloadBase => missionPreloadBase;

    public bool IsTimerFinished => _timer.LeftTime <= 0;
    public float GetLeftTime => Math.Max(0, _timer.LeftTime);
    public bool TimerIsActive => _timer.IsActiveNow;
    public float TimerMaxValue => _timer.MaxValue;

    protected override void OnConfigure() => OnValidate();

    protected override void OnInitialized() => _timer = new WishTimer(this, _defaultDuration, _timerMaxValue);

    protected override void OnFrame()
    {
        if (IsInUseNow)
            UpdateLogic();
    }

    protected override void OnLeaving(SceneObject leaving) => BreakOff();

    /// <summary>A mission that is ended by force calls it.</summary>
    public virtual void ForceExecute() => Log.Write("<color=blue>ForceExecute() WishBase</color>", this);

    /// <summary>Doesn't ask whether it is in use: who starts it does.</summary>
    public bool CanBeStarted(LocationPerson person, out string reason)
    {
        if (Blocked)
        {
            BlockerParam blocker = Blockers[0];
            reason = $"Виш блокирован другим объектом! {blocker.goBlocker?.Name}: {blocker.reason}";
            return false;
        }

        foreach (CanBeStartedRule rule in _canBeStartedRules)
            if (!rule.CanBeStarted(person, out reason))
                return false;

        return CanBeStartedLogic(out reason);
    }

    public virtual bool CanBeStartedLogic(out string reason)
    {
        reason = "OK";
        return true;
    }

    /// <summary>Whoever it isn't for may begin it all the same, and shrugs.</summary>
    internal virtual bool Suits(LocationPerson person) => true;

    public void TimerPause() => _timer.SetPause(true);

    public void TimerUnPause() => _timer.SetPause(false);

    /// <summary>0 ends the activity in a moment.</summary>
    public void OverrideTimerLeft(float leftDuration) => _timer.OverrideTimerLeft(leftDuration);

    public IEnumerator IeWaitForTimer()
    {
        yield return Wait.Until(() => IsTimerFinished);
    }

    /// <summary>Until less than some seconds are left.</summary>
    public IEnumerator IeWaitUntilLeft(float seconds)
    {
        yield return Wait.Until(() => GetLeftTime < seconds);
    }

    public void SetTutorialMode(bool isTutorial) => IsTutorialMode = isTutorial;

    protected virtual void OnValidate() => Validate();

    /// <summary>The activity begins.</summary>
    protected abstract void StartWishLogic();

    /// <summary>It was done: what still has to be put away?</summary>
    protected abstract void EndWishLogic();

    /// <summary>Each frame while it is in use.</summary>
    protected abstract void UpdateLogic();

    /// <summary>It was broken off: put everything back, and the person on its feet.</summary>
    protected abstract void AbortWishLogic(LocationPerson? aborter);

    protected void Validate()
    {
        if (WishExecutionType == WishExecutionType.Auto && Math.Abs(_defaultDuration - TimerTimeForAutoWishMode) > 0.001f)
            _defaultDuration = TimerTimeForAutoWishMode;

        CanBeStartedRule[] rules = [.. Owner.GetAllBelow<CanBeStartedRule>(alsoInactive: true)];
        if (rules.Except(_canBeStartedRules).Any())
            _canBeStartedRules = [.. rules];

        _productHolder ??= Owner.Get<ProductHolder>();
        _roomTypeHolder ??= Owner.Get<RoomTypeHolder>();
        missionPreloadBase ??= Owner.Get<MissionPreloadBase>();
    }
}
