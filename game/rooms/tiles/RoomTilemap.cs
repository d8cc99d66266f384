namespace Leaflock.Game;

/// <summary>The floor and the walls of a room. What was laid last is there again in the next game.</summary>
public sealed class RoomTilemap : Component
{
    private const float AnimationTime = 1;
    private const string SFX_PAINTED = "SFX_wall_painted";

    /// <summary>Every changer of the scene that belongs to the room.</summary>
    internal List<TilemapChanger> _tilemapChanger = [];
    internal RoomSetController? _roomSetController;

    /// <summary>The room's key in saved games.</summary>
    internal string _roomName = "";

    protected override void OnConfigure()
    {
        _roomSetController ??= Owner.Get<RoomSetController>();
        if (_roomName.Length == 0 && _roomSetController?.RoomSetSO is { } set)
            _roomName = set.RoomType.ToString();
    }

    protected override void OnFirstFrame() => Set();

    public void EditorTest() => Set();

    /// <summary>As the player left it; the first time as its first set wants it.</summary>
    public void Set()
    {
        List<RoomTilemapSO> tilemaps = TryLoadTileMaps();
        if (tilemaps.Count == 0)
        {
            if (_roomSetController?.RoomSetSO is not { } set)
                return;
            tilemaps = [.. set.Tilemaps];
        }

        if (tilemaps.Count > 0)
            Set(tilemaps);
        else
            Log.Write("load tile map failed", this);
    }

    public void Set(List<RoomTilemapSO> tilemaps) => Lay(tilemaps, static (changer, tiles) => changer.SetTilemap(tiles));

    /// <param name="onComplete">For each part on which the new tiles run along; those with a pattern change at once.</param>
    public void SetAnimated(List<RoomTilemapSO> tilemaps, Action? onComplete)
    {
        AudioController.PlaySound(SFX_PAINTED);
        Lay(tilemaps, (changer, tiles) => changer.SetTilemapAnimated(tiles, AnimationTime, onComplete));
    }

    public void SaveTileMap()
    {
        List<RoomTilemapSO> current = GetCurrentRoomTilemapSO();
        if (current.Count == 0)
        {
            Log.Write("GetCurrentRoomTilemapSO : Count = 0", this);
            return;
        }

        RoomSE record = CollectionRoom.TryGetOrCreateParam(_roomName);
        record.tileSOPaths = [.. current.Select(static tiles => tiles.Path).Distinct()];
        CollectionRoom.AddOrUpdate(record);
    }

    public List<RoomTilemapSO> GetCurrentRoomTilemapSO() =>
        [.. _tilemapChanger.SelectMany(static changer => changer.RoomTilemapSO ?? []).Where(static tiles => tiles is not null)];

    public List<RoomTilemapSO> TryLoadTileMaps()
    {
        List<RoomTilemapSO> found = [];
        foreach (string path in CollectionRoom.TryGetOrCreateParam(_roomName).tileSOPaths ?? [])
        {
            if (Resources.Asset<RoomTilemapSO>(path) is { } tiles)
                found.Add(tiles);
            else
                Log.Write(path + " Load fail", this);
        }

        return found;
    }

    private void Lay(List<RoomTilemapSO> tilemaps, Action<TilemapChanger, RoomTilemapSO> layPlain)
    {
        foreach (RoomTilemapSO tiles in tilemaps)
        {
            if (_tilemapChanger.Find(changer => changer.RoomTileType == tiles.RoomTileType) is not { } changer)
                Log.Error($"<color=black>NOT FOUND! </color>{tiles.RoomTileType}", Owner);
            else if (!changer.HaveVariations)
                layPlain(changer, tiles);
        }

        foreach (TilemapChanger changer in _tilemapChanger)
            if (changer.HaveVariations)
                changer.SetTilemap(tilemaps);
        SaveTileMap();
    }
}
