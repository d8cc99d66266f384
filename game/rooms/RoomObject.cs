namespace Leaflock.Game;

/// <summary>A room of the house. Locks aren't built yet: every room is open.</summary>
public sealed class RoomObject : Component
{
    internal RoomSetController? _roomSetController;

    /// <summary>None where nobody ever paints.</summary>
    internal RoomTilemap? _roomTilemap;
    internal CleaningSpriteHolder? _cleaningSpriteHolder;

    public bool Locked => false;
    public RoomSetController? RoomSetController => _roomSetController;
    public RoomTilemap? RoomTilemap => _roomTilemap;
    public CleaningSpriteHolder? CleaningSpriteHolder => _cleaningSpriteHolder;

    protected override void OnConfigure()
    {
        _roomSetController ??= Owner.Get<RoomSetController>();
        _roomTilemap ??= Owner.Get<RoomTilemap>();
        _cleaningSpriteHolder ??= Owner.GetBelow<CleaningSpriteHolder>(alsoInactive: true);
    }
}
