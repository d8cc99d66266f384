/*
 * Lets any code reach a pool by name through the one living manager of the scene.
 */
namespace Leaflock.Game;

/// <summary>Knows the pools of a scene by their names.</summary>
public sealed class PoolObjectManager : Component
{
    internal List<PoolObjects> poolObjects = [];
    private static PoolObjectManager? _instance;

    public static PoolObjectManager? Instance => _instance.Alive();

    public static PoolObjects? GetPool(string name)
    {
        // Without a manager the list is empty and the answer is null. Of two pools with one name,
        // the first is found.
        foreach (PoolObjects pool in Instance?.poolObjects ?? [])
            if (pool.PoolName == name)
                return pool;
        return null;
    }

    protected override void OnInitialized()
    {
        // A manager that is no longer alive counts as none, so a new one can take its place.
        if (Instance is null)
            _instance = this;
        else
            Log.Error("Here are two or more copies of PoolObjectManager!", this);
    }
}
