/*
 * Tests the runner that leads a level from one state to the next. A state reports its end through
 * SetCompleteState, and the runner then starts the next one in its list that may start. Step
 * stands in for a real state: it can refuse to start, finish within its own start, and it counts
 * its starts, which the tests read.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class LevelStateTests : IDisposable
{
    private readonly GameRun _game = new();
    private readonly Step _a = new() { Name = "A" }, _b = new() { Name = "B" }, _c = new() { Name = "C" }, _other = new() { Name = "X" };
    private readonly LevelStateControllerBase _runner = new();

    public LevelStateTests()
    {
        _game.Open("BareStage");
        _runner._allStates = [_a, _b, _c];
        _game.Stage.Scene.Children.Add(new SceneObject("States") { Components = { _a, _b, _c, _other, _runner } });
    }

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData("A", "B", "B")]
    [InlineData("A", "C", "C")] // the one between may not start yet
    [InlineData("B", "A", "")] // never back
    [InlineData("C", "A B", "")]
    [InlineData("X", "A B", "A")] // one of an earlier list: from the beginning
    public void The_next_state_that_may_follows(string finished, string possible, string started)
    {
        foreach (Step state in new[] { _a, _b, _c })
            state.MayStart = possible.Contains(state.Name);
        // The runner first gets a list with only X and then the real one, so X is a state it once
        // knew but no longer has.
        _runner.RebuildSequence([_other]);
        _runner.RebuildSequence([_a, _b, _c]);

        new[] { _a, _b, _c, _other }.Single(state => state.Name == finished).SetCompleteState();

        // Each name appears once per start, so a state started twice would show as "BB".
        Assert.Equal(started, string.Concat(new[] { _a, _b, _c, _other }.SelectMany(static state => Enumerable.Repeat(state.Name, state.Starts))));
    }

    [Fact]
    public void A_rebuilt_list_goes_on_after_the_present_state()
    {
        _a.SetCompleteState();
        // B is the present state here and is missing from the new list, so its end leads to the
        // first entry, X, and not to C.
        _runner.RebuildSequence([_other, _c]);
        _runner.DebugSetStateCompleted();

        Assert.True(_other.IsActiveNow);
        Assert.Equal(0, _c.Starts);
    }

    [Fact]
    public void A_state_with_nothing_to_do_is_passed()
    {
        _b.IsDoneAtOnce = true;

        _a.SetCompleteState();

        // B completes while the runner is still starting it. The inner step to C must stand and
        // not be overwritten when the outer call returns.
        Assert.Equal((1, 1, _c), (_b.Starts, _c.Starts, _runner._currentState));
    }

    [Fact]
    public void The_end_of_a_game_leads_on_even_in_a_pause()
    {
        PauseManager.SetPause(true);
        _runner.GameOver(2, Scenes.MainMenu);
        // The delay of 2 must run on real time: at 1.5 nothing loads yet, at 2.1 it does, though
        // the game is paused.
        _game.Run(1.5f);
        Assert.False(SceneLoaderBase.IsLoadingLevel());
        _game.Run(0.6f);
        Assert.True(SceneLoaderBase.IsLoadingLevel());
        // The pause is static and would otherwise reach into later tests.
        PauseManager.SetPause(false);
    }

    private sealed class Step : LevelStateBase
    {
        public string Name { get; init; } = "";

        public bool MayStart { get; set; } = true;

        public bool IsDoneAtOnce { get; set; }

        public int Starts { get; private set; }

        public override bool CanBeStared(out string reason)
        {
            reason = "";
            return MayStart;
        }

        protected override void StateStartedLogic()
        {
            // Counted before completing, since SetCompleteState may already start the next state
            // from within this call.
            Starts++;
            if (IsDoneAtOnce)
                SetCompleteState();
        }

        public override void EndStateLogic() { }
    }
}
