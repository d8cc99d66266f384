namespace Leaflock.Game;

/// <summary>Leaves a location for another one, after everybody could save what lies around.</summary>
public sealed class AdditiveLoader : Component
{
    public static AdditiveLoader? Instance { get; private set; }

    public event Action? OnStartLoadScene;

    /// <summary>Once, when the game starts.</summary>
    public static void Init() => Stage.Current.Kept.Children.Add(new SceneObject("AdditiveLoader") { Components = { new AdditiveLoader() } });

    protected override void OnInitialized() => Instance = this;

    public void LoadScene(int targetScene) => LoadScene(((Scenes)targetScene).ToString());

    /// <summary>For whoever leaves by the scene's name.</summary>
    public void LoadScene(string targetScene)
    {
        // Who taps twice is on his way already.
        if (SceneLoaderBase.IsLoadingLevel())
            return;

        OnStartLoadScene?.Invoke();
        SceneLoaderBase.SwitchToScene(targetScene, -1);
    }

    /// <summary>Whichever way leads there, the player comes back to where he came from.</summary>
    public void LoadSupermarketScene(int roomType)
    {
        if (SceneLoaderBase.IsLoadingLevel())
            return;

        if (SceneLoader.GetCurrentScene() is var left and not (Scenes.None or Scenes.Supermarket_Base))
            Buffer.LastGameScene = left;
        SupermarketLevelFactory.SaveSupermarketTypeForLoad(roomType);
        LoadScene((int)Scenes.Supermarket_Base);
    }
}
