namespace Leaflock.Game.Tools;

/// <summary>Like the other one, but whatever it finds is kept too, and a second one removes its own object.</summary>
public abstract class Singleton<T> : Component where T : Singleton<T>, new()
{
    private static readonly Lock m_Lock = new();
    private static bool m_ShuttingDown;
    private static T? m_Instance;

    public static T? Instance
    {
        get
        {
            if (m_ShuttingDown)
            {
                Log.Warn($"[Singleton] Instance '{typeof(T).FullName}' already destroyed. Returning null.");
                return null;
            }

            lock (m_Lock)
            {
                if (!m_Instance.IsAlive())
                    FindOrCreate();
                return m_Instance;
            }
        }
    }

    protected override void OnInitialized()
    {
        // While one is being made, the field isn't set yet: it is this one.
        m_Instance = m_Instance.Alive() ?? (T)this;
        if (Instance is { } other && other != this)
            Owner.Destroy();
    }

    protected override void OnApplicationQuit() => m_ShuttingDown = true;

    private static void FindOrCreate()
    {
        m_Instance = Stage.Current.Find<T>();
        if (m_Instance is null)
        {
            SceneObject made = new($"{typeof(T).FullName} (Singleton)") { Components = { new T() } };
            Stage.Current.Scene.Children.Add(made);
            m_Instance = made.Get<T>();
        }

        Stage.Current.Keep(m_Instance!.Owner);
    }
}
