namespace Leaflock.Game;

/// <summary>A tile that can be laid on one part of a room.</summary>
public sealed class RoomTilemapSO
{
    internal Picture? _tilemap;

    /// <summary>Walls aren't the same all along: these have a drawing for each cell, counted along the wall.</summary>
    internal Picture?[] _pieces = [];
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

    /// <summary>What lies in one cell.</summary>
    public Picture? TileAt((int X, int Y) cell) => _pieces.Length == 0 ? _tilemap : _pieces[(cell.X + cell.Y) % _pieces.Length];

    /// <summary>For whoever looks through them.</summary>
    public override string ToString() => $"RoomTileSO_[{_roomTileType}]";
}
