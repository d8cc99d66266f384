/*
 * Plays whole stretches of the game through GameRun and checks when a console appears in a
 * completed room, how a child gets from it to the river scene, and what survives a restart. Rooms
 * are either furnished step by step or completed beforehand, then HouseInside is opened and the
 * test waits until Standing() finds the consoles. What a test wants in force, such as a variant or
 * a stored preference, is mostly set before the house opens, because consoles are put up as it
 * opens. Lit() tells which circle would take the person held by the finger, and AssertNear()
 * compares places with a small tolerance.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Game.Kelmo_Tutorials;
using Leaflock.Host;
using Leaflock.Tests.Wishes;
using static Leaflock.Tests.Rooms.KitchenToFurnish;
using Console = Leaflock.Game.AB_Console.Console;

namespace Leaflock.Tests.Rooms;

/// <summary>What a furnished room brings: a console, and through it the way to the river.</summary>
public sealed class ConsoleTests : IDisposable
{
    /// <summary>
    /// The scene object's name equals the name of the enum member, so one constant serves for
    /// finding the console, its circle and its place on the screen.
    /// </summary>
    private const string Island = nameof(Thing.ConsoleIsland);
    /// <summary>
    /// xUnit builds a new instance for each test case, so each gets a directory of its own and no
    /// preferences leak from one into another.
    /// </summary>
    private readonly string _file = Path.Combine(Directory.CreateTempSubdirectory("leaflock-").FullName, "preferences.json");

    /// <summary>
    /// Removes the directory and not just the file, because the copy made for the killed game lies
    /// beside it.
    /// </summary>
    public void Dispose() => Directory.Delete(Path.GetDirectoryName(_file)!, recursive: true);

    [Fact]
    public void Whoever_furnishes_a_room_finds_a_console_there_sails_away_and_is_paid_at_home_once()
    {
        // Will hold the preferences as they were on the river, while the first run goes on and
        // changes its own file.
        string killed = _file + ".killed";
        using (GameRun game = new(preferences: new PreferenceStore(_file)))
        {
            Begin(game, "1", leads: "1");
            Variant.Choose(ConfigKey.AB_console, "2");
            foreach (Thing thing in new[] { Thing.ChairMint, Thing.WallCupboard, Thing.FruitStand })
                ProductCollection.Add(Products.Of(thing).Value.ParseProductSE());
            game.Open("HouseInside");
            game.Run(8);
            // The pieces are owned but not yet put up, and a room with open shapes earns no
            // console.
            Assert.Empty(Standing());
            while (Shapes().Exists(static shape => !shape.IsCompleted))
                PutUp(game);

            game.Until(static () => Standing().Count == 1);
            Console console = Assert.Single(Standing());
            Assert.Equal((Island, RoomType.Kitchen), (console.Owner.Name, console.ProductGO.ProductParamSE.roomType));
            game.Run(2);
            Assert.True(Prefs.Has("ConsoleSoundVoice_900002"));

            Vector2 place = console.Owner.Place;
            // With the other activities gone, only the console's circle can take Tavi, so a change
            // of scene can have no other cause.
            game.TakeActivitiesAway(butFor: Island);
            // Two units to the left of the circle must not count as being in it, which the
            // unchanged scene below proves.
            game.Bring("Tavi", game.Find<WishDragZone>(Island).Owner.Place - new Vector2(2, 0)); // only near it
            game.Run(2);
            Assert.Equal(Scenes.HouseInside, SceneLoader.GetCurrentScene());
            game.Bring("Tavi", Island);
            Assert.True(SceneLoaderBase.IsLoadingLevel());
            Assert.False(Prefs.Has("ConsoleFirstPlayGame_900002")); // should the program end now, the hand is still needed
            game.Until(static () => SceneLoader.GetCurrentScene() == Scenes.IslandWay);
            game.Run(1);
            Assert.True(Prefs.Has("ConsoleFirstPlayGame_900002"));
            // The balance earned on the river is set by hand to 7, so that the payment at home can
            // be told exactly.
            BalanceManager.SetCurrentBalance(7);
            BalanceManager.SaveBalanceGlobal();
            // Read while the 7 still belongs to the river, so it leaves them out and the sum
            // expected at home is before + 7.
            int before = CoinsDataStore.LoadCoins();
            // Setting a preference doesn't mean it is on disk yet. Only when a second store reads
            // the 7 from the file itself is the copy worth taking, else the later starts would
            // find nothing to pay.
            game.Until(() => File.Exists(_file) && new PreferenceStore(_file).Get("Pirates_global_money", 0) == 7, 300);
            File.Copy(_file, killed);

            game.Player.Press(Key.Escape);
            game.Until(static () => SceneLoader.GetCurrentScene() == Scenes.HouseInside);
            game.Until(static () => Standing().Count == 1);
            game.Run(4);
            // Exactly 7 more: a payment that was lost would give before, and one made twice before
            // + 14.
            Assert.Equal(before + 7, CoinsDataStore.LoadCoins());
            AssertNear(place, Assert.Single(Standing()));
            Assert.True(Vector2.Distance(game.Find("Tavi").Place, place) < 4); // where he was left
        }

        // The game died on the river, and begins anew at home; then once more.
        int coins = 0;
        // Both rounds use the same file. In the first it still holds the unpaid 7, so the coins
        // rise by 7; in the second they must stay at what the first round ended with. Starting
        // from 10 coins, both rounds would end at 17.
        for (int start = 0; start < 2; start++)
        {
            using GameRun next = new(preferences: new PreferenceStore(killed));
            int before = CoinsDataStore.LoadCoins();
            Variant.Choose(ConfigKey.AB_console, "2");
            next.Open("HouseInside");
            next.Run(8);
            // In the second round the value carried over in coins is asked for, not before + 7, so
            // paying again from the same file would fail here.
            Assert.Equal(start == 0 ? before + 7 : coins, CoinsDataStore.LoadCoins());
            coins = CoinsDataStore.LoadCoins();
            Assert.Single(Standing());
        }
    }

    [Fact]
    public void What_stood_in_a_room_from_the_start_counts_also_where_no_shapes_are_shown()
    {
        using GameRun game = new();
        // Goes the way of a real start instead of choosing a variant, so the 2 asserted below is
        // what the game settles on by itself.
        game.Open("InitScene");
        game.Until(static () => SceneLoader.GetCurrentScene() == Scenes.MainMenu);
        Assert.Equal(2, GameRemoteConfig.GetValue(ConfigKey.AB_console));
        ProductCollection.Add(Products.Of(Thing.ChairMint).Value.ParseProductSE());
        game.Open("HouseInside");
        game.Run(8);
        Assert.Empty(Standing());
        // One piece is enough here, since the rest of the room counts as furnished from the start.
        PutUp(game);
        game.Until(static () => Standing().Count == 1);
    }

    [Theory]
    [InlineData("1", 0)]
    [InlineData("2", 2)] // one for each room, and no third
    public void Rooms_that_were_complete_before_get_theirs_when_the_house_opens(string variant, int consoles)
    {
        using GameRun game = new();
        // Three rooms are complete but two consoles are the most expected, so the number comes
        // from a limit and not from the rooms.
        ConsoleGallery.Complete(RoomType.Kitchen, RoomType.Hall, RoomType.DraffRoom);
        Variant.Choose(ConfigKey.AB_console, variant);
        game.Open("HouseInside");
        game.Run(6);

        Assert.Equal(consoles, Standing().Count);
        // Two consoles in one room would give 1 here instead of 2.
        Assert.Equal(consoles, Standing().Select(static console => console.ProductGO.ProductParamSE.roomType).Distinct().Count());
        // Each console must keep two cells of the floor busy, so two of them make 4 and none makes
        // 0. A console that stood without claiming its cells could have furniture put on top of
        // it.
        Assert.Equal(consoles * 2, Stage.Current.FindAll<GridArea>().Sum(static floor => floor.Cells.Count(static cell => Standing().Exists(console => cell.BusyFor == console.ProductGridPlacer.ProductGrid!.Owner))));
    }

    [Fact]
    public void The_first_console_is_led_to_and_stands_neither_behind_the_new_wardrobe_nor_before_its_circle()
    {
        using GameRun game = new();
        ConsoleGallery.Complete(RoomType.QXRoom);
        // The wardrobe has to be in its place before the house opens, because the console looks
        // for a free spot at that moment.
        AfterStory.PutUp(FurniturePlan.Stand(Thing.WardrobeRocket, 17, 1));
        game.Open("HouseInside");
        game.Until(static () => Standing().Count == 1);
        game.Run(1.2f);

        // With the wardrobe at 17, 1 the free spot is the one at 21, 3; another choice of spots in
        // the game changes these numbers.
        AssertNear(FurniturePlan.Stand(Thing.ConsoleIsland, 21, 3).Pivot, Standing()[0]);
        // Being led there means that the camera has come within 3 units of the console.
        Assert.InRange(Vector2.Distance(Camera.Main!.Owner.Place, Standing()[0].Owner.Place), 0, 3);
    }

    /// <summary>Also who misses its circle a little, as small fingers do.</summary>
    [Theory]
    [InlineData(RoomType.Hall)]
    [InlineData(RoomType.Kitchen)]
    [InlineData(RoomType.QXRoom)]
    [InlineData(RoomType.Bathroom)]
    [InlineData(RoomType.BedroomParents)]
    [InlineData(RoomType.YelvaBedroom)]
    [InlineData(RoomType.Hallway)]
    [InlineData(RoomType.DraffRoom)]
    public void Whoever_does_what_the_hand_shows_is_off_to_the_first_game(RoomType room)
    {
        using GameRun game = new();
        ConsoleGallery.Complete(room);
        // The wardrobe is put up for each of the rooms, also where it stands elsewhere and can't
        // be in the way.
        AfterStory.PutUp(FurniturePlan.Stand(Thing.WardrobeRocket, 17, 0));
        Prefs.SetInt("FirstDragDone", 1); // or another hand shows that too
        game.Open("HouseInside");
        game.Until(static () => Standing().Count == 1);
        game.Run(2);

        // Starts him two units left of the console and one below, or at the nearest point where
        // one can walk, so that the drag is short and he isn't in the circle already.
        game.Person("Tavi").Movement.PlaceNavOnNearest(Standing()[0].Owner.Place - new Vector2(2, 1));
        game.Player.Frames(1);
        Vector2 at = game.PlaceOf("Tavi");
        // Misses the middle of the circle by 0.4 to each of the four sides; each time this circle
        // and no other has to light up.
        foreach (Vector2 aside in new[] { new Vector2(0.4f, 0), new(-0.4f, 0), new(0, 0.4f), new(0, -0.4f) })
        {
            game.Player.Hold(at, at);
            // The finger jumps there in one move and isn't lifted, so the circle lights up without
            // a game being started.
            game.Stage.Input.PutFinger(0, TouchPhase.Moved, Camera.Main!.ToScreen(Standing()[0].WishDragZone.Owner.Place + aside));
            game.Player.Frames(2);
            Assert.Same(Standing()[0].WishDragZone, Lit());
        }

        // Lets go where he was picked up, so that the trials above leave him outside the circle
        // and the hand still has something to show.
        game.Player.LetGo(at);
        Obedient child = new(game);
        // Stops as soon as a scene is loading. Thirty rounds keep a hand that leads nowhere from
        // looping for ever; the wait below then fails.
        for (int i = 0; i < 30 && !SceneLoaderBase.IsLoadingLevel(); i++)
            child.Play();
        game.Until(static () => SceneLoader.GetCurrentScene() == Scenes.IslandWay);
    }

    [Theory]
    [InlineData(800, 1280, RoomType.Kitchen)]
    [InlineData(800, 1280, RoomType.DraffRoom)]
    [InlineData(1920, 1080, RoomType.BedroomParents)]
    public void Where_only_the_baby_is_about_somebody_who_may_play_comes_and_the_hand_takes_him(int width, int height, RoomType room)
    {
        using GameRun game = new();
        // Set before the house opens, so that the first layout is already made for this shape of
        // window.
        game.Stage.Device.Screen = new Vector2(width, height);
        ConsoleGallery.Complete(room);
        Prefs.SetInt("FirstDragDone", 1); // or another hand shows that too
        game.Open("HouseInside");
        game.Until(static () => Standing().Count == 1);
        // Brann alone is put beside the console and the others far off, at 4, 30 or, for the
        // parents' bedroom, at 30, 30. Somebody else has to come over before the hand can take
        // him.
        foreach (LocationPerson person in LocPersonsHolder.GetAll())
            person.Movement.PlaceNavOnNearest(person.Owner.Name == "Brann" ? Standing()[0].Owner.Place : HousePlan.ToWorld(room == RoomType.BedroomParents ? 30 : 4, 30));

        Vector2 hand = default;
        // The condition also stores where the finger points in the very frame it is found, since
        // the hand moves on afterwards. A place of 0, 0 counts as not found yet.
        game.Until(() => Stage.Current.Find<Finger>() is { } finger && (hand = Camera.Main!.ToScreen(finger.Owner.PlaceInPicture())) != default, 30);
        // More than 150 pixels must lie between the hand and the console, or the drag below would
        // prove nothing.
        Assert.True(Vector2.Distance(hand, game.PlaceOf(Island)) > 150, "He stands there already");
        // Drags from where the hand points and names no person, so the hand itself has to point at
        // somebody who may play.
        game.Drag(hand, game.PlaceOf(Island));
        game.Until(static () => SceneLoader.GetCurrentScene() == Scenes.IslandWay);
    }

    [Fact]
    public void Whoever_strays_into_the_garden_is_led_back_to_a_new_console()
    {
        using GameRun game = new();
        ConsoleGallery.Complete(RoomType.Hall);
        game.Open("HouseInside");
        game.Until(static () => Standing().Count == 1);
        game.Run(1);
        game.Open("OutDoors");
        game.Until(static () => Stage.Current.Find<Finger>() is not null, 15);
    }

    [Fact]
    public void Who_played_before_it_was_noted_whether_the_first_one_waits_isnt_called_home_for_a_second()
    {
        using GameRun game = new();
        // Only the two older notes are stored: the first console was placed and has been played.
        // Nothing says whether it still waits, and that has to be concluded from these.
        Prefs.SetInt("ConsolePlaced_900002", 1);
        Prefs.SetInt("ConsoleFirstPlayGame_900002", 1);
        ConsoleGallery.Complete(RoomType.Hall, RoomType.Kitchen);
        game.Open("HouseInside");
        game.Until(static () => Standing().Count == 2);
        Assert.False(Console.IsFirstWaiting);
    }

    [Fact]
    public void A_console_that_covers_the_circles_of_bath_and_toilet_still_stands_there_when_the_house_opens()
    {
        using GameRun game = new();
        ConsoleGallery.Complete(RoomType.Bathroom);
        // The place is worked out by the same plan that the game uses and stored as if an earlier
        // game had left the console there.
        Vector2 before = FurniturePlan.Stand(Thing.ConsoleIsland, 4, 13).Pivot;
        Prefs.SetInt("ConsolePlaced_900002", 1);
        JsonData.Save("ConsoleSettings_900002", new ProductParamSE { position = before, roomType = RoomType.Bathroom });
        // The second opening starts from whatever the first one stored, so a console that was
        // quietly moved and saved would show up here.
        for (int start = 0; start < 2; start++)
        {
            game.Open("HouseInside");
            game.Until(static () => Standing().Count == 1);
            AssertNear(before, Standing()[0]);
            Assert.Equal(RoomType.Bathroom, Standing()[0].ProductGO.ProductParamSE.roomType);
        }
    }

    [Fact]
    public void What_covers_the_circle_of_a_console_keeps_nobody_from_playing()
    {
        using GameRun game = new();
        ConsoleGallery.Complete(RoomType.Hall);
        game.Open("HouseInside");
        game.Until(static () => Standing().Count == 1);
        game.Run(2);
        SceneObject chest = HouseInside.Piece(FurniturePlan.Stand(Thing.ShoeChest, 0, 0));
        // Laid right over the circle and added to the scene directly, without asking the grid,
        // which might refuse such a place.
        chest.Place = Standing()[0].WishDragZone.Owner.Place;
        game.Stage.Scene.Children.Add(chest);
        game.Run(0.1f);
        game.Drag(game.PlaceOf("Tavi"), game.PlaceOf(Island));
        game.Until(static () => SceneLoader.GetCurrentScene() == Scenes.IslandWay);
    }

    [Fact]
    public void Where_circles_are_tapped_the_hand_taps_the_one_of_the_console()
    {
        using GameRun game = new();
        ConsoleGallery.Complete(RoomType.Hall);
        Variant.Choose(ConfigKey.AB_targets_click, "2");
        game.Open("HouseInside");
        // Checked after each frame until the test ends: two hints that run at once would show two
        // hands.
        game.Player.AfterFrame = static () => Assert.InRange(Stage.Current.FindAll<Finger>().Count, 0, 1);
        game.Run(20); // the hand that shows the first drag comes, too
        // A hint may exist before its hand moves, so it is the playing one that is waited for.
        game.Until(static () => Stage.Current.FindAll<FingerMakeClick>().Exists(static hint => hint.FingerTutorial is { IsPlaying: true }));
        game.Run(0.3f);
        // Taps where the hand is seen, not where the circle is known to be, so a hand that points
        // beside it fails the test.
        game.Tap(Camera.Main!.ToScreen(Stage.Current.Find<Finger>()!.Owner.PlaceInPicture()));
        game.Until(static () => SceneLoader.GetCurrentScene() == Scenes.IslandWay);
    }

    [Fact]
    public void A_console_can_be_moved_but_neither_binned_nor_lost()
    {
        using GameRun game = new();
        ConsoleGallery.Complete(RoomType.Kitchen);
        Variant.BeginUnguided();
        game.Open("HouseInside");
        game.Until(static () => Standing().Count == 1);
        game.Run(2);
        Console console = Standing()[0];
        Vector2 home = console.Owner.Place;

        // Let go at 6, -4 the console has to return to its old place, and it mustn't be marked for
        // deletion on the way.
        Carry(Camera.Main!.ToScreen(home), Camera.Main!.ToScreen(HousePlan.ToWorld(6, -4)));
        game.Run(2);
        AssertNear(home, console);
        Assert.False(console.ProductGO.IsBeingDeleted);

        Vector2 goal = HousePlan.ToWorld(14, 18.5f);
        Carry(Camera.Main!.ToScreen(home), Camera.Main!.ToScreen(goal));
        game.Run(2);
        Vector2 moved = console.Owner.Place;
        // It needn't lie exactly under the finger; where it came to rest is kept in moved and
        // compared strictly after the reopening.
        Assert.True(Vector2.Distance(moved, goal) < 1.5f);

        // Opening the scene again builds a new console from what was stored, so both its place and
        // its new room must have been saved.
        game.Open("HouseInside");
        game.Until(static () => Standing().Count == 1);
        AssertNear(moved, Standing()[0]);
        Assert.Equal(RoomType.Hall, Standing()[0].ProductGO.ProductParamSE.roomType);

        // Something has to stand just there.
        Trash.Instance!.DeleteItem(Standing()[0].ProductGO);
        game.Run(1);
        Assert.NotEqual(RoomType.Hall, Assert.Single(Standing()).ProductGO.ProductParamSE.roomType);

        // Its place was taken, or can't be read any more.
        Prefs.SetString("ConsoleSettings_900002", "{");
        game.Open("HouseInside");
        game.Until(static () => Standing().Count == 1);
        Assert.Equal(RoomType.Kitchen, Standing()[0].ProductGO.ProductParamSE.roomType);

        void Carry(Vector2 from, Vector2 to)
        {
            // Touches 15 pixels off the given point; only the start is shifted, the goal stays as
            // given.
            from += new Vector2(0, 15);
            game.Stage.Input.PutFinger(0, TouchPhase.Began, from);
            // Holds still for 45 frames before it moves, so that the game takes it for picking up
            // a piece and not for a swipe.
            for (int i = 0; i < 45; i++)
            {
                game.Stage.Input.PutFinger(0, TouchPhase.Still, from);
                game.Player.Frames(1);
            }

            game.Drag(from, to);
        }
    }

    [Theory]
    [InlineData(RoomType.Kitchen, RoomType.Hall)]
    [InlineData(RoomType.QXRoom, RoomType.Bathroom)]
    [InlineData(RoomType.BedroomParents, RoomType.YelvaBedroom)]
    [InlineData(RoomType.Hallway, RoomType.DraffRoom)]
    public void Who_is_held_over_any_part_of_a_console_is_meant_to_play_unless_he_stands_in_another_circle(params RoomType[] rooms)
    {
        using GameRun game = new();
        // Rooms come in pairs because no more than two consoles are put up in one house.
        ConsoleGallery.Complete(rooms);
        game.Open("HouseInside");
        game.Until(static () => Standing().Count == 2);
        game.Run(2);
        // Without the blocker the zoom could change the size set below, and points of the second
        // console might fall outside the picture.
        game.Find<CameraZoom>("Camera").AddBlocker(null, "all are to be in the picture");
        Camera.Main!.Size = 12;
        game.Run(0.1f);
        Vector2 at = game.PlaceOf("Tavi");
        game.Player.Hold(at, at);
        foreach (Console console in Standing())
        {
            Collider shape = console.Owner.Get<Collider>()!;
            for (int i = 0; i < 25; i++)
            {
                // Walks a grid of five by five points, each in the middle of its field: i = 7
                // gives column 2 and row 1, thus 0.5 of the width and 0.3 of the height. None lies
                // on the border itself.
                Vector2 point = shape.Bounds.Min + shape.Bounds.Size * new Vector2(i % 5 + 0.5f, i / 5 + 0.5f) / 5;
                // The bounds are a rectangle around the shape, so some of their points may miss
                // the console.
                if (!shape.Contains(point))
                    continue;

                game.Stage.Input.PutFinger(0, TouchPhase.Moved, Camera.Main.ToScreen(point));
                game.Player.Frames(2);
                WishDragZone lit = Lit();
                // Another circle may win only if Tavi is less than 0.6 from it on the ground, as
                // he then stands in it.
                Assert.True(lit == console.WishDragZone || lit.DistanceOnGround(game.Find("Tavi").Place) < 0.6f, $"{point} leads to {lit.Owner.Parent!.Name}");
            }
        }
    }

    /// <summary>
    /// Fails unless exactly one circle is lit, so two that light up together are caught here as
    /// well.
    /// </summary>
    private static WishDragZone Lit() => Assert.Single(WishDragController.Instance!.WishDragZones, static zone => zone is { Blocked: false, IsDragZoneNotPurpleSprite: true });

    private static void AssertNear(Vector2 place, Console console) => Assert.InRange(Vector2.Distance(place, console.Owner.Place), 0, 0.01f);

    /// <summary>
    /// Searches the current stage at each call. After a scene is opened again, ask anew instead of
    /// keeping a console from before.
    /// </summary>
    private static List<Console> Standing() => Stage.Current.FindAll<Console>();
}
