namespace Leaflock.Game;

/// <summary>Draws a place of a list, some more often than others.</summary>
public static class WeightedRandom
{
    public static int RandomW(IReadOnlyList<float> weights) => PrecalculatedRandomW(CalcLookups(weights));

    /// <param name="lookups">From <see cref="CalcLookups"/>; -1 when it is empty.</param>
    public static int PrecalculatedRandomW(float[] lookups) => lookups.Length == 0 ? -1 : BinarySearch(Dice.Range(0f, 1f), lookups);

    /// <summary>Each place's upper end between 0 and 1.</summary>
    public static float[] CalcLookups(IReadOnlyList<float> weights)
    {
        float sum = 0;
        float[] ends = [.. weights.Select(weight => sum += weight)];
        for (int i = 0; i < ends.Length; i++)
            ends[i] /= sum;
        return ends;
    }

    /// <summary>The first place whose end isn't below the needle.</summary>
    public static int BinarySearch(float needle, float[] lookups)
    {
        if (lookups.Length < 2)
            return 0;

        int low = 0, high = lookups.Length - 1, middle = 0;
        while (low < high)
        {
            middle = (low + high) / 2;
            if (lookups[middle] < needle)
                low = middle + 1;
            else if (lookups[middle] > needle)
                high = middle - 1;
            else
                return middle;
        }

        if (low > high)
            return middle;
        return lookups[low] >= needle ? low : low + 1;
    }
}
