namespace Leaflock.Game;

/// <summary>Something that lies in the room for a mission, and is told which.</summary>
public interface IInitPreloadObj
{
    /// <summary>When it is put there.</summary>
    void InitSO(MissionSO missionConfig);

    /// <summary>When the mission exists.</summary>
    void InitMissionBase(MissionBase missionBase);
}
