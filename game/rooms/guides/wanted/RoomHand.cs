using System.Numerics;

namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>
/// At home: to what the story wants to be tapped. Once play is free, to the shop that is wanted, from the inventory into the
/// room, to a pale shape, or to what has to be cleaned; and without the coins for it to something that earns some.
/// </summary>
public sealed class RoomHand : LeadingHand
{
    private const float LeastWay = 3;

    /// <summary>What is higher than a child; and how high things hang above the floor.</summary>
    private const float Tall = 2, WallHeight = 1.7f;

    /// <summary>As a share of the picture.</summary>
    private const float NearMiddle = 0.3f;

    /// <summary>Farther off the next room would be the nearer one.</summary>
    private const float MostAside = 1.8f;

    internal UIPanelsHolder _rooms = null!;
    internal HandlerLivesDragZones _jobs = null!;
    internal UIProductCollectionPanel _inventory = null!;
    internal SupermarketPanel _shops = null!;

    /// <summary>The middle of each room.</summary>
    internal List<PositionsRoomType> _middles = [];

    protected override void OnEnabled() => UIPanelFurnitureBase.OnStateCompletedAllFurniture += HandleFurnished;

    protected override void OnDisabled() => UIPanelFurnitureBase.OnStateCompletedAllFurniture -= HandleFurnished;

    internal override (SceneObject What, SceneObject? Goal)? FindStep()
    {
        if (!IsFreePlay)
            return FindOk() ?? FindBox();
        if (_shops.IsShown)
            return Tap(ChangingLogicPanelsABTest.Instance.Alive()?.FindWantedShops().FirstOrDefault()?.Owner);
        if (_rooms.FindShown() is { } furniture)
            return FindOwned(furniture) ?? (furniture.FindWanted(CoinsDataStore.LoadEarned()) is { } shape
                ? Tap(shape.Owner)
                : FindWork(WishDragController.Instance.Alive()?.WishDragZones ?? []));
        return _rooms.panelsShowCleaning.Find(static panel => panel.IsShown) is { } cleaning ? FindWork(_jobs.GetLivesDragZonesInRoom(cleaning.RoomType)) : null;
    }

    /// <summary>Back to the room that lacks least. Else the coins would go into a little of everything, and no room would ever be done.</summary>
    private protected override bool TurnView()
    {
        UIPanelFurnitureBase? next = _rooms.panelFurnitureBase.Where(room => _jobs.GetLivesDragZonesInRoom(room.RoomType).Count == 0)
            .MinBy(static room => room.countTotalProducts - room.countCompleted);
        if (next is null || !_rooms.IsAnyShown() || _middles.Find(middle => middle.roomType == next.RoomType) is not { } middle
            || CameraObserve.Instance.Alive() is not { Blocked: false } view || Camera.Main is not { } camera)
            return false;

        // In a narrow window the panels at the right edge take half of the picture.
        float free = Math.Min(LeftEdgeOf(next.Owner), LeftEdgeOf(_inventory.PanelObj.Owner)) / 2;
        Vector2 aside = new(Math.Min(MostAside, (Stage.Current.Device.Screen.X / 2 - free) * camera.View.Width / Stage.Current.Device.Screen.X), 0);
        Vector2 goal = view.GetClampCameraPosition(middle.transform.Place + aside, camera.Size), way = Vector2.Abs(goal - camera.Owner.Place) / camera.View.Size;
        if (next.uiPanelShowFurniture.IsShown && Math.Max(way.X, way.Y) < NearMiddle)
            return false;

        view.LookAt(goal, Owner);
        return true;
    }

    private static float LeftEdgeOf(SceneObject panel) => panel.Get<Area>()!.ScreenBounds.Min.X;

    private static void HandleFurnished(RoomType room) => Prefs.SetInt(LearntKey, 1);

    private static (SceneObject What, SceneObject? Goal)? Tap(SceneObject? what) => what.IsReachable() ? (what, null) : null;

    /// <summary>Somebody in sight who has time, and where he can be put. Best what he thinks of himself, or what pays most: cleaning.</summary>
    private static (SceneObject What, SceneObject? Goal)? FindWork(IReadOnlyList<WishDragZone> circles)
    {
        LocationPerson[] free = [.. LocPersonsHolder.GetAll().Where(IsFree).OrderBy(static person => (WishOf(person) is null, person.Busy))];
        return free.Select(person => Lead(person, WishOf(person), circles)).Concat(free.Select(person => Lead(person, null, circles))).FirstOrDefault(static way => way is not null);
    }

    private static (SceneObject What, SceneObject? Goal)? Lead(LocationPerson person, ProductGO? wanted, IReadOnlyList<WishDragZone> circles) =>
        circles.Where(circle => Fits(person, wanted, circle))
            .MinBy(static circle => (circle._dragZoneType != DragZoneType.Cleaning, circle.DistanceTo(Camera.Main!.Owner.Place))) is { } goal
            ? (person.Body, goal.Owner)
            : null;

    /// <summary>Also who has found something to do himself. Behind a wardrobe a finger would get hold of the wardrobe.</summary>
    private static bool IsFree(LocationPerson person) =>
        person.IsAlive() && person is { Blocked: false, Owner.IsActive: true }
        && (!person.Busy || person.CurrentWish is { WishCustomParam.wishStartType: WishStartType.SilentAuto }) && person.Body.IsReachable()
        && Stage.Current.Physics.At(person.Body.Place, Stage.Current.Physics.LayersMeeting(person.Owner))?.Owner == person.Owner;

    /// <summary>Not at his feet: he has to be seen to be carried.</summary>
    private static bool Fits(LocationPerson person, ProductGO? wanted, WishDragZone circle) =>
        circle.IsAlive() && circle is { Blocked: false, _dragZoneType: not DragZoneType.ConsoleGame, Wish: { Blocked: false, IsInUseNow: false } wish }
        && (wanted is not null ? circle.Owner.GetAbove<ProductGO>() == wanted : circle.DistanceTo(person.Owner.Place) > LeastWay)
        && wish.CanBeStarted(person, out _) && circle.Owner.IsReachable();

    private static ProductGO? WishOf(LocationPerson person) =>
        person.Character.CloudWish is { IsActive: true, CloudWishTwoPointFocus.Target2: { } thing } ? thing.Alive()?.Get<ProductGO>() : null;

    /// <summary>What the story wants unpacked next.</summary>
    private (SceneObject What, SceneObject? Goal)? FindBox() =>
        Stage.Current.FindAll<Dirt>().Find(static thing => thing.IsPointedOut) is { } box ? Tap(Spot(box._dirt.Bounds.Center)) : null;

    private (SceneObject What, SceneObject? Goal)? FindOwned(UIPanelFurnitureBase furniture)
    {
        ProductUIGO? icon = _inventory.ProductUIGOs.FirstOrDefault(icon => icon.Owner.IsReachable() && icon.ProductParamSE.productState != ProductParamState.Placed
            && furniture.activeProductUIGOSilhouette.Exists(shape => !shape.IsCompleted && shape.IsHaveIdProduct(icon.ProductParamSE.indexIdSO)));
        return icon?.ProductSO is { } product && FindPlace(product, furniture.RoomType) is { } place ? (icon.Owner, Spot(place)) : null;
    }

    /// <summary>For the finger: the piece hangs to its left. In the middle of the room, but what is tall stands at the wall, where it hides nobody.</summary>
    private Vector2? FindPlace(ProductSO product, RoomType room)
    {
        List<GridArea> surfaces = [.. (GridAreas.Instance.Alive()?._grids ?? []).Where(grid => grid.RoomType == room)];
        if (surfaces.Find(grid => grid._surfaceTypes.Exists(product._roomGridTypes.Contains)) is not { } surface
            || product.ProductGO?.Model is not { MainSprite: { Picture: { } picture } look, ProductGridPlacer.ProductGrid: { MasterCell: { } master } footprint } model)
            return null;

        Vector2 held = new Vector2(look.CalculateRightCenterOffset().X, footprint.Owner.LocalPlace.Y) - (master.trans.Place - model.Owner.Place), wanted = MiddleOf(surface);
        if (picture.Bounds.Height > Tall && surfaces.Find(grid => grid != surface) is { } wall)
            wanted = MiddleOf(wall) - new Vector2(0, WallHeight);

        // Beside the inventory: straight up or down the finger would only push it.
        float edge = Camera.Main!.ToWorld(new Vector2(LeftEdgeOf(_inventory.PanelObj.Owner), 0)).X;
        return surface.Cells.Where(cell => cell.pos.X + held.X < edge && surface.CanBePlaced(footprint, cell, out _) && Spot(cell.pos + held).IsReachable())
            .MinBy(cell => Vector2.Distance(cell.pos, wanted))?.pos + held;
    }

    private static Vector2 MiddleOf(GridArea surface) => surface.Cells.Aggregate(Vector2.Zero, static (sum, cell) => sum + cell.pos) / surface.Cells.Count;
}
