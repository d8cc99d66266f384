using System.Numerics;
using System.Runtime.CompilerServices;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>
/// One game from its start to its end, played without a window: fresh settings, the same dice each time. Ending it fails
/// the test when an error was logged that nobody expected, or when something destroyed still listens.
/// </summary>
public sealed class GameRun : IDisposable
{
    private const float FrameTime = 1 / 60f;
    private const string BootScene = "InitScene";
    private static StaticState _untouched = null!;
    private static GameContentHook? _content;

    private readonly List<string> _expected = [];
    private readonly List<string> _faults = [];
    private bool _hasBegun;

    /// <param name="fromBeginning">With the story's first minutes, which everybody else has behind him.</param>
    public GameRun(int seed = 1, PreferenceStore? preferences = null, bool fromBeginning = false)
    {
        _untouched.Restore();
        Log.OnLine += Note;

        Download.Transport = new HttpMessageInvoker(Network);
        Background.IsImmediate = true;
        Stage = new Stage(preferences ?? new PreferenceStore(), seed: seed);
        Content?.Register();
        Resources.Forget();
        Player = new TestPlayer(Stage);
        if (!fromBeginning)
            Content?.BeginLater();
        OnBegun?.Invoke(this);
    }

    /// <summary>Lets somebody look on, or choose another window, whoever plays.</summary>
    public static Action<GameRun>? OnBegun { get; set; }

    /// <summary>None in tests of the host alone.</summary>
    public static GameContentHook? Content
    {
        get => _content;
        set
        {
            _content = value;
            Remember();
        }
    }

    public Stage Stage { get; }

    /// <summary>What downloads get; no test asks the real one.</summary>
    public FakeNetwork Network { get; } = new();

    /// <summary>Further ways to play: keys, waiting for something to come about.</summary>
    public TestPlayer Player { get; }

    /// <summary>All lines the game has logged.</summary>
    public List<string> Lines { get; } = [];

    /// <summary>Every text on the screen.</summary>
    public IReadOnlyList<string> Texts => [.. Player.Texts];

    /// <summary>The first one starts the game as the program does.</summary>
    public void Open(string scene)
    {
        if (_hasBegun)
        {
            Player.Open(scene);
            return;
        }

        if (!Stage.HasScene(scene))
            throw new ArgumentException($"There is no scene {scene}", nameof(scene));
        _hasBegun = true;

        // The services start before any scene that needs them, as they do behind the boot scene.
        Stage.Begin(scene == BootScene ? scene : "", Content?.BeforeFirstScene() ?? [], Content?.AfterFirstScene() ?? []);
        if (scene != BootScene)
        {
            Content?.WithoutBoot();
            Player.Open(scene);
        }

        Player.Frames(1);
    }

    public void Run(float seconds) => Player.Wait(seconds);

    /// <summary>Runs until something is so; fails after a time.</summary>
    public void Until(Func<bool> isSo, float longest = 30)
    {
        if (!Player.WaitUntil(isSo, longest))
            throw new TimeoutException($"It didn't come about in {longest} s");
    }

    public void Tap(string name) => Player.Tap(name);

    public void Tap(Vector2 place) => Player.Tap(place);

    /// <summary>Presses and stays on it for a time.</summary>
    public void Hold(string name, float seconds) => Hold(PlaceOf(name), seconds);

    public void Hold(Vector2 place, float seconds) => Drag(place, place, seconds);

    public void Drag(string from, string to, float seconds = 0.3f) => Drag(PlaceOf(from), PlaceOf(to), seconds);

    public void Drag(Vector2 from, Vector2 to, float seconds = 0.3f)
    {
        int frames = Math.Max(1, (int)MathF.Round(seconds / FrameTime));
        Put(TouchPhase.Began, from);
        for (int i = 1; i <= frames; i++)
            Put(from == to ? TouchPhase.Still : TouchPhase.Moved, Vector2.Lerp(from, to, i / (float)frames));
        Put(TouchPhase.Ended, to);
        Player.Frames(1);
    }

    /// <summary>Two fingers about a place; their distance in pixels goes from one value to the other.</summary>
    public void Pinch(Vector2 middle, float from, float to) => Player.Pinch(middle, from, to);

    public SceneObject Find(string name) => Player.Find(name);

    /// <summary>A component on the named object or below it.</summary>
    public T Find<T>(string name) where T : class => Player.Find<T>(name);

    /// <summary>What the named thing says.</summary>
    public string Text(string name) => Player.Find<Label>(name).Text;

    /// <summary>Where a finger would touch it, in pixels of the window.</summary>
    public Vector2 PlaceOf(string name) => Player.PlaceOf(name);

    /// <summary>How many scenes are still in memory after one was opened and played in again and again.</summary>
    public int ScenesLeft(int times, Action<int> play)
    {
        List<WeakReference> scenes = [];
        for (int i = 0; i < times; i++)
        {
            play(i);
            scenes.Add(new WeakReference(Stage.Scene));
        }

        Open("MainMenu");
        Run(1);
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();

        // The machine's own stack may still name the last one.
        return scenes.SkipLast(1).Count(static scene => scene.IsAlive);
    }

    /// <summary>Announces an error: it has to be logged before the end of the test, as often as it is announced.</summary>
    public void Expect(string partOfMessage) => _expected.Add(partOfMessage);

    public void Dispose()
    {
        // The scene goes before the game does: who still listens then would also do so in the next room.
        Stage.Load(new Template<SceneObject>("Scenes/Nothing", static () => new SceneObject("Nothing")));
        Player.Frames(2);
        _faults.AddRange(_untouched.DeadListeners());
        Stage.Quit();
        Player.Frames(1);

        Log.OnLine -= Note;
        if (Directory.Exists(Stage.Files.Root))
            Directory.Delete(Stage.Files.Root, recursive: true);
        _faults.AddRange(_expected.Select(static text => $"Expected, but never logged: {text}"));
        if (_faults.Count > 0)
            throw new InvalidOperationException(string.Join("\n", _faults));
    }

    /// <summary>Before any test, since some use a stage of their own and leave its traces.</summary>
    [ModuleInitializer]
    internal static void Remember()
    {
        // Some classes ask for the clock or a preference when they are first touched.
        _ = new Stage(seed: 1);
        _untouched = new StaticState([typeof(Stage).Assembly, .. Content?.Code ?? []]);
    }

    private void Put(TouchPhase phase, Vector2 place)
    {
        Stage.Input.PutFinger(0, phase, place);
        Player.Frames(1);
    }

    private void Note(LogLevel level, string text, object? about)
    {
        lock (Lines)
            Lines.Add(text);
        if (!level.IsFault())
            return;

        int expected = _expected.FindIndex(text.Contains);
        if (expected >= 0)
            _expected.RemoveAt(expected);
        else
            _faults.Add(text);
    }
}
