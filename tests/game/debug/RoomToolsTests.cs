/*
 * Tests the tools that furnish or clear a whole room at one tap, and that can be dragged about the
 * scene. Open starts a scene in debug mode, Tools finds the tools of a room, and Press clicks one
 * of their buttons. Results are read from two live lists: Records, the things that are owned and
 * saved, and Furniture, the pieces standing in the open scene. AssertComplete holds a room against
 * its set. Where something must outlast the game, a second run is made from the same
 * PreferenceStore after the first is disposed.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Debug;

/// <summary>What a tester can do with whole rooms at one tap.</summary>
public sealed class RoomToolsTests
{
    /// <summary>
    /// The theory passes an index into this list, because attribute arguments must be constants and
    /// can't hold these tuples.
    /// </summary>
    private static readonly (string Scene, RoomType[] Rooms)[] _places =
    [
        ("HouseInside", [.. HouseRooms.InOrder.Select(static room => room.Room)]), ("OutDoors", [RoomType.Outdoors]),
    ];

    /// <summary>
    /// The live list and not a copy: the first test removes records from it to change what is
    /// owned.
    /// </summary>
    private static List<ProductParamSE> Records => ProductCollection.GetParams().savableParams;

    /// <summary>
    /// Needs an open scene with a RoomDecorController, and follows whatever is put up or taken
    /// away.
    /// </summary>
    private static IReadOnlyList<ProductGO> Furniture => RoomDecorController.Instance!.ProductGOs;

    [Fact]
    public void A_tap_furnishes_the_kitchen_and_the_next_one_changes_nothing()
    {
        PreferenceStore kept = new();
        Dictionary<string, Vector2> places;
        using (GameRun game = new(preferences: kept))
        {
            // Done before the house opens. The kitchen's set then contains a thing that isn't
            // owned, so the tap must provide it as well as put it up.
            Records.RemoveAll(static record => record.indexIdSO == (int)Thing.WallCupboard);
            Open(game, "HouseInside");
            game.Tap("Kitchen3");
            game.Run(4);
            AssertComplete(RoomSets.Of(RoomType.Kitchen));

            int owned = Records.Count, standing = Furniture.Count;
            game.Tap("Kitchen3");
            game.Run(1);
            // Neither a record nor a piece is added when the set is already complete.
            Assert.Equal((owned, standing), (Records.Count, Furniture.Count));
            places = PlacesIn(RoomType.Kitchen);
        }

        using GameRun next = new(preferences: kept);
        next.Open("HouseInside");
        AssertComplete(RoomSets.Of(RoomType.Kitchen));
        Assert.Equal(places, PlacesIn(RoomType.Kitchen));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void Every_room_can_be_cleared_and_furnished_and_stays_open_to_all(int place)
    {
        using GameRun game = new();
        (string scene, RoomType[] rooms) = _places[place];
        Open(game, scene);
        foreach (RoomType room in rooms)
        {
            // What must be left: pieces that neither stand in this room nor are of a kind that may
            // stand in it. A piece in the hallway whose product also allows the kitchen therefore
            // goes when the kitchen is cleared. The array is filled before the press because
            // Furniture changes with it.
            ProductGO[] others = [.. Furniture.Where(piece => piece.ProductParamSE.roomType != room && !piece.ProductSO!.RoomTypes.Contains(room))];
            Press<DebugButtonClearRoom>(room);
            Assert.Equal(others, Furniture);
        }

        game.Run(1);
        Assert.Empty(Furniture);
        foreach (RoomType room in rooms)
            Press<DebugRoomSOItem>(room);
        game.Run(6);
        // Looked at once all the rooms are furnished, so a room that took a piece from one
        // furnished earlier is noticed.
        foreach (RoomType room in rooms)
            AssertComplete(RoomSets.Of(room));

        foreach (LocationPerson person in LocPersonsHolder.GetAll().Where(static person => !person.Busy)) // who is busy may lie in bed
            Assert.True(Stage.Current.Floor.Nearest(person.Owner.Place, 0.2f, out _), $"{person.Owner.Name} stands in furniture");
        Walker walker = game.Find("Mama").GetBelow<Walker>()!;
        // Each circle where a wish is fulfilled must be within reach on foot, so the sets may not
        // wall anything off.
        foreach (ProductGO piece in Furniture)
            foreach (WishDragZone circle in piece.WishDragZones)
                Assert.True(walker.CanReach(circle.Owner.Place, new FloorPath()), $"Nobody gets to {piece.Owner.Name}");
    }

    [Fact]
    public void Furnished_or_cleared_the_whole_house_is_the_same_the_next_time()
    {
        PreferenceStore kept = new();
        RoomType[] rooms = _places[0].Rooms;
        int owned = 0;
        string[] left = [];
        // Four visits to one saved house: furnish, clear, furnish, and do nothing. Each visit
        // first compares the house with the end of the one before, so the last exists just to
        // check the third.
        foreach (Action<RoomType> press in new Action<RoomType>[] { Press<DebugRoomSOItem>, Press<DebugButtonClearRoom>, Press<DebugRoomSOItem>, static _ => { } })
        {
            using GameRun game = new(preferences: kept);
            Open(game, "HouseInside");
            // The first visit has nothing to compare with yet.
            if (owned > 0)
                Assert.Equal((owned, string.Join('\n', left)), (Records.Count, string.Join('\n', Standing())));
            Array.ForEach(rooms, room => press(room));
            game.Run(6);
            (owned, left) = (Records.Count, Standing());
        }

        // Sorted, because the order in the list may differ after loading. Name, index and place
        // together tell apart two pieces of one kind.
        static string[] Standing() => [.. Furniture.Select(static piece => $"{piece.Owner.Name} {piece.ProductParamSE.index} {piece.Owner.Place}").Order(StringComparer.Ordinal)];
    }

    [Fact]
    public void What_a_job_lies_on_stays_until_the_job_is_done()
    {
        PreferenceStore kept = new();
        // The second visit finds a house that was saved after clearing, with the jobs and what
        // they lie on.
        for (int visit = 0; visit < 2; visit++)
        {
            using GameRun game = new(preferences: kept);
            Leaflock.Demo.AfterStory.LeaveJobs();
            Open(game, "HouseInside");
            game.Run(1);
            Array.ForEach(_places[0].Rooms, Press<DebugButtonClearRoom>);
            game.Run(1);
            // Assert.All passes on an empty list, so this has to come first.
            Assert.NotEmpty(Furniture);
            Assert.All(Furniture, static piece => Assert.NotNull(piece.Owner.GetBelow<Cover>()));
        }
    }

    [Fact]
    public void The_set_brings_what_stands_elsewhere_and_finds_room_beside_what_is_in_its_way()
    {
        using GameRun game = new();
        Open(game, "HouseInside");
        Press<DebugButtonClearRoom>(RoomType.Kitchen);
        Press<DebugButtonClearRoom>(RoomType.Hallway);
        game.Run(1);

        // The hallway's things stand where the kitchen's belong.
        RoomSetSO kitchen = RoomSets.Of(RoomType.Kitchen), hallway = RoomSets.Of(RoomType.Hallway);
        DebugRoomSO tools = Tools(RoomType.Kitchen).Get<DebugRoomSO>()!;
        // Gives the kitchen's tools the hallway's set. A press then puts the hallway's things into
        // the kitchen, where they block the places its own set would take.
        tools._roomSetSOs = [hallway];
        tools.Owner.GetBelow<DebugRoomSOItem>()!.Init(hallway);
        Press<DebugRoomSOItem>(RoomType.Kitchen);
        game.Run(2);
        tools.Owner.GetBelow<DebugRoomSOItem>()!.Init(kitchen);
        Press<DebugRoomSOItem>(RoomType.Kitchen);
        game.Run(2);
        AssertComplete(kitchen);
        // The kitchen's set found room beside the strangers and didn't drive them out.
        Assert.All(hallway.Products, product => Assert.Equal(RoomType.Kitchen, RoomDecorController.Instance!.GetProductFirstOrDefault(product)!.ProductParamSE.roomType));

        int owned = Records.Count;
        Press<DebugRoomSOItem>(RoomType.Hallway);
        game.Run(2);
        AssertComplete(hallway);
        // The things were moved back to the hallway, not acquired a second time, so the number of
        // records is unchanged.
        Assert.Equal(owned, Records.Count);
    }

    [Fact]
    public void What_cannot_be_had_stays_away_and_the_rest_comes()
    {
        using GameRun game = new();
        // Both complaints are announced before the press: one product has no icon, the other has
        // an icon but nothing to put up.
        game.Expect("There is no icon");
        game.Expect("has no piece to put up");
        Open(game, "HouseInside");
        ProductSO noIcon = new() { name = "NoIcon", _indexIdSO = 99001 };
        Asset<ProductSO> noPiece = new("Test/NoPiece", static () => new ProductSO
        {
            name = "NoPiece", _indexIdSO = 99002, _pathSO = "Test/NoPiece", _pathUIGODecor = "Products/MoonLamp/InventoryIcon",
        });
        // Lets the product be found by its path, so that it fails for lack of a piece and not
        // earlier.
        Resources.Add(noPiece);
        ProductSO popcorn = Products.Of(Thing.PopcornCart);
        RoomSetSO set = new() { name = "Odd", _roomType = RoomType.Kitchen, _productSOs = [noIcon, noPiece, popcorn] };
        Tools(RoomType.Kitchen).GetBelow<DebugRoomSOItem>()!.Init(set);
        Press<DebugRoomSOItem>(RoomType.Kitchen);
        game.Run(2);
        Assert.DoesNotContain(Records, static record => record.indexIdSO == 99001);
        // The set is cut down to the one product that can be had, as AssertComplete demands a
        // standing piece for each product in it.
        set._productSOs = [popcorn];
        AssertComplete(set);
    }

    [Fact]
    public void Tools_are_dragged_by_a_button_without_pressing_it_and_found_there_again()
    {
        PreferenceStore kept = new();
        Vector2 place;
        using (GameRun game = new(preferences: kept))
        {
            Open(game, "HouseInside");
            int owned = Records.Count;
            Vector2 view = Camera.Main!.Owner.Place, from = game.PlaceOf("Kitchen3");
            game.Drag(from, from + new Vector2(-200, 150));
            game.Run(0.5f);
            // The drag began on a button, yet nothing was acquired, so it didn't count as a press.
            // The camera hasn't moved either, so the house didn't take the drag.
            Assert.Equal((owned, view), (Records.Count, Camera.Main.Owner.Place));

            place = Tools(RoomType.Kitchen).Place;
            game.Tap("Kitchen3");
            Assert.True(Records.Count > owned, "They work again");
        }

        using GameRun next = new(preferences: kept);
        Open(next, "HouseInside");
        Assert.Equal(place, Tools(RoomType.Kitchen).Place);
    }

    /// <summary>
    /// A stored place far out of view, one that isn't a number and one beyond the range of a float
    /// (1e99 against about 3.4e38) are turned down, as is text that isn't a record at all.
    /// </summary>
    [Theory]
    [InlineData("""{"pos":{"x":3,"y":-2}}""", true)]
    [InlineData("""{"pos":{"x":0,"y":0}}""", false)]
    [InlineData("""{"pos":{"x":4000,"y":-2}}""", false)]
    [InlineData("""{"pos":{"x":"NaN","y":-2}}""", false)]
    [InlineData("""{"pos":{"x":1e99,"y":-2}}""", false)]
    [InlineData("no record", false)]
    public void Only_a_place_that_can_be_seen_is_taken_over(string saved, bool isTaken)
    {
        using GameRun game = new();
        Prefs.SetString("DEBUG_Kitchen", saved);
        Open(game, "HouseInside");
        Assert.Equal(isTaken, Tools(RoomType.Kitchen).Place == new Vector2(3, -2));
        // Holds for all the cases: whatever was stored, the tester can see the tools.
        Assert.True(Camera.Main!.View.Contains(Tools(RoomType.Kitchen).Place));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_a_tester_puts_up_is_the_players_only_when_it_is_to_be_kept(bool isKept)
    {
        using GameRun game = new();
        Open(game, "HouseInside");
        int owned = Records.Count;
        UIProductCollectionPanel.Instance!.Show();
        game.Run(1);
        game.Tap("All things");
        game.Run(1);
        if (isKept)
            game.Tap("Keep them");

        ProductUIGO icon = UIProductCollectionPanel.Instance.ProductUIGOs.Last(static icon => icon.ProductSO!.IndexIdSO == (int)Thing.BathWhite);
        icon.SelectDecor(SelectionType.None, out _, out _, out _, out ProductGO? bath);
        Assert.Contains(bath!, Furniture);
        // Put up without being kept, the thing adds no record; kept, it adds one.
        Assert.Equal(owned + (isKept ? 1 : 0), Records.Count);

        // Back in the inventory and out again it is still one.
        Trash.Instance!.DeleteItem(bath);
        game.Run(1);
        icon.SelectDecor(SelectionType.None, out _, out _, out _, out _);
        // The piece comes back with the record it had. A new one for each time it is put up would
        // make the count grow.
        Assert.Equal(owned + (isKept ? 1 : 0), Records.Count);
    }

    private static void Open(GameRun game, string scene)
    {
        Prefs.SetInt("DEBUGMODE", 1);
        game.Open(scene);
        Leaflock.Game.Buffer.EnableDebug();
        game.Run(0.5f);
    }

    private static SceneObject Tools(RoomType room) => Stage.Current.FindAll<DebugRoomRoot>().First(root => root._debugRoomSO.RoomType == room).Owner;

    /// <summary>
    /// Clicks the button itself and not its place on the screen, so it also works for tools outside
    /// the view or behind something.
    /// </summary>
    private static void Press<T>(RoomType room) where T : UIButtonBase => Tools(room).GetBelow<T>()!.Button.Click();

    /// <summary>
    /// The index is part of the key because a room may hold two pieces of the same name; equal keys
    /// would make ToDictionary throw.
    /// </summary>
    private static Dictionary<string, Vector2> PlacesIn(RoomType room) =>
        Furniture.Where(piece => piece.ProductParamSE.roomType == room).ToDictionary(static piece => $"{piece.Owner.Name} {piece.ProductParamSE.index}", static piece => piece.Owner.Place);

    /// <summary>Each thing stands on cells of its own in its room, is saved so, and has left the inventory.</summary>
    private static void AssertComplete(RoomSetSO set)
    {
        foreach (ProductSO product in set.Products)
        {
            // Throws if the product doesn't stand in the set's own room, so a missing piece fails
            // here.
            ProductGO piece = Furniture.First(piece => piece.ProductSO == product && piece.ProductParamSE.roomType == set.RoomType);
            ProductParamSE record = piece.ProductParamSE;
            Assert.Equal((ProductParamState.Placed, true), (record.productState, Records.Contains(record)));
            Assert.Equal(record.position, piece.Owner.Place);
            Assert.False(UIProductCollectionPanel.Instance!.GetItem(record)!.Owner.Active);

            GridArea surface = piece.ProductGridPlacer!.Grid!;
            ProductGrid footprint = piece.ProductGridPlacer.ProductGrid!;
            List<Cell> cells = surface.GetCells(footprint);
            // A footprint of six points must cover six different cells. A cell that is missing or
            // counted twice makes the numbers differ.
            Assert.Equal((set.RoomType, footprint.Points.Count), (surface.RoomType, cells.Distinct().Count()));
            // Fails if another piece holds one of the cells, which means two things standing in
            // each other.
            Assert.True(surface.IsAllCellsBusyBy(cells, footprint), $"{product.Name} shares its place");
        }
    }
}
