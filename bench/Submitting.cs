/*
 * Times the two halves of drawing 20,000 sprites: filling the draw list alone, then filling and
 * sending it through the window. Both work on the same still stage, so the difference between the
 * two lines is roughly the price of sending. Each is timed over 200 rounds, with the clearing up
 * between rounds left out.
 */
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
        using GameWindow window = new(title: null, 1280, 800);
        Stage stage = new();
        window.Connect(stage);
        stage.Scene.Children.Add(new SceneObject("Camera") { Components = { new Camera() } });
        // A grid of 200 columns and 100 rows. The division by 200 is a whole one and gives the
        // row: leaf 250 stands in column 50 of row 1, at (2, 0.04).
        for (int i = 0; i < Count; i++)
        {
            // Hardly a pixel each: filling them is the card's work, not ours.
            SceneObject leaf = new("Leaf", i % 200 * 0.04f, i / 200 * 0.04f) { LocalScale = new(0.001f) };
            leaf.Components.Add(new Sprite("armchair-coral"));
            stage.Scene.Children.Add(leaf);
        }

        // One whole frame first, so that what only the first picture needs isn't timed.
        stage.Frame(0);
        // Shares the window's atlas, so the list is made from the same pictures as the window's
        // own.
        DrawList list = new() { Atlas = ((IPhotographer)window).Atlas };
        Tell("listed", () => list.Fill(stage), static () => { });

        // What the card still has to do mustn't fall into the next round.
        Tell("listed and sent", () => window.Show(stage), () => window.Snapshot().Dispose());
    }

    private static void Tell(string what, Action work, Action rest)
    {
        Time(work, rest); // once unheard: the runtime is still improving the code
        (double average, double best) = Time(work, rest);
        Console.WriteLine($"  {what}: {average:0.00} ms on average, {best:0.00} ms at best");
    }

    private static (double Average, double Best) Time(Action work, Action rest)
    {
        // Starts at the largest value, so the first round always replaces it.
        double best = double.MaxValue, sum = 0;
        for (int i = 0; i < Rounds; i++)
        {
            long start = Stopwatch.GetTimestamp();
            work();
            double time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            (best, sum) = (Math.Min(best, time), sum + time);
            // Runs after the time is taken, so it counts neither in the average nor in the best.
            rest();
        }

        return (sum / Rounds, best);
    }
}
