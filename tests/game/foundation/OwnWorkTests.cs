/*
 * Checks how timed work and single components behave when time stops, or when their objects are
 * switched off or destroyed. Add hangs a new component on an object of its own in the running
 * scene, and the tests then move time forward with the GameRun. Work that gets done writes a word
 * into _done, so the list shows both what ran and in which order.
 */
using System.Collections;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>Timed work ends with its object, and components of which there is one stay alone.</summary>
public sealed class OwnWorkTests : IDisposable
{
    private readonly GameRun _run = new();
    private readonly List<string> _done = [];

    public void Dispose() => _run.Dispose();

    [Fact]
    public void A_pause_holds_game_time_but_not_real_time()
    {
        Lamp lamp = Add<Lamp>("Lamp");
        lamp.Wait(1, () => _done.Add("real"));
        lamp.DelayedCall(1, () => _done.Add("game"));
        IEnumerator stopped = lamp.DelayedCall(1, () => _done.Add("stopped"));
        // Stopped before any time has passed, so its word must be in neither list below.
        lamp.TryToStopEnumerator(stopped);
        _run.Stage.Clock.Scale = 0;
        _run.Run(1.1f);
        Assert.Equal(["real"], _done);

        _run.Stage.Clock.Scale = 1;
        _run.Run(1.1f);
        Assert.Equal(["real", "game"], _done);
    }

    [Fact]
    public void Who_waits_for_work_that_was_cut_off_goes_on()
    {
        Lamp lamp = Add<Lamp>("Lamp"), other = Add<Lamp>("Other");
        CoroutineHandle cut = lamp.RunCoroutine(Steps()), whole = other.RunCoroutine(Steps());
        cut.OnCompleted += _ => _done.Add("cut");
        whole.OnCompleted += _ => _done.Add("whole");
        // The waiting runs on the other lamp, which stays switched on; on the first one it would
        // be cut off together with the work it waits for.
        other.Run(WaitFor(cut));
        lamp.Owner.Active = false;
        _run.Run(0.5f);
        // The work is done by now, so this handler has to be called at once: no more time passes
        // before the check.
        whole.OnCompleted += _ => _done.Add("late");

        Assert.Equal(["went on", "whole", "late"], _done);
        // Being cut off releases whoever waits, but doesn't count as completion: OnCompleted stays
        // silent too.
        Assert.False(cut.IsDone);

        static IEnumerator Steps()
        {
            yield return Wait.Seconds(0.2);
        }

        IEnumerator WaitFor(CoroutineHandle handle)
        {
            yield return handle;
            _done.Add("went on");
        }
    }

    [Fact]
    public void A_second_lighthouse_goes_and_the_first_stays()
    {
        Lighthouse first = Add<Lighthouse>("First"), second = Add<Lighthouse>("Second");
        Assert.Same(first, Lighthouse.Instance);
        Assert.False(second.IsAlive());

        first.Owner.Destroy();
        Assert.Null(Lighthouse.Instance);
        Assert.Same(Add<Lighthouse>("Third"), Lighthouse.Instance);
    }

    [Fact]
    public void A_kept_service_is_made_once_and_outlives_scenes()
    {
        Radio radio = Radio.Instance!;
        Assert.Equal($"(singleton) {typeof(Radio).FullName}", radio.Owner.Name);
        _run.Open("MainMenu");
        Assert.Same(radio, Radio.Instance);
        Assert.True(radio.IsAlive());
    }

    [Fact]
    public void An_object_blocks_once_and_can_be_forgotten_after_its_end()
    {
        BlockerMonoBase door = Add<BlockerMonoBase>("Door");
        SceneObject cat = new("Cat"), dog = new("Dog");
        door.AddBlocker(cat, "sleeps there");
        door.AddBlocker(cat, "still sleeps");
        door.AddBlocker(dog, "sleeps too");
        // The cat's second reason is dropped and its first one stays.
        Assert.Equal(["sleeps there", "sleeps too"], door.Blockers.Select(static x => x.reason));

        door.RemoveBlocker(cat);
        dog.Destroy();
        Assert.True(door.IsBlocked());
        // The destroyed dog blocks until somebody removes null, which clears away blockers that
        // are gone.
        door.RemoveBlocker(null);
        Assert.False(door.IsBlocked());
    }

    private T Add<T>(string name) where T : Component, new()
    {
        T component = new();
        // The component comes to life as its object joins the scene, so a second Lighthouse is
        // already gone when this returns.
        _run.Stage.Scene.Children.Add(new SceneObject(name) { Components = { component } });
        return component;
    }

    private sealed class Lamp : Component;

    private sealed class Lighthouse : MonoSingleton<Lighthouse>;

    private sealed class Radio : Singleton<Radio>;
}
