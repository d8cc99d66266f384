/*
 * Checks the coins that advertisements pay, in the house and on leaving the shop with an empty
 * purse. Advertisements have to be allowed before the scene opens, and the local service then
 * plays the advertiser with the answer a test sets. Each test starts a GameRun of its own, and the
 * purse is read from the coin store at the end.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Economy;

/// <summary>Big coins in the house that an advertisement pays.</summary>
public sealed class AdvertisingTests
{
    [Fact]
    public void Without_advertisements_there_are_no_coins_that_pay_nothing()
    {
        using GameRun game = new();
        game.Open("HouseInside");
        game.Run(1);
        Assert.Empty(game.Stage.FindAll<AdsCoin>(alsoInactive: true));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_coin_pays_who_watches_to_the_end_and_comes_again_with_free_play(bool isWatched)
    {
        using GameRun game = new();
        Advertisers.Allow(AdTypeFlags.Everything);
        game.Open("HouseInside");
        game.Run(5.5f);
        List<AdsCoin> coins = game.Stage.FindAll<AdsCoin>();
        Assert.Equal(2, coins.Count);

        game.Tap(game.Player.PlaceOf(coins[0].Owner));
        // 5 seconds are enough to watch to the end; otherwise the advertisement is closed after
        // 1.5 and must pay nothing.
        game.Run(isWatched ? 5 : 1.5f);
        if (!isWatched)
            game.Tap("Advertisement/Close");
        game.Run(1);
        Assert.True(isWatched ? CoinsDataStore.LoadCoins() is >= 6 and <= 14 : CoinsDataStore.LoadCoins() == 0);
        // The tapped coin is gone in both cases, even unpaid. SpawnCoins fills the empty place and
        // leaves the other coin alone, which makes two again.
        Assert.Single(game.Stage.FindAll<AdsCoin>());
        game.Stage.Find<AdsCoinsService>()!.SpawnCoins();
        Assert.Equal(2, game.Stage.FindAll<AdsCoin>().Count);
    }

    /// <summary>
    /// Coins come in the first case alone, 5 to 8 of them. Closing early, a broken or missing
    /// advertisement and a refusal all leave 0, but still have to lead out of the shop.
    /// </summary>
    [Theory]
    [InlineData("Watch", AdAnswer.Shows, false, 5, 8)]
    [InlineData("Watch", AdAnswer.Shows, true, 0, 0)]
    [InlineData("Watch", AdAnswer.BreaksOff, false, 0, 0)]
    [InlineData("Watch", AdAnswer.NothingLoaded, false, 0, 0)]
    [InlineData("Close", AdAnswer.Shows, false, 0, 0)]
    public void Who_leaves_the_shop_with_an_empty_purse_is_offered_coins_and_comes_home_whatever_the_answer(
        string choice, AdAnswer answer, bool isClosedEarly, int least, int most)
    {
        using GameRun game = new();
        LocalMediation service = Advertisers.Allow(AdTypeFlags.Everything);
        game.Open("MainMenu");
        game.Run(5.5f);
        // Says where the player came from, and so where leaving the shop has to end.
        Game.Buffer.LastGameScene = Scenes.OutDoors;
        Prefs.SetInt(PersonsIncomeState.CompletedKey, 1);
        game.Open("Supermarket_Base");
        game.Run(3);
        game.Tap("RopeButton/OK");
        game.Run(2);
        Assert.Equal(Scenes.Supermarket_Base, SceneLoader.GetCurrentScene());
        service.Answer = answer;
        game.Tap("RewardCoinsPanel/" + choice);
        if (isClosedEarly)
        {
            game.Run(1);
            game.Tap("Advertisement/Close");
        }

        game.Until(static () => SceneLoader.GetCurrentScene() == Scenes.OutDoors);
        Assert.InRange(CoinsDataStore.LoadCoins(), least, most);
    }
}
