/*
 * Times the opening of the demo house with no cache, with an empty one and with a filled one. The
 * order of the calls matters: the third fills the folder from which the last two read.
 */
using System.Diagnostics;
using Leaflock.Demo;
using Leaflock.Host;
using Leaflock.Host.Window;

namespace Leaflock.Bench;

internal static class Scenes
{
    public static void Measure()
    {
        string cache = Directory.CreateTempSubdirectory("leaflock-bench").FullName;
        Open("drawn", cache: null); // the first one also loads the code
        Open("drawn", cache: null);
        Open("drawn and kept", cache);
        Open("from the disk", cache);
        Open("from the disk", cache);
        Directory.Delete(cache, recursive: true);
    }

    private static void Open(string how, string? cache)
    {
        // A window each time: the second would find the drawings of the first.
        using GameWindow window = new(title: null, 1280, 800, cache);
        Stage stage = new();
        window.Connect(stage);
        // Lets the new stage settle before the clock starts, so only the loading is measured.
        stage.Frame(0);
        TimeSpan work = Process.GetCurrentProcess().TotalProcessorTime;
        long start = Stopwatch.GetTimestamp();
        SceneLoading loading = stage.Load(DemoHouse.Template);
        while (loading.IsGoing)
            stage.Frame(0);
        double open = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        // Loading is over, but the house is first shown by this further frame.
        stage.Frame(0);
        double shown = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        // Covers all threads, so it can exceed the time that passed: four cores busy for 100 ms
        // make 400.
        work = Process.GetCurrentProcess().TotalProcessorTime - work;
        Console.WriteLine($"  {how}: open after {open:0} ms, its first picture after {shown:0} ms, {work.TotalMilliseconds:0} ms of all cores together");
    }
}
