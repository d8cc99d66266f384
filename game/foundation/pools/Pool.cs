using System.Numerics;

namespace Leaflock.Game;

/// <summary>Copies of one template that are used again and again. One comes back by being switched off.</summary>
public sealed class Pool
{
    public string name = "";
    public ITemplate<object>? objectToPool;
    public int poolSize = 10;

    /// <summary>Makes one more when all are in use.</summary>
    public bool willGrow = true;

    /// <summary>Where its copies hang; the manager's own place when there is none.</summary>
    public SceneObject? objectsContainer;

    public List<SceneObject> pooledObjects = [];

    /// <summary>The first free one, still switched off.</summary>
    public SceneObject? GetPooledObject()
    {
        foreach (SceneObject pooled in pooledObjects)
            if (!pooled.IsDestroyed && !pooled.Active)
                return pooled;
        return Grow();
    }

    public SceneObject? GetPooledObject(bool activateObject)
    {
        SceneObject? found = GetPooledObject();
        if (found is not null)
            found.Active = activateObject;
        return found;
    }

    public SceneObject? GetPooledObject(Vector3 position, bool activateObject = true)
    {
        SceneObject? found = GetHierarchyPooledObject();
        if (found is null)
            return null;

        found.Position = position;
        found.Active = activateObject;
        return found;
    }

    /// <summary>Also counts one as free when something above it is switched off.</summary>
    public SceneObject? GetHierarchyPooledObject()
    {
        foreach (SceneObject pooled in pooledObjects)
            if (!pooled.IsDestroyed && !pooled.IsActive)
                return pooled;
        return Grow();
    }

    public T? GetPooledObject<T>() where T : class => GetPooledObject()?.Get<T>();

    public void ReturnToPoolEverything()
    {
        foreach (SceneObject pooled in pooledObjects)
            if (!pooled.IsDestroyed)
                pooled.Active = false;
    }

    private SceneObject? Grow() => willGrow ? PoolManager.AddObjectToPool(this) : null;
}
