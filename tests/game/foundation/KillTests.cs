/*
 * Proves that the game's state outlives a sudden end, by playing in a second process and killing
 * it. PlayAndKill starts this very assembly with the name of a game and a preferences file; there
 * Play looks up the name, and the chosen loop goes on until it is killed, writing to its standard
 * output a number that must already be kept. The test then opens the same file in its own process
 * and compares what it finds with the last number told.
 */
using System.Diagnostics;
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>Ends a game without a word, as a system does that needs memory, and starts it again.</summary>
public sealed class KillTests : IDisposable
{
    private static readonly Dictionary<string, Action<string>> _games = new() { ["collect"] = CollectForEver, ["earn"] = EarnAndPlayOn };

    private readonly string _folder = Directory.CreateTempSubdirectory("leaflock-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void Coins_are_kept_wherever_they_were_when_the_game_was_killed()
    {
        string file = Path.Combine(_folder, "preferences.json");
        int earned = PlayAndKill("earn", file, lines: 1);

        using GameRun next = new(preferences: new PreferenceStore(file));
        next.Open("HouseInside");
        Assert.Equal((earned, earned.ToString()), (CoinsDataStore.LoadCoins(), next.Text("Coin counter/Number")));
    }

    [Fact]
    public void A_killed_game_has_its_last_state()
    {
        string file = Path.Combine(_folder, "preferences.json");
        int saved = 0;
        // The rounds share one file, and a round's GameRun is disposed before the next process
        // starts. They wait for 5, 12, 19 and 26 lines, so shells that add up come to at least 62
        // in the end.
        for (int start = 0; start < 4; start++)
        {
            saved = PlayAndKill("collect", file, lines: 5 + 7 * start);

            using GameRun next = new(preferences: new PreferenceStore(file));
            int found = Prefs.GetInt("Shells");
            Assert.InRange(found, saved, saved + 1); // the one being written may have made it
            Assert.Equal(found, Shells.GetParams().savableParams.Count);
        }

        Assert.True(saved > 40);
    }

    /// <summary>What the killed process does.</summary>
    internal static void Play(string game, string file) => _games[game](file);

    /// <summary>Tells the number of shells once it is in the file. Nobody has to say that they are to be saved.</summary>
    private static void CollectForEver(string file)
    {
        Stage stage = new(new PreferenceStore(file));
        while (true)
        {
            Shells.Add(new Shell());
            int count = Shells.GetParams().savableParams.Count;
            Prefs.SetInt("Shells", count);
            // At least one frame passes, then as many as it takes until the file bears the count.
            // Only then is the number told, so a number the test has read is one that was saved.
            do
                stage.Frame(1 / 60.0);
            while (!IsWritten(file, count));
            Console.WriteLine(count);
        }
    }

    /// <summary>Tells how many coins it has earned a second after the last ones, which still lie there or fly.</summary>
    private static void EarnAndPlayOn(string file)
    {
        GameRun game = new(preferences: new PreferenceStore(file));
        game.Open("HouseInside");
        Vector2 place = Camera.Main!.Owner.Place;
        CoinsController.Instance!.SpawnCoins(place, 2, immediatelyPickUp: true);
        game.Run(5);
        CoinsController.Instance.SpawnCoins(place, 3, immediatelyPickUp: true);
        game.Run(1.4f);
        CoinsController.Instance.SpawnCoins(place, 4, immediatelyPickUp: false);
        CoinsController.Instance.SpawnCoinsFromPanel(5, 2, place, default);

        // A second of real time goes by in frames of 0.0001 s, so there is time to write while the
        // coins hardly move on.
        Stopwatch since = Stopwatch.StartNew();
        while (since.Elapsed.TotalSeconds < 1)
            game.Stage.Frame(0.0001);
        // 19 coins, those from the panel counted as 5 times 2.
        Console.WriteLine(2 + 3 + 4 + 5 * 2);
        while (true)
            game.Stage.Frame(0);
    }

    private static bool IsWritten(string file, int count)
    {
        try
        {
            string text = File.ReadAllText(file);
            // The character after the number matters: without it a count of 1 would also be found
            // in 12.
            return text.Contains($"\"Shells\": {count}\n") || text.Contains($"\"Shells\": {count},");
        }
        catch (IOException)
        {
            return false; // just between the old file and the new one
        }
    }

    private static int PlayAndKill(string what, string file, int lines)
    {
        string game = typeof(KillTests).Assembly.Location;
        using Process process = Process.Start(new ProcessStartInfo("dotnet", [game, what, file]) { RedirectStandardOutput = true })!;
        string? last = null;
        for (int i = 0; i < lines; i++)
            last = process.StandardOutput.ReadLine();
        process.Kill();
        // The process may have told more before it died. If 5 lines were awaited and 6 and 7 are
        // still in the pipe, the result is 7; if nothing is left, it is the last line read in the
        // loop.
        string rest = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return int.Parse(rest.Split('\n', StringSplitOptions.RemoveEmptyEntries).LastOrDefault() ?? last!);
    }

    private abstract class Shells : CollectionAbstract<Shell>;

    private sealed class Shell : CollectionParamSE;
}
