using System.Collections;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>The promises that name an order or a moment, from the spawn of a thing to the end of the game.</summary>
public sealed class MomentTests : IDisposable
{
    private readonly GameRun _run = new();
    private readonly List<string> _notes = [];

    private Stage Stage => _run.Stage;
    private string Told => string.Join(", ", _notes);

    public void Dispose() => _run.Dispose();

    [Fact]
    public void All_of_a_tree_is_created_before_any_first_frame_and_parents_go_first()
    {
        SceneObject room = new("room")
        {
            Components = { Tell("room") },
            Children = { new SceneObject { Components = { Tell("sofa") } }, new SceneObject { Active = false, Components = { Tell("hidden") } } },
        };
        Stage.Scene.Children.Add(room);
        _notes.Add("spawned");
        Stage.Frame(0);
        Assert.Equal("room created, sofa created, room enabled, sofa enabled, spawned, room first, sofa first, room late, sofa late", Told);

        _notes.Clear();
        room.Children[1].Active = true;
        Stage.Frame(0);
        Assert.Equal("hidden created, hidden enabled, hidden first, room late, sofa late, hidden late", Told);
    }

    [Theory]
    [InlineData(1, "first, queued, physics, physics step, walk, frame, routine, tween, animate, late, end of frame, destroyed, scene changed")]
    [InlineData(0, "first, queued, walk, frame, routine, tween, animate, late, end of frame, destroyed, scene changed")]
    public void A_frame_goes_in_its_order(float scale, string told)
    {
        Stage.Load(Scene("Old"));
        Stage.Frame(0);
        Marker marker = Stage.Kept.Add(new Marker(_notes));
        Stage.Frame(0);
        Stage.Clock.Scale = scale;
        Stage.OnSceneChanged += (_, _) => _notes.Add("scene changed");
        marker.Owner.Value(static () => 0, static _ => { }, 1, 1).RealTime().OnUpdate(() => _notes.Add("tween"));
        Stage.Frame(0);
        _notes.Clear();

        SceneObject newcomer = new("newcomer") { Components = { new Teller("newcomer", []) { Then = NoteEnds } } };
        Stage.Scene.Children.Add(newcomer);
        marker.Run(Note(null, "routine"));
        marker.Run(Note(Wait.PhysicsStep, "physics step"));
        marker.Run(Note(Wait.EndOfFrame, "end of frame"));
        Stage.NextFrame(() => _notes.Add("queued"));
        Stage.Load(Scene("New"));
        Stage.Frame(0.02);

        Assert.Equal(told, string.Join(", ", _notes.Where(static note => !note.Contains("Old") && !note.Contains("New"))));

        void NoteEnds(string hook)
        {
            if (hook is "first" or "destroyed")
                _notes.Add(hook);
        }
    }

    [Theory]
    [InlineData("off", "thing created")]
    [InlineData("self off", "thing created, other created, other enabled, other first, other late")]
    [InlineData("destroy", "thing created, thing destroyed")]
    public void What_ends_or_switches_itself_off_while_it_is_created_is_never_enabled(string how, string told)
    {
        SceneObject owner = new("thing");
        Teller? thing = null;
        owner.Add(thing = new Teller("thing", _notes)
        {
            Then = hook =>
            {
                if (hook != "created")
                    return;
                if (how == "destroy")
                    owner.Destroy();
                else if (how == "off")
                    owner.Active = false;
                else
                    thing!.Enabled = false;
            },
        });
        owner.Add(Tell("other"));
        Stage.Scene.Children.Add(owner);
        Stage.Frame(0);

        Assert.Equal(told, Told);
    }

    [Fact]
    public void A_routine_that_stops_itself_finishes_its_step_and_tidies_up()
    {
        Teller owner = Stage.Scene.Add(Tell("owner"));
        Routine? routine = null;
        routine = owner.Run(Steps());
        Routine? waiter = owner.Run(WaitFor(routine!));
        _notes.Clear();
        Stage.Frame(0);
        Stage.Frame(0);

        Assert.Equal("last step, tidy, went on", string.Join(", ", _notes.Where(static n => !n.StartsWith("owner"))));
        Assert.False(waiter!.IsGoing);

        IEnumerator Steps()
        {
            try
            {
                yield return null;
                routine!.Stop();
                _notes.Add("last step");
                yield return null;
                _notes.Add("never");
            }
            finally
            {
                _notes.Add("tidy");
            }
        }
    }

    [Theory]
    [InlineData("switch the component off", 2)] // only the object counts
    [InlineData("switch the object off", 0)]
    [InlineData("destroy", 0)]
    [InlineData("throw", 0)]
    public void Routines_end_with_their_object(string how, int steps)
    {
        Teller owner = new("owner", []);
        SceneObject thing = new("thing") { Components = { owner } };
        Stage.Scene.Children.Add(thing);
        int counted = 0;
        owner.Run(Count());
        if (how == "throw")
            _run.Expect("too much");
        if (how == "destroy")
            thing.Destroy();
        else if (how == "switch the object off")
            thing.Active = false;
        else if (how == "switch the component off")
            owner.Enabled = false;
        Stage.Frame(0);
        Stage.Frame(0);

        Assert.Equal(steps, counted);
        Assert.Equal(how is "switch the component off" or "throw", owner.Run(Nothing()) is not null);

        static IEnumerator Nothing()
        {
            yield break;
        }

        IEnumerator Count()
        {
            for (; ; counted++)
            {
                yield return null;
                if (how == "throw")
                    throw new InvalidOperationException("too much");
            }
        }
    }

    [Fact]
    public void The_destroyed_are_gone_at_once_for_everybody()
    {
        SceneObject box = new("box") { Children = { new SceneObject("coin") { Components = { Tell("coin") } } } };
        Stage.Scene.Children.Add(box);
        Stage.Frame(0);
        Teller coin = Stage.Find<Teller>()!;
        _notes.Clear();
        box.Destroy();

        Assert.False(coin.IsAlive());
        Assert.Null(coin.Alive());
        Assert.Null(Stage.Find<Teller>(alsoInactive: true));
        Assert.Null(Stage.Find("coin"));
        Assert.Empty(Stage.FindAll<Teller>(alsoInactive: true));
        Assert.Null(coin.Owner.Get<Teller>());
        Assert.Equal("", Told); // the last hooks come at the end of the frame
        Stage.Frame(0);
        Assert.Equal("coin disabled, coin destroyed", Told);
    }

    [Fact]
    public void The_old_scene_is_gone_before_the_new_one_begins_and_the_kept_stay()
    {
        Stage.Keep(new SceneObject("music") { Components = { Tell("music") } });
        Stage.Load(Scene("Old"));
        Stage.Frame(0);
        Stage.OnSceneChanged += (from, to) => _notes.Add($"{from} to {to}");
        _notes.Clear();

        // What the last hooks leave behind must not live on in the next scene.
        Stage.Find("Old thing")!.Get<Teller>()!.Then = hook =>
        {
            if (hook is "disabled" or "destroyed")
                Stage.Scene.Children.Add(new SceneObject("ghost") { Components = { Tell("ghost") } });
        };
        SceneLoading loading = Stage.Load(Scene("New"));
        loading.MayOpen = false;
        Stage.Frame(0);
        Assert.Equal((true, SceneLoading.Ready, "Old"), (loading.IsGoing, loading.Progress, Stage.Scene.Name));

        _notes.Clear();
        loading.MayOpen = true;
        Stage.Frame(0);
        Assert.Equal("music late, Old late, Old disabled, Old destroyed, New created, New enabled, Old to New", Told.Replace("Old first, ", ""));
        Assert.Equal((false, 1f, "New"), (loading.IsGoing, loading.Progress, Stage.Scene.Name));
        Assert.Null(Stage.Load("Nowhere"));
    }

    [Fact]
    public void A_scene_that_cant_be_built_leaves_the_player_where_he_is()
    {
        Stage.Load(Scene("Old"));
        Stage.Frame(0);
        _run.Expect("no walls");
        SceneLoading loading = Stage.Load(new Template<SceneObject>("Scenes/Broken", static () => throw new InvalidOperationException("no walls")));
        Stage.Frame(0);

        Assert.Equal((false, "Old"), (loading.IsGoing, Stage.Scene.Name));
        Assert.NotNull(Stage.Find<Teller>());
    }

    [Fact]
    public void Quitting_tells_all_closes_all_and_saves_last_of_all()
    {
        string folder = Directory.CreateTempSubdirectory("leaflock-").FullName, file = Path.Combine(folder, "preferences.json");
        using (GameRun run = new(preferences: new PreferenceStore(file)))
        {
            run.Stage.Scene.Add(new Teller("game", _notes) { Then = static hook => Prefs.SetString(hook, "saved") });
            run.Stage.Frame(0);
            _notes.Clear();
            run.Stage.SetFocus(false);
            run.Stage.SetPaused(true);
            run.Stage.SetPaused(true);
            run.Stage.SetPaused(false);
            run.Stage.Quit();
            run.Stage.Frame(0);
            Assert.True(run.Stage.IsOver);
        }

        Assert.Equal("game unfocused, game paused, game back, game late, game quitting, game disabled, game destroyed", Told);
        Assert.Equal("saved", new PreferenceStore(file).Get("destroyed", ""));
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void What_follows_an_await_runs_on_the_game_thread_in_a_later_frame()
    {
        int thread = 0;
        Stage.NextFrame(async () =>
        {
            await Task.Run(static () => { });
            thread = Environment.CurrentManagedThreadId;
        });
        _run.Until(() => thread != 0, longest: 10_000);

        Assert.Equal(Environment.CurrentManagedThreadId, thread);
    }

    [Fact]
    public void Waiting_routines_and_frame_hooks_leave_no_garbage()
    {
        SceneObject thing = new("thing") { Components = { new Counter() } };
        Stage.Scene.Children.Add(thing);
        Counter counter = thing.Get<Counter>()!;
        Wait pause = Wait.Seconds(0.1), never = Wait.Until(static () => false);
        counter.Run(Repeat(null));
        counter.Run(Repeat(pause));
        counter.Run(Repeat(never));
        counter.Run(Repeat(Wait.EndOfFrame));
        counter.Run(Repeat(Wait.PhysicsStep));
        _run.Run(1);
        Assert.Equal(60, counter.Frames);
        Assert.Equal(0, Garbage.Of(() => Stage.Frames(600)));

        static IEnumerator Repeat(object? wait)
        {
            while (true)
                yield return wait;
        }
    }

    private Teller Tell(string name) => new(name, _notes);

    private Template<SceneObject> Scene(string name) => new("Scenes/" + name, () => new SceneObject(name)
    {
        Children = { new SceneObject(name + " thing") { Components = { Tell(name) } } },
    });

    private IEnumerator WaitFor(Routine routine)
    {
        yield return routine;
        _notes.Add("went on");
    }

    private IEnumerator Note(object? wait, string note)
    {
        yield return wait;
        _notes.Add(note);
    }

    private sealed class Marker(List<string> notes) : Component
    {
        protected internal override void OnPhysicsStep() => notes.Add("physics");
        internal override void OnWalk() => notes.Add("walk");
        protected internal override void OnFrame() => notes.Add("frame");
        protected internal override void OnAnimate() => notes.Add("animate");
        protected internal override void OnLateFrame() => notes.Add("late");
    }

    private sealed class Counter : Component
    {
        public int Frames { get; private set; }

        protected internal override void OnFrame() => Frames++;
    }
}
