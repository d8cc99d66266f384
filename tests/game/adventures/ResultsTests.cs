/*
 * Checks how points turn into stars and coins, and that the coins reach the store at home exactly
 * once, whichever way the player leaves. The constructor opens the main menu and then a gallery
 * scene that holds a results manager. Finish sets the points and shows the window. After that the
 * tests compare the global balance, the player's balance and the stored coins as time and scenes
 * move on.
 */
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;
using Leaflock.Tests.Minigames;

namespace Leaflock.Tests;

public sealed class ResultsTests : IDisposable
{
    private readonly GameRun _run = new();

    public ResultsTests()
    {
        _run.Open("MainMenu");
        _run.Player.Open(AdventureGallery.Template);
        _run.Run(0.5f);
    }

    public void Dispose() => _run.Dispose();

    /// <summary>
    /// Nine points lie just under the first star. The next stars come at 10, 20 and 30 points, and
    /// the coins grow by 3, then 6, then 9.
    /// </summary>
    [Theory]
    [InlineData(9, 0, 0)]
    [InlineData(10, 1, 3)]
    [InlineData(20, 2, 9)]
    [InlineData(30, 3, 18)]
    public void Points_become_stars_and_coins_that_are_paid_once_at_home(int points, int stars, int coins)
    {
        GameLevelProgressManager results = Finish(points);
        // The whole sum is in the global balance at once, before the window has counted anything
        // out. That is why leaving early loses nothing.
        Assert.Equal(coins, BalanceManager.GetBalanceGlobal());
        _run.Run(9);

        Assert.Equal(stars, results.StarsInResult());
        Assert.Equal(stars, results.stars.Count(static star => star.star.Owner.Active));
        Assert.Equal(coins, BalanceManager.PlayerBalance);

        int before = CoinsDataStore.LoadCoins();
        _run.Tap("Continue");
        _run.Until(static () => SceneLoader.GetCurrentScene() == Scenes.HouseInside);
        _run.Run(4);
        Assert.Equal(before + coins, CoinsDataStore.LoadCoins());

        // A second visit home must add nothing, or the same game would be paid twice.
        _run.Open("HouseInside");
        _run.Run(3);
        Assert.Equal(before + coins, CoinsDataStore.LoadCoins());
    }

    [Theory]
    [InlineData(0.1f)]
    [InlineData(3.3f)] // while the coins are counted
    public void Who_leaves_early_by_escape_has_earned_it_all(float after)
    {
        Finish(30);
        _run.Run(after);
        int before = CoinsDataStore.LoadCoins();

        _run.Player.Press(Key.Escape);
        _run.Until(static () => SceneLoader.GetCurrentScene() == Scenes.HouseInside);
        _run.Run(0.5f);
        // Home is left after 0.5, yet all 18 coins must be stored and both balances emptied.
        _run.Open("OutDoors"); // off again before the coins could drop

        Assert.Equal(before + 18, CoinsDataStore.LoadCoins());
        Assert.Equal(0, BalanceManager.GetBalanceGlobal());
        Assert.Equal(0, BalanceManager.PlayerBalance);
    }

    [Fact]
    public void Of_two_pictures_pressed_at_once_one_is_opened()
    {
        Finish(30);
        _run.Run(9);
        Fingers.TapBoth(_run, "To TreasureMap", "To SeaBattle");
        _run.Until(() => _run.Stage.Scene.Name == "TreasureMap" && !SceneLoaderBase.IsLoadingLevel());
    }

    [Fact]
    public void The_pause_menu_leads_home_too()
    {
        _run.Tap("Pause");
        _run.Run(0.5f);
        _run.Tap("Home");

        _run.Until(static () => SceneLoader.GetCurrentScene() == Scenes.HouseInside);
    }

    [Fact]
    public void Money_is_spent_only_once()
    {
        BalanceManager.AddBalance(10);
        BalanceManager.SaveBalanceGlobal();

        // Asking for 11 of 10 is refused and takes nothing, so 4 can still be spent and 6 remain
        // in both balances.
        Assert.False(BalanceManager.SpendBalance(11));
        Assert.True(BalanceManager.SpendBalance(4));

        Assert.Equal(6, BalanceManager.PlayerBalance);
        Assert.Equal(6, BalanceManager.GetBalanceGlobal());
    }

    private static GameLevelProgressManager Finish(int points)
    {
        GameLevelProgressManager results = GameLevelProgressManager.Instance!;
        // Five points too many are added and taken away again, so subtraction is tried in every
        // case. The window is asked for twice, and the expected coins hold only if the second call
        // pays nothing.
        results.AddPoints(points + 5);
        results.SubtractPoitns(5);
        results.ShowResultsWindow();
        results.ShowResultsWindow();
        return results;
    }
}
