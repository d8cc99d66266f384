using System.Diagnostics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Bench;

/// <summary>What a coin costs the frame in which it is written, when one arrives in each.</summary>
internal static class Saving
{
    private const int Records = 1000;
    private const int Coins = 200;

    public static void Measure()
    {
        string folder = Directory.CreateTempSubdirectory("leaflock-bench").FullName;
        Stage stage = new(new PreferenceStore(Path.Combine(folder, "preferences.json")));
        for (int i = 0; i < Records; i++)
            Prefs.SetString($"Thing {i}", new string('a', 200));

        double[] times = new double[Coins];
        for (int i = 0; i < Coins; i++)
        {
            CoinsDataStore.AddCoins(1);
            long start = Stopwatch.GetTimestamp();
            stage.Frame(1 / 60.0);
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            Thread.Sleep(16); // the time in which the disk catches up
        }

        Array.Sort(times);
        Console.WriteLine($"  {times[Coins / 2]:0.000} ms, the slowest of 100: {times[Coins * 99 / 100]:0.000}");
        stage.Quit();
        stage.Frame(0);
        Directory.Delete(folder, recursive: true);
    }
}
