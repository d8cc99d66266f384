/*
 * Checks the tester's scene jumper, which leads through themes to the scenes. The constructor
 * starts the game normally, passes through the hidden menu to switch the scene debugger on, and
 * returns to the main menu, where each test begins with a run of its own. Jump opens a scene by
 * taps, using Choose to scroll to the theme and the scene, and comes back once the scene is open
 * and uncovered. The tests go on from there to look at the house, the way back and the variants.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>A tester gets to every scene by taps, and home again.</summary>
public sealed class SceneJumperTests : IDisposable
{
    private const string House = nameof(Scenes.HouseInside);
    private readonly GameRun _run = new();

    public SceneJumperTests()
    {
        _run.Open("InitScene");
        _run.Arrive(nameof(Scenes.MainMenu));
        // A player who came in the usual way has no debugger; it appears with the hidden menu and
        // stays off until its button is pressed.
        Assert.Null(SceneDebugger.Instance);
        HiddenInformation.ShowAccessWindow();
        HiddenInformation.ShowWindow(nameof(Scenes.MainMenu));
        _run.Run(0.3f);
        Assert.False(SceneDebugger.Instance!.IsActive);
        _run.Press("Scene debugger");
        _run.Press("Close");
        _run.Arrive(nameof(Scenes.MainMenu));
    }

    private static string Furniture => string.Concat(ProductCollection.GetParams().savableParams.Select(static x => Json.Write(x)));

    public void Dispose() => _run.Dispose();

    [Fact]
    public void Every_scene_is_three_taps_away_and_the_house_stays_as_it_was()
    {
        (string Theme, string Scene)[] all = [.. Resources.Asset<SceneList>("Debug/SceneList")!.Themes.SelectMany(static theme => theme.Scenes.Select(scene => (theme.Name, scene)))];
        // The list of themes must name each scene resource exactly once, except the bare stage. A
        // scene missing from it or entered twice makes the sorted lists differ. The prefix
        // "Scenes/" has seven characters, hence the cut.
        Assert.Equal(
            Resources.All.Select(static x => x.Path).Where(static path => path.StartsWith("Scenes/", StringComparison.Ordinal)).Select(static path => path[7..])
                .Except(["BareStage"]).Order(),
            all.Select(static x => x.Scene).Order());

        Jump("House", House);
        // Mama is moved from where she starts, so a house that was set up anew instead of restored
        // would show.
        _run.Drag(_run.PlaceOf("Mama"), _run.PlaceOf("Mama") + new Vector2(-90, -60));
        _run.Run(1);
        Vector2 mama = _run.Find("Mama").Place;
        string furniture = Furniture;

        foreach ((string theme, string scene) in all)
        {
            Jump(theme, scene);
            _run.Run(3);
            // Goes on only when the cover is gone, since it would catch the taps of the next jump.
            _run.Until(static () => TesterTaps.IsCoverGone);
            Jump("House", House);
            Assert.StartsWith(furniture, Furniture); // the garden adds its own
            // A scene that stops or slows the clock must not leave it so for the house.
            Assert.Equal(1, _run.Stage.Clock.Scale);
        }

        Assert.InRange(Vector2.Distance(mama, _run.Find("Mama").Place), 0, 0.5f);
        Assert.Single(_run.Stage.FindAll<InitExternalServices>());
    }

    [Fact]
    public void Back_leads_to_the_themes_and_then_to_the_game_and_a_push_opens_nothing()
    {
        SceneObject panel = _run.Find("Scene jumper"), themes = _run.Find("Themes");
        _run.Tap("SceneDebugger/Scenes");
        _run.Tap("Themes/Shop");
        Assert.False(themes.IsActive);
        // The first step back leads from the scenes to the themes, the second closes the panel.
        _run.Tap("Back");
        Assert.True(themes.IsActive);
        _run.Tap("Back");
        Assert.False(panel.IsActive);

        Vector2 button = _run.PlaceOf("SceneDebugger/Scenes"), away = new(-300, -200);
        _run.Drag(button, button + away);
        Assert.False(panel.IsActive);
        // The button went along with the finger, within 3 units, and the tap below works at its
        // new place.
        Assert.InRange(Vector2.Distance(button + away, _run.PlaceOf("SceneDebugger/Scenes")), 0, 3);
        _run.Tap("SceneDebugger/Scenes");
        Assert.True(panel.IsActive);
    }

    [Fact]
    public void The_question_and_the_film_lead_back_to_where_the_tester_was()
    {
        // The tester goes to the garden first, so returning there can't be mistaken for a fixed
        // way back to the house or the main menu.
        Jump("House", nameof(Scenes.OutDoors));
        Jump("Start", nameof(Scenes.RateMeScene));
        _run.Tap("Close");
        _run.Arrive(nameof(Scenes.OutDoors));

        Jump("Start", "VideoPlayer");
        _run.Tap("Skip");
        _run.Arrive(nameof(Scenes.OutDoors));
    }

    [Fact]
    public void A_variant_counts_as_soon_as_its_field_is_left_and_until_all_is_cleared()
    {
        // Read before the change, as the value that must be back after clearing.
        int usual = GameRemoteConfig.GetValue(ConfigKey.AB_ads_money);
        Game.Buffer.EnableDebug();
        _run.Tap("AB test");
        _run.Run(0.1f);
        SceneObject row = _run.Find("Rows").Children.Single(static x => x.Find("Name")!.Get<Label>()!.Text == nameof(ConfigKey.AB_ads_money));
        _run.Tap(_run.Player.PlaceOf(row.Find("Value")!));
        // Deletes the old value first, or the 2 would be added to it.
        _run.Player.Press(Key.Back);
        _run.Stage.Input.PutText("2");
        _run.Run(0.1f);
        // Tapping elsewhere takes the focus from the field, and that is when the value counts;
        // there is no separate button to confirm it.
        _run.Tap("Switches/Close");
        _run.Run(0.1f);

        Assert.Equal(2, GameRemoteConfig.GetValue(ConfigKey.AB_ads_money));
        Assert.Empty(_run.Stage.FindAll<ABTestCanvas>());
        SavedGame.Clear();
        Assert.Equal(usual, GameRemoteConfig.GetValue(ConfigKey.AB_ads_money));
    }

    /// <summary>Of a list that may be longer than its window.</summary>
    private void Choose(string name)
    {
        Rect window = _run.Find(name).GetAbove<ScrollList>()!.Owner.Get<Area>()!.ScreenBounds;
        // Turns the wheel one notch per round until the entry lies inside the window. It turns in
        // one direction only, so the list must not start out scrolled past the entry.
        _run.Until(() =>
        {
            bool isSeen = window.Contains(_run.PlaceOf(name));
            if (!isSeen)
                _run.Stage.Input.PutWheel(window.Center, -1);
            return isSeen;
        });
        _run.Tap(name);
    }

    private void Jump(string theme, string scene)
    {
        List<string> opened = [];
        // Listens before the first tap so that the opening can't be missed. The names are
        // collected because the current scene wouldn't do: a jump from the house to the house
        // would seem finished at once, and a scene may move on to the next by itself.
        _run.Stage.OnSceneOpened += opened.Add;
        _run.Tap("SceneDebugger/Scenes");
        Choose("Themes/" + theme);
        Choose("Lists/" + scene);
        _run.Until(() => opened.Contains(scene) && TesterTaps.IsCoverGone);
        _run.Stage.OnSceneOpened -= opened.Add;
    }
}
