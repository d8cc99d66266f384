namespace Leaflock.Game;

public static partial class Extensions
{
    public static bool IsNullOrEmpty<T>(this IList<T>? list) => list is null or { Count: 0 };

    /// <summary>A destroyed object is still an object here.</summary>
    public static List<T> ClearNulls<T>(this List<T> list) => [.. list.Where(static x => x is not null)];

    public static List<T> Except<T>(this List<T> list, List<T> _except) => [.. list.Where(x => !_except.Contains(x))];

    public static List<T> Except<T>(this List<T> list, T _except) => [.. list.Where(x => !Equals(x, _except))];

    /// <summary>The one after the current, which has to be among them. After the last comes the first, or none.</summary>
    public static T? NextThan<T>(this IEnumerable<T> source, T current, bool circle = true, int startI = 0)
    {
        int at = IndexOf(source, current, startI) + 1;
        if (at != source.Count())
            return source.ElementAt(at);
        return circle ? source.First() : default;
    }

    /// <summary>Before the first comes the last.</summary>
    public static T PreviousThan<T>(this IEnumerable<T> source, T current) =>
        IndexOf(source, current, 0) is var at and > 0 ? source.ElementAt(at - 1) : source.Last();

    private static int IndexOf<T>(IEnumerable<T> source, T current, int from)
    {
        int at = 0;
        foreach (T x in source)
        {
            if (at >= from && Equals(x, current))
                return at;
            at++;
        }

        Log.Error("Єлемент обязательно должен біть в массиве");
        throw new NotImplementedException();
    }
}
