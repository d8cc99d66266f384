namespace Leaflock.Game;

/// <summary>Remembers the last few things and forgets the oldest.</summary>
public sealed class LimitedQueue<T>(int limit) : Queue<T>
{
    private readonly int _limit = limit;

    public new void Enqueue(T item)
    {
        base.Enqueue(item);
        while (Count > 0 && Count > _limit)
            Dequeue();
    }
}
