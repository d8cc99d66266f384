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

    /// <summary>Twinkles on each cell that a sweep has reached.</summary>
    internal Particles? _fresh;
    private RoomTilemapSO[]? _currentTileMapSO;
    private Routine? _sweep;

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
        Lay(_ => tile);
    }

    public void SetTilemap(RoomTilemapSO tiles)
    {
        _currentTileMapSO = [tiles];
        Remember(tilemap, tiles.Tilemap);
        Lay(tiles.TileAt);
    }

    public void SetTilemap(List<RoomTilemapSO> tiles)
    {
        foreach (RoomTilemapSO piece in tiles)
            SetTilemapVariation(tilemap, piece);

        // New walls don't take the pattern of the floor away: what the list doesn't replace still lies there.
        IEnumerable<RoomTilemapSO> stays = (_currentTileMapSO ?? []).Where(old => !tiles.Exists(piece => piece.RoomTileVariationType == old.RoomTileVariationType));
        _currentTileMapSO = [.. stays, .. tiles];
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
        Remember(tilemap, tiles.Tilemap);
        Sweep(tiles.TileAt, time, onComplete);
    }

    public void SetTilemapAnimated(TileMap tilemap, Picture? tile, float time, Action? onComplete = null)
    {
        Remember(tilemap, tile);
        Sweep(_ => tile, time, onComplete);
    }

    public Picture? GetTileFromType(RoomTileVariationType type) => Find(type)?.tile;

    public void TestSet() => SetTilemap(tilemap, _testTile);

    private TileVariant? Find(RoomTileVariationType type) => Array.Find(_tileVariants, variant => variant.type == type);

    private void Remember(TileMap tilemap, Picture? tile) => (this.tilemap, _testTile) = (tilemap, tile);

    private void Lay(Func<(int X, int Y), Picture?> tileAt)
    {
        Stop(_sweep);
        foreach ((int X, int Y) cell in _tilePositionIds)
            tilemap[cell.X, cell.Y] = tileAt(cell);
    }

    private void Sweep(Func<(int X, int Y), Picture?> tileAt, float time, Action? onComplete)
    {
        Stop(_sweep);
        _sweep = Run(IeAnimatedSetTilemap(tilemap, tileAt, time, onComplete));
    }

    private void Twinkle((int X, int Y) cell)
    {
        if (_fresh is null)
            return;

        _fresh.Owner.Place = tilemap.CellToWorld(cell.X, cell.Y);
        _fresh.Play();
    }

    private IEnumerator IeAnimatedSetTilemap(TileMap tilemap, Func<(int X, int Y), Picture?> tileAt, float time, Action? onComplete)
    {
        float perCell = time / Math.Max(1, _tilePositionIds.Count);
        float waited = 0;
        Wait pause = Wait.Seconds(perCell);
        foreach ((int X, int Y) cell in _tilePositionIds)
        {
            tilemap[cell.X, cell.Y] = tileAt(cell);
            Twinkle(cell);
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
