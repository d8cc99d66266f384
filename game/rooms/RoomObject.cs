namespace Leaflock.Game;

/// <summary>A room of the house. Locks aren't built yet: every room is open.</summary>
public sealed class RoomObject : Component
{
    internal RoomSetController? _roomSetController;

    public bool Locked => false;
    public RoomSetController? RoomSetController => _roomSetController;

    protected override void OnConfigure() => _roomSetController ??= Owner.Get<RoomSetController>();
}
