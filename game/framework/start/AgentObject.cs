namespace Leaflock.Game;

/// <summary>
/// A service that exists once and is made when somebody first needs it, never by a scene. A second one removes itself.
/// </summary>
public abstract class AgentObject<T> : Component where T : AgentObject<T>, new()
{
    /// <summary>A kind that may have several at a time decides itself which is the one.</summary>
    private protected static T? agent;

    public static T? Instance => agent.Alive();

    public static implicit operator bool(AgentObject<T>? x) => x.IsAlive();

    public static void CheckAgent()
    {
        if (!agent.IsAlive())
            ServiceContainer.AddComponent<T>();
    }

    public static bool CheckAgent(string template) => Check(template, static t => ServiceContainer.Instantiate(t));

    public static bool CheckUIAgent(string template, bool asFirstSibling = false) =>
        Check(template, t => ServiceContainer.InstantiateUI(t, asFirstSibling));

    public static void Destroy(SceneObject x, float delay = 0)
    {
        if (ServiceContainer.IsContainer(x))
            Log.Error("It is impossible to destroy a service container!");
        else if (delay <= 0)
            x.Destroy();
        else
            x.After(delay, x.Destroy);
    }

    protected override void OnInitialized()
    {
        if (agent.IsAlive())
            Destroy();
        else
            agent = (T)this;
    }

    protected override void OnDestroyed()
    {
        if (agent == this)
            agent = null;
    }

    private static bool Check(string path, Action<ITemplate<SceneObject>> spawn)
    {
        if (agent.IsAlive())
            return true;

        if (Resources.Template<SceneObject>(path) is { } template)
        {
            spawn(template);
            return true;
        }

        Log.Warn($"{typeof(T).FullName}: Prefab not found to path {path}");
        return false;
    }
}
