namespace Leaflock.Game;

/// <summary>A component that is found, or made, when first needed, and then stays through all scenes.</summary>
public abstract class Singleton<T> : Component where T : Singleton<T>, new()
{
    private static readonly Lock _lock = new();
    private static T? _instance;
    private static bool applicationIsQuitting;

    /// <summary>None once the game is ending: nothing new may appear then.</summary>
    public static T? Instance
    {
        get
        {
            if (applicationIsQuitting)
                return null;

            lock (_lock)
                return _instance.Alive() ?? (_instance = FindOrCreate());
        }
    }

    /// <summary>Without looking for one.</summary>
    public static T? InstanceUnsafe => _instance.Alive();

    protected override void OnApplicationQuit() => applicationIsQuitting = true;

    private static T FindOrCreate()
    {
        List<T> all = Stage.Current.FindAll<T>();
        if (all.Count > 1)
        {
            Log.Error("[Singleton] Something went really wrong  - there should never be more than 1 singleton! Reopening the scene might fix it.");
            return all[0];
        }

        if (all.Count == 1)
        {
            Log.Write($"[Singleton] Using instance already created: {all[0].Owner.Name}");
            return all[0];
        }

        T made = new();
        Stage.Current.Kept.Children.Add(new SceneObject($"(singleton) {typeof(T).FullName}") { Components = { made } });
        return made;
    }
}
