namespace Leaflock.Host;

/// <summary>Work beside the game thread: reading and checking what is too large for one frame.</summary>
public static class Background
{
    /// <summary>Everything is then done within the call, so that tests needn't wait for another thread.</summary>
    public static bool IsImmediate { get; set; }

    public static Task<T> Run<T>(Func<T> work) => Run(() => Task.FromResult(work()));

    public static Task<T> Run<T>(Func<Task<T>> work) => IsImmediate ? Now(work) : Task.Run(work);

    private static Task<T> Now<T>(Func<Task<T>> work)
    {
        try
        {
            return work();
        }
        catch (Exception error)
        {
            return Task.FromException<T>(error);
        }
    }
}
