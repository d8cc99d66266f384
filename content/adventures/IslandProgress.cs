/*
 * Builds the journey's bar from a timer and an events generator that must already exist, with one
 * pin image for each event point. The pins keep the order of `events.points`, so one index means
 * the same point in both.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.TaviOsko.Pirates.IslandWay;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The journey as a bar, with signs of those who wait on the way.</summary>
internal static class IslandProgress
{
    private const float Wide = 416, Way = 400;

    public static SceneObject Build(LevelTimer timer, EventsGenerator events)
    {
        Image fill = new("ui/bar-fill-leaf") { CatchesTouches = false, Fill = FillKind.Right };
        Slider slider = new() { Bar = fill, Interactable = false, DisabledTint = Color.White };
        Image[] pins = [.. events.points.Select(static _ => new Image { CatchesTouches = false })];
        SceneObject bar = new("Progress")
        {
            Components =
            {
                Area.At(0.5f, 1, 0, -48, Wide, 42), new Image("ui/bar") { CatchesTouches = false }, slider,
                new ProgressBar { slider = slider, _timer = timer, _events = events, _pins = pins, _signs = [Pictures.Get("adventures/map-pin-dolphin"), Pictures.Get("adventures/map-pin-ship")] },
            },
            Children = { new SceneObject("Fill") { Components = { Area.At(0.5f, 0.5f, 0, 2, Way, 24), fill } } },
        };
        // Places count from the middle of the bar: a trigger value of 0.25 gives (0.25 - 0.5) *
        // 400 = -100, while 0 and 1 land at -200 and 200, the two ends of the fill.
        for (int i = 0; i < pins.Length; i++)
            bar.Children.Add(new SceneObject($"Pin {i + 1}") { Components = { Area.At(0.5f, 0.5f, (events.points[i].triggerValue - 0.5f) * Way, 0, 48, 48), pins[i] } });
        return bar;
    }
}
