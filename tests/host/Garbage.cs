namespace Leaflock.Tests;

public static class Garbage
{
    private const int Tries = 3;

    /// <summary>Bytes that something leaves behind each time. The runtime now and then leaves a few of its own, so it may try again.</summary>
    public static long Of(Action action)
    {
        long least = long.MaxValue;
        for (int i = 0; i < Tries && least > 0; i++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            action();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }

        return least;
    }

    /// <summary>The same for some frames of a game.</summary>
    public static long GarbageOf(this GameRun game, int frames) => Of(() =>
    {
        for (int i = 0; i < frames; i++)
            game.Stage.Frame(1 / 60.0);
    });
}
