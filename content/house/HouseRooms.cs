using Leaflock.Game;

namespace Leaflock.Content;

/// <summary>Which room a place belongs to.</summary>
internal static class HouseRooms
{
    private static readonly Dictionary<string, RoomType> _rooms = new()
    {
        ["floor-kitchen"] = RoomType.Kitchen, ["floor-boys"] = RoomType.QXRoom, ["floor-hallway"] = RoomType.Hallway, ["floor-hobby"] = RoomType.DraffRoom,
        ["floor-bathroom"] = RoomType.Bathroom, ["floor-parents"] = RoomType.BedroomParents, ["floor-little"] = RoomType.YelvaBedroom, ["floor-hall"] = RoomType.Hall,
    };

    /// <summary>The word by which drawings know a room.</summary>
    public static string WordOf(RoomType room) => _rooms.First(pair => pair.Value == room).Key["floor-".Length..];

    public static RoomType At(float x, float y)
    {
        foreach (PlanPiece floor in HousePlan.Floors)
            if (HousePlan.Covers(floor, x, y))
                return _rooms[floor.Art];
        return RoomType.None;
    }
}
