/*
 * Compares the quality levels by the memory of their drawings and the processor time of play. Each
 * level is played twice with one shared cache folder, and only the second pass is printed, from
 * the highest level down. Each try opens its own window and house and closes the house again
 * before the next.
 */
using System.Diagnostics;
using Leaflock.Host;
using Leaflock.Host.Window;

namespace Leaflock.Bench;

/// <summary>The house on each level of quality, on a full screen: what it takes to keep it and to play in it.</summary>
internal static class Qualities
{
    private const int MegaByte = 1_000_000;
    private const int Seconds = 5;
    private const int Screen = 60;

    public static void Measure()
    {
        string cache = Directory.CreateTempSubdirectory("leaflock-bench").FullName;
        for (int level = 0; level < Quality.Names.Count; level++)
            Play(level, cache); // unheard: draws everything, and the runtime is still improving the code
        for (int level = Quality.Names.Count - 1; level >= 0; level--)
            Console.WriteLine($"  {Quality.Names[level]}: {Play(level, cache)}");
        Directory.Delete(cache, recursive: true);
    }

    private static string Play(int level, string cache)
    {
        using Process program = Process.GetCurrentProcess();
        using GameWindow window = new(title: null, 1920, 1200, cache);
        Stage stage = RealHouse.Open(window, level);
        // A level may ask for fewer pictures than the screen shows, but never gets more than 60.
        int pictures = Math.Min(Screen, stage.Quality.PicturesPerSecond);
        // One second unheard, so that the work of opening doesn't fall into the measured time.
        Show(window, stage, pictures, 1);
        TimeSpan work = program.TotalProcessorTime;
        Show(window, stage, pictures, Seconds);
        // A Process object keeps the figures it has read; without this the second reading could
        // repeat the first.
        program.Refresh();
        work = program.TotalProcessorTime - work;
        // Processor time is summed over all threads and divided by the seconds played: 2500 ms
        // over 5 seconds are told as 500.
        string told = $"{window.PictureBytes / MegaByte} MB of drawings; {work.TotalMilliseconds / Seconds:0} ms of all cores together for a second of play, drawn by the processor";
        RealHouse.Close(stage);
        return told;
    }

    private static void Show(GameWindow window, Stage stage, int pictures, int seconds)
    {
        for (int i = 0; i < pictures * seconds; i++)
        {
            stage.Frame(1.0 / pictures);
            window.Finish();
        }
    }
}
