namespace Leaflock.Game;

/// <summary>In which room a wish lies, and on what kind of surface: its mission's, its own, or that of its furniture.</summary>
public sealed class RoomTypeHolder : Component
{
    internal MissionPreloadBase? _missionPreloadBase;
    internal RoomType _roomType;
    internal RoomGridType _roomGridType;
    private IProductGOHolder? _iproductGOHolder;

    public RoomType RoomType => GetRoomType();
    public RoomGridType RoomGridType => GetRoomGridType();

    protected override void OnConfigure() => _missionPreloadBase ??= Owner.Get<MissionPreloadBase>();

    protected override void OnInitialized() => _iproductGOHolder = Owner.Get<IProductGOHolder>();

    protected override void OnFirstFrame()
    {
        _roomGridType = GetRoomGridType();
        _roomType = GetRoomType();
    }

    /// <summary>Furniture keeps the room it was made for, wherever it is put.</summary>
    public RoomType GetRoomType()
    {
        if (_missionPreloadBase.Alive() is { } preload)
            _roomType = preload.RoomType;
        else if (_roomType == RoomType.None && _iproductGOHolder?.ProductGO.Alive()?.ProductSO is { RoomTypes.Count: > 0 } product)
            _roomType = product.RoomTypes[0];
        return _roomType;
    }

    public RoomGridType GetRoomGridType() => _iproductGOHolder?.ProductGO.Alive()?.ProductParamSE.roomGridType ?? _roomGridType;
}
