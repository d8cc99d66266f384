using System.Diagnostics;
using Leaflock.Host;
using Leaflock.Host.Window;

namespace Leaflock.Bench;

internal static class Submitting
{
    private const int Count = 20_000;
    private const int Rounds = 200;

    public static void Measure()
    {
        using GameWindow window = new(title: null, 1280, 800) { IsPatient = true };
        Stage stage = new();
        window.Connect(stage);
        stage.Scene.Children.Add(new SceneObject("Camera") { Components = { new Camera() } });
        for (int i = 0; i < Count; i++)
        {
            // Hardly a pixel each: filling them is the card's work, not ours.
            SceneObject leaf = new("Leaf", i % 200 * 0.04f, i / 200 * 0.04f) { LocalScale = new(0.001f) };
            leaf.Components.Add(new Sprite("armchair-coral"));
            stage.Scene.Children.Add(leaf);
        }

        stage.Frame(0);
        DrawList list = new() { Atlas = ((IPhotographer)window).Atlas };
        for (int i = 0; i < Rounds; i++)
            list.Fill(stage);

        double best = double.MaxValue, sum = 0;
        for (int i = 0; i < Rounds; i++)
        {
            long start = Stopwatch.GetTimestamp();
            list.Fill(stage);
            double time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            (best, sum) = (Math.Min(best, time), sum + time);
        }

        Console.WriteLine($"  {sum / Rounds:0.00} ms on average, {best:0.00} ms at best");
    }
}
