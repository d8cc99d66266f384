namespace Leaflock.Game;

/// <summary>Beside a job: as long as it waits the room has dirty spots, which gleam when it is done.</summary>
public sealed class DirtyRoom : Component, IInitPreloadObj
{
    private const float RoomDelay = 0.05f;

    internal CleaningSpriteTypeInRoom[] _types = [];
    private RoomType _room;

    private CleaningSpriteHolder? Spots => RoomSetsController.Instance.Alive()?.GetRoomObject(_room)?.CleaningSpriteHolder;

    public void InitSO(MissionSO missionConfig)
    {
        _room = missionConfig.RoomType;
        this.Wait(RoomDelay, () =>
        {
            foreach (CleaningSpriteTypeInRoom type in _types)
                Spots?.SetDirt(type);
        });
    }

    public void InitMissionBase(MissionBase missionBase) => missionBase.OnMissionEnd += Clean;

    private void Clean(MissionBase mission)
    {
        mission.OnMissionEnd -= Clean;
        foreach (CleaningSpriteTypeInRoom type in _types)
            Spots?.SetCleanAnimated(type, null);
    }
}
