namespace Leaflock.Game.Scripts.UI.LevelSelection;

/// <summary>All that is saved of a map.</summary>
public sealed class LevelDataContainer
{
    /// <summary>Results that the map is still to show.</summary>
    public List<LevelData> WaitAnimatedOnMaplevelsData = [];
    public List<LevelData> levelsData = [];
}
