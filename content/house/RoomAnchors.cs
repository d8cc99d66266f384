using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>A mark in the middle of each room of the house.</summary>
internal static class RoomAnchors
{
    /// <summary>Puts the marks below an object, and lists them.</summary>
    public static List<PositionsRoomType> Put(SceneObject parent)
    {
        List<PositionsRoomType> anchors = [];
        foreach (PlanPiece floor in HousePlan.Floors)
        {
            RoomType room = HouseRooms.At(floor.X, floor.Y);
            SceneObject middle = new($"Middle of {room}", floor.Pivot.X, floor.Pivot.Y);
            parent.Children.Add(middle);
            anchors.Add(new PositionsRoomType { roomType = room, transform = middle });
        }

        return anchors;
    }
}
