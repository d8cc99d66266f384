/*
 * Puts blockers on the wishes, drag zones, mouse drag and missions of each piece in a locked room
 * and forbids editing it. A coroutine started on the first frame waits until that frame ends, then
 * locks if the room is still locked. When the room raises OnUnlocked, a second pass takes the same
 * steps in reverse. That pass looks the furniture up anew by room type instead of using a list
 * kept from the locking.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>Nobody can use or move the furniture of a closed room.</summary>
public sealed class LockedRoomProductDisabler : Component
{
    private const string Reason = nameof(LockedRoomProductDisabler);

    internal RoomObject _roomObject = null!;
    internal List<WishDragZone> _wishDragZones = [];
    internal List<WishBase> _WishBase = [];

    /// <summary>
    /// Empty while there is no live controller, so the loops over it do nothing.
    /// </summary>
    private static IReadOnlyList<WishDragZone> Zones => WishDragController.Instance.Alive()?.WishDragZones ?? [];

    protected override void OnConfigure() => _roomObject ??= Owner.Get<RoomObject>()!;

    protected override void OnEnabled() => _roomObject.OnUnlocked += UnlockProducts;

    protected override void OnFirstFrame() => Run(IeLock());

    protected override void OnDisabled() => _roomObject.OnUnlocked -= UnlockProducts;

    public void LockProducts()
    {
        foreach (ProductGO product in FindProducts())
        {
            foreach (WishBase wish in FindWishes(product))
                wish.AddBlocker(Owner, Reason);
            foreach (WishDragZone zone in Zones.Where(zone => zone.Wish?.ProductHolder?.ProductGO == product))
            {
                zone.AddBlocker(Owner, Reason);
                _wishDragZones.Add(zone);
                // The filter passed only zones whose wish leads to this living piece, so Wish
                // can't be null here.
                _WishBase.Add(zone.Wish!);
            }

            product.MouseDrag?.AddBlocker(Owner, Owner.Name);
            product.Owner.Get<ProductEditor>()?.AllowOrDisallowForEdit(false);
            foreach (MissionBase mission in FindMissions(product))
                mission.AddBlocker(Owner, Reason);
        }
    }

    private void UnlockProducts()
    {
        foreach (ProductGO product in FindProducts())
        {
            foreach (WishBase wish in FindWishes(product))
                wish.RemoveBlocker(Owner, "no");
            foreach (WishDragZone zone in Zones.Where(zone => zone.Wish?.ProductHolder?.ProductGO == product))
                zone.RemoveBlocker(Owner, "no");
            product.MouseDrag?.RemoveBlocker(Owner, "no");
            product.Owner.Get<ProductEditor>()?.AllowOrDisallowForEdit(true);
            foreach (MissionBase mission in FindMissions(product))
                mission.RemoveBlocker(Owner, "no");
        }
    }

    private IEnumerator IeLock()
    {
        // By then all that belongs to the furniture has registered.
        yield return Wait.EndOfFrame;
        if (_roomObject.Locked)
            LockProducts();
    }

    /// <summary>
    /// Goes by the room type in each piece's record, not by where the piece stands. Destroyed
    /// pieces are skipped.
    /// </summary>
    private IEnumerable<ProductGO> FindProducts() => (RoomDecorController.Instance.Alive()?.ProductGOs ?? [])
        .Where(product => product.IsAlive() && product.ProductParamSE.roomType == _roomObject.RoomSetController?.RoomType);

    private static IEnumerable<WishBase> FindWishes(ProductGO product) =>
        (WishController.Instance.Alive()?.Wishes ?? []).Where(wish => wish.ProductHolder?.ProductGO == product);

    /// <summary>
    /// Missions are matched by ProductSO, not by the single piece: two pieces of one kind find the
    /// same missions.
    /// </summary>
    private static IEnumerable<MissionBase> FindMissions(ProductGO product) =>
        (MissionsController.Instance.Alive()?.Missions ?? []).OfType<ItemActivityMissionBase>().Where(mission => mission.ProductSO == product.ProductSO);
}
