namespace Leaflock.Game;

/// <summary>A component of which a scene has one. A second one removes its own object.</summary>
public abstract class MonoSingleton<T> : Component where T : MonoSingleton<T>
{
    private static T? _instance;

    /// <summary>None between the end of a scene and the next scene's own.</summary>
    public static T? Instance => _instance.Alive();

    protected sealed override void OnInitialized()
    {
        CreateSingletonInstance();
        OnAwake();
    }

    /// <summary>The set-up. It also runs on a second one that is just going.</summary>
    protected virtual void OnAwake() { }

    private void CreateSingletonInstance()
    {
        if (Instance is { } other && other != this)
            Owner.Destroy();
        else
            _instance = (T)this;
    }
}
