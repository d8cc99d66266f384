namespace Leaflock.Game;

/// <summary>Joins a wish to the mission that brought it into the scene.</summary>
public class MissionPreloadBase : Component, IInitPreloadObj
{
    internal int _idMission;
    internal MissionBase? _missionBase;
    internal MissionSO? _missionSO;
    internal RoomType _roomType;
    internal WishBase? wishBase;
    internal WishDragZoneHolder? _dragZoneHolder;

    public int IdMission => _idMission;
    public MissionSO? MissionSO => _missionSO;
    public RoomType RoomType => _roomType;

    protected override void OnConfigure() => OnValidate();

    protected virtual void OnValidate()
    {
        _dragZoneHolder ??= Owner.Get<WishDragZoneHolder>();
        wishBase ??= Owner.Get<WishBase>();
    }

    public virtual void InitMissionBase(MissionBase missionBase)
    {
        _missionBase = missionBase;
        _dragZoneHolder?.WishDragZone?.SwitchIsoSorter(true);
    }

    public virtual void InitSO(MissionSO missionConfig)
    {
        _missionSO = missionConfig;
        _roomType = missionConfig.RoomType;
        _idMission = missionConfig.IndexIdSO;
    }
}
