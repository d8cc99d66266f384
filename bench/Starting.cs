using System.Diagnostics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;
using Leaflock.Host.Window;

namespace Leaflock.Bench;

internal static class Starting
{
    internal const string WholeGame = "play", EmptyWindow = "window";

    private static readonly string Cache = Path.Combine(Path.GetTempPath(), "leaflock-bench");

    /// <summary>The first start draws everything, the others find it on the disk. A program starts cold only once, so each try is one of its own.</summary>
    public static void Measure()
    {
        if (Directory.Exists(Cache))
            Directory.Delete(Cache, recursive: true);
        for (int i = 0; i < 4; i++)
        {
            Start(EmptyWindow);
            Start(WholeGame);
        }
    }

    /// <summary>In the process that was started for it.</summary>
    public static void Run(string what)
    {
        if (what == WholeGame)
            Play();
        else
            OpenWindow();
    }

    private static void Start(string what)
    {
        // A window like the player's, on a screen that is only thought up.
        ProcessStartInfo start = new(Environment.ProcessPath!, what) { RedirectStandardOutput = true, Environment = { ["SDL_VIDEO_DRIVER"] = "offscreen" } };
        using Process program = Process.Start(start)!;
        Console.Write("  " + program.StandardOutput.ReadToEnd());
        program.WaitForExit();
    }

    /// <summary>What no game can be faster than.</summary>
    private static void OpenWindow()
    {
        using GameWindow window = new("Empty", 1280, 800);
        Stage stage = new();
        window.Connect(stage);
        new FrameLoop(stage, window).Next();
        Console.WriteLine($"an empty window: {Elapsed():0} ms");
    }

    /// <summary>Starts as the game does, looks at the menu for two seconds and goes into the house.</summary>
    private static void Play()
    {
        People.BeginToRead();
        using GameWindow window = new("Leaflock House", 1280, 800, Cache);
        Stage stage = new();
        window.Connect(stage);
        stage.OnSceneOpened += opened => window.DrawAhead(GameContent.After(opened));
        stage.Begin(GameContent.FirstScene, GameContent.BeforeFirstScene, GameContent.AfterFirstScene);
        Prefs.SetInt(MainMenuSkip.CutSceneLaunchKey, 1); // somebody who has seen the story
        FrameLoop frames = new(stage, window);
        frames.Next();
        double first = Elapsed();
        frames.Until(static () => SceneLoaderBase.IsSceneActive(nameof(Game.Scenes.MainMenu)));
        frames.Next();
        double menu = Elapsed();

        frames.For(seconds: 2);
        double slowest = frames.Slowest;
        long start = Stopwatch.GetTimestamp();
        AfterStory.Begin();
        SceneLoader.SwitchToScene(Game.Scenes.HouseInside);
        frames.Until(static () => !SceneLoaderBase.IsLoadingLevel());
        frames.Next();
        double house = Stopwatch.GetElapsedTime(start).TotalMilliseconds - (1000 * SceneLoaderBase.transition_duration);
        Console.WriteLine($"the game: {first:0} ms, the menu after {menu:0} (its slowest frame {slowest:0}); from there to the house {house:0} ms beyond the fade");
    }

    private static double Elapsed() => (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds;
}
