namespace Leaflock.Game;

/// <summary>Dust sheets lie over the furniture of a room.</summary>
public sealed class MissionClearRoomCover : MissionClearRoomItems
{
    internal List<Dirt> _covers = [];

    private protected override List<Dirt> Items => _covers;

    public override void InitPreloads(List<SceneObject>? preloads)
    {
        base.InitPreloads(preloads);
        _covers = preloads.FindLast<PreloadMissionClearRoomCover>()?.Covers ?? _covers;
    }
}
