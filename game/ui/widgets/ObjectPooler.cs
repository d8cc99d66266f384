namespace Leaflock.Game;

/// <summary>Copies of a template, made ahead.</summary>
public sealed class ObjectPoolItem
{
    public ITemplate<SceneObject> objectToPool = null!;
    public int amountToPool;

    /// <summary>Whether another one may be made when all are in use.</summary>
    public bool shouldExpand;
}

/// <summary>Lends out objects by their tag, in any order.</summary>
public sealed class ObjectPooler : Component
{
    internal List<ObjectPoolItem> itemsToPool = [];
    internal List<SceneObject> pooledObjects = [];
    private static ObjectPooler? _instance;

    public static ObjectPooler? Instance => _instance.Alive();

    public SceneObject? GetPooledObject(string tag)
    {
        Shuffle();
        return pooledObjects.Find(pooled => !pooled.IsDestroyed && !pooled.IsActive && pooled.Tag == tag)
            ?? (itemsToPool.Find(item => item.shouldExpand && item.objectToPool.Model.Tag == tag) is { } item ? Make(item) : null);
    }

    public void Return(SceneObject go) => go.Active = false;

    protected override void OnInitialized()
    {
        if (Instance is { } other && other != this)
            Destroy();
        else
            _instance = this;
    }

    protected override void OnFirstFrame()
    {
        foreach (ObjectPoolItem item in itemsToPool)
            for (int i = 0; i < item.amountToPool; i++)
                Make(item);
        Shuffle();
    }

    private SceneObject Make(ObjectPoolItem item)
    {
        SceneObject made = item.objectToPool.SpawnObject();
        made.Active = false;
        pooledObjects.Add(made);
        return made;
    }

    private void Shuffle() => pooledObjects = [.. Utils.Shuffle(pooledObjects)];
}
