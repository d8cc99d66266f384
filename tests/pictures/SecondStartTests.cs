using System.Diagnostics;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>The program itself, started where a game is open already.</summary>
public sealed class SecondStartTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("leaflock-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void A_second_start_calls_the_first_one_and_writes_nothing()
    {
        // Whoever reads this would set it aside.
        string saved = Path.Combine(_folder, "preferences.json");
        File.WriteAllText(saved, "{");
        int calls = 0;
        using (FolderClaim first = FolderClaim.Take(_folder)!)
        {
            first.Answer(() => calls++);
            for (int start = 1; start <= 2; start++)
            {
                Assert.Contains("already open", Start());
                Assert.Equal(start, calls);
            }

            Assert.Contains("already open", Start(temporary: Path.Combine(_folder, new string('x', 200)))); // where nobody can be called

            Assert.Equal(["playing.lock", "preferences.json"], Directory.GetFileSystemEntries(_folder).Select(Path.GetFileName).Order());
            using FolderClaim? elsewhere = FolderClaim.Take(Path.Combine(_folder, "other"));
            Assert.NotNull(elsewhere);
        }

        using FolderClaim? next = FolderClaim.Take(_folder);
        Assert.NotNull(next);
    }

    [Fact]
    public void Where_nothing_can_be_locked_everybody_may_play()
    {
        string file = Path.Combine(_folder, "file");
        File.WriteAllText(file, "");
        using FolderClaim? claim = FolderClaim.Take(Path.Combine(file, "no folder"));
        Assert.NotNull(claim);
    }

    private string Start(string? temporary = null)
    {
        ProcessStartInfo start = new("dotnet", [Path.Combine(AppContext.BaseDirectory, "LeaflockHouse.dll")])
        {
            RedirectStandardOutput = true, Environment = { ["LEAFLOCK_DATA"] = _folder, ["SDL_VIDEO_DRIVER"] = "offscreen" },
        };
        if (temporary is not null)
            start.Environment["TMPDIR"] = temporary;
        using Process second = Process.Start(start)!;
        if (!second.WaitForExit(30_000))
            second.Kill();
        return second.StandardOutput.ReadToEnd();
    }
}
