/*
 * Follows a tester from the settings, by six taps on the version, to a gate that asks for a code,
 * then into the hidden menu and back. The helpers build on one another: OpenMenu calls OpenGate,
 * which calls OpenSettings, and Type fills the gate's field. The code is made up once per test
 * process and put into HiddenInformation.passValue before the gate opens. Other tests register
 * extensions of the menu, which must happen before the menu is opened, and read the outcome from
 * the scene, the stores and static game state.
 */
using System.Globalization;
using System.Numerics;
using System.Text;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>Testers' way from the main menu into the hidden one and back.</summary>
public sealed class HiddenMenuTests
{
    private const string Menu = "HiddenMenu";
    /// <summary>
    /// The upper limit is exclusive, so this is at most 9998 and the number plus one still has four
    /// digits. WrongEntries needs that for a wrong code of the right length.
    /// </summary>
    private static readonly int _number = Random.Shared.Next(1000, 9999);
    private static readonly string _code = _number.ToString(CultureInfo.InvariantCulture);

    /// <summary>
    /// One tap too few, just enough, and enough taps with pauses of 1.7 seconds, which are too slow
    /// to count as one series.
    /// </summary>
    [Theory]
    [InlineData(5, 0.1f, "MainMenu")]
    [InlineData(6, 0.1f, Menu)]
    [InlineData(6, 1.7f, "MainMenu")]
    public void Only_six_quick_taps_on_the_version_lead_to_the_gate(int taps, float pause, string scene)
    {
        using GameRun run = new();
        OpenSettings(run);
        for (int i = 0; i < taps; i++)
        {
            run.Tap("Version");
            run.Run(pause);
        }

        Assert.Equal(scene, run.Stage.Scene.Name);
    }

    [Fact]
    public void A_child_that_hammers_on_the_corner_never_comes_to_the_gate()
    {
        using GameRun run = new();
        OpenSettings(run);
        Vector2 version = run.PlaceOf("Version");
        for (int i = 0; i < 300; i++)
        {
            // A stray tap can close the settings. Without opening them again, the remaining taps
            // would miss the version and the test would prove nothing.
            if (!run.Find("Settings/Panel").Active)
                OpenSettings(run);
            // Each tap lands up to 40 units off in either direction, so some hit the version and
            // others its surroundings, for 300 taps over 45 seconds.
            run.Tap(version + new Vector2(Dice.Range(-40f, 40f), Dice.Range(-40f, 40f)));
            run.Run(0.15f);
        }

        Assert.Equal("MainMenu", run.Stage.Scene.Name);
    }

    [Fact]
    public void A_house_that_was_left_for_the_gate_is_found_as_it_was()
    {
        using GameRun run = new();
        run.Open("HouseInside");
        run.Run(1);
        CoinsDataStore.AddCoins(7);
        // Taken after the coins were added and before the gate opens, as the state that must come
        // back. The written text stays as it is even if the live collection changes.
        string furniture = Json.Write(ProductCollection.GetParams());
        HiddenInformation.ShowAccessWindow();
        run.Run(0.2f);
        run.Press("Cancel");
        // Cancel returns to the scene the gate was opened from, here the house and not the main
        // menu.
        run.Arrive("HouseInside");
        run.Run(1);

        Assert.Equal((7, furniture), (CoinsDataStore.LoadCoins(), Json.Write(ProductCollection.GetParams())));
    }

    /// <summary>
    /// Pairs of the code built in and the text typed. For the code 1234 the near misses are 1235,
    /// 12340 and 123. With null built in, even a well-formed code is refused, and a built-in code
    /// of five digits doesn't open the gate although the same five digits are typed.
    /// </summary>
    public static TheoryData<string?, string> WrongEntries => new()
    {
        { _code, "" }, { _code, (_number + 1).ToString(CultureInfo.InvariantCulture) }, { _code, _code + "0" }, { _code, _code[..3] },
        { null, "" }, { null, _code }, { "", "" }, { _code + "0", _code + "0" }, { "abcd", "" },
    };

    [Theory]
    [MemberData(nameof(WrongEntries))]
    public void The_gate_stays_shut_and_leads_back(string? built, string typed)
    {
        using GameRun run = new();
        OpenGate(run, built);
        Type(run, typed);
        run.Press("Enter");
        // The field hides what was typed behind one dot per character, and a refused entry stays
        // in it.
        Assert.Equal(new string('•', typed.Length), run.Text("InputField"));
        Assert.False(HiddenInformation.isOpened);

        run.Press("Cancel");
        run.Arrive("MainMenu");
    }

    [Fact]
    public void Behind_the_gate_lies_the_menu_and_closing_it_leads_straight_back_to_a_menu_that_plays_on()
    {
        PreferenceStore install = new();
        // Stored before the run is made from this store, so the game starts with that count
        // already there.
        install.Set(AppLauchCounter.AppLauchCounterPrefs, 5);
        using GameRun run = new(preferences: install);
        // With no waiting time between advertisements one could come up on the way back, which
        // makes the check on each frame below worth something.
        Advertisers.Allow(AdTypeFlags.Everything).Interval = 0;
        List<string> closed = [];
        // Notes the scene at the moment of closing. The single entry expected later shows that the
        // handler runs once and while the hidden menu is still the scene.
        HiddenMenuExtensions.Register([HiddenMenuExtension(HiddenMenuExtension.OnClosed)] () => closed.Add(run.Stage.Scene.Name));
        OpenGate(run, _code);
        Type(run, _code);
        run.Press("Enter");
        run.Run(0.2f);
        Assert.True(HiddenInformation.isOpened);
        run.Press("Debug Kelmo");
        Assert.True(KelmoDebug.Localization.IsEnabled());
        run.Press("Update bundles");
        Assert.Contains(run.Lines, static line => line.Contains("nothing to update", StringComparison.Ordinal));

        run.Run(6); // until there is advertising that could be shown
        // Checked after each frame and not just at the end, so a card that appears for a moment is
        // caught too. It is taken off again before the game is played on.
        run.Player.AfterFrame = () => Assert.Null(run.Stage.Find<AdCard>());
        run.Press("Close");
        // A second press on a menu that is already closing must not close it twice.
        run.Press("Close");
        run.Arrive("MainMenu");
        run.Run(2);
        run.Player.AfterFrame = null;

        Assert.Equal([Menu], closed);
        Assert.NotNull(Camera.Main);
        Assert.NotNull(run.Stage.Find<EventSystem>());
        Assert.True(AudioController.GetGroup(StreamGroup.MUSIC).IsSoundPlayingAny());
        run.Tap("Play");
        run.Until(() => run.Stage.Scene.Name is "CutScene" or "HouseInside", 5);
    }

    [Theory]
    [InlineData(1280, 800, 7)]
    [InlineData(600, 1000, 4)]
    public void Rows_are_full_and_one_that_fails_is_named_and_leaves_no_gap(int width, int height, int inRow)
    {
        using GameRun run = new();
        run.Stage.Device.Screen = new Vector2(width, height);
        for (int i = 0; i < 9; i++)
            HiddenMenuExtensions.Register(AddButton);
        HiddenMenuExtensions.Register(Fail);
        HiddenMenuExtensions.Register(AddTwoLines);
        // Unlike AddTallBlock this block hands back no height, and the menu has to come up all the
        // same.
        HiddenMenuExtensions.Register([HiddenMenuExtension(HiddenMenuExtension.GUIBlock)] (SceneObject _, float _) => { });
        // Announced before the menu opens, because the extensions are attached while it is being
        // built.
        run.Expect($"Hidden menu attach Utility extension failed. Target: {typeof(HiddenMenuTests).FullName}.{nameof(Fail)}");
        OpenMenu(run);

        // The first child isn't a row of buttons and is skipped. All rows but the last must hold
        // exactly inRow buttons, so a place left empty by the failing extension would show as a
        // short row.
        int[] rows = [.. run.Find("Vertical").Children.Skip(1).Select(static row => row.Children.Count)];
        Assert.All(rows[..^1], count => Assert.Equal(inRow, count));
        Assert.InRange(rows[^1], 1, inRow);
        Assert.Contains(run.Texts, static text => text.Contains("one\ntwo", StringComparison.Ordinal));
        Assert.DoesNotContain(run.Stage.FindAll<Label>(), static label => label.IsClipped);
        Assert.DoesNotContain(run.Stage.FindAll<Area>(), static area => area.Owner.Name == "Loading");
    }

    [Fact]
    public void A_long_menu_moves_by_wheel_finger_and_bar()
    {
        using GameRun run = new();
        HiddenMenuExtensions.Register(AddTallBlock);
        OpenMenu(run);
        ScrollList list = run.Find<ScrollList>("RectView");
        Vector2 middle = new(640, 300);
        // The position is 1 at the top of the list and 0 at its foot, so each way of moving down
        // must make it smaller.
        Assert.Equal(1, list.Position.Y);

        run.Stage.Input.PutWheel(middle, -3);
        run.Run(0.1f);
        float turned = list.Position.Y;
        run.Drag(middle, middle + new Vector2(0, 200));
        run.Run(1);
        float pushed = list.Position.Y;
        run.Tap(new Vector2(1270, 146)); // the foot of the list; below it is room for a strip
        run.Run(0.1f);
        Assert.True(1 > turned && turned > pushed && pushed > list.Position.Y);
        // The tap on the bar leads to the very end, not merely a step further.
        Assert.Equal(0, list.Position.Y, 0.001f);
    }

    [Fact]
    public void After_clearing_the_data_the_game_begins_like_on_its_first_day()
    {
        string first, again;
        // The yardstick: a game that really starts from the beginning. The second run is changed
        // in many ways, cleared, and must then give the same text.
        using (GameRun run = new(fromBeginning: true))
        {
            run.Open("MainMenu");
            first = PlayFirstMinute(run);
        }

        using (GameRun run = new())
        {
            run.Open("HouseInside");
            CoinsDataStore.AddCoins(70);
            // Coins, language and both mutes are changed because each shows up in the text that
            // PlayFirstMinute returns, the language through the labels.
            CoinsDataStore.Owe(5);
            Languages.SetLanguage(Languages.Language.Russian);
            AudioControllerBase.Mute(true, save_prefs: true);
            AudioController.GetGroup(StreamGroup.VOICE).Mute(true);
            run.Run(1);
            OpenMenu(run);
            // Asks for a save just before the data is cleared. Were it written afterwards, the old
            // state would come back and the two texts would differ.
            ProductCollection.SaveSoon();
            run.Press("Clear data");
            run.Run(0.1f);
            run.Press("Close");
            run.Arrive("MainMenu");
            again = PlayFirstMinute(run);
        }

        Assert.Equal(first, again);
    }

    private static string PlayFirstMinute(GameRun run)
    {
        // Who comes from the hidden menu also sees the testers' tools.
        Leaflock.Game.Buffer.EnableDebug();
        run.Run(1);
        run.Tap("Play");
        run.Arrive("CutScene");
        run.Tap("Skip");
        run.Arrive("HouseInside");
        run.Run(10);
        // Joins furniture, missions, rooms, coins, mutes and the visible labels into one text, so
        // that a single comparison covers them. Something that should also be forgotten on
        // clearing is tested only once it is added here.
        return Json.Write(ProductCollection.GetParams()) + Json.Write(MissionCollection.GetParams()) + Json.Write(CollectionRoom.GetParams())
            + CoinsDataStore.LoadCoins() + AudioControllerBase.IsMuted() + AudioController.GetGroup(StreamGroup.VOICE).IsMuted() + string.Join("\n", run.Stage.Scene.GetAllBelow<Label>().Select(static label => label.Text));
    }

    [HiddenMenuExtension(HiddenMenuExtension.Utility)]
    private static void AddButton(SceneObject row) => CanvasConstructor.AddButton(row, "Of a test", static () => { });

    [HiddenMenuExtension(HiddenMenuExtension.Utility, priority: 50)]
    private static void Fail(SceneObject row) => throw new InvalidOperationException("It can't be built");

    /// <summary>
    /// A block takes the height used so far and returns the new one. These 2000 units make the menu
    /// longer than its window, so that there is something to scroll.
    /// </summary>
    [HiddenMenuExtension(HiddenMenuExtension.GUIBlock)]
    private static float AddTallBlock(SceneObject content, float height) => height + 2000;

    [HiddenMenuExtension(HiddenMenuExtension.BuildInfo)]
    private static void AddTwoLines(StringBuilder text) => text.AppendLine("one").AppendLine("two");

    private static void OpenSettings(GameRun run)
    {
        run.Open("MainMenu");
        run.Tap("Settings button");
        run.Run(0.5f);
    }

    /// <summary>
    /// Null stands for a game without a built-in code. The six taps follow one another with no
    /// pause, as the gate wants them quick.
    /// </summary>
    private static void OpenGate(GameRun run, string? built)
    {
        HiddenInformation.passValue = built;
        OpenSettings(run);
        for (int i = 0; i < 6; i++)
            run.Tap("Version");
    }

    /// <summary>
    /// Confirms with the Enter key, whereas the gate's own tests press the button of that name.
    /// </summary>
    private static void OpenMenu(GameRun run)
    {
        OpenGate(run, _code);
        Type(run, _code);
        run.Player.Press(Key.Enter);
        run.Run(0.2f);
    }

    private static void Type(GameRun run, string typed)
    {
        // The tap puts the field in focus; text put in without it would have nowhere to go.
        run.Tap("InputField");
        run.Stage.Input.PutText(typed);
        run.Run(0.1f);
    }
}
