/*
 * Runs a game on the bare stage and judges the debug console by the text in its scroll view. xUnit
 * makes a new instance for each test, so the constructor and Dispose give each one a game of its
 * own. Open switches the debug mode on, adds a console and taps its button; the last test adds the
 * console first instead. Text is read after some frames have run, since the panel shows log lines
 * only then.
 */
using System.Diagnostics;
using System.Numerics;
using Dravnik.Debuging;
using Leaflock.Host;
using Buffer = Leaflock.Game.Buffer;
using Log = Leaflock.Host.Log;

namespace Leaflock.Tests;

public sealed class ConsoleTests : IDisposable
{
    private static readonly Vector2 Button = new(576, 768);
    private readonly GameRun _game = new();

    public ConsoleTests() => _game.Open("BareStage");

    public void Dispose() => _game.Dispose();

    private string Shown => _game.Text("Scroll View");

    [Fact]
    public void It_shows_what_its_filter_takes_and_folds_what_repeats_itself()
    {
        Open();
        _game.Expect("flood");
        Thread other = new(static () => // whose callers are few, so that all of it fits
        {
            for (int i = 0; i < 3; i++)
                Log.Write("drip");
            Log.Warn("wet");
            Log.Error("flood");
        });
        other.Start();
        // All five lines are written before the next frame runs, so the counts below don't depend
        // on timing.
        other.Join();
        _game.Run(0.1f);

        Assert.Equal(1, Count("drip"));
        Assert.Contains("<color=yellow>[WARNING]: \nwet</color>\n", Shown);
        // The error was logged but is filtered out, while the warning passes.
        Assert.DoesNotContain("flood", Shown);

        _game.Tap("CollapseTogle");
        _game.Run(0.1f);
        Assert.Equal(3, Count("drip"));

        _game.Tap("ClearButton");
        _game.Run(0.1f);
        Assert.Equal("", Shown);
    }

    [Fact]
    public void Ten_thousand_lines_from_several_threads_neither_stop_the_game_nor_fill_the_panel()
    {
        Open();
        Stopwatch time = Stopwatch.StartNew();
        Parallel.For(0, 10000, static i => Log.Write($"drop {i}"));
        _game.Run(0.5f);
        _game.Tap("CollapseTogle");
        _game.Run(0.5f);

        // The lines differ, so folding can't shorten them: with line ends they come to 98,890
        // characters. The upper limit shows that old text is dropped, the lower one that the panel
        // isn't simply empty.
        Assert.InRange(Shown.Length, 5000, 14000);
        Assert.True(time.Elapsed < TimeSpan.FromSeconds(20), $"It took {time.Elapsed}");
    }

    [Fact]
    public void One_that_was_there_before_the_debug_mode_has_a_button_and_no_panel()
    {
        _game.Stage.Scene.Add(new CustomConsole());
        _game.Run(0.1f);
        Assert.DoesNotContain("Console", _game.Texts);

        Buffer.EnableDebug();
        _game.Run(0.1f);
        _game.Tap(Button);
        _game.Run(0.1f);
        Assert.Contains("Console", _game.Texts);
        // The tap on the button opened nothing, or the panel's clear button would be among the
        // texts.
        Assert.DoesNotContain("ClearLog", _game.Texts);
    }

    private void Open()
    {
        Buffer.EnableDebug();
        _game.Stage.Scene.Children.Add(new SceneObject("Console") { Components = { new CustomConsole() } });
        _game.Run(0.1f);
        _game.Tap(Button);
        _game.Run(0.1f);
    }

    /// <summary>
    /// Compares whole lines, so a line that merely contains the word isn't counted.
    /// </summary>
    private int Count(string line) => Shown.Split('\n').Count(x => x == line);
}
