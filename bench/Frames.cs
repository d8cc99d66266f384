using System.Diagnostics;
using Leaflock.Demo;
using Leaflock.Host;
using Leaflock.Host.Window;

namespace Leaflock.Bench;

internal static class Frames
{
    private const int Count = 600;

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
        stage.Screen = new ListOnly(window);
        double[] times = new double[Count];
        Turn(stage, times);

        long bytes = GC.GetAllocatedBytesForCurrentThread();
        Turn(stage, times);
        bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
        Array.Sort(times);
        return $"  {stage.FindAll<Visual>().Count,5} sprites: {times[Count / 2]:0.000} ms a frame (the slowest of 100: {times[Count * 99 / 100]:0.00}), {bytes} bytes in {Count} frames";
    }

    private static void Turn(Stage stage, double[] times)
    {
        for (int i = 0; i < Count; i++)
        {
            long start = Stopwatch.GetTimestamp();
            stage.Frame(1 / 60.0);
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
    }
}
