namespace Leaflock.Game;

internal static class PaintingExtensions
{
    private const float OldLookDelay = 0.01f;

    public static RoomTilemap? FindTiles(this RoomType room) => RoomSetsController.Instance.Alive()?.GetRoomObject(room)?.RoomTilemap;

    /// <summary>What the mission's things in the room say it looked like before.</summary>
    /// <param name="room">None takes each thing's own, as it is now.</param>
    public static void LayOldLook(this MissionBase mission, List<SceneObject>? preloads, RoomType? room = null)
    {
        foreach (SceneObject thing in preloads ?? [])
        {
            if (thing.Get<MissionPaintWalls_Preload>() is not { } old)
                continue;

            RoomType target = room ?? old.RoomType;
            mission.Wait(OldLookDelay, () => target.FindTiles()?.Set(old.PaintWalsTilemapsSO()));
        }
    }

    public static void PlayAll(this Particles?[] effects)
    {
        foreach (Particles? effect in effects)
            effect.Alive()?.Play();
    }
}
