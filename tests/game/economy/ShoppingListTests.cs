/*
 * Follows shopping missions from the decision to start one, through the dream that announces it,
 * to the purchase that completes it. A mission of three items made by hand serves the first two
 * tests, and the game's own bed mission serves the last, which walks from menu to shop, home and
 * back. The tests work on one GameRun, which is new for each case because the test framework
 * creates the class anew.
 */
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Economy;

/// <summary>What the family sets out to buy.</summary>
public sealed class ShoppingListTests : IDisposable
{
    private readonly GameRun _game = new();

    private readonly ShoppingMissionSOManyItems _several = new()
    {
        _indexIdSO = 900, _missionGoals = [Products.Of(Thing.BedRocket), Products.Of(Thing.WardrobeRocket), Products.Of(Thing.PedalCar)],
        _mission = new Template<ShoppingMission>("Test/Dream", static () => new SceneObject("Dream") { Components = { new ShoppingMissionManyItems() } }),
    };

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(49, true)] // 18 and 30 are left to pay
    [InlineData(48, false)]
    public void Nobody_is_sent_to_buy_several_things_without_the_coins_for_all_that_is_missing(int coins, bool isSent)
    {
        // The owned bed must drop out of the sum: with its 10 coins counted, 49 wouldn't do. The
        // coins must also exceed the 48 still to pay, as exactly 48 sends nobody.
        Own(Thing.BedRocket);
        CoinsDataStore.AddCoins(coins);
        _game.Open("HouseInside");
        Assert.Equal(isSent, _several.IsMissionCanBeStarted(out _));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Somebody_free_dreams_of_them_and_with_everybody_busy_nobody_does(bool isFree)
    {
        _game.Open("HouseInside");
        LocPersonsHolder.GetAll().ForEach(person => person.Busy = !isFree);
        _several.StartMission();
        _game.Run(0.5f);
        Assert.Equal(isFree, LocPersonsHolder.GetAll().Exists(static person => person.Character.CloudWish is { IsActive: true }));
    }

    [Fact]
    public void The_bed_is_ticked_off_when_it_is_paid_for_and_wanted_again_when_it_is_given_back()
    {
        ShoppingMissionSO bed = Resources.Asset<ShoppingMissionSO>("Shopping/MoonBed")!;
        Prefs.SetInt(PersonsIncomeState.CompletedKey, 1);
        // One coin short of the bed's 10, so the first tap must leave the mission open, and the
        // coin added later makes the same tap succeed.
        CoinsDataStore.AddCoins(9);
        GoShopping(isFirst: true);
        _game.Tap("BedMoon");
        _game.Run(1);
        Assert.False(bed.IsMissionCompleted());

        CoinsDataStore.AddCoins(1);
        _game.Tap("BedMoon");
        Assert.True(bed.IsMissionCompleted());
        _game.Run(2);
        _game.Tap("Wanted BedMoon");
        _game.Run(1);
        Assert.False(bed.IsMissionCompleted());

        // At home its ghost stands there as before.
        _game.Tap("RopeButton/OK");
        _game.Until(static () => SceneLoader.GetCurrentScene() == Scenes.HouseInside);
        GoShopping(isFirst: false);
        _game.Tap("BedMoon");
        _game.Run(1);
        Assert.True(bed.IsMissionCompleted());
        Assert.True(ProductCollection.ContainsItem(Products.Of(Thing.BedMoon), out _));
    }

    /// <summary>
    /// The first trip comes from the main menu through the trip's template. A later one starts in
    /// the scene that is open, so the game must already be at home, where the cart is tapped.
    /// </summary>
    private void GoShopping(bool isFirst)
    {
        if (isFirst)
        {
            _game.Open("MainMenu");
            _game.Player.Open(ShoppingTrip.Template);
        }

        _game.Run(3);
        _game.Tap("Cart");
        _game.Until(static () => SceneLoader.GetCurrentScene() == Scenes.Supermarket_Base);
        _game.Run(2);
    }

    /// <summary>
    /// Puts the piece into the collection without a shop or a payment, so the coins stay as the
    /// test sets them.
    /// </summary>
    private static void Own(Thing thing)
    {
        ProductSO product = Products.Of(thing);
        ProductCollection.Add(product.ParseProductSE());
    }
}
