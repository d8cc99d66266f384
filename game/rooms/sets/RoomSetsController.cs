namespace Leaflock.Game;

/// <summary>Knows the rooms of a scene, and the set towards which the player works.</summary>
public sealed class RoomSetsController : Component
{
    internal RoomSetSequenceSO _roomSetSequenceSO = null!;

    /// <summary>Found by itself.</summary>
    internal List<RoomObject> _roomObjects = [];

    public static RoomSetsController? Instance { get; private set; }

    protected override void OnInitialized()
    {
        Instance = this;
        if (_roomObjects.Count == 0)
            Stage.Current.Scene.GetAllBelow(alsoInactive: true, _roomObjects);
    }

    /// <summary>Of those marked as a target the last one that isn't complete.</summary>
    public RoomSetSO GetLastUnlockedRoomSetSo()
    {
        IReadOnlyList<RoomSetSO> sets = _roomSetSequenceSO.RoomSetSOs;
        return sets.LastOrDefault(static set => set.IsMeNextTarget() && !set.IsAllItemsInPackBeenBought(out _)) ?? sets[0];
    }

    public RoomObject? GetRoomObject(RoomType roomType) => _roomObjects.Find(room => room.RoomSetController?.RoomType == roomType);
}
