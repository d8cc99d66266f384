using System.Collections;

namespace Leaflock.Game;

/// <summary>
/// Brings the services outside the game when it starts. Whoever comes back here later finds them at work and goes on to the
/// first scene.
/// </summary>
public sealed class BootScene : Component
{
    internal ITemplate<SceneObject> _services = null!;

    protected override void OnInitialized()
    {
        if (Stage.Current.Find<InitExternalServices>() is null)
            _services.SpawnObject(Owner);
        else
            Run(IeGoOn());
    }

    private static IEnumerator IeGoOn()
    {
        while (SceneLoaderBase.IsLoadingLevel())
            yield return null;
        SceneLoaderBase.SwithToFirstScene();
    }
}
