namespace Leaflock.Game;

/// <summary>A part of a room that is covered with tiles.</summary>
public enum RoomTileType
{
    Floor,
    WallOuterBigLeft,
    WallInnerSmallLeft,
    WallOuterBigRight,
    WallInnerSmallRight,
}

/// <summary>A piece of a floor that is laid in a pattern.</summary>
public enum RoomTileVariationType
{
    None,
    floorA,
    floorB,
    floorC,
    floorEdgeA,
    floorEdgeB,
    floorEdgeC,
}
