/*
 * Adds the guidance to a house scene that is already built. Join makes the task panels first,
 * because the one UIPanelsHolder collected from them is shared by the controllers, the outlines,
 * the inventory and the direct buttons. It then fills the Guides object, and after that changes
 * the screen through LeaveRoom and Lead. The scene must already hold the objects and components
 * looked up here, as most lookups are used without a check for null.
 */
using Leaflock.Game;
using Leaflock.Game.Scripts.AB_FurnitureTarget;
using Leaflock.Host;
using UIPanelsHolder = Leaflock.Game.Scripts.AB_FurnitureTarget.UIPanelsHolder;

namespace Leaflock.Content;

/// <summary>All that tells the player what a room lacks, and where to get it. Two switches decide how much of it is ever seen.</summary>
internal static class RoomGuides
{
    /// <summary>
    /// Space between a room's panel and the inventory that makes way for it.
    /// </summary>
    private const float Gap = 8;

    public static Resource[] All => GiftFlight.All;

    /// <summary>For a house that has its rooms, its walls and its screen.</summary>
    public static void Join(SceneObject scene)
    {
        SceneObject screen = scene.Find("Screen")!;
        SceneObject tasks = new("Room tasks") { Components = { Area.Filling() } }, guides = new("Guides");
        UIPanelsHolder panels = Panels(tasks);
        HandlerLivesDragZones jobs = new() { wishDragController = scene.GetBelow<WishDragController>()! };
        // The anchors that RoomAnchors.Put returns are kept in positionsRoomTypes, and RoomHand is
        // given the same ones further down.
        PanelsShowController choice = new() { uiPanelsFurnitureHolder = panels, handlerLivesDragZones = jobs, positionsRoomTypes = RoomAnchors.Put(guides) };
        foreach (Component part in new Component[]
        {
            new SceneInitABTestService(), panels, jobs, choice, new InitFurnitureTarget { panelsFurnitureShowController = choice, uIPanelsFurnitureHolder = panels },
            new SetOffsetPanelCleaningAndFurniture { uIPanelsHolder = panels, offsetX = RoomTasks.Edge }, new AudioHolder(), new RewardCompleted(), RoomMarks.Walls(scene),
        })
            guides.Components.Add(part);
        guides.Children.Add(RoomMarks.Outlines(scene, panels));
        guides.Children.Add(RoomMarks.PlainWalls());
        scene.Children.Add(guides);

        // Over the inventory, and below whatever covers the whole screen.
        screen.Children.Add(tasks);
        // Add appends at the end, over everything else, so the index has to be set afterwards.
        // SceneParts.Screen lists the inventory first, at 0, which makes 1 the place directly over
        // it.
        tasks.Index = 1;
        screen.Children.Add(GiftFlight.Build());
        LeaveRoom(screen.Find("Inventory")!, panels);
        Lead(scene, screen, panels);
        guides.Components.Add(new RoomHand
        {
            _rooms = panels, _jobs = jobs, _middles = choice.positionsRoomTypes,
            _inventory = scene.GetBelow<UIProductCollectionPanel>()!, _shops = scene.GetBelow<SupermarketPanel>()!,
        });
    }

    private static UIPanelsHolder Panels(SceneObject tasks)
    {
        // The keys of RoomShapes.All decide which rooms take part: a room without shapes gets no
        // cleaning panel either.
        foreach (RoomType room in RoomShapes.All.Keys)
        {
            tasks.Children.Add(RoomTasks.Cleaning(room));
            tasks.Children.Add(RoomTasks.Furniture(room));
        }

        // Collected only after the loop, since the searches find just what already hangs below
        // tasks. Inactive objects are included, so a hidden panel isn't lost.
        return new UIPanelsHolder
        {
            panelsShowFurniture = tasks.GetAllBelow<UIPanelShowFurniture>(alsoInactive: true), panelFurnitureBase = tasks.GetAllBelow<UIPanelFurnitureBase>(alsoInactive: true),
            panelsShowCleaning = tasks.GetAllBelow<UIPanelCleaningShow>(alsoInactive: true),
            panelsCleaningController = tasks.GetAllBelow<UIPanelCleaningController>(alsoInactive: true),
        };
    }

    private static void LeaveRoom(SceneObject inventory, UIPanelsHolder panels)
    {
        // Each child of the inventory is told to move by 188 + 8 = 196. Only a child that has the
        // collection panel below it also gets that panel as _inventory; the others get null.
        UIPanelBase shown = inventory.GetBelow<UIProductCollectionPanel>()!;
        inventory.GetBelow<RoomsOnlyToChoose>()!._wishes = panels;
        foreach (SceneObject place in inventory.Children)
            place.Components.Add(new InventoryAside
            {
                _rooms = panels, _area = place.Get<Area>()!, _by = RoomTasks.Wide + Gap, _inventory = place.GetBelow<UIProductCollectionPanel>() is null ? null : shown,
            });
    }

    private static void Lead(SceneObject scene, SceneObject screen, UIPanelsHolder panels)
    {
        UIProductCollectionPanel inventory = scene.GetBelow<UIProductCollectionPanel>()!;
        ProductPanelChangeLogicHideABTest hiding = new() { productCollectionPanel = inventory, _handle = screen.Find("Place of Handle") };
        SupermarketPanel shops = scene.GetBelow<SupermarketPanel>()!;
        SceneObject shop = ShopChoice.Button(shops.Owner), garden = PlacesPanel.Button(Scenes.OutDoors, "garden");
        ChangingLogicPanelsABTest leading = new()
        {
            panelProducts = inventory, productPanelChangeLogicHide = hiding, shopButton = shop.Get<UILocationButton>(), outDoorsButton = garden.Get<UILocationButton>(),
            holderTypeFurnitureButtons = shops.Owner.GetAllBelow<HolderTypeFurnitureButton>(alsoInactive: true), shopCloseButton = shops.Owner.Find("Close")!.Get<Button>(),
            _shops = shops.Owner.GetBelow<AutoScrollShop>(alsoInactive: true), _rooms = panels,

            // Where it stands anyway: the panels of the rooms push it aside.
            showPosPanelProducts = inventory._shownPos, hidePosPanelProducts = inventory._hiddenPos, sizeBottomPanelProducts = 0,
        };
        // The order of the buttons is their order on the screen: DirectWays puts the garden at
        // -278 and the shop one step lower, at -380.
        SceneObject usual = screen.Find("Places")!, ways = DirectWays.Build(leading, usual, garden, shop);
        ways.Components.Add(hiding);
        screen.Children.Add(ways);
        // Moves the ways from the end to where the usual panel stands, so that panels listed after
        // it still cover them.
        ways.Index = usual.Index;
    }
}
