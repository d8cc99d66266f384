/*
 * Gathers the Dirt beneath its owner for MissionClearRoomCover and can soil the room as well.
 * InitSO schedules SetDirtSprites, which sets the listed spot types, while InitMissionBase passes
 * the sorter choice on to the drag zone if there is one.
 */
namespace Leaflock.Game;

/// <summary>Holds the covers of one job, and can make its room dirty too.</summary>
public sealed class PreloadMissionClearRoomCover : MissionPreloadBase
{
    private const float RoomDelay = 0.05f;

    internal List<Dirt> _covers = [];
    internal bool _useCleaningSprite;
    internal CleaningSpriteTypeInRoom[]? _cleaningSpriteTypeInRooms;

    /// <summary>Whether the job's circle is sorted among the furniture.</summary>
    internal bool _useDragZoneSorter = true;

    public List<Dirt> Covers => _covers;

    protected override void OnValidate()
    {
        base.OnValidate();
        _covers = Owner.CollectMess();
    }

    public override void InitSO(MissionSO missionConfig)
    {
        base.InitSO(missionConfig);
        // The room is looked up only when the delay is over, so _roomType has to be right by then.
        this.Wait(RoomDelay, SetDirtSprites);
    }

    public override void InitMissionBase(MissionBase missionBase)
    {
        base.InitMissionBase(missionBase);
        _dragZoneHolder?.WishDragZone?.SwitchIsoSorter(_useDragZoneSorter);
    }

    public void SetDirtSprites()
    {
        if (!_useCleaningSprite || RoomSetsController.Instance.Alive()?.GetRoomObject(_roomType)?.CleaningSpriteHolder is not { } spots)
            return;

        // Without a list nothing is soiled, even with _useCleaningSprite set.
        foreach (CleaningSpriteTypeInRoom type in _cleaningSpriteTypeInRooms ?? [])
            spots.SetDirt(type);
    }
}
