namespace Leaflock.Game.Scripts.UI.LevelSelection;

/// <summary>The map of a game.</summary>
public sealed class SceneLevelsSettingsSO
{
    public LevelSaveScene targetScene;
    public ButtonSpriteSettingsSO buttonSpiteSettings = null!;

    /// <summary>In the order of the road.</summary>
    public LevelBaseSO[] levelsSOArray = [];
}
