namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>Knows what still has to be cleaned in a room.</summary>
public sealed class HandlerLivesDragZones : Component
{
    internal WishDragController wishDragController = null!;

    /// <summary>The registry's own list: it grows by itself.</summary>
    internal IReadOnlyList<WishDragZone> dragZones = [];

    public static HandlerLivesDragZones? Instance { get; private set; }

    protected override void OnInitialized() => Instance = this;

    protected override void OnEnabled() => wishDragController.OnRegisterZones += CollectAllDragZonesInScene;

    protected override void OnDisabled() => wishDragController.OnRegisterZones -= CollectAllDragZonesInScene;

    public void CollectAllDragZonesInScene()
    {
        dragZones = wishDragController.WishDragZones;
        wishDragController.OnRegisterZones -= CollectAllDragZonesInScene;
    }

    /// <summary>In the order in which they came.</summary>
    public List<WishDragZone> GetLivesDragZonesInRoom(RoomType room) =>
        [.. dragZones.Where(zone => zone.IsAlive() && zone is { _dragZoneType: DragZoneType.Cleaning, IsCompleteFirstWish: false, Owner.IsActive: true } && zone.RoomType == room)];
}
