/*
 * Tests what happens after a small game: the result panel, the experience it brings, and the bar
 * that offers a gift at 100. Open prepares a saved amount and the result screen, and End reports a
 * result and lets the panel appear. Experience is stored as soon as the game is over, while the
 * bar catches up later, so Saved and Bar are checked separately. The restart is replaced by a
 * counter, so _restarts tells how often another round was asked for.
 */
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Party;

/// <summary>Who has won, what it brought, and the bar that pays when it is full.</summary>
public sealed class PrizeTests : IDisposable
{
    private readonly GameRun _game = new();
    private MiniGameOverService _over = null!;
    private int _restarts;

    private UIExperienceLine Bar => _over._experienceLine;

    /// <summary>
    /// Read from the store at each use, so it shows what would survive leaving the game, whatever
    /// the bar shows.
    /// </summary>
    private static float Saved => ExperienceSaveManager.LoadResult().experience;

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// The panel shows whole stars, 33 for 33.4, while the exact amount is saved. A draw names no
    /// winner and gives no crown but still brings its experience.
    /// </summary>
    [Theory]
    [InlineData(3, 1, 33.4f, "Player 1 Win", "+33", true, false)]
    [InlineData(1, 3, 10.02f, "Player 2 Win", "+10", false, true)]
    [InlineData(6, 6, 25, "", "+25", false, false)]
    public void The_winner_has_the_crown(int first, int second, float won, string line, string stars, bool isFirst, bool isSecond)
    {
        Open();
        End(first, second, won);

        UIMiniGameWinPanel panel = _over._uIMiniGameWinPanel;
        Assert.Equal((line, stars, $"{first}", $"{second}"), (panel._textwin.Text, panel._textExperience.Text, panel._textPlayer1.Text, panel._textPlayer2.Text));
        Assert.Equal((isFirst, isSecond), (panel._iconWinPlayer1.Enabled, panel._iconWinPlayer2.Enabled));
        Assert.Equal(won, Saved, 0.01f); // before anybody has pressed anything
    }

    [Fact]
    public void The_winner_is_named_in_the_players_language()
    {
        Open();
        LocalizationManager.SetLanguage(Languages.Language.Russian);
        End(1, 3, 0);
        Assert.Equal("Второй победил!", _over._uIMiniGameWinPanel._textwin.Text);
    }

    [Fact]
    public void The_bar_fills_and_its_gift_pays_into_the_purse()
    {
        Open(saved: 95);
        Assert.False(Bar._rewardButton.Button.Interactable);
        // At 95 the gift can't be had yet, and a tap on it merely makes it wag.
        _game.Tap("Result/Gift");
        _game.Run(0.1f);
        Assert.NotEqual(0, Bar._rewardButton.Owner.Angle); // it shakes its head
        End(1, 3, 10.02f);
        // The 10.02 are already saved, but the bar stays at 95 until the player goes on.
        Assert.Equal(0.95f, Bar._progressLine.FillAmount, 0.001f);

        _game.Tap("Result/Again");
        // 95 + 10.02 passes 100, so the gift opens. The next round must wait for the bar and come
        // a little later, once.
        _game.Until(() => Bar._rewardButton.Button.Interactable, 1);
        Assert.Equal(0, _restarts);
        _game.Run(0.6f);
        Assert.Equal(1, _restarts);

        End(3, 1, 0);
        _game.Tap("Result/Gift");
        // The second tap must pay nothing: 105.02 - 100 leaves 5.02, and one gift is 30 coins.
        _game.Tap("Result/Gift");
        Assert.Equal(5.02f, Saved, 0.01f);
        // Right after the tap part of the coins may still be owed, so purse and debt are added.
        // Later the purse alone must hold them.
        Assert.Equal(30, CoinsDataStore.LoadCoins() + Prefs.GetInt("COINS_OWED"));
        _game.Run(4);
        Assert.Equal(30, CoinsDataStore.LoadCoins());
    }

    [Fact]
    public void Two_games_at_once_and_a_gift_in_between_lose_nothing()
    {
        Open(saved: 90);
        Bar.AddExperience(33);
        _game.Run(0.1f);
        // The second amount arrives while the bar is still filling for the first. 90 + 33 + 20 is
        // 143, and one gift takes 100, which leaves 43.
        Bar.AddExperience(20);
        _game.Until(() => Bar._rewardButton.Button.Interactable, 3);
        _game.Tap(Bar._rewardButton.RectTransform.ScreenBounds.Center);
        // The tap is doubled by a direct click; two gifts would take more than there is.
        Bar._rewardButton.Button.Click();
        _game.Run(4);

        Assert.Equal(43, Saved, 0.01f);
        Assert.Equal(0.43f, Bar._progressLine.FillAmount, 0.001f);
    }

    [Theory]
    [InlineData("{")]
    [InlineData("""{ "experience": "much" }""")]
    [InlineData("""{ "experience": -1E+30 }""")]
    [InlineData("")]
    public void A_damaged_record_begins_anew(string record)
    {
        Open();
        // Written after Open, which stores a sound record of its own. Initialize then makes the
        // bar read the damaged one, which must count as 0, even the huge negative number that can
        // be parsed.
        Prefs.SetString(ExperienceSaveManager.DataPath, record);
        Bar.Initialize(null);
        Bar.AddExperience(25, fast: true);

        Assert.Equal(25, Saved);
        Assert.Equal(0.25f, Bar._progressLine.FillAmount, 0.001f);
    }

    [Fact]
    public void Whoever_goes_back_while_the_bar_fills_gets_no_other_round()
    {
        Open();
        End(3, 1, 33.4f);
        _game.Tap("Result/Again");
        _game.Run(0.2f);
        // Closing comes while the bar is on its way and the restart still pending; it must cancel
        // the restart but not the experience.
        _over.Close();
        _game.Run(3);

        Assert.Equal(0, _restarts);
        Assert.Equal(33.4f, Saved, 0.01f);
    }

    [Fact]
    public void An_advertisement_doubles_once_and_whoever_leaves_at_once_keeps_it()
    {
        Advertisers.Allow(AdTypeFlags.Everything);
        Open();
        _game.Run(5.5f);
        End(3, 1, 33.4f);
        _game.Tap("Result/Double");
        // Waits until the doubled amount is saved, 2 x 33.4 = 66.8, and nothing lies over the game
        // any more.
        _game.Until(() => Saved > 60 && _game.Stage.Foreground is null, 8);
        End(1, 3, 0);
        // At the next result the offer to double is shrunk to nothing.
        Assert.Equal(0, _game.Find("Result/Double").LocalScale.X);

        _game.Tap("Result/Next");
        _game.Until(static () => SceneLoader.GetCurrentScene() == Scenes.HouseInside);

        Assert.Equal(66.8f, Saved, 0.01f);
    }

    private void Open(float saved = 0)
    {
        _game.Open("MainMenu");
        // The amount is stored before the result screen opens and before Initialize, so that the
        // bar starts from it.
        ExperienceSaveManager.SaveExperienceData(new ExperienceData(saved));
        _game.Player.Open(WinGallery.Template);
        _over = _game.Stage.Find<MiniGameOverService>()!;
        _over._restartGame = () => _restarts++;
        Bar.Initialize(null);
        _game.Run(0.5f);
    }

    private void End(int first, int second, float won)
    {
        _over.GameOver(new MiniGameResult { player1Score = first, player2Score = second, experience = won });
        // Gives the panel time to appear, so that its buttons can be tapped.
        _game.Run(1.2f);
    }
}
