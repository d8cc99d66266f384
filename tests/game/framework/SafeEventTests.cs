/*
 * Exercises SafeEvent while its list of listeners changes or one of them throws. The listeners
 * write to _told, so its order shows who was reached in which round.
 */
using Leaflock.Game;

namespace Leaflock.Tests;

public sealed class SafeEventTests : IDisposable
{
    private readonly GameRun _game = new();
    private readonly List<string> _told = [];
    /// <summary>
    /// Null until the first +=, so the operator has to accept null.
    /// </summary>
    private SafeEvent<Action>? _event;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Nobody_is_listed_twice_and_a_faulty_listener_is_dropped()
    {
        _game.Expect("SafeEvent InvalidOperationException - broken");
        _event += First;
        _event += First;
        _event += Broken;
        _event += Last;

        _event!.Invoke();
        _event!.Invoke();

        // First was added twice but is told once a round, and Last is reached although Broken
        // throws before it.
        Assert.Equal(["first", "last", "first", "last"], _told);
    }

    [Fact]
    public void Listeners_may_remove_themselves_and_those_after_them()
    {
        _event += RemovesNext;
        _event += First;
        _event += Last;

        _event!.Invoke();

        // A removal counts in the running round: First, next in line, is skipped.
        Assert.Equal(["removes", "last"], _told);
    }

    [Fact]
    public void Who_joins_while_all_are_told_for_the_last_time_stays()
    {
        _event += Joins;

        _event!.InvokeAndClear();
        Assert.Equal(["joins"], _told);
        _event!.InvokeAndClear();
        // Last joined during the first round, so the clearing spares it while Joins is gone.
        Assert.Equal(["joins", "last"], _told);
    }

    private void First() => _told.Add("first");

    private void Last() => _told.Add("last");

    private void Broken() => throw new InvalidOperationException("broken");

    private void Joins()
    {
        _told.Add("joins");
        _event += Last;
    }

    private void RemovesNext()
    {
        _told.Add("removes");
        _event -= RemovesNext;
        _event -= First;
    }
}
