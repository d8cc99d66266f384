/*
 * Runs a given stage for 600 frames of fixed length, as fast as they can be worked out, and sums
 * up their times and allocations in one line for the other benchmarks.
 */
using System.Diagnostics;
using Leaflock.Host;

namespace Leaflock.Bench;

/// <summary>Ten seconds of a scene, frame by frame.</summary>
internal static class FrameTimes
{
    private const int Count = 600;

    public static string Measure(Stage stage)
    {
        double[] times = new double[Count];
        // Read after the array exists, so that its memory isn't counted.
        long bytes = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < Count; i++)
        {
            long start = Stopwatch.GetTimestamp();
            stage.Frame(1 / 60.0);
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }

        bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
        Array.Sort(times);
        // Sorted upwards, index 300 is the median, 594 the time that one frame in a hundred
        // exceeds, and 599 the slowest.
        return $"{times[Count / 2]:0.000} ms a frame (the slowest of 100: {times[Count * 99 / 100]:0.00}, of all: {times[^1]:0.0}), {bytes} bytes in {Count} frames";
    }
}
