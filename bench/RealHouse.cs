using System.Diagnostics;
using Leaflock.Content;
using Leaflock.Host;
using Leaflock.Host.Window;

namespace Leaflock.Bench;

/// <summary>The house as it is played: the family follows its own wishes.</summary>
internal static class RealHouse
{
    private const int Count = 600;

    public static void Measure()
    {
        using GameWindow window = new(title: null, 1280, 800) { IsPatient = true };
        Stage stage = Open(window);
        stage.Screen = new ListOnly(window);
        Console.WriteLine($"  the first ten seconds: {Turn(stage)}");
        for (int i = 0; i < 6; i++)
            Turn(stage);
        Console.WriteLine($"  after a minute: {Turn(stage)}");
    }

    /// <summary>Starts the game's services and goes straight into the house.</summary>
    public static Stage Open(GameWindow window)
    {
        Stage stage = new(seed: 1);
        window.Connect(stage);
        stage.Begin("", GameContent.BeforeFirstScene, GameContent.AfterFirstScene);
        SceneLoading house = stage.Load(HouseInside.Scene);
        while (house.IsGoing)
            stage.Frame(0);
        stage.Frame(0);
        return stage;
    }

    private static string Turn(Stage stage)
    {
        double[] times = new double[Count];
        long bytes = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < Count; i++)
        {
            long start = Stopwatch.GetTimestamp();
            stage.Frame(1 / 60.0);
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }

        bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
        Array.Sort(times);
        return $"{times[Count / 2]:0.000} ms a frame (the slowest of 100: {times[Count * 99 / 100]:0.00}, of all: {times[^1]:0.0}), {bytes} bytes in {Count} frames";
    }
}
