namespace Leaflock.Game;

/// <summary>
/// Sorts by rules that may contradict one another or say nothing about two things, which a usual sort may refuse. Costs
/// little when almost nothing changed since the last time.
/// </summary>
internal static class TolerantSort
{
    public static void Sort<T>(List<T> things, Comparison<T> compare)
    {
        for (int i = 0; i < things.Count - 1; i++)
        {
            int next = FindFirst(things, i, compare);
            if (next == i)
                continue;

            T thing = things[next];
            things.RemoveAt(next);
            things.Insert(i, thing);
        }
    }

    /// <summary>The first that nothing left over must precede. When all wait for one another, the order stays.</summary>
    private static int FindFirst<T>(List<T> things, int start, Comparison<T> compare)
    {
        for (int i = start; i < things.Count; i++)
            if (IsFirst(things, start, i, compare))
                return i;
        return start;
    }

    private static bool IsFirst<T>(List<T> things, int start, int candidate, Comparison<T> compare)
    {
        for (int i = start; i < things.Count; i++)
            if (i != candidate && compare(things[i], things[candidate]) < 0)
                return false;
        return true;
    }
}
