/*
 * Keeps one list of PoolCache for each level id in a dictionary; storing replaces a level's whole
 * list, and asking for a level it doesn't know gives null.
 */
namespace Leaflock.Game;

/// <summary>The sizes of the pools, for each level.</summary>
public sealed class PoolManagerCache
{
    public Dictionary<string, List<PoolCache>> poolsCache = [];

    public bool IsEmpty => poolsCache.Count == 0;

    public List<PoolCache>? GetPoolCache(string levelId) => poolsCache.GetValueOrDefault(levelId);

    public bool ContainsLevel(string levelId) => poolsCache.ContainsKey(levelId);

    public void UpdateCache(string levelId, List<PoolCache> poolCache) => poolsCache[levelId] = poolCache;

    public void DeleteCache(string levelId) => poolsCache.Remove(levelId);
}
