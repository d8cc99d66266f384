/*
 * Measures what the current thread allocates during frames of a sixtieth of a second; other
 * threads' allocations are not counted.
 */
namespace Leaflock.Tests.Minigames;

internal static class Garbage
{
    /// <summary>Bytes that some frames leave behind.</summary>
    public static long GarbageOf(this GameRun game, int frames)
    {
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < frames; i++)
            game.Stage.Frame(1 / 60.0);
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }
}
