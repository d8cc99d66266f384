namespace Leaflock.Game;

/// <summary>Ways between the adventures and home.</summary>
public static class AdventureWay
{
    /// <summary>Whoever is on his way already stays on it: a game may end while the player leaves.</summary>
    public static void To(Scenes scene)
    {
        if (!SceneLoaderBase.IsLoadingLevel())
            SceneLoader.SwitchToScene(scene);
    }
}
