using System.Diagnostics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>Ends a game that is saving all the time, as a system does that needs memory, and starts it again.</summary>
public sealed class KillTests : IDisposable
{
    internal const string Player = "save-for-ever";
    private readonly string _folder = Directory.CreateTempSubdirectory("leaflock-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void A_killed_game_has_its_last_saved_state()
    {
        string file = Path.Combine(_folder, "preferences.json");
        int saved = 0;
        for (int start = 0; start < 4; start++)
        {
            saved = PlayAndKill(file, saves: 5 + 7 * start);

            using GameRun next = new(preferences: new PreferenceStore(file));
            int found = Prefs.GetInt("Shells");
            Assert.InRange(found, saved, saved + 1); // the one being written may have made it
            Assert.Equal(found, Shells.GetParams().savableParams.Count);
        }

        Assert.True(saved > 40);
    }

    /// <summary>Tells the number of each save once it is in the file.</summary>
    internal static void SaveForEver(string file)
    {
        Stage stage = new(new PreferenceStore(file));
        CollectionsSaver.Collections = [Shells.Save];
        while (true)
        {
            Shells.Add(new Shell());
            int count = Shells.GetParams().savableParams.Count;
            Prefs.SetInt("Shells", count);
            CollectionsSaver.Save();
            do
                stage.Frame(1 / 60.0);
            while (!IsWritten(file, count));
            Console.WriteLine(count);
        }
    }

    private static bool IsWritten(string file, int count)
    {
        try
        {
            return File.ReadAllText(file).Contains($"\"Shells\": {count}\n");
        }
        catch (IOException)
        {
            return false; // just between the old file and the new one
        }
    }

    private static int PlayAndKill(string file, int saves)
    {
        string game = typeof(KillTests).Assembly.Location;
        using Process process = Process.Start(new ProcessStartInfo("dotnet", [game, Player, file]) { RedirectStandardOutput = true })!;
        string? last = null;
        for (int i = 0; i < saves; i++)
            last = process.StandardOutput.ReadLine();
        process.Kill();
        string rest = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return int.Parse(rest.Split('\n', StringSplitOptions.RemoveEmptyEntries).LastOrDefault() ?? last!);
    }

    private abstract class Shells : CollectionAbstract<Shell>;

    private sealed class Shell : CollectionParamSE;
}
