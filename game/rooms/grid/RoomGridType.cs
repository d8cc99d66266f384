namespace Leaflock.Game;

/// <summary>A kind of surface on which furniture can stand or hang.</summary>
public enum RoomGridType
{
    None = 0,
    Bedroom = 1,
    Hall = 2,
    Hallway = 3,
    Bathroom = 4,
    Kitchen = 5,
    WallRoomOuter = 6,
    WallRoomInner = 7,
    WallKitchen = 8,
    WallBathroom = 9,
    Outdoors = 10,
    OutdoorsPlants = 11,
    OutdoorsPlayground = 12,
    OutdoorsFurniture = 13,
    OutdoorsLights = 14,
    Roof = 15,
    WallBathroomRight = 16,
    WallBathroomLeft = 17,
    WallQX = 18,
    IncorrectForALL = 19,
    HallwayNearWall = 20,
}

public static class RoomGridTypeExtensions
{
    public static bool IsWall(this RoomGridType type) =>
        type is (>= RoomGridType.WallRoomOuter and <= RoomGridType.WallBathroom) or (>= RoomGridType.WallBathroomRight and <= RoomGridType.WallQX);
}
