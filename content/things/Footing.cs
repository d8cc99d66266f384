using Leaflock.Game;

namespace Leaflock.Content;

/// <summary>
/// The cells that a thing covers and the wall at which it is at home. <see cref="Wide"/> runs along the wall,
/// <see cref="Deep"/> into the room.
/// </summary>
/// <param name="IsAtLeft">Its back stands at a left-hand wall.</param>
/// <param name="Wall">For what hangs: on which walls.</param>
public readonly record struct Footing(int Wide, int Deep, bool IsAtLeft, RoomGridType Wall = RoomGridType.None)
{
    public bool IsOnWall => Wall != RoomGridType.None;

    public static Footing Right(int wide, int deep) => new(wide, deep, IsAtLeft: false);

    public static Footing Left(int wide, int deep) => new(wide, deep, IsAtLeft: true);

    public static Footing On(RoomGridType wall, int wide) =>
        new(wide, 0, wall is RoomGridType.WallBathroomLeft or RoomGridType.WallRoomOuter, wall);
}
