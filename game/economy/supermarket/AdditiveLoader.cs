/*
 * Raises OnStartLoadScene before each switch of scene, so listeners act while the old location
 * still stands. For the shop it also stores the room type in Prefs, where the shop finds it when
 * it builds its goods.
 */
namespace Leaflock.Game;

/// <summary>Leaves a location for another one, after everybody could save what lies around.</summary>
public sealed class AdditiveLoader : Component
{
    private const string KeyForLoadSupermarketType = "KeyForLoadSupermarketType";

    public static AdditiveLoader? Instance { get; private set; }

    public event Action? OnStartLoadScene;

    /// <summary>Once, when the game starts.</summary>
    public static void Init() => Stage.Current.Kept.Children.Add(new SceneObject("AdditiveLoader") { Components = { new AdditiveLoader() } });

    protected override void OnInitialized() => Instance = this;

    public void LoadScene(int targetScene)
    {
        OnStartLoadScene?.Invoke();
        SceneLoader.SwitchToScene((Scenes)targetScene);
    }

    public void LoadSupermarketScene(int roomType)
    {
        OnStartLoadScene?.Invoke();
        // Must be written before the switch, or the shop would read the previous room type.
        Prefs.SetInt(KeyForLoadSupermarketType, roomType);
        SceneLoader.SwitchToScene(Scenes.Supermarket_Base);
    }
}
