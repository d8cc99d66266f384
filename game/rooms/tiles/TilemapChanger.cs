using System.Collections;

namespace Leaflock.Game;

/// <summary>Lays other tiles on one floor or wall: at once, in a sweep, or only where one piece of a pattern lies.</summary>
public sealed class TilemapChanger : Component
{
    private const float ShortestWait = 0.05f;
    private const float LastWait = 0.1f;

    internal RoomType _roomType;
    internal RoomGridType _roomGridType;
    internal RoomTileType _roomTileType;
    internal TileMap tilemap = null!;
    internal Picture? _testTile;
    internal TileVariant[] _tileVariants = [];

    /// <summary>Its cells in the order in which a sweep reaches them.</summary>
    internal List<(int X, int Y)> _tilePositionIds = [];
    private RoomTilemapSO[]? _currentTileMapSO;

    public RoomType RoomType => _roomType;
    public RoomGridType RoomGridType => _roomGridType;
    public RoomTileType RoomTileType => _roomTileType;

    /// <summary>What was laid last.</summary>
    public RoomTilemapSO[]? RoomTilemapSO => _currentTileMapSO;
    public bool HaveVariations => _tileVariants.Length > 0;

    protected override void OnConfigure()
    {
        tilemap ??= Owner.Get<TileMap>()!;
        Owner.Name = $"T_[{_roomType}]_[{_roomGridType}]_[{_roomTileType}]";
    }

    public void SetTilemap(TileMap tilemap, Picture? tile)
    {
        Remember(tilemap, tile);
        foreach ((int x, int y) in _tilePositionIds)
            tilemap[x, y] = tile;
    }

    public void SetTilemap(RoomTilemapSO tiles)
    {
        _currentTileMapSO = [tiles];
        SetTilemap(tilemap, tiles.Tilemap);
    }

    public void SetTilemap(List<RoomTilemapSO> tiles)
    {
        foreach (RoomTilemapSO piece in tiles)
            SetTilemapVariation(tilemap, piece);
        _currentTileMapSO = [.. tiles];
    }

    public void SetTilemapVariation(TileMap tilemap, RoomTilemapSO tiles)
    {
        if (Find(tiles.RoomTileVariationType) is not { } variant)
            return;

        this.tilemap = tilemap;
        foreach ((int x, int y) in _tilePositionIds)
            if (tilemap[x, y] == variant.tile)
                tilemap[x, y] = tiles.Tilemap;
        variant.tile = tiles.Tilemap;
    }

    public void SetTilemapAnimated(RoomTilemapSO tiles, float time, Action? onComplete = null)
    {
        _currentTileMapSO = [tiles];
        SetTilemapAnimated(tilemap, tiles.Tilemap, time, onComplete);
    }

    public void SetTilemapAnimated(TileMap tilemap, Picture? tile, float time, Action? onComplete = null) =>
        Run(IeAnimatedSetTilemap(tilemap, tile, time, onComplete));

    public Picture? GetTileFromType(RoomTileVariationType type) => Find(type)?.tile;

    public void TestSet() => SetTilemap(tilemap, _testTile);

    private TileVariant? Find(RoomTileVariationType type) => Array.Find(_tileVariants, variant => variant.type == type);

    private void Remember(TileMap tilemap, Picture? tile) => (this.tilemap, _testTile) = (tilemap, tile);

    private IEnumerator IeAnimatedSetTilemap(TileMap tilemap, Picture? tile, float time, Action? onComplete)
    {
        Remember(tilemap, tile);
        float perCell = time / Math.Max(1, _tilePositionIds.Count);
        float waited = 0;
        Wait pause = Wait.Seconds(perCell);
        foreach ((int x, int y) in _tilePositionIds)
        {
            tilemap[x, y] = tile;
            waited += perCell;
            if (waited < ShortestWait)
                continue;

            // Many cells at once, then one short wait: so a large floor doesn't take longer than a small one.
            waited = 0;
            yield return pause;
        }

        yield return Wait.Seconds(LastWait);
        onComplete?.Invoke();
    }

    /// <summary>The tile that now lies where one piece of the pattern belongs.</summary>
    public sealed class TileVariant(Picture? tile = null, RoomTileVariationType type = RoomTileVariationType.None)
    {
        public Picture? tile = tile;
        public RoomTileVariationType type = type;
    }
}
