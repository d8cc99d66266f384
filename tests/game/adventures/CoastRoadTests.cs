/*
 * Checks how saved results turn into the state of the buttons on the map. Win chooses a level by a
 * tap, fills in its result and puts it among those that wait to be shown. Look opens the map anew
 * and gives it six seconds to show them and empty that list. Road reads all buttons into one short
 * string, so a test can compare the whole map at once. Win needs an open map to tap, so Look has
 * to come first.
 */
using Leaflock.Game;
using Leaflock.Game.Scripts.UI.LevelSelection;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>The map of the beach race. Results are saved as a race would save them.</summary>
public sealed class CoastRoadTests : IDisposable
{
    private const string Key = "BeachRace";

    private readonly GameRun _run = new();

    public void Dispose() => _run.Dispose();

    private LevelButtonsPanel Map => _run.Find<LevelButtonsPanel>("Map");

    /// <summary>A letter for each level and its lit stars: c(losed), o(pen), n(ext), D(one).</summary>
    private string Road => string.Join(' ', Map.Buttons.Select(static button => "conD"[(int)button.ButtonStatus] + Stars(button)));

    [Fact]
    public void Each_result_shows_its_stars_and_opens_the_way()
    {
        Look();
        Assert.Equal("n c c c c c c c c c", Road);
        Assert.Equal([true, false], Saved().levelsData[..2].Select(static level => level.Open));

        // The rows build on each other, so their order matters. After level 2 the bonus level 3
        // stands open while level 4 is already the next; winning level 3 later changes its own
        // mark alone.
        foreach ((int level, int stars, string road) in new[]
        {
            (1, 2, "D2 n c c c c c c c c"),
            (2, 3, "D2 D3 o n c c c c c c"), // the third is a bonus level
            (4, 1, "D2 D3 o D1 n c c c c c"),
            (3, 3, "D2 D3 D3 D1 n c c c c c"),
            (1, 3, "D3 D3 D3 D1 n c c c c c"),
            (3, 1, "D3 D3 D3 D1 n c c c c c"), // what was won stays won
            (5, 0, "D3 D3 D3 D1 D0 n c c c c"),
        })
        {
            Win(level, stars);
            Look();
            Assert.Equal(road, Road);
            Assert.Empty(Saved().WaitAnimatedOnMaplevelsData);
            // A result goes into the entry its level already has, so the count stays at ten
            // however often a level is won.
            Assert.Equal(10, Saved().levelsData.Count);

            // The same again for somebody who comes back later.
            Look();
            Assert.Equal(road, Road);
        }
    }

    [Fact]
    public void Several_results_at_once_open_one_level_after_the_other()
    {
        Look();
        for (int level = 1; level <= 10; level++)
            Save(new LevelData($"Level_{level}", 2) { Completed = true });
        Look();
        Assert.Equal(string.Join(' ', Enumerable.Repeat("D2", 10)), Road);
    }

    [Fact]
    public void A_result_that_the_player_did_not_wait_for_is_shown_the_next_time()
    {
        Look();
        Win(1, 3);
        // The map is left after 0.15 seconds instead of the six that Look allows, and the stars
        // must still be there on the next visit.
        _run.Open(Key);
        _run.Run(0.15f);
        Look();
        Assert.StartsWith("D3 n c", Road);
    }

    /// <summary>
    /// 99 stars end up as three and -4 as none, null entries are passed over, and a second entry
    /// for Level_1 does not undo the first.
    /// </summary>
    [Theory]
    [InlineData("{ no record", "n c c c", true)]
    [InlineData("{\"levelsData\": null, \"WaitAnimatedOnMaplevelsData\": [null, {\"Index\": \"Level_1\", \"Completed\": true, \"Stars\": 99}]}", "D3 n c c", false)]
    [InlineData("{\"levelsData\": [null, {\"Index\": null}, {\"Index\": \"Level_1\", \"Open\": true, \"Completed\": true, \"Stars\": -4}, {\"Index\": \"Level_1\"}]}", "D n c c", false)]
    [InlineData("{\"levelsData\": [{\"Index\": \"Level_2\", \"Open\": true, \"Completed\": true, \"Stars\": 2}]}", "n D2 c c", false)]
    public void A_damaged_record_keeps_nobody_from_playing(string text, string road, bool isKept)
    {
        Prefs.SetString(Key, text);
        Look();
        Assert.StartsWith(road, Road);
        // Only text that cannot be parsed is kept aside under a key of its own; a readable record
        // with bad entries leaves no copy.
        Assert.Equal(isKept ? text : "", Prefs.GetString(Key + ".unreadable1"));

        Look();
        Assert.StartsWith(road, Road);
    }

    [Fact]
    public void A_press_chooses_the_level_also_a_locked_one()
    {
        Look();
        List<int> chosen = [];
        Map.OnPlayableLevelSelected += level => chosen.Add(level.IndexInPanel);
        foreach (int level in new[] { 1, 7 })
        {
            _run.Tap(_run.Player.PlaceOf(Map.Buttons[level - 1].Owner));
            _run.Run(0.2f);
            Assert.Equal($"Level_{level}", LevelSaveManager.GetSelectedlevelData()!.Index);
        }

        Assert.Equal([1, 7], chosen);
    }

    /// <summary>
    /// Without an active first star the count is left out, so D0, a win with no star lit, differs
    /// from a plain D.
    /// </summary>
    private static string Stars(LevelSelectionButton button) =>
        button._stars[0].Owner.Active ? button._stars.Count(static star => star._imageToOn.Enabled).ToString() : "";

    private static LevelDataContainer Saved() => LevelSaveManager.Load(Key);

    private static void Save(LevelData result) => LevelSaveManager.SaveCurrentToWaitAnimatedOnMaplevelsData(LevelSaveScene.BeachRace, result);

    private void Look()
    {
        _run.Open(Key);
        _run.Run(6);
    }

    /// <summary>Chosen on the map, played, and saved.</summary>
    private void Win(int level, int stars)
    {
        // The tap makes this level the selected one, which is read back two lines below.
        _run.Tap(_run.Player.PlaceOf(Map.Buttons[level - 1].Owner));
        _run.Run(0.2f);
        LevelData result = LevelSaveManager.GetSelectedlevelData()!;
        (result.Completed, result.Stars) = (true, stars);
        Save(result);
    }
}
