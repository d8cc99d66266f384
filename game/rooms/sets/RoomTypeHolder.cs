namespace Leaflock.Game;

/// <summary>In which room a wish lies: its mission's, its own, or that of its furniture.</summary>
public sealed class RoomTypeHolder : Component
{
    internal MissionPreloadBase? _missionPreloadBase;
    internal RoomType _roomType;
    private IProductGOHolder? _iproductGOHolder;

    public RoomType RoomType => GetRoomType();

    protected override void OnConfigure() => _missionPreloadBase ??= Owner.Get<MissionPreloadBase>();

    protected override void OnInitialized() => _iproductGOHolder = Owner.Get<IProductGOHolder>();

    protected override void OnFirstFrame() => GetRoomType();

    public RoomType GetRoomType()
    {
        if (_missionPreloadBase.Alive() is { } preload)
            _roomType = preload.RoomType;
        else if (_roomType == RoomType.None && _iproductGOHolder?.ProductGO.Alive()?.ProductSO is { RoomTypes.Count: > 0 } product)
            _roomType = product.RoomTypes[0];
        return _roomType;
    }
}
