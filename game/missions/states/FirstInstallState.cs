using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A step in which the player chooses a room's first furniture, one piece after the other.</summary>
public abstract class FirstInstallState : LevelStateBase
{
    /// <summary>Near enough for a finger to put things where they belong.</summary>
    private const float ViewSize = 7;

    /// <summary>Those still to be done.</summary>
    private readonly List<MissionInstallProductFirstTime> _open = [];
    private Vector2? _view;

    private protected abstract List<MissionInstallProductFirstTime> Watched { get; }

    public override void EndStateLogic()
    {
        foreach (MissionInstallProductFirstTime mission in Watched)
        {
            mission.OnMissionEnd -= HandleEnd;
            MissionsController.Instance.Alive()?.RemoveMission(mission);
        }
    }

    protected virtual bool IsDone() => !Watched.Exists(IsOpen);

    /// <summary>Nobody else starts them: missions are offered by themselves only in free play.</summary>
    protected void Begin()
    {
        _open.Clear();
        foreach (MissionInstallProductFirstTime mission in Watched)
        {
            mission.OnMissionEnd += HandleEnd;
            if (!IsOpen(mission))
                continue;

            _open.Add(mission);
            MissionsController.Instance.Alive()?.AddMission(mission);
        }

        if (_open.Count > 0)
            Base.CameraController.Instance.Alive()?.Size(ViewSize, 1);
        _view = Camera.Main?.Owner.Place;
        StartNext();
    }

    /// <summary>One that lies in the inventory has to be put up too.</summary>
    private protected virtual bool IsOpen(MissionInstallProductFirstTime mission) => mission.Owned is not { placedCount: > 0 };

    private protected static bool Any(List<MissionInstallProductFirstTime> missions, out string reason)
    {
        reason = "";
        foreach (MissionInstallProductFirstTime mission in missions)
        {
            if (!mission.CanBeStarted(out reason))
                continue;
            reason = "Можно. " + reason;
            return true;
        }

        reason = reason.Length == 0 ? "все миссии выполнены, запуск не нужен" : "Не нужно. " + reason;
        return false;
    }

    private protected static List<MissionInstallProductFirstTime> Make(IEnumerable<MissionSO> configs) =>
        [.. configs.Where(IsFirstInstall).Select(static config => (MissionInstallProductFirstTime)config.Instantiate(null))];

    private protected static bool IsFirstInstall(MissionSO config) => config.MissionBase is MissionInstallProductFirstTime;

    private void StartNext()
    {
        if (_open.Find(static mission => mission.CanBeStarted(out _)) is { } next)
            next.StartMission();
        else
            SetCompleteState();
    }

    private void HandleEnd(MissionBase mission)
    {
        mission.OnMissionEnd -= HandleEnd;
        _open.RemoveAll(open => open == mission);
        if (!IsActiveNow)
            return;

        if (IsDone())
            Finish();
        else
            Run(IeStartNext());
    }

    /// <summary>From where it began, all that was chosen can be seen together.</summary>
    private void Finish()
    {
        if (_view is { } view)
            Base.CameraController.Instance.Alive()?.MoveTo(view, 1);
        SetCompleteState();
    }

    /// <summary>Not before the one that ends has put its things away.</summary>
    private IEnumerator IeStartNext()
    {
        yield return null;
        StartNext();
    }
}
