using System.Diagnostics;
using System.Runtime;
using Leaflock.Host;
using Leaflock.Host.Window;

namespace Leaflock.Bench;

/// <summary>Plays in real time, as a screen with 60 pictures a second would.</summary>
internal sealed class FrameLoop(Stage stage, GameWindow window)
{
    private const double FrameTime = 1000 / 60.0;
    private long _last = Stopwatch.GetTimestamp();
    private Cost _longest;

    public void Next()
    {
        long now = Stopwatch.GetTimestamp();
        Cost before = Cost.UpToNow;
        stage.Frame(Stopwatch.GetElapsedTime(_last, now).TotalSeconds);
        Cost frame = Cost.UpToNow - before;
        _last = now;
        if (frame.All > _longest.All)
            _longest = frame;

        // Without a real screen nothing waits for the drawing: it would pile up and fall due at some later moment.
        window.Finish();
        double took = Stopwatch.GetElapsedTime(now).TotalMilliseconds;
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
        long start = Stopwatch.GetTimestamp();
        Until(() => Stopwatch.GetElapsedTime(start).TotalSeconds >= seconds);
    }

    /// <summary>The longest frame since this was last asked.</summary>
    public string TakeLongest()
    {
        Cost longest = _longest;
        _longest = default;
        return $"{longest.All:0} ms ({longest.Code:0} of them for new code, {longest.Garbage:0} for garbage)";
    }

    /// <summary>Milliseconds.</summary>
    private readonly record struct Cost(double All, double Code, double Garbage)
    {
        public static Cost UpToNow => new(
            Stopwatch.GetElapsedTime(0).TotalMilliseconds, JitInfo.GetCompilationTime(currentThread: true).TotalMilliseconds, GC.GetTotalPauseDuration().TotalMilliseconds);

        public static Cost operator -(Cost end, Cost begin) => new(end.All - begin.All, end.Code - begin.Code, end.Garbage - begin.Garbage);
    }
}
