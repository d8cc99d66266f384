/*
 * Times a quiet demo house with more and more extra sprites, each size on a fresh stage but in one
 * shared window.
 */
using Leaflock.Demo;
using Leaflock.Host;
using Leaflock.Host.Window;

namespace Leaflock.Bench;

internal static class Frames
{
    public static void Measure()
    {
        using GameWindow window = new(title: null, 1280, 800) { IsPatient = true };
        Measure(window, 1000); // once unheard: the runtime is still improving the code
        foreach (int extra in new[] { 0, 800, 1600, 3200 })
            Console.WriteLine(Measure(window, extra));
    }

    private static string Measure(GameWindow window, int extra)
    {
        Stage stage = new();
        window.Connect(stage);
        stage.Scene.Children.Add(DemoHouse.Build(extra));
        stage.Frame(0);
        // The first frame went through the window itself; from here on frames only fill a draw
        // list, so the card's work stays out of the figures.
        stage.Screen = new ListOnly(window);
        FrameTimes.Measure(stage);
        return $"  {stage.FindAll<Visual>().Count,5} sprites: {FrameTimes.Measure(stage)}";
    }
}
