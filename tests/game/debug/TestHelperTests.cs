/*
 * Drives the testers' overlay by screen points and labels, and checks its error list, frame rate,
 * speed slider and movable main button. The constructor opens a bare scene with the log gallery,
 * adds the overlay and waits until it shows its facts; Dispose ends the game. Copied text is
 * caught in a field, so the tests can read it without a clipboard.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>The overlay that testers see above every scene. Its button stands at 13-96, 400-448 from the upper left.</summary>
public sealed class TestHelperTests : IDisposable
{
    /// <summary>
    /// Points count upward from the lower edge: in a window 800 high, 400-448 from the top is
    /// 352-400 from below, with 376 in the middle.
    /// </summary>
    private static readonly Vector2 MainButton = new(50, 376);
    private static readonly Vector2 Errors = new(90, 325);
    private static readonly Vector2 Copy = new(90, 275);

    private readonly GameRun _game = new();
    private string _copied = "";

    /// <summary>
    /// xUnit builds a new instance for each test case, so no case inherits the errors, speed or
    /// button place of another.
    /// </summary>
    public TestHelperTests()
    {
        _game.Open("BareStage");
        _game.Player.Open(LogGallery.Template);
        ServiceContainer.AddComponent<HiddenInformation.TestHelper>();
        _game.Run(1.2f);
        _game.Stage.Device.Copy = text => _copied = text;
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Errors_are_collected_with_their_first_callers_and_can_be_copied_and_read()
    {
        Log.Warn("no matter");
        // An error has to be announced before it is logged, here and for the exception below.
        _game.Expect("no sofa");
        // Six nested calls of Deep give more callers than the three that the copied text may list.
        Deep(5, static () => Log.Error("no sofa"));
        _game.Expect("The sofa flew away");
        _game.Tap("Exception");
        _game.Run(0.1f);
        _game.Tap(Copy);

        Assert.Contains("ERRORS: 2", _game.Texts);
        Assert.DoesNotContain("no matter", _copied);
        // A line with "-- " heads each error and an empty line parts them, so the first block
        // belongs to "no sofa" alone.
        Assert.Equal(2, _copied.Split('\n').Count(static line => line.StartsWith("-- ")));
        Assert.Equal(3, _copied.Split("\n\n")[0].Split('\n').Count(static line => line.StartsWith(" > ")));

        _game.Tap(Errors);
        _game.Run(0.1f);
        Assert.Contains("-- no sofa", _game.Texts);
        _game.Tap("Plain"); // closes the page and isn't felt below
        _game.Run(0.1f);
        Assert.DoesNotContain("-- no sofa", _game.Texts);
        Assert.DoesNotContain("Mama walks to the sofa", _game.Lines);
    }

    [Theory]
    [InlineData(1 / 12f, "<color=red> FPS: 1")]
    [InlineData(1 / 30f, "<color=orange> FPS: ")]
    [InlineData(1 / 55f, "00:0")]
    public void The_frame_rate_is_coloured_when_it_is_low(float frame, string shown)
    {
        // Frames are made by hand to fix their length: at 1/12 second it takes 15 of them to pass
        // 1.2 seconds.
        for (float passed = 0; passed < 1.2f; passed += frame)
            _game.Stage.Frame(frame);

        string info = _game.Stage.FindAll<Label>().Single(static label => label.Text.StartsWith("Scene: ")).Text;
        Assert.Contains(shown, info);
        // Colour begins below 50 frames a second: 1/55 is shorter than 1/50 and stays plain, 1/30
        // and 1/12 do not.
        Assert.Equal(frame > 1 / 50f, info.Contains("<color"));
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 3)]
    public void A_scene_changes_at_any_speed_of_the_game(float share, float scale)
    {
        // The slider runs from 105 to 365, so a share of 0 stops the game and a share of 1 gives
        // threefold speed. Even with the clock at 0 the scene must change and its cover fade out.
        _game.Drag(new Vector2(187, 376), new Vector2(105 + share * 260, 376));
        Assert.Equal(scale, _game.Stage.Clock.Scale);

        SceneLoader.SwitchToScene(Scenes.OutDoors);
        _game.Until(() => _game.Stage.Scene.Name == "OutDoors" && !SceneLoaderBase.IsLoadingLevel(), 15);
        _game.Run(2);
        Assert.Contains(_game.Texts, static text => text.StartsWith("Scene: OutDoors"));
        Assert.Equal(0, _game.Find("FadeScreen").Get<ElementGroup>()!.Alpha);
    }

    [Fact]
    public void The_button_hides_the_facts_and_goes_where_it_is_dragged()
    {
        _game.Tap(MainButton);
        _game.Run(0.1f);
        Assert.DoesNotContain(_game.Texts, static text => text.StartsWith("Scene: "));

        _game.Drag(MainButton, MainButton + new Vector2(300, 100));
        // A tap on the old place must do nothing, which shows that the button has moved and left
        // no copy behind.
        _game.Tap(MainButton);
        _game.Run(0.1f);
        Assert.DoesNotContain("Hide", _game.Texts);
        _game.Tap(MainButton + new Vector2(300, 100));
        _game.Run(0.1f);
        Assert.Contains("Hide", _game.Texts);
    }

    /// <summary>Has callers that no compiler takes out.</summary>
    [MethodImpl(MethodImplOptions.NoOptimization)]
    private static void Deep(int calls, Action last)
    {
        if (calls > 0)
            Deep(calls - 1, last);
        else
            last();
    }
}
