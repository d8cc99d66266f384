/*
 * Goes through the scene around the small games, from the choice of an opponent to the result and
 * back, with TapDuel as the only game on the list. Party sets up the shared lists and opens the
 * scene, Reach brings a run to a named moment, and Win lets one side win. The tests then look at
 * settings, experience, panels and what is left in the stage. The lists must be filled before the
 * scene opens.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Minigames;

/// <summary>The way round the garden party, with the smallest of games.</summary>
public sealed class PartyTests
{
    /// <summary>
    /// Back is there once a duel has begun, ToGames while the opponent is still being chosen; Tile
    /// leads from the games to that choice again.
    /// </summary>
    private const string Back = "Way back/Back", ToGames = "Back to games", Tile = "volleyball";

    /// <summary>
    /// The level from 0 to 1 becomes a difficulty from 0 to 20, cut off and not rounded: 0.99 * 20
    /// = 19.8 gives 19. It is passed on even when two people play.
    /// </summary>
    [Theory]
    [InlineData(true, 0, 0)]
    [InlineData(true, 0.5f, 10)]
    [InlineData(true, 0.99f, 19)]
    [InlineData(true, 1, 20)]
    [InlineData(false, 1, 20)]
    public void The_game_hears_who_plays_and_how_well(bool vsAi, float level, int expected)
    {
        using GameRun game = Party();

        game.Stage.Find<MiniGameLoader>()!.LoadGame(vsAi, level);

        MiniGameBase duel = game.Stage.Find<MiniGameBase>()!;
        Assert.Equal(expected, duel.MiniGameSettings.aiDifficulty);
        Assert.True(duel.Player1.IsHuman());
        Assert.Equal(!vsAi, duel.Player2.IsHuman());
    }

    /// <summary>
    /// Against the easiest computer a defeat brings three tenths of a victory: 33.4 * 0.3 = 10.02.
    /// Without a level both bring the same.
    /// </summary>
    [Theory]
    [InlineData(0f, true, 33.4f)]
    [InlineData(0f, false, 10.02f)]
    [InlineData(null, true, 25)]
    [InlineData(null, false, 25)]
    public void A_game_is_worth_experience(float? level, bool firstWins, float expected)
    {
        using GameRun game = Party();
        game.Player.StartDuel(TapDuel.Row.Value, level);

        Win(game, firstWins);

        Assert.Equal(expected, ExperienceSaveManager.LoadResult().experience, 2);
    }

    [Fact]
    public void Whoever_just_plays_plays_against_the_easiest_computer()
    {
        using GameRun game = Party();

        game.Tap("Choice/Play");
        game.Run(0.3f);

        MiniGameSettings settings = game.Stage.Find<MiniGameBase>()!.MiniGameSettings;
        Assert.False(settings.secondPlayerIsHuman);
        Assert.Equal(0, settings.aiDifficulty);
    }

    [Fact]
    public void A_choice_that_comes_again_begins_with_the_easiest_and_shows_it()
    {
        using GameRun game = Party();
        // Starts with the hardest level, so that a value kept from the last game would be seen in
        // the slider or in the next duel.
        game.Player.StartDuel(TapDuel.Row.Value, 1);
        game.Run(0.5f);

        game.Tap(Back);
        game.Run(1);
        game.Tap(Tile);
        game.Run(1);

        Assert.Equal(0, game.Find<Slider>("Choice").Value);
        game.Tap("Choice/Play");
        game.Run(0.3f);
        Assert.Equal(0, game.Stage.Find<MiniGameBase>()!.MiniGameSettings.aiDifficulty);
    }

    [Fact]
    public void In_a_tall_window_every_button_is_in_sight_when_it_is_needed_and_only_then()
    {
        using GameRun game = Party();
        // The size changes before time passes, so that everything can find its new place.
        game.Stage.Device.Screen = new Vector2(600, 1280);
        game.Run(1);
        Assert.All(["Choice/Friend", "Choice/Computer", "Choice/Face", "Choice/Play", ToGames], button => Assert.Equal(1, Seen(game, button)));

        game.Player.StartDuel(TapDuel.Row.Value);
        game.Run(1);
        Assert.Equal(1, Seen(game, Back));
        // The result is there already but lies wholly outside the window.
        Assert.Equal(0, Seen(game, "Result/Winner"));

        Win(game, firstWins: true);
        Assert.All(["Result/Winner", "Result/Again", "Result/Next", Back], button => Assert.Equal(1, Seen(game, button)));
    }

    [Theory]
    [InlineData("choice")]
    [InlineData("just begun")]
    [InlineData("countdown")]
    [InlineData("play")]
    [InlineData("over")]
    [InlineData("winner")]
    [InlineData("bar fills")]
    public void The_way_back_leads_to_the_games_from_everywhere(string phase)
    {
        using GameRun game = Party();
        Reach(game, phase);

        game.Tap(phase == "choice" ? ToGames : Back);
        game.Run(3);

        Assert.True(game.Find<UIPanelMiniGames>("Games").IsShown);
        Assert.False(game.Find<UIMiniGameWinPanel>("Result").IsShown);
        Assert.False(game.Find("Result/Backdrop").Active);
        Assert.Null(game.Stage.Find<MiniGameBase>());

        // A whole new game has to work as well: something still running from the one left behind
        // could disturb it or keep its result away.
        game.Tap(Tile);
        game.Run(0.6f);
        game.Player.ChooseOpponent(null);
        game.Run(1);
        Win(game, firstWins: true);
        Assert.True(game.Find<UIMiniGameWinPanel>("Result").IsShown);
    }

    [Theory]
    [InlineData("choice")]
    [InlineData("countdown")]
    [InlineData("play")]
    [InlineData("winner")]
    [InlineData("bar fills")]
    [InlineData("menu")]
    [InlineData("pause")]
    public void Escape_leads_home_from_everywhere(string phase)
    {
        using GameRun game = Party();
        Reach(game, phase);

        game.Player.Press(Key.Escape);
        game.Until(static () => SceneLoader.GetCurrentScene() == Scenes.HouseInside);
        // One more second in the house, in case something from the scene left behind still wants
        // to act.
        game.Run(1);
    }

    [Fact]
    public void Twenty_games_leave_nothing_behind()
    {
        using GameRun game = Party();
        game.Player.StartDuel(TapDuel.Row.Value);
        int things = 0;
        for (int i = 0; i < 20; i++)
        {
            game.Run(3.2f);
            Win(game, i % 2 == 0);
            // Counted after a few games, when what is made once is there, and right after a
            // victory, just like the last count.
            if (i == 3)
                things = Count(game);
            game.Tap("Result/Again");
            game.Tap("Result/Again");
            // After every fifth game the way leads through the menu instead of straight into the
            // next one.
            if (i % 5 == 4)
            {
                game.Run(1);
                game.Tap(Back);
                game.Run(1);
                game.Tap(Tile);
                game.Run(0.6f);
                game.Player.ChooseOpponent(null);
            }
        }

        game.Run(3.2f);
        Win(game, firstWins: true);
        Assert.Equal(things, Count(game));
    }

    [Fact]
    public void A_lawn_that_waits_for_a_finger_leaves_no_garbage()
    {
        using GameRun game = Party();
        game.Player.StartDuel(TapDuel.Row.Value);
        game.Run(8); // everything has been used once
        Assert.Equal(0, game.GarbageOf(300));
    }

    [Fact]
    public void A_pause_holds_the_countdown()
    {
        using GameRun game = Party();
        game.Player.StartDuel(TapDuel.Row.Value);
        game.Run(1);

        game.Tap("Pause");
        game.Run(5);
        // One second of the countdown had passed; had it run on during the pause, the ball could
        // be tapped by now. It takes the 2.5 seconds after the pause to get there.
        Assert.False(game.Find<TapDuelPlayer>("Ball 1").MayTap);
        game.Tap("Go on");
        game.Run(2.5f);

        Assert.True(game.Find<TapDuelPlayer>("Ball 1").MayTap);
    }

    /// <summary>As if the little game had been chosen in the house.</summary>
    private static GameRun Party()
    {
        GameRun game = new();
        Resources.Add(TapDuel.Template);
        // The list is shared by all runs, so it is emptied first; otherwise each test would add
        // the game once more.
        DuelList.All.Value.MiniGamesSO.Clear();
        DuelList.All.Value.MiniGamesSO.Add(TapDuel.Row.Value);
        Game.Buffer.MiniGameSO = TapDuel.Row.Value;
        game.Open(nameof(Scenes.MiniGameBase));
        game.Run(0.6f);
        return game;
    }

    /// <summary>
    /// Time since the duel began: 0.35 seconds for "just begun", 1 for "countdown", 3.2 for "play".
    /// "over" is 0.1 seconds after the last tap, "winner" 1.6, and "bar fills" a further 0.2 after
    /// asking for another game. "menu" and "pause" leave the countdown after one second.
    /// </summary>
    private static void Reach(GameRun game, string phase)
    {
        if (phase == "choice")
            return;

        game.Player.StartDuel(TapDuel.Row.Value);
        game.Run(phase == "just begun" ? 0.35f : 1);
        if (phase is "menu")
        {
            game.Tap(Back);
            game.Run(1);
        }
        else if (phase is "pause")
        {
            game.Tap("Pause");
            game.Run(1);
        }
        else if (phase is not ("countdown" or "just begun"))
        {
            game.Run(2.2f);
            if (phase == "play")
                return;

            Win(game, firstWins: true, wait: phase == "over" ? 0 : 1.5f);
            if (phase == "bar fills")
            {
                game.Tap("Result/Again");
                game.Run(0.2f);
            }
        }
    }

    /// <summary>
    /// Waits until the player may tap, so it can be called during the countdown too. The three taps
    /// go straight to the player, not through the glass, so the computer's ball can win as well.
    /// </summary>
    private static void Win(GameRun game, bool firstWins, float wait = 1.5f)
    {
        TapDuelPlayer winner = game.Find<TapDuelPlayer>(firstWins ? "Ball 1" : "Ball 2");
        game.Until(() => winner.MayTap);
        for (int i = 0; i < 3; i++)
            winner.Tap();
        game.Run(0.1f + wait);
    }

    /// <summary>From 0 to 1, how much of it lies in the window.</summary>
    private static float Seen(GameRun game, string name)
    {
        Rect all = game.Find(name).Get<Area>()!.ScreenBounds;
        // Both corners are drawn into the window. A button from 550 to 650 in a window 600 wide
        // keeps 50 of 100, which gives 0.5; one wholly outside has both corners on the same edge
        // and gives 0.
        Vector2 seen = Vector2.Clamp(all.Max, default, game.Stage.Device.Screen) - Vector2.Clamp(all.Min, default, game.Stage.Device.Screen);
        return MathF.Round(seen.X * seen.Y / (all.Width * all.Height), 3);
    }

    /// <summary>
    /// Adds what is kept outside the scenes, so that nothing left there is missed.
    /// </summary>
    private static int Count(GameRun game) => game.Stage.Scenes.Append(game.Stage.Kept).Sum(Count);

    private static int Count(SceneObject thing) => 1 + thing.Children.Sum(Count);
}
