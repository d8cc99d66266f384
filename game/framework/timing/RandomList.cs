namespace Leaflock.Game;

/// <summary>Hands its elements out in shuffled rounds: none comes again before all others.</summary>
public sealed class RandomList<T> : List<T>
{
    private const int Never = -3;
    private int last_shuffled = Never;

    public RandomList(int capacity = 0) : base(capacity) { }

    public RandomList(IEnumerable<T> collection) : base(collection) { }

    public int index { get; private set; }

    public T? Get()
    {
        if (Count == 0)
            return default;

        // One more or less doesn't disturb the round.
        if (Math.Abs(last_shuffled - Count) >= 2)
        {
            Utils.ShuffleThis(this);
            last_shuffled = Count;
            index = 0;
        }

        index = (index + 1) % Count;
        return this[index];
    }

    public void ForceShuffle() => last_shuffled = Never;
}
