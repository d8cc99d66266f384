/*
 * Checks the quality setting in the pause menu, where levels 0, 1 and 2 read Fast, Good and Best
 * and fill the bar by none, half and all. A choice goes to the preferences at once but reaches the
 * stage only when the game goes on. Pause brings a run to the open menu for both tests.
 */
using Leaflock.Game;
using Leaflock.Host;
using Buffer = Leaflock.Game.Buffer;

namespace Leaflock.Tests;

public sealed class QualityMenuTests
{
    private const string Key = "QualitySettingsLevel";

    [Fact]
    public void A_level_chosen_in_the_pause_counts_when_the_game_goes_on()
    {
        using GameRun run = new();
        Pause(run);
        Assert.Equal(("Best", 1), (run.Text("Quality name"), Filled(run)));
        // Best is the top, so this changes nothing and the next tap leads to Good.
        run.Tap("More quality");
        run.Tap("Less quality");
        Assert.Equal(("Good", 0.5f), (run.Text("Quality name"), Filled(run)));
        run.Tap("Less quality");
        // One tap more than there are levels: it stays at Fast, which is 0.
        run.Tap("Less quality");
        Assert.Equal(("Fast", 0, 0), (run.Text("Quality name"), Filled(run), Prefs.GetInt(Key)));
        Assert.Equal(2, run.Stage.Quality.Level);

        run.Tap("Go on");
        run.Run(1);
        Assert.Equal(0, run.Stage.Quality.Level);
    }

    /// <summary>
    /// Levels outside 0 to 2 are drawn to the nearer end, -3 to 0 and 99 to 2, and the corrected
    /// level is stored again.
    /// </summary>
    [Theory]
    [InlineData(1, 1)]
    [InlineData(-3, 0)]
    [InlineData(99, 2)]
    public void A_stored_level_counts_again_as_far_as_there_is_one(int stored, int level)
    {
        PreferenceStore install = new();
        install.Set(Key, stored);
        using GameRun run = new(preferences: install);
        Pause(run);
        Assert.Equal((level, level), (run.Stage.Quality.Level, Prefs.GetInt(Key)));
    }

    private static float Filled(GameRun run) => run.Find("Quality/Bar/Fill").Get<Area>()!.AnchorMax.X;

    private static void Pause(GameRun run)
    {
        run.Open("HouseInside");
        Buffer.EnableDebug();
        run.Run(1);
        run.Tap("Pause");
        run.Run(0.5f);
    }
}
