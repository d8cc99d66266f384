namespace Leaflock.Game;

/// <summary>A step that lasts as long as one mission. Whoever has done the mission never meets the step again.</summary>
public abstract class LevelStateMission : LevelStateBase
{
    internal MissionSO? _missionSO;
    internal MissionBase? _missionBase;

    /// <summary>Below it in the room, for steps that wait for a tap.</summary>
    internal MissionStartButton? _missionStartButton;

    protected override void OnConfigure()
    {
        Owner.Name = $"Mission_[{_missionSO?.Name}]";
        _missionStartButton ??= Owner.GetBelow<MissionStartButton>(alsoInactive: true);
    }

    protected override void OnFirstFrame() => TryInit();

    public override bool CanBeStared(out string reason)
    {
        reason = _missionSO is null ? "Задай _missionSO" : "_missionSO.MissionBase";
        return _missionSO?.MissionBase is { } template && template.CanBeStarted(out reason);
    }

    /// <summary>Makes the mission unless it exists or can't start.</summary>
    protected void TryInit()
    {
        if (_missionBase is not null || !CanBeStared(out _))
            return;

        _missionBase = _missionSO!.Instantiate(Owner);
        HandleMissionMade(_missionBase);
    }

    /// <summary>Only from the start of the step on: a job done early must not lead past the steps before this one.</summary>
    protected void ListenToMission()
    {
        if (_missionBase is null)
            return;

        _missionBase.OnMissionEnd -= HandleMissionEnd;
        _missionBase.OnMissionEnd += HandleMissionEnd;
    }

    protected virtual void StopListening()
    {
        if (_missionBase is not null)
            _missionBase.OnMissionEnd -= HandleMissionEnd;
    }

    protected virtual void HandleMissionMade(MissionBase mission) => _missionStartButton?.Init(mission);

    protected abstract void HandleMissionEnd(MissionBase mission);
}
