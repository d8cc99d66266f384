namespace Leaflock.Game;

/// <summary>What is done stays done, in every later game too.</summary>
public sealed class OnlyOnceCanBeStartedRule : Missions.CanBeStartedRule
{
    internal MissionBase _missionBase = null!;

    protected override void OnConfigure() => _missionBase ??= Owner.Get<MissionBase>()!;

    public override bool CanBeStarted(out string reason)
    {
        bool isPassed = _missionBase.MissionSO?.IsPassedOnce() == true;
        reason = isPassed ? "Уже прошли один раз" : "ОК";
        return !isPassed;
    }
}
