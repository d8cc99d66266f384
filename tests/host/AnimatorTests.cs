/*
 * Tests that a state table drives an Animator through its motions by triggers and by running out,
 * moves named children, raises events and allocates nothing while running. The constructor builds
 * a cupboard with a door and a lamp and collects the events in a list; the tests then advance the
 * run and compare state, places and events.
 */
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>A cupboard whose door opens, and a lamp that blinks while it does.</summary>
public sealed class AnimatorTests : IDisposable
{
    private readonly GameRun _run = new();
    private readonly SceneObject _door = new("Door", 2, 0);
    private readonly SceneObject _lamp = new("Lamp");
    private readonly List<string> _events = [];
    private readonly StateTable _table;
    private readonly Animator _animator;

    public AnimatorTests()
    {
        // Track values are added to where the child started, so the door at 2 opens to 3. A change
        // without a trigger follows when its motion is over. The lamp's curve holds 1 until 0.25
        // and then jumps to 0, since the infinite slope allows no blending.
        _table = new StateTable(
        [
            new Motion("Closed", 0, new Track("Door") { X = Curve.Linear(0, 0, 1, 0) }),
            new Motion("Opening", 1, new Track("Door") { X = Curve.Linear(0, 0, 1, 1) }) { Events = [(0, "creak"), (1, "bump")] },
            new Motion("Blinking", 0.5f, new Track("Lamp") { Active = new Curve(new(0, 1, 0, float.PositiveInfinity), new(0.25f, 0)) }) { Loop = true, Events = [(0.25f, "off")] },
        ],
        new Change("Closed", "Opening", "Open"),
        new Change("Opening", "Blinking"),
        new Change(Change.Any, "Closed", "Shut"));
        _animator = new Animator { Graph = _table };
        _run.Stage.Scene.Children.Add(new SceneObject("Cupboard") { Components = { _animator }, Children = { _door, _lamp } });
        _animator.OnEvent += _events.Add;
    }

    public void Dispose() => _run.Dispose();

    [Fact]
    public void A_trigger_opens_the_door_once_and_the_motions_follow()
    {
        _run.Run(1);
        Assert.Equal(("Closed", 2f), (_table.State, _door.Place.X));

        _animator.SetTrigger("Open");
        _run.Run(0.5f);
        Assert.Equal("Opening", _table.State);
        Assert.Equal(2.5f, _door.Place.X, 0.05f);

        // Together 1.05 seconds, just past the end of the opening. Blinking has no track for the
        // door, so it stays at 3.
        _run.Run(0.55f);
        Assert.Equal(("Blinking", 3f), (_table.State, _door.Place.X)); // what it doesn't name stays
        _run.Run(1);
        // Blinking has run for about 1.05 seconds in loops of 0.5, which passes its event twice,
        // at 0.25 and 0.75.
        Assert.Equal("creak, bump, off, off", string.Join(", ", _events));

        _animator.SetTrigger("Shut");
        _run.Run(1);
        // Were the trigger still set, the table would have gone on from "Closed" to "Opening"
        // again.
        Assert.Equal(("Closed", 2f), (_table.State, _door.Place.X)); // "Open" was spent
    }

    [Fact]
    public void A_running_motion_leaves_no_garbage()
    {
        // The growing list of events would itself allocate. The second of running before the
        // measurement gets first-time work out of the way, and the 600 steps then cover 10
        // seconds, or 20 loops.
        _animator.OnEvent -= _events.Add;
        _animator.Play("Blinking");
        _run.Run(1);
        Assert.Equal(0, Garbage.Of(() =>
        {
            for (int i = 0; i < 600; i++)
                _table.Step(_animator, 1 / 60f);
        }));
    }
}
