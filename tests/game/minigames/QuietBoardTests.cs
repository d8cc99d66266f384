/*
 * Sends hasty taps into many small games and checks what they have in common: nothing is left
 * behind, waiting makes no garbage, a touch is heard and a pause does no harm. The test of leaving
 * uses the whole scene with its menu and loader, because it starts and aborts game after game
 * there; the others play a single Match. Places are points in the window, so they depend on its
 * size.
 */
using System.Numerics;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Minigames;

/// <summary>What holds for all boards, wheels and courts alike, however hasty the fingers are.</summary>
public sealed class QuietBoardTests
{
    [Theory]
    [InlineData(MiniGameType.TicTacToe)]
    [InlineData(MiniGameType.Memory)]
    [InlineData(MiniGameType.RockPaperScissors)]
    [InlineData(MiniGameType.ArrowThrower)]
    [InlineData(MiniGameType.MiniGolf)]
    [InlineData(MiniGameType.MoneyGrabber)]
    [InlineData(MiniGameType.PingPong)]
    [InlineData(MiniGameType.Valleyball)]
    public void Twenty_games_left_at_any_moment_leave_nothing_behind(MiniGameType type)
    {
        using GameRun run = new();
        // Has to be set before the scene opens and builds its menu.
        Variant.Choose(ConfigKey.AB_console, "1"); // golf is in the menu as well
        run.Open("MiniGameBase");
        MiniGameLoader loader = Stage.Current.Find<MiniGameLoader>()!;
        run.Player.StartDuel(type);
        run.Run(5); // until a hand has shown how it goes: it stays for the next one
        run.Tap("Way back/Back");
        run.Run(3); // the menu has been up once, and everybody there is dressed
        int things = CountThings();
        for (int i = 0; i < 20; i++)
        {
            run.Player.StartDuel(type, i % 2 == 0 ? 1 : null);
            // Each game is left later than the one before: the first at once, the last after 57
            // taps, or about 6.3 seconds.
            for (int tap = 0; tap < 3 * i; tap++)
            {
                run.Tap(new Vector2(Dice.Range(340f, 940f), Dice.Range(60f, 600f)));
                run.Run(0.11f);
            }

            loader.AbortCurrentGame();
            // Waits 0, 0.3 or 0.6 seconds, so that some games begin in the very moment the last
            // one was aborted.
            run.Run(i % 3 * 0.3f);
        }

        run.Run(3); // what the last one still had in mind
        // Both counts are taken three seconds after a game was left, so that they compare the same
        // state.
        Assert.Equal(things, CountThings());
    }

    [Theory]
    [InlineData(MiniGameType.TicTacToe)]
    [InlineData(MiniGameType.Memory)]
    [InlineData(MiniGameType.ArrowThrower)]
    public void A_board_that_waits_for_a_finger_leaves_no_garbage(MiniGameType type)
    {
        using Match match = new(type);
        match.Run.Run(12);
        Assert.Equal(0, match.Run.GarbageOf(120));
    }

    [Theory]
    [InlineData(MiniGameType.TicTacToe, 600, 330, "SFX_step_stone")]
    [InlineData(MiniGameType.TicTacToe, 269, 470, "SFX_search")]
    [InlineData(MiniGameType.Memory, 600, 330, "SFX_page")]
    [InlineData(MiniGameType.Memory, 171, 450, "SFX_search")]
    [InlineData(MiniGameType.MoneyGrabber, 1148, 330, "SFX_search")]
    public void Stones_cards_and_baskets_are_heard_under_a_finger(MiniGameType type, float x, float y, string sound)
    {
        using Match match = new(type);
        match.Run.Run(0.95f); // the cards have just been dealt
        SoundLog log = new(match.Run.Stage);

        match.Run.Tap(new Vector2(x, y));
        match.Run.Run(0.1f);

        // Part of the name is enough, and other sounds may be heard at the same time.
        Assert.Contains(log.Lines, line => line.Name.Contains(sound, StringComparison.Ordinal));
    }

    [Theory]
    [InlineData(MiniGameType.Memory, 290, 180, "SFX_toy_duck")]
    [InlineData(MiniGameType.MoneyGrabber, 215, 1080, "SFX_giggle")]
    [InlineData(MiniGameType.MiniGolf, 290, 180, "SFX_toy_duck")]
    [InlineData(MiniGameType.ArrowThrower, 290, 40, "SFX_balloon_throw")] // there the whole half throws
    public void In_a_high_window_no_finger_finds_the_lawn_and_the_sky_dead(MiniGameType type, float x, float y, string sound)
    {
        using Match match = new(type);
        // The window grows before the six seconds pass, so the lawn and the sky have taken their
        // new places when the finger comes.
        match.Run.Stage.Device.Screen = new Vector2(800, 1280);
        match.Run.Run(6);
        SoundLog log = new(match.Run.Stage);

        match.Run.Tap(new Vector2(x, y));
        match.Run.Run(0.1f);

        Assert.Contains(log.Lines, line => line.Name.Contains(sound, StringComparison.Ordinal));
    }

    [Theory]
    [InlineData(MiniGameType.TicTacToe, 610, 540)]
    [InlineData(MiniGameType.Memory, 425, 500)]
    [InlineData(MiniGameType.RockPaperScissors, 356, 100)]
    [InlineData(MiniGameType.ArrowThrower, 425, 500)]
    [InlineData(MiniGameType.MoneyGrabber, 425, 500)]
    public void A_pause_at_any_moment_only_holds_the_game_up(MiniGameType type, float x, float y)
    {
        using Match match = new(type, 1);
        GameRun run = match.Run;
        // The limit ends a game that a pause has brought to a standstill; the check after the loop
        // then fails.
        for (int i = 0; !match.IsOver && i < 1500; i++)
        {
            for (int place = 0; place < 3; place++)
                run.Tap(new Vector2(Dice.Range(340f, 940f), Dice.Range(60f, 600f)));
            run.Run(0.13f);
            // Only every seventh round pauses, the first one included, so pauses fall into
            // different moments of play.
            if (i % 7 != 0)
                continue;

            run.Tap("Pause menu/Pause");
            run.Run(0.7f);
            // The panel is up by now and has to keep this tap from the board; "Go on" must still
            // work afterwards.
            run.Tap(new Vector2(x, y)); // a board behind the panel
            run.Tap("Go on");
            run.Run(0.3f);
        }

        Assert.True(match.IsOver);
    }

    /// <summary>
    /// Counts components, hidden ones too, so that something merely switched off and forgotten is
    /// noticed.
    /// </summary>
    private static int CountThings() => Stage.Current.Scene.GetAllBelow<Component>(alsoInactive: true).Count;
}
