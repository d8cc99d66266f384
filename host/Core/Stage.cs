using System.Collections.Concurrent;

namespace Leaflock.Host;

/// <summary>The running game: its objects, its clock, its services and the order of a frame.</summary>
public sealed class Stage
{
    private readonly List<Component> _new = [];
    private readonly HookList _physics = new(1, nameof(Component.OnPhysicsStep), static c => c.OnPhysicsStep());
    private readonly HookList _walk = new(2, nameof(Component.OnWalk), static c => c.OnWalk());
    private readonly HookList _frame = new(4, nameof(Component.OnFrame), static c => c.OnFrame());
    private readonly HookList _animate = new(8, nameof(Component.OnAnimate), static c => c.OnAnimate());
    private readonly HookList _late = new(16, nameof(Component.OnLateFrame), static c => c.OnLateFrame());
    private readonly List<Living> _dying = [];
    private readonly ConcurrentQueue<Action> _queued = new();
    private readonly List<SceneLoading> _loading = [];
    private readonly List<SceneObject> _scenes = [];
    private readonly PreferenceStore? _preferences;
    private readonly int _thread = Environment.CurrentManagedThreadId;
    private readonly FrameContext _context;
    private PreferenceStore? _memory;

    public Stage(PreferenceStore? preferences = null, string? dataFolder = null, int? seed = null)
    {
        Current = this;
        _preferences = preferences;
        Files = new FileFolder(dataFolder ?? Path.Combine(Path.GetTempPath(), $"leaflock-{Guid.NewGuid():N}"));
        Random = seed is { } fixedSeed ? new Random(fixedSeed) : new Random();
        Routines = new Routines(this);
        Overlay = new Overlay(this);
        _context = new FrameContext(this);
        Kept.Enter(this);
        Scene.Enter(this);
        _scenes.Add(Scene);
    }

    /// <summary>The stage that plays; each test sets up its own.</summary>
    public static Stage Current { get; private set; } = null!;

    /// <summary>False for the caller on a worker thread, who has to hand his work over.</summary>
    public bool IsGameThread => Environment.CurrentManagedThreadId == _thread;

    public Clock Clock { get; } = new();
    public DeviceState Device { get; } = new();
    public Quality Quality { get; } = new();
    public Input Input { get; } = new();
    public Physics Physics { get; } = new();
    public Floor Floor { get; } = new();
    public World World { get; } = new();
    public Interfaces Interfaces { get; } = new();
    public Overlay Overlay { get; }
    public Tweens Tweens { get; } = new();
    public SoundMixer Mixer { get; } = new();
    public PreferenceStore Preferences => _preferences ?? (_memory ??= new PreferenceStore());
    public FileFolder Files { get; }
    public Random Random { get; set; }
    public Routines Routines { get; }

    /// <summary>Shows each frame; there is none in tests.</summary>
    public IScreen? Screen { get; set; }

    /// <summary>Draws beside the window; there is none in tests.</summary>
    public IPhotographer? Photographer { get; set; }

    /// <summary>Draws a scene's pictures ahead and tells how far it is, 0 to 1.</summary>
    public Func<ITemplate<object>, Func<float>>? PrepareScene { get; set; }

    /// <summary>The scene in front. What is spawned without a parent hangs here.</summary>
    public SceneObject Scene { get; private set; } = new("");

    /// <summary>When it came to the front, in game time.</summary>
    public double SceneStart { get; private set; }

    public IReadOnlyList<SceneObject> Scenes => _scenes;

    /// <summary>Objects moved below this one survive a change of scene.</summary>
    public SceneObject Kept { get; } = new("kept");

    /// <summary>
    /// An interface for which the game steps back: behind it game time stands still, nothing is heard, and neither fingers
    /// nor keys reach the game. It ends when it is set to none or the canvas goes.
    /// </summary>
    public Canvas? Foreground { get => field.Alive(); set; }

    public bool IsPaused { get; private set; }
    public bool HasFocus { get; private set; } = true;
    public bool IsQuitting { get; private set; }

    /// <summary>Everything is closed and saved: the window may go.</summary>
    public bool IsOver { get; private set; }

    /// <summary>Raised after a change of the scene in front, with the names of the old and the new one.</summary>
    public event Action<string, string>? OnSceneChanged;

    /// <summary>Raised for every scene whose objects now exist, also one beside the others.</summary>
    public event Action<string>? OnSceneOpened;

    public event Action<string>? OnSceneClosed;

    /// <summary>Runs the first list, opens the first scene, and runs the second list once its objects exist.</summary>
    public void Begin(string firstScene, IEnumerable<Action> before, IEnumerable<Action> after)
    {
        using ContextUse use = new(_context);
        foreach (Action action in before)
            Log.Guard(action);
        if (Load(firstScene) is { } first)
            Open(first);
        foreach (Action action in after)
            Log.Guard(action);
    }

    public static bool HasScene(string name) => Resources.Template<SceneObject>("Scenes/" + name) is not null;

    /// <summary>Begins to draw a scene that the player may be about to choose.</summary>
    public void Expect(string name)
    {
        if (Resources.Template<SceneObject>("Scenes/" + name) is { } scene)
            PrepareScene?.Invoke(scene);
    }

    /// <summary>Begins to draw a thing that this scene is about to show, and its parts: what lies below its path.</summary>
    public void ExpectThing(string path)
    {
        if (PrepareScene is not { } prepare)
            return;

        foreach (ITemplate<object> part in Resources.All.OfType<ITemplate<object>>())
            if (part.Path == path || part.Path.StartsWith(path + "/", StringComparison.Ordinal))
                prepare(part);
    }

    /// <summary>Begins to load a scene, in place of the open ones or beside them. None when there is no such scene.</summary>
    public SceneLoading? Load(string name, bool beside = false) =>
        Resources.Template<SceneObject>("Scenes/" + name) is { } scene ? Load(name, scene, beside) : null;

    /// <summary>For scenes that no registry knows: tests, tools.</summary>
    public SceneLoading Load(ITemplate<SceneObject> scene, bool beside = false) => Load(scene.Path, scene, beside);

    /// <summary>Opens an empty scene beside the others, at once.</summary>
    public SceneObject OpenEmpty(string name)
    {
        SceneObject scene = new(name);
        _scenes.Add(scene);
        scene.Enter(this);
        return scene;
    }

    /// <summary>New objects hang in this scene from now on.</summary>
    public void BringToFront(SceneObject scene)
    {
        if (scene == Scene || !_scenes.Contains(scene))
            return;

        string old = Scene.Name;
        Scene = scene;
        SceneStart = Clock.Now;
        Log.GuardEach(OnSceneChanged, old, scene.Name);
    }

    /// <summary>Closes a scene at the end of the frame. The last one stays.</summary>
    public bool Close(string name)
    {
        SceneObject? scene = _scenes.Find(s => s.Name == name && !s.IsDestroyed);
        if (scene is null || !_scenes.Exists(s => s != scene && !s.IsDestroyed))
            return false;

        scene.Destroy();
        return true;
    }

    /// <summary>Makes an object survive changes of scene.</summary>
    public void Keep(SceneObject kept) => kept.SetParent(Kept);

    /// <summary>The first component of a class or interface in all open scenes and among the kept.</summary>
    public T? Find<T>(bool alsoInactive = false) where T : class
    {
        foreach (SceneObject scene in _scenes)
            if (scene.GetBelow<T>(alsoInactive) is { } found)
                return found;
        return Kept.GetBelow<T>(alsoInactive);
    }

    public List<T> FindAll<T>(bool alsoInactive = false) where T : class
    {
        List<T> found = [];
        foreach (SceneObject scene in _scenes)
            if (!scene.IsDestroyed)
                scene.GetAllBelow(alsoInactive, found);
        return Kept.GetAllBelow(alsoInactive, found);
    }

    public SceneObject? Find(string name)
    {
        foreach (SceneObject scene in _scenes)
            if (scene.Find(name) is { } found)
                return found;
        return Kept.Find(name);
    }

    /// <summary>For work that ends on another thread: the action runs early in the next frame.</summary>
    public void NextFrame(Action action) => _queued.Enqueue(action);

    /// <summary>The application went into the background or came back.</summary>
    public void SetPaused(bool paused)
    {
        if (IsPaused == paused)
            return;

        IsPaused = paused;
        TellAll(c => c.OnApplicationPause(paused));
        if (paused)
            Preferences.WriteNow(); // in the background there may be no further frame to write in
    }

    public void SetFocus(bool focus)
    {
        if (HasFocus == focus)
            return;

        HasFocus = focus;
        TellAll(c => c.OnApplicationFocus(focus));
        if (!focus)
            Preferences.WriteNow();
    }

    /// <summary>Tells everybody, closes the scenes and writes what they left, at the end of the frame.</summary>
    public void Quit() => IsQuitting = true;

    public void Frame(double seconds)
    {
        if (IsOver)
            return;

        using ContextUse use = new(_context);
        Clock.IsHeld = Foreground is not null;
        Clock.Turn(seconds);
        Routines.FrameIsOver = false;

        CallFirstFrames(); // so that no touch reaches a component before its first frame
        Input.Step(isForGame: !Clock.IsHeld, Overlay);
        Interfaces.HandOutPointers(this);
        RunQueued();
        while (Clock.TakePhysicsStep())
        {
            Visit(_physics);
            Physics.Step((float)Clock.PhysicsStep);
            Routines.Step(Moment.PhysicsStep);
        }

        Floor.Step();
        Visit(_walk);
        Visit(_frame);
        Routines.Step(Moment.Frame);
        Tweens.Step(Clock);
        Visit(_animate);
        Visit(_late);
        Overlay.Finish();
        Mixer.Step(Clock, Foreground);
        CallFirstFrames();
        Interfaces.FollowScreen();
        World.Look();
        Screen?.Show(this);
        Routines.FrameIsOver = true;
        Routines.Step(Moment.EndOfFrame);

        BuryDead();
        if (IsQuitting)
            End();
        else
            OpenLoaded();
        Preferences.Step(seconds);
    }

    /// <summary>In place of frames while the game is in the background: what a full disk refused still wants to be saved.</summary>
    public void Rest(double seconds) => Preferences.Step(seconds);

    internal void BuryLater(Living dead) => _dying.Add(dead);

    internal void Enlist(Component component)
    {
        if (!component.HadFirstFrame)
            _new.Add(component);
        _physics.Add(component);
        _walk.Add(component);
        _frame.Add(component);
        _animate.Add(component);
        _late.Add(component);
    }

    private SceneLoading Load(string name, ITemplate<SceneObject> scene, bool beside)
    {
        SceneLoading loading = new(name, scene, beside, PrepareScene?.Invoke(scene));
        _loading.Add(loading);
        return loading;
    }

    private void CallFirstFrames()
    {
        // The list grows on the way: what a first frame spawns has its own in the same go.
        for (int i = 0; i < _new.Count; i++)
        {
            Component component = _new[i];
            if (!component.IsRunning || component.IsDestroyed || component.HadFirstFrame)
                continue;

            component.HadFirstFrame = true;
            Life.Call(component, static c => c.OnFirstFrame());
        }

        _new.Clear();
    }

    private void Visit(HookList hooks)
    {
        CallFirstFrames();
        hooks.Visit();
    }

    private void RunQueued()
    {
        // Counted first: an action that queues another means the frame after this one.
        for (int left = _queued.Count; left > 0 && _queued.TryDequeue(out Action? action); left--)
            Log.Guard(action);
    }

    private void TellAll(Action<Component> hook)
    {
        foreach (Component component in FindAll<Component>())
            if (component.IsRunning)
                Life.Call(component, hook);
    }

    private void BuryDead()
    {
        // The list grows on the way: a last hook may destroy more.
        for (int i = 0; i < _dying.Count; i++)
        {
            switch (_dying[i])
            {
                case Component { HasOwner: true } component:
                    Life.Refresh(component);
                    Routines.StopAll(component);
                    Life.Bury(component);
                    component.Owner.Components.Items.Remove(component);
                    break;
                case SceneObject { Stage: not null } dead:
                    Remove(dead);
                    break;
            }
        }

        _dying.Clear();
    }

    private void Remove(SceneObject tree)
    {
        Finish(tree);
        tree.Parent?.Lose(tree);
        tree.Enter(null);
        if (_scenes.Remove(tree))
        {
            if (tree == Scene && _scenes.Count > 0)
                BringToFront(_scenes[^1]);
            Log.GuardEach(OnSceneClosed, tree.Name);
        }
    }

    private void Finish(SceneObject tree)
    {
        // Off by its own switch too: what a last hook spawns below it never comes to life.
        tree.Switch(on: false);
        Life.Bury(tree);
        Routines.StopBelow(tree);
    }

    private void OpenLoaded()
    {
        for (int i = 0; i < _loading.Count; i++)
        {
            // Scenes open in the order in which they were asked for.
            if (!_loading[i].CanOpen)
                return;

            SceneLoading loading = _loading[i];
            _loading.RemoveAt(i--);
            Open(loading);
        }
    }

    private void Open(SceneLoading loading)
    {
        _loading.Remove(loading);

        // A bare tree lives only further down. One that can't be built leaves the player where he is.
        SceneObject? scene = null;
        Log.Guard(() => scene = loading.Scene!.BuildTree());
        if (scene is null)
        {
            loading.HasFailed = true;
            loading.IsGoing = false;
            return;
        }

        string old = Scene.Name;
        if (!loading.Beside)
            CloseScenes();

        scene.Name = loading.Name[(loading.Name.LastIndexOf('/') + 1)..];
        Life.Configure(scene);
        _scenes.Add(scene);
        if (!loading.Beside)
            (Scene, SceneStart) = (scene, Clock.Now);
        scene.Enter(this);
        Life.Switch(scene, on: true);
        loading.IsGoing = false;
        Log.GuardEach(OnSceneOpened, scene.Name);
        if (!loading.Beside)
        {
            Log.GuardEach(OnSceneChanged, old, scene.Name);
            Preferences.Flush();
        }
    }

    private void CloseScenes()
    {
        // Not marked as a whole: while the old scene goes, its objects still find one another.
        for (int i = _scenes.Count - 1; i >= 0; i--)
        {
            SceneObject scene = _scenes[i];
            Finish(scene);
            scene.Enter(null);
            Log.GuardEach(OnSceneClosed, scene.Name);
        }

        _scenes.Clear();
        BuryDead();
    }

    private void End()
    {
        if (IsOver)
            return;

        TellAll(static c => c.OnApplicationQuit());
        CloseScenes();
        Remove(Kept);
        BuryDead();
        Preferences.WriteNow();
        IsOver = true;
    }
}
