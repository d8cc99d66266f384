/*
 * Lays the old tiles in a room, and dirty spots if wanted, shortly after InitSO. The look comes
 * from _paintSettings, which PaintWalsTilemapsSO also hands to LayOldLook when a painting mission
 * prepares its room.
 */
namespace Leaflock.Game;

/// <summary>Gives a room its old look, as long as it waits for new paint.</summary>
public sealed class MissionPaintWalls_Preload : MissionPreloadBase
{
    private const float RoomDelay = 0.05f;

    internal TilePaintSettingsSO _paintSettings = null!;
    internal bool _showDirtySprites;
    internal CleaningSpriteTypeInRoom[]? _cleaningSpriteTypeInRooms;

    /// <summary>Only whoever paints takes the pot away, not a tap.</summary>
    protected override void OnValidate()
    {
        base.OnValidate();
        // Called only for its side effect, switching off the colliders; the list isn't needed.
        Owner.CollectMess();
    }

    protected override void OnFirstFrame() => _roomType = _paintSettings.roomType;

    public List<RoomTilemapSO> PaintWalsTilemapsSO() => _paintSettings.tilemaps;

    public override void InitSO(MissionSO missionConfig)
    {
        base.InitSO(missionConfig);
        this.Wait(RoomDelay, SetDirtStrites);
    }

    public void SetDirtStrites()
    {
        // Asks the settings, since _roomType is filled from them only on the first frame.
        if (RoomSetsController.Instance.Alive()?.GetRoomObject(_paintSettings.roomType) is not { } room)
            return;

        room.RoomTilemap?.Set(_paintSettings.tilemaps);
        if (!_showDirtySprites || room.CleaningSpriteHolder is not { } spots)
            return;

        // A missing list and an empty one both mean the call without a type.
        if (_cleaningSpriteTypeInRooms is not { Length: > 0 } types)
        {
            spots.SetDirt();
            return;
        }

        foreach (CleaningSpriteTypeInRoom type in types)
            spots.SetDirt(type);
    }
}
