using System.Diagnostics;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>The program itself, started where it can't play: a game is open already, or there is no display.</summary>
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
        using (FolderClaim first = FolderClaim.Take(_folder, out _)!)
        {
            first.Answer(() => Task.FromResult(++calls > 0));
            for (int start = 1; start <= 2; start++)
            {
                // On a busy machine a start may call again before it hears the answer.
                int before = calls;
                Assert.Contains("already open", Start());
                Assert.True(calls > before, $"start {start} called nobody");
            }

            Assert.Contains("already open", Start(temporary: Path.Combine(_folder, new string('x', 200)))); // where nobody can be called

            Assert.Equal(["playing.lock", "preferences.json"], Directory.GetFileSystemEntries(_folder).Select(Path.GetFileName).Order());
            using FolderClaim? elsewhere = FolderClaim.Take(Path.Combine(_folder, "other"), out _);
            Assert.NotNull(elsewhere);
        }

        using FolderClaim? next = FolderClaim.Take(_folder, out _);
        Assert.NotNull(next);
    }

    [Fact]
    public async Task A_start_while_the_first_game_closes_waits_for_the_folder()
    {
        using ManualResetEventSlim called = new();
        FolderClaim first = FolderClaim.Take(_folder, out _)!;
        first.Answer(() =>
        {
            called.Set();
            return Task.FromResult(false);
        });

        Task<FolderClaim?> second = Task.Run(() => FolderClaim.Take(_folder, out _));
        Assert.True(called.Wait(TimeSpan.FromSeconds(30)));
        await Task.Delay(7000); // a slow disk
        first.Dispose();
        using FolderClaim? next = await second;
        Assert.NotNull(next);
    }

    [Fact]
    public void A_start_tries_once_more_when_the_first_game_has_answered_and_closes_after_all()
    {
        // A folder in the lock's place leaves the first game nothing but the door, so that the lock can go during an answer.
        string file = Path.Combine(_folder, "playing.lock");
        Directory.CreateDirectory(file);
        using FolderClaim first = FolderClaim.Take(_folder, out _)!;
        Directory.Delete(file);
        FileStream held = new(file, FileMode.Create, FileAccess.ReadWrite, FileShare.None);
        int calls = 0;
        first.Answer(() =>
        {
            if (++calls == 2)
                held.Dispose();
            return Task.FromResult(true);
        });

        using FolderClaim? next = FolderClaim.Take(_folder, out _);
        Assert.NotNull(next);
    }

    [Theory]
    [InlineData("nothing", "nothing not available")]
    [InlineData("offscreen", "GL")] // its drivers are missing
    public void Without_a_display_it_says_so_in_one_sentence(string display, string reason)
    {
        string sentence = Assert.Single(Start(display: display, drivers: _folder).Split('\n', StringSplitOptions.RemoveEmptyEntries));
        Assert.Matches($"OpenGL 3[.]3: .*{reason}", sentence);
        Assert.False(Directory.Exists(Path.Combine(_folder, "crashes")));
    }

    [Fact]
    public void Where_nothing_can_be_locked_everybody_may_play()
    {
        string file = Path.Combine(_folder, "file");
        File.WriteAllText(file, "");
        using FolderClaim? claim = FolderClaim.Take(Path.Combine(file, "no folder"), out _);
        Assert.NotNull(claim);
    }

    /// <summary>Gives what it says in the terminal.</summary>
    private string Start(string? temporary = null, string display = "offscreen", string? drivers = null)
    {
        ProcessStartInfo start = new("dotnet", [Path.Combine(AppContext.BaseDirectory, "LeaflockHouse.dll")])
        {
            RedirectStandardOutput = true, RedirectStandardError = true, Environment = { ["LEAFLOCK_DATA"] = _folder, ["SDL_VIDEO_DRIVER"] = display },
        };
        if (temporary is not null)
            start.Environment["TMPDIR"] = temporary;
        if (drivers is not null)
            start.Environment["LIBGL_DRIVERS_PATH"] = drivers;
        using Process second = Process.Start(start)!;
        if (!second.WaitForExit(30_000))
            second.Kill();
        return second.StandardOutput.ReadToEnd() + second.StandardError.ReadToEnd();
    }
}
