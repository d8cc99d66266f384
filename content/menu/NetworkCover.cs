using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Lies over a button that leads nowhere without the network, as long as there is none.</summary>
public static class NetworkCover
{
    /// <param name="isForDownloads">Only if the game fetches its scenes from a server.</param>
    public static SceneObject Over(Area button, bool isForDownloads)
    {
        SceneObject cover = Ui.Button("No network", "button-no-internet", Area.Filling(), static () => { });
        cover.Active = false;
        return new SceneObject("Network cover")
        {
            Components = { button, new NoInternetPlug { plug = cover, forAssetBundlesOnly = isForDownloads } },
            Children = { cover },
        };
    }
}
