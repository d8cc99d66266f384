using System.Diagnostics;
using Leaflock.Host;
using Leaflock.Host.Window;

namespace Leaflock.Bench;

/// <summary>Plays in real time, as a screen with 60 pictures a second would.</summary>
internal sealed class FrameLoop(Stage stage, GameWindow window)
{
    private const double FrameTime = 1000 / 60.0;
    private long _last = Stopwatch.GetTimestamp();

    /// <summary>Milliseconds, since this was last asked for a time to play.</summary>
    public double Slowest { get; private set; }

    public void Next()
    {
        long now = Stopwatch.GetTimestamp();
        stage.Frame(Stopwatch.GetElapsedTime(_last, now).TotalSeconds);
        _last = now;

        // Without a real screen nothing waits for the drawing: it would pile up and fall due at some later moment.
        window.Snapshot().Dispose();
        double took = Stopwatch.GetElapsedTime(now).TotalMilliseconds;
        Slowest = Math.Max(Slowest, took);
        if (took < FrameTime)
            Thread.Sleep((int)(FrameTime - took));
    }

    public void Until(Func<bool> done)
    {
        while (!done())
            Next();
    }

    public void For(double seconds)
    {
        Slowest = 0;
        long start = Stopwatch.GetTimestamp();
        Until(() => Stopwatch.GetElapsedTime(start).TotalSeconds >= seconds);
    }
}
