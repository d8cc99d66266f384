namespace Leaflock.Game;

/// <summary>Chance and order over sequences.</summary>
public static class EnumerableExtension
{
    /// <summary>Another order each time it is walked through.</summary>
    public static IEnumerable<T> ShuffleIE<T>(this IEnumerable<T> source) => source.OrderBy(static _ => Dice.Id());

    /// <summary>Other elements each time it is walked through.</summary>
    public static IEnumerable<T> PickRandom<T>(this IEnumerable<T> source, int count) => source.ShuffleIE().Take(count);

    public static T PickRandom<T>(this IEnumerable<T> source) => source.PickRandom(1).Single();

    /// <summary>Also for an empty source, or none.</summary>
    public static T? PickRandomSingle<T>(this IEnumerable<T>? source)
    {
        if (source is null)
            return default;

        IList<T> list = source as IList<T> ?? [.. source];
        return list.Count == 0 ? default : list[Dice.Range(0, list.Count)];
    }

    public static List<T> GetRandomElements<T>(this IEnumerable<T> list, int elementsCount) => [.. list.PickRandom(elementsCount)];

    public static List<T> GetClone<T>(this List<T> source) => [.. source];

    /// <summary>The last one may be shorter.</summary>
    public static List<List<T>> ChunkBy<T>(this List<T> source, int chunkSize) => [.. source.Chunk(chunkSize).Select(static x => x.ToList())];
}
