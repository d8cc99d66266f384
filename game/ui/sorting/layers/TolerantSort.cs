namespace Leaflock.Game;

/// <summary>
/// Sorts in place by rules that a usual sort may refuse. Costs little when almost nothing changed since the last time, and
/// equal things keep their order.
/// </summary>
internal static class TolerantSort
{
    /// <summary>For a rule that says something about any two things.</summary>
    public static void Sort<T>(List<T> things, Comparison<T> compare)
    {
        for (int i = 1; i < things.Count; i++)
        {
            T thing = things[i];
            int at = i;
            for (; at > 0 && compare(things[at - 1], thing) > 0; at--)
                things[at] = things[at - 1];
            things[at] = thing;
        }
    }

    /// <summary>
    /// For rules that are silent about some and may contradict one another about others: each thing comes after all that must
    /// precede it, and where all wait for one another the order stays.
    /// </summary>
    public static void SortByPairs<T>(List<T> things, Comparison<T> compare)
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
