using System.Diagnostics;
using Leaflock.Demo;
using Leaflock.Host;
using Leaflock.Host.Window;

namespace Leaflock.Bench;

internal static class Scenes
{
    public static void Measure()
    {
        // A window each time: the second would find the drawings of the first.
        for (int i = 0; i < 3; i++)
        {
            using GameWindow window = new(title: null, 1280, 800);
            Stage stage = new();
            window.Connect(stage);
            stage.Frame(0);
            long start = Stopwatch.GetTimestamp();
            SceneLoading loading = stage.Load(DemoHouse.Template);
            while (loading.IsGoing)
                stage.Frame(0);
            double open = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            stage.Frame(0);
            Console.WriteLine($"  open after {open:0} ms, its first picture after {Stopwatch.GetElapsedTime(start).TotalMilliseconds:0} ms");
        }
    }
}
