namespace Leaflock.Game;

/// <summary>
/// A job for the family. Its template is asked whether it may start before a mission of it ever lives, so what the answer
/// needs is filled in by the author or while the tree is configured.
/// </summary>
public abstract class MissionBase : BlockerMonoBase, IInitMissionPreload
{
    private const int WithFurnitureTargets = 2;

    /// <summary>Missions of the highest one are offered first; those below 0 never start by themselves.</summary>
    internal int _priority;
    internal List<Missions.CanBeStartedRule> _canBeStartedRules = [];
    internal MissionSO? _missionSO;
    private bool _hasToldVariant;

    public event Action<MissionBase>? OnMissionStart;
    public event Action<MissionBase>? OnMissionEnd;

    /// <summary>What was put into the room for this mission. None when it was made while it couldn't start.</summary>
    public List<SceneObject>? Preloads { get; set; } = [];

    public int Priority => _priority;
    public bool Busy { get; set; }
    public bool IsCompleteMission { get; private set; }
    public MissionSO? MissionSO => _missionSO;

    protected override void OnConfigure()
    {
        foreach (Component part in Owner.Components)
            if (part is Missions.CanBeStartedRule rule && !_canBeStartedRules.Contains(rule))
                _canBeStartedRules.Add(rule);
        OnValidate();
    }

    public bool CanBeStarted(out string reason)
    {
        if (Blocked)
        {
            reason = $"Blocked by other! {Blockers[0].goBlocker?.Name}: {Blockers[0].reason}";
            return false;
        }

        RemoveRuleClearAllDirt_ABTest();
        foreach (Missions.CanBeStartedRule rule in _canBeStartedRules)
            if (!rule.CanBeStarted(out reason))
                return false;

        return CanBeStartedLogic(out reason);
    }

    public void StartMission()
    {
        if (Busy)
            return;

        Busy = true;
        OnMissionStart?.Invoke(this);
        StartMissionLogic();
    }

    /// <summary>By the mission itself. Whoever listens finds the pass counted already.</summary>
    public void EndMission()
    {
        Busy = false;
        OnMissionEnd?.Invoke(this);
        EndMissionLogic();
        IsCompleteMission = true;
    }

    public void SetMissionSO(MissionSO missionSO) => _missionSO = missionSO;

    /// <summary>Where rooms show their dirt in a panel, jobs don't wait for one another. Never taken back.</summary>
    public void RemoveRuleClearAllDirt_ABTest()
    {
        bool hasTargets = GameRemoteConfig.GetValue(ConfigKey.AB_furniture_target) == WithFurnitureTargets;
        for (int i = _canBeStartedRules.Count - 1; i >= 0; i--)
        {
            if (_canBeStartedRules[i] is not ClearAllDirtCanBeStartedRule)
                continue;

            // Testers' panels ask in each frame, and once is enough.
            if (hasTargets || !_hasToldVariant)
                Log.Write(hasTargets ? "AB_furniture_target: no longer waits for clean rooms" : "AB_furniture_target is off: no marks on the floor", this);
            _hasToldVariant = true;
            if (hasTargets)
                _canBeStartedRules.RemoveAt(i);
        }
    }

    protected virtual void OnValidate() { }

    /// <summary>Whether its things may already lie about, out of use, while it can't start.</summary>
    public virtual bool CanLoadNotActivePreload(out string reason)
    {
        reason = "Default CanLoadPreload";
        return false;
    }

    /// <summary>Stops without having done it.</summary>
    public abstract void AbortMission();

    /// <summary>Does it at once.</summary>
    public abstract void ForceExecute();

    protected abstract bool CanBeStartedLogic(out string reason);

    /// <summary>For those that are done once for ever.</summary>
    protected bool IsNotPassed(out string reason)
    {
        bool isPassed = MissionSO?.IsPassedOnce() == true;
        reason = isPassed ? "Уже прошли один раз" : "OK";
        return !isPassed;
    }

    protected abstract void StartMissionLogic();

    protected abstract void EndMissionLogic();

    public virtual void InitPreloads(List<SceneObject>? preloads)
    {
        if (preloads is null)
            Log.Write("<color=orange>InitPreloads -> preloads=null</color>", this);
        Preloads = preloads;
    }
}
