using Leaflock.Content;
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

    private static void Own(Thing thing)
    {
        ProductSO product = Products.Of(thing);
        ProductCollection.Add(product.ParseProductSE());
    }
}
