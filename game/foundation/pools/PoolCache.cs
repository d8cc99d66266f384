namespace Leaflock.Game;

/// <summary>How large a pool should be, as a mean of what was needed.</summary>
public sealed class PoolCache(string poolName, int poolSize)
{
    public string poolName = poolName;
    public int poolSize = poolSize;
    public int updatesCount = 1;

    public void UpdateSize(int newSizeValue)
    {
        Log.Write($"## updating cache for {poolName} old value: {poolSize} new val: {newSizeValue} updates count: {updatesCount}");
        poolSize = (updatesCount * poolSize + newSizeValue) / (updatesCount + 1);
        updatesCount++;
        Log.Write($"## new size: {poolSize} updates count:{updatesCount}");
    }
}
