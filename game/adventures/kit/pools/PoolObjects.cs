namespace Leaflock.Game;

/// <summary>Copies of one thing, made ahead. Switch a copy on to use it, and off to give it back.</summary>
public sealed class PoolObjects : Component
{
    internal string _poolName = "";
    internal ITemplate<SceneObject> objectToPool = null!;
    internal int countToSpawn;

    /// <summary>Whether another one may be made when all are in use.</summary>
    internal bool isExtendable;
    private Queue<SceneObject>? _pooledObjects;

    public string PoolName => _poolName;

    protected override void OnInitialized()
    {
        _pooledObjects = new Queue<SceneObject>();
        for (int i = 0; i < countToSpawn; i++)
        {
            SceneObject copy = Make();
            copy.Name = $"{objectToPool.Model.Name}_{i}";
        }
    }

    /// <summary>Still switched off. The one that has rested longest comes first.</summary>
    public SceneObject? GetAvaiableObject()
    {
        _pooledObjects ??= new Queue<SceneObject>();
        for (int i = 0; i < _pooledObjects.Count; i++)
        {
            SceneObject copy = _pooledObjects.Dequeue();
            _pooledObjects.Enqueue(copy);
            if (!copy.IsActive)
                return copy;
        }

        return isExtendable ? Make() : null;
    }

    public T? GetAvaiableObject<T>() where T : class => GetAvaiableObject()?.Get<T>();

    private SceneObject Make()
    {
        SceneObject copy = objectToPool.SpawnObject(Owner);
        copy.Active = false;
        _pooledObjects!.Enqueue(copy);
        return copy;
    }
}
