/*
 * Plays the developers' trial scenes through clicks, keys and buttons, and checks what becomes of
 * their figures, log lines and saved data. Open registers a scene template under its path, opens
 * it by name and gives it half a second to settle. Log lines pile up during a test, so the tests
 * mostly compare the count from Written before and after an action.
 */
using System.Numerics;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Game.Scripts.UI.LevelSelection;
using Leaflock.Host;

namespace Leaflock.Tests.Foundation;

/// <summary>The scenes in which developers try single things out do what their keys and buttons promise.</summary>
public sealed class ProbeTests : IDisposable
{
    private const string End = "<color=black>END</color>", KeyLine = "<color=black>KeyCode.A)</color>";

    private readonly GameRun _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_click_sends_somebody_there_and_the_arrival_is_written_down()
    {
        Open(ProbeClicks.Template);
        SceneObject papa = _game.Find("Papa");
        // Looks twice at a walk: after 0.7 of its time, when Papa must still be between the goals
        // and nothing is written, and after 1.2 of it, when he has arrived. The second walk starts
        // where the first one ended, at x 3.
        foreach ((int button, Vector2 goal, float seconds) in new[] { (Clicks.Primary, new Vector2(3, 0), 2), (Clicks.Secondary, new Vector2(1, 0), 1) })
        {
            int ends = Written(End);
            _game.Player.Tap(Camera.Main!.ToScreen(goal), button);
            _game.Run(seconds * 0.7f);
            Assert.Equal(ends, Written(End));
            Assert.InRange(papa.Place.X, 1.2f, 2.8f);

            _game.Run(seconds * 0.5f);
            Assert.Equal(ends + 1, Written(End));
            Assert.True(Vector2.Distance(goal, papa.Place) < 0.05f);
        }
    }

    [Fact]
    public void Each_key_sends_its_own_walkers_from_their_first_marks()
    {
        Open(ProbeLanes.Template);
        // The numbers are the x at which the three must stand 9 seconds after the key. The keys
        // follow one another in the same scene, so a row also shows who isn't moved: Welma stays
        // at -5 until A is pressed.
        foreach ((Key key, float mama, float tavi, float welma) in new (Key, float, float, float)[] { (Key.S, 5.2f, -5, -5), (Key.Z, 3, 3, -5), (Key.X, 5.2f, 5.2f, -5), (Key.A, 3, 3, 3.1f) })
        {
            int lines = Written(KeyLine);
            _game.Player.Press(key);
            _game.Run(9);
            // The same text is awaited for all four keys, although it names only A.
            Assert.Equal(lines + 1, Written(KeyLine));
            foreach ((string who, float x) in new[] { ("Mama", mama), ("Tavi", tavi), ("Welma", welma) })
                Assert.True(Math.Abs(x - _game.Find(who).Place.X) < 0.25f, $"{key}: {who} is at {_game.Find(who).Place}");
        }
    }

    [Fact]
    public void A_leap_into_the_water_ends_on_the_jetty_again()
    {
        Open(ProbeJetty.Template);
        Vector2 Feet() => _game.Find<Figure>("Tavi").Owner.Place;
        Vector2 edge = Feet();
        _game.Player.Press(Key.Q);
        _game.Run(2.5f);
        Assert.Contains("trackEntry=dive Event=PlayFirstSplash", _game.Lines);
        // Shows that he really left the edge; otherwise the check of his return would hold even if
        // nothing had moved.
        Assert.True(Feet().Y > edge.Y + 0.5f);

        _game.Run(4);
        Assert.True(Vector2.Distance(edge, Feet()) < 0.01f);
    }

    [Fact]
    public void The_ball_goes_to_and_fro_without_an_end_and_starts_anew_when_asked()
    {
        Open(ProbeToys.Template);
        SceneObject ball = _game.Find("Ball");
        Vector2 start = ball.Place;
        for (int i = 0; i < 2; i++)
        {
            _game.Tap("Starts");
            for (int round = 0; round < 3; round++)
            {
                // Two seconds there and two back. At the far end the ball is also larger, nearly
                // 1.6 times.
                _game.Run(2);
                Assert.InRange(ball.Place.X, 4.4f, 4.6f);
                Assert.InRange(ball.LocalScale.X, 1.55f, 1.6f);
                _game.Run(2);
                Assert.True(Vector2.Distance(start, ball.Place) < 0.5f);
            }

            // Leaves the ball halfway, so the second tap passes the same checks only if it puts
            // the ball back to its start first.
            _game.Run(1); // the next start comes in the middle of a way
        }
    }

    [Fact]
    public void A_rag_doll_that_is_dropped_gets_up_on_the_floor_and_can_be_caught_in_its_fall()
    {
        Open(ProbeToys.Template);
        // Two places are watched: that of the named object and that of the figure drawn for it.
        // They part while the doll is dragged or falls, and must meet again on the floor.
        SceneObject tavi = _game.Find("Tavi"), figure = _game.Find<Figure>("Tavi").Owner;
        Animator animator = tavi.Get<Animator>()!;
        float floor = tavi.Place.Y;
        Vector2 above = Camera.Main!.ToScreen(new Vector2(-2, 1.5f));
        _game.Player.Hold(_game.PlaceOf("Tavi"), above);
        Assert.True(animator.GetBool("ActionLoop"));
        Assert.True(figure.Place.Y > floor + 2);

        _game.Player.LetGo(above);
        _game.Run(0.1f);
        float height = figure.Place.Y;
        Assert.InRange(height, floor + 1, floor + 3.5f);
        _game.Player.Hold(Camera.Main.ToScreen(tavi.Place + new Vector2(0, 0.9f)), above); // the floor has him already, the eye doesn't
        _game.Player.LetGo(above);
        _game.Run(1.2f);

        // The places are rounded but the floor isn't, so this needs a floor height of at most two
        // decimals.
        Assert.Equal((floor, floor, false), (MathF.Round(tavi.Place.Y, 2), MathF.Round(figure.Place.Y, 2), animator.GetBool("ActionLoop")));
        Assert.False(tavi.Get<CharacterRagdollDrag>()!.Enabled);
    }

    [Fact]
    public void A_chosen_level_is_remembered_once_and_won_on_the_map()
    {
        Open(ProbeLevels.Template);
        _game.Run(1);
        LevelButtonsPanel map = _game.Find<LevelButtonsPanel>("Map");
        // Must do no harm and leave no choice behind.
        _game.Tap("Win"); // nothing is chosen yet
        _game.Tap(map.Buttons[0].RectTransform.ScreenBounds.Center);
        _game.Tap(map.Buttons[1].RectTransform.ScreenBounds.Center);
        ExampleOfLevelSelect example = _game.Stage.Find<ExampleOfLevelSelect>()!;
        // The tap on the second button hasn't replaced the first choice.
        Assert.Same(map.Buttons[0].LevelBaseSO, example._selectedLvl);

        _game.Tap(map.Buttons[0].RectTransform.ScreenBounds.Center);
        _game.Tap("Win");
        LevelData won = LevelSaveManager.LoadWaitAnimatedOnMaplevelsData(LevelSaveScene.BeachRace, example._selectedLvl!)!;
        Assert.Equal((true, 2, 123), (won.Completed, won.Stars, won.Gems));
    }

    [Fact]
    public void The_odd_jobs_give_coins_and_furniture_and_open_the_house_anew()
    {
        Open(ProbeHouse.Template);
        _game.Run(1.5f);
        // Taken after the scene has settled, as only the increase counts: 100 coins and two pieces
        // of furniture.
        int coins = CoinsDataStore.LoadCoins(), owned = ProductCollection.GetParams().savableParams.Count;
        _game.Tap("JobCoins");
        _game.Tap("JobFurniture");
        _game.Tap("JobFits");
        Assert.Equal((coins + 100, owned + 2, 1), (CoinsDataStore.LoadCoins(), ProductCollection.GetParams().savableParams.Count, Written("<color=red>OK</color>")));

        SceneObject scene = _game.Stage.Scene;
        _game.Tap("JobRestart");
        // Compares the scene objects themselves, not their names, so it waits for a scene that is
        // really new.
        _game.Until(() => _game.Stage.Scene != scene);
        Assert.Equal("HouseInside", _game.Stage.Scene.Name);
    }

    [Fact]
    public void What_a_job_consists_of_comes_by_itself()
    {
        SceneObject job = new("Job") { Components = { new TempCreatorMissionComponents() } };
        Open(new Template<SceneObject>("Scenes/NewJob", () => new SceneObject("NewJob") { Children = { job } }));
        // The creator adds the two components and then removes itself, hence the null.
        Assert.Equal((true, true, null), (job.Get<MissionBase>().IsAlive(), job.Get<OnlyOnceCanBeStartedRule>().IsAlive(), job.Get<TempCreatorMissionComponents>()));
    }

    private void Open(Template<SceneObject> scene)
    {
        Resources.Add(scene);
        // The part after "Scenes/" is the name to open, so a template's path has to begin with it.
        _game.Open(scene.Path["Scenes/".Length..]);
        _game.Run(0.5f);
    }

    private int Written(string line) => _game.Lines.Count(written => written == line);
}
