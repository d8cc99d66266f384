/*
 * Checks that coins are paid exactly once, whether they are tapped, left lying, still flying or
 * cut off by a change of scene, and that purse and counter keep within their limits. The
 * constructor opens the house, where CoinsController drops the coins and CoinsSystem shows the
 * count. The tests choose the moment by letting time run and then compare with CoinsDataStore,
 * which outlasts the scene.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Economy;

public sealed class CoinTests : IDisposable
{
    private readonly GameRun _game = new();

    public CoinTests() => _game.Open("HouseInside");

    private SceneCoin? Lying => _game.Stage.FindAll<SceneCoin>().FirstOrDefault();

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// Left alone, a coin is still unpaid after 6.5 seconds and paid by 9.5; with immediately it is
    /// paid by 3.2.
    /// </summary>
    [Theory]
    [InlineData(false, 6.5f, 0)]
    [InlineData(false, 9.5f, 3)]
    [InlineData(true, 3.2f, 3)]
    public void A_coin_that_nobody_taps_pays_by_itself(bool immediately, float seconds, int coins)
    {
        CoinsController.Instance!.SpawnCoins(Camera.Main!.Owner.Place, 3, immediately);
        _game.Run(seconds);
        Assert.Equal(coins, CoinsDataStore.LoadCoins());
    }

    [Theory]
    [InlineData(0, false)] // it lies there
    [InlineData(0.1f, true)] // its coins have just set off
    [InlineData(1.4f, true)] // they are about to arrive
    public void Leaving_the_house_loses_no_coin_and_pays_none_twice(float afterTap, bool isTapped)
    {
        CoinsController.Instance!.SpawnCoins(Camera.Main!.Owner.Place, 2, immediatelyPickUp: false);
        _game.Run(2);
        if (isTapped)
            _game.Tap(Camera.Main!.ToScreen(Lying!.Owner.Place));
        _game.Run(afterTap);

        _game.Open("MainMenu");
        // No time runs after the menu opens, so what was lying or flying has to be in the purse as
        // soon as the house is gone, and not a second time.
        Assert.Equal(2, CoinsDataStore.LoadCoins());
    }

    [Fact]
    public void Where_no_coin_can_lie_about_it_is_paid_at_once()
    {
        CoinsController elsewhere = new();
        _game.Open("BareStage");
        _game.Stage.Scene.Children.Add(new SceneObject("Coins") { Components = { elsewhere } });
        _game.Run(0.1f);
        elsewhere.SpawnCoins(default, 3, immediatelyPickUp: false);
        // This stage is bare and no frame runs after the call, so the 3 coins must be paid within
        // SpawnCoins itself.
        Assert.Equal(3, CoinsDataStore.LoadCoins());
    }

    [Fact]
    public void A_coin_tapped_at_the_last_moment_takes_no_later_one_along()
    {
        Vector2 place = Camera.Main!.Owner.Place;
        CoinsController.Instance!.SpawnCoins(place, 2, immediatelyPickUp: false);
        // At 6.85 seconds the coin is about to pay by itself. A new one appears 0.28 seconds after
        // the tap, and the end of the old one must not sweep it up: 2 and 3 make 5.
        _game.Run(6.85f);
        _game.Tap(Camera.Main.ToScreen(Lying!.Owner.Place));
        _game.Run(0.28f);
        CoinsController.Instance.SpawnCoins(place, 3, immediatelyPickUp: false);
        _game.Run(10);
        Assert.Equal(5, CoinsDataStore.LoadCoins());
    }

    [Theory]
    [InlineData(0)] // some haven't set off
    [InlineData(1.1f)] // all are in the air
    [InlineData(3)]
    public void A_reward_on_its_way_is_paid_once_whenever_the_scene_ends(float seconds)
    {
        // 10 and 2 make a reward of 20, whatever part of it has set off or arrived when the scene
        // ends.
        CoinsController.Instance!.SpawnCoinsFromPanel(10, 2, default, CoinsSystem.Instance!.GetWorldPosition());
        _game.Run(seconds);
        _game.Open("MainMenu");
        Assert.Equal(20, CoinsDataStore.LoadCoins());
    }

    [Fact]
    public void The_counter_always_ends_at_what_is_there_and_never_below_nothing()
    {
        CoinsSystem.Instance!.AddCoins(30, playSound: true);
        _game.Run(0.2f);
        // The second sum arrives while the counter still runs up to the first, and it has to end
        // at 35. Taking 50 from that stops at 0 in counter and purse alike.
        CoinsSystem.Instance.AddCoins(5, playSound: true);
        _game.Run(1);
        Assert.Equal("35", _game.Text("Coin counter/Number"));

        CoinsSystem.Instance.RemoveCoins(50);
        _game.Run(2);
        Assert.Equal("0", _game.Text("Coin counter/Number"));
        Assert.Equal(0, CoinsDataStore.LoadCoins());
    }

    [Theory]
    [InlineData(int.MaxValue, 0, 5, int.MaxValue)]
    [InlineData(int.MaxValue, int.MaxValue, 5, int.MaxValue)]
    [InlineData(int.MinValue, int.MinValue, 5, 5)] // left by a purse that once ran over
    public void A_purse_never_runs_over(int owned, int owed, int more, int left)
    {
        // Written straight into the preferences, past the checks of the stores, to get values that
        // adding coins could not leave behind. LoadBalanceData has to follow, so that the balance
        // in memory starts from them.
        Prefs.SetInt("COINS_KEY", owned);
        Prefs.SetInt("COINS_OWED", owed);
        Prefs.SetInt(BalanceManager.PiratesLocalMoney_KEY, owned);
        BalanceManager.LoadBalanceData();

        CoinsDataStore.Owe(more);
        CoinsDataStore.PayOwed();
        CoinsDataStore.AddCoins(more);
        BalanceManager.SaveBalanceGlobal(more);
        BalanceManager.AddBalance(more);

        // At the top a sum stays at int.MaxValue and doesn't wrap round. A negative purse counts
        // as empty: it ends at 5.
        Assert.Equal(left, CoinsDataStore.LoadCoins());
        Assert.Equal((left, left), (BalanceManager.PlayerBalance, BalanceManager.GetBalanceGlobal()));
    }

    [Fact]
    public void A_counter_that_was_switched_off_while_it_counted_shows_what_is_there()
    {
        SceneObject counter = CoinsSystem.Instance!.Owner;
        CoinsSystem.Instance.AddCoins(50, playSound: true);
        _game.Run(0.2f);
        counter.Active = false;
        // No frame runs between switching on and reading, so the counter must show 50 at once and
        // not resume its count.
        counter.Active = true;
        Assert.Equal("50", _game.Text("Coin counter/Number"));
    }

    [Fact]
    public void Coins_fly_to_the_counter_also_when_the_house_was_pushed()
    {
        // The drag shifts the view, so a world position worked out earlier would now miss the
        // counter's icon.
        _game.Drag(new Vector2(700, 60), new Vector2(400, 60));
        _game.Run(1);
        Vector2 counter = Camera.Main!.ToScreen(CoinsSystem.Instance!.GetWorldPosition());
        Assert.Equal(0, Vector2.Distance(_game.PlaceOf("Coin counter/Icon"), counter), 1f);
    }
}
