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
        foreach (int extra in new[] { 0, 1000, 2000, 4000 })
        {
            Stage stage = new();
            window.Connect(stage);
            stage.Scene.Children.Add(DemoHouse.Build(extra));
            stage.Frame(0);
            stage.Screen = new ListOnly(window);
            Turn(stage);

            long bytes = GC.GetAllocatedBytesForCurrentThread(), start = Stopwatch.GetTimestamp();
            Turn(stage);
            double time = Stopwatch.GetElapsedTime(start).TotalMilliseconds / Count;
            bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
            Console.WriteLine($"  {stage.FindAll<Visual>().Count,5} sprites: {time:0.000} ms a frame, {bytes} bytes in {Count} frames");
        }
    }

    private static void Turn(Stage stage)
    {
        for (int i = 0; i < Count; i++)
            stage.Frame(1 / 60.0);
    }

    /// <summary>Does all that the window does but for telling the card.</summary>
    private sealed class ListOnly(IPhotographer window) : IScreen
    {
        private readonly DrawList _list = new() { Atlas = window.Atlas };

        public void Show(Stage stage) => _list.Fill(stage);
    }
}
