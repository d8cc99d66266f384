/*
 * Checks with a counting subscriber that subscribing and unsubscribing take turns, also when it
 * lets go early by itself.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class SubscriberTests : IDisposable
{
    private readonly GameRun _run = new();

    public void Dispose() => _run.Dispose();

    [Fact]
    public void Nobody_stops_listening_twice()
    {
        _run.Open("BareStage");
        Listener listener = new();
        _run.Stage.Scene.Children.Add(new SceneObject("Listener") { Components = { listener } });

        listener.Enabled = false;
        listener.Enabled = true;
        listener.StopEarly();
        listener.Enabled = false;
        listener.Enabled = true;

        // Entering the scene gives the first +, switching off and on gives -+, and StopEarly the
        // second -. Switching off after that finds nothing to end and adds nothing, so the last +
        // follows directly.
        Assert.Equal("+-+-+", listener.Done);
    }

    private sealed class Listener : BaseSubscriber
    {
        public string Done { get; private set; } = "";

        public void StopEarly() => CustomUnsubscribe();

        protected override void Subscribe() => Done += "+";

        protected override void Unsubscribe() => Done += "-";
    }
}
