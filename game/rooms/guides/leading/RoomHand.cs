using System.Numerics;

namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>
/// At home: to what the story wants to be tapped. Once play is free, from the inventory into a room, to a pale shape, or
/// through the choice of shops; and without the coins for that to something that earns some.
/// </summary>
public sealed partial class RoomHand : LeadingHand
{
    /// <summary>Farther off the next room would be the nearer one.</summary>
    private const float MostAside = 1.8f;

    /// <summary>By then the first room has said what it lacks: that pushes the inventory aside.</summary>
    private const float FirstPanel = 5.5f;

    private static readonly float[] _sizes = [GameLoopBehaviour.ViewSize, 5, 4];

    internal UIPanelsHolder _rooms = null!;
    internal HandlerLivesDragZones _jobs = null!;
    internal UIProductCollectionPanel _inventory = null!;
    internal SupermarketPanel _shops = null!;

    /// <summary>The middle of each room.</summary>
    internal List<PositionsRoomType> _middles = [];
    private double _begin;

    private protected override float? ViewSize => IsFreePlay ? GameLoopBehaviour.ViewSize : null;

    /// <summary>
    /// Without jobs, and first those that cost least to finish. Else the coins would go into a little of everything, and no room would
    /// ever be done.
    /// </summary>
    private IEnumerable<UIPanelFurnitureBase> Unfinished =>
        _rooms.panelFurnitureBase.Where(room => room is { isAllCompleted: false, countTotalProducts: > 0 } && _jobs.GetLivesDragZonesInRoom(room.RoomType).Count == 0)
            .OrderBy(static room => room.activeProductUIGOSilhouette.Sum(static shape => shape.IsCompleted ? 0 : shape.ProductsSO.Min(static product => product.PriceToday)));

    protected override void OnEnabled()
    {
        _begin = Clock.Now;
        UIPanelFurnitureBase.OnStateCompletedAllFurniture += HandleFurnished;
    }

    protected override void OnDisabled() => UIPanelFurnitureBase.OnStateCompletedAllFurniture -= HandleFurnished;

    internal override IEnumerable<HandStep> FindSteps()
    {
        if (!IsFreePlay)
            return [Ok, .. FindBox()];
        if (_shops.IsShown)
            return [FindShop()];
        SceneObject? close = FindClose();
        IEnumerable<HandStep> leave = LeaveAfterLook(close);
        if (close is not null)
            return leave;
        return [.. FindOwned(), .. FindWish(), .. FindWork()];
    }

    private static void HandleFurnished(RoomType room) => Prefs.SetInt(LearntKey, 1);

    private static float LeftEdgeOf(SceneObject panel) => panel.Get<Area>()!.ScreenBounds.Min.X;

    /// <summary>What the story wants unpacked next.</summary>
    private IEnumerable<HandStep> FindBox() => Stage.Current.FindAll<Dirt>().Find(static thing => thing.IsPointedOut) is { } box ? [TapAt(box._dirt.Bounds.Center)] : [];

    /// <summary>The one that sells what was wished for, or back into the house if that can't be paid.</summary>
    private HandStep FindShop()
    {
        ChangingLogicPanelsABTest choice = ChangingLogicPanelsABTest.Instance!;
        bool canBePaid = _rooms.panelFurnitureBase.Find(room => room.RoomType == choice.roomType)?.activeProductUIGOSilhouette
            .Exists(shape => shape.ProductsSO.Any(product => product.FurnitureType == choice.furnitureType && CanBePaid(product))) == true;
        return new HandStep((canBePaid ? choice.FindWantedShops().FirstOrDefault()?.Owner : null) ?? choice.shopCloseButton?.Owner);
    }

    private static bool CanBePaid(ProductSO product) => product.PriceToday <= CoinsDataStore.LoadEarned();

    /// <summary>A piece from the inventory that a room waits for. Where the icon isn't in sight, a tap on its shape brings it there.</summary>
    private IEnumerable<HandStep> FindOwned()
    {
        foreach (UIPanelFurnitureBase room in Unfinished)
            foreach (ProductUIGO icon in _inventory.ProductUIGOs)
            {
                if (!icon.IsAlive() || icon is not { IsNotPurchased: false, ProductParamSE.productState: not ProductParamState.Placed, ProductSO: { } product }
                    || room.activeProductUIGOSilhouette.Find(shape => !shape.IsCompleted && shape.IsHaveIdProduct(product.IndexIdSO)) is not { } shape)
                    continue;

                IEnumerable<Vector2> places = FreePlaces.Find(product, room.RoomType);
                if (FindView(room, places) is var (view, size, best))
                    return [icon.Owner.IsReachable() ? new HandStep(view, () => Carry(icon, best), size) : new HandStep(shape.Owner, ViewOf(room))];
            }

        return [];
    }

    private (SceneObject What, SceneObject? Goal)? Carry(ProductUIGO icon, Vector2 place) =>
        Clock.Now - _begin > FirstPanel && icon.Owner.IsReachable() && TakesPiece(Camera.Main!.ToScreen(place)) && FindSpot(place) is { } spot ? (icon.Owner, spot) : null;

    /// <summary>Straight up or down the finger would only push the inventory, and the bin reaches over the lowest quarter of the picture.</summary>
    private bool TakesPiece(Vector2 screen) => screen.X < LeftEdgeOf(_inventory.PanelObj.Owner) && screen.Y > Stage.Current.Device.Screen.Y / 4;

    /// <summary>The usual one of the room if it shows the best place. Else one over there, or from nearer: it can go farther to the side.</summary>
    private (Vector2 View, float Size, Vector2 Place)? FindView(UIPanelFurnitureBase room, IEnumerable<Vector2> places)
    {
        foreach (Vector2 place in places)
            foreach (float size in _sizes)
                foreach (Vector2 view in (Vector2[])[ViewOf(room), place + Aside()])
                    if (FromView(view, size, place) is var seen && InterfacePlaces.IsInReach(seen) && TakesPiece(seen))
                        return (view, size, place);
        return null;
    }

    /// <summary>Where another view would show a place.</summary>
    private static Vector2 FromView(Vector2 view, float size, Vector2 place)
    {
        Vector2 half = new(size * Camera.Main!.Aspect, size);
        return ((place - CameraObserve.Instance!.FindRest(view, size)) / half + Vector2.One) / 2 * Stage.Current.Device.Screen;
    }

    /// <summary>A pale shape that can be paid. A room where nothing more fits has to wait.</summary>
    private IEnumerable<HandStep> FindWish()
    {
        foreach (UIPanelFurnitureBase room in Unfinished)
            if (room.activeProductUIGOSilhouette.FindAll(shape => !shape.IsCompleted && shape.ProductsSO.Any(product => FreePlaces.Find(product, room.RoomType).Any())) is { Count: > 0 } open)
                return open.Find(static shape => shape.ProductsSO.Any(CanBePaid)) is { } wish ? [new HandStep(wish.Owner, ViewOf(room))] : [];
        return [];
    }

    private Vector2 ViewOf(UIPanelFurnitureBase room) =>
        _middles.Find(middle => middle.roomType == room.RoomType)!.transform.Place + Vector2.Min(Aside(), new Vector2(MostAside, 0));

    /// <summary>In a narrow window the panels at the right edge take half of the picture.</summary>
    private Vector2 Aside()
    {
        float width = Stage.Current.Device.Screen.X, free = _rooms.panelFurnitureBase.Select(static room => LeftEdgeOf(room.Owner)).Append(LeftEdgeOf(_inventory.PanelObj.Owner)).Min();
        return new Vector2((width - free) / 2 * Camera.Main!.View.Width / width, 0);
    }
}
