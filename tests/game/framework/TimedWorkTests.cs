/*
 * Checks the helpers that put work off: the queue for the next frame, delayed calls and repeated
 * calls. The work adds a word to _done, and the tests compare that list after moving frames or
 * time on. MainMenu is opened first, in the constructor.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>Actions and calls that wait for their moment.</summary>
public sealed class TimedWorkTests : IDisposable
{
    private readonly GameRun _game = new();
    private readonly List<string> _done = [];

    public TimedWorkTests() => _game.Open("MainMenu");

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Queued_actions_run_in_order_and_what_they_queue_waits_a_frame()
    {
        _game.Expect("NextFrameCall InvalidOperationException - broken");
        // The inner action is queued while the queue is being worked off, so it waits for the
        // second frame. The throwing one between them must not keep "now" from running.
        NextFrameCall.Add(() => NextFrameCall.Add(() => _done.Add("later")));
        NextFrameCall.Add(() => throw new InvalidOperationException("broken"));
        NextFrameCall.Add(() => _done.Add("now"));

        _game.Player.Frames(1);
        Assert.Equal(["now"], _done);
        _game.Player.Frames(1);
        Assert.Equal(["now", "later"], _done);
    }

    [Fact]
    public void Another_thread_may_queue()
    {
        Thread worker = new(() => NextFrameCall.Add(() => _done.Add("handed over")));
        worker.Start();
        // Join makes sure the action is queued before the frame runs.
        worker.Join();
        _game.Player.Frames(1);

        Assert.Equal(["handed over"], _done);
    }

    [Fact]
    public void Calls_end_with_their_scene_unless_they_are_undestroyable()
    {
        DelayedCallHandler.DelayedCall(() => _done.Add("scene"), 2, undestroyable: false);
        // Without the argument a call outlives its scene, as the result shows.
        DelayedCallHandler.DelayedCall(() => _done.Add("game"), 2);
        SceneLoader.SwitchToScene(Scenes.CutScene);
        _game.Run(3);

        Assert.Equal(["game"], _done);
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 4)]
    public void Only_real_time_calls_repeat_while_time_stands_still(bool realtime, int calls)
    {
        _game.Stage.Clock.Scale = 0;
        this.InvokeRepeating(() => _done.Add("call"), 0.5f, realtime);
        _game.Run(2.2f);

        // Real time gives calls at 0.5, 1, 1.5 and 2 within 2.2, which makes 4.
        Assert.Equal(calls, _done.Count);
    }
}
