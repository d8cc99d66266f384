/*
 * Builds the shop level for the room type that was stored in Prefs before the scene was entered.
 * The type picks a config, the config's path gives the template, and the spawned level then
 * supplies shelves, border and camera start to the other controllers. CreatedLevel is null until a
 * level has been spawned.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Fills the shop with the goods of the room from which the player comes.</summary>
public sealed class SupermarketLevelFactory : MonoSingleton<SupermarketLevelFactory>
{
    public const string KeyForLoadSupermarketType = "KeyForLoadSupermarketType";

    internal SupermarketLevelsConfig _config = null!;

    /// <summary>Of the goods that are about to be built, so that they are drawn before the scene opens.</summary>
    internal IEnumerable<Picture> _pictures = [];
    internal CameraObserve _cameraObserve = null!;
    internal Base.CameraController _cameraController = null!;
    internal ShelvesController _shelvesController = null!;
    internal ProductTakeController _takeController = null!;

    public SupermarketLevel CreatedLevel { get; private set; } = null!;

    public static void SaveSupermarketTypeForLoad(int type) => Prefs.SetInt(KeyForLoadSupermarketType, type);

    public int GetSelectedSupermarketType() => Prefs.GetInt(KeyForLoadSupermarketType);

    /// <summary>
    /// Null when no config has this room type; the caller chooses the substitute.
    /// </summary>
    public SupermarketLevelConfig? GetConfig(int type) => _config.Configs.Find(config => (int)config.RoomType == type);

    public void CreateSavedSupermarketLevel()
    {
        int type = GetSelectedSupermarketType();
        SupermarketLevelConfig? config = GetConfig(type);
        if (config is null)
            Log.Warn($"No shop sells for {(RoomType)type}", this);
        // An unknown type opens the first shop in the config, so that list must not be empty.
        CreateSupermarketLevel(config ?? _config.Configs[0]);
    }

    public void CreateSupermarketLevel(SupermarketLevelConfig config)
    {
        CreatedLevel = Resources.Template<SupermarketLevel>(config.PrefabPath)!.Spawn();
        InitializeSupermarketServices();
    }

    /// <summary>
    /// Needs CreatedLevel, so it runs after the spawn.
    /// </summary>
    public void InitializeSupermarketServices()
    {
        _shelvesController.Initialize(CreatedLevel.AllShelves);
        _takeController.Initialize(CreatedLevel.AllShelves);
        _cameraObserve.Borders = CreatedLevel.Border;
        // The level itself carries the camera's starting place and size.
        Vector2 start = CreatedLevel.InitCamParam.Owner.Place;
        _cameraController.MoveTo(start, 0).Size(CreatedLevel.InitCamParam.OrtoSize, 0);
    }
}
