/*
 * Plays the house through GameRun and checks that its guides alone are enough to furnish it:
 * outlines, panels with shapes, beating icons, pale walls and the leading hand. Some tests act
 * step by step, waiting with Until for a sign and then tapping what it marks. Others let an
 * Obedient child play until a goal or a time limit is reached. Tests that want the hand delete
 * LearntKey before they open the house. Tests about a restart keep their preferences in a file of
 * this instance, and each run must be disposed before the next one reads it.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Game.Kelmo_Tutorials;
using Leaflock.Game.Scripts.AB_FurnitureTarget;
using Leaflock.Host;
using Leaflock.Tests.Wishes;
using static Leaflock.Tests.Rooms.KitchenToFurnish;

namespace Leaflock.Tests.Rooms;

/// <summary>Furnishes rooms as somebody does who can't read and was told nothing: by what blinks, beats and is pale.</summary>
public sealed class GuidesTests : IDisposable
{
    /// <summary>
    /// What a finished room pays. Balances are compared with it exactly, so a second payment would
    /// show.
    /// </summary>
    private const int Reward = 10;

    /// <summary>
    /// xUnit makes a new instance for each case, so no two cases share this folder.
    /// </summary>
    private readonly string _file = Path.Combine(Directory.CreateTempSubdirectory("leaflock-").FullName, "preferences.json");

    public void Dispose() => Directory.Delete(Path.GetDirectoryName(_file)!, recursive: true);

    [Fact]
    public void Whoever_follows_what_blinks_and_beats_furnishes_the_kitchen()
    {
        using GameRun game = new();
        Begin(game, targets: "2", leads: "2");
        AfterStory.LeaveJobs();
        // Has to last for the three pieces bought below, as nobody earns anything in between.
        CoinsDataStore.AddCoins(60);
        game.Open("HouseInside");
        game.Until(static () => Panel("Cleaning Kitchen").IsShown);
        Assert.True(Outline(RoomType.Kitchen).Active);
        Assert.Equal("0/1", game.Text("Cleaning Kitchen/Count"));
        game.Run(2);
        // The count above says 0/1, so these crumbs are the one thing to be cleaned before the
        // kitchen can ask for furniture.
        game.Bring("Mama", "KitchenCrumbs");
        game.Until(static () => Part<UIPanelCleaningController>("Cleaning Kitchen").isAllCompleted, 60);
        game.Run(5);

        // Each round fills one shape: tap the first that is empty, buy what beats in the shop,
        // come home, and put up what beats in the inventory.
        for (int thing = 0; thing < 3; thing++)
        {
            LookAtKitchen(game);
            game.Run(1);
            game.Tap(game.Player.PlaceOf(Shapes().First(static shape => !shape.IsCompleted).Owner));
            Buy(game);
            game.Until(static () => Beating(UIProductCollectionPanel.Instance!.ProductUIGOs.Select(static icon => icon.Owner)) is not null);
            game.Run(3);
            PutUp(game);
            Assert.Equal(thing + 1, Shapes().Count(static shape => shape.IsCompleted));
        }

        // Taken after the last purchase, so that spending does not blur the comparison. The
        // outline turns green first, and the coins have to be there 4.5 s after the last piece.
        int before = CoinsDataStore.LoadCoins();
        game.Run(2.5f);
        Assert.True(Outline(RoomType.Kitchen).Active);
        Assert.Same(Pictures.Get("outline-kitchen-green"), Outline(RoomType.Kitchen).Get<Sprite>()!.Picture);
        game.Run(2);
        Assert.Equal(before + Reward, CoinsDataStore.LoadCoins());
        Assert.False(Panel("Furniture Kitchen").IsShown);
        Assert.False(UIProductCollectionPanel.Instance!.IsShown); // nothing is left in it
        Assert.False(Outline(RoomType.Kitchen).Active); // there is nothing more to say about it
    }

    [Fact]
    public void A_finished_house_keeps_its_walls_and_has_no_frames()
    {
        using GameRun game = new();
        ConsoleGallery.Complete([.. RoomShapes.All.Keys]);
        game.Open("HouseInside");
        game.Run(7);
        foreach (RoomType room in RoomShapes.All.Keys)
        {
            LookAt(game, room);
            Assert.DoesNotContain(Stage.Current.FindAll<OutlineRoom>(), static line => line.outlineGO.Active);
            // An alpha of 1 means that the wall is not pale. With nothing left to furnish, no look
            // at a room may change that.
            Assert.All(Stage.Current.FindAll<TilemapChanger>(), static wall => Assert.Equal(1, wall.Owner.Get<TileMap>()!.Tint.A));
            Assert.Equal(1, Paleness("KitchenWindow"));
        }
    }

    [Fact]
    public void Rooms_that_are_done_at_the_same_moment_are_praised_one_after_another()
    {
        using GameRun game = new();
        AfterStory.NoteCleaned(isClean: false);
        game.Open("HouseInside");
        // Waits for the first reward. Two seconds later the second must not have come yet, four
        // seconds later it must, so the two do not overlap.
        game.Until(static () => CoinsDataStore.LoadCoins() > 0);
        game.Run(2);
        Assert.Equal(Reward, CoinsDataStore.LoadCoins());
        game.Run(2);
        Assert.Equal(2 * Reward, CoinsDataStore.LoadCoins());
    }

    [Fact]
    public void A_console_is_nothing_to_be_cleaned()
    {
        using GameRun game = new();
        // A finished QXRoom brings the console. Looking at that room and its neighbours must not
        // stop the hall from asking for furniture.
        ConsoleGallery.Complete(RoomType.QXRoom);
        game.Open("HouseInside");
        game.Until(static () => Stage.Current.Find<Game.AB_Console.Console>() is not null);
        game.Run(7);
        foreach (RoomType room in new[] { RoomType.QXRoom, RoomType.Kitchen, RoomType.Hall })
            LookAt(game, room);
        Assert.True(Panel("Furniture Hall").IsShown);
        Assert.True(game.Find("Way to the shop").IsActive);
    }

    /// <summary>From the first free minute, with the coins that two clean rooms have brought. Once the game is closed and begun again.</summary>
    [Theory]
    [InlineData(800, 1280)]
    [InlineData(1920, 1080)]
    public void Whoever_does_only_what_the_hand_shows_is_on_the_river_within_ten_minutes(int width, int height)
    {
        // Ten minutes are split into a run of 45 s and one of 555 s, each measured on the clock of
        // its own game.
        const float BeforeBreak = 45, Longest = 600, MostAlone = 30;
        foreach (float end in new[] { BeforeBreak, Longest - BeforeBreak })
        {
            using GameRun game = new(preferences: new PreferenceStore(_file));
            game.Stage.Device.Screen = new Vector2(width, height);
            // Set up in the first run only; the second has to find the learning state and the
            // coins in the file.
            if (end == BeforeBreak)
            {
                Prefs.Delete(LeadingHand.LearntKey);
                CoinsDataStore.AddCoins(22);
            }

            game.Open("HouseInside");
            Obedient child = new(game);
            while (game.Stage.Clock.Now < end && SceneLoader.GetCurrentScene() != Scenes.IslandWay)
                child.Play();
            Assert.True(child.Alone < MostAlone, $"Alone for {child.Alone:0} s");
            // The river must not be reached before the break and must be reached after it, which
            // also shows that the break fell in the middle of the way.
            Assert.Equal(end != BeforeBreak, SceneLoader.GetCurrentScene() == Scenes.IslandWay);
        }
    }

    /// <summary>Nothing to be done there furnishes a room, or leads to the console that a furnished one has brought.</summary>
    [Theory]
    [InlineData("OutDoors", false)]
    [InlineData("OutDoors", true)]
    [InlineData("Supermarket_Base", false)]
    public void Whoever_strays_without_coins_is_led_home(string scene, bool hasConsole)
    {
        using GameRun game = new();
        // With the console LearntKey stays as it is, so this case tests that somebody who no
        // longer needs the hand is led home as well.
        if (hasConsole)
            ConsoleGallery.Complete(RoomType.QXRoom);
        else
            Prefs.Delete(LeadingHand.LearntKey);
        game.Open("HouseInside");
        game.Run(hasConsole ? 8 : 1);
        game.Open(scene);
        Obedient child = new(game);
        // The 60 s include the time spent at home before straying, 8 s or 1 s.
        while (game.Stage.Clock.Now < 60 && SceneLoader.GetCurrentScene() != Scenes.HouseInside)
            child.Play();
        Assert.Equal(Scenes.HouseInside, SceneLoader.GetCurrentScene());
        Assert.True(child.Alone < 20, $"Alone for {child.Alone:0} s");
    }

    /// <summary>Also who has pushed the view until the free place lies where the bin comes out.</summary>
    /// <param name="isAway">The inventory, by the player's own hand.</param>
    [Theory]
    [InlineData(Thing.Palm, true, 1280, 800)]
    [InlineData(Thing.PoufBerry, false, 1024, 768)]
    [InlineData(Thing.SeaPicture, false, 1920, 1080)] // its wall lies under the panels there, however far the view goes
    public void Whoever_owns_a_piece_is_led_to_put_it_up(Thing thing, bool isAway, int width, int height)
    {
        using GameRun game = new();
        game.Stage.Device.Screen = new Vector2(width, height);
        Prefs.Delete(LeadingHand.LearntKey);
        ProductSO product = Products.Of(thing).Value;
        // A record straight from the product stands for a piece that is owned but not yet put up,
        // with no need to visit a shop.
        ProductCollection.Add(product.ParseProductSE());
        game.Open("HouseInside");
        game.Until(static () => UIProductCollectionPanel.Instance!.IsShown);
        game.Run(1);
        Vector2 screen = game.Stage.Device.Screen, place = Camera.Main!.ToScreen(FreePlaces.Find(product, product.RoomTypes[0]).First());
        // The finger starts at the middle, so its way is the target less half a screen: the free
        // place moves to about 0.17 of the width and 0.12 of the height, as far as the view can
        // go. On 1280 x 800 that is near (218, 96).
        game.Drag(screen / 2, screen * new Vector2(0.67f, 0.62f) - place, 1);
        if (isAway)
            UIProductCollectionPanel.Instance!.Hide();
        Obedient child = new(game);
        // The time limit only ends the loop; whether the shape was filled is decided by the
        // assertion after it.
        while (game.Stage.Clock.Now < 60 && !game.Find<ProductUIGOSilhouette>($"Shape {thing}").IsCompleted)
            child.Play();
        Assert.True(game.Find<ProductUIGOSilhouette>($"Shape {thing}").IsCompleted);
    }

    [Fact]
    public void Whoever_has_chosen_a_piece_by_chance_is_led_on_all_the_same()
    {
        using GameRun game = new();
        Prefs.Delete(LeadingHand.LearntKey);
        game.Open("HouseInside");
        game.Run(1);
        // The tap selects the sofa, which starts furnishing without anybody meaning to. The hand
        // has to appear in spite of that.
        game.Tap("SofaLagoon");
        game.Run(0.5f);
        Assert.True(ProductSelectionService.IsFurnishing);
        game.Until(static () => Stage.Current.Find<Finger>() is not null);
    }

    /// <summary>Else it would send somebody to work for them.</summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(60, true)]
    public void The_hand_counts_on_coins_that_still_fly(int owed, bool pointsAtShape)
    {
        using GameRun game = new();
        Prefs.Delete(LeadingHand.LearntKey);
        game.Open("HouseInside");
        game.Until(static () => Stage.Current.Find<Finger>() is not null);
        // Owed coins are not in the balance yet. With 60 of them the first step already points at
        // something in view, with none it does not.
        CoinsDataStore.Owe(owed);
        Assert.Equal(pointsAtShape, Stage.Current.Find<LeadingHand>()!.FindSteps().First().View is not null);
    }

    [Fact]
    public void The_hand_rests_between_its_hints_however_long_nobody_moves()
    {
        using GameRun game = new();
        Prefs.Delete(LeadingHand.LearntKey);
        CoinsDataStore.AddCoins(22);
        game.Open("HouseInside");
        // Nobody touches anything here, so the hand has to come and go by itself four times, and
        // may stay for 8 s at most.
        for (int hint = 0; hint < 4; hint++)
        {
            game.Until(static () => Stage.Current.Find<Finger>() is not null);
            game.Until(static () => Stage.Current.Find<Finger>() is null, 8);
        }
    }

    [Theory]
    [InlineData("1")]
    [InlineData("2")]
    public void A_room_pays_once_whatever_ends_the_game_and_whoever_looks(string targets)
    {
        // A copy made in the middle of the game, which is what a killed game would leave behind.
        // The file itself belongs to a game that was closed properly.
        string killed = _file + ".killed";
        using (GameRun game = new(preferences: new PreferenceStore(_file)))
        {
            Begin(game, targets, leads: "1");
            foreach (Thing thing in new[] { Thing.ChairMint, Thing.WallCupboard, Thing.FruitStand })
                ProductCollection.Add(Products.Of(thing).Value.ParseProductSE());
            game.Open("HouseInside");
            game.Run(12);
            // With targets "2" the room shows its outline and panel, with "1" neither. The payment
            // must not depend on that.
            Assert.Equal(targets == "2", Stage.Current.FindAll<OutlineRoom>().Exists(static room => room.outlineGO.Active));
            Assert.Equal(targets == "2", Panel("Furniture Kitchen").IsShown);
            // Emptied so that the balance at the next start consists of the room's reward and
            // nothing else.
            Prefs.SetInt("COINS_KEY", 0);
            while (Shapes().Exists(static shape => !shape.IsCompleted))
                PutUp(game);

            // Its gift is still in the air.
            game.Run(0.5f);
            Assert.Equal(0, CoinsDataStore.LoadCoins());
            // The debt has to be on the disk before the copy is taken, or the killed game would
            // know nothing of its reward.
            game.Until(() => File.ReadAllText(_file).Contains("COINS_OWED"), 300);
            File.Copy(_file, killed);
        }

        foreach (string file in new[] { _file, killed })
        {
            using GameRun next = new(preferences: new PreferenceStore(file));
            // Both files are opened with variant "1", whichever one earned the reward, so the debt
            // must be paid even where no panel is shown.
            Variant.Choose(ConfigKey.AB_furniture_target, "1");
            next.Open("HouseInside");
            next.Run(8);
            Assert.Equal(Reward, CoinsDataStore.LoadCoins());
            Assert.True(Part<UIPanelFurnitureBase>("Furniture Kitchen").IsAllCompletedInRoom());
        }
    }

    [Fact]
    public void Wishes_that_cannot_be_read_and_a_hasty_finger_do_no_harm()
    {
        using GameRun game = new();
        Begin(game, targets: "2", leads: "2");
        // No room is called Cellar and no furniture type is 77. Both have to be read as None
        // instead of stopping the house from opening.
        Prefs.SetString(ChangingLogicPanelsABTest.RoomType_KEY, "Cellar");
        Prefs.SetString(ChangingLogicPanelsABTest.FurnitureType_KEY, "77");
        game.Open("HouseInside");
        game.Until(static () => Panel("Furniture Kitchen").IsShown);
        game.Run(2);
        ChangingLogicPanelsABTest guide = ChangingLogicPanelsABTest.Instance!;
        Assert.Equal((RoomType.None, FurnitureType.None), (guide.roomType, guide.furnitureType));

        Vector2 shape = game.PlaceOf("Shape ChairMint");
        // The second tap comes before the shops have opened, and must neither close them nor leave
        // the furniture panel standing beside them.
        game.Tap(shape);
        game.Tap(shape);
        game.Run(1);
        Assert.True(Panel("Choice of shop").IsShown);
        Assert.False(Panel("Furniture Kitchen").IsShown);

        // The variant is taken away while the shops are open.
        GameRemoteConfig.SetValue(nameof(ConfigKey.AB_Furniture_fix), "1");
        game.Tap("Choice of shop/Close");
        game.Run(1.5f);
        Assert.True(game.Find("Places").IsActive);
        Assert.False(game.Find("Direct ways/Way to outdoors").IsActive);
        Assert.True(Panel("Furniture Kitchen").IsShown);
    }

    [Fact]
    public void Whoever_taps_a_shape_again_and_again_chooses_no_shop_that_slides_in_below_his_finger()
    {
        using GameRun game = new();
        game.Open("HouseInside");
        game.Run(7);
        LookAt(game, RoomType.Hall);
        // The place is kept from before the first tap, because the finger goes on hitting the same
        // spot while the shops slide in under it.
        Vector2 lowest = game.PlaceOf("Shape CuddleBall");
        for (int i = 0; i < 4; i++)
        {
            game.Tap(lowest);
            game.Player.Frames(4);
        }

        game.Run(1);
        Assert.True(Panel("Choice of shop").IsShown);
        // A shop that had taken one of the taps would be loading its scene by now.
        Assert.False(SceneLoader.IsLoadingLevel());
    }

    [Fact]
    public void Where_rooms_do_not_say_what_they_lack_nothing_turns_the_view_to_them()
    {
        using GameRun game = new();
        Prefs.Delete(LeadingHand.LearntKey);
        // The hand is wanted, but with this variant the rooms show no shapes, so it has nothing to
        // turn the view to for 30 s.
        Variant.Choose(ConfigKey.AB_furniture_target, "1");
        game.Open("HouseInside");
        game.Run(1);
        Vector2 view = Camera.Main!.Owner.Place;
        game.Run(30);
        Assert.Equal(view, Camera.Main.Owner.Place);
    }

    [Fact]
    public void Whoever_puts_somebody_to_something_may_watch_before_the_hand_leads_on()
    {
        using GameRun game = new();
        Prefs.Delete(LeadingHand.LearntKey);
        CoinsDataStore.AddCoins(22);
        game.Open("HouseInside");
        game.Run(1);
        game.Bring("Mama", "WashingMachine");
        LocationPerson mama = game.Person("Mama");
        // Kept to notice when she is done: the loop ends as soon as her wish is another one or
        // none.
        WishBase washing = mama.CurrentWish!;
        while (mama.CurrentWish == washing)
        {
            game.Run(0.2f);
            Assert.False(FingerManager.IsAnyShown);
            Assert.True(Camera.Main!.View.Contains(mama.Owner.Place));
        }

        // The hand waits a little after she has finished too, and only then may the view leave
        // her.
        game.Run(2.5f);
        Assert.False(FingerManager.IsAnyShown);
        game.Until(() => !Camera.Main!.View.Contains(mama.Owner.Place), 8);
    }

    [Fact]
    public void While_the_hand_shows_something_the_view_goes_along_with_nobody()
    {
        using GameRun game = new();
        Prefs.Delete(LeadingHand.LearntKey);
        game.Open("HouseInside");
        game.Run(1);
        game.Bring("Mama", "SofaLagoon");
        // The order matters: the view is noted once the hand is out, and Mama is moved after that.
        // Before it the view would be free to follow her.
        game.Until(static () => Stage.Current.Find<Finger>() is not null);
        Vector2 view = Camera.Main!.Owner.Place;
        game.Find("Mama").Place = HousePlan.ToWorld(4, 30);
        game.Run(1);
        Assert.Equal(view, Camera.Main.Owner.Place);
    }

    /// <summary>The armchair is of the pouf's kind, but came with the house.</summary>
    [Fact]
    public void What_fills_no_shape_keeps_nobody_from_the_shop()
    {
        using GameRun game = new();
        // The armchair is owned and of the same kind, so a check by kind alone would take it for
        // the missing pouf and offer no shop.
        ProductCollection.Add(Products.Of(Thing.ArmchairLilac).Value.ParseProductSE());
        game.Open("HouseInside");
        game.Run(7);
        LookAt(game, RoomType.Hall);
        game.Tap("Shape PoufBerry");
        game.Run(1);
        Assert.True(Panel("Choice of shop").IsShown);
    }

    [Fact]
    public void Only_the_walls_of_the_room_in_view_go_pale_with_what_hangs_on_them()
    {
        using GameRun game = new();
        Begin(game, targets: "2", leads: "2");
        game.Open("HouseInside");
        game.Until(static () => Panel("Furniture Kitchen").IsShown);
        game.Run(1);
        Assert.Equal((0.2f, 1f), (Paleness("KitchenWindow"), Paleness("ParentsWindow")));

        // Pulls the view sideways by 600 pixels, until the parents' bedroom is the room being
        // asked about. The kitchen must then be opaque again.
        game.Drag(new Vector2(300, 60), new Vector2(900, 120), 1);
        game.Until(static () => Panel("Furniture BedroomParents").IsShown);
        game.Run(1);
        TileMap wall = Stage.Current.FindAll<TilemapChanger>().Find(static wall => wall.RoomType == RoomType.BedroomParents)!.Owner.Get<TileMap>()!;
        Assert.Equal((1f, 0.2f, 0.2f), (Paleness("KitchenWindow"), Paleness("ParentsWindow"), wall.Tint.A));
    }

    /// <summary>
    /// Returns the alpha, so 1 is fully visible and 0.2 is pale. Rounded so that it can be compared
    /// exactly once the fading is over.
    /// </summary>
    private static float Paleness(string window) => MathF.Round(RoomDecorController.Instance!.ProductGOs.First(piece => piece.Owner.Name == window).MainSprite!.Tint.A, 2);

    /// <summary>
    /// Sets the camera by hand. CameraObserve is switched off first and stays off, or it could take
    /// the view elsewhere while the panel of the room comes up.
    /// </summary>
    private static void LookAt(GameRun game, RoomType room)
    {
        CameraObserve.Instance!.Enabled = false;
        Camera.Main!.Owner.Place = game.Find($"Middle of {room}").Place;
        game.Run(1.5f);
    }

    private static UIPanelBase Panel(string name) => Part<UIPanelBase>(name);

    /// <summary>
    /// Returns the line that is switched on and off, not the OutlineRoom that owns it, so Active
    /// tells whether the frame is shown.
    /// </summary>
    private static SceneObject Outline(RoomType room) => Stage.Current.Find("Outlines")!.Find($"Outline {room}")!.Get<OutlineRoom>()!.outlineGO;

    /// <summary>
    /// Something that beats is above this scale for a part of each beat, so a single look can miss
    /// it. Callers ask again and again through Until.
    /// </summary>
    private static SceneObject? Beating(IEnumerable<SceneObject> things) => things.FirstOrDefault(static thing => thing.IsActive && thing.LocalScale.X > 1.03f);

    /// <summary>Through the shop that beats, to the piece that beats, and home.</summary>
    private static void Buy(GameRun game)
    {
        // Both are set inside the conditions below, so after Until they hold the very thing that
        // was found beating.
        SceneObject? shop = null, piece = null;
        game.Until(() => (shop = Beating(Stage.Current.FindAll<HolderTypeFurnitureButton>().Select(static button => button.Owner))) is not null);
        game.Tap(game.Player.PlaceOf(shop!));
        game.Until(static () => SceneLoader.GetCurrentScene() == Scenes.Supermarket_Base);
        // Time for the shop to settle before looking for the piece that beats among its shelves.
        game.Run(9);
        game.Until(() => (piece = Beating(Stage.Current.FindAll<Shelf>().Select(static shelf => shelf.ProductGO!.Owner))) is not null);
        game.Tap(game.Player.PlaceOf(piece!));
        game.Run(3);
        game.Tap("RopeButton/OK");
        game.Until(static () => SceneLoader.GetCurrentScene() == Scenes.HouseInside);
    }

    /// <summary>The view may have gone along with somebody.</summary>
    private static void LookAtKitchen(GameRun game)
    {
        // How far the kitchen lies from the middle of the screen. The finger goes the opposite
        // way: if it is 200 pixels to the right, the drag runs from x = 300 to x = 100. Up to 40
        // pixels are let pass.
        Vector2 lawn = new(300, 60), by = Camera.Main!.ToScreen(new Vector2(1.2f, -4.6f)) - game.Stage.Device.Screen / 2;
        if (by.Length() > 40)
            game.Drag(lawn, lawn - by, 1);
        game.Until(static () => Panel("Furniture Kitchen").IsShown);
    }
}
