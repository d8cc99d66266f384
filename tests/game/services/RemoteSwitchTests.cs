/*
 * Starts games with prepared preferences and settings files and checks which configuration values
 * and analytics events come out. Start is the common path: it opens InitScene and runs frames
 * until the values have come from a worker thread and MainMenu is open. The preferences handed to
 * GameRun decide whether an install counts as new; a stored session or launch count makes it an
 * old one. Handlers put on static events are taken off again within the test.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>The settings file chooses the variant of a fresh install, and of no other.</summary>
public sealed class RemoteSwitchTests
{
    /// <summary>
    /// The file says 2 in these three cases. A new install takes it, one with three sessions behind
    /// it keeps 1, and a key ending in _clone gives 2 to the old install too.
    /// </summary>
    [Theory]
    [InlineData(true, "AB_find_task", 2)]
    [InlineData(false, "AB_find_task", 1)]
    [InlineData(false, "AB_console_clone", 2)] // such a key overrules everybody
    public void A_changed_file_changes_only_new_installs(bool isNew, string name, int expected)
    {
        PreferenceStore install = new();
        if (!isNew)
            install.Set(GameAnalyticsManager.SessionCountKey, 3);
        using GameRun game = new(preferences: install);
        // Has to be written before Start, which loads it. With two dollar signs single braces are
        // plain text, so the first case gives {"AB_find_task":"2"}.
        game.Stage.Files.WriteText(RemoteConfigService.FileName, $$"""{"{{name}}":"2"}""");
        Start(game);

        // The ending _clone belongs to the file alone. The value lands under the plain key, here
        // AB_console, and is also stored in the preferences as text.
        ConfigKey key = Enum.Parse<ConfigKey>(name.Replace("_clone", ""));
        Assert.Equal(expected, GameRemoteConfig.GetValue(key));
        Assert.Equal(expected.ToString(), Prefs.GetString(key.ToString()));
    }

    /// <summary>Also where the game is killed before it asks anybody for values, and for whoever begins anew.</summary>
    [Theory]
    [InlineData(true, null, "2")]
    [InlineData(true, "1", "1")]
    [InlineData(false, null, "1")]
    public void Rooms_say_what_they_lack_to_new_players_only(bool isNew, string? chosen, string expected)
    {
        ConfigKey[] guides = [ConfigKey.AB_furniture_target, ConfigKey.AB_Furniture_fix, ConfigKey.AB_furniture_move];
        PreferenceStore install = new();
        if (!isNew)
            install.Set(GameAnalyticsManager.SessionCountKey, 3);
        // This run ends right after InitScene opens, without waiting for the values as Start does.
        // In a new install the three keys must already be stored as "2"; in an old one at least
        // one of them must not be.
        using (GameRun first = new(preferences: install))
        {
            first.Open("InitScene");
            Assert.Equal(isNew, Array.TrueForAll(guides, static key => Prefs.GetString(key.ToString()) == "2"));
        }

        // Without a chosen value the second run works on the preferences the first one left. After
        // SavedGame.Clear even the old install gets 2, since its player begins anew.
        if (chosen is null)
        {
            using GameRun second = new(preferences: install);
            AssertGuided(second, expected);
            SavedGame.Clear();
            Assert.All(guides, static key => Assert.Equal(2, GameRemoteConfig.GetValue(key)));
            return;
        }

        using GameRun game = new();
        // This game gets no preferences from the first one. The file sets 1 for the three keys,
        // which beats the 2 that a new player has otherwise.
        game.Stage.Files.WriteText(RemoteConfigService.FileName, $$"""{ {{string.Join(", ", guides.Select(key => $"\"{key}\": {chosen}"))}} }""");
        AssertGuided(game, expected);

        void AssertGuided(GameRun run, string value)
        {
            Start(run);
            Assert.All(guides, key => Assert.Equal(value, GameRemoteConfig.GetValueString(key)));
        }
    }

    /// <summary>
    /// Hundreds are dropped and the sign stays, as with a remainder by 100: 102 gives 2 and -105
    /// gives -5.
    /// </summary>
    [Theory]
    [InlineData("102", 2)]
    [InlineData("-105", -5)]
    [InlineData("-1", -1)]
    public void A_value_counts_by_its_last_two_digits(string text, int expected)
    {
        using GameRun game = new();
        // Before the values are loaded the answer is -1, the same number that the text "-1" gives
        // later.
        Assert.Equal(-1, GameRemoteConfig.GetValue(ConfigKey.AB_console));
        Start(game);
        GameRemoteConfig.SetValue("AB_console", text);

        Assert.Equal(expected, GameRemoteConfig.GetValue(ConfigKey.AB_console));
    }

    [Fact]
    public void A_walk_through_the_scenes_leaves_its_events_and_no_more()
    {
        using GameRun game = new();
        Start(game);
        // The list is live and grows while the game runs on, so the count taken here marks where
        // the events of the walk begin.
        IReadOnlyList<string> lines = ((EventLog)EventServices.First).Lines;
        int before = lines.Count;
        SceneLoader.SwitchToScene(Scenes.CutScene);
        game.Until(() => game.Stage.Scene.Name == "CutScene" && !SceneLoaderBase.IsLoadingLevel());
        // These 10.5 seconds in the scene also bring 10_counter, the event that closes the
        // expected list.
        game.Run(10.5f);

        string[] names = [.. lines.Skip(before).Select(static line => line.Split(' ')[0])];
        Assert.Equal(["funnel", "funnel", "user_flow", "Discovered", "10_counter"], names);
        Assert.StartsWith("""funnel {"CutScene":{"Enter":""", lines[before + 1]);
        // Looks at the whole log and not just at the walk: the start has told the session number
        // once, and nothing repeats it.
        Assert.Single(lines, static line => line.StartsWith("session_numb"));
        Assert.Contains(((EventLog)EventServices.Second).Lines, static line => line.Contains("screen_view") && line.Contains("CutScene"));
    }

    [Theory]
    [InlineData(false, new[] { "MainMenu_an1_1appL_1in", "MainMenu_an1_1appL_1inMainMenuSkip", "CutScene_an1_1appL_1in", "CutScene_an1_1appL_1inSkipClick" })]
    [InlineData(true, new string[0])]
    public void Only_a_first_game_tells_how_far_the_player_gets(bool isSecond, string[] expected)
    {
        PreferenceStore install = new();
        // One stored launch makes this the second game, in which no message with _an1_ may be
        // told.
        if (isSecond)
            install.Set(AppLaunchCounter.KeyForAppLaunch, 1);
        using GameRun game = new(preferences: install, fromBeginning: true);
        List<string> told = [];
        Game.Kelmo.EventHandler note = (_, fields) => told.Add($"{fields?["message"]}");
        Game.Kelmo.AnalyticsManager.OnLogEvent += note;
        game.Open("MainMenu");
        game.Open("CutScene");
        game.Run(1);
        game.Tap("Skip");
        game.Open("MainMenu"); // the second visit isn't told any more
        Game.Kelmo.AnalyticsManager.OnLogEvent -= note;

        // The handler hears whatever is logged, so the messages with _an1_ are picked out first.
        // Their order counts as well.
        Assert.Equal(expected, told.Where(static text => text.Contains("_an1_")));
    }

    [Fact]
    public void Fields_are_read_out_of_one_text()
    {
        using GameRun game = new();
        Dictionary<string, object?>? got = null;
        Game.Kelmo.EventHandler note = (_, fields) => got = fields;
        Game.Kelmo.AnalyticsManager.OnLogEvent += note;
        // Semicolons part the fields, and a colon parts name and value. 3 becomes an int, 12.5 a
        // float, abc stays text, and the piece without a colon is put under "message".
        Game.Kelmo.AnalyticsManager.LogEvent("test", "level:3;score:12.5;name:abc;solo");
        Game.Kelmo.AnalyticsManager.OnLogEvent -= note;

        Assert.Equal(new Dictionary<string, object?> { ["level"] = 3, ["score"] = 12.5f, ["name"] = "abc", ["message"] = "solo" }, got);
    }

    [Fact]
    public void A_button_whose_clicks_are_no_longer_counted_still_works()
    {
        using GameRun game = new();
        game.Open("MainMenu");
        Button button = new();
        ClickButtonAnalyticsEvent counter = new();
        int clicks = 0;
        button.OnClick += () => clicks++;
        game.Stage.Scene.Children.Add(new SceneObject("Canvas")
        {
            Components = { new Canvas { Order = 999 } }, Children = { new("Counted") { Components = { new Image(), button, counter } } },
        });
        game.Run(0.1f);
        // Switched off after it has run for 0.1 seconds, so the button has to survive a counter
        // that stops midway, not one that never began.
        counter.Enabled = false;
        game.Tap("Counted");

        Assert.Equal(1, clicks);
    }

    private static void Start(GameRun game)
    {
        bool done = false;
        Action note = () => done = true;
        // Subscribed before the scene opens, or the event could pass unheard.
        GameRemoteConfigController.OnRemoteLoadingDone += note;
        game.Open("InitScene");
        game.Until(() =>
        {
            Thread.Sleep(1); // the values come from a worker thread
            // The event alone isn't enough. The test may go on when the values also count as
            // updated, the menu is open and no loading is under way.
            return done && RemoteConfig.IsUpdated && game.Stage.Scene.Name == "MainMenu" && !SceneLoaderBase.IsLoadingLevel();
        });
        // The event is static and would otherwise keep this handler after the test.
        GameRemoteConfigController.OnRemoteLoadingDone -= note;
        game.Run(1);
    }
}
