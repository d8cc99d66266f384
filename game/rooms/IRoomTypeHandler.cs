namespace Leaflock.Game;

public enum RoomType { None, Bathroom, Kitchen, Hall, Hallway, DraffRoom, BedroomParents, YelvaBedroom, QXRoom, Roof, Outdoors }

/// <summary>Knows in which room something is.</summary>
public interface IRoomTypeHandler
{
    RoomType RoomType { get; }
}
