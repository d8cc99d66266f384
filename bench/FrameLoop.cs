using System.Diagnostics;
using System.Runtime;
using Leaflock.Game;
using Leaflock.Host;
using Leaflock.Host.Window;

namespace Leaflock.Bench;

/// <summary>Plays in real time, as a screen with 60 pictures a second would.</summary>
internal sealed class FrameLoop(Stage stage, GameWindow window)
{
    private const double FrameTime = 1000 / 60.0;
    private long _last = Stopwatch.GetTimestamp();
    private readonly List<double> _drawing = [];
    private Cost _longest, _longestCovered;

    public void Next()
    {
        long now = Stopwatch.GetTimestamp();
        bool isCovered = IsCovered;
        Cost before = Cost.UpToNow;
        stage.Frame(Stopwatch.GetElapsedTime(_last, now).TotalSeconds);
        Cost frame = Cost.UpToNow - before;
        _last = now;

        // Told apart: a player's graphics card does this beside the game.
        double drawing = window.Drawing.TotalMilliseconds;
        _drawing.Add(drawing);
        frame = frame with { All = frame.All - drawing };
        ref Cost longest = ref isCovered ? ref _longestCovered : ref _longest;
        if (frame.All > longest.All)
            longest = frame;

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
        _drawing.Sort();
        string told = $"the longest frame {_longest}";
        if (_longestCovered != default)
            told += $"; behind the closed cover {_longestCovered}";
        told += $"; drawing each takes another {_drawing[_drawing.Count / 2]:0} ms";
        (_longest, _longestCovered) = (default, default);
        _drawing.Clear();
        return told;
    }

    /// <summary>The cover hides all and stands still: nobody can tell how long this picture stays.</summary>
    private static bool IsCovered => ServiceFade.Instance.Alive()?.Owner is { Active: true } cover && cover.Get<ElementGroup>()!.Alpha >= 1;

    /// <summary>Milliseconds.</summary>
    private readonly record struct Cost(double All, double Code, double Garbage)
    {
        public static Cost UpToNow => new(
            Stopwatch.GetElapsedTime(0).TotalMilliseconds, JitInfo.GetCompilationTime(currentThread: true).TotalMilliseconds, GC.GetTotalPauseDuration().TotalMilliseconds);

        public override string ToString() => $"{All:0} ms ({Code:0} of them for new code, {Garbage:0} for garbage)";

        public static Cost operator -(Cost end, Cost begin) => new(end.All - begin.All, end.Code - begin.Code, end.Garbage - begin.Garbage);
    }
}
