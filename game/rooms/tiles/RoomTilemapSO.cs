namespace Leaflock.Game;

/// <summary>A tile that can be laid on one part of a room.</summary>
public sealed class RoomTilemapSO
{
    internal Picture? _tilemap;
    internal RoomTileType _roomTileType;
    internal RoomGridType _roomGridType;

    /// <summary>Its own path: saved rooms name it.</summary>
    internal string _pathToLoad = "";
    internal RoomTileVariationType _roomTileVariationType;

    public Picture? Tilemap => _tilemap;
    public RoomTileType RoomTileType => _roomTileType;
    public RoomGridType RoomGridType => _roomGridType;
    public string Path => _pathToLoad;
    public RoomTileVariationType RoomTileVariationType => _roomTileVariationType;
}
