namespace Leaflock.Game;

/// <summary>A room of the house: open from the start, or locked until the story opens it. The name of its object is its name in saved games.</summary>
public sealed class RoomObject : Component
{
    internal bool _unlockedDefault;
    internal bool _locked = true;
    internal RoomSetController? _roomSetController;

    /// <summary>None where nobody ever paints.</summary>
    internal RoomTilemap? _roomTilemap;
    internal RoomLock? _roomLock;
    internal CleaningSpriteHolder? _cleaningSpriteHolder;

    public event Action? OnUnlocked;

    public bool Locked => _locked;
    public RoomSetController? RoomSetController => _roomSetController;
    public RoomTilemap? RoomTilemap => _roomTilemap;
    public RoomLock? RoomLock => _roomLock;
    public CleaningSpriteHolder? CleaningSpriteHolder => _cleaningSpriteHolder;

    protected override void OnConfigure()
    {
        _roomSetController ??= Owner.Get<RoomSetController>();
        _roomTilemap ??= Owner.Get<RoomTilemap>();
        _roomLock ??= Owner.GetBelow<RoomLock>(alsoInactive: true);
        _cleaningSpriteHolder ??= Owner.GetBelow<CleaningSpriteHolder>(alsoInactive: true);
    }

    protected override void OnInitialized()
    {
        if (_unlockedDefault)
            SetUnlockRoom(immediate: false);
        _locked = !CollectionRoom.TryGetOrCreateParam(Owner.Name).unlocked;
        if (!_locked)
            SetUnlockRoom(immediate: false);
    }

    /// <summary>For ever.</summary>
    public void SetUnlockRoom(bool immediate)
    {
        RoomSE record = CollectionRoom.TryGetOrCreateParam(Owner.Name);
        record.unlocked = true;
        CollectionRoom.AddOrUpdate(record);
        _roomSetController?.RoomSetSO?.SetUnlockRoom();
        _locked = false;
        OnUnlocked?.Invoke();
    }
}
