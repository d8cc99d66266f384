using System.Collections;

namespace Leaflock.Game;

/// <summary>A running routine that tells when it is done. Others can wait for it.</summary>
public sealed class CoroutineHandle : IEnumerator
{
    private readonly Action? _onCompleted;

    public CoroutineHandle(Component owner, IEnumerator coroutine, Action? onCompleted = null)
    {
        _onCompleted = onCompleted;
        Current = owner.Run(IeWrap(coroutine));
    }

    private event Action<CoroutineHandle>? OnCompletedInternal;

    /// <summary>Who comes too late is called at once.</summary>
    public event Action<CoroutineHandle> OnCompleted
    {
        add
        {
            if (IsDone)
                value(this);
            else
                OnCompletedInternal += value;
        }
        remove => OnCompletedInternal -= value;
    }

    /// <summary>Stays false when its owner went first.</summary>
    public bool IsDone { get; private set; }

    public Routine? Current { get; }

    object? IEnumerator.Current => Current;

    // One that was stopped never gets done: whoever waits for it goes on.
    public bool MoveNext() => !IsDone && Current is { IsGoing: true };

    public void Reset() { }

    private IEnumerator IeWrap(IEnumerator coroutine)
    {
        yield return coroutine;
        IsDone = true;
        _onCompleted?.Invoke();
        OnCompletedInternal?.Invoke(this);
    }
}
