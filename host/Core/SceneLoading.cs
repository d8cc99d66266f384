namespace Leaflock.Host;

/// <summary>A scene on its way in. It opens between two frames, once its pictures are ready and it may.</summary>
public sealed class SceneLoading : IWaitable
{
    /// <summary>Held at this progress until it may open.</summary>
    public const float Ready = 0.9f;

    private readonly Func<float> _prepared;

    internal SceneLoading(string name, ITemplate<SceneObject>? scene, bool beside, Func<float>? prepared)
    {
        Name = name;
        Scene = scene;
        Beside = beside;
        _prepared = prepared ?? (static () => 1);
    }

    public string Name { get; }

    /// <summary>False holds it at its end.</summary>
    public bool MayOpen { get; set; } = true;

    public bool IsGoing { get; internal set; } = true;

    /// <summary>The scene couldn't be built: the old one is still open.</summary>
    public bool HasFailed { get; internal set; }

    /// <summary>0 to 1; exactly 1 when the scene is open.</summary>
    public float Progress => IsGoing ? Ready * Math.Clamp(_prepared(), 0, 1) : 1;

    internal ITemplate<SceneObject>? Scene { get; }
    internal bool Beside { get; }
    internal bool CanOpen => MayOpen && _prepared() >= 1;
}
