using System.Numerics;

namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>
/// At home: to the shop that is wanted, from the inventory into the room, to a pale shape, or to what has to be cleaned. And
/// without the coins for it to something that earns some.
/// </summary>
public sealed class RoomHand : LeadingHand
{
    private const float LeastWay = 3;

    internal UIPanelsHolder _rooms = null!;
    internal HandlerLivesDragZones _jobs = null!;
    internal UIProductCollectionPanel _inventory = null!;
    internal SupermarketPanel _shops = null!;

    protected override void OnEnabled() => UIPanelFurnitureBase.OnStateCompletedAllFurniture += HandleFurnished;

    protected override void OnDisabled() => UIPanelFurnitureBase.OnStateCompletedAllFurniture -= HandleFurnished;

    internal override (SceneObject What, SceneObject? Goal)? FindStep()
    {
        if (_shops.IsShown)
            return Tap(ChangingLogicPanelsABTest.Instance.Alive()?.FindWantedShops().FirstOrDefault()?.Owner);
        if (_rooms.FindShown() is { } furniture)
            return FindOwned(furniture) ?? (furniture.FindWanted(CoinsDataStore.LoadCoins()) is { } shape ? Tap(shape.Owner) : FindWork(WishDragController.Instance.Alive()?.WishDragZones ?? []));
        return _rooms.panelsShowCleaning.Find(static panel => panel.IsShown) is { } cleaning ? FindWork(_jobs.GetLivesDragZonesInRoom(cleaning.RoomType)) : null;
    }

    private static void HandleFurnished(RoomType room) => Prefs.SetInt(LearntKey, 1);

    private static (SceneObject What, SceneObject? Goal)? Tap(SceneObject? what) => IsReachable(what) ? (what!, null) : null;

    /// <summary>Somebody in sight who has time, and where he can be put. Best what he thinks of himself.</summary>
    private static (SceneObject What, SceneObject? Goal)? FindWork(IReadOnlyList<WishDragZone> circles)
    {
        foreach (LocationPerson person in LocPersonsHolder.GetAll().Where(IsFree).OrderBy(static person => WishOf(person) is null))
            if (circles.Where(circle => Fits(person, circle)).MinBy(static circle => circle.DistanceTo(Camera.Main!.Owner.Place)) is { } goal)
                return (BodyOf(person), goal.Owner);
        return null;
    }

    private static bool IsFree(LocationPerson person) => person.IsAlive() && person is { Blocked: false, Busy: false, Owner.IsActive: true } && IsReachable(BodyOf(person));

    /// <summary>Not at his feet: he has to be seen to be carried.</summary>
    private static bool Fits(LocationPerson person, WishDragZone circle) =>
        circle.IsAlive() && circle is { Blocked: false, _dragZoneType: not DragZoneType.ConsoleGame, Wish: { Blocked: false, IsInUseNow: false } wish }
        && (WishOf(person) is { } thing ? circle.Owner.GetAbove<ProductGO>() == thing : circle.DistanceTo(person.Owner.Place) > LeastWay)
        && wish.CanBeStarted(person, out _) && IsReachable(circle.Owner);

    private static ProductGO? WishOf(LocationPerson person) =>
        person.Character.CloudWish is { IsActive: true, CloudWishTwoPointFocus.Target2: { } thing } ? thing.Alive()?.Get<ProductGO>() : null;

    private static SceneObject BodyOf(LocationPerson person) => person.Owner.Get<BoneFollowerHolder>()!.BodyBoneFollower.Owner;

    /// <summary>Into the middle of what is free on the room's floor or wall.</summary>
    private (SceneObject What, SceneObject? Goal)? FindOwned(UIPanelFurnitureBase furniture)
    {
        ProductUIGO? icon = _inventory.ProductUIGOs.FirstOrDefault(icon => IsReachable(icon.Owner) && icon.ProductParamSE.productState != ProductParamState.Placed
            && furniture.activeProductUIGOSilhouette.Exists(shape => !shape.IsCompleted && shape.IsHaveIdProduct(icon.ProductParamSE.indexIdSO)));
        GridArea? surface = icon?.ProductSO is { } product
            ? GridAreas.Instance.Alive()?._grids.Find(grid => grid.RoomType == furniture.RoomType && grid._surfaceTypes.Exists(product._roomGridTypes.Contains)) : null;
        if (surface is null)
            return null;

        Vector2 middle = surface.Cells.Aggregate(Vector2.Zero, static (sum, cell) => sum + cell.pos) / surface.Cells.Count;
        Cell? free = surface.Cells.Where(static cell => !cell.CheckIsBusy(null)).MinBy(cell => Vector2.Distance(cell.pos, middle));
        return free is null ? null : (icon!.Owner, Spot(free.pos));
    }
}
