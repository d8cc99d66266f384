/*
 * Runs those first-install missions of one assigned room set that were never passed. The check and
 * the end both ask the configs, while the missions are made afresh at each start and handed to the
 * base class. A start needs the room set, which CanBeStared checks.
 */
namespace Leaflock.Game;

/// <summary>The first furniture of a certain room, as far as it wasn't chosen in an earlier game.</summary>
public sealed class FirstObjectsInstallFromRoomSetForceState : FirstInstallState
{
    internal RoomSetSO? _roomSetSO;
    internal List<MissionInstallProductFirstTime> _missionBases = [];

    private protected override List<MissionInstallProductFirstTime> Watched => _missionBases;

    protected override void OnConfigure()
    {
        if (_roomSetSO?.RoomType.ToString() is { } room && !Owner.Name.Contains(room))
            Owner.Name = $"[{room}]_FirstObjectsInstallFromPan";
    }

    public override bool CanBeStared(out string reason)
    {
        reason = "Задай _roomSetSO";
        if (_roomSetSO?.MissionSOs is not { } configs)
            return false;

        for (int i = 0; i < configs.Count; i++)
        {
            if (!IsToDo(configs[i]))
                continue;
            // With five configs and the third the first still to do, this reads 2/4: both numbers
            // count from zero.
            reason = $"Еще не пройден {i}/{configs.Count - 1} {configs[i].MissionBase!.Owner.Name}";
            return true;
        }

        reason = "все миссии выполнены, запуск не нужен";
        return false;
    }

    protected override void StateStartedLogic()
    {
        _missionBases = Make(_roomSetSO!.MissionSOs.Where(IsToDo));
        Begin();
    }

    /// <summary>
    /// The base test asks IsOpen, which is always true here, so with any mission in the list it
    /// would never report the end.
    /// </summary>
    protected override bool IsDone() => !_roomSetSO!.MissionSOs.Any(IsToDo);

    /// <summary>Also when the player owns such a piece already: he hasn't chosen yet.</summary>
    private protected override bool IsOpen(MissionInstallProductFirstTime mission) => true;

    private static bool IsToDo(MissionSO config) => IsFirstInstall(config) && !config.IsPassedOnce();
}
