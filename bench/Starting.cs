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

    private static readonly string Cache = Path.Combine(AppContext.BaseDirectory, "drawings");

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

    /// <summary>Starts as the game does, looks at the menu, goes into the house, lives there for ten seconds and comes back.</summary>
    private static void Play()
    {
        People.BeginToRead();
        Task content = Task.Run(GameContent.Register);
        using GameWindow window = new("Leaflock House", 1280, 800, Cache);
        content.GetAwaiter().GetResult();
        Warmth.RememberCode(Cache);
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
        Console.WriteLine($"the game: {first:0} ms, the menu after {Elapsed():0}");
        frames.TakeLongest();
        frames.For(seconds: 2);
        Tell("in the menu", frames);

        long start = Stopwatch.GetTimestamp();
        AfterStory.Begin();
        Go(frames, Game.Scenes.HouseInside);
        double house = Stopwatch.GetElapsedTime(start).TotalMilliseconds - (1000 * SceneLoaderBase.transition_duration);
        Tell($"to the house in {house:0} ms beyond the fade", frames);
        frames.For(seconds: 10);
        Tell("in its first ten seconds", frames);
        Go(frames, Game.Scenes.MainMenu);
        Tell("back to the menu", frames);
    }

    private static void Go(FrameLoop frames, Game.Scenes scene)
    {
        SceneLoader.SwitchToScene(scene);
        frames.Until(static () => !SceneLoaderBase.IsLoadingLevel());
    }

    private static void Tell(string when, FrameLoop frames) => Console.WriteLine($"    {when}: {frames.TakeLongest()}");

    private static double Elapsed() => (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds;
}
