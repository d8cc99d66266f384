/*
 * Plays whole shop visits in a simulated game and judges them by coins, inventory records and what
 * stands on the screen. All tests but the one about the family's entrance begin with GoShopping,
 * which fills the purse, chooses the room and opens the shop. Taps then drive the game, and time
 * is run on between them so that their effects can come about. Records and Read look at the
 * outcome, in memory and on disk.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Economy;

/// <summary>Visits to the furniture shop, by taps alone.</summary>
public sealed class ShopTests
{
    [Fact]
    public void What_is_paid_for_waits_in_the_inventory_at_home()
    {
        using GameRun game = new();
        // 40 less 18 for the wardrobe is 22, less 10 for the bed is 12, and the returned wardrobe
        // brings its 18 back, so the counter shows 30.
        GoShopping(game, RoomType.QXRoom, coins: 40);
        game.Tap("WardrobeRocket");
        Assert.Equal(22, CoinsDataStore.LoadCoins());
        Assert.True(game.Find<CharacterAnimations>("Tavi").IsActing);
        game.Run(2);
        game.Tap("BedRocket");
        game.Run(2);
        game.Tap("Wanted WardrobeRocket"); // gives it back
        game.Run(2);
        Assert.Equal("30", game.Text("Coin counter/Number"));

        game.Tap("RopeButton/OK");
        game.Until(static () => SceneLoader.GetCurrentScene() == Scenes.HouseInside);
        game.Run(1);
        Assert.Equal(ProductParamState.NotCreated, Assert.Single(Records(Thing.BedRocket)).productState);
        Assert.Empty(Records(Thing.WardrobeRocket));
        Assert.True(game.Find("Inventory/BedRocket").IsActive);
    }

    [Theory]
    [InlineData("1")]
    [InlineData("2")] // would offer coins, but has no advertisements
    public void Too_few_coins_buy_nothing_and_please_nobody(string offersCoins)
    {
        using GameRun game = new();
        // One coin short of the wardrobe's 18. The variant is chosen in the callback so that it is
        // set before the shop opens.
        GoShopping(game, RoomType.QXRoom, coins: 17, () => Variant.Choose(ConfigKey.AB_ads_money, offersCoins));
        game.Run(4);
        game.Tap("WardrobeRocket");
        Assert.False(game.Find<CharacterAnimations>("Tavi").IsActing);
        Assert.True(game.Find<Voice>("Mama").IsTalkingNow);
        game.Run(1);
        Assert.Equal((17, 0), (CoinsDataStore.LoadCoins(), Records(Thing.WardrobeRocket).Count));
        game.Tap("FireEngine"); // 6, and that one can be had
        Assert.Equal((11, 1), (CoinsDataStore.LoadCoins(), Records(Thing.FireEngine).Count));
    }

    [Fact]
    public void Where_everything_costs_the_same_a_piece_given_back_brings_what_it_cost()
    {
        using GameRun game = new();
        // Five pieces at 10 take 65 down to 15. The fifth purchase lifts the price to 15 for what
        // is on the shelves, but a bought piece keeps the 10 it was paid with, so the return makes
        // 25 and not 30.
        GoShopping(game, RoomType.QXRoom, coins: 65, static () => Variant.Choose(ConfigKey.AB_Price_up, "2"));
        foreach (string piece in new[] { "BedRocket", "FireEngine", "RaceCar", "BedMoon", "WardrobeRocket" })
        {
            game.Tap("Goods/" + piece);
            game.Run(2);
        }

        Assert.Equal(15, CoinsDataStore.LoadCoins());
        Assert.Equal(("10", "15"), (game.Text("Wanted BedRocket/Number"), game.Text("Goods/BedRocket/Tag/Number")));
        game.Tap("Wanted WardrobeRocket"); // the last of a full cart
        game.Run(1);
        Assert.Equal(25, CoinsDataStore.LoadCoins());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)] // as older games left it when the bed was given back
    public void The_first_trip_sells_nothing_but_the_bed_it_is_for(bool countsAsLearnt)
    {
        using GameRun game = new();
        // 40 less 10 for the bed and 6 for the fire engine is 24, so the tap on the fire engine
        // before the bed is bought must cost nothing.
        GoShopping(game, RoomType.QXRoom, coins: 40, () =>
        {
            Leaflock.Demo.AfterStory.ForgetBed();
            if (countsAsLearnt)
                Prefs.SetInt(ShopTutorState.TutorialCompleteKey, 1);
        });
        Assert.True(game.Find<UIPanelProducts>("Shopping list").IsShown);
        game.Tap("FireEngine");
        game.Run(0.1f);
        Assert.NotEqual(0, game.Find("Goods/FireEngine").Get<Shelf>()!.ProductGO!.Owner.Angle); // it shakes its head
        game.Run(1);
        Assert.Equal(40, CoinsDataStore.LoadCoins());
        game.Tap("Goods/BedMoon");
        game.Run(3);
        Assert.False(game.Find<UIPanelProducts>("Shopping list").IsShown);
        game.Tap("FireEngine");
        Assert.Equal(24, CoinsDataStore.LoadCoins());
    }

    [Fact]
    public void Of_two_pieces_tapped_at_once_one_is_taken()
    {
        using GameRun game = new();
        GoShopping(game, RoomType.QXRoom, coins: 100);
        Vector2 first = game.PlaceOf("RaceCar"), second = game.PlaceOf("FireEngine");
        // Both fingers go down in one frame and up in the next, so two taps end at the same time.
        // The 100 coins would pay for both pieces, so it isn't the price that keeps it to one.
        foreach (TouchPhase phase in new[] { TouchPhase.Began, TouchPhase.Ended })
        {
            game.Stage.Input.PutFinger(0, phase, first);
            game.Stage.Input.PutFinger(1, phase, second);
            game.Player.Frames(1);
        }

        game.Run(1);
        Assert.Equal(1, Records(Thing.RaceCar).Count + Records(Thing.FireEngine).Count);
    }

    [Fact]
    public void Coins_and_furniture_are_never_written_one_without_the_other()
    {
        string file = Path.Combine(Directory.CreateTempSubdirectory("leaflock-").FullName, "preferences.json");
        using GameRun game = new(preferences: new PreferenceStore(file));
        // The bed costs exactly these 10 coins, so the file may show just two pairs: 10 without
        // the bed and 0 with it. Half a save caught on disk would appear as a third pair.
        GoShopping(game, RoomType.QXRoom, coins: 10);
        List<(int, bool)> seen = [];
        game.Player.AfterFrame = () => Read(file, seen);
        game.Tap("BedRocket");
        game.Until(() => seen.LastOrDefault() == (0, true), 300);
        game.Run(1);
        game.Tap("Wanted BedRocket");
        game.Until(() => seen[^1] == (10, false), 300);
        game.Player.AfterFrame = null;
        Assert.Equal([(10, false), (0, true)], seen.Distinct());
        Directory.Delete(Path.GetDirectoryName(file)!, recursive: true);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)] // without the one who leads, it is over when all are in
    public void The_first_time_the_family_walks_in_through_the_doors(bool hasTavi)
    {
        using GameRun game = new();
        // GoShopping would mark the entrance as completed, and the entrance is what is tested
        // here, so coins and room are set by hand.
        CoinsDataStore.AddCoins(10);
        Prefs.SetInt(SupermarketLevelFactory.KeyForLoadSupermarketType, (int)RoomType.Hall);
        game.Open("Supermarket_Base");
        if (!hasTavi)
            LocPersonsHolder.GetAll().RemoveAll(static person => person.Character.CharacterType == CharacterType.Tavi);
        game.Tap("CuddleBall"); // not yet
        game.Until(static () => Prefs.Has(PersonsIncomeState.CompletedKey), 8);
        Assert.Equal(10, CoinsDataStore.LoadCoins());
        game.Run(2.5f);
        Assert.DoesNotContain(false, LocPersonsHolder.GetAll().Select(static person => Stage.Current.Floor.Contains(person.Owner.Place)));
        game.Tap("CuddleBall");
        Assert.Equal(4, CoinsDataStore.LoadCoins());
    }

    [Theory]
    [InlineData(1024, 768)]
    [InlineData(1920, 1080)]
    [InlineData(800, 1280)]
    public void The_family_follows_the_view_to_the_last_shelf_and_keeps_to_the_aisle(int wide, int high)
    {
        using GameRun game = new();
        game.Stage.Device.Screen = new Vector2(wide, high);
        GoShopping(game, RoomType.Outdoors, coins: 100);
        game.Run(1);
        // Looked at after each frame, so that a short step off the aisle fails the test even if
        // everybody ends up well placed.
        game.Player.AfterFrame = static () =>
            Assert.DoesNotContain(false, LocPersonsHolder.GetAll().Select(static person => Stage.Current.Floor.Nearest(person.Owner.Place, 0.05f, out _)));
        Camera.Main!.Owner.Place = ShelvesController.Instance!.AllShelves.MaxBy(static shelf => shelf.Owner.Place.X)!.Owner.Place;
        game.Run(0.6f);
        game.Tap("Tavi"); // who is stopped by a finger goes on
        game.Run(12);
        game.Player.AfterFrame = null;
        Assert.Empty(LocPersonsHolder.GetAll().Where(static person => !Camera.Main!.View.Contains(person.Owner.Place)).Select(static person => person.Owner.Name));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Wherever_the_player_looks_the_family_hides_neither_prices_nor_faces(int seed)
    {
        using GameRun game = new(seed);
        GoShopping(game, RoomType.Hall, coins: 100);
        // The views go left twice and then back to the right, so the family has to come from both
        // sides. The 15 seconds let people settle before anything is checked.
        foreach (float x in new[] { 24, 12, 4, 18 })
        {
            Camera.Main!.Owner.Place = HousePlan.ToWorld(x, ShopPlan.AisleMiddle);
            game.Run(15);
            List<LocationPerson> people = LocPersonsHolder.GetAll();
            foreach (ShelfPrice price in game.Stage.FindAll<ShelfPrice>())
                Assert.DoesNotContain(people, person => Hides(person, price.Owner.Place));
            foreach (LocationPerson one in people)
                Assert.DoesNotContain(people, person => person != one && Hides(person, one.Character.BoneFollowerHolder!.HeadBoneFollower.Owner.Place));
        }
    }

    /// <summary>
    /// No room at all and a number outside the enum must both end in a shop that sells the same
    /// pouf.
    /// </summary>
    [Theory]
    [InlineData(RoomType.None, Thing.PoufBerry)]
    [InlineData(RoomType.Roof, Thing.Trampoline)]
    [InlineData((RoomType)77, Thing.PoufBerry)] // of a newer game
    public void Every_saved_room_opens_a_shop(RoomType room, Thing sold)
    {
        using GameRun game = new();
        GoShopping(game, room, coins: 0);
        Assert.Contains(ShelvesController.Instance!.AllShelves, shelf => shelf.ProductSO == (ProductSO)Products.Of(sold));
    }

    /// <summary>More than its edge.</summary>
    private static bool Hides(LocationPerson person, Vector2 thing)
    {
        // A person covers a strip one unit wide, from the feet to 0.6 above the head bone, borders
        // excluded. With the feet at (2, 1) and the head at height 3, a tag at (2.4, 3.5) is
        // hidden and one at (2.6, 3.5) is free.
        Vector2 fromFeet = thing - person.Owner.Place;
        return Math.Abs(fromFeet.X) < 0.5f && fromFeet.Y > 0 && thing.Y < person.Character.BoneFollowerHolder!.HeadBoneFollower.Owner.Place.Y + 0.6f;
    }

    /// <summary>
    /// Opens the shop with the family's entrance already counted as done. The given step runs in
    /// the main menu, after coins and room are stored and ahead of the shop, so it can change what
    /// the shop reads when it opens. Without such a step the shop is opened straight away.
    /// </summary>
    private static void GoShopping(GameRun game, RoomType room, int coins, Action? before = null)
    {
        CoinsDataStore.AddCoins(coins);
        Prefs.SetInt(PersonsIncomeState.CompletedKey, 1);
        Prefs.SetInt(SupermarketLevelFactory.KeyForLoadSupermarketType, (int)room);
        if (before is not null)
        {
            game.Open("MainMenu");
            before();
        }

        game.Open("Supermarket_Base");
        game.Run(0.2f);
    }

    /// <summary>
    /// Coins and bed come out of one read of the text, so a pair shows a single state of the file.
    /// When the file can't be read no pair is added, and the next frame tries again.
    /// </summary>
    private static void Read(string file, List<(int, bool)> seen)
    {
        try
        {
            string disk = File.ReadAllText(file);
            seen.Add((disk.Contains("\"COINS_KEY\": 10") ? 10 : 0, disk.Contains(nameof(Thing.BedRocket))));
        }
        catch (IOException)
        {
            // Just between the old file and the new one.
        }
    }

    /// <summary>
    /// The returned flag is left aside, because callers count the records: a piece nobody owns has
    /// to give an empty list.
    /// </summary>
    private static List<ProductParamSE> Records(Thing thing)
    {
        ProductCollection.TryGetParams(Products.Of(thing), out List<ProductParamSE> records);
        return records;
    }
}
