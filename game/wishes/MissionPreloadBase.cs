namespace Leaflock.Game;

/// <summary>Joins a wish to the mission that brought it into the scene. Not built yet: it only knows the room.</summary>
public class MissionPreloadBase : Component
{
    internal RoomType _roomType;

    public RoomType RoomType => _roomType;
}
