using Leaflock.Game;

namespace Leaflock.Content;

/// <summary>The rooms of the house, and which of them a place belongs to.</summary>
internal static class HouseRooms
{
    /// <summary>As the player chooses among them, with the word by which drawings know each.</summary>
    public static readonly (RoomType Room, string Word)[] InOrder =
    [
        (RoomType.Hall, "hall"), (RoomType.Kitchen, "kitchen"), (RoomType.QXRoom, "boys"), (RoomType.Bathroom, "bathroom"),
        (RoomType.BedroomParents, "parents"), (RoomType.YelvaBedroom, "little"), (RoomType.Hallway, "hallway"), (RoomType.DraffRoom, "hobby"),
    ];

    private static readonly Dictionary<string, RoomType> _floors = InOrder.ToDictionary(static room => "floor-" + room.Word, static room => room.Room);

    public static string WordOf(RoomType room) => InOrder.First(one => one.Room == room).Word;

    public static RoomType At(float x, float y)
    {
        foreach (PlanPiece floor in HousePlan.Floors)
            if (HousePlan.Covers(floor, x, y))
                return _floors[floor.Art];
        return RoomType.None;
    }
}
