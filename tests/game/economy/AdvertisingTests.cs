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
        Advertisers.Allow(AdTypeFlags.Rewarded);
        game.Open("HouseInside");
        game.Run(5.5f);
        List<AdsCoin> coins = game.Stage.FindAll<AdsCoin>();
        Assert.Equal(2, coins.Count);

        game.Tap(game.Player.PlaceOf(coins[0].Owner));
        game.Run(isWatched ? 5 : 1.5f);
        if (!isWatched)
            game.Tap("Advertisement/Close");
        game.Run(1);
        Assert.True(isWatched ? CoinsDataStore.LoadCoins() is >= 6 and <= 14 : CoinsDataStore.LoadCoins() == 0);
        Assert.Single(game.Stage.FindAll<AdsCoin>());
        game.Stage.Find<AdsCoinsService>()!.SpawnCoins();
        Assert.Equal(2, game.Stage.FindAll<AdsCoin>().Count);
    }

    [Theory]
    [InlineData("Watch", 5, 8)]
    [InlineData("Close", 0, 0)]
    public void The_offer_on_the_way_out_of_the_shop_leads_home_whatever_the_answer(string answer, int least, int most)
    {
        using GameRun game = new();
        Advertisers.Allow(AdTypeFlags.Rewarded);
        game.Open("MainMenu");
        game.Run(5.5f);
        Game.Buffer.LastGameScene = Scenes.OutDoors;
        Prefs.SetInt(PersonsIncomeState.CompletedKey, 1);
        game.Open("Supermarket_Base");
        game.Stage.Find<ShowCoinsRewardPanelState>()!.StartState();
        game.Run(2);
        game.Tap("RewardCoinsPanel/" + answer);
        game.Until(static () => SceneLoader.GetCurrentScene() == Scenes.OutDoors);
        Assert.InRange(CoinsDataStore.LoadCoins(), least, most);
    }
}
