using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>What holds wherever the boys play.</summary>
public sealed class EveryAdventureTests : IDisposable
{
    private readonly GameRun _run = new();

    /// <summary>The names of their scenes. A new one is found by itself.</summary>
    internal static IEnumerable<string> Names =>
        AdventuresArea.All.Where(static asset => asset.Path.StartsWith("Scenes/", StringComparison.Ordinal)).Select(static asset => Path.GetFileName(asset.Path));

    public static TheoryData<string> All => [.. Names];

    public EveryAdventureTests() => _run.Open("MainMenu");

    public void Dispose() => _run.Dispose();

    [Theory]
    [InlineData("ShipsFight", 0.5f)] // before the first shot
    [InlineData("ShipsFight", 3)] // between the shot and its hint
    [InlineData("ShipsFight", 6)] // under the hint, while time stands still
    [InlineData("SeaBattle", 6)] // the same at sea
    [InlineData("TreasureMap", 0.5f)] // the panels part
    [InlineData("TreasureMap", 1.5f)] // the scroll unrolls
    [InlineData("TreasureMap", 2.6f)] // the pieces fly in
    [InlineData("TreasureMap", 9)] // the hand shows how
    public void Home_is_one_key_or_two_taps_away_at_any_moment_and_time_goes_on_there(string scene, float after)
    {
        foreach (bool byKey in new[] { true, false })
        {
            _run.Open(scene);
            _run.Run(after);
            if (byKey)
            {
                _run.Player.Press(Key.Escape);
            }
            else
            {
                _run.Tap("Pause");
                _run.Run(0.6f);
                _run.Tap("Home");
            }

            _run.Until(static () => SceneLoader.GetCurrentScene() == Scenes.HouseInside && !SceneLoaderBase.IsLoadingLevel(), 10);
            Assert.Equal((1, false), (_run.Stage.Clock.Scale, PauseManager.IsPaused));
        }
    }

    /// <summary>Whatever asks for the first tap may drift beside the picture: then the next one does.</summary>
    [Theory]
    [InlineData("SeaBattle", 1024, 768, 38)]
    [InlineData("SeaBattle", 800, 1280, 1)]
    [InlineData("ShipsFight", 800, 1280, 1)]
    public void Time_stops_only_for_what_a_finger_can_reach(string scene, float wide, float high, int firstSeed)
    {
        Rect window = new(0, 0, wide, high);
        for (int seed = firstSeed; seed < firstSeed + 10; seed++)
        {
            using GameRun run = new(seed);
            run.Stage.Device.Screen = window.Size;
            run.Open("MainMenu");
            run.Open(scene);
            run.Until(static () => Stage.Current.Clock.Scale == 0);
            Vector2 hand = run.Find<Area>("Hint").ScreenBounds.Center;
            Assert.True(window.Contains(hand), $"{hand} in game {seed}");
            run.Tap(hand);
            Assert.Equal(1, run.Stage.Clock.Scale);
        }
    }

    [Theory]
    [MemberData(nameof(All))]
    public void Ten_visits_leave_nothing_in_memory(string scene)
    {
        int left = _run.ScenesLeft(10, visit =>
        {
            _run.Open(scene);
            _run.Run(visit);
            PullEverything();
        });
        Assert.Equal(0, left);
    }

    /// <summary>To the middle of the picture, whatever a finger can take.</summary>
    private void PullEverything()
    {
        Vector2 screen = _run.Stage.Device.Screen;
        foreach (Collider thing in _run.Stage.FindAll<Collider>().Take(12).ToArray())
            if (thing.IsAlive() && Camera.Main!.ToScreen(thing.Center) is var place && new Rect(default, screen).Contains(place))
                _run.Drag(place, screen / 2, 0.1f);
    }
}
