using System.Diagnostics;
using Leaflock.Content;
using Leaflock.Host;
using Leaflock.Host.Window;

namespace Leaflock.Bench;

/// <summary>The house on each level of quality, on a full screen: what its drawings take when they come from the disk.</summary>
internal static class Qualities
{
    private const int MegaByte = 1_000_000;

    public static void Measure()
    {
        Compare(static _ => { }); // unheard: the runtime is still improving the code
        Compare(Console.WriteLine);
    }

    private static void Compare(Action<string> tell)
    {
        for (int level = Quality.Names.Count - 1; level >= 0; level--)
        {
            // A folder each: the interface is the same on all levels, and the second would find it drawn.
            string cache = Directory.CreateTempSubdirectory("leaflock-bench").FullName;
            string first = Open(level, cache);
            tell($"  {Quality.Names[level]}: drawn {first}; from the disk {Open(level, cache)}");
            Directory.Delete(cache, recursive: true);
        }
    }

    private static string Open(int level, string cache)
    {
        using GameWindow window = new(title: null, 1920, 1200, cache);
        Stage stage = new();
        window.Connect(stage);
        stage.Quality.Use(level, paintsAnew: true);
        stage.Frame(0);
        using Process program = Process.GetCurrentProcess();
        TimeSpan work = program.TotalProcessorTime;
        long memory = program.PrivateMemorySize64;
        Func<float> progress = stage.PrepareScene!(HouseInside.Scene);
        while (progress() < 1)
        {
            stage.Frame(0);
            Thread.Sleep(5);
        }

        program.Refresh();
        return $"{(program.TotalProcessorTime - work).TotalMilliseconds:0} ms of all cores together, {(program.PrivateMemorySize64 - memory) / MegaByte} MB";
    }
}
