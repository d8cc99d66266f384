/*
 * Fills the pools with switched-off copies and finds a pool by its name. The manager in use is
 * held in a static field, set by OnInitialized or, when somebody asks earlier, by InitSingletone;
 * both go on to Init, which fills the pools and the table of names. A Pool without a free copy
 * comes back to AddObjectToPool for one more. Whoever changes the list of pools must call Init
 * afterwards, as PoolManagerInitializer does, or the new names aren't found.
 */
namespace Leaflock.Game;

/// <summary>The pools of a scene, by name.</summary>
public sealed class PoolManager : Component
{
    public SceneObject? objectsContainer;
    public List<Pool> pools = [];
    private static PoolManager? _instance;
    private static int instId;
    private static HashSet<string>? _missed;
    private Dictionary<string, Pool> poolsDictionary = [];

    public static PoolManager? instance => _instance.Alive();

    public static SceneObject? ObjectsContainerTransform => instance?.objectsContainer;

    /// <summary>None, with one log line, for a name that no pool has and in a scene without pools.</summary>
    public static Pool? GetPoolByName(string poolName)
    {
        if (instance is null)
            InitSingletone();
        if (instance?.poolsDictionary.GetValueOrDefault(poolName) is { } pool)
            return pool;

        // The set is static, so a name already missed in one scene stays quiet in later ones too.
        if ((_missed ??= []).Add(poolName))
            Log.Warn($"There is no pool {poolName} in {Stage.Current.Scene.Name}");
        return null;
    }

    public static void InitSingletone()
    {
        if (Stage.Current.Find<PoolManager>() is not { } found)
            return;

        // Set before Init, which returns at once while there is no instance.
        _instance = found;
        found.Init();
    }

    /// <summary>One more copy, switched off. None when the pool has no template.</summary>
    public static SceneObject? AddObjectToPool(Pool pool)
    {
        if (pool.objectToPool is null)
            return null;

        SceneObject clone = pool.objectToPool.SpawnObject();
        clone.Active = false;
        pool.pooledObjects.Add(clone);
        // The pool's own place goes first. With neither, the copy stays where SpawnObject put it.
        if ((pool.objectsContainer.Alive() ?? ObjectsContainerTransform) is { } container)
            clone.SetParent(container);
        return clone;
    }

    public void Init()
    {
        if (instance is null)
            return;

        // Must be there before the pools are filled, because AddObjectToPool hangs copies on it.
        if (!objectsContainer.IsAlive())
        {
            objectsContainer = new SceneObject("[PooledObjects]");
            Stage.Current.Scene.Children.Add(objectsContainer);
        }

        poolsDictionary = [];
        foreach (Pool pool in pools)
        {
            InitializePool(pool);
            if (!poolsDictionary.TryAdd(pool.name, pool))
                Log.Error($"There are two pools {pool.name}; the first one counts");
        }
    }

    public void InitializePool(Pool pool)
    {
        pool.pooledObjects = [];
        if (pool.objectToPool is null)
        {
            Log.Error($"The pool {pool.name} has no template");
            return;
        }

        // The number runs on from pool to pool. Copies added later by growing get none.
        for (int i = 0; i < pool.poolSize; i++)
            if (AddObjectToPool(pool) is { } clone)
                clone.Name += instId++;
    }

    /// <summary>Brings each pool back to its size.</summary>
    public void ReloadPools()
    {
        foreach (Pool pool in pools)
        {
            // Destroyed ones leave first, so that both loops below count living copies.
            pool.pooledObjects.RemoveAll(static x => x.IsDestroyed);
            while (pool.pooledObjects.Count < pool.poolSize && AddObjectToPool(pool) is not null) { }
            // Max keeps a negative size from removing out of an empty list. With size 5 and 8
            // copies the last 3 are destroyed, in use or not.
            while (pool.pooledObjects.Count > Math.Max(0, pool.poolSize))
            {
                pool.pooledObjects[^1].Destroy();
                pool.pooledObjects.RemoveAt(pool.pooledObjects.Count - 1);
            }
        }
    }

    protected override void OnInitialized()
    {
        _instance = this;
        Init();
    }
}
