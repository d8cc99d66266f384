/*
 * Wraps a SceneLoading so that a scene change can wait for it like any other loadable. It is its
 * own enumerator and yields null until isDone holds.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>Something of the host that goes on by itself, as a loadable.</summary>
public sealed class LoadableAsyncOperation : ILoadable, IEnumerator
{
    private readonly SceneLoading? operation;
    private readonly string hashCode;
    private bool disposed;

    public LoadableAsyncOperation(SceneLoading? operation)
    {
        this.operation = operation;
        // No operation counts as finished: isDone is true and progress is 1.
        disposed = operation is null;
        hashCode = operation?.GetHashCode().ToString() ?? "";
    }

    public string identifier => hashCode;
    public bool isDone => disposed || !operation!.IsGoing;
    public float progress => operation?.Progress ?? 1;
    public object? Current => null;

    public string? GetProgressBytesString() => null;

    public LoadableAsyncOperation LoadForNextScene()
    {
        SceneLoaderBase.AddLoadable(this);
        return this;
    }

    public LoadableAsyncOperation OnComplete(Action<SceneLoading?> onComplete)
    {
        ArgumentNullException.ThrowIfNull(onComplete);
        // Finished work calls back at once, before this method returns; otherwise a coroutine
        // calls back later.
        if (isDone)
            onComplete(operation);
        else
            CoroutineHandler.Start(operation!, () => onComplete(operation), bindOnScene: false);
        return this;
    }

    public bool MoveNext() => !isDone;

    public void Reset() => disposed = false;

    /// <summary>
    /// Only the waiting ends here; the operation itself isn't stopped.
    /// </summary>
    public void Dispose() => disposed = true;

    public IEnumerator GetEnumerator() => this;
}

public static class LoadableExtensions
{
    /// <summary>
    /// Each call makes a new wrapper and doesn't add it to the scene change; LoadForNextScene does
    /// that.
    /// </summary>
    public static LoadableAsyncOperation OnComplete(this SceneLoading operation, Action<SceneLoading?> callback) =>
        new LoadableAsyncOperation(operation).OnComplete(callback);
}
