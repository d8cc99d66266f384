/*
 * Exercises steps that hang on one object and start one another through _next: a move, a wait and
 * a growth of a second each. The constructor links the three, tests may still change them, and
 * Begin puts the object into a running scene, which sets the chain off. Time is then run on, and
 * position and size tell how far the chain has come. The last two tests turn objects below a
 * turned parent instead.
 */
using System.Numerics;
using Leaflock.Game.Pallumera.Doable;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>A thing that moves, waits a second and grows.</summary>
public sealed class ChainTests : IDisposable
{
    private readonly GameRun _game = new();
    private readonly MoveNode _move = new() { _targetValue = new Vector3(4, 0, 2), _time = 1 };
    private readonly WaitNode _wait = new() { _time = 1 };
    private readonly ScaleNode _grow = new() { _targetValue = new Vector3(3), _time = 1 };
    private readonly SceneObject _thing;

    public ChainTests()
    {
        (_move._next, _wait._next) = (_wait, _grow);
        // The components stand in the reverse of their running order, so the chain has to follow
        // _next and not the order in the list.
        _thing = new SceneObject("Thing", 1) { Components = { _grow, _wait, _move } };
    }

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// The thing starts at x = 1, so half of the first second brings it to 1 + 3 / 2 = 2.5. At 2.6
    /// the growth from 1 to 3 has run for some 0.6 seconds, about 2.2, which lies within the
    /// tolerance around 2.1.
    /// </summary>
    [Theory]
    [InlineData(0.5f, 2.5f, 1)]
    [InlineData(1.5f, 4, 1)]
    [InlineData(2.6f, 4, 2.1f)]
    [InlineData(3.5f, 4, 3)]
    public void Each_step_begins_the_next_and_only_the_first_begins_by_itself(float time, float x, float size)
    {
        Begin();
        _game.Run(time);
        Assert.InRange(_thing.Place.X, x - 0.1f, x + 0.1f);
        Assert.InRange(_thing.LocalScale.X, size - 0.15f, size + 0.15f);
    }

    [Fact]
    public void Stopped_at_its_head_all_that_has_run_is_as_at_first()
    {
        Begin();
        _game.Run(2.5f);
        // The move itself ended long ago and it is the growth that runs, yet cancelling at the
        // head reaches it and undoes both. The second call finds nothing running.
        Assert.True(_move.Cancel(true));
        Assert.Equal((new Vector3(1, 0, 0), Vector3.One), (_thing.Position, _thing.LocalScale));
        Assert.False(_move.Cancel(true));
        _game.Run(2);
        Assert.Equal(Vector3.One, _thing.LocalScale);
    }

    [Fact]
    public void A_ring_in_which_nothing_runs_has_nothing_to_stop()
    {
        // The last step now leads back to the first, so a search for a running step must end after
        // one round instead of circling for ever.
        _grow._next = _move;
        _grow._awakeType = _wait._awakeType = _move._awakeType = AwakeType.None;
        Begin();
        _game.Run(0.1f);
        Assert.False(_wait.Cancel(true));

        _grow.Do();
        Assert.True(_wait.Cancel(true));
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 3)]
    public void The_way_back_goes_on_only_where_that_is_wanted(bool wanted, float size)
    {
        (_move._useNextWhenBackward, _wait._time) = (wanted, 0);
        Begin();
        _game.Run(0.5f);
        // Turned back after half a second, the move needs about as long to return. If the chain
        // then goes on, the wait takes no time and the growth ends well within the 2.5 seconds.
        _move.Undo();
        _game.Run(2.5f);
        Assert.Equal((new Vector3(1, 0, 0), size), (_thing.Position, _thing.LocalScale.X));
    }

    [Theory]
    [InlineData(0.5f)]
    [InlineData(1.5f)]
    [InlineData(2.5f)]
    public void Switched_off_in_the_middle_it_begins_anew_when_it_comes_back(float when)
    {
        Begin();
        _game.Run(when);
        _thing.Active = false;
        _game.Run(3);
        Assert.Equal(1, _thing.LocalScale.X);
        _thing.Active = true;
        _game.Run(3.5f);
        Assert.Equal((4, 3), (_thing.Place.X, _thing.LocalScale.X));
    }

    [Fact]
    public void An_action_comes_after_the_next_step_has_begun()
    {
        List<string> told = [];
        ActionNode second = new() { _action = () => told.Add("second") };
        // Cancel answers True because the second step has already begun when the first one's
        // action runs. It is stopped there, so its own word never joins the list.
        ActionNode first = new() { _next = second, _action = () => told.Add($"first {second.Cancel(false)}") };
        _thing.Components.Add(first);
        _thing.Components.Add(second);
        Begin();
        _game.Run(0.2f);
        Assert.Equal(["first True"], told);
    }

    [Fact]
    public void It_turns_the_shortest_way_also_below_a_turned_thing()
    {
        RotateNode turn = new() { _targetValue = new Vector3(0, 0, 350), _time = 1 };
        turn.SetDelay(-1);
        _game.Open("BareStage");
        // The hand starts at 30 - 20 = 10 degrees in the world and aims at 350, which is also -10.
        // The short way is 20 degrees through 0, so halfway it stands near 0; the long way would
        // pass 180.
        _game.Stage.Scene.Children.Add(new SceneObject("Turned") { Angle = 30, Children = { new SceneObject("Hand") { Angle = -20, Components = { turn } } } });
        _game.Run(0.5f);
        Assert.InRange(turn.Owner.WorldAngle, -2, 2);
        _game.Run(1);
        Assert.InRange(turn.Owner.WorldAngle, -10.01f, -9.99f);
    }

    [Fact]
    public void In_the_world_it_turns_the_same_way_below_a_tilted_thing()
    {
        RotateNode turn = new() { _targetValue = new Vector3(0, 0, 90) };
        SceneObject hand = new("Hand") { Components = { turn } };
        _game.Open("BareStage");
        _game.Stage.Scene.Children.Add(new SceneObject("Tilted") { LocalTurn = new Vector3(40, 20, 30), Children = { hand } });
        _game.Run(0.1f);
        // The hand sits at the origin, so after a quarter turn in the world the point one unit
        // along its own x must lie on the world's y, whatever the parent's tilt.
        Assert.True(Vector3.Distance(Vector3.UnitY, hand.ToWorld(Vector3.UnitX)) < 0.001f);
    }

    /// <summary>
    /// Node settings have to be changed before this call, because the chain can start once the
    /// thing is in the scene.
    /// </summary>
    private void Begin()
    {
        _game.Open("BareStage");
        _game.Stage.Scene.Children.Add(_thing);
    }
}
