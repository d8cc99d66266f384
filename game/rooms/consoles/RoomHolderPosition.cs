namespace Leaflock.Game.AB_Console;

/// <summary>Where a console may come to stand in one room, the best place first.</summary>
public sealed class RoomHolderPosition : Component
{
    internal RoomType roomType;
    internal List<SceneObject> roomPositions = [];
    internal GridArea gridAreaRoom = null!;

    public RoomType RoomType => roomType;
    public IReadOnlyList<SceneObject> RoomPositions => roomPositions;
    public GridArea GridArea => gridAreaRoom;
}
