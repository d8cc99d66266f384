namespace Leaflock.Game;

/// <summary>Shows something of fetched packages. Where the game has everything on board, it removes itself.</summary>
public abstract class BundleBehaviour : Component
{
    protected override void OnInitialized()
    {
        if (KelmoSettings.AllowedAssetBundles())
            Init();
        else
            Destroy();
    }

    protected abstract void Init();
}
