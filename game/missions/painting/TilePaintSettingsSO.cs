namespace Leaflock.Game;

/// <summary>A look for a room's walls or floor.</summary>
public sealed class TilePaintSettingsSO
{
    internal List<RoomTilemapSO> tilemaps = [];
    internal RoomType roomType;

    /// <summary>Nothing depends on it.</summary>
    internal float paintSpeed = 0.05f;
}
