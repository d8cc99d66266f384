namespace Leaflock.Game.Missions;

/// <summary>
/// Only one mission of a kind runs in a scene. It asks who is there, so it always refuses on a template: no mission that
/// is made after its template has agreed may carry it.
/// </summary>
public abstract class OneAtATimeRule : CanBeStartedRule
{
    private MissionBase? _missionBase;

    protected override void OnInitialized() => _missionBase = Owner.Get<MissionBase>();

    public override bool CanBeStarted(out string reason)
    {
        string? hindrance = FindHindrance();
        reason = hindrance ?? "ОК";
        return hindrance is null;
    }

    protected abstract bool IsWatched(MissionBase mission);

    private string? FindHindrance()
    {
        if (MissionsController.Instance.Alive() is not { } registry)
            return "NO MissionsController.Instance";
        if (!Owner.IsActive)
            return "activeInHierarchy=false миссия деактивирована";
        if (_missionBase.Alive() is not { } own)
            return "_missionBase=null Миссия выключена";
        if (own.Busy)
            return "Запущен Сейчас!";

        foreach (MissionBase mission in registry.Missions)
            if (mission.Busy && IsWatched(mission))
                return "Уже есть запущенный другой";
        return null;
    }
}
