namespace Leaflock.Host;

/// <summary>What fields and callers hold of a template. A template of a sofa also is one of any component.</summary>
public interface ITemplate<out T> where T : class
{
    string Path { get; }

    /// <summary>The main part of an inert tree, to ask questions. No hook but "configure" ever runs on it.</summary>
    T Model { get; }

    /// <summary>Builds a living copy. Created and enabled hooks have run on return; the first frame is still to come.</summary>
    T Spawn(SceneObject? parent = null);

    /// <summary>The same, giving the top object rather than its main component.</summary>
    SceneObject SpawnObject(SceneObject? parent = null);

    /// <summary>The bare tree, to become part of a larger template or a scene.</summary>
    SceneObject BuildTree();
}
