namespace Leaflock.Game;

/// <summary>Part of a mission's row that wants to know which mission it is.</summary>
public interface IDebugMissionInit
{
    void Init(MissionBase missionBase, DebugItemMission debugItemMission);
}
