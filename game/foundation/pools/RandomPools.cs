/*
 * Draws a pool with a chance in proportion to its weight. AddPools fills two lists in step, so
 * that one index means the same pool in both, and adds up the total. GetRandomPool rolls against
 * that total and walks along the weights.
 */
namespace Leaflock.Game;

/// <summary>Picks one of several pools, the heavier ones more often.</summary>
public sealed class RandomPools
{
    public List<Pool?> poolsList = [];
    public List<int> weightsList = [];
    public int weightsSum;

    public void AddPools(params RandomPoolSettings[] settings)
    {
        foreach (RandomPoolSettings setting in settings)
        {
            // A name without a pool still takes a place, as null, so the indexes stay in step and
            // a draw may give null.
            poolsList.Add(PoolManager.GetPoolByName(setting.name ?? ""));
            weightsList.Add(setting.weight);
            weightsSum += setting.weight;
        }
    }

    public Pool? GetRandomPool()
    {
        if (poolsList.Count == 0)
        {
            Log.Write("Random pools is not initialized.");
            return null;
        }

        // With weights 1 and 3, a roll of 1 gives the first pool and 2, 3 or 4 the second.
        int r = Dice.Range(1, weightsSum + 1), sum = 0;
        for (int i = 0; i < weightsList.Count; i++)
        {
            sum += weightsList[i];
            if (r <= sum)
                return poolsList[i];
        }

        Log.Error($"Random value({r}) is out of weights sum range.");
        return poolsList[0];
    }
}

public sealed class RandomPoolSettings
{
    public string? name;
    public int weight;

    public RandomPoolSettings(string? poolName, int poolWeight = 1)
    {
        if (string.IsNullOrEmpty(poolName))
            Log.Error("Pool name is empty. Please enter valid pool name.");
        (name, weight) = (poolName, poolWeight);
    }
}
