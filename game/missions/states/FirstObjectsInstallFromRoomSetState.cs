/*
 * Fills its list from the last unlocked room set when it starts with none, then leaves the
 * missions to the base class, which runs those for pieces not yet owned.
 */
namespace Leaflock.Game;

/// <summary>The first furniture of the room towards which the player works.</summary>
public sealed class FirstObjectsInstallFromRoomSetState : FirstInstallState
{
    internal RoomSetSO? _roomSetSO;
    internal List<MissionInstallProductFirstTime> _missionBases = [];

    private protected override List<MissionInstallProductFirstTime> Watched => _missionBases;

    public override bool CanBeStared(out string reason)
    {
        if (_missionBases.Count > 0)
            return Any(_missionBases, out reason);

        // No missions exist before the first start, so there is nothing to ask yet.
        reason = "Нужен запуск. Заполнить миссиями";
        return true;
    }

    protected override void StateStartedLogic()
    {
        if (_missionBases.Count == 0)
        {
            _roomSetSO = RoomSetsController.Instance.Alive()?.GetLastUnlockedRoomSetSo();
            // Without a controller or room set the list stays empty, and Begin completes the step
            // at once.
            _missionBases = Make(_roomSetSO?.MissionSOs ?? []);
        }

        Begin();
    }

    /// <summary>Owning one is enough, wherever it is.</summary>
    private protected override bool IsOpen(MissionInstallProductFirstTime mission) => mission.Owned is null;
}
