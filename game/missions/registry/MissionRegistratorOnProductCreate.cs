/*
 * While enabled, listens for furniture being added or deleted, and has MissionsController make and
 * register its missions or drop them again.
 */
namespace Leaflock.Game;

/// <summary>Furniture brings its missions along, and takes them away when it goes into the bin.</summary>
public sealed class MissionRegistratorOnProductCreate : Component
{
    internal MissionsController _missionsController = null!;
    internal RoomDecorController? _roomDecorController;

    protected override void OnConfigure() => _missionsController ??= Owner.Get<MissionsController>()!;

    protected override void OnEnabled()
    {
        RoomDecorController.OnAdded += HandleAdded;
        Trash.OnDelete += HandleDeleted;
    }

    protected override void OnDisabled()
    {
        RoomDecorController.OnAdded -= HandleAdded;
        Trash.OnDelete -= HandleDeleted;
    }

    private void HandleAdded(ProductGO product) => _missionsController.TryInitMissionsFor(product);

    private void HandleDeleted(ProductGO product)
    {
        // The holder was filled when the piece was put up; without one the loop has nothing to do.
        // RemoveMission only unregisters, it destroys nothing.
        foreach (MissionBase mission in product.ProductMissionsHolder?.MissionBases ?? [])
            _missionsController.RemoveMission(mission);
    }
}
